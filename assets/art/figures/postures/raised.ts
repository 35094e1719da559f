import { backwards, both, brush, fill, mirrored, points, shape, type Line } from '../pen.ts';
import { belt, collar, folds, neck, sleeve, type Sleeve } from '../robe.ts';
import { edge, type Studio } from '../studio.ts';
import type { Posture } from './posture.ts';

/** The cape's outline, point by point like lightning. */
const CAPE: Line[] = [
  points('40 350, 120 380, 190 500, 250 640, 326 742'),
  points('326 742, 270 738, 226 716'),
  points('226 716, 262 816, 312 900'),
  points('312 900, 246 890, 196 860'),
  points('196 860, 216 960, 250 1050'),
  points('250 1050, 110 1000, 0 840'),
];
const SIDE = points('0 344, 60 352, 100 384, 94 470, 82 550, 104 680, 136 800');
const TIP = points('136 800, 76 826, 18 900');

const RAISED: Sleeve = {
  outer: points('-50 349, -104 366, -150 360, -178 306'),
  opening: points('-178 306, -224 350, -256 440, -262 540'),
  under: points('-262 540, -200 560, -136 520, -92 450, -78 396, -50 349'),
  lining: points('-178 306, -236 336, -280 430, -262 540'),
  creases: [
    points('-110 400, -160 450, -210 470, -240 500'),
    points('-120 390, -170 420, -214 430'),
    points('-100 430, -140 490, -190 530'),
  ],
};
const LOWERED: Sleeve = {
  outer: points('50 349, 100 364, 146 420, 184 510, 212 610, 198 706'),
  opening: points('198 706, 146 668, 104 606, 70 548'),
  under: points('70 548, 92 520, 96 450, 78 396, 50 349'),
  lining: points('70 548, 56 576, 92 654, 142 700, 198 706'),
  creases: [
    points('120 430, 136 510, 126 590, 112 630'),
    points('140 450, 160 540, 152 630'),
    points('160 490, 184 580, 186 670'),
  ],
};

/** Awake and swift: one hand raised, a cape flying on both sides. */
export function raised(s: Studio): Posture {
  const { pale, light, mid, deep, shade } = s.cloth;
  const cape = both(
    (own, side) =>
      fill(
        shape(...CAPE.map(own)),
        s.linear([60 * side, 360], [250 * side, 1000], [0, shade], [0.45, deep], [0.8, mid], [1, light]),
      ) +
      fill(brush(own(points('130 420, 190 580, 300 730')), 7, 0.6), '#FFFFFF', 0.3) +
      fill(brush(own(points('130 520, 190 720, 290 885')), 9, 0.6), shade, 0.4) +
      CAPE.slice(0, 5)
        .map((line) => edge(s, own(line), 1.8))
        .join(''),
  );
  const legs = both(
    (own) =>
      fill(
        shape(own(points('6 700, 20 900, 44 1084')), own(points('132 1084, 116 900, 104 700'))),
        s.down(760, 1080, [0, shade], [0.4, deep], [1, light]),
      ) + fill(brush(own(points('60 800, 74 940, 94 1080')), 7, 0.6), '#FFFFFF', 0.28),
  );
  const coat = shape(SIDE, TIP, backwards(mirrored(TIP)), backwards(mirrored(SIDE)));
  const skirt = points('70 570, 84 680, 110 800, 130 900');
  const body = `${legs}<g filter="${s.blur(9)}" transform="translate(0 14)">${fill(coat, shade, 0.35)}</g>
${fill(coat, s.down(344, 900, [0, pale], [0.3, light], [0.75, mid], [1, deep]))}
<g clip-path="${s.clip(coat)}">${folds(s, mirrored(skirt), skirt, [0.1, 0.22, 0.34, 0.45, 0.57, 0.68, 0.8, 0.9])}</g>
${both((own) => edge(s, own(SIDE.slice(4))) + edge(s, own(TIP), 2.6))}
${neck(s)}${collar(s)}${belt(s, 500, 90, 50)}${sleeve(s, RAISED)}${sleeve(s, LOWERED)}`;
  return { behind: cape, body, hands: [-184, 286] };
}
