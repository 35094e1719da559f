import { GOLD } from '../cloth.ts';
import { hairPaint, headband, knot, longHair, strands, tresses } from '../hair.ts';
import { cupped, grip, joined } from '../hands.ts';
import { glow } from '../light.ts';
import { both, brush, disc, fill, placed, points, rimmed, stroke } from '../pen.ts';
import { blossom, leaf } from '../plants.ts';
import { edge, type Studio } from '../studio.ts';
import type { People } from './person.ts';

const RED = '#E2453A';

const tassel = (x: number, y: number, width = 10, reach = 76) =>
  fill(
    brush(
      [
        [x, y],
        [x + 13, y + 0.45 * reach],
        [x - 3, y + reach],
      ],
      width,
      0.6,
    ),
    RED,
  );

const flameCrown = (s: Studio) => {
  const fire = s.down(-160, -82, [0, '#FFF3B8'], [0.4, '#FFB45E'], [1, '#D2503E']);
  const band = 'M-34 -88C-14 -96 14 -96 34 -88L30 -76C12 -84 -12 -84 -30 -76Z';
  return {
    behind: knot(s, { r: 20 }),
    front: `${fill('M-2 -84H-30C-42 -100 -40 -114 -34 -130C-28 -116 -24 -110 -2 -100ZM2 -84H30C42 -100 40 -114 34 -130C28 -116 24 -110 2 -100Z', fire)}
${fill('M-17 -84C-26 -108 -12 -122 -4 -160C10 -138 28 -116 17 -84Z', fire)}${fill('M-7 -86C-12 -102 -4 -110 0 -130C8 -114 12 -102 7 -86Z', '#FFF9DC', 0.85)}
${fill(band, s.across(-34, 34, [0, GOLD.mid], [0.4, GOLD.light], [1, GOLD.deep]))}${disc(0, -86, 5, '#C2372F')}`,
  };
};

/** A sceptre that ends in a cloud: may it go as you wish. */
const ruyi = (s: Studio) => {
  const staff = 'M10 60C24 20 -22 -20 -6 -70C0 -92 6 -104 4 -122';
  const cloud =
    'M2 -176C-16 -176 -24 -162 -20 -150C-40 -158 -56 -142 -50 -124C-46 -108 -26 -106 -18 -116C-10 -106 14 -106 22 -116C30 -106 50 -108 54 -124C60 -142 44 -158 24 -150C28 -162 20 -176 2 -176Z';
  return `${stroke(staff, s.down(-120, 60, [0, '#FFD08A'], [0.5, '#E2574A'], [1, '#8E1F2B']), 13)}${stroke(staff, GOLD.mid, 1.8)}${glow(s, 2, -132, 80, '#FFC98A', 0.6)}
${rimmed(cloud, s.linear([-50, -170], [50, -110], [0, '#FFE9B8'], [0.5, '#F58A6B'], [1, '#B23A34']), GOLD.mid, 2.4)}${disc(2, -140, 8, '#FFF6DC')}${tassel(10, 62)}${joined(s)}`;
};

/** Two rings of hair and a flower between them. */
const twinLoops = (s: Studio) => {
  const loops = both((_, side) => {
    const loop = (paint: string, width: number) =>
      `<ellipse cx="${38 * side}" cy="-104" rx="17" ry="37" transform="rotate(${30 * side} ${38 * side} -104)" fill="none" stroke="${paint}" stroke-width="${width}"/>`;
    return loop(hairPaint(s), 14) + loop('#A897E4', 1.4) + disc(57 * side, -137, 5, GOLD.mid);
  });
  const earrings = both(
    (own, side) => edge(s, own(points('50 -30, 54 -10, 51 8')), 1.6) + disc(51 * side, 12, 4, RED),
  );
  return {
    behind: longHair(s) + loops,
    front: `${tresses(s, 190)}${earrings}${blossom(0, -84, 22, '#F2766A', 7)}${blossom(0, -84, 13, '#FFC0AE', 7)}`,
  };
};

const lotus = (s: Studio) => {
  const red = s.down(-110, 0, [0, '#F2574E'], [0.5, '#FB9A86'], [1, '#FFE3D4']);
  const petals = (turns: readonly number[], path: string) =>
    turns
      .map((turn) => placed(0, 0, fill(path, red) + stroke(path, '#FFFFFF', 1.4, 0.55), { turn }))
      .join('');
  return `${glow(s, 0, -54, 120, '#FFC2A6', 0.75)}${petals([-74, 74, -52, 52, -28, 28, 0], 'M0 0C-26 -24 -26 -66 0 -100C26 -66 26 -24 0 0Z')}
${petals([-50, 50, -20, 20], 'M0 0C-20 -18 -20 -46 0 -68C20 -46 20 -18 0 0Z')}${cupped(s)}`;
};

const shawl = (s: Studio) => {
  const { light, mid, deep } = s.cloth;
  const opening = points('-54 82, -56 30, -54 -6, -38 -48, -8 -66, 30 -52, 54 -6, 56 30, 54 82');
  return {
    behind: fill(
      'M0 -96C-62 -92 -80 -40 -76 14C-76 60 -96 92 -112 120L112 120C96 92 76 60 76 14C80 -40 62 -92 0 -96Z',
      deep,
    ),
    front: `${fill(
      'M2 -98C-60 -96 -82 -44 -78 12C-76 60 -98 96 -112 122C-84 128 -62 110 -54 82C-58 50 -56 20 -54 -6C-52 -30 -38 -56 -8 -66C24 -62 48 -38 54 -6C56 20 58 50 54 82C62 110 84 128 112 122C98 96 76 60 78 12C82 -44 62 -98 2 -98Z',
      s.linear([-70, -90], [80, 110], [0, '#FFF6EA'], [0.4, light], [0.8, mid], [1, deep]),
    )}${edge(s, opening, 2)}
${fill(brush(points('-8 -68, 30 -84, 62 -50, 70 30'), 5), '#FFFFFF', 0.5)}${fill(
      brush(points('-20 -66, -58 -50, -66 20, -80 90'), 5),
      deep,
      0.3,
    )}`,
  };
};

/** A lamp whose light dazzles nobody. */
const lamp = (s: Studio) => {
  const bowl =
    'M-56 -28C-48 4 -24 10 0 10C24 10 48 4 56 -28C62 -34 70 -36 76 -34C66 -44 54 -42 46 -38C20 -30 -20 -30 -46 -38C-54 -42 -60 -36 -56 -28Z';
  return `${glow(s, 0, -84, 170, '#FFD48A', 0.95)}${fill(bowl, s.across(-56, 60, [0, GOLD.light], [0.4, '#E0A95A'], [1, '#8A4A2A']))}
${fill('M0 -126C22 -94 26 -66 14 -46C8 -34 -8 -34 -14 -46C-26 -66 -14 -92 0 -126Z', s.down(-126, -36, [0, '#FFF3B8'], [0.5, '#FFB45E'], [1, '#E2574A']))}
${fill('M0 -92C9 -74 11 -58 5 -48C2 -43 -4 -43 -6 -48C-12 -60 -6 -74 0 -92Z', '#FFFDF0')}${cupped(s)}`;
};

/** The two long feathers of one who is not afraid to be seen. */
const plumes = (s: Studio) => {
  const plume = points('14 -70, 40 -134, 104 -150, 160 -106, 182 -30');
  const red = s.down(-150, 20, [0, '#F4654E'], [1, '#A4202C']);
  return {
    behind:
      both((own) => fill(brush(own(plume), 17, 0.35), red) + fill(brush(own(plume), 3), GOLD.mid)) +
      fill(brush(points('4 -78, 50 -112, 100 -90, 112 -20'), 38, 0.4), hairPaint(s)),
    front:
      headband(s, s.across(-50, 50, [0, '#8E1F2B'], [0.4, '#E2574A'], [1, '#7F2130'])) +
      rimmed(
        'M0 -80C10 -68 12 -58 0 -44C-12 -58 -10 -68 0 -80Z',
        s.down(-80, -44, [0, '#FFF3B8'], [1, '#FFB45E']),
        GOLD.deep,
      ),
  };
};

const sword = (s: Studio) => {
  const blade = s.across(-8, 8, [0, '#FFFFFF'], [0.48, '#DCE3F0'], [0.52, '#97A4C0'], [1, '#E8EDF7']);
  const weapon = `${fill('M-8 -26L-7 -216L0 -242L7 -216L8 -26Z', blade)}${fill('M-30 -30C-16 -38 16 -38 30 -30L24 -20C10 -26 -10 -26 -24 -20Z', GOLD.mid)}
${stroke('M0 -20V44', '#8E1F2B', 10)}${disc(0, 48, 8, GOLD.mid)}${tassel(0, 54, 11, 86)}`;
  return placed(0, 0, weapon, { turn: -16 }) + grip(s);
};

/** Hair piled to one side, with pomegranate flowers and a string of beads. */
const blossomBun = (s: Studio) => ({
  behind: `${longHair(s)}${fill('M0 -76C-16 -96 4 -126 34 -130C64 -132 82 -110 74 -88C66 -66 20 -58 0 -76Z', hairPaint(s))}${strands(
    [points('6 -76, 24 -112, 60 -104'), points('16 -70, 40 -96, 66 -88')],
    false,
    2,
  )}`,
  front: `${tresses(s, 180)}${blossom(-36, -66, 17, RED, 6)}${blossom(-50, -46, 12, '#F58A6B', 6)}${blossom(-18, -80, 12, '#F58A6B', 6)}
${stroke('M-50 -36C-58 -18 -58 0 -56 22', GOLD.mid, 1.4)}${[-14, 4, 22].map((y) => disc(-57, y, 3.6, RED)).join('')}`,
});

const silkFan = (s: Studio) => {
  const silk = s.radial([-20, -130], 100, [0, '#FFFFFF', 0.98], [0.6, '#FFEDE3', 0.95], [1, '#F8BCA4', 0.95]);
  const fan = `${stroke('M0 40V-40', GOLD.mid, 6)}${disc(0, -108, 70, silk, GOLD.mid, 4)}${stroke('M0 -38V-178', GOLD.mid, 2, 0.6)}${stroke('M-50 -76C-24 -100 0 -104 34 -132', '#8A5A3A', 3)}
${leaf(-34, -88, '#56B48F', { turn: -60, size: 0.9 })}${leaf(4, -112, '#56B48F', { turn: 70, size: 0.9 })}${blossom(26, -130, 20, RED, 6)}${blossom(-10, -104, 15, '#F58A6B', 6)}${tassel(0, 44)}`;
  return placed(0, 0, fan, { turn: -18 }) + grip(s);
};

export const FIRE: People = {
  Jun: { face: { jaw: 0.5, isMan: true }, hair: 'back', headwear: flameCrown, holds: ruyi },
  Yue: { face: { mark: '#D2503E' }, hair: 'parted', headwear: twinLoops, holds: lotus },
  Yuan: { face: { jaw: 0.4 }, hair: 'parted', headwear: shawl, holds: lamp },
  Lei: { face: { jaw: 0.5, isMan: true }, hair: 'back', headwear: plumes, holds: sword },
  Feng: { face: { mark: '#D2503E' }, hair: 'parted', headwear: blossomBun, holds: silkFan },
};
