/*
 * Checks that a spoken task splits into what is to be done and when, in Chinese and in English.
 */
import { matterOf, timesOf, withClockTimes } from './spokenTask';

test.each([
  ['每天早晚提醒我喝安神茶', '喝安神茶', '07:30 21:30'],
  ['每天晚上九点半提醒我泡脚', '泡脚', '21:30'],
  ['下午三点一刻叫我起来走走', '起来走走', '15:15'],
  ['每天晚上 9:30 提醒我吃药', '吃药', '21:30'],
  ['中午十二点吃饭，晚上12点睡觉', '吃饭，睡觉', '00:00 12:00'],
  ['每天提醒我早一点睡，多喝两点水', '早一点睡，多喝两点水', '07:30'],
  ['Remind me to drink tea every morning and evening', 'Drink tea', '07:30 21:30'],
  ['Remind me to stretch every day at 9 pm', 'Stretch', '21:00'],
])('“%s” is about “%s”, at %s', (spoken, matter, times) => {
  // Both functions get the text after withClockTimes, and the times are expected in clock order:
  // midnight stands before noon.
  const task = withClockTimes(spoken);
  expect([matterOf(task), timesOf(task).join(' ')]).toEqual([matter, times]);
});
