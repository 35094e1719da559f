import type { Backend } from '../core/area';
import { pagePolicy } from './pagePolicy';
import { readPage } from './publishedReports';
import { reportPages } from './reportPages';

/** A published page that has its photos and codes in it, and so outlives its link; undefined once that has ended. */
export async function wholePage(
  backend: Pick<Backend, 'records' | 'uploads'>,
  { token, origin }: { token: string; origin: string },
) {
  const page = readPage(backend.records, token);
  if (!page) return undefined;
  const pictures = reportPages(backend);
  const parts = page.split(new RegExp(`(?<=src=")([^"]+/r/${token}/[^"]+)(?=")`));
  // Every second part is an address of the link's own.
  const filled = parts.map(async (part, index) => {
    if (index % 2 === 0) return part;
    const picture = await pictures.request(part.replace(`/r/${token}/`, `/${token}/`));
    if (!picture.ok) return part;
    const bytes = Buffer.from(await picture.arrayBuffer());
    return `data:${picture.headers.get('content-type')};base64,${bytes.toString('base64')}`;
  });
  // It is shown where no reply's header speaks for it.
  return `<!doctype html><meta http-equiv="content-security-policy" content="${pagePolicy(origin)}">${(await Promise.all(filled)).join('')}`;
}
