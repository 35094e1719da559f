import { setRuntimeLanguage } from './runtimeLanguage';
import { inReadersClock } from './timeOfDay';

test.each([
  ['en-US', '12:05 AM', 'Bedtime 9:40 PM', '5:00-9:00 AM', '11:00 PM-1:00 AM'],
  ['ko-KR', '오전 12:05', 'Bedtime 오후 9:40', '오전 5:00-9:00', '오후 11:00-오전 1:00'],
  ['zh-TW', '上午12:05', 'Bedtime 下午9:40', '上午5:00-9:00', '下午11:00-上午1:00'],
  ['de-DE', '00:05', 'Bedtime 21:40', '05:00-09:00', '23:00-01:00'],
])('times of day are those of %s', (language, ...read) => {
  setRuntimeLanguage(language);
  expect(['00:05', 'Bedtime 21:40', '05:00-09:00', '23:00-01:00'].map(inReadersClock)).toEqual(read);
});
