import { PREF_DEFAULTS, type UserPrefs } from '@/core/preferences/userPrefs';

import { calendarLineOf, momentLineOf, type HomeNow } from './calendarLine';

const DAY = { year: '丙午年', date: '七月初六', extra: '', festival: '' };
const FEAST = { ...DAY, festival: '七夕' };
const now = (parts: object): HomeNow => ({
  lunar: { text: '农历七月初六' },
  calendars: Object.fromEntries(['lunar', 'gregorian', 'wuyun'].map((key) => [key, { text: '', parts }])),
});

test.each<[string, Partial<UserPrefs>, object]>([
  ['七月初六', {}, DAY],
  ['七夕', {}, FEAST],
  ['七月初六·七夕', { calendarFestival: 'withDate' }, FEAST],
  ['丙午年 七月初六·七夕', { calendarFestival: 'withDate', calendarDetail: 'full' }, FEAST],
  [
    '2026年8月18日 周二',
    { calendar: 'gregorian', calendarDetail: 'full' },
    { year: '2026年', date: '8月18日', extra: '周二' },
  ],
  ['七月初六', { calendar: 'wuyun', calendarFestival: 'withDate' }, { ...FEAST, extra: '太阴湿土' }],
  [
    '丙午年 · 七月初六（太阴湿土）',
    { calendar: 'wuyun', calendarDetail: 'full' },
    { ...DAY, extra: '太阴湿土' },
  ],
  ['农历七月初六', { calendar: 'ganzhi' }, DAY],
])('the calendar reads %s', (line, prefs, parts) => {
  expect(calendarLineOf(now(parts), { ...PREF_DEFAULTS, ...prefs })).toBe(line);
});

test('place and weather stand before the calendar', () => {
  const weather = { text: '多云', temperature: 26 };
  const line = (language: string) =>
    momentLineOf(
      { ...now(DAY), weather, weatherCity: 'Hangzhou', weatherCityZh: '杭州' },
      { prefs: PREF_DEFAULTS, language, t: (text) => text },
    );
  expect([line('zh-TW'), line('fr-FR')]).toEqual(['杭州 多云26° 七月初六', 'Hangzhou 多云 26° 七月初六']);
});
