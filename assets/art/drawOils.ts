/** Draws the bottles of single oils, each with the plant that it comes from: node assets/art/drawOils.ts [name …] */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

const OUT = `${import.meta.dirname}/../../server/pictures/oils/`;
mkdirSync(OUT, { recursive: true });

const at = (x: number, y: number, content: string, turn = 0, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${content}</g>`;
const fan = (turns: readonly number[], content: string) =>
  turns.map((turn) => at(0, 0, content, turn)).join('');

const LEAF =
  '<path d="M0 0C-30 -34 -28 -84 0 -122C28 -84 30 -34 0 0Z" fill="url(#leaf)"/><path d="M0 -6V-98" stroke="#fff" stroke-opacity=".5" stroke-width="2.6"/>';
const NARROW =
  '<path d="M0 0C-13 -40 -12 -100 0 -140C12 -100 13 -40 0 0Z" fill="url(#leaf)"/><path d="M0 -6V-118" stroke="#fff" stroke-opacity=".45" stroke-width="2"/>';

/** Each plant grows from its foot at (0, 0). */
const PLANTS: Record<string, string> = {
  spike: [-22, 0, 20]
    .map((turn) =>
      at(
        0,
        0,
        `<path d="M0 0V-120" stroke="#7FA877" stroke-width="5" stroke-linecap="round"/>${[0, 1, 2, 3, 4, 5]
          .map((row) => {
            const [y, half] = [-96 - row * 21, 15 - row * 1.7];
            return `<ellipse cx="${-half * 0.7}" cy="${y}" rx="${half * 0.72}" ry="13" fill="url(#bloom)"/><ellipse cx="${half * 0.7}" cy="${y - 5}" rx="${half * 0.72}" ry="13" fill="url(#bloom)"/>`;
          })
          .join('')}`,
        turn,
      ),
    )
    .join(''),
  fruit: `${at(-58, -58, LEAF, -48, 0.9)}${at(52, -66, LEAF, 38, 0.8)}<circle cy="-58" r="62" fill="url(#bloom)"/><circle cx="-20" cy="-80" r="17" fill="#fff" fill-opacity=".4"/>`,
  half: `${at(50, -70, LEAF, 46, 0.9)}<circle cy="-58" r="64" fill="url(#bloom)"/><circle cy="-58" r="52" fill="#FFF8E4"/>${[
    0, 45, 90, 135, 180, 225, 270, 315,
  ]
    .map((turn) =>
      at(0, -58, '<path d="M0 -6L-15 -42Q0 -52 15 -42Z" fill="url(#bloom)" fill-opacity=".85"/>', turn),
    )
    .join('')}`,
  leaves: fan([-62, 62, -32, 32, 0], LEAF),
  twigs: fan([-58, -34, 56, 32, -12, 12], NARROW),
  flower: `${fan([-74, 74], LEAF)}${at(
    0,
    -84,
    [0, 60, 120, 180, 240, 300]
      .map((turn) =>
        at(0, 0, '<path d="M0 0C-34 -22 -30 -62 0 -72C30 -62 34 -22 0 0Z" fill="url(#bloom)"/>', turn),
      )
      .join('') + '<circle r="14" fill="#FBE3A4"/>',
  )}`,
  resin: [
    [-52, -24, 30],
    [0, -34, 42],
    [50, -22, 27],
    [-20, -84, 25],
    [26, -80, 21],
  ]
    .map(
      ([x, y, r]) =>
        `<path d="M${x - r} ${y + r * 0.5}Q${x - r * 0.9} ${y - r} ${x} ${y - r}T${x + r} ${y + r * 0.4}Q${x + r * 0.4} ${y + r} ${x - r * 0.3} ${y + r * 0.9}Z" fill="url(#bloom)"/><circle cx="${x - r * 0.3}" cy="${y - r * 0.35}" r="${r * 0.2}" fill="#fff" fill-opacity=".6"/>`,
    )
    .join(''),
  wood: [
    [-46, -30, -14],
    [40, -26, 10],
    [0, -70, -3],
  ]
    .map(([x, y, turn]) =>
      at(
        x,
        y,
        '<rect x="-66" y="-19" width="132" height="38" rx="19" fill="url(#bloom)"/><ellipse cx="62" rx="12" ry="19" fill="#F6DFBC"/><ellipse cx="62" rx="6" ry="10" fill="none" stroke="#B98A54" stroke-width="2"/>',
        turn,
      ),
    )
    .join(''),
};

type Row = readonly [
  plant: keyof typeof PLANTS,
  bloom: readonly [string, string],
  light: readonly [string, string],
];

const OILS: Record<string, Row> = {
  lavender: ['spike', ['#C7B3F5', '#7A5CC9'], ['#FBF8FF', '#DCD0F7']],
  bergamot: ['half', ['#E6E58C', '#9DB84A'], ['#FBFDF2', '#DDE9BE']],
  'sweet-orange': ['fruit', ['#FFC46B', '#EE8432'], ['#FFFAF1', '#FADDB6']],
  frankincense: ['resin', ['#FFF0C8', '#DDA552'], ['#FFFCF5', '#F2E0BC']],
  sandalwood: ['wood', ['#DDAE78', '#9A6A3D'], ['#FFFAF4', '#EAD3B8']],
  peppermint: ['leaves', ['#BFE8CB', '#4E9C74'], ['#F5FDF8', '#C8E9D6']],
  eucalyptus: ['twigs', ['#BFE0DC', '#5B9A96'], ['#F4FCFC', '#C9E3E3']],
  geranium: ['flower', ['#FBB7CB', '#DB6288'], ['#FFF7F9', '#F8D3DE']],
  patchouli: ['leaves', ['#C7D49A', '#76853F'], ['#FCFCF3', '#DFE0BE']],
  ginger: ['wood', ['#F4DCA4', '#CF9F52'], ['#FFFCF2', '#F3E1B6']],
  petitgrain: ['leaves', ['#D7E8A0', '#7FA04A'], ['#FBFDF3', '#DCE8C0']],
  chamomile: ['flower', ['#FFFFFF', '#E9E3D2'], ['#FFFDF4', '#F1E7C4']],
  'clary-sage': ['spike', ['#E6C4EC', '#A678B8'], ['#FCF7FE', '#E6D3EC']],
  cedarwood: ['wood', ['#D69A6E', '#8C5836'], ['#FFF9F5', '#EACFBC']],
  grapefruit: ['half', ['#FFB8A0', '#EE6F62'], ['#FFF8F5', '#FAD3C8']],
  rose: ['flower', ['#F99BAA', '#C73F5C'], ['#FFF6F7', '#F6CBD2']],
  ylang: ['flower', ['#FBE98F', '#D9B83A'], ['#FFFDF1', '#F5E8B6']],
  jasmine: ['flower', ['#FFFFFF', '#EAEFE2'], ['#FAFDF7', '#D8E6D0']],
  lemongrass: ['twigs', ['#DDEBA0', '#9DB84A'], ['#FBFDF0', '#E2ECBE']],
  cardamom: ['resin', ['#CFE0A8', '#8CA860'], ['#FBFDF5', '#DEE8C8']],
  'tea-tree': ['twigs', ['#C4DFB0', '#5F9160'], ['#F7FCF4', '#CFE4C6']],
  pine: ['twigs', ['#A9D0B4', '#3F7D5C'], ['#F4FBF7', '#C2DFCF']],
  juniper: ['resin', ['#A9B4E0', '#4F5C9C'], ['#F7F9FF', '#CDD5F0']],
  cypress: ['twigs', ['#B8CFC0', '#557A66'], ['#F6FAF8', '#CADBD2']],
  vetiver: ['wood', ['#CDB58A', '#846A44'], ['#FDFAF4', '#E4D6BC']],
};

const drawing = ([plant, [near, far], [light, shade]]: Row) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 600"><defs>
<radialGradient id="ground" cx=".46" cy=".36" r=".82"><stop offset="0" stop-color="#fff"/><stop offset=".5" stop-color="${light}"/><stop offset="1" stop-color="${shade}"/></radialGradient>
<linearGradient id="bloom" x1=".2" y1="0" x2=".7" y2="1"><stop offset="0" stop-color="${near}"/><stop offset="1" stop-color="${far}"/></linearGradient>
<linearGradient id="leaf" x1="0" y1="0" x2=".5" y2="1"><stop offset="0" stop-color="#C3DFAE"/><stop offset="1" stop-color="#5C9160"/></linearGradient>
<linearGradient id="glass" x1="0" x2="1" y1="0" y2=".1"><stop offset="0" stop-color="#5B3416"/><stop offset=".28" stop-color="#B8742F"/><stop offset=".66" stop-color="#86501F"/><stop offset="1" stop-color="#4A2910"/></linearGradient>
<linearGradient id="cap" x1="0" x2="1"><stop offset="0" stop-color="#2C2238"/><stop offset=".35" stop-color="#6B5C86"/><stop offset="1" stop-color="#241B30"/></linearGradient>
<linearGradient id="gold" x1="0" x2="1"><stop offset="0" stop-color="#FFF0C4"/><stop offset=".5" stop-color="#E0BC69"/><stop offset="1" stop-color="#B98C3E"/></linearGradient>
<radialGradient id="floor"><stop offset="0" stop-color="#3B2A4B" stop-opacity=".34"/><stop offset="1" stop-color="#3B2A4B" stop-opacity="0"/></radialGradient>
<filter id="soft" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="7"/></filter></defs>
<rect width="600" height="600" fill="url(#ground)"/>
<ellipse cx="300" cy="514" rx="236" ry="30" fill="url(#floor)"/>
<path d="M190 234H270C274 262 330 266 330 314V470C330 494 314 508 290 508H170C146 508 130 494 130 470V314C130 266 186 262 190 234Z" fill="url(#glass)"/>
<path d="M130 352H330V452H130Z" fill="#FFFBF3"/><path d="M130 352H330M130 452H330" stroke="url(#gold)" stroke-width="4"/>
${at(230, 438, PLANTS[plant], 0, 0.42)}
<rect x="184" y="224" width="92" height="16" rx="5" fill="url(#gold)"/>
<path d="M190 128Q190 114 204 114H256Q270 114 270 128V224H190Z" fill="url(#cap)"/>
<path d="M152 322V486" stroke="#fff" stroke-opacity=".55" stroke-width="11" stroke-linecap="round" filter="url(#soft)"/>
<path d="M206 132V210" stroke="#fff" stroke-opacity=".5" stroke-width="7" stroke-linecap="round" filter="url(#soft)"/>
${at(438, 506, PLANTS[plant], 0, 1.08)}</svg>`;

const wanted = process.argv.slice(2);
for (const [name, row] of Object.entries(OILS)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const large = await sharp(Buffer.from(drawing(row)), { density: 144 })
    .png()
    .toBuffer();
  await sharp(large).resize(480).webp({ quality: 82 }).toFile(`${OUT}${name}.webp`);
}
