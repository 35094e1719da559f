import { CHINA } from './china';

/** Provinces, cities and counties, each with the names that lead there and the city where it lies. */
const PLACES = [
  ...CHINA.map(({ name, cities }) => ({ path: [name], city: cities[0] })),
  ...CHINA.flatMap(({ name, cities }) => cities.map((city) => ({ path: [name, city.name], city }))),
  ...CHINA.flatMap(({ name, cities }) =>
    cities.flatMap((city) => city.counties.map((county) => ({ path: [name, city.name, county.name], city }))),
  ),
];

/** Finds "浙江省 杭州市" as well as "杭州"; of several the largest. */
export function placeNamed(text: string) {
  const found = findPlace(text.split(/\s+/).filter(Boolean));
  if (!found) return undefined;
  const { latitude, longitude, elevation } = found.city;
  const [province] = found.path;
  return { name: found.path.at(-1), latitude, longitude, elevation, admin1: province, country: '中国' };
}

/** The levels of the place that all these names belong to. */
export function levelsOf(names: string[]) {
  const [province, city, district] = findPlace(names)?.path ?? [];
  // The municipalities are listed by the part that holds their districts.
  return { province, city: city && /市辖区|^县$/.test(city) ? province : city, district };
}

const findPlace = (words: string[]) =>
  words.length
    ? PLACES.find(({ path }) => words.every((word) => path.some((name) => name.startsWith(word))))
    : undefined;
