import { NINE_TYPES } from '@/almanac/nineTypes';
import { VARIED_VISITS } from '@/store/report/fixtures/variedVisits';
import { buildReportDoc } from '@/store/report/model/buildReportDoc';
import type { ReportDocInput } from '@/store/report/model/reportDoc';
import { docToSummary } from '@/store/report/model/summary';
import { healthChecksOf } from '../archive/healthChecks';
import { judgedConstitution } from '../archive/inquiries';
import { forgottenRecords } from '../core/records';
import { CARE } from '../inquiry/care';
import { factsOf } from '../reports/reportFacts';
import { planOfReport } from './planOfReport';
import { readWish } from './planWish';

/** What a phone makes of a report, after its owner has told it `more`. */
function weekOf(visit: ReportDocInput, more = '') {
  const own = forgottenRecords();
  const { practices = [], ...facts } = factsOf(docToSummary(buildReportDoc(visit), 0))!;
  const kept = { title: '', source: 'institution', ...facts, isOfOther: false };
  healthChecksOf(own).put({ ...kept, health: [kept.health, more].filter(Boolean).join('；') });
  const schedule = { freeSlots: [], freeRanges: [] };
  const wish = readWish(
    { own },
    {
      ...{ instruction: '7天的调养计划', days: 7, basis: 'inquiry' },
      schedule,
      now: new Date(),
      readsChinese: true,
    },
  );
  return { own, practices, ...planOfReport(practices, wish) };
}

test('a store’s report becomes a week of its own practices, at its own hours', () => {
  const { own, practices, dayList } = weekOf(VARIED_VISITS.older);
  expect(judgedConstitution(own)).toBe('阳虚质');
  const tasks = dayList.flatMap((day) => day.tasks);
  const named = new Map(practices.map((one) => [one.taskName, one]));
  for (const { taskName = '', practiceTime } of tasks) {
    expect([taskName, practiceTime]).toEqual([taskName, named.get(taskName)?.practiceTime]);
  }
  expect(new Set(tasks.map(({ taskName }) => taskName)).size).toBe(practices.length);
});

test.each(NINE_TYPES)('a report’s week for %s keeps all that the report advises', (constitution) => {
  const { healthy } = VARIED_VISITS;
  const { main } = CARE[constitution];
  const llm = { ...healthy.llm!, constitution, syndromeMain: main, health: '', untold: [] };
  expect(weekOf({ ...healthy, llm }).notes?.replaced).toBeUndefined();
});

test('what its owner has told since takes out what they must not have any more', () => {
  const words = (visit: ReportDocInput, more?: string) =>
    JSON.stringify(weekOf(visit, more).dayList.map(({ tasks }) => tasks.map(({ steps }) => steps)));
  const { healthy } = VARIED_VISITS;
  expect(words(healthy)).toMatch(/涌泉/);
  expect(words(healthy, '怀孕')).not.toMatch(/涌泉|太溪/);
});

test('nobody is given a plan who has to look after a reading first, and no child', () => {
  expect([VARIED_VISITS.pressing, VARIED_VISITS.child].map((visit) => weekOf(visit).practices)).toEqual([
    [],
    [],
  ]);
});
