import { markup, type Insert, type Markup } from '../markup';
import { CH } from './colors';
import { icon, type ReportIconName } from './icons';

interface ChartCard {
  color?: string;
  className?: string;
  icon?: ReportIconName;
  right?: Insert;
  note?: Insert;
}

export const chartCard = (title: string, body: Insert, options: ChartCard = {}): Markup => {
  const { color = CH.brand, className, right, note } = options;
  return markup`
    <figure class="ch-card${className && ` ${className}`}">
      <figcaption class="ch-cap">
        <span class="ch-cap-l">${options.icon && icon(options.icon, 11, color)}<b>${title}</b></span>
        ${right && markup`<span class="ch-cap-r">${right}</span>`}
      </figcaption>
      <div class="ch-body">${body}</div>
      ${note && markup`<p class="ch-note">${note}</p>`}
    </figure>`;
};

export const statStrip = (items: readonly { k: string; v: string | number; color?: string }[]): Markup =>
  markup`<div class="ch-stat">${items.map(
    ({ k, v, color = CH.brand }) =>
      markup`<span class="ch-stat-i"><i>${k}</i><b style="color:${color}">${v}</b></span>`,
  )}</div>`;
