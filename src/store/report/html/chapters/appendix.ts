import type { ReportDoc } from '../../model/reportDoc';
import { DISCLAIMER, EVIDENCE_NOTE, evidenceLines, QR_LABEL } from '../../wording/closing';
import { body, section, small, sub } from '../elements';
import { markup, type Insert, type Markup } from '../markup';
import type { ReportLinks } from '../reportLinks';

const NEW_SHEET = markup`<div class="appendix-brk"></div>`;

export const appendixHtml = (doc: ReportDoc, links: ReportLinks): Insert => [
  NEW_SHEET,
  markup`<div class="appendix-mark" data-ch="附"></div>`,
  section('温馨提示'),
  body(doc.notice),
  section('报告评估依据'),
  evidenceHtml(doc),
  doc.refs.length > 0 && [
    NEW_SHEET,
    sub('补充文献'),
    doc.refs.map((text) => markup`<p class="ref">${text}</p>`),
  ],
  foot(doc, links),
];

const evidenceHtml = ({ evidence }: ReportDoc): Insert => [
  evidence.map((group) => [
    markup`<div class="ev-g">${group.group}</div>`,
    evidenceLines(group).map((line) => markup`<p class="ev-i">${line}</p>`),
  ]),
  small(EVIDENCE_NOTE),
];

/** One block, so that the last sheet never holds a lone line of it. */
const foot = ({ meta }: ReportDoc, { reportQr }: ReportLinks): Markup => markup`
  <div>
    <div class="qr-foot">${reportQr}<div class="qr-foot-l">${QR_LABEL}</div></div>
    <div class="foot-rule"></div>
    <div class="foot-disclaimer">${DISCLAIMER}</div>
    <div class="foot"><span>No.${meta.no}</span><span>检测时间：${meta.date}</span></div>
  </div>`;
