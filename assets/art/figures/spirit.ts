import { CLOTHS, GOLD } from './cloth.ts';
import { face } from './face.ts';
import { LIGHT, onNeck, type Drawing } from './figure.ts';
import { palm } from './hands.ts';
import { star } from './light.ts';
import {
  backwards,
  between,
  both,
  brush,
  disc,
  fill,
  mirrored,
  placed,
  points,
  rimmed,
  ring,
  shape,
  stroke,
  type Line,
  type Point,
} from './pen.ts';
import { belt, collar, folds, neck, sleeve, type Sleeve } from './robe.ts';
import { edge, studio, type Studio } from './studio.ts';

/** The moon behind the head, in the rings of the app's own sign. */
const moon = (s: Studio) =>
  `${disc(0, 0, 206, s.radial([0, 0], 206, [0, '#FFF3D0', 0.9], [0.45, '#D9CCFF', 0.45], [1, '#9C86FF', 0]))}
${disc(0, 0, 158, s.radial([-40, -50], 250, [0, '#FFFFFF'], [0.55, '#FFF4D8', 0.95], [1, '#F1D695', 0.8]), s.gold, 2.4)}${ring(182, s.gold, 1.4, 0.85)}
<circle r="204" fill="none" stroke="${s.gold}" stroke-width="3" stroke-linecap="round" stroke-dasharray="0.1 12" opacity=".9"/>
${[
  { turn: -64, r: 6 },
  { turn: -20, r: 3.6 },
  { turn: 34, r: 4.6 },
  { turn: 118, r: 3.4 },
  { turn: 196, r: 5 },
]
  .map(({ turn, r }) => placed(0, 0, disc(182, 0, r, GOLD.light, GOLD.mid, 1), { turn }))
  .join('')}`;

/** Scarves of mist that rise beside the figure. */
function scarves(s: Studio): string {
  const mist = s.down(200, 1000, [0, '#FFFFFF', 0.95], [0.4, '#D9CCFF', 0.85], [1, '#9C86FF', 0.25]);
  const lines: Line[] = [
    points('-70 400, -190 480, -236 600, -196 710, -240 810, -296 850'),
    points('70 380, 176 296, 264 322, 270 430, 214 520, 250 630, 298 670'),
    points('60 560, 180 630, 204 740, 168 850, 230 940'),
  ];
  return lines
    .map(
      (line) =>
        fill(brush(line, 50, 0.45), mist) +
        fill(brush(line, 2), '#FFFFFF', 0.8) +
        edge(s, line.slice(1, -1), 0.8),
    )
    .join('');
}

/** Long hair, dark at the root and as light as mist where it ends. */
function hair(s: Studio) {
  const mist = s.down(
    -90,
    270,
    [0, '#6B54C8'],
    [0.3, '#4B35A0'],
    [0.62, '#8E78E8'],
    [0.88, '#CFC0FF', 0.8],
    [1, '#E6DCFF', 0],
  );
  const lock = (line: Line, width: number) => {
    const gleam = (off: number) => line.map(([x, y], i): Point => [x + off * width * Math.min(1, i), y]);
    return (
      fill(brush(line, width, 0.42), mist) +
      [-0.16, 0.14].map((off) => fill(brush(gleam(off), 1.8), '#EDE6FF', 0.55)).join('')
    );
  };
  const inner = points('0 -58, -17 -50, -35 -31, -43 -4, -47 30, -52 60');
  const outer = points('-52 60, -66 30, -63 -26, -48 -62, -22 -80, 0 -84');
  const crown = s.down(-90, 70, [0, '#8570E0'], [0.45, '#4B35A0'], [1, '#5A43B4']);
  const strands = [0.22, 0.46, 0.7].map((part) => between(inner, backwards(outer), part));
  return {
    behind: `${fill('M0 -84C-56 -84 -74 -36 -72 4C-70 50 -84 84 -88 130H88C84 84 70 50 72 4C74 -36 56 -84 0 -84Z', s.down(-90, 130, [0, '#5A43B4'], [1, '#3A2594']))}
${lock(points('-50 -30, -78 40, -76 110, -104 176, -152 190'), 46)}${lock(
      points('50 -30, 80 30, 80 96, 116 150, 176 140'),
      48,
    )}${lock(points('56 0, 86 70, 92 140, 134 204, 196 214'), 40)}`,
    front: both(
      (own) =>
        lock(own(points('52 -6, 62 56, 60 130, 44 186, 58 236')), 28) +
        fill(shape(own(inner), own(outer)), crown) +
        strands.map((line) => fill(brush(own(line), 1.6, 0.4), '#D9CCFF', 0.6)).join(''),
    ),
  };
}

/** A thin diadem: the ridge of a mountain, and the moon on it. */
function diadem(s: Studio): string {
  const gold = s.across(-50, 50, [0, '#C9973F'], [0.4, GOLD.light], [0.6, GOLD.mid], [1, '#A9762E']);
  const ridge =
    'M-54 -36C-44 -52 -34 -66 -30 -76C-24 -70 -18 -70 -13 -74C-8 -82 -3 -96 0 -108C3 -96 8 -82 13 -74C18 -70 24 -70 30 -76C34 -66 44 -52 54 -36';
  return `${stroke(ridge, gold, 2.4)}${stroke('M-54 -32C-40 -54 -20 -65 0 -65C20 -65 40 -54 54 -32', gold, 2.2)}
${disc(-30, -80, 3.4, '#FFFDF4', '#C9973F', 1)}${disc(30, -80, 3.4, '#FFFDF4', '#C9973F', 1)}${disc(0, -112, 6.5, s.radial([-2, -114], 9, [0, '#FFFFFF'], [1, '#FFE3A0']), '#C9973F', 1)}
${rimmed('M0 -66C5 -59 5 -52 0 -45C-5 -52 -5 -59 0 -66Z', '#FFFDF4', '#C9973F', 1.4)}`;
}

const SIDE = points('0 344, 60 352, 100 384, 94 470, 84 556, 114 680, 180 830, 280 980, 310 1040');

/** Mountains in mist, one range behind the other. */
const RANGES: readonly { ridge: Line; colour: string; strength: number }[] = [
  {
    ridge: points(
      '-300 768, -214 704, -176 668, -140 698, -96 740, -40 714, 4 658, 28 644, 60 680, 110 730, 170 706, 230 748, 300 798',
    ),
    colour: '#C3B4FF',
    strength: 0.7,
  },
  {
    ridge: points(
      '-300 828, -200 802, -130 758, -104 750, -66 776, -10 812, 60 798, 126 740, 150 730, 186 768, 300 848',
    ),
    colour: '#E2D8FF',
    strength: 0.8,
  },
  {
    ridge: points('-300 898, -180 868, -70 826, -30 818, 30 848, 110 878, 200 846, 300 888'),
    colour: '#FFFFFF',
    strength: 0.85,
  },
];

const OFFERING: Sleeve = {
  outer: points('-50 349, -98 364, -142 360, -184 316'),
  opening: points('-184 316, -228 380, -248 480, -236 596'),
  under: points('-236 596, -186 582, -130 530, -92 456, -78 396, -50 349'),
  lining: points('-184 316, -246 362, -280 480, -236 596'),
  creases: [
    points('-104 406, -150 456, -192 500, -216 556'),
    points('-116 390, -166 424, -212 476'),
    points('-96 436, -130 500, -180 552'),
  ],
};
const RESTING: Sleeve = {
  outer: points('50 349, 100 364, 146 420, 184 510, 222 620, 226 740'),
  opening: points('226 740, 160 700, 104 640, 58 566'),
  under: points('58 566, 88 520, 96 450, 78 396, 50 349'),
  lining: points('58 566, 38 594, 90 690, 150 738, 226 740'),
  creases: [
    points('120 430, 138 520, 130 610, 116 660'),
    points('140 450, 162 550, 156 660'),
    points('162 500, 190 600, 196 710'),
  ],
};

const FAR_STARS = [
  { x: -326, y: 770, r: 5 },
  { x: 290, y: 170, r: 7 },
  { x: 324, y: 690, r: 5 },
  { x: -300, y: 120, r: 5 },
  { x: 252, y: 66, r: 4 },
];

/** The app's own spirit: mist over mountains in the shape of a person, with a light at its hand. */
export function drawSpirit(): Drawing {
  const s = studio(CLOTHS.spirit);
  const { pale, light, mid, deep, sash } = s.cloth;
  const robe = shape(SIDE, points('310 1040, 0 1060, -310 1040'), backwards(mirrored(SIDE)));
  const skirt = points('74 570, 106 700, 170 840, 270 1000');
  const ranges = RANGES.map(
    ({ ridge, colour, strength }) =>
      fill(
        shape(ridge, points('300 1100, -300 1100')),
        s.down(668, 920, [0, colour, strength], [1, colour, 0]),
      ) + edge(s, ridge, 1.6),
  );
  const ribbons = both((own) =>
    fill(
      brush(own(points('10 556, 22 650, 14 740, 34 820')), 17, 0.6),
      s.down(556, 820, [0, sash], [1, mid]),
    ),
  );
  const body = `${fill(robe, s.down(344, 930, [0, pale], [0.3, light], [0.62, mid], [0.84, deep], [1, mid]))}
<g clip-path="${s.clip(robe)}">${folds(s, mirrored(skirt), skirt, [0.06, 0.16, 0.27, 0.38, 0.5, 0.62, 0.73, 0.84, 0.94])}${ranges.join('')}</g>
${neck(s)}${collar(s)}${belt(s, 506, 85)}${ribbons}${disc(0, 540, 13, s.radial([-4, 536], 18, [0, '#FFFFFF'], [1, GOLD.mid]), GOLD.mid)}
${sleeve(s, RESTING)}${placed(-198, 304, palm(s), { turn: -14, scale: 1.2 })}${sleeve(s, OFFERING)}`;
  const locks = hair(s);
  // Seen from the knees up: it is small on most screens, and its face is what people know.
  const [y, scale] = [18, 1.15];
  const inPlace = (content: string) => placed(0, y, content, { scale });
  const content = `${placed(0, 232, moon(s), { scale: 1.08 })}<g mask="${s.fade(900, 1072)}">${inPlace(scarves(s) + onNeck(locks.behind) + body)}</g>
${inPlace(placed(46, 560, palm(s), { turn: 20, scale: 1.1 }) + onNeck(face(s, {}) + locks.front + diadem(s)))}
${star(s, LIGHT.x, LIGHT.y, 22)}${FAR_STARS.map(({ x, y: height, r }) => star(s, x, height, r)).join('')}`;
  return { studio: s, content, face: { y: y + 228 * scale, scale } };
}
