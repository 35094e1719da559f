import { addDays } from '@/almanac/calendarDays';
import { zh } from '@/i18n/zh';

export type MenstrualSettings = {
  /** In days. */
  cycleLength: number;
  periodLength: number;
  reminderEnable: boolean;
  /** How many days before the period is expected. */
  reminderDays: number;
};

/** One period with what the service has reckoned of it. */
export type MenstrualCycle = {
  id: string;
  startDate: string;
  /** It still runs without one. */
  endDate?: string | null;
  /** Unknown while it runs, or where nobody has noted its end. */
  periodLength?: number | null;
  /** From its first day to the day before the next one; unknown of the present cycle. */
  cycleLength?: number | null;
  predictedNext?: string;
};

export type CycleFlow = 'spotting' | 'light' | 'medium' | 'heavy';

/** What a woman has noted of one day. */
export type MenstrualDayRecord = {
  dayDate: string;
  flow?: CycleFlow | null;
  /** Its place in `PAIN_LEVELS`. */
  pain?: number;
  /** Mood and symptoms are kept in Chinese. */
  mood?: string | null;
  symptoms?: readonly string[];
  /** On waking, in °C. */
  temperature?: number | null;
  notes?: string;
};

/** With a place for all that can be noted. */
export const dayRecordOf = (dayDate: string, noted?: MenstrualDayRecord) => ({
  dayDate,
  flow: noted?.flow ?? null,
  pain: noted?.pain ?? 0,
  mood: noted?.mood ?? null,
  symptoms: noted?.symptoms ?? [],
  temperature: noted?.temperature ?? null,
  notes: noted?.notes ?? '',
});
export type DayRecord = ReturnType<typeof dayRecordOf>;

export type CyclePhase = 'menstrual' | 'follicular' | 'ovulation' | 'luteal';
type Days = { from: string; to: string };

/** Where she is in her cycle and what comes next, as far as the notes tell. */
export type MenstrualPrediction = {
  nextStart?: string | null;
  daysUntilNext?: number | null;
  /** Says by how many days it is late. */
  lateNote?: string;
  /** By how many days her own cycles differ from their mean at most. */
  uncertainDays?: number | null;
  cycleDay?: number | null;
  phase?: string | null;
  ovulation?: string | null;
  fertileWindow?: Days | null;
  safePeriod?: Days | null;
  averageCycleLength?: number | null;
  averagePeriodLength?: number | null;
  /** It rests on her usual lengths rather than on enough periods. */
  estimated?: boolean;
};

export type MenstrualInsight = {
  summary: string;
  tcmAnalysis: string;
  advice?: readonly string[];
  warnings?: readonly string[];
  disclaimer: string;
};

export const PHASE_NAMES: Record<CyclePhase, string> = zh({
  menstrual: '行经期',
  follicular: '卵泡期',
  ovulation: '排卵期',
  luteal: '黄体期',
});

export const FLOW_OPTIONS: readonly { value: CycleFlow; label: string }[] = zh([
  { value: 'spotting', label: '点滴' },
  { value: 'light', label: '少量' },
  { value: 'medium', label: '中等' },
  { value: 'heavy', label: '较多' },
]);

export const PAIN_LEVELS = zh(['无痛', '轻微', '中度', '重度']);

export const MOOD_OPTIONS = zh(['平静', '愉悦', '烦躁', '低落', '焦虑', '易怒', '疲惫']);

export const SYMPTOM_OPTIONS = zh([
  '腹痛',
  '腰酸',
  '头痛',
  '乳房胀痛',
  '乏力',
  '水肿',
  '失眠',
  '食欲不振',
  '便秘',
  '腹泻',
  '恶心',
  '长痘',
]);

/** The lengths that a cycle and a period can have, and how early she can be reminded. */
export const CYCLE_BOUNDS = {
  cycleLength: { least: 18, most: 60, usual: 28 },
  periodLength: { least: 1, most: 14, usual: 5 },
  reminderDays: { least: 0, most: 14, usual: 1 },
} as const;

/** Longer than any bleeding: a wrong month or year. */
const LONGEST_BLEEDING = 30;

/** An end that cannot be meant is none. */
export const isPlausibleEnd = (startDate: string, endDate: string) =>
  endDate >= startDate && endDate < addDays(startDate, LONGEST_BLEEDING);

/** Why these days, as "YYYY-MM-DD", are no period that somebody had or has. */
export function wrongPeriod(startDate: string, endDate: string | null | undefined, today: string) {
  if (startDate > today) return zh('开始日不能晚于今天');
  if (!endDate || isPlausibleEnd(startDate, endDate)) return undefined;
  return endDate < startDate ? zh('开始日不能晚于结束日') : zh('一次经期不会超过 30 天，请核对起止日期');
}

/** By this name the reader's units know it. */
export const BASAL_TEMP = 'basalTemp';

/** Nobody has a basal temperature beyond these. */
export const isBodyTemperature = (celsius: number) => celsius > 30 && celsius < 45;
