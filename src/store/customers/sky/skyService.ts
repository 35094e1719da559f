import { API } from '@/core/config/deployment';
import { exchange } from '@/core/requests/exchange';

/** Where "/v1/forecast" and "/v1/search" are asked. Our own service answers them too. */
const WEATHER_HOST = process.env.EXPO_PUBLIC_WEATHER_HOST || `${API}/weather`;
/** The public service keeps places on a host of their own. */
const GEOCODING_HOST = process.env.EXPO_PUBLIC_GEOCODING_HOST || WEATHER_HOST;

const TIMEOUT_MS = 6000;

export interface SkyNow {
  /** Whole degrees Celsius. */
  temp: number;
  text: string;
  /** Relative, in whole percent. */
  humidity: number | null;
  source: 'live';
  /** Only from sources that know them. */
  aqi?: number;
  wind?: string;
}

/** A place as a report describes it. */
export interface GeoClimate {
  place: string;
  lat: number;
  lon: number;
  /** Metres. */
  elevation: number;
  region: string;
  climate: string;
  waterSoil: string;
}

/** The weather codes of the WMO. */
const WEATHER_TEXTS: Record<number, string> = {
  0: '晴',
  1: '晴间多云',
  2: '多云',
  3: '阴',
  45: '雾',
  48: '雾凇',
  51: '细雨',
  53: '小雨',
  55: '密雨',
  61: '小雨',
  63: '中雨',
  65: '大雨',
  71: '小雪',
  73: '中雪',
  75: '大雪',
  80: '阵雨',
  81: '强阵雨',
  82: '暴雨',
  95: '雷阵雨',
  96: '雷雨冰雹',
  99: '强雷暴',
};

/** The weather of this moment at a position, or null when nobody can tell. */
export async function fetchSky(latitude: number, longitude: number): Promise<SkyNow | null> {
  const reply = await ask<{ current?: Record<string, unknown> }>(`${WEATHER_HOST}/v1/forecast`, {
    latitude: latitude.toFixed(3),
    longitude: longitude.toFixed(3),
    current: 'temperature_2m,relative_humidity_2m,weather_code',
    timezone: 'auto',
  });
  const {
    temperature_2m: temperature,
    relative_humidity_2m: humidity,
    weather_code = 0,
  } = reply?.current ?? {};
  if (typeof temperature !== 'number') return null;
  return {
    temp: Math.round(temperature),
    text: WEATHER_TEXTS[weather_code as number] ?? '天时无常',
    humidity: typeof humidity === 'number' ? Math.round(humidity) : null,
    source: 'live',
  };
}

/** Looks a place up by its name; null when it is not found. */
export async function fetchGeo(placeName: string): Promise<GeoClimate | null> {
  const name = placeName.trim();
  if (!name) return null;
  const reply = await ask<{ results?: Record<string, unknown>[] }>(`${GEOCODING_HOST}/v1/search`, {
    name,
    count: '1',
    language: 'zh',
    format: 'json',
  });
  const found = reply?.results?.[0];
  if (!found) return null;
  const [lat, lon, elevation] = [found.latitude, found.longitude, found.elevation].map(
    (value) => Number(value) || 0,
  );
  return {
    place: String(found.name || name),
    lat,
    lon,
    elevation,
    region: [found.admin1, found.country].filter(Boolean).join(' · '),
    climate: climateAt(Math.abs(lat)),
    waterSoil: waterSoilAt(Math.abs(lat), elevation),
  };
}

/** Live weather and places are an extra: without them the screens show something else, and no error. */
async function ask<T>(url: string, query: Record<string, string>): Promise<T | null> {
  try {
    const { ok, json } = await exchange(`${url}?${new URLSearchParams(query)}`, { timeoutMs: TIMEOUT_MS });
    return ok ? ((json as T | undefined) ?? null) : null;
  } catch {
    return null;
  }
}

function climateAt(latitude: number): string {
  if (latitude < 23.5) return '热带·亚热带湿热';
  if (latitude < 31) return '亚热带湿润';
  if (latitude < 38) return '暖温带季风';
  if (latitude < 45) return '中温带';
  return '寒温带';
}

function waterSoilAt(latitude: number, elevation: number): string {
  if (elevation > 2000) return '高海拔干燥，水性偏硬';
  if (elevation > 800) return '山地，水偏硬、昼夜温差大';
  if (latitude < 25) return '水偏软，湿气偏重';
  return '平原，水土平和';
}
