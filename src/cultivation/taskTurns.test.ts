import { isItsTurn, timesAWeek, turnsFor } from './taskTurns';

test.each([
  ['温软易化，每周 3 次', 3],
  ['每周 3–4 次，经期量多时暂停', 3],
  ['快走 40 分钟，每周五天', 5],
  ['每週兩次', 2],
  ['Warm, in small portions, three times a week', 3],
  ['2-3 times a week', 2],
  ['辛辣煎炸每周不超过 1 次', undefined],
  ['每日 8 次', undefined],
])('%s: %s', (text, times) => expect(timesAWeek(text)).toBe(times));

/** How many of these tasks stand on each day of the four weeks after they were added. */
function counted(often: readonly string[], name = '粥'): number[] {
  const tasks = often.map((one) => ({ name, often: one }));
  const added = new Date(2026, 2, 3, 21);
  return Array.from({ length: 28 }, (_, days) => {
    const day = new Date(2026, 2, 3 + days, 7);
    return turnsFor(tasks).filter((turns) => !turns || isItsTurn(turns, { added, day })).length;
  });
}

test('a task for some days of the week begins today, and a whole report comes a few tasks a day', () => {
  expect(counted(['每周 3 次']).slice(0, 8)).toEqual([1, 0, 1, 0, 1, 0, 0, 1]);
  expect(new Set(counted(['早睡', '泡脚']))).toEqual(new Set([2]));
  expect(new Set(counted(Array(7).fill(''), '每日静坐'))).toEqual(new Set([7]));
  const report = Array.from({ length: 20 }, (_, index) => (index % 4 ? '每日' : '每周 3 次'));
  expect(Math.min(...counted(report))).toBeGreaterThan(2);
  expect(Math.max(...counted(report))).toBeLessThan(8);
});
