import { buildLiuchiModel, buildWuyunModel, isInHarmony } from './movementsAndQi';

const on = (month: number, day: number) => new Date(2026, month - 1, day);
const notes = (movements: { note: string }[]) => movements.map(({ note }) => note).join(' ');

test.each([
  ['戊申', '火运太过', '少角 太徵 少宫 太商 少羽', '太徵 少宫 太商 少羽 太角'],
  ['乙丑', '金运不及', '太角 少徵 太宫 少商 太羽', '少商 太羽 少角 太徵 少宫'],
  ['', '土运太过', '太角 少徵 太宫 少商 太羽', '太宫 少商 太羽 少角 太徵'],
])('the movements of %s: %s', (year, movement, hosts, guests) => {
  const { suiYunText, zhuYun, keYun } = buildWuyunModel(year, on(6, 1));
  expect([suiYunText, notes(zhuYun), notes(keYun)]).toEqual([movement, hosts, guests]);
});

test('the third guest rules the heaven, the sixth the earth', () => {
  const { siTian, zaiQuan, steps } = buildLiuchiModel('甲子', on(6, 1));
  expect(steps.map(({ keQi }) => keQi).join(' ')).toBe(
    '太阳寒水 厥阴风木 少阴君火 太阴湿土 少阳相火 阳明燥金',
  );
  expect([siTian, zaiQuan]).toEqual([steps[2].keQi, steps[5].keQi]);
  // Fire over metal.
  expect(steps.map(isInHarmony)).toEqual([true, true, true, true, false, true]);
});

test.each([
  [on(1, 19), 4, 5],
  [on(1, 20), 0, 0],
  [on(3, 20), 0, 0],
  [on(4, 1), 0, 1],
  [on(4, 2), 1, 1],
  [on(8, 29), 2, 3],
  [on(8, 30), 3, 3],
  [on(11, 21), 4, 4],
  [on(11, 22), 4, 5],
])('%s lies in its movement and step', (date, movement, step) => {
  expect(buildWuyunModel('甲子', date).currentYun).toBe(movement);
  expect(buildLiuchiModel('甲子', date).currentQi).toBe(step);
});
