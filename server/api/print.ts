import type { Area } from '../core/area';
import { taking } from '../core/intake';
import { printPdf } from '../reports/printPdf';

export default {
  /** A browser cannot make a file of a page, so it sends the page here. */
  'POST /': taking(
    { from: 'anybody', file: { part: 'page', mostMb: 20 } },
    async ({ file, address, signal }) => {
      const pdf = await printPdf(await file.text(), { address, signal });
      return new Response(pdf, { headers: { 'content-type': 'application/pdf' } });
    },
  ),
} satisfies Area;
