/** Draws the covers of what the shop sells: node assets/art/drawProducts.ts [name …] */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

const OUT = `${import.meta.dirname}/../../server/pictures/products/`;
mkdirSync(OUT, { recursive: true });

const shade = (id: string, stops: readonly string[], across = false) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${across ? 1 : 0}" y2="${across ? 0.15 : 1}">${stops
    .map((colour, i) => `<stop offset="${i / (stops.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

/** Each thing lies in the light of its season. */
const LIGHTS = {
  violet: ['#FFFFFF', '#F3EEFF', '#DCD1FB'],
  amber: ['#FFFFFF', '#FFF6E6', '#F7DFB8'],
  rose: ['#FFFFFF', '#FFF1F3', '#F6D3DA'],
  green: ['#FFFFFF', '#F1F8F0', '#CFE6D0'],
  blue: ['#FFFFFF', '#EEF5FD', '#C9DEF5'],
} as const;

const defsOf = ([near, mid, far]: readonly string[]) => `<defs>
<radialGradient id="ground" cx=".5" cy=".42" r=".78"><stop offset="0" stop-color="${near}"/><stop offset=".58" stop-color="${mid}"/><stop offset="1" stop-color="${far}"/></radialGradient>
<radialGradient id="floor"><stop offset="0" stop-color="#3B2A6B" stop-opacity=".32"/><stop offset="1" stop-color="#3B2A6B" stop-opacity="0"/></radialGradient>
${shade('gold', ['#FFF0C4', '#E8C877', '#B98C3E'], true)}
${shade('shell', ['#FFFFFF', '#F4F0FC', '#D5CBEF'])}
${shade('silk', ['#FFFFFF', '#EDE6FD', '#BFB0EA'])}
${shade('violet', ['#A996F2', '#6F59C8', '#43318C'])}
${shade('violetSide', ['#8F7BE0', '#5B46AE', '#3A2A80', '#6A54C0'], true)}
${shade('wood', ['#E2B98A', '#C98F5A', '#E7C198', '#B87C48'], true)}
${shade('woodIn', ['#8A5A33', '#C08C5C'])}
${shade('water', ['#F2FBFF', '#BFE0F3'])}
${shade('tea', ['#FCE9B0', '#EDB85C'])}
${shade('teaRose', ['#FFE0DF', '#EE9CA0'])}
${shade('teaBrown', ['#F0C988', '#B97A3C'])}
${shade('leafy', ['#BFE0A6', '#6FA864', '#3F7A48'])}
${shade('petal', ['#FFD9DF', '#EE8C9C', '#C85570'])}
${shade('lily', ['#FFFFFF', '#FFF3DC', '#F3D9A2'])}
${shade('wool', ['#F7EFE6', '#DCC9B4', '#B99F86'])}
${shade('woolSide', ['#C9B199', '#F3E8DB', '#E2D0BC', '#B59A80'], true)}
${shade('porridge', ['#FFF7DC', '#F4DC9E'])}
${shade('mat', ['#7FB58C', '#4F8A67', '#8CC19A', '#3F7455'], true)}
${shade('matTop', ['#A8D3B0', '#6FA681'])}
${shade('glass', ['#7A4A1E', '#B9762F', '#8A5523', '#5B3614'], true)}
${shade('plastic', ['#FFFFFF', '#DCEBFA', '#F7FBFF', '#B6D0EB'], true)}
${shade('patch', ['#FFFFFF', '#FDF3E6', '#EBD4B6'])}
<filter id="soft" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="9"/></filter>
<filter id="steam" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="6"/></filter>
</defs>`;

const GOLD = 'stroke="url(#gold)" stroke-width="3.5"';
const floor = (y: number, half: number, x = 300) =>
  `<ellipse cx="${x}" cy="${y}" rx="${half}" ry="${half * 0.16}" fill="url(#floor)"/>`;
const shine = (path: string, width = 11, strength = 0.65) =>
  `<path d="${path}" fill="none" stroke="#fff" stroke-width="${width}" stroke-opacity="${strength}" stroke-linecap="round" filter="url(#soft)"/>`;
const at = (x: number, y: number, content: string, turn = 0, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${content}</g>`;

const STEAM = `<g fill="none" stroke="#fff" stroke-width="13" stroke-linecap="round" stroke-opacity=".85" filter="url(#steam)"><path d="M258 214C238 184 280 164 260 128"/><path d="M306 206C284 168 330 146 308 102"/><path d="M350 214C334 188 368 170 352 140"/></g>`;

/** A leaf that grows upwards from its foot. */
const leaf = (paint = 'url(#leafy)') =>
  `<path d="M0 0C-26 -30 -24 -72 0 -104C24 -72 26 -30 0 0Z" fill="${paint}"/><path d="M0 -4V-84" stroke="#fff" stroke-opacity=".55" stroke-width="2.4"/>`;

const LILY = [-104, -62, -20, 20, 62, 104]
  .map((turn) =>
    at(
      0,
      0,
      '<path d="M0 0C-22 -26 -20 -66 0 -92C20 -66 22 -26 0 0Z" fill="url(#lily)" stroke="#E7C98E" stroke-width="1.6"/>',
      turn,
    ),
  )
  .concat(
    '<g stroke="#D79A3C" stroke-width="3.4" stroke-linecap="round"><path d="M0 -6L-16 -42M0 -6L0 -48M0 -6L16 -42"/></g><g fill="#B9762F"><circle cx="-16" cy="-44" r="4.6"/><circle cy="-50" r="4.6"/><circle cx="16" cy="-44" r="4.6"/></g>',
  )
  .join('');

const ROSE = `<circle r="50" fill="url(#petal)"/>
<g fill="none" stroke="#FFE3E7" stroke-width="3.2" stroke-linecap="round" stroke-opacity=".85"><path d="M-42 -6C-30 -44 26 -46 38 -12C44 22 6 44 -18 30"/><path d="M-24 6C-28 -20 6 -30 20 -10C28 10 8 24 -6 16"/><path d="M-6 2C-4 -10 10 -8 8 2"/></g>
<path d="M-50 8C-34 44 22 58 46 20C34 62 -32 66 -50 8Z" fill="#B8445F" fill-opacity=".5"/>`;

/** A glass cup with its saucer; what floats in it comes last. */
const cup = (tea: string, floats: string) => `${floor(492, 220)}
<ellipse cx="300" cy="470" rx="196" ry="34" fill="url(#shell)" ${GOLD}/><ellipse cx="300" cy="464" rx="120" ry="17" fill="#CFC3EA" fill-opacity=".55"/>
<path d="M438 296C506 286 512 388 420 384" fill="none" stroke="#fff" stroke-width="17" stroke-opacity=".9"/><path d="M438 296C506 286 512 388 420 384" fill="none" stroke="#C9BBEA" stroke-width="4"/>
<path d="M152 246C152 380 196 458 300 458C404 458 448 380 448 246Z" fill="#fff" fill-opacity=".75"/>
<path d="M163 274C168 384 208 446 300 446C392 446 432 384 437 274Z" fill="url(#${tea})"/>
<ellipse cx="300" cy="274" rx="137" ry="29" fill="url(#${tea})" stroke="#fff" stroke-opacity=".7" stroke-width="2"/>
${floats}
<ellipse cx="300" cy="246" rx="148" ry="32" fill="none" ${GOLD}/>
${shine('M180 300C188 360 206 398 236 420', 12, 0.8)}${STEAM}`;

const DRAWINGS: Record<string, [light: keyof typeof LIGHTS, content: string]> = {
  'eye-mask': [
    'violet',
    `${floor(440, 230)}
<path d="M108 300C30 262 24 176 96 150C180 122 420 122 504 150C576 176 570 262 492 300" fill="none" stroke="url(#violetSide)" stroke-width="17" stroke-linecap="round"/>
<path d="M96 272C96 208 160 194 300 194C440 194 504 208 504 272C504 356 456 418 392 418C346 418 334 366 300 366C266 366 254 418 208 418C144 418 96 356 96 272Z" fill="url(#silk)" ${GOLD}/>
<path d="M116 274C116 222 172 212 300 212C428 212 484 222 484 274C484 344 444 398 392 398C356 398 344 346 300 346C256 346 244 398 208 398C156 398 116 344 116 274Z" fill="none" stroke="#9A86DC" stroke-width="2.6" stroke-dasharray="9 7"/>
<g fill="none" stroke="#6F59C8" stroke-width="5.5" stroke-linecap="round"><path d="M164 292C182 312 222 312 240 292M360 292C378 312 418 312 436 292"/><path d="M176 308L168 320M202 314V328M228 308L236 320M372 308L364 320M398 314V328M424 308L432 320"/></g>
${shine('M128 252C146 224 196 216 250 214', 12, 0.9)}
<path d="M322 92A34 34 0 1 1 290 136A27 27 0 0 0 322 92Z" fill="url(#gold)" transform="translate(0 -44)"/>`,
  ],
  'lily-tea': ['amber', cup('tea', `${at(262, 292, LILY, -10, 0.72)}${at(362, 282, LILY, 26, 0.46)}`)],
  'foot-basin': [
    'amber',
    `${floor(500, 200)}
<path d="M136 226L170 472C174 494 216 508 300 508C384 508 426 494 430 472L464 226Z" fill="url(#wood)"/>
<g stroke="#8A5A33" stroke-opacity=".4" stroke-width="2.6"><path d="M188 250L212 498M244 260L256 506M300 262V508M356 260L344 506M412 250L388 498"/></g>
<path d="M145 290C190 320 410 320 455 290L451 318C406 348 194 348 149 318ZM163 424C206 452 394 452 437 424L433 450C392 478 208 478 167 450Z" fill="url(#gold)"/>
<ellipse cx="300" cy="226" rx="164" ry="40" fill="url(#woodIn)" ${GOLD}/>
<ellipse cx="300" cy="234" rx="146" ry="30" fill="url(#water)"/>
<g fill="none" stroke="#fff" stroke-width="3" stroke-opacity=".9"><ellipse cx="300" cy="236" rx="92" ry="17"/><ellipse cx="300" cy="236" rx="48" ry="8"/></g>
${at(214, 240, leaf(), 62, 0.5)}${at(386, 244, leaf(), -70, 0.42)}
<g transform="translate(0 -22)">${STEAM}</g>${shine('M164 262L190 456', 12, 0.55)}`,
  ],
  'moxa-patch': [
    'green',
    `${floor(484, 210)}
<g transform="rotate(9 330 300)"><rect x="206" y="126" width="270" height="324" rx="46" fill="url(#patch)" stroke="#D9BC8E" stroke-width="2.5"/></g>
<g transform="rotate(-7 280 310)"><rect x="138" y="136" width="282" height="336" rx="50" fill="url(#patch)" ${GOLD}/>
<rect x="160" y="158" width="238" height="292" rx="36" fill="none" stroke="#C9A66B" stroke-width="2.4" stroke-dasharray="3 9" stroke-linecap="round"/>
<circle cx="279" cy="304" r="96" fill="#F7B267" fill-opacity=".32" filter="url(#soft)"/>
<path d="M279 396C279 340 281 290 279 226" stroke="#4F8A4C" stroke-width="6" stroke-linecap="round"/>
${at(279, 268, leaf(), 0, 0.76)}${at(279, 312, leaf(), -52, 0.74)}${at(279, 312, leaf(), 52, 0.74)}${at(279, 356, leaf(), -64, 0.62)}${at(279, 356, leaf(), 64, 0.62)}
${shine('M160 212C162 182 178 164 208 160', 11, 0.95)}</g>`,
  ],
  'coix-tea': [
    'amber',
    `${cup(
      'teaBrown',
      [214, 262, 316, 372]
        .map((x, i) =>
          at(
            x,
            276 + 8 * (i % 2),
            '<ellipse rx="17" ry="12" fill="#FFF4DC" stroke="#D9B27C" stroke-width="1.8"/><path d="M-12 0H12" stroke="#C08C5C" stroke-width="3"/>',
            30 * i,
          ),
        )
        .join(''),
    )}
${at(118, 492, '<path d="M-44 6C-40 -34 30 -42 48 -6C36 20 -26 32 -44 6Z" fill="#E0813A"/><path d="M-30 2C-18 -18 20 -22 34 -6" fill="none" stroke="#FFD9A8" stroke-width="5" stroke-linecap="round"/>')}`,
  ],
  'yam-porridge': [
    'amber',
    `${floor(470, 226)}
<path d="M92 270C96 396 180 470 300 470C420 470 504 396 508 270Z" fill="url(#violet)"/><path d="M236 462H364L354 492H246Z" fill="#43318C"/>
<path d="M104 330C170 372 430 372 496 330" fill="none" stroke="url(#gold)" stroke-width="4"/>
<ellipse cx="300" cy="270" rx="208" ry="58" fill="#F7F2FF" ${GOLD}/><ellipse cx="300" cy="274" rx="186" ry="46" fill="url(#porridge)"/>
<g fill="#F2C94C">${[180, 214, 250, 300, 344, 388, 424, 226, 276, 330, 372, 410, 196, 310]
      .map((x, i) => `<circle cx="${x}" cy="${254 + ((i * 17) % 42)}" r="3.6"/>`)
      .join('')}</g>
${[
  [216, 268, -12],
  [286, 292, 8],
  [256, 250, 20],
]
  .map(([x, y, turn]) =>
    at(x, y, '<ellipse rx="30" ry="13" fill="#FFFEF8" stroke="#E3CFA0" stroke-width="2.4"/>', turn),
  )
  .join('')}
${at(366, 264, '<ellipse rx="26" ry="17" fill="#B8342F"/><path d="M-14 -4C-6 -11 8 -11 16 -5" fill="none" stroke="#F2A097" stroke-width="4" stroke-linecap="round"/>', -14)}
${at(400, 288, '<ellipse rx="21" ry="14" fill="#9E2A28"/><path d="M-11 -4C-4 -9 6 -9 12 -4" fill="none" stroke="#F2A097" stroke-width="3.4" stroke-linecap="round"/>', 18)}
<g transform="translate(0 2)">${STEAM}</g>${shine('M116 306C128 376 168 424 222 446', 12, 0.55)}`,
  ],
  'rose-tea': [
    'rose',
    `${cup('teaRose', `${at(254, 276, ROSE, 0, 0.92)}${at(352, 288, ROSE, 40, 0.62)}`)}${at(110, 500, ROSE, 20, 0.62)}${at(150, 504, leaf(), 78, 0.5)}`,
  ],
  'neck-wrap': [
    'violet',
    `${floor(494, 220)}
<path d="M186 132C198 196 402 196 414 132C470 144 508 190 516 256L536 436C538 466 512 482 486 474L372 438C352 432 346 416 346 396V330C346 300 254 300 254 330V396C254 416 248 432 228 438L114 474C88 482 62 466 64 436L84 256C92 190 130 144 186 132Z" fill="url(#violet)" ${GOLD}/>
<path d="M186 132C198 196 402 196 414 132C424 232 176 232 186 132Z" fill="#3A2A80"/>
<g fill="none" stroke="#FFD08A" stroke-width="7" stroke-linecap="round" stroke-opacity=".9"><path d="M132 300C160 270 188 330 216 300S 272 270 300 270S 356 330 384 300S 440 270 468 300"/></g>
<path d="M126 300H474" stroke="#FFB25E" stroke-width="54" stroke-opacity=".3" filter="url(#soft)"/>
<g fill="url(#gold)"><circle cx="232" cy="404" r="11"/><circle cx="368" cy="404" r="11"/></g>
<rect x="428" y="378" width="52" height="30" rx="15" fill="#2B2058"/><g fill="#FFD08A"><circle cx="443" cy="393" r="4"/><circle cx="454" cy="393" r="4"/><circle cx="465" cy="393" r="4" fill-opacity=".4"/></g>
${shine('M104 268C112 220 136 180 170 164', 13, 0.5)}`,
  ],
  'knee-wrap': [
    'amber',
    [
      [0, 0],
      [170, 26],
    ]
      .map(
        ([x, y]) => `<g transform="translate(${x} ${y})">${floor(458, 96, 214)}
<path d="M126 138C122 220 148 260 142 310C136 360 130 400 134 446C170 468 258 468 294 446C298 400 292 360 286 310C280 260 306 220 302 138Z" fill="url(#woolSide)" ${GOLD}/>
<ellipse cx="214" cy="138" rx="88" ry="21" fill="#FFFDF8" stroke="#D9C3A8" stroke-width="3"/><ellipse cx="214" cy="140" rx="66" ry="13" fill="#CBB296"/>
<ellipse cx="214" cy="296" rx="44" ry="56" fill="url(#wool)" stroke="#B99F86" stroke-width="2.5"/>
<g fill="none" stroke="#A98D72" stroke-width="2.2" stroke-opacity=".55"><path d="M128 178C170 194 258 194 300 178M131 202C172 218 256 218 297 202M136 396C172 412 256 412 292 396M134 420C172 436 256 436 294 420"/></g></g>`,
      )
      .join(''),
  ],
  'yoga-mat': [
    'green',
    `${floor(470, 250)}
<path d="M210 416L474 300L560 388L300 500Z" fill="url(#matTop)" stroke="#D9BC7E" stroke-width="2.4"/>
<path d="M118 300L390 182C426 176 466 206 470 250C474 296 452 322 430 330L212 428Z" fill="url(#mat)"/>
<ellipse cx="166" cy="364" rx="76" ry="80" fill="#6FA681" ${GOLD}/>
<path d="M166 364C166 350 186 352 186 368C186 390 146 390 146 362C146 330 206 326 206 370C206 412 126 412 126 362C126 308 226 306 226 372" fill="none" stroke="#E9F6EA" stroke-width="5" stroke-linecap="round"/>
<path d="M226 262C252 270 272 312 268 400M352 208C380 216 400 258 394 346" fill="none" stroke="url(#violetSide)" stroke-width="15"/>
${shine('M150 284L370 190', 12, 0.55)}`,
  ],
  'lavender-oil': [
    'violet',
    `${floor(500, 190)}
<rect x="232" y="96" width="84" height="84" rx="18" fill="#2B2058"/><g stroke="#fff" stroke-opacity=".18" stroke-width="4"><path d="M248 106V172M262 106V172M276 106V172M290 106V172M304 106V172"/></g>
<rect x="240" y="176" width="68" height="26" rx="6" fill="url(#gold)"/>
<path d="M242 202H306C310 232 372 238 372 286V462C372 486 356 500 332 500H216C192 500 176 486 176 462V286C176 238 238 232 242 202Z" fill="url(#glass)" ${GOLD}/>
<rect x="190" y="312" width="168" height="126" rx="14" fill="#FFFDF8"/><path d="M214 412H334" stroke="#C9A66B" stroke-width="3"/>
<g transform="translate(274 402)"><path d="M0 0V-70" stroke="#5E9160" stroke-width="4"/>${[0, 1, 2, 3, 4]
      .map(
        (row) =>
          `<g fill="#8E75DC"><ellipse cx="${-9 + row}" cy="${-26 - 11 * row}" rx="8" ry="6"/><ellipse cx="${9 - row}" cy="${-26 - 11 * row}" rx="8" ry="6"/></g>`,
      )
      .join('')}</g>
${[
  [428, 500, 12, 1],
  [462, 504, 28, 0.86],
  [398, 504, -4, 0.8],
]
  .map(([x, y, turn, size]) =>
    at(
      x,
      y,
      `<path d="M0 0C4 -90 2 -160 0 -250" fill="none" stroke="#5E9160" stroke-width="6" stroke-linecap="round"/>${[
        0, 1, 2, 3, 4, 5, 6,
      ]
        .map(
          (row) =>
            `<g fill="${row % 2 ? '#7C64CF' : '#A08BE6'}"><ellipse cx="${-15 + row}" cy="${-146 - 20 * row}" rx="14" ry="10"/><ellipse cx="${15 - row}" cy="${-146 - 20 * row}" rx="14" ry="10"/><ellipse cy="${-154 - 20 * row}" rx="9" ry="10"/></g>`,
        )
        .join('')}`,
      turn,
      size,
    ),
  )
  .join('')}
${shine('M194 296C196 276 206 264 224 256', 11, 0.6)}`,
  ],
  'saline-wash': [
    'blue',
    `${floor(506, 170)}
<path d="M272 84C272 66 328 66 328 84L336 148H264Z" fill="url(#violet)" ${GOLD}/><rect x="236" y="146" width="128" height="44" rx="14" fill="url(#violetSide)"/>
<path d="M232 190H368C380 236 410 252 410 306C410 344 394 360 394 394C394 430 410 446 404 478C400 500 382 508 358 508H242C218 508 200 500 196 478C190 446 206 430 206 394C206 360 190 344 190 306C190 252 220 236 232 190Z" fill="url(#plastic)" stroke="#9DBBDD" stroke-width="3"/>
<path d="M198 330C240 344 360 316 404 328C398 350 394 362 394 394C394 430 408 446 402 476C398 494 382 500 358 500H242C218 500 202 494 198 476C192 446 206 430 206 394C206 362 198 350 198 330Z" fill="#8FC4EE" fill-opacity=".5"/>
<g stroke="#6E9CCB" stroke-width="4" stroke-linecap="round"><path d="M366 300H386M360 350H382M356 400H376M362 450H384"/></g>
<path d="M256 400C256 372 282 352 282 336C282 352 308 372 308 400A26 26 0 0 1 256 400Z" fill="#fff" fill-opacity=".92"/>
${at(470, 476, '<rect x="-44" y="-56" width="88" height="84" rx="10" fill="#fff" stroke="#9DBBDD" stroke-width="3"/><path d="M-44 -34H44" stroke="#C4D9F0" stroke-width="5"/><path d="M-18 0H18M0 -16V16" stroke="#7AA9DA" stroke-width="6" stroke-linecap="round"/>', 8)}
${shine('M212 292C212 262 226 246 238 226', 12, 0.95)}`,
  ],
};

const wanted = process.argv.slice(2);
for (const [name, [light, content]] of Object.entries(DRAWINGS)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 600">${defsOf(LIGHTS[light])}<rect width="600" height="600" fill="url(#ground)"/>
<circle cx="300" cy="300" r="262" fill="none" stroke="#D9BC7E" stroke-opacity=".45" stroke-width="1.4"/>${content}</svg>`;
  const large = await sharp(Buffer.from(svg), { density: 144 }).png().toBuffer();
  await sharp(large)
    .resize(640)
    .webp({ quality: 86, effort: 6, smartSubsample: true })
    .toFile(`${OUT}${name}.webp`);
}
