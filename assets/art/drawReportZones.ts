/**
 * Draws the pictures on which a report marks its reflex zones: node assets/art/drawReportZones.ts
 * The zones' places are those of src/store/report/html/zones.ts, here in a field of 600. Reports of photo
 * shape show only the middle two thirds, so everything stands between 100 and 500.
 */
import { writeFileSync } from 'node:fs';
import sharp from 'sharp';

type Point = readonly [x: number, y: number];

const DEFS = `<defs>
<radialGradient id="ground" cx=".5" cy=".46" r=".72"><stop offset="0" stop-color="#FFFDF8"/><stop offset=".6" stop-color="#F8F1E4"/><stop offset="1" stop-color="#EFE4D0"/></radialGradient>
<radialGradient id="skin" gradientUnits="userSpaceOnUse" cx="270" cy="220" r="400"><stop offset="0" stop-color="#FFF4E8"/><stop offset=".55" stop-color="#F8E0CC"/><stop offset="1" stop-color="#E3BFA3"/></radialGradient>
<linearGradient id="hair" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#41346F"/><stop offset="1" stop-color="#1F183D"/></linearGradient>
<linearGradient id="robe" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#EDE6FF"/><stop offset="1" stop-color="#B9A9FF"/></linearGradient>
<linearGradient id="towardsThroat" x1="0" y1="0" x2="0" y2="1"><stop offset=".8" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient>
<radialGradient id="tongue" gradientUnits="userSpaceOnUse" cx="280" cy="300" r="330"><stop offset="0" stop-color="#F2B3AC"/><stop offset=".6" stop-color="#E2928E"/><stop offset="1" stop-color="#C46F70"/></radialGradient>
<radialGradient id="coating" gradientUnits="userSpaceOnUse" cx="300" cy="440" r="230"><stop offset="0" stop-color="#FFF6EA" stop-opacity=".85"/><stop offset="1" stop-color="#FFF0E4" stop-opacity="0"/></radialGradient>
<radialGradient id="mouth" cx=".5" cy=".4" r=".6"><stop offset="0" stop-color="#8E3B43"/><stop offset="1" stop-color="#6A2730"/></radialGradient>
<filter id="soft"><feGaussianBlur stdDeviation="9"/></filter>
<filter id="rim" x="-10%" y="-10%" width="120%" height="120%"><feFlood flood-color="#C99F62" flood-opacity=".75" result="gold"/><feMorphology in="SourceAlpha" operator="dilate" radius="1.8" result="wide"/><feComposite in="gold" in2="wide" operator="in" result="edge"/><feMerge><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/></feMerge></filter>
</defs>`;

const picture = (content: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 600">${DEFS}
<rect width="600" height="600" fill="url(#ground)"/>
<circle cx="300" cy="282" r="236" fill="none" stroke="#D9BC7E" stroke-opacity=".5" stroke-width="1.4"/>
<circle cx="300" cy="282" r="248" fill="none" stroke="#D9BC7E" stroke-opacity=".4" stroke-dasharray="2 11"/>${content}</svg>`;

const lines = (paths: readonly string[], color: string, width: number, opacity = 1) =>
  `<path d="${paths.join('')}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-opacity="${opacity}"/>`;

const FACE = `
<ellipse cx="300" cy="30" rx="66" ry="50" fill="url(#hair)"/><path d="M216 40H392" stroke="#E2BC6A" stroke-width="7" stroke-linecap="round"/><circle cx="394" cy="40" r="9" fill="#E2BC6A"/>
<path d="M300 36C158 36 102 140 112 262C116 306 134 344 176 368H424C466 344 484 306 488 262C498 140 442 36 300 36Z" fill="url(#hair)"/>
<path d="M112 600C150 560 214 548 246 532L354 532C386 548 450 560 488 600Z" fill="url(#robe)"/>
<path d="M246 440V536C262 566 284 584 300 592C316 584 338 566 354 536V440Z" fill="#EBC9AF"/>
<path d="M240 530C256 566 280 590 306 600H268C248 584 232 562 226 538ZM360 530C344 566 320 590 294 600H332C352 584 368 562 374 538Z" fill="#fff"/>
<path d="M360 530C344 566 320 590 294 600" fill="none" stroke="#D9B25C" stroke-width="3"/>
<g fill="#F0CFB6"><ellipse cx="140" cy="276" rx="17" ry="34"/><ellipse cx="460" cy="276" rx="17" ry="34"/></g>
<path d="M300 58C190 58 140 150 142 250C144 334 168 412 216 468C246 502 276 522 300 522C324 522 354 502 384 468C432 412 456 334 458 250C460 150 410 58 300 58Z" fill="url(#skin)"/>
<g filter="url(#soft)" fill="#EE9F8C" fill-opacity=".3"><ellipse cx="196" cy="318" rx="34" ry="24"/><ellipse cx="404" cy="318" rx="34" ry="24"/></g>
<path d="M300 40C176 38 108 136 122 290C134 280 142 262 146 240C164 166 226 110 300 80C374 110 436 166 454 240C458 262 466 280 478 290C492 136 424 38 300 40Z" fill="url(#hair)"/>
${lines(['M176 202C196 186 232 184 260 194', 'M340 194C368 184 404 186 424 202'], '#5C4436', 6, 0.8)}
${lines(['M178 236C196 258 238 260 262 240', 'M338 240C362 260 404 258 422 236'], '#4A3550', 6)}
${lines(['M304 214C300 262 286 300 284 316C288 330 312 332 318 318'], '#C9987C', 3.4, 0.9)}
<path d="M250 388C272 374 288 376 300 382C312 376 328 374 350 388C332 414 316 418 300 418C284 418 268 414 250 388Z" fill="#DE958A"/>
${lines(['M252 389C280 396 320 396 348 389'], '#B5685A', 3)}
${lines(['M278 446C290 452 310 452 322 446'], '#D3A88C', 3, 0.7)}`;

/** A rounded limb that grows thinner. */
function limb([x1, y1]: Point, [x2, y2]: Point, r1: number, r2: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const [nx, ny] = [(y2 - y1) / length, (x1 - x2) / length];
  const at = (x: number, y: number, r: number) => `${(x + nx * r).toFixed(1)} ${(y + ny * r).toFixed(1)}`;
  return `M${at(x1, y1, r1)}L${at(x2, y2, r2)}A${r2} ${r2} 0 0 1 ${at(x2, y2, -r2)}L${at(x1, y1, -r1)}A${r1} ${r1} 0 0 1 ${at(x1, y1, r1)}Z`;
}

interface Finger {
  root: Point;
  tip: Point;
  thick: number;
}

/** Of a left hand from its palm side, from index to little finger. */
const FINGERS: readonly Finger[] = [
  { root: [234, 236], tip: [208, 84], thick: 25 },
  { root: [289, 226], tip: [283, 52], thick: 26 },
  { root: [344, 232], tip: [356, 80], thick: 25 },
  { root: [393, 256], tip: [424, 140], thick: 21 },
];

const along = ({ root, tip }: Finger, part: number): Point => [
  root[0] + (tip[0] - root[0]) * part,
  root[1] + (tip[1] - root[1]) * part,
];

/** A short arc across a finger. */
const crease = (finger: Finger, part: number, bow: number): string => {
  const [x, y] = along(finger, part);
  const half = finger.thick * 0.62;
  const lean = ((finger.tip[0] - finger.root[0]) / (finger.root[1] - finger.tip[1])) * half;
  return `M${x - half} ${y - lean}Q${x} ${y + bow} ${x + half} ${y + lean}`;
};

const HAND = `<g filter="url(#rim)"><g fill="url(#skin)">
<path d="M206 232C202 262 206 314 184 286C176 275 168 262 160 250C148 230 124 226 117 246C111 264 128 296 140 322C160 370 186 410 212 446C232 474 237 520 236 620H390C388 520 390 482 400 450C422 390 424 330 416 262C420 178 214 200 206 232Z"/>
${FINGERS.map(({ root, tip, thick }) => `<path d="${limb(root, tip, thick * 1.06, thick * 0.86)}"/>`).join('')}</g></g>`;

const PALM = `${HAND}
<g filter="url(#soft)"><ellipse cx="232" cy="376" rx="44" ry="62" fill="#F4B9A2" fill-opacity=".45"/><ellipse cx="378" cy="392" rx="34" ry="66" fill="#F4B9A2" fill-opacity=".35"/><ellipse cx="316" cy="338" rx="40" ry="42" fill="#fff" fill-opacity=".28"/></g>
${lines(
  FINGERS.flatMap((finger) => [crease(finger, 0.1, 5), crease(finger, 0.44, 4), crease(finger, 0.73, 3)]),
  '#CF9F84',
  2.6,
  0.8,
)}
${lines(['M410 276C376 250 330 226 262 212', 'M212 270C262 262 344 276 396 326', 'M212 266C262 276 292 330 268 446'], '#BC8468', 3.6, 0.9)}
${lines(['M242 470C280 480 340 480 384 468', 'M244 482C284 491 340 490 386 480'], '#CF9F84', 2.6, 0.7)}`;

/** The back of the same hand: the thumb is on the other side. */
const BACK = `<g transform="matrix(-1 0 0 1 600 0)">${HAND}
<g filter="url(#soft)" fill="#E8BFA4" fill-opacity=".75">${FINGERS.map((finger) => along(finger, -0.02))
  .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="15" ry="11"/>`)
  .join('')}</g>
${lines(
  FINGERS.map(
    ({ root: [x, y] }) => `M${x} ${y + 26}Q${x * 0.75 + 78} ${y + 100} ${x * 0.42 + 180} ${y + 190}`,
  ),
  '#D9AE93',
  3,
  0.55,
)}
${lines(
  FINGERS.flatMap((finger) => [crease(finger, 0.42, -4), crease(finger, 0.46, -4), crease(finger, 0.7, -3)]),
  '#CF9F84',
  2.2,
  0.75,
)}
${FINGERS.map((finger) => {
  const [x, y] = along(finger, 0.97);
  const lean = (Math.atan2(finger.tip[0] - finger.root[0], finger.root[1] - finger.tip[1]) * 180) / Math.PI;
  const width = finger.thick * 1.06;
  return `<rect x="${x - width / 2}" y="${y - 17}" width="${width}" height="34" rx="${width / 2.2}" transform="rotate(${lean} ${x} ${y})" fill="#FFE9E2" stroke="#DDAE9C" stroke-width="1.6"/>`;
}).join('')}
${lines(['M244 478C284 487 340 486 386 476'], '#CF9F84', 2.4, 0.6)}</g>`;

const PAPILLAE = Array.from({ length: 34 }, (_, i) => {
  const angle = Math.PI * (1.06 + (i / 33) * 0.88);
  return [106, 122, 138].map((radius) => {
    const [x, y] = [300 + radius * Math.cos(angle), 372 + radius * 1.22 * Math.sin(angle)];
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="2.4"/>`;
  });
});

/** With its tip at the top; the root fades into the throat. */
const TONGUE = `<mask id="throat"><rect width="600" height="600" fill="url(#towardsThroat)"/></mask><g mask="url(#throat)">
<g filter="url(#rim)"><path d="M300 192C228 192 174 244 154 320C138 384 132 470 128 600H472C468 470 462 384 446 320C426 244 372 192 300 192Z" fill="url(#tongue)"/></g>
<path d="M300 240C244 244 206 296 194 356C184 420 182 500 184 600H416C418 500 416 420 406 356C394 296 356 244 300 240Z" fill="url(#coating)"/>
${lines(['M300 262C297 340 302 440 300 570'], '#B8696B', 4, 0.5)}
<g fill="#C97476" fill-opacity=".5">${PAPILLAE.flat().join('')}</g>
<path d="M212 296C230 248 262 226 292 222" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="10" stroke-linecap="round" filter="url(#soft)"/></g>`;

const UNDER_TONGUE = `<path d="M112 366C130 300 220 270 300 270C380 270 470 300 488 366C500 470 410 530 300 530C190 530 100 470 112 366Z" fill="#E0A096"/>
<path d="M136 372C160 318 230 296 300 296C370 296 440 318 464 372C468 450 390 496 300 496C210 496 132 450 136 372Z" fill="url(#mouth)"/>
<path d="M176 436C216 404 384 404 424 436C400 474 352 492 300 492C248 492 200 474 176 436Z" fill="#DB8E8C"/>
<g filter="url(#rim)"><path d="M300 110C238 110 188 160 178 234C170 304 186 368 226 406C254 426 346 426 374 406C414 368 430 304 422 234C412 160 362 110 300 110Z" fill="url(#tongue)"/></g>
<g filter="url(#soft)"><ellipse cx="300" cy="196" rx="62" ry="46" fill="#fff" fill-opacity=".32"/></g>
${lines(['M234 392C216 340 216 270 246 196', 'M366 392C384 340 384 270 354 196'], '#7B5C93', 8, 0.7)}
${lines(['M222 330C206 306 200 282 204 258', 'M378 330C394 306 400 282 396 258'], '#7B5C93', 4, 0.45)}
<path d="M300 236C296 300 288 370 276 414H324C312 370 304 300 300 236Z" fill="#F6C6BE" fill-opacity=".9"/>
${lines(['M300 130V236'], '#B8696B', 3, 0.5)}`;

const SIZE = 460;

async function dataUri(content: string): Promise<string> {
  const large = await sharp(Buffer.from(picture(content)), { density: 144 })
    .png()
    .toBuffer();
  const jpeg = await sharp(large).resize(SIZE, SIZE).jpeg({ quality: 82, mozjpeg: true }).toBuffer();
  return `data:image/jpeg;base64,${jpeg.toString('base64')}`;
}

writeFileSync(
  `${import.meta.dirname}/../../src/store/report/html/zonePictures.ts`,
  `// Made by assets/art/drawReportZones.ts.
export const ZONE_MAP_URI = {
  tongue:
    '${await dataUri(TONGUE)}',
  face: '${await dataUri(FACE)}',
  hand: '${await dataUri(PALM)}',
} as const;

export const ZONE_DRAW_URI = {
  'tongue-base':
    '${await dataUri(UNDER_TONGUE)}',
  'hand-back':
    '${await dataUri(BACK)}',
} as const;
`,
);

// The same zones as the app's answers show them, on a right hand's palm.
for (const [name, content] of Object.entries({ 'tongue-map': TONGUE, 'face-map': FACE, 'hand-map': PALM })) {
  const map = sharp(Buffer.from(picture(content)), { density: 144 }).resize(900, 900);
  // All colours: a palette turns the soft shades of the skin into speckles.
  await (name === 'hand-map' ? map.flop() : map)
    .png({ compressionLevel: 9, adaptiveFiltering: true })
    .toFile(`${import.meta.dirname}/../../server/pictures/${name}.png`);
}
