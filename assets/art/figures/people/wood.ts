import { GOLD } from '../cloth.ts';
import { hairPaint, headband, knot, longHair, pin, strands, tresses } from '../hair.ts';
import { cupped, grip, joined } from '../hands.ts';
import { glow } from '../light.ts';
import { both, brush, disc, fill, placed, points, rimmed, stroke, through } from '../pen.ts';
import { blossom, leaf, needles } from '../plants.ts';
import type { Studio } from '../studio.ts';
import type { People } from './person.ts';

const GREENS = ['#2E8F71', '#56B48F', '#8FD9B4'];

/** Green jade with a twig of pine. */
const pineCrown = (s: Studio) => ({
  behind:
    knot(s, { r: 15, y: -106 }) + needles(26, -102, 34, GREENS[0], 52) + needles(30, -92, 28, GREENS[1], 84),
  front:
    rimmed(
      'M-28 -84C-32 -102 -28 -116 -20 -128C-12 -116 -8 -116 0 -138C8 -116 12 -116 20 -128C28 -116 32 -102 28 -84C14 -90 -14 -90 -28 -84Z',
      s.linear([-30, -130], [30, -84], [0, '#FFFFFF'], [0.5, '#C4ECD7'], [1, '#5FB58F']),
      GOLD.mid,
    ) + pin(s, -100, 46),
});

const pineBranch = (s: Studio) => {
  const tufts = [
    { x: -46, y: -94, turn: -40 },
    { x: 0, y: -148, turn: -14 },
    { x: 42, y: -142, turn: 26 },
    { x: 30, y: -104, turn: 64 },
    { x: -22, y: -62, turn: -66 },
    { x: 12, y: -60, turn: 40 },
  ];
  return `${stroke('M0 40C-4 -20 10 -70 40 -140M2 -30C-14 -60 -26 -80 -44 -92M18 -88C20 -110 14 -128 0 -146', '#7A5638', 6)}
${tufts.map(({ x, y, turn }, i) => needles(x, y, 46, ['#1F7A5E', '#3BA07F'][i % 2], turn)).join('')}${joined(s)}`;
};

/** A boy's hair in one high tail. */
const highTail = (s: Studio) => ({
  behind:
    fill(
      'M-6 -86C10 -130 70 -128 92 -74C104 -40 96 0 112 34C84 22 70 -10 66 -40C62 -66 40 -80 12 -78Z',
      hairPaint(s),
    ) + strands([points('10 -96, 60 -104, 82 -60, 100 16')], false, 3),
  front: `${fill('M-17 -84C-10 -102 14 -102 20 -86C10 -78 -8 -78 -17 -84Z', s.across(-17, 20, [0, GOLD.light], [1, GOLD.deep]))}
${fill('M0 -62C-18 -58 -34 -44 -42 -22C-34 -34 -22 -42 -10 -42C-16 -36 -20 -30 -22 -22C-10 -34 4 -42 18 -42C30 -40 38 -32 43 -20C40 -42 24 -60 0 -62Z', hairPaint(s))}
${leaf(-2, -92, GREENS[1], { turn: -26 })}${leaf(6, -92, GREENS[2], { turn: 22, size: 1.15 })}`,
});

/** A seedling that carries its own sun. */
const seedling = (s: Studio) =>
  `${glow(s, 0, -96, 100, '#FFE59A', 0.95)}${disc(0, -98, 25, s.radial([-7, -106], 34, [0, '#FFFDF0'], [0.6, '#FFE29A'], [1, '#F2B94E']))}
${stroke('M0 4C2 -20 -2 -44 0 -66', '#3BA07F', 5)}${leaf(0, -30, GREENS[1], { turn: -58, size: 1.7 })}${leaf(0, -42, '#7CCBA6', { turn: 56, size: 1.9 })}${leaf(0, -62, GREENS[2], { turn: -24 })}
${fill('M-30 2C-16 -12 16 -12 30 2Z', '#6A4A33')}${cupped(s)}`;

const bambooPin = (s: Studio) => ({
  behind: longHair(s) + knot(s, { r: 21, y: -98 }),
  front: `${tresses(s, 200)}${stroke('M-48 -92L52 -106', '#5FAE7F', 6)}${stroke('M-22 -92V-98M14 -98V-104', '#DDF6E6', 2)}
${leaf(52, -106, '#4FAF86', { turn: 60 })}${leaf(54, -106, '#7CCBA6', { turn: 104, size: 1.2 })}${leaf(50, -108, GREENS[0], { turn: 20, size: 0.9 })}`,
});

const flute = (s: Studio) => {
  const cane = `${stroke('M0 60V-170', '#3F6F3E', 15)}${stroke('M0 60V-170', s.linear([0, 60], [0, -170], [0, '#7DB063'], [1, '#DDF3C4']), 11)}
${stroke('M-6 -140H6M-6 -90H6M-6 -40H6M-6 30H6', '#3F6F3E', 2.4)}${[-118, -104, -72, -58].map((y) => disc(0, y, 2.6, '#2F4F2E')).join('')}
${fill(brush(points('0 56, 10 90, -4 120'), 7, 0.6), s.cloth.sash)}`;
  return placed(0, -10, cane, { turn: 24 }) + joined(s);
};

/** A rider's band; its ends and his hair fly behind him. */
const riderBand = (s: Studio) => {
  const { mid, deep, shade, sash } = s.cloth;
  return {
    behind:
      fill(brush(points('8 -76, 70 -110, 122 -80, 140 -10'), 46, 0.4), hairPaint(s)) +
      fill(brush(points('34 -34, 96 -30, 130 6, 186 2'), 12, 0.6), mid) +
      fill(brush(points('34 -28, 90 -12, 120 30, 168 36'), 11, 0.6), deep),
    front:
      headband(s, s.across(-50, 50, [0, sash], [0.4, mid], [1, shade])) +
      rimmed('M0 -68L9 -55L0 -42L-9 -55Z', '#E9FFF3', GOLD.mid, 2),
  };
};

const bow = (s: Studio) => {
  const arc = 'M40 -180C0 -150 -34 -80 -4 0C-34 80 0 150 40 180';
  const jade = s.down(
    -180,
    180,
    [0, GOLD.deep],
    [0.2, '#1E7560'],
    [0.5, '#7CCBA6'],
    [0.8, '#1E7560'],
    [1, GOLD.deep],
  );
  return `${stroke(arc, jade, 13)}${stroke(arc, s.gold, 2)}${stroke('M41 -180V180', '#FFFFFF', 2)}${disc(41, -181, 7, GOLD.mid)}${disc(41, 181, 7, GOLD.mid)}${grip(s)}`;
};

/** Vines and flowers around the head, and two braids. */
const wreath = (s: Studio) => {
  const vine = points('-56 -34, -36 -62, 0 -72, 36 -62, 56 -34');
  const braids = both((_, side) => {
    const links = Array.from(
      { length: 7 },
      (_, i) =>
        `<ellipse cx="${side * (52 + 5 * Math.sin(0.8 * i))}" cy="${30 + 22 * i}" rx="${13 - 0.9 * i}" ry="13" fill="${hairPaint(s)}" transform="rotate(${(i % 2 ? 24 : -24) * side} ${52 * side} ${30 + 22 * i})"/>`,
    );
    return links.join('') + blossom(50 * side, 184, 10, '#FFF4FB');
  });
  const leaves = [-54, -42, -26, -9, 9, 26, 42, 54].map((x, i) =>
    leaf(x, -32 - 0.72 * Math.sqrt(Math.max(0, 56 * 56 - x * x)), GREENS[i % 3], {
      turn: 1.1 * x + (i % 2 ? 34 : -34),
      size: 0.78,
    }),
  );
  return {
    behind: longHair(s),
    front: `${braids}${stroke(through(vine), '#3B9A78', 4)}${leaves.join('')}${blossom(-34, -58, 13, '#FFDCEB')}${blossom(0, -74, 15, '#FFF4FB')}${blossom(34, -58, 13, '#F7B9D3')}`,
  };
};

/** What the hills gave today. */
const basket = (s: Studio) => {
  const cane = s.across(-60, 60, [0, '#F3DFB0'], [0.5, '#CDA261'], [1, '#8A6232']);
  const leaves = [-44, -28, -10, 10, 28, 44, -20, 20, 0].map((x, i) =>
    leaf(x, 78, GREENS[i % 3], { turn: 0.9 * x + (i % 2 ? 14 : -14), size: 1.5 }),
  );
  return `${stroke('M-50 74C-46 -12 46 -12 50 74', '#CDA261', 6)}${leaves.join('')}${blossom(-20, 56, 11, '#F7B9D3')}${blossom(22, 60, 12, '#FFF4FB')}
${fill('M-58 74C-50 128 -32 136 0 136C32 136 50 128 58 74C30 84 -30 84 -58 74Z', cane)}
${stroke('M-54 92C-24 102 24 102 54 92M-48 110C-24 118 24 118 48 110M-34 82L-26 134M-12 84V136M12 84V136M34 82L26 134', '#7E5A2E', 1.5, 0.6)}${placed(0, 8, grip(s), { turn: 90 })}`;
};

export const WOOD: People = {
  Jun: { face: { jaw: 0.3, isMan: true }, hair: 'back', headwear: pineCrown, holds: pineBranch },
  Yue: { face: { jaw: 0.5, isMan: true }, hair: 'back', headwear: highTail, holds: seedling },
  Yuan: { face: { jaw: 0.1, isMan: true }, hair: 'parted', headwear: bambooPin, holds: flute },
  Lei: { face: { jaw: 0.6, isMan: true }, hair: 'back', headwear: riderBand, holds: bow },
  Feng: { face: { jaw: 0.1 }, hair: 'parted', headwear: wreath, holds: basket },
};
