/**
 * Cuts the serif of titles and posters down to the characters in common use and those of our own texts.
 * node assets/art/cutFont.ts, with Debian's packages fonts-noto-cjk and fonttools
 */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';

const PROJECT = `${import.meta.dirname}/../..`;
const [WHOLE = '/usr/share/fonts/opentype/noto/NotoSerifCJK-Bold.ttc'] = process.argv.slice(2);
/** The file holds one font a region; this is the one of simplified Chinese. */
const SIMPLIFIED = 2;

/** The first level of the national character set: 3755 characters in 40 rows of 94. */
const common = new TextDecoder('gb2312').decode(
  Uint8Array.from({ length: 40 * 94 * 2 }, (_, i) => {
    const place = i >> 1;
    return i % 2 ? 0xa1 + (place % 94) : 0xb0 + Math.floor(place / 94);
  }),
);
const latin = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const folder = `${PROJECT}/server/archive/temperaments`;
const ours = [
  `${PROJECT}/src/persona/avatarNames.ts`,
  `${PROJECT}/src/almanac/constitutions25.ts`,
  ...readdirSync(folder).map((name) => `${folder}/${name}`),
].map((path) => readFileSync(path, 'utf8'));
const characters = new Set(
  [...common, ...latin, '·「」『』《》“”‘’—…、。，：；！？（）', ...ours.join('')].join(''),
);

execFileSync('pyftsubset', [
  WHOLE,
  `--font-number=${SIMPLIFIED}`,
  `--text=${[...characters].filter((one) => one >= ' ' && one !== '\uFFFD').join('')}`,
  '--layout-features=',
  '--no-hinting',
  '--desubroutinize',
  `--output-file=${PROJECT}/assets/fonts/SourceHanSerifSC-Bold.otf`,
]);
