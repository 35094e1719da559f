/**
 * Draws what the members of the sample community show each other, and the birds that one of them heard; needs ffmpeg.
 * node assets/art/drawMoments.ts [part of the names to draw]
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

import { FIGURE, timeline, type Movement } from './body/movement.ts';
import { EIGHT_BROCADES } from './body/moves/eightBrocades.ts';
import { TAIJI } from './body/moves/taiji.ts';
import { picture, svg } from './body/picture.ts';
import { robedFigure } from './body/robe.ts';
import { bonesOf } from './body/skeleton.ts';
import { eyeFrom, turned } from './body/space.ts';
import { disc, fill, placed, stroke, through, type Point } from './figures/pen.ts';
import { leaf } from './figures/plants.ts';
import { birdsong } from './moments/birdsong.ts';
import { NECK_COMIC } from './moments/neckComic.ts';
import { light, pine, ridges, sceneSvg, season, sky, water, WIDE, type Scene } from './moments/places.ts';
import {
  bottle,
  bowlFromAbove,
  chopsticks,
  cup,
  lavender,
  pottedMint,
  steam,
  table,
} from './moments/things.ts';

const OUT = `${import.meta.dirname}/../../server/pictures/moments`;

const scattered = (count: number, [x, y]: Point, r: number, draw: (at: Point, i: number) => string) =>
  Array.from({ length: count }, (_, i) => {
    const far = r * Math.sqrt((i + 0.6) / count);
    return draw([x + far * Math.cos(i * 2.4), y + far * Math.sin(i * 2.4)], i);
  }).join('');

const SCENES: Record<string, Scene> = {
  'solar-spring': season('spring'),
  'solar-summer': season('summer'),
  'solar-autumn': season('autumn'),
  'solar-winter': season('winter'),

  courtyard: {
    width: WIDE,
    height: 1120,
    draw: (s) =>
      sky(s, { colours: ['#8FA8D8', '#F3D2C4', '#FFE9CF'], height: 1120 }) +
      light(s, [640, 420], 46, '#FFE1A8') +
      ridges(s, 1120, [
        { y: 620, high: 46, colour: '#C9B7CF', low: '#E6CFC6', turns: 2 },
        { y: 700, high: 34, colour: '#A89CC0', low: '#D9C2BE', turns: 3, from: 1 },
      ]) +
      fill('M0 760H900V900H0Z', '#F7EFE4') +
      fill('M0 742H900V766H0Z', '#7A6F86') +
      stroke('M0 742H900', '#F3DFAE', 2) +
      fill('M0 900H900V1120H0Z', s.down(900, 1120, [0, '#E3D3C2'], [1, '#C9B49F'])) +
      pine(120, 900, 1.25, '#4E7F63'),
  },
  park: {
    width: WIDE,
    height: 780,
    draw: (s) =>
      sky(s, { colours: ['#CFE6EA', '#EAF3E6', '#FFF3D9'], height: 780 }) +
      light(s, [180, 190], 44, '#FFF0BC') +
      ridges(s, 780, [
        { y: 420, high: 40, colour: '#B7D6C4', low: '#D6E8D2', turns: 2 },
        { y: 500, high: 30, colour: '#86B99E', low: '#B7D6B4', turns: 3, from: 1 },
        { y: 640, high: 14, colour: '#A9CF9C', low: '#7FB286', turns: 2 },
      ]) +
      pine(790, 660, 1, '#3F7F62', -1) +
      pine(66, 650, 0.72, '#5E9A7B'),
  },
  river: {
    width: WIDE,
    height: 640,
    draw: (s) =>
      sky(s, { colours: ['#6F86C9', '#F2B8A0', '#FFE0A8'], height: 400 }) +
      light(s, [560, 330], 40, '#FFD689') +
      ridges(s, 400, [
        { y: 330, high: 26, colour: '#8C7FB0', low: '#C99AA0', turns: 2 },
        { y: 372, high: 16, colour: '#5F5A8F', low: '#8C7396', turns: 4, from: 1 },
      ]) +
      water(s, { y: 400, height: 640, colours: ['#F0B79A', '#4D5791'], shine: '#FFE6B8', x: 560 }) +
      fill('M0 640V560C200 540 380 566 560 640Z', '#3A3A66'),
  },
  'evening-walk': {
    width: WIDE,
    height: 900,
    draw: (s) =>
      sky(s, { colours: ['#2B2A5C', '#6E5BA6', '#E9A58E'], height: 560 }) +
      light(s, [250, 210], 40, '#FFF1CF') +
      ridges(s, 560, [{ y: 500, high: 22, colour: '#4A4480', low: '#7C5F92', turns: 3 }]) +
      water(s, { y: 560, height: 900, colours: ['#C98C92', '#26264F'], shine: '#FFE2B4', x: 250 }) +
      Array.from({ length: 9 }, (_, i) => {
        const x = 60 + i * 104;
        return (
          stroke(`M${x} 560V476`, '#2A2850', 4) +
          disc(x, 470, 7, '#FFE7A8') +
          disc(x, 470, 28, s.radial([x, 470], 28, [0, '#FFD98A', 0.7], [1, '#FFD98A', 0]))
        );
      }).join('') +
      fill('M0 780H900V900H0Z', s.down(780, 900, [0, '#4B4378'], [1, '#2A2750'])) +
      stroke('M0 780H900', '#C9A96E', 2, 0.7) +
      // Three who walk home, the smallest in the middle.
      [
        { x: 560, size: 1, colour: '#8F7AE0' },
        { x: 626, size: 0.62, colour: '#F0A23C' },
        { x: 690, size: 1.08, colour: '#5C83B8' },
      ]
        .map(({ x, size, colour }) =>
          placed(
            x,
            850,
            fill('M-26 0C-30 -60 -24 -112 0 -124C24 -112 30 -60 26 0Z', colour) +
              disc(0, -146, 20, '#F6D7BE') +
              fill('M-21 -146C-22 -176 22 -176 21 -146C12 -158 -12 -158 -21 -146Z', '#2A2140'),
            { scale: size },
          ),
        )
        .join(''),
  },
  moon: {
    width: WIDE,
    height: 1100,
    draw: (s) =>
      fill('M0 0H900V1100H0Z', s.down(0, 1100, [0, '#191539'], [1, '#2C2452'])) +
      fill('M210 130H690V760H210Z', s.down(130, 760, [0, '#1E2A63'], [0.6, '#4A5AA6'], [1, '#8F8AC9'])) +
      light(s, [540, 300], 52, '#FFF3CF') +
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) => disc(250 + 62 * i, 180 + 90 * ((i * 37) % 5) * 0.5, 2.4, '#FFFFFF'))
        .join('') +
      stroke('M210 130H690V760H210ZM450 130V760M210 445H690', '#C9A96E', 10) +
      fill('M0 880C260 820 640 836 900 900V1100H0Z', s.down(820, 1100, [0, '#8F7AE0'], [1, '#4A3B92'])) +
      fill(
        'M40 866C60 800 300 790 330 850C340 890 80 910 40 866Z',
        s.down(790, 900, [0, '#F3EEFF'], [1, '#BBAFE6']),
      ) +
      stroke(
        through([
          [380, 880],
          [520, 930],
          [700, 920],
          [880, 960],
        ]),
        '#C9BBF2',
        3,
        0.6,
      ),
  },

  porridge: {
    width: WIDE,
    height: WIDE,
    draw: (s) => {
      const inside =
        scattered(70, [450, 450], 250, ([x, y], i) =>
          disc(x, y, 7 + (i % 3), i % 4 ? '#F7D36B' : '#FFE9A6'),
        ) +
        scattered(7, [450, 440], 190, ([x, y], i) =>
          placed(
            x,
            y,
            fill('M-46 -14C-30 -34 30 -34 46 -14C46 16 -46 16 -46 -14Z', '#FFFDF6') +
              stroke('M-40 -10C-20 4 20 4 40 -10', '#E6DCC6', 3),
            { turn: i * 51 },
          ),
        ) +
        (
          [
            [380, 360],
            [540, 420],
            [430, 560],
          ] as const
        )
          .map(([x, y], i) =>
            placed(
              x,
              y,
              fill('M-34 0C-30 -26 30 -26 34 0C30 26 -30 26 -34 0Z', '#A8322A') +
                stroke('M-20 -8C-6 -14 10 -14 22 -6', '#E88A72', 4, 0.8),
              { turn: i * 40 },
            ),
          )
          .join('');
      return (
        table(s, WIDE, WIDE, ['#C9986A', '#7A4B2A']) +
        bowlFromAbove(s, [450, 450], 330, ['#FBE08A', '#E9B94E'], inside) +
        chopsticks(800, 210, 12)
      );
    },
  },
  'two-dishes': {
    width: WIDE,
    height: WIDE,
    draw: (s) =>
      table(s, WIDE, WIDE, ['#E8D3B4', '#B08A62']) +
      bowlFromAbove(
        s,
        [300, 290],
        210,
        ['#DDF0C8', '#9CC97C'],
        scattered(16, [300, 290], 128, ([x, y], i) =>
          leaf(x, y + 16, i % 2 ? '#4FA05C' : '#7CC46E', { turn: i * 67, size: 1.9 }),
        ),
      ) +
      bowlFromAbove(
        s,
        [640, 400],
        190,
        ['#FFE3C2', '#F0B47C'],
        scattered(11, [640, 400], 130, ([x, y], i) =>
          placed(
            x,
            y,
            fill('M-36 -20H36V20H-36Z', i % 3 ? '#FFF4DC' : '#F7D9A0') +
              stroke('M-36 -20H36V20H-36Z', '#D9A45C', 3),
            { turn: i * 33 },
          ),
        ),
      ) +
      bowlFromAbove(
        s,
        [340, 660],
        150,
        ['#FFFFFF', '#F2EBDD'],
        scattered(60, [340, 660], 112, ([x, y], i) =>
          placed(x, y, disc(0, 0, 7, '#FFFFFF', '#E6DDCB', 1.5), { turn: i }),
        ),
      ) +
      chopsticks(590, 620, -62),
  },
  tea: {
    width: WIDE,
    height: 1100,
    draw: (s) =>
      fill('M0 0H900V1100H0Z', s.radial([560, 300], 1000, [0, '#7A5638'], [0.5, '#3E2818'], [1, '#1A0F0A'])) +
      fill('M0 780H900V1100H0Z', s.down(780, 1100, [0, '#6B4326'], [1, '#2C180C'])) +
      stroke('M0 780H900', '#C9A96E', 2, 0.6) +
      steam(450, 600, 360) +
      cup(s, 450, 720, 1.6),
  },
  oils: {
    width: WIDE,
    height: 820,
    draw: (s) =>
      fill('M0 0H900V820H0Z', s.down(0, 820, [0, '#F3ECFF'], [0.7, '#E2D6F6'], [1, '#C9B8E6'])) +
      light(s, [220, 170], 30, '#FFFFFF') +
      fill('M0 610H900V820H0Z', s.down(610, 820, [0, '#EBDCC9'], [1, '#C9AE90'])) +
      lavender(180, 700, -24) +
      lavender(214, 704, -8) +
      lavender(150, 706, -40) +
      bottle(s, 390, 700, 1.35, '#8F7AE0') +
      bottle(s, 560, 690, 1.15, '#E8862E') +
      bottle(s, 708, 706, 1.25, '#4FA57C'),
  },
  mint: {
    width: WIDE,
    height: WIDE,
    draw: (s) =>
      fill('M0 0H900V900H0Z', s.down(0, 900, [0, '#DDEFF6'], [1, '#F7F3E6'])) +
      light(s, [200, 170], 36, '#FFF8DC') +
      stroke('M90 0V640M560 0V640M90 320H560', '#FFFFFF', 12, 0.9) +
      fill('M0 700H900V900H0Z', s.down(700, 900, [0, '#E2C29A'], [1, '#B58A5C'])) +
      pottedMint(s, 560, 790) +
      bowlFromAbove(
        s,
        [210, 790],
        74,
        ['#DFF3DF', '#A6D9B4'],
        leaf(210, 812, '#4FA57C', { turn: 40, size: 1.2 }) + leaf(206, 800, '#86CFA2', { turn: -50 }),
      ),
  },
  'neck-comic': NECK_COMIC,
};

/** Somebody who practises, on the ground of a scene. */
const FIGURES: Record<string, { movement: Movement; size: number; left: number; top: number }> = {
  courtyard: { movement: EIGHT_BROCADES.ex_baduanjin_01, size: 760, left: 110, top: 300 },
  park: { movement: TAIJI.ex_taijiquan_01, size: 620, left: 130, top: 110 },
};

async function figureOf({ movement, size, left, top }: (typeof FIGURES)[string]) {
  const bones = bonesOf(timeline(movement)(movement.still), FIGURE);
  const eye = eyeFrom([0, 96, 0], turned([0, 0, 1], [0, 1, 0], movement.seenFrom));
  const figure = await picture(robedFigure(bones), { eye, width: 216 }, size).png().toBuffer();
  const shadow = svg(
    size,
    `<defs><radialGradient id="s"><stop stop-color="#2A1F4A" stop-opacity=".45"/><stop offset="1" stop-color="#2A1F4A" stop-opacity="0"/></radialGradient></defs><ellipse cx="${size / 2}" cy="${size * 0.935}" rx="${size * 0.17}" ry="${size * 0.03}" fill="url(#s)"/>`,
  );
  return [shadow, figure].map((input) => ({ input, left, top }));
}

mkdirSync(OUT, { recursive: true });
const wanted = process.argv[2] ?? '';
for (const [name, scene] of Object.entries(SCENES).filter(([name]) => name.includes(wanted))) {
  const figure = FIGURES[name];
  await sharp(Buffer.from(sceneSvg(scene)))
    .composite(figure ? await figureOf(figure) : [])
    .webp({ quality: 78 })
    .toFile(`${OUT}/${name}.webp`);
}
if ('birds'.includes(wanted)) {
  spawnSync('ffmpeg', ['-y', '-loglevel', 'error', '-i', '-', '-b:a', '56k', `${OUT}/birds.mp3`], {
    input: birdsong(12),
    stdio: ['pipe', 'inherit', 'inherit'],
  });
}
