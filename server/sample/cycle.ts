import { fmtDate } from '@/almanac/calendarDays';
import type { MenstrualDayRecord } from '@/cycle/cycleRecords';
import { cycleDaysOf, cycleHabitsOf, periodsOf } from '../archive/cycle';
import { daysAgo, type Sample } from '../household/household';

/** How many days ago each period began, and how long it was. */
const PERIODS = [
  [349, 5],
  [321, 5],
  [292, 6],
  [264, 5],
  [235, 5],
  [207, 5],
  [178, 5],
  [149, 5],
  [121, 4],
  [92, 5],
  [64, 5],
  [35, 5],
  [7, 4],
] as const;

/** What she has measured before getting up, from the first day of the last cycle but one. */
const TEMPERATURES = [
  36.3, 36.2, 36.3, 36.3, 36.2, 36.2, 36.3, 36.2, 36.3, 36.2, 36.2, 36.1, 36.2, 36.5, 36.6, 36.7, 36.6, 36.7,
  36.7, 36.7, 36.6, 36.7, 36.6, 36.7, 36.6, 36.5, 36.5, 36.4, 36.3, 36.3, 36.2, 36.3, 36.2, 36.3, 36.2, 36.2,
];

type Felt = Omit<MenstrualDayRecord, 'dayDate'>;

/** What she felt, by how many days ago. */
const FELT: Record<number, Felt> = {
  37: { pain: 0, mood: '烦躁', symptoms: ['乳房胀痛'] },
  35: {
    flow: 'medium',
    pain: 2,
    mood: '疲惫',
    symptoms: ['腹痛', '腰酸'],
    notes: '热水袋敷了一会儿，好多了',
  },
  34: { flow: 'heavy', pain: 1, mood: '平静', symptoms: ['腰酸'] },
  33: { flow: 'medium', pain: 0, mood: '平静', symptoms: [] },
  32: { flow: 'light', pain: 0, mood: '愉悦', symptoms: [] },
  31: { flow: 'spotting', pain: 0, mood: '愉悦', symptoms: [] },
  9: { pain: 0, mood: '易怒', symptoms: ['乳房胀痛', '长痘'] },
  7: { flow: 'medium', pain: 2, mood: '低落', symptoms: ['腹痛'], notes: '提早下班，喝了姜茶' },
  6: { flow: 'heavy', pain: 1, mood: '疲惫', symptoms: ['乏力'] },
  5: { flow: 'medium', pain: 0, mood: '平静', symptoms: [] },
  4: { flow: 'light', pain: 0, mood: '平静', symptoms: [] },
};

const dayBefore = (days: number) => fmtDate(new Date(daysAgo(days, '00:00')));

/** A year in her cycle calendar. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  cycleHabitsOf(own).write({ cycleLength: 28, periodLength: 5, reminderEnable: true, reminderDays: 2 });
  for (const [days, length] of PERIODS) {
    periodsOf(own).put({ startDate: dayBefore(days), endDate: dayBefore(days - length + 1) });
  }
  const daysWithFeeling = Object.entries(FELT).map(
    ([days, felt]) => [dayBefore(Number(days)), felt] as const,
  );
  const feltOn = new Map(daysWithFeeling);
  TEMPERATURES.forEach((temperature, index) => {
    const dayDate = dayBefore(TEMPERATURES.length - 1 - index);
    cycleDaysOf(own).put({ dayDate, temperature, ...feltOn.get(dayDate) }, { id: dayDate });
    feltOn.delete(dayDate);
  });
  for (const [dayDate, felt] of feltOn) cycleDaysOf(own).put({ dayDate, ...felt }, { id: dayDate });
};

export default fill;
