import { backwards, both, fill, mirrored, points, shape, type Line } from '../pen.ts';
import { belt, collar, creases, neck, sleeve, type Sleeve } from '../robe.ts';
import { edge, type Studio } from '../studio.ts';
import type { Posture } from './posture.ts';

const SIDE = points('0 344, 60 352, 100 384, 96 470, 92 580, 110 660');
const KNEE = points('0 640, 90 640, 176 668, 250 716, 268 768, 230 812, 130 836, 0 842');
const SHIN = points('6 846, 60 792, 150 756, 274 752');

const SLEEVE: Sleeve = {
  outer: points('50 349, 98 364, 138 424, 170 520, 196 620, 206 700, 188 764'),
  opening: points('188 764, 128 740, 72 700, 30 652'),
  under: points('30 652, 52 608, 76 540, 88 470, 78 396, 50 349'),
  lining: points('30 652, 18 676, 60 728, 120 762, 188 764'),
  creases: [
    points('108 420, 122 520, 108 620, 84 680'),
    points('122 440, 140 550, 130 640, 108 700'),
    points('142 470, 158 570, 152 660, 132 730'),
    points('156 510, 174 610, 166 710'),
  ],
};

const LAP_CREASES: Line[] = [
  points('60 690, 130 706, 196 740, 236 786'),
  points('40 716, 110 736, 170 770, 196 812'),
  points('90 668, 170 690, 230 724, 258 764'),
  points('30 756, 84 772, 130 800, 150 832'),
];

/** Deep and still: the legs crossed, the hands in the lap, on rings of quiet water. */
export function seated(s: Studio): Posture {
  const { pale, light, mid, deep } = s.cloth;
  const torso = shape(SIDE, backwards(mirrored(SIDE)));
  const lap = shape(KNEE, backwards(mirrored(KNEE)));
  const water = s.radial([0, 830], 312, [0, mid, 0.8], [0.7, mid, 0.4], [1, mid, 0]);
  const rings = [0, 1, 2, 3].map(
    (i) =>
      `<ellipse cx="0" cy="${826 + 5 * i}" rx="${262 + 17 * i}" ry="${44 + 12 * i}" fill="none" stroke="${s.gold}" stroke-width="${2.4 - 0.45 * i}" opacity="${1 - 0.2 * i}"/>`,
  );
  const knees = both(
    (own) =>
      fill(
        shape(own(SHIN), own(points('274 752, 290 850')), own(points('290 850, 6 850'))),
        s.down(750, 842, [0, mid], [1, deep]),
      ) +
      creases(s, LAP_CREASES.map(own)) +
      edge(s, own(SHIN)),
  );
  return {
    behind: `<ellipse cx="0" cy="830" rx="312" ry="74" fill="${water}"/>${rings.join('')}`,
    body: `${fill(torso, s.down(344, 660, [0, pale], [0.6, light], [1, mid]))}${neck(s)}${collar(s)}${belt(s, 512, 92)}
${fill(lap, s.down(640, 842, [0, light], [0.6, mid], [1, deep]))}<g clip-path="${s.clip(lap)}">${knees}</g>
${both((own) => sleeve(s, SLEEVE, own))}`,
    hands: [0, 664],
  };
}
