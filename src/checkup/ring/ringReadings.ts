import type { RingMeasurementEvent } from '@/native/ring/chipletRing';

const KEYS = ['heartRate', 'hrv', 'stress', 'bloodOxygen', 'temperature'] as const;

/** What the ring has read, as it came. */
export type RingReadings = { [Key in (typeof KEYS)[number]]?: number };

/** The readings that an event brings; none when it only tells how the measurement goes. */
export function readingsIn(event: RingMeasurementEvent): RingReadings {
  const { type, value = 0, extra = 0 } = event;
  let told: RingReadings = {};
  if (type.startsWith('done:')) told = event;
  else if (type === 'heartRate' && value > 0) told = { heartRate: value, hrv: extra };
  else if (KEYS.some((key) => key === type)) told = { [type]: value };
  return Object.fromEntries(
    KEYS.map((key) => [key, told[key] ?? 0]).filter(([, reading]) => Number(reading) > 0),
  );
}

const rounded = (value: number, digits: number) => Math.round(value * 10 ** digits) / 10 ** digits;
/** A finger is never colder or hotter; the ring's first values are. */
const bodyHeat = (degrees: number) => Math.min(42, Math.max(34, degrees));

const FORMS: Record<keyof RingReadings, (value: number) => number> = {
  heartRate: Math.round,
  hrv: Math.round,
  stress: Math.round,
  bloodOxygen: (percent) => rounded(percent, 1),
  temperature: (degrees) => bodyHeat(rounded(degrees, 2)),
};

/** The readings as the archive keeps them. */
export type VitalCheckupMeasured = RingReadings;

export const measuredOf = (readings: RingReadings): VitalCheckupMeasured =>
  Object.fromEntries(
    KEYS.filter((key) => readings[key] !== undefined).map((key) => [key, FORMS[key](readings[key]!)]),
  );

export const isAnythingRead = (readings: RingReadings): boolean =>
  KEYS.some((key) => readings[key] !== undefined);

export const temperatureText = (degrees: number): string => bodyHeat(degrees).toFixed(1);
