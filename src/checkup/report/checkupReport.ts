import { deriveByKey, isDerivable } from '../estimates/vitalEstimates';
import type { VitalEstimateInputs, VitalLevel } from '../estimates/vitalAlgorithm';
import {
  hasManualEntry,
  isNoBasisEstimate,
  isTrustworthyMetric,
  MISS_DESC,
  MISS_LEVEL_TEXT,
  missReasonOf,
} from '../metricTrust';

type GaugeSegment = { color: string; width: number };

/** One measured or estimated item. */
export type VitalReportItem = {
  key: string;
  name: string;
  /** Of Font Awesome 6. */
  icon: string;
  /** "--" when there is none. */
  value: string;
  unit: string;
  level: VitalLevel;
  levelText: string;
  ref?: string;
  desc?: string;
  gauge?: { percent: number; segments: readonly GaugeSegment[] };
  /** What to do at once, where it cannot wait until tomorrow. */
  urgent?: string;
  /** Another instrument has shown it. */
  manualBacked?: boolean;
};

type ReportSection = {
  key: string;
  title: string;
  subtitle?: string;
  note?: string;
  items?: readonly VitalReportItem[];
};

export type VitalCheckupReport = {
  measuredAt: string;
  deviceName?: string;
  summary: { observedRaw?: VitalEstimateInputs; totalCount: number; abnormalCount: number };
  sections?: readonly ReportSection[];
};

const MEASURED_ITEMS = {
  heartRate: 'heart_rate',
  hrv: 'hrv',
  stress: 'stress',
  bloodOxygen: 'spo2',
  temperature: 'body_temperature',
} as const satisfies Record<keyof VitalEstimateInputs, string>;

const DEFAULT_SEGMENTS: readonly GaugeSegment[] = ['#4F8EF5', '#34C77B', '#F5B83D', '#E14D4D'].map(
  (color) => ({
    color,
    width: 25,
  }),
);

/** What the ring has measured, as the service kept it or as the items say it. */
export function extractMeasured({ summary, sections = [] }: VitalCheckupReport): VitalEstimateInputs {
  const { observedRaw } = summary;
  if (observedRaw && typeof observedRaw === 'object') return observedRaw;
  const values = new Map(sections.flatMap(({ items = [] }) => items).map(({ key, value }) => [key, value]));
  return Object.fromEntries(
    Object.entries(MEASURED_ITEMS).map(([input, key]) => {
      const reading = Number.parseFloat(values.get(key) ?? '');
      return [input, Number.isFinite(reading) ? reading : null];
    }),
  );
}

const hasValue = ({ value }: VitalReportItem) => !!value && value !== '--';

export function toUnmeasured({ ref, gauge, ...item }: VitalReportItem): VitalReportItem {
  const reason = missReasonOf(item.key);
  return {
    ...item,
    value: '--',
    unit: '',
    level: 'normal',
    levelText: MISS_LEVEL_TEXT[reason],
    desc: MISS_DESC[reason],
  };
}

/** The report with estimates of this device's own, without what nobody can have measured, and counted anew. */
export function sanitizeReport(report: VitalCheckupReport): VitalCheckupReport {
  const measured = extractMeasured(report);
  let totalCount = 0;
  let abnormalCount = 0;
  // A guess that is not judged is no test either: "all normal" must not speak of a blood pressure nobody measured. And
  // one reading out of range is one warning, however much is reckoned from it.
  const count = (item: VitalReportItem) => {
    totalCount += 1;
    if (item.level !== 'normal') abnormalCount += 1;
    return item;
  };
  /** Moods that follow from how evenly the heart beat are one and the same value. */
  let hasMood = false;

  function rewrite(item: VitalReportItem): VitalReportItem | readonly [] {
    const { key, gauge } = item;
    if (!isTrustworthyMetric(key)) return toUnmeasured(item);
    if ((item.manualBacked || hasManualEntry(key)) && hasValue(item)) {
      return count({ ...item, manualBacked: true });
    }
    if (!isDerivable(key)) return count(item);
    const derived = deriveByKey(key, measured);
    if (!derived) return toUnmeasured(item);
    const isFromBeats = derived.derivedFrom === 'hrv' && !isNoBasisEstimate(key);
    if (isFromBeats && hasMood) return [];
    hasMood ||= isFromBeats;
    const { value, unit, level, levelText, ref, desc, gaugePercent: percent } = derived;
    const segments = gauge?.segments?.length ? gauge.segments : DEFAULT_SEGMENTS;
    if (!isFromBeats && !isNoBasisEstimate(key)) totalCount += 1;
    return {
      ...item,
      value,
      unit,
      level,
      levelText,
      ref,
      desc,
      gauge: percent === undefined ? undefined : { percent, segments },
    };
  }

  const sections = (report.sections ?? []).map(({ note, ...section }) => {
    const items = (section.items ?? []).flatMap(rewrite);
    const isAnythingMonitored = items.some(({ levelText }) => levelText !== MISS_LEVEL_TEXT['no-sensor']);
    return { ...section, items, ...(isAnythingMonitored && { note }) };
  });
  return { ...report, sections, summary: { ...report.summary, totalCount, abnormalCount } };
}

/** Whether a sensor or another instrument has read a value; the others are reckoned from these. */
export const isRead = (item: VitalReportItem): boolean =>
  hasValue(item) && (!isDerivable(item.key) || !!item.manualBacked);

export const countMeasured = ({ sections = [] }: VitalCheckupReport): number =>
  sections.flatMap(({ items = [] }) => items).filter(isRead).length;
