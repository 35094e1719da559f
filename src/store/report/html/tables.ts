import { P } from '../content/palette';
import type { KvItem, ReportRow } from '../model/reportDoc';
import type { ReportTable } from '../wording/reportTable';
import { legible } from './charts/colors';
import { markup, type Markup } from './markup';

const MISSING = ['未采集', '—'];
/** Longer texts read better from the left. */
const CENTRED_LENGTH = 8;

/** Relative weights as shares of the table's width. */
export function colWidths(weights: readonly number[] | undefined, columns: number): string[] {
  const parts = weights ?? Array.from({ length: columns }, () => 1);
  const sum = parts.reduce((total, part) => total + part, 0) || 1;
  return parts.map((part) => `${((part / sum) * 100).toFixed(3)}%`);
}

function cellStyle(text: string, tone: string | undefined): string {
  const align = `text-align:${text.length <= CENTRED_LENGTH ? 'center' : 'left'}`;
  if (tone) return `${align};color:${legible(tone)};font-weight:700`;
  return MISSING.includes(text) ? `${align};color:${P.mute}` : align;
}

export function dataTable(
  head: readonly string[] | undefined,
  rows: readonly ReportRow[],
  widths?: readonly number[],
): Markup {
  const columns = Math.max(1, head?.length ?? 0, ...rows.map(({ cells }) => cells.length));
  return markup`
    <table class="tbl">
      <colgroup>${colWidths(widths, columns).map((width) => markup`<col style="width:${width}">`)}</colgroup>
      ${head && markup`<thead><tr>${head.map((text) => markup`<th>${text}</th>`)}</tr></thead>`}
      <tbody>${rows.map(
        ({ cells, tones }) =>
          markup`<tr>${cells.map((text, i) => markup`<td style="${cellStyle(text, tones?.[i])}">${text}</td>`)}</tr>`,
      )}</tbody>
    </table>`;
}

export const reportTable = ({ head, rows, widths }: ReportTable) => dataTable(head, rows, widths);

/** A row without a value is a title across the table. */
export function kvTable(rows: readonly KvItem[]): Markup {
  return markup`
    <table class="tbl kv">
      <colgroup><col style="width:88px"><col></colgroup>
      <tbody>${rows.map(({ k, v }) =>
        v === ''
          ? markup`<tr><td class="kv-title" colspan="2">${k}</td></tr>`
          : markup`<tr><td class="kv-k">${k}</td><td class="kv-v">${v}</td></tr>`,
      )}</tbody>
    </table>`;
}
