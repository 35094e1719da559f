import { composeValue } from '@/profile/region/composeValue';
import { COUNTRIES, divisionsIn } from './abroad';
import { CHINA } from './china';

const MOST_HITS = 50;

/** Every place that can be picked, the larger ones first. */
const PATHS: string[][] = [
  ...CHINA.map(({ name }) => [name]),
  ...CHINA.flatMap((province) => province.cities.map((city) => [province.name, city.name])),
  ...COUNTRIES.map(({ name }) => [name]),
  ...COUNTRIES.flatMap(({ name }) => divisionsIn(name).map((division) => [name, division.name])),
  ...CHINA.flatMap((province) =>
    province.cities.flatMap((city) => city.counties.map(({ name }) => [province.name, city.name, name])),
  ),
].filter((path) => path.at(-1) !== '市辖区');

/** Finds "西湖" and "杭州 西湖" alike: each word somewhere on the way to the place, the last one in its own name. */
export function searchPlaces(text: string) {
  const words = text.split(/\s+/).filter(Boolean);
  const last = words.at(-1);
  if (!last) return [];
  const hits = PATHS.filter(
    (path) => path.at(-1)!.includes(last) && words.every((word) => path.some((name) => name.includes(word))),
  );
  const startsSo = (path: string[]) => path.at(-1)!.startsWith(last);
  return [...hits.filter(startsSo), ...hits.filter((path) => !startsSo(path))]
    .slice(0, MOST_HITS)
    .map((path) => ({
      name: path.at(-1)!,
      path: composeValue(...path.slice(0, -1)),
      value: composeValue(...path),
    }));
}
