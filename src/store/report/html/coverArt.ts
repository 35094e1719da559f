import { CH } from './charts/colors';
import { label, linePath, pointAt, shape } from './charts/drawing';
import { markup, type Insert, type Markup } from './markup';

/** The middle of the ring of life. */
const CENTER = { x: 420, y: 512 };
const RING = 172;
/** Where water and land meet. */
const SHORE = 600;
const PAPER = '#FCF8F0';

type Stop = readonly [offset: number, color: string, opacity?: number];

const stops = (list: readonly Stop[]) =>
  list.map(([offset, color, opacity]) =>
    shape('stop', { offset, 'stop-color': color, 'stop-opacity': opacity }),
  );
const downwards = (id: string, ...list: Stop[]) =>
  shape('linearGradient', { id, x1: 0, y1: 0, x2: 0, y2: 1 }, stops(list));
const around = (id: string, [cx, cy, r]: readonly number[], ...list: Stop[]) =>
  shape('radialGradient', { id, cx, cy, r }, stops(list));

const DEFINITIONS: Insert = [
  downwards('cvPaper', [0, '#FEFCF7'], [0.55, '#FBF6EC'], [1, '#F5EDDD']),
  around('cvGlow', [0.5, 0.43, 0.52], [0, '#F7E3BC', 0.8], [0.3, '#FAEFD8', 0.6], [1, '#FBF6EC', 0]),
  around('cvSun', [0.38, 0.34, 0.7], [0, '#D8825E'], [1, '#B23A2E']),
  downwards('cvFar', [0, '#A9BCCC', 0.55], [1, '#C6D4DE', 0.35]),
  downwards('cvMid', [0, '#5B7590', 0.62], [1, '#7A90A6', 0.45]),
  downwards('cvNear', [0, '#2C4560', 0.86], [1, '#3E5A78', 0.7]),
  downwards('cvWater', [0, '#93A9BB', 0.45], [1, '#C9D6DF', 0]),
  shape('clipPath', { id: 'cvRing' }, shape('circle', { cx: CENTER.x, cy: CENTER.y, r: RING })),
  shape('clipPath', { id: 'cvFrame' }, shape('rect', { x: 34, y: 34, width: 772, height: 1120, rx: 3 })),
];

/** Silhouettes on the shore, from the farthest to the nearest. */
const FAR_RANGE =
  'M248 600V556Q276 546 296 520Q318 492 334 474Q344 452 356 451Q368 454 380 476Q396 500 414 506Q432 496 446 486Q460 482 474 498Q498 524 520 546Q544 572 566 600Z';
const MIDDLE_RANGE =
  'M248 600V572Q274 566 296 552Q318 534 332 536Q350 542 368 560Q392 574 412 556Q434 530 450 526Q468 530 486 552Q512 578 566 600Z';
const NEAR_HILLS =
  'M248 600V580Q284 572 322 571Q356 573 384 586Q412 594 440 586Q472 576 500 580Q536 588 566 600Z';

const mist = (y: number, height: number, opacity: number) =>
  shape('rect', { x: 248, y, width: 344, height, fill: PAPER, opacity });

const drawn = (d: string, stroke: string, width: number, opacity: number) =>
  shape('path', {
    d,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-linecap': 'round',
    opacity,
  });

/** Two small arcs side by side. */
const bird = (x: number, y: number, span: number, width: number, opacity: number) => {
  const wing = span / 2;
  const arc = `q${wing * 0.45} ${-wing * 0.55} ${wing} 0`;
  return drawn(`M${x} ${y}${arc}${arc}`, '#2C4560', width, opacity);
};

const landscape = shape('g', { 'clip-path': 'url(#cvRing)' }, [
  shape('rect', { x: 248, y: 340, width: 344, height: 344, fill: PAPER }),
  shape('circle', { cx: 486, cy: 438, r: 33, fill: 'url(#cvSun)', opacity: 0.92 }),
  shape('circle', { cx: 486, cy: 438, r: 44, fill: '#CE6A4A', opacity: 0.1 }),
  shape('path', { d: FAR_RANGE, fill: 'url(#cvFar)' }),
  mist(556, 22, 0.62),
  shape('path', { d: MIDDLE_RANGE, fill: 'url(#cvMid)' }),
  mist(594, 16, 0.5),
  shape('path', { d: NEAR_HILLS, fill: 'url(#cvNear)' }),
  shape('rect', { x: 248, y: SHORE, width: 344, height: 84, fill: 'url(#cvWater)' }),
  [0, 1, 2, 3, 4].map((k) =>
    drawn(`M${308 + 16 * k} ${616 + 8 * k}H${532 - 16 * k}`, '#3E5A78', 0.7, 0.22 - 0.035 * k),
  ),
  [
    'M304 580q14-5 28-5',
    'M318 585q16-5 34-3',
    'M300 589q12-3 22-3',
    'M340 579q12 1 22 5',
    'M352 588q18 2 38 7',
  ].map((d) => drawn(d, '#1F3549', 0.8, 0.22)),
  drawn('M262 474q20-9 42-4t52-2', '#fff', 9, 0.5),
  drawn('M470 557q16-7 30-3t30-2', '#fff', 7, 0.42),
  bird(336, 424, 28, 1.2, 0.5),
  bird(382, 402, 24, 1.1, 0.38),
]);

const circle = (r: number, stroke: string, width: number, opacity: number, dashes?: string) =>
  shape('circle', {
    cx: CENTER.x,
    cy: CENTER.y,
    r,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-dasharray': dashes,
    opacity,
  });

/** One tick for each solar term; every third is longer. */
const ticks = Array.from({ length: 24 }, (_, i) => {
  const major = i % 3 === 0;
  const at = (radius: number) => pointAt(CENTER.x, CENTER.y, radius, 15 * i - 90);
  return shape('path', {
    d: linePath([at(179), at(major ? 192 : 185)]),
    stroke: CH.gold,
    'stroke-width': major ? 1.4 : 1,
    opacity: major ? 0.9 : 0.7,
  });
});

const frame = (inset: number, stroke: string, width: number, opacity: number) =>
  shape('rect', {
    x: inset,
    y: inset,
    width: 840 - 2 * inset,
    height: 1188 - 2 * inset,
    fill: 'none',
    stroke,
    'stroke-width': width,
    opacity,
  });

const fret = (x: number, y: number) => {
  const dx = x < CENTER.x ? 1 : -1;
  const dy = y < CENTER.y ? 1 : -1;
  return shape('path', {
    d: `M${x + 26 * dx} ${y}v${26 * dy}h${26 * dx}M${x + 9 * dx} ${y + 17 * dy}v${10 * dy}h${10 * dx}`,
    fill: 'none',
    stroke: CH.gold,
    'stroke-width': 1.2,
    opacity: 0.85,
  });
};

/** A landscape in the ring of life, on paper with a golden frame: four units are a millimetre of the sheet. */
export const coverArt = (): Markup => markup`
  <svg class="cv-art" viewBox="0 0 840 1188" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
    <defs>${DEFINITIONS}</defs>
    ${shape('rect', { width: 840, height: 1188, fill: 'url(#cvPaper)' })}
    ${shape('ellipse', { cx: CENTER.x, cy: CENTER.y, rx: 320, ry: 300, fill: 'url(#cvGlow)' })}
    ${landscape}
    ${circle(RING, CH.gold, 1.5, 0.92)}
    ${circle(163, '#3E5A78', 0.7, 0.26)}
    ${ticks}
    ${circle(200, '#D8C69A', 0.6, 0.7, '1 5')}
    ${shape('g', { 'font-family': 'serif', 'letter-spacing': 6 }, label('天 地 合 序 · 形 神 共 养', { x: 420, y: 746, size: 12, color: '#8A755A' }))}
    ${shape('g', { 'clip-path': 'url(#cvFrame)' }, [frame(34, CH.gold, 1.5, 0.75), frame(43, '#D8C69A', 0.7, 0.7)])}
    ${[34, 806].map((x) => [34, 1154].map((y) => fret(x, y)))}
  </svg>`;
