/** Draws each of the twenty-five types, as a man and as a woman, as high as a phone, for the server to hand out: node assets/art/drawWallpapers.ts */
import { copyFileSync } from 'node:fs';
import sharp from 'sharp';

import type { Element } from './figures/cloth.ts';
import { drawFigure, FIGURE } from './figures/figure.ts';
import type { Form } from './figures/halo.ts';
import { placed } from './figures/pen.ts';
import { counterpartOf } from './figures/people/counterpart.ts';
import { EARTH } from './figures/people/earth.ts';
import { FIRE } from './figures/people/fire.ts';
import { METAL } from './figures/people/metal.ts';
import type { People, Person } from './figures/people/person.ts';
import { WATER } from './figures/people/water.ts';
import { WOOD } from './figures/people/wood.ts';
import { scenery } from './figures/scenery.ts';
import { stars } from './figures/skies.ts';

const PICTURES = `${import.meta.dirname}/../../server/pictures`;
const SIZE = { width: 1080, height: 1920 };
/** The clock of a locked phone stands above the figure. */
const ABOVE = (FIGURE.width * SIZE.height) / SIZE.width - FIGURE.height;

const PEOPLE: Record<Element, readonly [syllable: string, people: People]> = {
  wood: ['mu', WOOD],
  fire: ['huo', FIRE],
  earth: ['tu', EARTH],
  metal: ['jin', METAL],
  water: ['shui', WATER],
};

for (const [element, [syllable, people]] of Object.entries(PEOPLE) as [Element, [string, People]][]) {
  for (const form of Object.keys(people) as Form[]) {
    await draw(element, form, people[form], syllable + form);
    await draw(element, form, counterpartOf(people[form]), `counterpart-${syllable}${form}`);
  }
  // Who is known by the element alone is shown its sovereign.
  copyFileSync(`${PICTURES}/qizhi-${syllable}Jun.jpg`, `${PICTURES}/digital-human-${element}.jpg`);
}

async function draw(element: Element, form: Form, person: Person, name: string) {
  const { studio: s, content } = drawFigure(element, form, person);
  const land = scenery(s, element, placed(0, -ABOVE, stars(s, 60)));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-FIGURE.width / 2} ${-ABOVE} ${FIGURE.width} ${FIGURE.height + ABOVE}" width="${SIZE.width}" height="${SIZE.height}">${s.defs()}${land}${content}</svg>`;
  await sharp(Buffer.from(svg)).jpeg({ quality: 82, mozjpeg: true }).toFile(`${PICTURES}/qizhi-${name}.jpg`);
}
