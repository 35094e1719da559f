import { composeRegion, fetchCities, fetchProvinces } from './regionApi';

jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));

const fetch = jest.fn();
const replies = (status: number, data: unknown) =>
  fetch.mockResolvedValueOnce(new Response(JSON.stringify({ code: 0, data }), { status }));

beforeEach(() => {
  globalThis.fetch = fetch.mockReset();
});

test('a list is asked for until it has come, and then no more', async () => {
  replies(404, null);
  await expect(fetchProvinces()).rejects.toThrow('地区列表加载失败（404）');
  replies(200, []);
  await expect(fetchProvinces()).rejects.toThrow('地区列表为空，请稍后重试。');
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  await expect(fetchCities('浙江省')).rejects.toThrow('连不上地区服务');

  replies(200, [{ name: '浙江省', initial: 'Z' }, { initial: 'X' }, null]);
  expect(await fetchProvinces()).toEqual([{ name: '浙江省', initial: 'Z' }]);
  expect(await fetchProvinces()).toHaveLength(1);
  expect(fetch).toHaveBeenCalledTimes(4);
});

test('a municipality is its own city', () => {
  expect(composeRegion('浙江省', '杭州市')).toBe('浙江省 杭州市');
  expect(['市辖区', '北京市', undefined].map((city) => composeRegion('北京市', city))).toEqual(
    Array(3).fill('北京市'),
  );
});
