/** Draws the logo that every report carries in its text: node assets/art/drawReportLogo.ts */
import { readFileSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

import { NAME_GLYPHS } from './mark.ts';

const WIDTH = 420;
const HEIGHT = 176;
const GLYPH = 108;

const badge = readFileSync(`${import.meta.dirname}/../brand/logo.svg`, 'utf8').replace(
  '<svg ',
  `<svg x="0" y="2" width="172" height="172" `,
);
const name = NAME_GLYPHS.map((path, i) => {
  const x = WIDTH - (NAME_GLYPHS.length - i) * (GLYPH + 8) + 6;
  return `<path transform="translate(${x} ${(HEIGHT - GLYPH) / 2}) scale(${GLYPH / 1000})" d="${path}"/>`;
});
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
${badge}<g fill="#2E2160">${name.join('')}</g></svg>`;

const large = await sharp(Buffer.from(drawing), { density: 144 }).png().toBuffer();
const png = await sharp(large).resize(WIDTH, HEIGHT).png({ compressionLevel: 9, effort: 10 }).toBuffer();
writeFileSync(
  `${import.meta.dirname}/../../src/store/report/html/brandLogo.ts`,
  `// Made by assets/art/drawReportLogo.ts.
export const BRAND_LOGO_URI =
  'data:image/png;base64,${png.toString('base64')}';
`,
);
