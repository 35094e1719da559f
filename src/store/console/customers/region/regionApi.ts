import { callServer, ServerError } from '@/core/requests/callServer';

export interface Region {
  name: string;
  /** The letter under which it is listed. */
  initial: string;
}

const PROVINCES = 'regions/china/provinces';

/** Divisions do not change while the app runs. */
const known = new Map<string, Region[]>();

export const fetchProvinces = (): Promise<Region[]> => fetchRegions(PROVINCES, '地区列表为空，请稍后重试。');

export const fetchCities = (province: string): Promise<Region[]> =>
  fetchRegions(`${PROVINCES}/${encodeURIComponent(province)}/cities`, '该省没有返回城市列表，可直接手填。');

async function fetchRegions(path: string, reasonIfEmpty: string): Promise<Region[]> {
  const regions = known.get(path) ?? readRegions(await ask(path));
  if (!regions.length) throw new ServerError(200, { reason: reasonIfEmpty });
  known.set(path, regions);
  return regions;
}

async function ask(path: string): Promise<unknown> {
  try {
    return await callServer(path, { timeoutMs: 6000 });
  } catch (error) {
    const status = error instanceof ServerError ? error.status : 0;
    const isAnswered = status !== 0 && status !== 200;
    const reason = isAnswered
      ? `地区列表加载失败（${status}）`
      : '连不上地区服务，请检查网络，或直接在输入框里填写。';
    throw new ServerError(status, { reason, cause: error });
  }
}

function readRegions(data: unknown): Region[] {
  if (!Array.isArray(data)) return [];
  return data.filter((region) => region?.name).map(({ name, initial = '#' }) => ({ name, initial }));
}

/** One text for a province and a city of it; a municipality is its own city. */
export function composeRegion(province: string, city = ''): string {
  return [province, city === province || city === '市辖区' ? '' : city].filter(Boolean).join(' ');
}
