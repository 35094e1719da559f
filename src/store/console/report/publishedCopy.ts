import { allMatches } from '@/i18n/allMatches';
import { docToHtml } from '@/store/report/html/docToHtml';
import type { ReportDoc } from '@/store/report/model/reportDoc';

import { withBody } from './paper/handback';

const SOURCES = /src="([^"]*)"/g;
const sourcesIn = (html: string) => allMatches(html, SOURCES).map(([, source]) => source);

/**
 * The report as the publishing service takes it, on the sheets on which this device has laid it out. Where the device
 * shows pictures of its own, it has the marks that the service fills in.
 */
export function publishedCopy(doc: ReportDoc, { page, body }: { page: string; body: string }): string {
  const copy = docToHtml(doc);
  const marks = sourcesIn(copy);
  const markOf = new Map(sourcesIn(page).map((source, i) => [source, marks[i]]));
  const marked = body
    .replace(SOURCES, (whole, source) => (markOf.has(source) ? `src="${markOf.get(source)}"` : whole))
    .replace('<div class="qr-hold">', (hold) => `<!--CLQR-->${hold}`);
  return withBody(copy, marked);
}
