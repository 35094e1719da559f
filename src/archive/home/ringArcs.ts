const PALETTE = ['#FF5A5A', '#FF9F43', '#FECA57', '#1DD1A1', '#54A0FF', '#7853FD'];
const STEP = 6;
/** Each arc reaches under the next, so that no seam shows. */
const OVERLAP = 0.6;

const channelsOf = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));

/** The colour between two, as "rgb(1,2,3)". */
export function lerpColor(from: string, to: string, share: number): string {
  const end = channelsOf(to);
  return `rgb(${channelsOf(from)
    .map((start, index) => Math.round(start + (end[index] - start) * share))
    .join(',')})`;
}

/** The colour at a place from 0 to 1 of a row of colours. */
export function gradientColorAt(place: number, colors: readonly string[] = PALETTE): string {
  const at = Math.min(0.9999, Math.max(0, place)) * (colors.length - 1);
  const index = Math.floor(at);
  return lerpColor(colors[index], colors[index + 1], at - index);
}

/** A part of a full circle as short arcs in the colours of the rainbow: SVG has no gradient that goes round. */
export function ringArcs(percent: number, size: number, stroke: number) {
  const radius = (size - stroke) / 2;
  const sweep = Math.min(100, Math.max(0, percent)) * 3.6;
  const point = (angle: number) => {
    const turn = ((angle - 90) * Math.PI) / 180;
    return `${round(size / 2 + radius * Math.cos(turn))} ${round(size / 2 + radius * Math.sin(turn))}`;
  };
  return Array.from({ length: Math.ceil(sweep / STEP) }, (_, index) => {
    const start = index * STEP;
    const end = Math.min(start + STEP + OVERLAP, sweep);
    const isLarge = Number(end - start > 180);
    return {
      d: `M ${point(start)} A ${radius} ${radius} 0 ${isLarge} 1 ${point(end)}`,
      color: gradientColorAt(start / 360),
    };
  });
}

const round = (value: number) => Math.round(value * 100) / 100;
