import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Region = { name: string; initial: string };

export type City = Region & {
  latitude: number;
  longitude: number;
  /** Metres. */
  elevation: number;
  counties: Region[];
};

export type Province = Region & { cities: City[] };

/**
 * The divisions of China at the end of 2024, in their official order. Each name in the file has the letter
 * under which it is listed before it; a line without numbers is a province, and its cities follow.
 */
export const CHINA = readChina();

function readChina(): Province[] {
  const provinces: Province[] = [];
  for (const line of readFileSync(join(import.meta.dirname, 'china.txt'), 'utf8')
    .trim()
    .split('\n')) {
    const [name, latitude, longitude, elevation, counties] = line.split('\t');
    if (!latitude) provinces.push({ ...region(name), cities: [] });
    else {
      provinces.at(-1)!.cities.push({
        ...region(name),
        latitude: Number(latitude),
        longitude: Number(longitude),
        elevation: Number(elevation),
        counties: counties ? counties.split(' ').map(region) : [],
      });
    }
  }
  return provinces;
}

function region(entry: string): Region {
  return { initial: entry[0], name: entry.slice(1) };
}
