import { buildLiuchiModel, buildWuyunModel, yearGanzhiOf } from './movementsAndQi';

const on = (month: number, day: number) => new Date(2026, month - 1, day);

test('a year is reckoned from its stem and branch', () => {
  const { suiYunText, zhuYun, keYun } = buildWuyunModel('甲子', on(6, 1));
  const { siTian, zaiQuan, steps } = buildLiuchiModel('甲子', on(6, 1));
  expect([suiYunText, zhuYun.join(' '), keYun.map(({ note }) => note).join(' ')]).toEqual([
    '土运太过',
    '太角 少徵 太宫 少商 太羽',
    '太宫 少商 太羽 少角 太徵',
  ]);
  expect([siTian, zaiQuan]).toEqual(['少阴君火', '阳明燥金']);
  expect(steps.map(({ keQi }) => keQi)).toEqual([
    '太阳寒水',
    '厥阴风木',
    '少阴君火',
    '太阴湿土',
    '少阳相火',
    '阳明燥金',
  ]);
  expect(steps.map(({ agree }) => agree)).toEqual([true, true, true, true, false, true]);
  expect(buildWuyunModel('乙丑', on(6, 1)).suiYunText).toBe('金运不及');
});

test.each([
  [on(1, 10), 4, 5],
  [on(1, 20), 0, 0],
  [on(3, 20), 0, 0],
  [on(3, 21), 0, 1],
  [on(8, 29), 2, 3],
  [on(8, 30), 3, 3],
])('%s lies in its movement and step', (date, movement, step) => {
  expect(buildWuyunModel('甲子', date).currentYun).toBe(movement);
  expect(buildLiuchiModel('甲子', date).currentQi).toBe(step);
});

test('the year changes on 4 February', () => {
  expect([new Date(2024, 1, 3), new Date(2024, 1, 4)].map(yearGanzhiOf)).toEqual(['癸卯', '甲辰']);
});
