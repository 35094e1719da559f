import { CULTIVATION_SETTINGS_DEFAULTS } from '../cultivationSettings';
import { detectPlanIntent } from '../plan/planIntent';

import { requestText, type AiBarBasis } from './requestText';

const asIs = (text: string) => text;
const written = (words: string, bases: readonly AiBarBasis[] = []) => requestText({ words, bases }, asIs);

test.each<[string, AiBarBasis[], boolean]>([
  ['帮我安排今天的空闲时间', [], true],
  ['最近睡眠不太好，怎么调理', [], false],
  ['最近睡眠不太好，怎么调理', ['shichen'], true],
  ['', ['inquiry', 'shichen'], true],
  ['最近睡眠不太好，怎么调理', ['inquiry', 'shichen'], false],
  ['', ['inquiry', 'shichen', 'schedule'], false],
])('"%s" with the bases %j asks for a plan: %s', (words, bases, isPlan) =>
  expect(detectPlanIntent(written(words, bases)).hit).toBe(isPlan),
);

test('the hours of a request stand between its bases and its words', () => {
  const schedule = CULTIVATION_SETTINGS_DEFAULTS;
  expect(requestText({ words: ' 早点睡 ', bases: [], schedule }, asIs)).toBe(
    '【时间安排】职业：标准坐班，工作时间09:00-18:00，空闲时段：晚间\n早点睡',
  );
  const free = { ...schedule, freeSlots: [], freeRanges: [{ start: '12:00', end: '13:30' }] };
  expect(requestText({ words: '', bases: [], schedule: free }, asIs)).toMatch(/：12:00-13:30$/);
  expect(written('  ')).toBe('');
});
