/** Draws the landscapes behind the twenty-five posters: node assets/art/drawPosters.ts */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

import { CLOTHS, type Element } from './figures/cloth.ts';
import { FIGURE } from './figures/figure.ts';
import type { Form } from './figures/halo.ts';
import { scenery } from './figures/scenery.ts';
import { sky } from './figures/skies.ts';
import { studio } from './figures/studio.ts';

const POSTERS = `${import.meta.dirname}/../posters`;
mkdirSync(POSTERS, { recursive: true });

const ELEMENTS: readonly (readonly [Element, string])[] = [
  ['wood', 'mu'],
  ['fire', 'huo'],
  ['earth', 'tu'],
  ['metal', 'jin'],
  ['water', 'shui'],
];
const FORMS: readonly Form[] = ['Jun', 'Yue', 'Feng', 'Lei', 'Yuan'];

for (const [element, syllable] of ELEMENTS) {
  for (const form of FORMS) {
    const s = studio(CLOTHS[element]);
    const land = scenery(s, element, sky(s, form));
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-FIGURE.width / 2} 0 ${FIGURE.width} ${FIGURE.height}" width="${2 * FIGURE.width}" height="${2 * FIGURE.height}">${s.defs()}${land}</svg>`;
    await sharp(await sharp(Buffer.from(svg)).png().toBuffer())
      .resize(FIGURE.width, FIGURE.height)
      .jpeg({ quality: 80, mozjpeg: true })
      .toFile(`${POSTERS}/${syllable}${form}.jpg`);
  }
}
