import { parseSkillSchedule, scheduleLabel } from './skillTimes';

test.each([
  ['每天 7:30 和 21:00 各一次', '07:30 21:00'],
  ['早晚各一次', '07:30 21:30'],
  ['早上、中午、晚上', '07:30 12:30'],
  ['21:00、7:00、12:00', '07:00 21:00'],
  ['每天', '09:00'],
  ['每天早上 8：05，再说一次 08 : 05', '08:05'],
  ['每天晚上 9:30', '21:30'],
  ['下午3:00，晚上 12:10', '12:10 15:00'],
  ['24:00 和 7:60 都不是时间，8:5 也不是', ''],
  ['123:45 与 7:305', '07:30 23:45'],
  ['帮我查天气', ''],
])('“%s” reminds at %s', (trigger_text, times) => {
  expect(parseSkillSchedule({ trigger_text }).map(scheduleLabel).join(' ')).toBe(times);
});
