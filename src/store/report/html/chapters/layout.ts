import { markup, type Insert, type Markup } from '../markup';

/** Cards two by two; one without a neighbour takes the whole width. */
export function inPairs(cards: readonly (Markup | false)[]): Insert {
  const shown = cards.filter((card) => card !== false);
  return shown.flatMap((card, i) => {
    if (i % 2) return [];
    return i + 1 < shown.length ? markup`<div class="ch2">${card}${shown[i + 1]}</div>` : card;
  });
}

/** A figure of its own width beside a text. */
export const besideFigure = (figure: Insert, width: number, text: Insert): Markup => markup`
  <div class="ch-side">
    <div class="ch-side-fig" style="flex:0 0 ${width}px">${figure}</div>
    ${text}
  </div>`;
