import { markup, type Markup } from '../markup';
import { darken, lighten } from './colors';

interface WeekRow {
  label: string;
  color: string;
  /** How often on each day; null for not at all. */
  cells: readonly (number | null)[];
}

function cell(count: number | null, color: string): Markup {
  if (!count || count < 0) return markup`<s style="background:#F6F2EA"></s>`;
  const ground = lighten(color, 0.72 - 0.12 * Math.min(4, count));
  return markup`<s style="background:${ground};color:${count >= 3 ? '#fff' : darken(color, 0.2)}">${count}</s>`;
}

export const weekGrid = (columns: readonly string[], rows: readonly WeekRow[]): Markup => markup`
  <div class="ch-week">
    <div class="ch-week-h"><span></span>${columns.map((name) => markup`<i>${name}</i>`)}</div>
    ${rows.map(
      ({ label, color, cells }) => markup`
        <div class="ch-week-r">
          <b style="color:${darken(color, 0.1)}">${label}</b>${cells.map((count) => cell(count, color))}
        </div>`,
    )}
  </div>`;
