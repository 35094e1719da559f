import type { RingMeasurementEvent, RingMetric } from '../chipletRing';
import { MEASURING_ERRORS, type RingFault } from './ringFaults';

/** What can be measured of the wearer now. */
export type Vitals = Record<RingMetric | 'hrv' | 'stress', number>;

/** The seconds at which a measurement gives its first reading and its result. */
const COURSES = {
  heartRate: { reads: 4, ends: 18, results: ['heartRate', 'hrv', 'stress'] },
  bloodOxygen: { reads: 4, ends: 18, results: ['bloodOxygen'] },
  temperature: { reads: 3, ends: 5, results: ['temperature'] },
} as const satisfies Record<RingMetric, object>;

type Measurement = { metric: RingMetric; vitals: Vitals; fault: RingFault | null };

export const heartReading = ({ heartRate, hrv }: Vitals): RingMeasurementEvent => ({
  type: 'heartRate',
  value: heartRate,
  extra: hrv,
});

/** What the ring sends in each second of a measurement; an error or a result is the last of it. */
export function eventsOfSecond(
  second: number,
  { metric, vitals, fault }: Measurement,
): RingMeasurementEvent[] {
  const { reads, ends, results } = COURSES[metric];
  const failure = fault && MEASURING_ERRORS[fault];
  if (failure && second >= failure.second) {
    const { reason, message } = failure;
    return [{ type: `error:${metric}`, reason, message }];
  }
  const progress = Math.min(100, Math.round((second / ends) * 100));
  const events: RingMeasurementEvent[] = [{ type: `progress:${metric}`, progress }];
  if (failure || second < reads) return events;
  if (metric !== 'temperature') events.push(heartReading(vitals));
  if (metric !== 'heartRate') events.push({ type: metric, value: vitals[metric] });
  if (second >= ends) {
    const found = Object.fromEntries(results.map((result) => [result, vitals[result]]));
    events.push({ type: `done:${metric}`, ...found });
  }
  return events;
}
