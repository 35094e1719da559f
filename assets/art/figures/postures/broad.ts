import { backwards, both, brush, fill, mirrored, points, shape, type Line } from '../pen.ts';
import { belt, collar, folds, neck, sleeve, type Sleeve } from '../robe.ts';
import { edge, type Studio } from '../studio.ts';
import type { Posture } from './posture.ts';

const SIDE = points('0 344, 60 350, 112 384, 112 560, 120 760, 150 1084');
const MANTLE = points('44 342, 104 354, 162 396, 200 500, 224 660, 252 860, 296 1084');
const MANTLE_EDGE = points('44 342, 78 400, 92 500, 92 620, 104 800, 146 1084');
const FAR_PEAKS = points('60 900, 104 850, 132 800, 150 790, 172 836, 200 880, 222 868, 300 960');
const NEAR_PEAKS = points('60 980, 112 940, 146 900, 182 936, 214 980, 300 1040');

const SLEEVE: Sleeve = {
  outer: points('104 492, 134 600, 112 730'),
  opening: points('112 730, 58 668, 24 590'),
  under: points('24 590, 60 548, 104 492'),
  lining: points('24 590, 6 618, 46 702, 112 748'),
  creases: [points('84 540, 92 620, 86 680'), points('70 560, 76 620, 68 670')],
};

/** Broad as a mountain: a mantle over the shoulders, both hands before the belt. */
export function broad(s: Studio): Posture {
  const { pale, light, mid, deep, shade, sash } = s.cloth;
  const robe = shape(SIDE, points('150 1084, -150 1084'), backwards(mirrored(SIDE)));
  const skirt = points('80 590, 90 740, 104 900, 130 1080');
  const hill = (line: Line, strength: number) =>
    fill(
      shape(line, [
        [300 * Math.sign(line[0][0]), 1100],
        [40 * Math.sign(line[0][0]), 1100],
      ]),
      s.down(790, 1060, [0, pale, strength], [1, light, 0]),
    ) + edge(s, line, 1.5);
  const mantle = both((own, side) => {
    const cloth = shape(own(MANTLE), backwards(own(MANTLE_EDGE)));
    return `${sleeve(s, SLEEVE, own)}<g filter="${s.blur(10)}" transform="translate(0 8)">${fill(cloth, deep, 0.32)}</g>
${fill(cloth, s.linear([60 * side, 340], [220 * side, 1060], [0, light], [0.2, mid], [0.6, deep], [1, mid]))}
<g clip-path="${s.clip(cloth)}">
${fill(brush(own(points('120 420, 144 560, 150 700, 160 820')), 12), shade, 0.35)}
${fill(brush(own(points('146 430, 176 560, 190 700, 206 840')), 6), '#FFFFFF', 0.4)}
${fill(brush(own(points('100 420, 112 560, 114 700, 124 860')), 5), '#FFFFFF', 0.28)}
${hill(own(FAR_PEAKS), 0.34)}${hill(own(NEAR_PEAKS), 0.5)}</g>${edge(s, own(MANTLE_EDGE), 2.6)}`;
  });
  const body = `${fill(robe, s.down(344, 1080, [0, pale], [0.3, light], [0.8, mid], [1, mid]))}
<g clip-path="${s.clip(robe)}">${folds(s, mirrored(skirt), skirt, [0.12, 0.24, 0.36, 0.46, 0.58, 0.7, 0.82])}</g>
${neck(s)}${collar(s)}${belt(s, 530, 104, 46)}
${fill('M-11 570C-14 660 -20 760 -30 850L-10 868L2 846L8 572Z', s.down(570, 860, [0, sash], [1, deep]))}${mantle}`;
  return { body, hands: [0, 596] };
}
