/** Draws the app's icons and logos: node assets/art/drawBrand.ts */
import { mkdirSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

import { mark } from './mark.ts';

const BRAND = `${import.meta.dirname}/../brand/`;
const SERVED = `${import.meta.dirname}/../../server/pictures/`;
for (const folder of [BRAND, SERVED]) mkdirSync(folder, { recursive: true });

const GLOW = `<defs>
<radialGradient id="night" cx=".5" cy=".34" r=".8"><stop offset="0" stop-color="#7853FD"/><stop offset=".55" stop-color="#4A30B8"/><stop offset="1" stop-color="#1E1450"/></radialGradient>
<radialGradient id="halo"><stop offset="0" stop-color="#FFE9B0" stop-opacity=".6"/><stop offset=".4" stop-color="#B9A2FF" stop-opacity=".3"/><stop offset="1" stop-color="#9C86FF" stop-opacity="0"/></radialGradient>
</defs>`;
const NIGHT = `${GLOW}<rect width="512" height="512" fill="url(#night)"/>`;
const HALO = '<circle cx="256" cy="152" r="190" fill="url(#halo)"/>';

const svg = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512">${content}</svg>`;
const scaled = (by: number, content: string) =>
  `<g transform="translate(256 256) scale(${by}) translate(-256 -256)">${content}</g>`;

/** A round badge that stands on any background. */
const BADGE = scaled(
  1.27,
  `${GLOW}<clipPath id="disc"><circle cx="256" cy="256" r="197"/></clipPath>
<g clip-path="url(#disc)"><rect x="56" y="56" width="400" height="400" fill="url(#night)"/>${HALO}</g>${mark({}, 8)}`,
);

/** At the size of a browser's tab only the moon and the robe are left. */
const FAVICON = `${GLOW}<clipPath id="tile"><rect width="512" height="512" rx="116"/></clipPath>
<g clip-path="url(#tile)"><rect width="512" height="512" fill="url(#night)"/>
<g transform="translate(256 268) scale(1.5) translate(-256 -262)">${mark({ ring: 0 })}</g></g>`;

/** White shapes for systems that colour icons themselves. */
const SILHOUETTE = `<clipPath id="round"><circle cx="256" cy="256" r="190"/></clipPath>
<g fill="none" stroke="#fff" stroke-width="12"><circle cx="256" cy="256" r="196"/></g>
<g fill="#fff"><circle cx="256" cy="152" r="41"/><g clip-path="url(#round)">
<path d="M232 214C204 222 200 246 189 274C168 326 128 372 60 404V460H100C194 396 236 346 252 292C242 270 236 246 232 214Z"/>
<path d="M281 214C299 222 313 245 323 274C344 326 384 372 452 404V460H138C226 396 270 314 281 214Z"/></g></g>`;

async function png(folder: string, name: string, drawing: string, size: number) {
  // Drawn at twice the size: the fine gold lines stay even.
  const large = await sharp(Buffer.from(drawing), { density: 144 })
    .resize(size * 2)
    .png()
    .toBuffer();
  await sharp(large)
    .resize(size)
    .png({ compressionLevel: 9 })
    .toFile(folder + name);
}

const icon = svg(NIGHT + scaled(1.02, HALO + mark({}, 7)));
writeFileSync(BRAND + 'logo.svg', svg(BADGE));
await Promise.all([
  png(BRAND, 'icon.png', icon, 1024),
  png(BRAND, 'adaptive-foreground.png', svg(scaled(0.7, mark({}, 8))), 1024),
  png(BRAND, 'adaptive-background.png', svg(NIGHT + scaled(0.7, HALO)), 1024),
  png(BRAND, 'adaptive-monochrome.png', svg(scaled(0.7, SILHOUETTE)), 432),
  png(BRAND, 'notice.png', svg(scaled(1.2, SILHOUETTE)), 96),
  png(BRAND, 'favicon.png', svg(FAVICON), 96),
  png(BRAND, 'logo.png', svg(BADGE), 288),
  png(SERVED, 'app-logo.png', svg(BADGE), 288),
]);
