/*
 * Passes a simulated ring history through the real night detection and stores the nights found,
 * then adds blood pressure, blood sugar and laboratory values as manual readings. The tables below
 * hold days before today, which become timestamps only when the sample is filled.
 */
import { ringHistory } from '@/native/ring/simulator/ringMonth';
import { findNights } from '@/ring/sync/findNights';
import { observedNight } from '@/ring/sync/observedNight';
import { addReadings, type Reading } from '../archive/readings';
import { noteNight } from '../archive/sleepNights';
import { daysAgo, type Sample } from '../household/household';

/** The nights that her ring has noted, and what she has read off other instruments. */
const fill: Sample = async ({ records, userId }) => {
  const own = records.of(userId);
  const { last, earlier } = await findNights(ringHistory());
  // No last night means that nothing was found, and then no night is noted.
  for (const night of last ? [last, ...earlier] : []) noteNight(own, observedNight(night));

  const byHand = (metric: string, readings: readonly Omit<Reading, 'source'>[]) =>
    addReadings(
      own,
      metric,
      readings.map((reading) => ({ ...reading, source: 'manual' })),
    );
  byHand(
    'bloodPressure',
    PRESSURES.map(([days, time, value, value2]) => ({ at: daysAgo(days, time), value, value2 })),
  );
  byHand(
    'bloodSugar',
    SUGARS.map(([days, value]) => ({ at: daysAgo(days, '07:05'), value })),
  );
  for (const [metric, values] of Object.entries(LIPIDS)) {
    byHand(
      metric,
      values.map((value, index) => ({ at: daysAgo(CHECKUP_DAYS[index], '09:20'), value })),
    );
  }
};

/**
 * Days ago, time, and the two values of one measurement. Days 9 and 2 have a morning and an
 * evening entry, so the time is needed to tell them apart.
 */
const PRESSURES = [
  [58, '07:20', 124, 80],
  [44, '07:15', 121, 78],
  [30, '07:25', 118, 77],
  [23, '21:10', 123, 79],
  [16, '07:20', 117, 75],
  [9, '07:18', 119, 76],
  [9, '21:30', 122, 78],
  [5, '07:22', 116, 74],
  [2, '07:16', 118, 76],
  [2, '21:20', 121, 77],
] as const;

const SUGARS = [
  [90, 5.4],
  [61, 5.2],
  [33, 5.3],
  [12, 5.1],
  [3, 5],
] as const;

/** Twice a year a laboratory tells the rest. */
const CHECKUP_DAYS = [200, 20];
/**
 * Values stand in the order of CHECKUP_DAYS: tc was 4.9 at 200 days ago and 4.6 at 20. A further
 * value needs a further day there.
 */
const LIPIDS = { tc: [4.9, 4.6], tg: [1.3, 1.1], hdl: [1.4, 1.5], ldl: [2.8, 2.6], hemoglobin: [126, 128] };

export default fill;
