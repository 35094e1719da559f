import { HAND_JUDGES } from './handReadings';
import type { Reading } from './readings';
import { describeVital, VITALS, type VitalItem } from './vitalItems';

/** How each value that the ring or another instrument has measured is judged, by the name under which the archive keeps it. */
export const VITAL_JUDGES = new Map([
  ...(['heartRate', 'bloodOxygen', 'temperature', 'hrv', 'stress'] as const).map(
    (metric) =>
      [
        metric as string,
        ({ value }: Pick<Reading, 'value'>, traits: readonly string[]) =>
          describeVital(metric, value, traits).item,
      ] as const,
  ),
  ...HAND_JUDGES,
]);

/** What no body should have at rest. A ring feels a finger, which is often cold. */
export const isAlarming = ({ key, level, levelText }: VitalItem): boolean =>
  level === 'abnormal' && !(key === VITALS.temperature.key && levelText === '过低');
