/** Draws the figures of the twenty-five types and the app's own spirit: node assets/art/drawFigures.ts */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

import type { Element } from './figures/cloth.ts';
import { drawFigure, FIGURE, type Drawing } from './figures/figure.ts';
import type { Form } from './figures/halo.ts';
import { disc } from './figures/pen.ts';
import { counterpartOf } from './figures/people/counterpart.ts';
import { EARTH } from './figures/people/earth.ts';
import { FIRE } from './figures/people/fire.ts';
import { METAL } from './figures/people/metal.ts';
import type { People, Person } from './figures/people/person.ts';
import { WATER } from './figures/people/water.ts';
import { WOOD } from './figures/people/wood.ts';
import { scenery } from './figures/scenery.ts';
import { drawSpirit } from './figures/spirit.ts';

const ASSETS = `${import.meta.dirname}/../`;
/** Each type as the other sex has its pictures in folders below. */
const COUNTERPARTS = 'counterparts/';
for (const folder of ['avatars3d/', 'avatars3d/portraits/', 'avatarcards/']) {
  mkdirSync(ASSETS + folder + COUNTERPARTS, { recursive: true });
}

/** The first half of a figure's key. */
const SYLLABLES: Record<Element, string> = {
  earth: 'tu',
  wood: 'mu',
  water: 'shui',
  fire: 'huo',
  metal: 'jin',
};
const PEOPLE: Record<Element, People> = { earth: EARTH, wood: WOOD, water: WATER, fire: FIRE, metal: METAL };

type Frame = { x: number; y: number; width: number; height: number };

const WHOLE: Frame = { x: -FIGURE.width / 2, y: 0, ...FIGURE };

/** Head and headwear, in a square. */
function headFrame({ face }: Drawing): Frame {
  const side = 376 * face.scale;
  return { x: -side / 2, y: face.y - 0.6 * side, width: side, height: side };
}

async function picture(name: string, content: string, { studio }: Drawing, frame: Frame, width: number) {
  const height = Math.round((width * frame.height) / frame.width);
  // Drawn at twice the size: the fine gold lines stay even.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${frame.x} ${frame.y} ${frame.width} ${frame.height}" width="${2 * width}" height="${2 * height}">${studio.defs()}${content}</svg>`;
  const large = await sharp(Buffer.from(svg)).png().toBuffer();
  await sharp(large)
    .resize(width, height)
    .webp({ quality: 84, alphaQuality: 90, effort: 6, smartSubsample: true })
    .toFile(`${ASSETS}${name}.webp`);
}

async function drawAll(element: Element, form: Form, person: Person, folder = '') {
  const key = folder + SYLLABLES[element] + form;
  const drawing = drawFigure(element, form, person);
  const { studio, content, face } = drawing;
  const { light, mid } = studio.cloth;
  const ground = disc(
    0,
    face.y,
    420,
    studio.radial([0, face.y], 260, [0, '#FFFFFF'], [0.5, light], [1, mid]),
  );
  await picture(`avatars3d/${key}`, content, drawing, WHOLE, FIGURE.width);
  await picture(`avatarcards/${key}`, scenery(studio, element) + content, drawing, WHOLE, 500);
  await picture(`avatars3d/portraits/${key}`, ground + content, drawing, headFrame(drawing), 160);
}

const spirit = drawSpirit();
await picture('avatars3d/derudaz', spirit.content, spirit, WHOLE, FIGURE.width);
// The server shows the spirit too, in a form that older builds can draw.
await sharp(`${ASSETS}avatars3d/derudaz.webp`)
  .png({ palette: true, quality: 90 })
  .toFile(`${import.meta.dirname}/../../server/pictures/digital-human.png`);
for (const element of Object.keys(PEOPLE) as Element[]) {
  const people = Object.entries(PEOPLE[element]) as [Form, Person][];
  await Promise.all(people.map(([form, person]) => drawAll(element, form, person)));
  await Promise.all(
    people.map(([form, person]) => drawAll(element, form, counterpartOf(person), COUNTERPARTS)),
  );
}
