import { GOLD } from '../cloth.ts';
import { knot, pin } from '../hair.ts';
import { cupped, grip, joined } from '../hands.ts';
import { glow } from '../light.ts';
import { brush, disc, fill, placed, points, rimmed, sampled, stroke, through, type Line } from '../pen.ts';
import { leaf } from '../plants.ts';
import { edge, type Studio } from '../studio.ts';
import type { People } from './person.ts';

/** A square crown, and a jade that is square outside and round within: earth that holds heaven. */
const squareCrown = (s: Studio) => ({
  behind: knot(s, { r: 20, y: -112 }),
  front:
    fill(
      'M-27 -82L-34 -126C-20 -121 20 -121 34 -126L27 -82C14 -87 -14 -87 -27 -82Z',
      s.across(-30, 30, [0, GOLD.mid], [0.35, GOLD.light], [1, GOLD.deep]),
    ) +
    fill(
      'M-16 -89L-19 -116C-8 -114 8 -114 19 -116L16 -89C8 -91 -8 -91 -16 -89Z',
      s.down(-116, -88, [0, s.cloth.mid], [1, s.cloth.deep]),
    ) +
    pin(s, -100, 50),
});

const squareJade = (s: Studio) => {
  const jade = s.across(-34, 34, [0, '#B9CC9A'], [0.3, '#F4FAE4'], [0.6, '#C6D6A8'], [1, '#71895A']);
  const marks = [-100, -76, -52, -28].map((y) => `M-34 ${y}H-12M12 ${y}H34M-34 ${y + 5}H-12M12 ${y + 5}H34`);
  return `${glow(s, 0, -70, 110, '#FFE3A0', 0.5)}${fill('M-34 -124H34V-12H-34Z', jade)}
${fill('M-34 -124C-30 -134 30 -134 34 -124C30 -114 -30 -114 -34 -124Z', '#F7FBEA')}<ellipse cx="0" cy="-124" rx="21" ry="6" fill="#52683F"/>
${stroke(marks.join(''), '#6E8756', 1.4)}${stroke('M-12 -112V-14M12 -112V-14', '#6E8756', 1, 0.6)}${joined(s)}`;
};

const strawHat = (s: Studio) => {
  const straw = s.linear([-110, -150], [100, -30], [0, '#FFF3CC'], [0.5, '#EBC772'], [1, '#A9762E']);
  const ribs = [-0.86, -0.6, -0.32, 0, 0.32, 0.6, 0.86].map((x): Line => [
    [0, -146],
    [52 * x, -96],
    [118 * x, -33 - 12 * x * x],
  ]);
  const brim = points('-128 -50, -60 -34, 0 -31, 60 -34, 128 -50');
  return {
    behind: '<ellipse cx="0" cy="-46" rx="126" ry="25" fill="#7A5320"/>',
    front: `${fill('M0 -148C-16 -146 -54 -104 -128 -50C-96 -26 96 -26 128 -50C54 -104 16 -146 0 -148Z', straw)}
${ribs.map((line) => fill(brush(line, 2), '#8C5A22', 0.5)).join('')}${stroke('M-60 -98C-30 -84 30 -84 60 -98M-94 -74C-50 -54 50 -54 94 -74', '#8C5A22', 1.2, 0.45)}${edge(s, brim, 2.6)}`,
  };
};

/** Ripe grain: the fullest ears bow lowest. */
const ears = (s: Studio) => {
  const grain = 'M0 2C-8 -4 -7 -16 0 -24C7 -16 8 -4 0 2Z';
  const ear = (lean: number, i: number) => {
    const side = Math.sign(lean) || 1;
    const [x, y] = [1.2 * lean, -166 + 0.7 * Math.abs(lean)];
    const head = sampled(
      [
        [0.95 * lean, y + 46],
        [x, y],
        [x + 24 * side, y + 10],
        [x + 42 * side, y + 52],
      ],
      4,
    );
    const grains = head.slice(1).flatMap(([gx, gy], k) => {
      const [px, py] = head[k];
      const along = (Math.atan2(gy - py, gx - px) * 180) / Math.PI + 90;
      const scale = 0.62 + 0.42 * Math.sin((Math.PI * (k + 1)) / head.length);
      return [-38, 38].map((turn, at) =>
        placed(gx, gy, fill(grain, ['#FFE9A6', '#F2C65C', '#DFA33C'][(i + k + at) % 3]), {
          turn: along + turn,
          scale,
        }),
      );
    });
    return stroke(through([[0.08 * lean, 46], [0.5 * lean, -50], head[0]]), '#B98A36', 2.8) + grains.join('');
  };
  return `${glow(s, 0, -100, 120, '#FFE3A0', 0.4)}
${leaf(-10, 10, '#8FB26A', { turn: -44, size: 3.2 })}${leaf(10, 10, '#6F9A58', { turn: 44, size: 3.2 })}
${[-78, 78, -52, 52, -26, 26, 0].map(ear).join('')}${fill('M-22 22C-8 30 8 30 22 22L26 46C8 54 -8 54 -26 46Z', s.cloth.sash)}${joined(s)}`;
};

const wrappedKnot = (s: Studio) => ({
  behind: knot(s, { r: 25 }),
  front:
    fill(
      'M-27 -102C-26 -88 26 -88 27 -102L22 -80C10 -86 -10 -86 -22 -80Z',
      s.across(-26, 26, [0, s.cloth.sash], [0.4, s.cloth.mid], [1, s.cloth.shade]),
    ) + pin(s, -104, 42),
});

/** A stone that a river has worn round. */
const stone = (s: Studio) =>
  glow(s, 0, -34, 90, '#FFE3A0', 0.45) +
  fill(
    'M-46 -18C-48 -36 -34 -58 -8 -62C16 -64 46 -50 49 -28C51 -12 36 3 0 4C-30 5 -44 -4 -46 -18Z',
    s.linear([-40, -60], [40, 6], [0, '#E8E0D6'], [0.45, '#A8998A'], [1, '#5B4A44']),
  ) +
  stroke('M-34 -34C-10 -48 16 -44 40 -28M-40 -20C-14 -32 16 -28 44 -14', '#FFFFFF', 1.6, 0.45) +
  cupped(s);

/** A minister's hat, the higher the more beams it has. */
const beamHat = (s: Studio) => {
  const beams = [-26, -9, 9, 26].map((x) => `M${1.1 * x} -60C${1.2 * x} -96 ${x} -126 ${0.7 * x} -147`);
  return {
    front: `${fill(
      'M-50 -42L-47 -88C-44 -120 -36 -146 -26 -152C-8 -146 8 -146 26 -152C36 -146 44 -120 47 -88L50 -42C26 -54 -26 -54 -50 -42Z',
      s.linear([-50, -150], [50, -50], [0, s.cloth.deep], [0.5, s.cloth.shade], [1, s.cloth.lining]),
    )}${stroke(beams.join(''), s.gold, 3)}
${fill('M-52 -38L-50 -64C-24 -76 24 -76 50 -64L52 -38C26 -50 -26 -50 -52 -38Z', s.across(-50, 50, [0, GOLD.deep], [0.4, GOLD.light], [1, GOLD.deep]))}
${disc(0, -59, 7, s.cloth.deep, GOLD.light)}`,
  };
};

/** A bronze cup on three feet, raised to the harvest. */
const bronzeCup = (s: Studio) => {
  const bronze = s.linear([-40, -110], [40, 0], [0, GOLD.light], [0.4, '#D9A84E'], [1, '#7E5420']);
  const cup =
    'M-66 -104C-46 -92 -34 -92 -30 -94C-28 -60 -26 -30 0 -24C26 -30 28 -60 30 -94C42 -94 52 -104 58 -112C40 -108 20 -106 0 -106C-24 -106 -46 -108 -66 -104Z';
  return `${glow(s, 0, -60, 110, '#FFE3A0', 0.55)}${stroke('M-16 -30L-26 14M16 -30L26 14M0 -26V18', '#B07A34', 6)}${fill(cup, bronze)}
${stroke('M-27 -74H27M-25 -62H25', '#7E5420', 1.6, 0.7)}${stroke('M-14 -106V-124M14 -106V-124', '#D9A84E', 4)}${disc(-14, -126, 5, GOLD.mid)}${disc(14, -126, 5, GOLD.mid)}${grip(s)}`;
};

const softCap = (s: Studio) => {
  const { light, mid, deep, shade } = s.cloth;
  const tails: Line[] = [points('40 -60, 96 -70, 130 -30, 190 -36'), points('44 -46, 92 -40, 120 0, 170 10')];
  return {
    behind: tails
      .map((line) => fill(brush(line, 19, 0.6), s.linear([40, -60], [170, 20], [0, deep], [1, mid])))
      .join(''),
    front: `${fill('M-46 -44L-50 -128C-30 -140 30 -140 50 -128L46 -44C24 -56 -24 -56 -46 -44Z', s.linear([-50, -130], [50, -40], [0, light], [0.5, mid], [1, deep]))}
${fill('M-55 -34L-58 -96L0 -76L58 -96L55 -34C28 -50 -28 -50 -55 -34Z', s.linear([-50, -90], [50, -30], [0, mid], [0.6, deep], [1, shade]))}
${stroke('M-58 -96L0 -76L58 -96', s.gold, 2)}${rimmed('M-6 -70H6V-55H-6Z', '#F4FBEF', GOLD.mid)}`,
  };
};

/** A jug from which the wind draws the water. */
const jug = (s: Studio) => {
  const water = points('-34 -44, -74 -36, -92 20, -70 90, -110 150');
  const ripple = points('-36 -42, -66 -24, -80 40, -58 110');
  const clay = s.linear([-40, -60], [40, 40], [0, '#F6D9A0'], [0.5, '#C08A43'], [1, '#6B431D']);
  const body = `${fill('M-14 -62L14 -62L12 -44C40 -32 44 20 22 42C10 50 -10 50 -22 42C-44 20 -40 -32 -12 -44Z', clay)}
${stroke('M14 -54C44 -60 50 -20 32 -6', clay, 7)}${stroke('M-34 -6C-12 4 12 4 34 -6M-33 8C-12 18 12 18 33 8', GOLD.light, 2, 0.7)}<ellipse cx="0" cy="-62" rx="17" ry="5" fill="#4C2F1B"/>`;
  return `${fill(brush(water, 15, 0.4), s.across(-150, 0, [0, '#9CC9F5', 0.2], [1, '#7DB4F2', 0.95]))}${fill(brush(ripple, 5, 0.4), '#FFFFFF', 0.7)}
${placed(0, -20, body, { turn: -42 })}${placed(14, 10, grip(s), { turn: -30 })}`;
};

export const EARTH: People = {
  Jun: { face: { jaw: 0.5, isMan: true }, hair: 'back', headwear: squareCrown, holds: squareJade },
  Yue: { face: { jaw: 0.9, isMan: true }, hair: 'parted', headwear: strawHat, holds: ears },
  Yuan: { face: { jaw: 1, isMan: true, beard: 'short' }, hair: 'back', headwear: wrappedKnot, holds: stone },
  Lei: { face: { jaw: 1, isMan: true, beard: 'long' }, hair: 'back', headwear: beamHat, holds: bronzeCup },
  Feng: { face: { jaw: 0.2, isMan: true, beard: 'fine' }, hair: 'back', headwear: softCap, holds: jug },
};
