import { backwards, both, fill, mirrored, points, shape } from '../pen.ts';
import { belt, collar, folds, neck, sleeve, type Sleeve } from '../robe.ts';
import { edge, type Studio } from '../studio.ts';
import type { Posture } from './posture.ts';

const SIDE = points('0 344, 60 352, 100 384, 96 470, 84 556, 104 700, 144 880, 206 1064');
const HEM = points('206 1064, 100 1082, 0 1086, -100 1082, -206 1064');
const PANEL = points('64 560, 76 720, 104 900, 140 1074');
const APRON = points('28 560, 32 700, 40 866');
const APRON_TIP = points('-40 866, 0 892, 40 866');

const SLEEVE: Sleeve = {
  outer: points('50 349, 98 364, 138 424, 172 524, 202 640, 212 740, 196 808'),
  opening: points('196 808, 132 752, 66 660, 22 576'),
  under: points('22 576, 48 540, 76 500, 88 450, 78 396, 50 349'),
  lining: points('22 576, 4 604, 50 704, 120 780, 196 808'),
  creases: [
    points('108 420, 122 520, 108 620, 84 690'),
    points('122 440, 138 550, 126 650, 104 720'),
    points('140 470, 156 570, 150 680, 128 760'),
    points('154 510, 172 620, 164 740'),
    points('170 560, 188 660, 180 780'),
  ],
};

/** Upright, the hands joined before the heart. */
export function standing(s: Studio): Posture {
  const { pale, light, mid, deep, shade, sash } = s.cloth;
  const robe = shape(SIDE, HEM, backwards(mirrored(SIDE)));
  const skirt = points('70 590, 88 740, 124 900, 170 1080');
  const panels = both(
    (own) =>
      fill(
        shape(own(PANEL), own(points('140 1074, 260 1074')), own(points('260 1074, 190 880, 120 560'))),
        s.down(560, 1070, [0, deep], [0.4, deep], [1, mid]),
      ) + edge(s, own(PANEL)),
  );
  const body = `${fill(robe, s.down(344, 1080, [0, pale], [0.28, light], [0.7, mid], [1, light]))}
<g clip-path="${s.clip(robe)}">${folds(s, mirrored(skirt), skirt, [0.08, 0.2, 0.3, 0.42, 0.58, 0.7, 0.8, 0.92])}${panels}</g>
${fill(shape(mirrored(APRON), APRON_TIP, backwards(APRON)), s.down(560, 890, [0, sash], [1, shade]))}
${both((own) => edge(s, own(APRON)))}${edge(s, APRON_TIP)}
${neck(s)}${collar(s)}${belt(s, 506, 88)}${both((own) => sleeve(s, SLEEVE, own))}`;
  return { body, hands: [0, 576] };
}
