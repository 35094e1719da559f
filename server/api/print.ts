import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { printPdf } from '../reports/printPdf';

export default {
  /** A browser cannot make a file of a page, so it sends the page here. */
  async 'POST /'({ body: { page }, address }) {
    if (!(page instanceof File)) return refuse(400, '没有收到要打印的内容');
    const pdf = await printPdf(await page.text(), { address });
    return new Response(new Uint8Array(pdf), { headers: { 'content-type': 'application/pdf' } });
  },
} satisfies Area;
