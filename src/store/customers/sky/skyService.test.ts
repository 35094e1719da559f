import { fetchGeo, fetchSky } from './skyService';

const fetch = jest.fn();
const replies = (body: object, status = 200) =>
  fetch.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));

beforeEach(() => {
  globalThis.fetch = fetch.mockReset();
});

test('the weather is told in words, or not at all', async () => {
  replies({ current: { temperature_2m: 20.6, relative_humidity_2m: 41.2, weather_code: 61 } });
  expect(await fetchSky(30.25, 120.15)).toEqual({ temp: 21, text: '小雨', humidity: 41, source: 'live' });
  replies({ current: { temperature_2m: -0.4, weather_code: 56 } });
  expect(await fetchSky(30.25, 120.15)).toMatchObject({ text: '天时无常', humidity: null });
  replies({ current: { temperature_2m: '20' } });
  expect(await fetchSky(30.25, 120.15)).toBeNull();
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  expect(await fetchSky(30.25, 120.15)).toBeNull();
});

test.each([
  [22, 100, '热带·亚热带湿热', '水偏软，湿气偏重'],
  [30, 500, '亚热带湿润', '平原，水土平和'],
  [-40, 801, '中温带', '山地，水偏硬、昼夜温差大'],
  [22, 2500, '热带·亚热带湿热', '高海拔干燥，水性偏硬'],
])('latitude %d at %d m', async (latitude, elevation, climate, waterSoil) => {
  replies({ results: [{ latitude, elevation, admin1: '', country: '中国' }] });
  expect(await fetchGeo(' 某地 ')).toMatchObject({
    place: '某地',
    region: '中国',
    climate,
    waterSoil,
    lon: 0,
  });
});

test('a place without a name is not looked up', async () => {
  expect(await fetchGeo(' ')).toBeNull();
  expect(fetch).not.toHaveBeenCalled();
});
