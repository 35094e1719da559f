import { GOLD } from '../cloth.ts';
import { hairPaint, knot, longHair, pin, strands, tresses } from '../hair.ts';
import { cupped, grip, joined } from '../hands.ts';
import { glow } from '../light.ts';
import { both, brush, disc, fill, placed, points, rimmed, stroke, type Line, type Point } from '../pen.ts';
import { edge, type Studio } from '../studio.ts';
import type { People } from './person.ts';

/** A strategist's cap; its cloth covers the neck. */
const ridgedCap = (s: Studio) => {
  const { mid, deep, shade, lining } = s.cloth;
  const ridges = [-0.72, -0.38, 0, 0.38, 0.72].map(
    (x) => `M${62 * x} ${-56 + 10 * Math.abs(x)}C${66 * x} -82 ${40 * x} -108 0 -122`,
  );
  return {
    behind: fill(
      'M-58 -40C-74 20 -78 70 -70 130L70 130C78 70 74 20 58 -40Z',
      s.down(-40, 130, [0, deep], [1, shade]),
    ),
    front: `${fill('M-53 -30C-58 -72 -44 -112 0 -124C44 -112 58 -72 53 -30C30 -50 -30 -50 -53 -30Z', s.linear([-50, -120], [50, -30], [0, mid], [0.45, deep], [1, lining]))}
${stroke(ridges.join(''), '#E4EDFF', 1.6, 0.7)}
${fill('M-55 -24C-56 -34 -55 -40 -53 -46C-30 -64 30 -64 53 -46C55 -40 56 -34 55 -24C30 -46 -30 -46 -55 -24Z', s.across(-50, 50, [0, '#AFC6EC'], [0.4, '#FFFFFF'], [1, '#7F9CD6']))}
<ellipse cx="0" cy="-50" rx="8" ry="10" fill="#BFE8E0" stroke="${GOLD.mid}" stroke-width="2"/>`,
  };
};

/** A fan of crane feathers. */
const featherFan = (s: Studio) => {
  const white = s.down(-142, 0, [0, '#FFFFFF'], [0.7, '#E6EEFB'], [1, '#9DB4DC']);
  const feather = `${rimmed('M0 0C-17 -40 -20 -100 0 -142C20 -100 17 -40 0 0Z', white, '#7F9CD6', 1.2)}${stroke('M0 -6V-132', '#9DB4DC', 1.4)}
${fill('M0 -142C-8 -128 -11 -118 -12 -108L12 -108C11 -118 8 -128 0 -142Z', s.cloth.deep, 0.5)}`;
  const feathers = [-64, 64, -48, 48, -32, 32, -16, 16, 0].map((turn) => placed(0, -26, feather, { turn }));
  return `${feathers.join('')}${rimmed('M-22 -34C-10 -50 10 -50 22 -34L8 -10L-8 -10Z', s.cloth.sash, GOLD.mid)}${stroke('M0 -12V52', GOLD.mid, 7)}${joined(s)}`;
};

const hood = (s: Studio) => {
  const { light, mid, deep, shade, lining } = s.cloth;
  const opening = points('-56 92, -59 40, -57 -8, -36 -56, 0 -74, 36 -56, 57 -8, 59 40, 56 92');
  return {
    behind: fill(
      'M0 -112C-66 -106 -92 -52 -88 10C-86 60 -104 96 -118 128L118 128C104 96 86 60 88 10C92 -52 66 -106 0 -112Z',
      s.down(-110, 128, [0, shade], [1, lining]),
    ),
    front: `${fill(
      'M0 -112C-70 -108 -96 -50 -92 12C-90 60 -106 96 -124 126C-92 132 -66 118 -56 92C-60 50 -58 20 -57 -8C-54 -46 -30 -72 0 -74C30 -72 54 -46 57 -8C58 20 60 50 56 92C66 118 92 132 124 126C106 96 90 60 92 12C96 -50 70 -108 0 -112Z',
      s.linear([-80, -100], [80, 120], [0, light], [0.35, mid], [0.8, deep], [1, shade]),
    )}${edge(s, opening, 2.8)}${both((own) =>
      fill(brush(own(points('20 -100, 66 -70, 78 0, 84 80')), 5), '#FFFFFF', 0.3),
    )}${disc(0, -80, 7, '#FFFFFF', GOLD.mid)}`,
  };
};

/** A pearl from the depths. */
const pearl = (s: Studio) =>
  `${glow(s, 0, -44, 130, '#BFDCFF', 0.95)}${disc(0, -40, 35, s.radial([-11, -52], 50, [0, '#FFFFFF'], [0.5, '#E9F2FF'], [0.85, '#A8C6F6'], [1, '#7FA4E6']))}
<ellipse cx="-12" cy="-54" rx="9" ry="6" fill="#FFFFFF" transform="rotate(-30 -12 -54)"/>${cupped(s)}`;

const lotusCrown = (s: Studio) => {
  const petal = rimmed(
    'M0 0C-15 -14 -15 -38 0 -54C15 -38 15 -14 0 0Z',
    s.down(-54, 0, [0, '#FFFFFF'], [0.6, '#C9DCFA'], [1, '#7D9FDD']),
    GOLD.mid,
  );
  return {
    behind: longHair(s) + knot(s, { r: 18, y: -108 }),
    front: `${tresses(s, 175)}${[-46, 46, -24, 24, 0].map((turn) => placed(0, -82, petal, { turn })).join('')}
${fill('M-30 -84C-14 -92 14 -92 30 -84L26 -76C12 -83 -12 -83 -26 -76Z', s.across(-30, 30, [0, GOLD.mid], [0.4, GOLD.light], [1, GOLD.deep]))}`,
  };
};

/** Water so quiet that the moon stands in it. */
const moonBowl = (s: Studio) =>
  `${glow(s, 0, -40, 110, '#CFE3FF', 0.7)}${fill('M-64 -42C-56 -4 -30 8 0 8C30 8 56 -4 64 -42Z', s.across(-60, 60, [0, '#FFFFFF'], [0.5, '#CFE0FA'], [1, '#6F91CF']))}
<ellipse cx="0" cy="-42" rx="64" ry="14" fill="${s.across(-60, 60, [0, s.cloth.deep], [1, s.cloth.shade])}" stroke="${GOLD.mid}" stroke-width="2.2"/><ellipse cx="8" cy="-42" rx="17" ry="4.6" fill="#FFF6DC"/>${cupped(s)}`;

/** White hair and a star: one who has grown as light as mist. */
const starCrown = (s: Studio) => ({
  behind: longHair(s, true) + knot(s, { r: 23, y: -102, isGrey: true }),
  front: `${tresses(s, 175, true)}${rimmed(
    'M0 -136L7 -114L30 -108L7 -101L0 -78L-7 -101L-30 -108L-7 -114Z',
    s.linear([-30, -136], [30, -78], [0, '#FFFDF2'], [0.5, '#BFD6FF'], [1, '#6F9DEC']),
    GOLD.mid,
  )}${pin(s, -90)}`,
});

const whisk = (s: Studio) => {
  const locks: Line[] = [
    points('-10 -72, -60 -116, -104 -60, -112 30, -96 110'),
    points('-10 -72, -50 -104, -86 -50, -90 40, -72 120'),
    points('-10 -72, -66 -126, -122 -70, -134 20, -122 90'),
  ];
  const hairs = locks.map(
    (line, i) =>
      fill(
        brush(line, 24, 0.6),
        s.down(-120, 110, [0, '#FFFFFF'], [1, ['#D3DEF6', '#F4F8FF', '#B9C9EC'][i]]),
      ) + fill(brush(line, 1.6), '#8FA6D6', 0.6),
  );
  return `${stroke('M12 44L-10 -70', '#A9763A', 7)}${hairs.join('')}${disc(-10, -72, 8, GOLD.mid)}${grip(s)}`;
};

/** Hair that flows like a stream, and a string of pearls. */
const streamingHair = (s: Studio) => ({
  behind:
    fill(
      'M-40 -70C0 -110 60 -90 92 -50C120 -16 170 -40 200 -8C164 -14 150 22 112 18C140 34 172 30 190 62C140 48 90 60 58 30L20 40Z',
      hairPaint(s),
    ) +
    strands(
      [
        points('20 -70, 80 -40, 120 -14, 190 -12'),
        points('40 -30, 80 4, 120 8, 176 40'),
        points('30 -50, 70 -16, 110 2, 150 4'),
      ],
      false,
      2.6,
    ),
  front: [-48, -38, -26, -13, 0, 13, 26, 38, 48]
    .map((x) => {
      const y = -34 - 0.52 * Math.sqrt(50 * 50 - x * x);
      return disc(
        x,
        y,
        x ? 4 : 6.4,
        s.radial([x - 1.5, y - 2], 8, [0, '#FFFFFF'], [0.5, '#DCE9FF'], [1, '#86A9E8']),
      );
    })
    .join(''),
});

/** A scroll that runs out into a river. */
const riverScroll = (s: Studio) => {
  const river = points('4 -10, -62 40, -50 150, 60 210, 180 226, 290 290, 330 400');
  const ripple = (off: number) =>
    river.map(([x, y], i): Point => [x + (i % 2 ? 3 : -3), y + off * (i ? 1 : 0.4)]);
  const stream = brush(river, 76, 0.45);
  return `<g filter="${s.blur(7)}" transform="translate(0 10)">${fill(stream, s.cloth.shade, 0.3)}</g>
${fill(stream, s.linear([-60, 0], [330, 380], [0, '#FFFDF4'], [0.22, '#F0FBFF'], [0.6, '#A9E4F4'], [1, '#7FC6F2', 0.4]))}
${[-21, -8, 7, 20].map((off, i) => fill(brush(ripple(off), 3), i % 2 ? '#FFFFFF' : '#4C9BD8', 0.75)).join('')}
${placed(2, -4, stroke('M0 -78V78', GOLD.mid, 10) + stroke('M0 -62V62', '#F6ECCF', 24), { turn: 12 })}${grip(s)}`;
};

export const WATER: People = {
  Jun: {
    face: { jaw: 0.3, isMan: true, beard: 'fine' },
    hair: 'back',
    headwear: ridgedCap,
    holds: featherFan,
  },
  Yue: { face: { jaw: 0.2 }, hair: 'parted', headwear: hood, holds: pearl },
  Yuan: { face: { mark: '#2F58C0' }, hair: 'parted', headwear: lotusCrown, holds: moonBowl },
  Lei: {
    face: { jaw: 0.5, isMan: true, isGrey: true, beard: 'long' },
    hair: 'back',
    headwear: starCrown,
    holds: whisk,
  },
  Feng: { face: { jaw: 0.1, isMan: true }, hair: 'parted', headwear: streamingHair, holds: riverScroll },
};
