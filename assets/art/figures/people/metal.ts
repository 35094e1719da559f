import { GOLD } from '../cloth.ts';
import { hairPaint, knot, pin, strands } from '../hair.ts';
import { cupped, grip, joined } from '../hands.ts';
import { glow } from '../light.ts';
import { both, brush, disc, fill, placed, points, rimmed, shape, stroke, type Line } from '../pen.ts';
import { maple } from '../plants.ts';
import { edge, type Studio } from '../studio.ts';
import type { People } from './person.ts';

const RED = '#C3332F';

const goldBand = (s: Studio) =>
  fill(
    'M-28 -84C-12 -94 12 -94 28 -84L24 -74C12 -81 -12 -81 -24 -74Z',
    s.across(-30, 30, [0, GOLD.mid], [0.4, GOLD.light], [1, GOLD.deep]),
  );

const tallCrown = (s: Studio) => ({
  behind: knot(s, { r: 20, y: -108 }),
  front: `${rimmed(
    'M-25 -84C-28 -110 -22 -136 0 -150C22 -136 28 -110 25 -84C12 -90 -12 -90 -25 -84Z',
    s.linear([-26, -140], [26, -84], [0, '#FFFFFF'], [0.5, '#DDE6F2'], [1, '#94A3BF']),
    GOLD.mid,
    1.8,
  )}${stroke('M0 -142V-92M-12 -128C-15 -112 -15 -100 -13 -92M12 -128C15 -112 15 -100 13 -92', '#8E9CB8', 1.6)}${pin(s, -100, 48)}`,
});

/** A tablet of white jade, carried to an audience. */
const tablet = (s: Studio) =>
  `${glow(s, 0, -70, 110, '#FFFFFF', 0.7)}${rimmed(
    'M-24 30L-28 -116L6 -146L28 -116L24 30Z',
    s.linear([-28, -146], [28, 20], [0, '#FFFFFF'], [0.45, '#E4ECF4'], [1, '#9FB0C8']),
    GOLD.mid,
    2,
  )}${stroke('M-15 -34V-104L5 -124L15 -104V-34', '#A9B8CE', 1.6)}${disc(0, -72, 9, 'none', '#A9B8CE')}${joined(s)}`;

/** A ring of jade that stands on the knot. */
const ringCrown = (s: Studio) => {
  const jade = s.linear([-30, -140], [30, -84], [0, '#FFFFFF'], [0.5, '#CFE3DA'], [1, '#7FA595']);
  return {
    behind: `${knot(s, { r: 25, y: -98 })}${disc(0, -112, 29, 'none', jade, 13)}${disc(0, -112, 35.5, 'none', GOLD.mid, 1.5)}${disc(0, -112, 22.5, 'none', GOLD.mid, 1.5)}`,
    front: goldBand(s),
  };
};

const jadeDisc = (s: Studio) => {
  const jade = s.linear([-60, -120], [60, 0], [0, '#FFFFFF'], [0.5, '#D2E8DD'], [1, '#83AB99']);
  const grains = Array.from({ length: 12 }, (_, i) =>
    disc(44 * Math.cos((i * Math.PI) / 6), -62 + 44 * Math.sin((i * Math.PI) / 6), 3.4, '#A7C9BA'),
  );
  return `${glow(s, 0, -62, 120, '#F2FFF8', 0.8)}${disc(0, -62, 44, 'none', jade, 36)}${disc(0, -62, 62, 'none', GOLD.mid, 2.4)}${disc(0, -62, 26, 'none', GOLD.mid, 2.4)}${grains.join('')}${cupped(s)}`;
};

const helmet = (s: Studio) => {
  const { shade, deep } = s.cloth;
  const steel = s.linear(
    [-60, -120],
    [60, 20],
    [0, '#FFFFFF'],
    [0.3, '#C9D3E4'],
    [0.65, '#7A88A6'],
    [1, '#3C4765'],
  );
  const cheek: readonly [Line, Line] = [
    points('55 -26, 66 10, 58 46'),
    points('58 46, 40 34, 43 -2, 48 -28'),
  ];
  return {
    behind:
      fill(
        brush(points('0 -128, 38 -168, 84 -140, 104 -60'), 34, 0.4),
        s.linear([0, -170], [90, -60], [0, '#FFFFFF'], [1, RED]),
      ) +
      fill(
        'M-58 -20C-66 24 -72 56 -86 84C-58 100 58 100 86 84C72 56 66 24 58 -20Z',
        s.down(-20, 96, [0, shade], [1, deep]),
      ),
    front: `${fill('M-55 -22C-64 -76 -40 -112 0 -120C40 -112 64 -76 55 -22C36 -42 18 -46 0 -38C-18 -46 -36 -42 -55 -22Z', steel)}
${both((own) => fill(shape(...cheek.map(own)), steel) + edge(s, own(points('55 -26, 66 10, 58 46, 41 34')), 2))}
${stroke('M-55 -22C-36 -42 -18 -46 0 -38C18 -46 36 -42 55 -22', s.gold, 3)}${stroke('M0 -120V-44', GOLD.mid, 4)}
${stroke('M-34 -98C-42 -78 -42 -60 -38 -46M34 -98C42 -78 42 -60 38 -46', '#FFFFFF', 1.6, 0.6)}${fill('M0 -138L8 -120L0 -104L-8 -120Z', GOLD.mid)}`,
  };
};

/** Plates on the shoulders and a mirror over the heart. */
const armour = (s: Studio) => {
  const steel = s.linear([-120, 340], [120, 470], [0, '#FFFFFF'], [0.4, '#C3CDE0'], [1, '#6F7C9C']);
  const plates = both((own) =>
    [2, 1, 0]
      .map((i) => {
        const top: Line = [
          [58 + 6 * i, 352 + 24 * i],
          [104 + 10 * i, 366 + 26 * i],
          [134 + 9 * i, 412 + 28 * i],
        ];
        const rim: Line = [top[2], [112 + 8 * i, 420 + 28 * i], [84 + 6 * i, 404 + 27 * i], top[0]];
        return fill(shape(own(top), own(rim)), steel) + edge(s, own(rim));
      })
      .join(''),
  );
  return (
    plates +
    disc(0, 470, 27, s.radial([-8, 462], 40, [0, '#FFFFFF'], [0.5, '#D5DDEC'], [1, '#7C8AAB']), GOLD.mid, 3)
  );
};

/** A sheathed sword across the knees. */
const restingSword = (s: Studio) => {
  const weapon = `${stroke('M-96 0L190 0.1', s.down(-10, 10, [0, '#8693B2'], [0.4, '#3C4765'], [1, '#1E2440']), 19)}${stroke('M-98 -8V8M194 -4V4M40 -9V9M110 -9V9', GOLD.mid, 6)}
${stroke('M-170 0H-112', '#8E1F2B', 13)}${fill('M-112 -22C-104 -10 -104 10 -112 22L-100 18V-18Z', GOLD.mid)}${disc(-176, 0, 9, GOLD.mid)}`;
  return placed(0, 22, weapon, { turn: -4 }) + joined(s);
};

/** A censor's black hat with two long wings. */
const wingedHat = (s: Studio) => {
  const black = s.linear([-50, -130], [50, -30], [0, '#59638A'], [0.4, '#2C3354'], [1, '#171A33']);
  const wings = both(
    (own, side) =>
      fill(
        shape(
          own(points('40 -62, 120 -70, 178 -64')),
          own(points('184 -54, 176 -46')),
          own(points('176 -46, 110 -52, 40 -46')),
        ),
        s.across(40 * side, 180 * side, [0, '#171A33'], [1, '#4B557E']),
      ) + edge(s, own(points('42 -54, 110 -61, 176 -55')), 1.4),
  );
  return {
    behind: wings,
    front: `${fill('M-53 -30C-58 -64 -52 -84 -40 -92C-40 -118 -24 -130 0 -130C24 -130 40 -118 40 -92C52 -84 58 -64 53 -30C30 -50 -30 -50 -53 -30Z', black)}
${stroke('M-40 -92C-16 -84 16 -84 40 -92', '#8792BA', 1.6)}${stroke('M-53 -30C-30 -50 30 -50 53 -30', s.gold, 2.4)}<ellipse cx="0" cy="-66" rx="8" ry="10" fill="#F4FBF8" stroke="${GOLD.mid}" stroke-width="2"/>`,
  };
};

/** Polished bronze that shows the smallest thing. */
const mirror = (s: Studio) =>
  `${glow(s, 0, -86, 140, '#FFFFFF', 0.85)}${stroke('M0 40V-34', GOLD.mid, 9)}
${disc(0, -86, 54, s.radial([-16, -104], 80, [0, '#FFFFFF'], [0.5, '#DCE6F6'], [1, '#8C9CBE']), GOLD.mid, 9)}${stroke('M-34 -100C-26 -122 -2 -130 16 -124', '#FFFFFF', 5)}
${fill(brush(points('0 44, 12 78, -4 112'), 9, 0.6), RED)}${grip(s)}`;

/** White hair in the wind, with leaves of autumn in it. */
const autumnHair = (s: Studio) => ({
  behind:
    fill(
      'M-40 -70C0 -108 60 -92 90 -56C120 -20 166 -48 206 -26C170 -18 156 16 116 8C142 26 170 18 196 44C146 40 92 56 58 28L20 40Z',
      hairPaint(s, true),
    ) +
    strands([points('20 -70, 80 -46, 120 -22, 190 -26'), points('40 -30, 80 0, 120 2, 180 30')], true, 2.4),
  front:
    maple(-36, -60, '#E39A3C', { turn: -30, size: 0.9 }) +
    maple(-20, -76, '#D2653A', { turn: 14, size: 0.62 }),
});

/** A gourd of wine. */
const gourd = (s: Studio) => {
  const bulb = (y: number, r: number) =>
    disc(
      0,
      y,
      r,
      s.radial([-0.3 * r, y - 0.36 * r], 1.55 * r, [0, '#FFF3CC'], [0.5, '#E0A95A'], [1, '#8A5524']),
    );
  const flask = `${bulb(26, 39)}${bulb(-28, 24)}${stroke('M0 -50V-64', '#6B431D', 8)}${stroke('M-20 -4H20', RED, 7)}${fill(
    brush(points('14 0, 36 24, 28 64'), 9, 0.6),
    RED,
  )}`;
  return placed(0, 62, flask, { turn: 8 }) + placed(0, 4, grip(s), { turn: 90 });
};

const fallingLeaves = () =>
  [
    { x: 250, y: 250, turn: 40, size: 0.8 },
    { x: 300, y: 720, turn: -30, size: 1 },
    { x: -250, y: 780, turn: 20, size: 1.1 },
    { x: -190, y: 960, turn: -50, size: 0.8 },
  ]
    .map(({ x, y, ...growth }, i) => maple(x, y, ['#E39A3C', '#D2653A'][i % 2], growth))
    .join('');

export const METAL: People = {
  Jun: { face: { jaw: 0.4, isMan: true }, hair: 'back', headwear: tallCrown, holds: tablet },
  Yue: {
    face: { jaw: 0.9, isMan: true, beard: 'short' },
    hair: 'back',
    headwear: ringCrown,
    holds: jadeDisc,
  },
  Yuan: {
    face: { jaw: 0.8, isMan: true },
    hair: 'back',
    headwear: helmet,
    holds: restingSword,
    over: armour,
  },
  Lei: { face: { jaw: 0.3, isMan: true, beard: 'fine' }, hair: 'back', headwear: wingedHat, holds: mirror },
  Feng: {
    face: { jaw: 0.3, isMan: true, isGrey: true },
    hair: 'parted',
    headwear: autumnHair,
    holds: gourd,
    over: fallingLeaves,
  },
};
