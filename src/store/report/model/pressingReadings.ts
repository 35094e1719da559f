import { BANDS, bandsFor } from '@/hearing/danger/vitalBands';
import type { PulseReading, RingReading } from '@/store/customers/archive/visit';
import { isPerilous } from './weightBand';
import { traitsOfCustomer } from './ageOfLife';
import type { PressingReading, ReportMeta } from './reportDoc';

type Measured = { ring: RingReading | null; pulse: PulseReading | null; bmi: number | null };

const MEASURES = [
  { name: '心率', unit: ' 次/分', bands: BANDS.heartRate, read: ({ ring }: Measured) => ring?.hr },
  { name: '脉率', unit: ' 次/分', bands: BANDS.heartRate, read: ({ pulse }: Measured) => pulse?.rate },
  { name: '血氧', unit: '%', bands: BANDS.bloodOxygen, read: ({ ring }: Measured) => ring?.spo2 },
  { name: '体温', unit: ' ℃', bands: BANDS.temperature, read: ({ ring }: Measured) => ring?.temp },
];

/** What was measured and cannot wait for any exercise, with what to do about it now. `grounds`: what the customer has. */
export function pressingReadings(
  measured: Measured,
  customer: Pick<ReportMeta, 'age' | 'gender'>,
  grounds: readonly string[],
): PressingReading[] {
  const traits = traitsOfCustomer(customer, grounds);
  const { bmi } = measured;
  const thin =
    bmi !== null && isPerilous(bmi)
      ? [{ name: '体重指数', value: bmi.toFixed(1), is: '太低', todo: '请先看医生，三餐吃够，不要减重' }]
      : [];
  const measures = MEASURES.flatMap(({ name, unit, bands, read }) => {
    const value = read(measured);
    if (value == null) return [];
    const [, is, todo, isPressing] = bandsFor(bands, traits).find(([below]) => value < below)!;
    return isPressing || is === '过高' ? [{ name, value: `${value}${unit}`, is, todo }] : [];
  });
  return [...measures, ...thin];
}
