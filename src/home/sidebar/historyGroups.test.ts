import { buildHistoryGroups } from './historyGroups';

const NOW = new Date(2026, 2, 20, 15, 0);
const at = (day: number, hours: number, minutes = 0, seconds = 0) =>
  new Date(2026, 2, day, hours, minutes, seconds).toISOString();

test('conversations are grouped by age, only the first of a group names it', () => {
  const rows = buildHistoryGroups(
    [
      { id: 'future', title: '', updated_at: at(21, 8) },
      { id: 'midnight', title: null, updated_at: at(20, 0) },
      { id: 'last night', updated_at: at(19, 23, 59) },
      { id: 'one day', updated_at: at(19, 0) },
      { id: 'a moment more', updated_at: at(18, 23, 59, 59) },
      { id: 'seven days', updated_at: at(13, 0) },
      { id: 'eight days', updated_at: at(12, 9, 5) },
      { id: 'thirty days', updated_at: at(-10, 0) },
      { id: 'too old', updated_at: at(-11, 23, 59, 59) },
      { id: 'damaged', updated_at: '' },
      null as never,
    ],
    NOW,
  );
  expect(rows.map(({ convId, date, time, subDate }) => [convId, date, time || subDate])).toEqual([
    ['future', '今天', '08:00'],
    ['midnight', '', '00:00'],
    ['last night', '昨天', '23:59'],
    ['one day', '', '00:00'],
    ['a moment more', '最近7天', '周三'],
    ['seven days', '', '周五'],
    ['eight days', '最近30天', '3月12日'],
    ['thirty days', '', '2月18日'],
  ]);
});

test("the app's own requests are no history", () => {
  const titles = [
    '当前时辰:午时',
    '我的体质：气虚',
    '当前时辰怎么看',
    ' [ "早安"',
    '[早安]',
    '诗，只给两行纯文字',
  ];
  const rows = buildHistoryGroups(
    titles.map((title, index) => ({ id: String(index), title, updated_at: at(20, 9) })),
    NOW,
  );
  expect(rows.map(({ title }) => title)).toEqual(['当前时辰怎么看', '[早安]']);
});
