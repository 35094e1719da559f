/** Draws the bubbles behind the chosen person of the health archive: node assets/art/drawArchive.ts */
import sharp from 'sharp';

const OUT = `${import.meta.dirname}/../../server/pictures/`;
const [WIDTH, HEIGHT] = [300, 123];

/** A drop of light in a thin edge. The app stretches it to the width of the name in it. */
const bubble = (
  light: string,
  deep: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
<defs><linearGradient id="body" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
<linearGradient id="shine" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".14"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs>
<rect x="3" y="9" width="294" height="105" rx="52.5" fill="url(#body)" stroke="#F3E3BE" stroke-opacity=".9" stroke-width="3"/>
<rect x="24" y="16" width="252" height="40" rx="20" fill="url(#shine)"/></svg>`;

const draw = (name: string, svg: string) =>
  sharp(Buffer.from(svg))
    .resize(WIDTH, HEIGHT)
    .png({ palette: true, quality: 90 })
    .toFile(`${OUT}${name}.png`);

await draw('pill_bubble_self', bubble('#7C58F2', '#5D36DC'));
await draw('pill_bubble_member', bubble('#915ACB', '#7440BC'));
