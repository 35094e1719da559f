/**
 * Cuts the solid icons down to those that points and check-ups show, here and on the service, and lists their places.
 * node assets/art/cutIcons.ts, with Debian's package fonttools
 */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

const PROJECT = `${import.meta.dirname}/../..`;
const SET = `${PROJECT}/node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons`;
const read = (name: string) => JSON.parse(readFileSync(`${SET}/glyphmaps/${name}.json`, 'utf8'));
const places: Record<string, number> = read('FontAwesome6Free');
const solid = new Set<string>(read('FontAwesome6Free_meta').solid);

const code = ['src/points', 'src/checkup', 'server/points', 'server/archive', 'server/api'].flatMap(
  (folder) =>
    readdirSync(`${PROJECT}/${folder}`, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file))
      .map((file) => readFileSync(`${PROJECT}/${folder}/${file}`, 'utf8')),
);
const words = code
  .flatMap((text) => [...text.matchAll(/['"]([a-z][a-z0-9-]+)['"]/g)])
  .map(([, word]) => word);
const shown = [...new Set(words)].filter((word) => solid.has(word)).sort();

writeFileSync(
  `${PROJECT}/src/core/screen/marks/solidIcons.json`,
  `${JSON.stringify(Object.fromEntries(shown.map((name) => [name, places[name]])), null, 2)}\n`,
);
execFileSync('pyftsubset', [
  `${SET}/Fonts/FontAwesome6_Solid.ttf`,
  `--unicodes=${shown.map((name) => places[name].toString(16)).join()}`,
  '--layout-features=',
  '--no-hinting',
  `--output-file=${PROJECT}/assets/fonts/solidIcons.ttf`,
]);
