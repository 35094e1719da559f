import { isOlder, isSmallChild } from '../model/ageOfLife';
import { outlineOf } from '../model/outline';
import type { ReportDoc } from '../model/reportDoc';
import { appendixHtml } from './chapters/appendix';
import { constitutionHtml } from './chapters/constitution';
import { tocHtml } from './chapters/contents';
import { executionHtml } from './chapters/executionPlan';
import { lifeStateHtml } from './chapters/lifeState';
import { htmlPartsOf } from './chapters/parts';
import { smallChildHtml } from './chapters/smallChild';
import { stateHtml } from './chapters/stateAnalysis';
import { summaryHtml } from './chapters/summary';
import { tendencyHtml } from './chapters/tendencies';
import { wellnessHtml } from './chapters/wellnessPlan';
import { coverHtml } from './cover';
import { NARROW, NARROW_SCREEN } from './css/narrow';
import { markup, trusted } from './markup';
import { PAGER_SCRIPT } from './paginate';
import { reportLinks, type ReportHtmlOptions } from './reportLinks';
import { REPORT_CSS } from './styles';

/** One self-paginating A4 document: what a chapter puts side by side here, the pages keep whole. */
export function docToHtml(doc: ReportDoc, options: ReportHtmlOptions = {}): string {
  const links = reportLinks(options);
  const outline = outlineOf(doc);
  const part = htmlPartsOf(outline);
  const paper = isSmallChild(doc.meta)
    ? [smallChildHtml(doc)]
    : [
        coverHtml(doc),
        summaryHtml(doc),
        markup`<section class="page toc-page">${tocHtml(outline)}</section>`,
        lifeStateHtml(doc, part),
        stateHtml(doc, part, links),
        constitutionHtml(doc, part),
        tendencyHtml(doc, part),
        wellnessHtml(doc, part, links),
        executionHtml(doc, part),
        appendixHtml(doc, links),
      ];
  return String(markup`<!doctype html>
    <html lang="zh-CN"${isOlder(doc.meta) && trusted(' class="older"')}>
      <head>
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width,initial-scale=1">
        <title>${doc.meta.name} · 中医生命状态辨识康养报告</title>
        <style>${trusted(REPORT_CSS)}</style>
        <style id="narrow" media="${NARROW_SCREEN}">${trusted(NARROW)}</style>
      </head>
      <body>
        <div id="doc"><div class="paper">${paper}</div></div>
        <script>${trusted(PAGER_SCRIPT)}</script>
      </body>
    </html>`);
}
