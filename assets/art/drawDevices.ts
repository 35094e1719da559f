/** Draws the devices that can be bound, and what a checkup shows: node assets/art/drawDevices.ts */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

const OUT = `${import.meta.dirname}/../../server/pictures/`;
mkdirSync(`${OUT}devices`, { recursive: true });

const shade = (id: string, stops: readonly string[], down = true) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${down ? 0 : 1}" y2="1">${stops
    .map((colour, i) => `<stop offset="${i / (stops.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

const DEFS = `<defs>
<radialGradient id="ground" cx=".5" cy=".42" r=".75"><stop offset="0" stop-color="#FFFFFF"/><stop offset=".6" stop-color="#F3EEFF"/><stop offset="1" stop-color="#DCD1FB"/></radialGradient>
<radialGradient id="floor" cx=".5" cy=".5" r=".5"><stop offset="0" stop-color="#4A35A0" stop-opacity=".34"/><stop offset="1" stop-color="#4A35A0" stop-opacity="0"/></radialGradient>
<radialGradient id="light"><stop offset="0" stop-color="#FFF1CF"/><stop offset=".35" stop-color="#FFE3A0" stop-opacity=".55"/><stop offset="1" stop-color="#FFE3A0" stop-opacity="0"/></radialGradient>
${shade('metal', ['#8F7BE0', '#4B3894', '#2B2058', '#5B46AE'], false)}
${shade('inside', ['#1E1642', '#40307F', '#8876D6'])}
${shade('shell', ['#FFFFFF', '#F0EBFF', '#CDC0F4'])}
${shade('side', ['#CFC3F5', '#A997E4'])}
${shade('glass', ['#3A2C78', '#1D1541'])}
${shade('strap', ['#6E59C9', '#4A379A', '#7D69D6'], false)}
${shade('gold', ['#FFF0C4', '#E8C877', '#B98C3E'], false)}
<filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="10"/></filter>
</defs>`;

const wave = (x: number, y: number, size: number, colour: string, width = 7) =>
  `<path d="M${x - 2.6 * size} ${y}h${1.5 * size}l${0.35 * size} ${-0.4 * size}l${0.35 * size} ${0.4 * size}l${0.3 * size} ${-1.5 * size}l${0.5 * size} ${2.4 * size}l${0.35 * size} ${-0.9 * size}h${1.8 * size}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const floor = (y: number, half: number) =>
  `<ellipse cx="300" cy="${y}" rx="${half}" ry="${half * 0.17}" fill="url(#floor)"/>`;

const shine = (path: string, width = 12, strength = 0.6) =>
  `<path d="${path}" fill="none" stroke="#fff" stroke-width="${width}" stroke-opacity="${strength}" stroke-linecap="round" filter="url(#soft)"/>`;

const box = (x: number, y: number, w: number, h: number, r: number, paint: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${paint}" ${more}/>`;

const GOLD_EDGE = 'stroke="url(#gold)" stroke-width="3.5"';

const RING = `${floor(462, 190)}
<g transform="rotate(-16 300 300)">
<mask id="wall"><ellipse cx="288" cy="300" rx="114" ry="134" fill="#fff"/><ellipse cx="330" cy="300" rx="110" ry="130" fill="#000"/></mask>
<ellipse cx="288" cy="300" rx="114" ry="134" fill="url(#inside)" mask="url(#wall)"/>
<path fill-rule="evenodd" d="M282 136C368 136 428 210 428 300C428 390 368 464 282 464C196 464 136 390 136 300C136 210 196 136 282 136ZM290 168C222 168 176 228 176 300C176 372 222 432 290 432C358 432 400 372 400 300C400 228 358 168 290 168Z" fill="url(#metal)" ${GOLD_EDGE}/>
<path d="M318 136C404 136 464 210 464 300C464 390 404 464 318 464H282C368 464 428 390 428 300C428 210 368 136 282 136Z" fill="url(#metal)" stroke="url(#gold)" stroke-width="2.5"/>
<g fill="#0F0A26"><ellipse cx="196" cy="262" rx="8" ry="15"/><ellipse cx="192" cy="304" rx="8" ry="15"/><ellipse cx="200" cy="346" rx="8" ry="15"/></g>
<circle cx="192" cy="304" r="26" fill="#7BF0B4" fill-opacity=".55" filter="url(#soft)"/><ellipse cx="192" cy="304" rx="4.5" ry="9" fill="#9DFBCB"/>
${shine('M160 240C176 190 220 152 270 150', 10, 0.75)}${shine('M446 240C456 280 454 330 440 372', 9, 0.5)}
</g>`;

/** A strap that comes from behind and closes in front of it. */
const STRAPS = `<path d="M226 214C218 150 232 96 252 72H348C368 96 382 150 374 214ZM226 386C218 450 232 504 252 528H348C368 504 382 450 374 386Z" fill="url(#strap)"/>
<g stroke="#fff" stroke-opacity=".16" stroke-width="3"><path d="M252 100H348M244 128H356M238 156H362M252 500H348M244 472H356M238 444H362"/></g>`;

const WATCH = `${floor(540, 150)}${STRAPS}
${box(420, 276, 18, 48, 8, 'url(#gold)')}
<circle cx="300" cy="300" r="126" fill="url(#shell)" ${GOLD_EDGE}/><circle cx="300" cy="300" r="106" fill="url(#glass)"/>
<g stroke="#E8C877" stroke-width="4" stroke-linecap="round"><path d="M300 210V222M300 378V390M210 300H222M378 300H390"/></g>
${wave(300, 306, 26, '#C9BAFF', 6)}${shine('M222 250C236 222 262 206 290 204', 9, 0.45)}`;

const BAND = `${floor(540, 130)}
<path d="M244 190C238 130 246 92 262 70H338C354 92 362 130 356 190ZM244 410C238 470 246 508 262 530H338C354 508 362 470 356 410Z" fill="url(#strap)"/>
<g stroke="#fff" stroke-opacity=".14" stroke-width="2.5"><path d="M262 84L338 160M254 104L340 190M250 130L310 190M338 84L262 160M346 104L260 190M350 130L290 190M262 516L338 440M254 496L340 410M250 470L310 410M338 516L262 440M346 496L260 410M350 470L290 410"/></g>
${box(232, 172, 136, 256, 62, 'url(#shell)', GOLD_EDGE)}${box(248, 188, 104, 224, 48, 'url(#glass)')}
<circle cx="300" cy="254" r="24" fill="none" stroke="#E8C877" stroke-width="5" stroke-dasharray="104 47" stroke-linecap="round" transform="rotate(-90 300 254)"/>
${wave(300, 336, 15, '#C9BAFF', 5)}${shine('M262 232C264 214 274 204 288 200', 7, 0.5)}`;

const SCALE = `${floor(474, 250)}
<path d="M96 400L152 206C156 192 166 184 182 184H418C434 184 444 192 448 206L504 400C508 416 498 428 482 428H118C102 428 92 416 96 400Z" fill="url(#side)" transform="translate(0 18)"/>
<path d="M96 400L152 206C156 192 166 184 182 184H418C434 184 444 192 448 206L504 400C508 416 498 428 482 428H118C102 428 92 416 96 400Z" fill="url(#shell)" ${GOLD_EDGE}/>
${box(240, 200, 120, 44, 12, 'url(#glass)')}<g fill="#C9BAFF"><circle cx="276" cy="222" r="5"/><circle cx="300" cy="222" r="5"/><circle cx="324" cy="222" r="5"/></g>
<g fill="#E3DAFB" stroke="#B7A6EC" stroke-width="2.5"><path d="M186 262H254L248 328H168ZM346 262H414L432 328H352ZM164 344H246L240 404H146ZM354 344H436L454 404H360Z"/></g>
${shine('M170 214L124 384', 12, 0.8)}`;

const PRESSURE = `${floor(486, 220)}
<path d="M420 250C500 240 530 290 506 340C488 380 440 372 424 344" fill="none" stroke="#5B46AE" stroke-width="13" stroke-linecap="round"/>
${box(110, 150, 320, 312, 46, 'url(#side)', 'transform="translate(0 14)"')}${box(110, 150, 320, 312, 46, 'url(#shell)', GOLD_EDGE)}
${box(144, 184, 252, 168, 26, 'url(#glass)')}
${wave(262, 272, 34, '#C9BAFF', 8)}<path d="M356 236C348 222 330 228 332 244C333 256 346 264 356 272C366 264 379 256 380 244C382 228 364 222 356 236Z" fill="#E8C877"/>
<circle cx="270" cy="406" r="34" fill="url(#metal)" ${GOLD_EDGE}/><path d="M270 390V406M256 398A17 17 0 1 0 284 398" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>
${shine('M132 200C136 180 150 170 172 168', 9, 0.9)}`;

const ECG = `${floor(430, 250)}
<g transform="rotate(-9 300 300)">${box(76, 206, 448, 176, 54, 'url(#side)', 'transform="translate(0 14)"')}${box(76, 206, 448, 176, 54, 'url(#shell)', GOLD_EDGE)}
${box(98, 232, 92, 124, 36, 'url(#metal)', GOLD_EDGE)}${box(410, 232, 92, 124, 36, 'url(#metal)', GOLD_EDGE)}
${wave(298, 300, 32, '#6A52D9', 8)}${shine('M112 262C116 250 126 244 140 242', 7, 0.7)}${shine('M424 262C428 250 438 244 452 242', 7, 0.7)}</g>`;

const GLUCOSE = `${floor(520, 150)}
${box(272, 66, 56, 130, 8, '#FFFFFF', 'stroke="#B7A6EC" stroke-width="2.5"')}${box(284, 66, 32, 26, 5, 'url(#gold)')}
<path d="M300 24C286 44 280 52 280 62A20 20 0 0 0 320 62C320 52 314 44 300 24Z" fill="#D8566A"/>
<path d="M206 220C206 172 246 152 300 152C354 152 394 172 394 220L382 446C380 486 346 506 300 506C254 506 220 486 218 446Z" fill="url(#side)" transform="translate(0 12)"/>
<path d="M206 220C206 172 246 152 300 152C354 152 394 172 394 220L382 446C380 486 346 506 300 506C254 506 220 486 218 446Z" fill="url(#shell)" ${GOLD_EDGE}/>
${box(236, 196, 128, 142, 24, 'url(#glass)')}<g fill="#C9BAFF"><circle cx="272" cy="268" r="7"/><circle cx="300" cy="268" r="7"/><circle cx="328" cy="268" r="7"/></g>
<circle cx="300" cy="410" r="32" fill="url(#metal)" ${GOLD_EDGE}/>${shine('M222 224C224 192 246 178 272 174', 8, 0.9)}`;

const onGround = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 600">${DEFS}<rect width="600" height="600" fill="url(#ground)"/>
<circle cx="300" cy="300" r="252" fill="none" stroke="#D9BC7E" stroke-opacity=".45" stroke-width="1.4"/>${content}</svg>`;

const DEVICES = {
  ring: RING,
  band: BAND,
  watch: WATCH,
  scale: SCALE,
  bp: PRESSURE,
  ecg: ECG,
  glucose: GLUCOSE,
};

/** The ring at rest in its own light, and what it hears: drawn on nothing, so that it lies on any theme. */
const HERO = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 900 600">${DEFS}
<circle cx="450" cy="290" r="270" fill="url(#light)" opacity=".5"/>
<g fill="none" stroke="#D9BC7E"><circle cx="450" cy="290" r="214" stroke-width="2" stroke-opacity=".75"/><circle cx="450" cy="290" r="236" stroke-opacity=".5" stroke-width="1.5" stroke-dasharray="2 12"/><circle cx="450" cy="290" r="262" stroke-opacity=".3" stroke-width="1.5"/></g>
${wave(190, 290, 46, '#9A86F0', 6)}${wave(712, 290, 46, '#9A86F0', 6)}
<g transform="translate(204 44) scale(.82)">${RING}</g></svg>`;

async function draw(name: string, svg: string, width: number, height = width) {
  const large = await sharp(Buffer.from(svg), { density: 144 }).png().toBuffer();
  await sharp(large)
    .resize(width, height)
    .png({ compressionLevel: 9, adaptiveFiltering: true })
    .toFile(`${OUT}${name}.png`);
}

for (const [name, content] of Object.entries(DEVICES))
  await draw(`devices/device-${name}`, onGround(content), 480);
await draw('vital-checkup-hero', HERO, 900, 600);
