import type { RingHistorySample } from '../chipletRing';

const STEP_MS = 300_000;

/** Sleep types of a 90-minute cycle, one a record: less deep sleep and more REM as the night goes on. */
const CYCLES = [
  '222333333333322244',
  '222333333333222444',
  '222223333222244444',
  '222222332222444444',
  '222222222224444444',
];

/** The lowest heart rate and variability by sleep type. */
const ASLEEP: Record<number, [heartRate: number, variability: number]> = {
  1: [66, 38],
  2: [57, 52],
  3: [54, 62],
  4: [61, 45],
};

/** A number from 0 up to 1, always the same for the same text. */
function chance(text: string): number {
  let hash = 2166136261;
  for (let index = 0; index < text.length; index += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  }
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  hash ^= hash >>> 13;
  return (hash >>> 0) / 4294967296;
}

/** One of so many whole numbers from 0. */
type Some = (count: number) => number;

type Reading = Omit<RingHistorySample, 'time' | 'stepCount'>;

const dayKey = (date: Date) => `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}`;

interface Night {
  key: string;
  from: number;
  to: number;
  /** The records at which the sleeper wakes for ten minutes. */
  wakings: number[];
}

/** The night that ends on a morning. */
function nightBefore(morning: Date): Night {
  const key = dayKey(morning);
  const at = (days: number, hour: number, minute: number) =>
    +new Date(morning.getFullYear(), morning.getMonth(), morning.getDate() + days, hour, minute);
  const isLate = chance(`${key} late`) < 0.1;
  const from = at(isLate ? 0 : -1, isLate ? 0 : 23, 5 * Math.floor(chance(`${key} to bed`) * 8));
  const to = at(0, 6, 35 + 5 * Math.floor(chance(`${key} up`) * 10));
  const wakings = [0.44, 0.78]
    .filter((part) => chance(`${key} ${part}`) < 0.6)
    .map((part) => Math.round(((to - from) / STEP_MS) * part));
  return { key, from, to, wakings };
}

function asleep(time: number, { from, wakings }: Night, some: Some): Reading {
  const index = Math.round((time - from) / STEP_MS);
  const isAwake = wakings.some((start) => index === start || index === start + 1);
  const cycle = CYCLES[Math.min(4, Math.floor(index / 18))];
  const sleepType = isAwake ? 1 : Number(cycle[index % 18]);
  const [heartRate, variability] = ASLEEP[sleepType];
  return {
    sleepType,
    exerciseIntensity: isAwake ? 6 : 0,
    heartRate: heartRate + some(4),
    heartRateVariability: variability + some(7),
    bloodOxygen: 95 + some(3),
    stressIndex: 16 + some(8),
    temperature: 3630 + some(20),
  };
}

const WALKS = [7.5, 12.25, 18];

function awake(date: Date, some: Some): Reading & { steps: number } {
  const hour = date.getHours() + date.getMinutes() / 60;
  const isRunning = [2, 4, 6].includes(date.getDay()) && hour >= 18.5 && hour < 19.25;
  const isWalking = WALKS.some((start) => hour >= start && hour < start + 0.5);
  const isUp = hour > 7 && hour < 22;
  const isAtWork = hour > 9 && hour < 18;
  const steps = isRunning ? 560 : isWalking ? 330 : isUp ? some(40) : 0;
  return {
    steps,
    sleepType: 0,
    exerciseIntensity: Math.round(steps / 6),
    heartRate: (isRunning ? 108 : isWalking ? 88 : 68) + some(8),
    heartRateVariability: isRunning ? 22 + some(4) : 36 + some(10),
    bloodOxygen: 97 + some(3),
    stressIndex: (isRunning ? 50 : isAtWork ? 38 : 28) + some(14),
    temperature: 3640 + some(25),
  };
}

/**
 * What a healthy wearer's ring holds, one record every five minutes, oldest first. The same day always looks the
 * same, so that the simulated ring and the sample household of the local backend tell of one life.
 */
export const ringHistory = (now = new Date(), days = 30): RingHistorySample[] =>
  [...ringDays(now, days)].flat();

/** The same day by day: all at once takes longer than a frame. */
export function* ringDays(now = new Date(), days = 30): Generator<RingHistorySample[]> {
  let records: RingHistorySample[] = [];
  let today = '';
  let stepCount = 0;
  let night: Night | undefined;
  const firstNoon = +new Date(now.getFullYear(), now.getMonth(), now.getDate() - days, 12);
  for (let time = firstNoon; time <= +now; time += STEP_MS) {
    const date = new Date(time);
    if (dayKey(date) !== today) {
      yield records;
      records = [];
      today = dayKey(date);
      stepCount = 0;
    }
    const isPastNoon = date.getHours() >= 12;
    const morning = new Date(date.getFullYear(), date.getMonth(), date.getDate() + (isPastNoon ? 1 : 0));
    if (night?.key !== dayKey(morning)) night = nightBefore(morning);
    const some: Some = (count) => Math.floor(chance(String(time)) * count);
    const isAsleep = time >= night.from && time <= night.to;
    const { steps, ...reading } = isAsleep ? { steps: 0, ...asleep(time, night, some) } : awake(date, some);
    stepCount += steps;
    records.push({ time: time / 1000, stepCount, ...reading });
  }
  yield records;
}
