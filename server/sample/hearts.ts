/*
 * Stores the couple's heart moments in the records of each person concerned, and the bond between
 * them once in the service's own records. The bond is dated 30 days back, before the earliest
 * moment at 21 days.
 */
import { SERVICE } from '../core/records';
import { daysAgo, type Sample } from '../household/household';
import { PEOPLE } from '../household/people';

/** When her heart beat faster, and whether his did too. */
const MOMENTS = [
  { days: 21, time: '19:42', together: true },
  { days: 16, time: '21:05', together: false },
  { days: 12, time: '20:18', together: true },
  { days: 5, time: '08:31', together: true },
  { days: 3, time: '22:10', together: false },
  { days: 0, time: '07:56', together: true },
];

/** She and her husband have bound their hearts. */
const fill: Sample = ({ records, userId }) => {
  const { id: husband } = PEOPLE.shenChuan;
  for (const { days, time, together } of MOMENTS) {
    const at = daysAgo(days, time);
    const moment = {
      startedAt: new Date(at - 60_000).toISOString(),
      endedAt: new Date(at).toISOString(),
      hmi: 76,
      peakHr: 98,
      baseHr: 72,
      peakRmssd: 24,
      evidence: {},
    };
    // A shared moment is stored twice under the same id, its end time, so both copies can be
    // matched. She gets six moments, he gets four.
    for (const person of together ? [userId, husband] : [userId]) {
      records.of(person).many<typeof moment>('heart-moments').put(moment, { id: moment.endedAt, at });
    }
  }
  records
    .of(SERVICE)
    .many('heart-bonds')
    .put({ from: userId, to: husband, code: '', expiresAt: 0 }, { at: daysAgo(30, '20:00') });
};

export default fill;
