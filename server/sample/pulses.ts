import { PULSE_SPOT } from '@/inquiry/pulse/pulseRecord';
import { daysAgo, type Sample } from '../household/household';
import { feltAt, pulsesOf, readPulse } from '../examinations/pulseReading';

const RECENT_DAYS = 30;
/** Before she wore the ring every day, about one measurement in three weeks: heart rate and stress. */
const EARLIER = [
  [78, 52],
  [81, 58],
  [76, 49],
  [92, 63],
  [79, 55],
  [74, 47],
  [83, 60],
  [77, 44],
  [73, 41],
  [80, 57],
  [75, 46],
  [72, 39],
  [90, 61],
  [74, 42],
  [71, 38],
];
/** In the morning, at noon or in the evening, as it came. */
const TIMES = ['07:05', '21:20', '07:10', '12:55', '20:40'];

/** A pulse a day for the last month, and a year of fewer ones. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const keep = (felt: { heartRate: number; stress?: number }, at: number) =>
    pulsesOf(own).put(readPulse({ ...felt, traits: [] }, PULSE_SPOT), { at });
  for (const [turn, [heartRate, stress]] of EARLIER.entries()) {
    keep({ heartRate, stress }, daysAgo(RECENT_DAYS + 21 * (EARLIER.length - turn), '08:15'));
  }
  for (let days = RECENT_DAYS; days >= 0; days -= 1) {
    const at = daysAgo(days, TIMES[days % TIMES.length]);
    // Today she may not be up yet.
    if (at > Date.now() - 60_000) continue;
    keep(feltAt(own, new Date(at)) ?? { heartRate: 72 }, at);
  }
};

export default fill;
