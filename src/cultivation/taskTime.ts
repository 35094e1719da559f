import type { CultivationTask } from './cultivationTask';

const clamp = (value: number, most: number) => Math.min(most, Math.max(0, value));

/** Parts of the day by name. "上午" and "午后" hold the "午" of the last row, "夜晚" is an evening. */
const PARTS_OF_DAY: readonly [RegExp, number][] = [
  [/上午|晨|早/, 7],
  [/午后|下午/, 15],
  [/傍晚|晚/, 19],
  [/夜|睡前/, 22],
  [/午/, 12],
];

/** The hour that a practice time names, in digits or in words; most tasks of an answer name none. */
export function parseStartHour(text = ''): number | undefined {
  const clock = /(\d{1,2})\s*[:：]/.exec(text);
  if (clock) return clamp(Number(clock[1]), 23);
  return PARTS_OF_DAY.find(([words]) => words.test(text))?.[1];
}

/** Minutes after midnight; a task that names no time comes after all that do. */
export function taskStartMinutes({ startHour, practiceTime, timeRange }: CultivationTask): number {
  if (startHour !== undefined && startHour >= 0 && startHour < 24) return Math.round(startHour * 60);
  const clock = /(\d{1,2})\s*[:：]\s*(\d{2})/.exec(`${practiceTime ?? ''} ${timeRange ?? ''}`);
  return clock ? clamp(Number(clock[1]), 23) * 60 + clamp(Number(clock[2]), 59) : Infinity;
}

export function compareTaskByTime(a: CultivationTask, b: CultivationTask): number {
  const [first, second] = [taskStartMinutes(a), taskStartMinutes(b)];
  return first === second ? 0 : first - second;
}

/** Reads a time of day for the wheels that set one; they open at nine when there is none. */
export function parseHHMM(text: string): { h: number; m: number } {
  const clock = /^(\d{1,2}):(\d{2})$/.exec(text);
  return clock ? { h: clamp(Number(clock[1]), 23), m: clamp(Number(clock[2]), 59) } : { h: 9, m: 0 };
}
