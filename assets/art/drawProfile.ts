/** Draws what the service shows behind the user's own page, and the spirit on it: node assets/art/drawProfile.ts */
import sharp from 'sharp';

const OUT = `${import.meta.dirname}/../../server/pictures/`;
const [WIDTH, HEIGHT] = [1080, 2340];

/** A ridge in the mist: its peaks are the same with every run. */
function ridge(y: number, height: number, turns: number, paint: string): string {
  const heightAt = (x: number) =>
    height *
    (0.5 * Math.sin((x / WIDTH) * turns) +
      0.3 * Math.sin((x / WIDTH) * turns * 2.3 + turns) +
      0.14 * Math.sin((x / WIDTH) * turns * 5.1));
  const line = Array.from({ length: 55 }, (_, i) => `${i * 20} ${(y - heightAt(i * 20)).toFixed(1)}`);
  return `<path d="M0 ${HEIGHT}L${line.join('L')}L${WIDTH} ${HEIGHT}Z" fill="url(#${paint})"/><path d="M${line.join('L')}" fill="none" stroke="#D9BE86" stroke-opacity=".5" stroke-width="1.6"/>`;
}

const mist = (id: string, near: string, far: string) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="620" x2="0" y2="1700"><stop offset="0" stop-color="${near}"/><stop offset="1" stop-color="${far}" stop-opacity="0.1"/></linearGradient>`;

const GROUND = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}"><defs>
<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#D5C8FA"/><stop offset=".22" stop-color="#E9E1FD"/><stop offset=".42" stop-color="#FFF6E8"/><stop offset=".7" stop-color="#F2EDFF"/><stop offset="1" stop-color="#F5F3FF"/></linearGradient>
<radialGradient id="glow"><stop offset="0" stop-color="#FFFDF4"/><stop offset=".35" stop-color="#FFF1CF" stop-opacity=".8"/><stop offset="1" stop-color="#FFE9BE" stop-opacity="0"/></radialGradient>
${mist('far', '#C9BCF2', '#EDE7FF')}${mist('middle', '#AE9CEA', '#E4DBFC')}${mist('near', '#8F7ADD', '#DCD0FA')}
</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
<circle cx="540" cy="470" r="520" fill="url(#glow)"/>
${ridge(900, 130, 7, 'far')}${ridge(1010, 110, 10, 'middle')}${ridge(1130, 90, 6, 'near')}</svg>`;

await sharp(Buffer.from(GROUND)).jpeg({ quality: 82, mozjpeg: true }).toFile(`${OUT}zhenwo-bg.jpg`);
await sharp(`${import.meta.dirname}/../avatars3d/derudaz.webp`)
  .resize({ width: 540 })
  .png({ palette: true, quality: 90 })
  .toFile(`${OUT}avatar-spirit.png`);
