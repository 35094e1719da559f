import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { CLOTHS, type Element } from '../../assets/art/figures/cloth';
import { disc, fill, placed, ring, stroke } from '../../assets/art/figures/pen';
import { scenery } from '../../assets/art/figures/scenery';
import { studio, type Studio } from '../../assets/art/figures/studio';
import type { FiveElement } from '@/almanac/fiveElements';
import { isCounterpart, type AvatarKey } from '@/persona/avatarNames';
import type { Painting } from './paintings';

const FIGURES = join(import.meta.dirname, '../../assets/avatars3d');
/** The field in which figures and landscapes are drawn. */
const FIELD = { width: 720, height: 1080 };
const WIDTH = 720;

const LANDS: Record<FiveElement, Element> = { 木: 'wood', 火: 'fire', 土: 'earth', 金: 'metal', 水: 'water' };

/** Always the same places, spread over the picture. */
const scattered = (count: number, draw: (x: number, y: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(-360 + ((i * 211 + 37) % 720), (i * 389 + 53) % 1080, i)).join(
    '',
  );

const petal = 'M0 -9C7 -5 7 4 0 9C-7 4 -7 -5 0 -9Z';

/** What can be in the air or in the sky of a panel. */
const AIRS = {
  clear: () => '',
  rain: () =>
    scattered(90, (x, y, i) =>
      stroke(`M${x} ${y}l-14 ${46 + (i % 4) * 10}`, '#FFFFFF', 1.6, 0.25 + (i % 3) * 0.1),
    ),
  snow: () => scattered(80, (x, y, i) => disc(x, y, 2.5 + (i % 4) * 1.6, 'rgba(255,255,255,0.85)')),
  petals: (s: Studio) =>
    scattered(46, (x, y, i) =>
      placed(x, y, fill(petal, i % 3 ? '#FFD3DE' : s.gold, 0.85), {
        turn: i * 47,
        scale: 0.7 + (i % 4) * 0.25,
      }),
    ),
  moon: (s: Studio) =>
    placed(
      -4,
      300,
      disc(0, 0, 64, '#FFF8E4') +
        ring(82, s.gold, 1.6, 0.8) +
        ring(116, s.gold, 1, 0.45) +
        ring(158, s.gold, 0.8, 0.25),
    ) + scattered(34, (x, y, i) => disc(x, y * 0.55, 1.2 + (i % 3), 'rgba(255,255,255,0.7)')),
  lanterns: (s: Studio) =>
    [
      [-270, 290, 1],
      [-170, 250, 0.7],
      [180, 262, 0.8],
      [280, 320, 1.1],
    ]
      .map(([x, y, scale]) =>
        placed(
          x,
          y,
          stroke('M0 -400V-46', s.gold, 1.4) +
            disc(0, 0, 74, 'rgba(255,190,110,0.22)') +
            fill('M-34 0C-34 -50 34 -50 34 0C34 50 -34 50 -34 0Z', '#F2663F') +
            stroke('M-12 -37C-20 -14 -20 14 -12 37M12 -37C20 -14 20 14 12 37', '#FFD9A0', 1.6, 0.8) +
            stroke('M-16 -40H16M-16 40H16M0 42V78', s.gold, 4),
          { scale },
        ),
      )
      .join(''),
};
export type Air = keyof typeof AIRS;

/** A low table with a pot and two cups, before those who sit at it. */
const table = (s: Studio) =>
  placed(
    0,
    960,
    fill('M-250 0H250L276 26H-276Z', '#7A4A2B') +
      stroke('M-250 0H250', s.gold, 2.4) +
      fill('M-262 26H262V120H-262Z', '#4E2C1C') +
      fill('M-46 -4C-66 -70 66 -70 46 -4Z', '#3D5A53') +
      stroke('M46 -44C84 -60 78 -12 44 -14M-52 -34L-88 -58M0 -62V-72', '#3D5A53', 9) +
      [-150, 150].map((x) => fill(`M${x - 26} -30H${x + 26}L${x + 16} -2H${x - 16}Z`, '#F3EBDD')).join('') +
      stroke('M-4 -86C-22 -116 18 -132 -2 -168M150 -40C138 -62 164 -74 150 -100', '#FFFFFF', 4, 0.45),
  );

/** Where the two stand: the middle of each figure, its upper end and its size. */
const FRAMINGS = {
  alone: [{ x: 0, y: 130, scale: 0.92 }],
  first: [{ x: -40, y: 330, scale: 0.74 }],
  second: [
    { x: -215, y: 520, scale: 0.52 },
    { x: 120, y: 290, scale: 0.8 },
  ],
  near: [
    { x: -178, y: 380, scale: 1.02 },
    { x: 178, y: 350, scale: 1.02 },
  ],
  together: [
    { x: -128, y: 330, scale: 0.74 },
    { x: 128, y: 350, scale: 0.72 },
  ],
} as const;

export type Panel = {
  framing: keyof typeof FRAMINGS;
  land: FiveElement;
  air: Air;
  hasTable?: boolean;
  /** Those in it, in the order of the framing. */
  people: readonly Figure[];
  /** Height over width. */
  shape: number;
};

/** Somebody of a type, as the man or the woman that they are. */
export type Figure = { key: AvatarKey; gender?: string };

const figures = new Map<string, Promise<string>>();

/** Within a drawing only such pictures can stand. */
function figureOf({ key, gender }: Figure): Promise<string> {
  const name = isCounterpart(key, gender) ? `counterparts/${key}` : key;
  const known = figures.get(name);
  if (known) return known;
  const read = sharp(join(FIGURES, `${name}.webp`))
    .png()
    .toBuffer()
    .then((png) => `data:image/png;base64,${png.toString('base64')}`);
  figures.set(name, read);
  return read;
}

/** What becomes of the finished drawing in each way of painting. */
const FINISHES: Record<Painting, (picture: Sharp) => Sharp | Promise<Sharp>> = {
  guofeng: (picture) => picture,
  ink: (picture) => picture.modulate({ saturation: 0.16, brightness: 1.12 }).linear(0.74, 74).tint('#F4ECDC'),
  print: async (picture) => {
    const bold = picture.modulate({ saturation: 1.5 }).linear(1.28, -22);
    return sharp(await bold.png({ palette: true, colours: 18, dither: 0 }).toBuffer());
  },
  dream: async (picture) => {
    const clear = await picture.png().toBuffer();
    const soft = await sharp(clear).blur(14).modulate({ brightness: 0.72, saturation: 1.2 }).toBuffer();
    return sharp(clear).composite([{ input: soft, blend: 'screen' }]);
  },
};

/** One picture of a story, as a JPEG. */
export async function paintPanel(panel: Panel, painting: Painting): Promise<Buffer> {
  const { framing, land, air, hasTable, people, shape } = panel;
  const s = studio(CLOTHS[LANDS[land]]);
  const inSky = ['moon', 'lanterns'].includes(air);
  const standing = await Promise.all(
    people.map(async (person, index) => {
      const { x, y, scale } = FRAMINGS[framing][index];
      const [width, height] = [FIELD.width * scale, FIELD.height * scale];
      return `<image href="${await figureOf(person)}" x="${x - width / 2}" y="${y}" width="${width}" height="${height}"/>`;
    }),
  );
  const content = [
    scenery(s, LANDS[land], inSky ? AIRS[air](s) : ''),
    ...standing,
    hasTable ? table(s) : '',
    inSky ? '' : AIRS[air](s),
  ].join('');
  const height = Math.round(WIDTH * shape);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-WIDTH / 2} ${FIELD.height - height} ${WIDTH} ${height}" width="${WIDTH}" height="${height}">${s.defs()}${content}</svg>`;
  const drawn = sharp(Buffer.from(svg), { unlimited: true }).flatten();
  const finished = await FINISHES[painting](drawn);
  return finished.jpeg({ quality: 82, mozjpeg: true }).toBuffer();
}
