import { DatabaseSync } from 'node:sqlite';
import type { Profile } from '../archive/profile';
import { openRecords } from '../core/records';
import { tenGodOf } from './birthPattern';
import { luckOf } from './dayLuck';
import { sunTimeNote } from './luckCycles';

test('a day holds the same for somebody from morning to night, and the year of the movements begins late', () => {
  const own = openRecords(new DatabaseSync(':memory:')).of('ann');
  own.one<Profile>('profile').write({ birth_time: '公历 1990年06月21日 08时30分' });
  const on = (month: number, day: number, hour: number) => luckOf(own, new Date(2026, month - 1, day, hour));
  expect(on(3, 9, 22)).toEqual(on(3, 9, 7));
  expect([on(1, 19, 12), on(1, 20, 12)].map(({ wuyun }) => wuyun.yearGanzhi)).toEqual(['乙巳', '丙午']);
  expect(on(2, 4, 12)).toMatchObject({ isJieqiToday: true, jieqi: { name: '立春', next: { name: '雨水' } } });
});

test('without a birth the day is neither good nor bad for somebody, and asks for it', () => {
  const own = openRecords(new DatabaseSync(':memory:')).of('new');
  expect(luckOf(own, new Date(2026, 11, 24, 12))).toMatchObject({
    ganzhiDate: '丙午年 庚子月 壬申日',
    needsBirth: true,
    luck: { level: '平' },
  });
});

test('stems stand to a day master by element and polarity', () => {
  expect([...'甲乙丙丁戊己庚辛壬癸'].map((stem) => tenGodOf('甲', stem)).join(' ')).toBe(
    '比肩 劫财 食神 伤官 偏财 正财 七杀 正官 偏印 正印',
  );
  expect(tenGodOf('丁', '庚')).toBe('正财');
});

test('far in the west the sun is behind the clock', () => {
  const note = sunTimeNote(new Date(1990, 5, 21, 8, 30), '新疆维吾尔自治区 乌鲁木齐市');
  expect(note).toContain('已在卯时');
});
