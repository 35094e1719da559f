import { buildLiuchiModel, buildWuyunModel, isInHarmony, QI_NAMES, toneNote } from '@/almanac/movementsAndQi';
import type { Insert, Markup } from '../markup';
import { linePath, pointAt, shape, short, type Point } from './drawing';

const SIZE = 318;
const MIDDLE = SIZE / 2;
const RIM = 0.385 * SIZE;

const PAPER = '#FBF6E9';
const LINE = '#E0C4A2';
const INK = '#6B3A2E';
const SECOND_INK = '#8A6A50';
const SEAL = '#C4452C';
const SEAL_INK = '#FFF7EC';

/** Degrees from the top, clockwise. */
const at = (radius: number, angle: number): Point => pointAt(MIDDLE, MIDDLE, radius, angle - 90);

const arcTo = (radius: number, { x, y }: Point, sweep: 0 | 1, large: boolean) =>
  `A${short(radius)} ${short(radius)} 0 ${large ? 1 : 0} ${sweep} ${short(x)} ${short(y)}`;

/** A part of the ring between two radii; without an inner radius a slice. */
function sector(inner: number, outer: number, from: number, to: number): string {
  const large = to - from > 180;
  const outside = linePath([at(inner, from), at(outer, from)]) + arcTo(outer, at(outer, to), 1, large);
  const back = at(inner, to);
  return `${outside}L${short(back.x)} ${short(back.y)}${inner > 0 ? arcTo(inner, at(inner, from), 0, large) : ''}Z`;
}

const field = (d: string, fill: string, stroke = LINE, width = 1) =>
  shape('path', { d, fill, stroke, 'stroke-width': width });

interface TextLine {
  text: string;
  size: number;
  /** Below the place it belongs to. */
  dy?: number;
  weight?: number;
  color?: string;
}

const text = ({ x, y }: Point, { text: content, size, dy = 0, weight = 600, color = INK }: TextLine) =>
  shape(
    'text',
    {
      x,
      // Moves the middle of the characters, not their foot, onto the place.
      y: y + dy + 0.36 * size,
      'text-anchor': 'middle',
      'font-size': size,
      'font-weight': weight,
      fill: color,
    },
    content,
  );

/** Turned with the ring, and in its lower half once more, so that nothing stands on its head. */
function turned(angle: number, { x, y }: Point, content: Insert): Markup {
  const isBelow = Math.cos((angle * Math.PI) / 180) < -0.01;
  return shape(
    'g',
    { transform: `rotate(${short(isBelow ? angle + 180 : angle)} ${short(x)} ${short(y)})` },
    content,
  );
}

const onRing = (radius: number, angle: number, ...lines: TextLine[]) => {
  const place = at(radius, angle);
  return turned(
    angle,
    place,
    lines.map((one) => text(place, one)),
  );
};

function seal(radius: number, angle: number, content: string, size: number): Markup {
  const place = at(radius, angle);
  const width = content.length * 1.02 * size + 0.8 * size;
  const height = 1.5 * size;
  return turned(angle, place, [
    shape('rect', {
      x: place.x - width / 2,
      y: place.y - height / 2,
      width,
      height,
      rx: 0.16 * size,
      fill: SEAL,
    }),
    text(place, { text: content, size, weight: 800, color: SEAL_INK }),
  ]);
}

const TERMS = ['夏至', '立秋', '秋分', '立冬', '冬至', '立春', '春分', '立夏'];

interface YearRing {
  label: string;
  /** Where each span begins, and the date written there. */
  starts: readonly number[];
  dates: readonly string[];
  /** The span in force: its part of the outer ring is framed. */
  current: number;
  inner: number;
  span: number;
  unit: number;
  content: Insert;
}

function yearRing({ label, starts, dates, current, inner, span, unit, content }: YearRing): Markup {
  const start = at(RIM, starts[current]);
  return shape(
    'svg',
    {
      viewBox: `0 0 ${SIZE} ${SIZE}`,
      width: SIZE,
      height: SIZE,
      role: 'img',
      'aria-label': label,
      'font-family': "'Noto Serif CJK SC','Songti SC','SimSun',serif",
    },
    [
      shape('rect', { width: SIZE, height: SIZE, rx: 8, fill: PAPER }),
      shape('circle', { cx: MIDDLE, cy: MIDDLE, r: RIM, fill: PAPER, stroke: LINE, 'stroke-width': 1.2 }),
      content,
      starts.map((angle, i) => [
        shape('path', { d: linePath([at(RIM, angle), at(0.397 * SIZE, angle)]), stroke: LINE }),
        onRing(0.437 * SIZE, angle, { text: dates[i], size: 0.72 * unit, color: SECOND_INK }),
      ]),
      TERMS.map((term, i) => onRing(0.476 * SIZE, 45 * i, { text: term, size: 0.82 * unit })),
      field(sector(inner, RIM, starts[current], starts[current] + span), 'none', SEAL, 2),
      shape('circle', { cx: start.x, cy: start.y, r: 0.3 * unit, fill: SEAL }),
    ],
  );
}

/** The five movements of a year: hosts and guests outside, their order within. */
export function wuyunChartSvg(yearGanzhi: string, date: Date): Markup {
  const { zhuYun, keYun, isYang, currentYun } = buildWuyunModel(yearGanzhi, date);
  // The report's hosts take their strength from the year alone, not from its own movement.
  const hosts = zhuYun.map(({ element }, i) => toneNote(element, (i % 2 === 0) === isYang));
  const unit = 0.03 * SIZE;
  const core = 0.235 * SIZE;
  const band = RIM - core;
  const starts = [0, 1, 2, 3, 4].map((i) => (i - 2) * 72 - 36);
  const names = ['初之运', '二之运', '三之运', '四之运', '终之运'];
  return yearRing({
    label: `五运图 ${yearGanzhi}`,
    starts,
    dates: ['01/20', '04/02', '06/15', '08/30', '11/11'],
    current: currentYun,
    inner: core,
    span: 72,
    unit,
    content: keYun.map(({ element, note }, i) => {
      const from = starts[i];
      const middle = from + 36;
      const even = i % 2 === 0;
      return [
        field(sector(core, RIM, from, from + 72), even ? '#FBE7CB' : '#F7DDBB'),
        onRing(
          core + 0.38 * band,
          middle,
          { text: `主 ${hosts[i]}`, size: unit, dy: -0.78 * unit, weight: 700 },
          { text: `客 ${note}`, size: 0.9 * unit, dy: 0.78 * unit, color: SECOND_INK },
        ),
        seal(core + 0.82 * band, middle, note[0] + element, 0.74 * unit),
        field(sector(0, core, from, from + 72), even ? '#F8C8CB' : '#F3B2B8', PAPER, 1.4),
        onRing(0.58 * core, middle, { text: names[i], size: 1.02 * unit, weight: 800 }),
      ];
    }),
  });
}

/** The six qi of a year: guests outside, hosts within, heaven and earth in the middle. */
export function liuchiChartSvg(yearGanzhi: string, date: Date): Markup {
  const { steps, siTian, zaiQuan, currentQi } = buildLiuchiModel(yearGanzhi, date);
  const unit = 0.028 * SIZE;
  const between = 0.295 * SIZE;
  const core = 0.185 * SIZE;
  const starts = [0, 1, 2, 3, 4, 5].map((k) => (k - 2) * 60 - 30);
  const half = (dy: number, title: string, qi: string) => {
    const place = { x: MIDDLE, y: MIDDLE + dy * core };
    return [
      text(place, { text: title, size: 0.78 * unit, dy: -0.66 * unit, weight: 700, color: SECOND_INK }),
      text(place, { text: qi, size: 0.94 * unit, dy: 0.62 * unit, weight: 800 }),
    ];
  };
  return yearRing({
    label: `六气图 ${yearGanzhi}`,
    starts,
    dates: ['01/20', '03/20', '05/20', '07/22', '09/22', '11/22'],
    current: currentQi,
    inner: between,
    span: 60,
    unit,
    content: [
      steps.map((step, k) => {
        const { keQi, zhuQi } = step;
        const from = starts[k];
        const middle = from + 30;
        const even = k % 2 === 0;
        return [
          field(sector(between, RIM, from, from + 60), even ? '#F6C8C4' : '#F2B6B2'),
          onRing(between + 0.36 * (RIM - between), middle, {
            text: `客 ${keQi}`,
            size: 0.94 * unit,
            weight: 700,
          }),
          seal(between + 0.8 * (RIM - between), middle, isInHarmony(step) ? '相得' : '不相得', 0.7 * unit),
          field(sector(core, between, from, from + 60), even ? '#FFF4DC' : '#FDEBC8'),
          onRing(
            (between + core) / 2,
            middle,
            { text: `主 ${zhuQi}`, size: 0.9 * unit, dy: -0.66 * unit, weight: 700 },
            { text: QI_NAMES[k], size: 0.8 * unit, dy: 0.76 * unit, color: SECOND_INK },
          ),
        ];
      }),
      field(sector(0, core, -90, 90), '#F8C8CB', PAPER, 1.4),
      field(sector(0, core, 90, 270), '#F3B2B8', PAPER, 1.4),
      half(-0.52, '司天', siTian),
      half(0.52, '在泉', zaiQuan),
    ],
  });
}
