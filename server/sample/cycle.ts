import { fmtDate } from '@/almanac/calendarDays';
import { cycleDaysOf, cycleHabitsOf, periodsOf } from '../archive/cycle';
import { daysAgo, type Sample } from '../household/fillSamples';

/** How many days ago each period began, and how long it was. */
const PERIODS = [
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

const dayBefore = (days: number) => fmtDate(new Date(daysAgo(days, '00:00')));

/** Half a year in her cycle calendar. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  cycleHabitsOf(own).write({ cycleLength: 28, periodLength: 5 });
  for (const [days, length] of PERIODS) {
    periodsOf(own).put({ startDate: dayBefore(days), endDate: dayBefore(days - length + 1) });
  }
  TEMPERATURES.forEach((temperature, index) => {
    const dayDate = dayBefore(TEMPERATURES.length - 1 - index);
    cycleDaysOf(own).put({ dayDate, temperature }, { id: dayDate });
  });
};

export default fill;
