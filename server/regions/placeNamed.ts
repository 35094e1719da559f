import { CHINA } from './china';
import { cityAt } from './nearestCity';

/** Provinces, cities and counties, each with the names that lead there and the city where it lies. */
const PLACES = [
  ...CHINA.map(({ name, cities }) => ({ path: [name], city: cities[0] })),
  ...CHINA.flatMap(({ name, cities }) => cities.map((city) => ({ path: [name, city.name], city }))),
  ...CHINA.flatMap(({ name, cities }) =>
    cities.flatMap((city) => city.counties.map((county) => ({ path: [name, city.name, county.name], city }))),
  ),
];

/** A place of somebody's own naming, with where it lies: "老家（东经116°23′，北纬39°54′）". */
const OWN_PLACE = /^(.+)（([东西])经(\d+)°(\d+)′，([南北])纬(\d+)°(\d+)′）$/;

/** Finds "浙江省 杭州市" as well as "杭州"; of several the largest. */
export function placeNamed(text: string) {
  const own = OWN_PLACE.exec(text.trim());
  if (own) return ownPlace(own);
  const found = findPlace(text.split(/\s+/));
  if (!found) return undefined;
  const { latitude, longitude, elevation } = found.city;
  const [province] = found.path;
  return { name: found.path.at(-1), latitude, longitude, elevation, admin1: province, country: '中国' };
}

function ownPlace([, name, eastWest, ...rest]: RegExpExecArray) {
  const [degreesEast, minutesEast, northSouth, degreesNorth, minutesNorth] = rest;
  const longitude = (Number(degreesEast) + Number(minutesEast) / 60) * (eastWest === '西' ? -1 : 1);
  const latitude = (Number(degreesNorth) + Number(minutesNorth) / 60) * (northSouth === '南' ? -1 : 1);
  // The form that asks for it lets any number pass.
  if (Math.abs(latitude) > 90) return undefined;
  const city = cityAt({ latitude, longitude });
  return {
    name,
    latitude,
    longitude,
    elevation: city?.elevation ?? 0,
    admin1: city?.province ?? '',
    country: city ? '中国' : '',
  };
}

/** The levels of the place that all these names belong to. */
export function levelsOf(names: string[]) {
  const [province, city, district] = findPlace(names)?.path ?? [];
  // The municipalities are listed by the part that holds their districts.
  return { province, city: city && /市辖区|^县$/.test(city) ? province : city, district };
}

function findPlace(names: string[]) {
  // Every name begins with an empty one.
  const words = names.filter(Boolean);
  if (!words.length) return undefined;
  return PLACES.find(({ path }) => words.every((word) => path.some((name) => name.startsWith(word))));
}
