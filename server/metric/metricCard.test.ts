/*
 * Builds cards from fresh records under a frozen clock, so that each expected text and number
 * follows from the readings entered. A test usually starts with empty records, enters readings or
 * nights, and reads the outcome through cardOf or the archive's own functions. Cards depend on the
 * current time as well as on the day asked for, so several tests move the clock between entering
 * and reading.
 */
import { judgePressure, noteHandReading } from '../archive/handReadings';
import { addReadings } from '../archive/readings';
import { correctWaking, nightOn, noteNight } from '../archive/sleepNights';
import type { Person } from '../archive/family';
import { forgottenRecords, type OwnRecords } from '../core/records';
import { tpl } from '@/i18n/tpl';
import { bloodPressureStats } from '@/metric/statistics/bloodPressureStats';
import { calibrate } from '../archive/calibration';
import { measureRecords } from './measureRecords';
import { METRICS } from './metrics';
import { metricCardOf } from './metricCard';

/**
 * The translator hands each source text back unchanged, so expectations can be written in the
 * source language.
 */
const say = (text: string, values = {}) => tpl((source) => source, text, values);
/**
 * Months count from zero: this is 12 March 2026 at 19:00 local time.
 */
const now = new Date(2026, 2, 12, 19);
// nextTick and setImmediate stay real, so that work waiting on them still runs while the clock
// stands still.
beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const hoursAgo = (hours: number) => +now - hours * 3_600_000;
const cardOf = (own: OwnRecords, key: string, day = now) =>
  metricCardOf({ id: 'self', isSelf: true, name: '', relation: '', own } satisfies Person, { key, day, say });

test('where nothing was measured, nothing is told', () => {
  const own = forgottenRecords();
  for (const key of [...Object.keys(METRICS), 'sleep', 'menstrual', 'nextPeriod', 'basalTemp']) {
    const { current, trends = {}, currentAnalysis, manualBacked } = cardOf(own, key);
    const values = Object.values(trends).flatMap((trend) => trend.values);
    // The key stands first in the compared list so that a failure names its metric.
    expect([key, current, values.filter((value) => value !== null), currentAnalysis, manualBacked]).toEqual([
      key,
      '--',
      [],
      undefined,
      undefined,
    ]);
  }
});

test('a calibration moves with the ring’s signals, and a later reading counts for more', () => {
  const own = forgottenRecords();
  const ring = (value: number, hours: number) =>
    addReadings(own, 'heartRate', [{ at: hoursAgo(hours), value, source: 'ring' }]);
  ring(60, 48);
  // The instrument is read while the ring's last signal is 60; the later rise to 80 is what must
  // lift the estimate above 130.
  calibrate(own, 'bloodPressure', { value: 130, value2: 85 });
  expect(cardOf(own, 'bloodPressure')).toMatchObject({ current: '130/85 mmHg', status: '推演' });
  ring(80, 0);
  const [systolic] = cardOf(own, 'bloodPressure').current.split('/');
  expect(Number(systolic)).toBeGreaterThan(130);
  // The estimate is shown as the current value but is no reading, so the day's curve stays empty.
  expect(cardOf(own, 'bloodPressure').trends!.day!.values.every((value) => value === null)).toBe(true);

  // Whoever cannot read the signals reads what the instrument has shown.
  const unseen = { ...own, many: forgottenRecords().many };
  expect(cardOf(unseen, 'bloodPressure').current).toBe('130/85 mmHg');

  // A reading of today is found before an estimate is asked for, so 118/76 replaces the derived
  // value.
  addReadings(own, 'bloodPressure', [{ at: Date.now(), value: 118, value2: 76, source: 'manual' }]);
  expect(cardOf(own, 'bloodPressure')).toMatchObject({ current: '118/76 mmHg', manualBacked: true });
  expect(measureRecords(own, { key: 'bloodPressure', limit: 5, say })).toMatchObject([
    { value: '118/76', source: 'single', level: 'normal' },
  ]);
  // The upper value may not lie below the lower one.
  expect(() => calibrate(own, 'bloodPressure', { value: 76, value2: 118 })).toThrow();
});

test('of several readings in an hour none is hidden, and each is graded alike where it is entered and shown', () => {
  const own = forgottenRecords();
  const enter = (systolic: number, diastolic: number) =>
    noteHandReading(own, 'bloodPressure', { systolic, diastolic });
  // Both readings fall into the same hour of 9 March, at 08:20 and 08:21. One card is read that
  // morning, the other eleven days later.
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 8, 20), doNotFake: ['nextTick', 'setImmediate'] });
  const grave = enter(192, 118);
  const onlyLower = judgePressure({ value: 165, value2: 112 });
  jest.advanceTimersByTime(60_000);
  const isolated = enter(148, 58);
  const card = cardOf(own, 'bloodPressure', new Date());
  jest.setSystemTime(new Date(2026, 2, 20, 8));
  const later = cardOf(own, 'bloodPressure', new Date());
  jest.useRealTimers();
  expect(card.today?.points).toEqual([
    { time: '08:20', value: '192/118 mmHg' },
    { time: '08:21', value: '148/58 mmHg' },
  ]);
  // The date is told only where the value shown comes from another day than the card's own.
  expect([card.measuredOn, later.measuredOn]).toEqual([undefined, '3月9日测得']);
  expect([grave.advice[0], onlyLower.advice]).toEqual([1, 2].map(() => expect.stringContaining('120')));
  // The card is graded by its latest reading, 148/58, not by the graver one a minute before.
  expect([grave.item.levelText, isolated.item.levelText, card.status]).toEqual([
    '重度偏高',
    '轻度偏高',
    '轻度偏高',
  ]);
  expect(card.current).toBe('148/58 mmHg');
  const told = bloodPressureStats(card, (text) => text)!;
  expect(told).toMatchObject({ maxSys: 192, maxDia: 118, minSys: 148, minDia: 58 });
  // The means are (192 + 148) / 2 = 170 and (118 + 58) / 2 = 88.
  expect(told.text).toContain('全天平均血压 170/88');
  // The curve keeps the last reading of an hour, here 148. The extremes are taken from all
  // readings, so 192 is not lost.
  expect(card.multiSeries!.day![0]).toMatchObject({ extremes: [192, 148] });
});

test('a night ends when its sleeper says so, as long as that was in the night', () => {
  const own = forgottenRecords();
  const at = (day: number, hour: number, minute = 0) => +new Date(2026, 2, day, hour, minute);
  const span = { stage: 'light', startAt: at(9, 22), endAt: at(10, 0, 20) };
  noteNight(own, {
    startAt: at(9, 22),
    endAt: at(10, 0, 20),
    sleepHours: 2.3,
    sleepScore: 50,
    stages: [span],
  });
  const day = new Date(at(10, 12));
  const wakeAt = (hour: number, minute: number) => new Date(at(10, hour, minute)).toISOString();
  // On neither of the two days does 12:30 lie between 22:00 and 00:20.
  expect(() => correctWaking(own, day, { wakeAt: wakeAt(12, 30) })).toThrow();
  // A time of day comes with the day on which the night ended.
  correctWaking(own, day, { wakeAt: wakeAt(23, 30) });
  // The 23:30 given for the 10th is moved back to the 9th, which leaves 22:00 to 23:30, or 1.5
  // hours.
  expect(nightOn(own, day)).toMatchObject({ endAt: at(9, 23, 30), sleepHours: 1.5, isWakeCorrected: true });
});

test('nobody sleeps longer than they lay in bed, whatever the last record stands for', () => {
  const own = forgottenRecords();
  const [startAt, endAt] = [hoursAgo(8), +now];
  // The last stage runs five minutes past the end of the night, and the sleep counted is 300
  // seconds more than 8 hours. Both must be held to the time in bed.
  noteNight(own, {
    ...{ startAt, endAt, sleepHours: 8, sleepScore: 80, actualSleepSec: 8 * 3600 + 300 },
    stages: [{ stage: 'light', startAt, endAt: endAt + 300_000 }],
  });
  expect(cardOf(own, 'sleep').sleepQuality).toMatchObject({ inBedHours: 8, totalHours: 8, score: 80 });
});

test('who lies awake is not sent to bed earlier', () => {
  const summaryOf = (inBed: number) => {
    const own = forgottenRecords();
    const night = { startAt: hoursAgo(inBed), endAt: +now, sleepHours: 5.5, sleepScore: 60, stages: [] };
    noteNight(own, { ...night, actualSleepSec: 5.5 * 3600, deepTime: 5000 });
    return cardOf(own, 'sleep').sleepQuality!.summary;
  };
  // With 5.5 hours asleep, 5.8 in bed is about 95 percent and 8 in bed about 69, so the first
  // sleeper is told to lie down earlier and the second to wait until sleepy.
  expect([summaryOf(5.8), summaryOf(8)]).toEqual([
    expect.stringMatching(/提前半小时上床/),
    expect.stringMatching(/困了再上床/),
  ]);
});

test('a night that goes on is no short one', () => {
  const own = forgottenRecords();
  const [startAt, endAt] = [new Date(2026, 2, 9, 23, 25), new Date(2026, 2, 10, 0, 20)].map(Number);
  // At the moment of the last record the night may still be going on, so its 55 minutes are not
  // told yet. By 07:00 they are.
  jest.setSystemTime(endAt);
  noteNight(own, { startAt, endAt, sleepHours: 0.9, sleepScore: 50, stages: [] });
  expect(cardOf(own, 'sleep', new Date()).current).toBe('--');
  jest.setSystemTime(new Date(2026, 2, 10, 7));
  expect(cardOf(own, 'sleep', new Date()).current).toBe('0.9h');
});

test.each([
  [1, '待改善'],
  [5.5, '一般'],
  [7.5, '良好'],
])('a calm night of %d hours is %s', (sleepHours, level) => {
  const own = forgottenRecords();
  const night = { startAt: hoursAgo(sleepHours), endAt: +now, sleepHours, sleepScore: 75, stages: [] };
  noteNight(own, night);
  const { currentAnalysis, ...card } = cardOf(own, 'sleep');
  // The same word must stand in the card's status and in its sleep quality.
  expect(card).toMatchObject({ status: level, sleepQuality: { level } });
  // A sentence that was taken for a list would come as its characters.
  expect(currentAnalysis!.every(({ length }) => length > 1)).toBe(true);
});
