import type { ReportDoc } from '../../model/reportDoc';
import { markup, type Insert } from '../markup';

/** Measured values that cannot wait, each with what to do now. */
export const pressingRows = ({ pressing }: ReportDoc): Insert =>
  pressing.map(
    ({ name, value, is, todo }) =>
      markup`<p class="pressing-r"><b>${name} ${value}（${is}）</b>${todo}。</p>`,
  );
