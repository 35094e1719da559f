import { fmtDate } from '@/almanac/calendarDays';
import type { SleepSession } from '@/ring/sync/sleepSession';

export type MetricRange = 'day' | 'week' | 'month' | 'year';

/** The greatest and the smallest reading, where the values of a curve are not all of them. */
type Extremes = { extremes?: readonly [most: number, least: number] };

/** One value for each label; a gap is where nothing was measured. */
export type MetricTrend = Extremes & { labels: string[]; values: (number | null)[] };

type Figure = { value: number; value2?: number };
type FigureOfHour = Figure & { hour: number };

/** What the readings of a day come to; blood pressure has two values. */
export type DayFigures = { min: FigureOfHour; max: FigureOfHour; mean: Figure };

export type MetricSeries = Extremes & { name: string; color?: string; values: (number | null)[] };

export type MetricToday = {
  title: string;
  /** "calendar", or a grid of points. */
  type: string;
  calendarNote?: string;
  points?: { time: string; value: string | number }[];
};

export type EmotionDetail = {
  /** How much of each hour belonged to which emotion. */
  timeline: { hour: number; segments: { key: string; pct: number }[] }[];
  summary: { key: string; name: string; color: string; pct: number }[];
  stateText: string;
  valenceMap: {
    key: string;
    name: string;
    color: string;
    /** From -1, unpleasant, to 1. */
    valence: number;
    /** From 0, calm, to 1. */
    arousal: number;
    intensity: number;
  }[];
  dominant: string;
};

export type ApneaSummary = {
  /** Events an hour. */
  ahi: number;
  level: 'normal' | 'mild' | 'moderate' | 'severe';
  levelText: string;
  events: number;
  longestSec: number;
  minSpo2: number;
  analysis: string;
  monitorSpan: string;
};

/** A reading of the user's own by which derived values are held true. */
export type MetricCalibration = { configured: boolean; value: number; value2?: number; device?: string };

export type SleepQuality = {
  score: number;
  level: string;
  /** "23:10" */
  bedTime: string;
  wakeTime: string;
  /** The user said when they woke. */
  wakeCorrected: boolean;
  wakeTimeUnreliable: boolean;
  efficiency: number;
  totalHours: number;
  inBedHours: number;
  evaluations: { label: string; status: 'good' | 'warn' | 'bad' }[];
  summary: string;
  /** "derived" when the night came without a score. */
  scoreOrigin: string;
  wakeCount: number;
};

/** One vital sign or index on one day, as the service describes it. */
export type MetricCard = {
  title: string;
  /** Whose it is, where it is a relative's. */
  memberName?: string;
  icon: string;
  current: string;
  /** The reference range. */
  range: string;
  status: string;
  /** Where the value is of another day than the one that is shown. */
  measuredOn?: string;
  dayDelta: string;
  weekDelta: string;
  desc?: string;
  /** What stands for every range that `trends` lacks. */
  trend: MetricTrend;
  trends?: Partial<Record<MetricRange, MetricTrend>>;
  /** Several lines: systolic before diastolic, or the parts of the nights. */
  multiSeries?: Partial<Record<MetricRange, MetricSeries[]>>;
  /** From the readings themselves: the curve has no more than one an hour. */
  dayFigures?: DayFigures;
  trendStats: string;
  currentAnalysis?: string[];
  /** What the value asks for, by the limits of whom it is of: it takes the place of what is said to everybody. */
  toDo?: { text: string; isUrgent: boolean };
  periodCompare: string[];
  constitutionImpact?: string[];
  tcm: { title: string; text: string }[];
  today?: MetricToday;
  calibration?: MetricCalibration;
  /** The values rest on what the user entered. */
  manualBacked?: boolean;
  emotionDetail?: EmotionDetail;
  apnea?: ApneaSummary;
  sleepQuality?: SleepQuality;
  sleepSession?: SleepSession;
};

export type MeasureHistoryRecord = {
  id: string | number;
  measuredAt: string;
  value: string;
  unit: string;
  /** "normal", or another word for what is out of range. */
  level: string;
  levelText: string;
  /** "auto" from the ring by itself, "single" for one metric, else a checkup. */
  source: string;
  /** Somebody wrote it down, and can take it back. */
  isTyped?: true;
};

/** The day for which a measurement counts: that of its user. */
export function measureDayKey(time: string): string {
  const moment = new Date(time);
  return Number.isNaN(+moment) ? '?' : fmtDate(moment);
}
