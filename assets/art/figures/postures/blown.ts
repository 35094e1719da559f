import { brush, fill, points, shape, type Line } from '../pen.ts';
import { belt, collar, folds, neck, sleeve, type Sleeve } from '../robe.ts';
import { edge, type Studio } from '../studio.ts';
import type { Posture } from './posture.ts';

const LEFT = points('-150 1080, -110 930, -98 780, -90 660, -84 556, -96 470, -100 384, -60 352, 0 344');
const RIGHT = points('0 344, 60 352, 100 384, 94 470, 84 556, 128 680, 208 800, 312 900');
const HEM = points('312 900, 250 950, 214 1020, 120 1060, 0 1084, -150 1080');
const SCARF = points('-60 380, 40 300, 190 300, 262 396, 238 480, 262 540');

const NEAR: Sleeve = {
  outer: points('-50 349, -98 364, -140 420, -168 500'),
  opening: points('-168 500, -150 560, -100 620, -30 660'),
  under: points('-30 660, -40 580, -72 500, -88 450, -78 396, -50 349'),
  lining: points('-168 500, -176 570, -110 650, -30 660'),
  creases: [points('-110 410, -130 480, -120 540, -90 590'), points('-94 420, -106 500, -80 580')],
};
const FAR: Sleeve = {
  outer: points('50 349, 100 362, 160 410, 220 450, 280 470'),
  opening: points('280 470, 306 540, 310 620, 280 690'),
  under: points('280 690, 230 620, 160 560, 104 500, 84 430, 50 349'),
  lining: points('280 470, 330 540, 330 630, 280 690'),
  creases: [
    points('120 420, 180 490, 240 560, 272 640'),
    points('130 410, 200 470, 270 540'),
    points('110 450, 170 530, 240 610'),
  ],
};

/** Light and in motion: robe, sleeve and scarf stream to one side. */
export function blown(s: Studio): Posture {
  const { pale, light, mid, deep, sash } = s.cloth;
  const robe = shape(LEFT, RIGHT, HEM);
  const skirt: readonly [Line, Line] = [
    points('-80 570, -90 720, -110 900, -140 1090'),
    points('84 570, 150 700, 230 800, 330 900'),
  ];
  const body = `${fill(robe, s.linear([-60, 344], [160, 1060], [0, pale], [0.28, light], [0.7, mid], [1, mid]))}
<g clip-path="${s.clip(robe)}">${folds(s, ...skirt, [0.08, 0.18, 0.28, 0.4, 0.5, 0.62, 0.74, 0.85])}</g>${edge(s, HEM.slice(0, 4), 2.4)}
${neck(s)}${collar(s)}${belt(s, 506, 88)}
${fill('M6 556C20 640 70 700 150 742L132 764C60 730 4 660 -12 556Z', s.linear([0, 556], [140, 760], [0, sash], [1, deep]))}
${sleeve(s, FAR)}${sleeve(s, NEAR)}`;
  const mist = s.linear([-280, 500], [300, 600], [0, pale, 0.95], [0.5, light, 0.85], [1, mid, 0.5]);
  return { behind: fill(brush(SCARF, 46, 0.45), mist) + edge(s, SCARF, 0.8), body, hands: [-176, 552] };
}
