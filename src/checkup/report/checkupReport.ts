import { deriveByKey, isDerivable } from '../estimates/vitalEstimates';
import type { EstimateInput, VitalEstimateInputs, VitalLevel } from '../estimates/vitalAlgorithm';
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
  /** Nothing has read it: it is reckoned from this. */
  derivedFrom?: EstimateInput;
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
export function extractMeasured(report: VitalCheckupReport): VitalEstimateInputs {
  const { observedRaw } = report.summary;
  if (observedRaw && typeof observedRaw === 'object') return observedRaw;
  const values = new Map(itemsOf(report).map(({ key, value }) => [key, value]));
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

  function rewrite(item: VitalReportItem): VitalReportItem {
    const { key, gauge } = item;
    if (!isTrustworthyMetric(key)) return toUnmeasured(item);
    if ((item.manualBacked || hasManualEntry(key)) && hasValue(item)) {
      return { ...item, manualBacked: true };
    }
    if (!isDerivable(key)) return item;
    const derived = deriveByKey(key, measured);
    if (!derived) return toUnmeasured(item);
    const { value, unit, level, levelText, ref, desc, derivedFrom, gaugePercent: percent } = derived;
    const segments = gauge?.segments?.length ? gauge.segments : DEFAULT_SEGMENTS;
    return {
      ...item,
      value,
      unit,
      level,
      levelText,
      ref,
      desc,
      derivedFrom,
      gauge: percent === undefined ? undefined : { percent, segments },
    };
  }

  const sections = (report.sections ?? []).map(({ note, ...section }) => {
    const items = (section.items ?? []).map(rewrite);
    const isAnythingMonitored = items.some(({ levelText }) => levelText !== MISS_LEVEL_TEXT['no-sensor']);
    return { ...section, items, ...(isAnythingMonitored && { note }) };
  });
  const items = itemsOf({ sections });
  const totalCount = items.filter(isAssessed).length;
  return {
    ...report,
    sections,
    summary: { ...report.summary, totalCount, abnormalCount: deviating(items).length },
  };
}

export const itemsOf = ({ sections = [] }: Pick<VitalCheckupReport, 'sections'>): VitalReportItem[] =>
  sections.flatMap(({ items = [] }) => items);

/**
 * A guess that says neither yes nor no is no test: "all normal" must not speak of a blood pressure nobody measured, nor of
 * moods that how evenly the heart beats doesn't tell.
 */
export const isAssessed = (item: VitalReportItem): boolean =>
  hasValue(item) && !(item.derivedFrom && (item.derivedFrom === 'hrv' || isNoBasisEstimate(item.key)));

/** What stands out, each reading once, however much is reckoned from it. */
export function deviating(items: readonly VitalReportItem[]): VitalReportItem[] {
  const notable = items.filter((item) => item.level !== 'normal' && isAssessed(item));
  const readings = new Set(notable.map(({ key, derivedFrom }) => !derivedFrom && key));
  return notable.filter(({ derivedFrom }) => {
    if (!derivedFrom) return true;
    const reading = MEASURED_ITEMS[derivedFrom];
    const isNew = !readings.has(reading);
    readings.add(reading);
    return isNew;
  });
}

/** The readings behind what stands out: how each of them is, and how many estimates stand out with it. */
export function readingsBehind(items: readonly VitalReportItem[]) {
  const notable = items.filter((item) => item.level !== 'normal' && isAssessed(item));
  const behind = (item: VitalReportItem) =>
    (item.derivedFrom && items.find(({ key }) => key === MEASURED_ITEMS[item.derivedFrom!])) || item;
  return [...new Set(notable.map(behind))].map((reading) => ({
    reading,
    estimates: notable.filter((item) => item !== reading && behind(item) === reading).length,
  }));
}

/** Whether a sensor or another instrument has read a value; the others are reckoned from these. */
export const isRead = (item: VitalReportItem): boolean => hasValue(item) && !item.derivedFrom;

export const countMeasured = (report: VitalCheckupReport): number =>
  itemsOf(report).filter((item) => isRead(item) && !item.manualBacked).length;

/** What other instruments have shown lately, each with its day. */
export const countBacked = (report: VitalCheckupReport): number =>
  itemsOf(report).filter((item) => isRead(item) && item.manualBacked).length;
