import { API } from '@/core/config/deployment';
import { transfer } from '@/core/requests/exchange';
import { offerDownload } from '@/core/requests/offerDownload';
import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { currentSession } from '@/store/account/storeLogin';

import { pdfFileName } from './pdfFileName';

const LIMIT_MS = 60_000;

/** A browser prints only what it shows, so the service prints the page. The address ends with the file's name. */
export async function exportReportPdf(html: string, name: string): Promise<string> {
  const form = new FormData();
  form.append('page', new File([html], 'report.html', { type: 'text/html' }));
  // The service takes more time for a store that it knows.
  const login = await currentSession();
  const headers = login ? { 'x-store-session': login.session } : undefined;
  const { ok, status, content } = await transfer(
    `${API}/print`,
    { body: form, headers, timeoutMs: LIMIT_MS },
    async (response) => ({ ok: response.ok, status: response.status, content: await response.blob() }),
  ).catch((cause) => {
    throw new Error('连不上打印服务，请检查网络后重试', { cause });
  });
  if (!ok) {
    const reply: unknown = await new Response(content).json().catch(() => null);
    throw new Error(textOf(fieldsOf(reply).message) || `打印服务返回 ${status}，请稍后重试`);
  }
  return `${URL.createObjectURL(content)}#${encodeURIComponent(pdfFileName(name, new Date()))}`;
}

export const shareReportPdf = async (uri: string): Promise<void> => offerDownload(uri);
