import { DEFAULT_ALGORITHMS } from '@/checkup/estimates/defaultAlgorithms';
import {
  sanitizeReport,
  type VitalCheckupReport,
  type VitalReportItem,
} from '@/checkup/report/checkupReport';
import type { RingReadings } from '@/checkup/ring/ringReadings';
import type { Kept, OwnRecords } from '../core/records';
import type { Say } from '../core/speaker';
import { instrumentsOf } from './handReadings';
import { measuredOn } from './measuredOn';
import { describeVital, isVitalMetric, VITALS, type VitalItem } from './vitalItems';

/** A checkup of two minutes or more. Without an end it is still going on, or was left. */
export type Checkup = {
  deviceName: string;
  durationSec?: number;
  measured?: RingReadings;
  measuredAt?: string;
};

export const checkupsOf = (own: OwnRecords) => own.many<Checkup>('checkups');

/** Those with a report, by the time of measuring. */
export const RECORDED = { within: { from: '' }, sortedBy: 'date' } as const;

/** Shorter ones leave no report. */
const LEAST_SECONDS = 120;

export const isRecorded = ({ durationSec = 0 }: Checkup): boolean => durationSec >= LEAST_SECONDS;

/** What the app reckons from the readings, where no other instrument has shown it: name and icon. */
const ESTIMATES: Readonly<Record<string, readonly [name: string, icon: string]>> = {
  resp_rate: ['呼吸频率', 'wind'],
  anxiety: ['焦虑', 'face-frown-open'],
  depression: ['抑郁', 'cloud'],
  fatigue: ['疲劳', 'battery-half'],
  emotion: ['情绪', 'face-smile'],
  sympathetic: ['交感神经', 'bolt'],
  skin_water: ['皮肤水分', 'droplet'],
  cortisol: ['皮质醇', 'gauge-high'],
  depression_risk: ['抑郁风险', 'cloud-rain'],
  uric_acid: ['尿酸', 'flask'],
  tc: ['总胆固醇', 'flask'],
  tg: ['甘油三酯', 'flask'],
  hdl: ['高密度脂蛋白', 'flask'],
  ldl: ['低密度脂蛋白', 'flask'],
  blood_pressure: ['血压', 'gauge'],
  blood_glucose: ['血糖', 'cubes'],
  hemoglobin: ['血红蛋白', 'vial'],
};

/** The names are those of the readings, or keys of `ESTIMATES`. */
const SECTIONS = [
  {
    key: 'heart',
    title: '心肺',
    subtitle: '心跳、呼吸与血氧',
    items: ['heartRate', 'hrv', 'bloodOxygen', 'resp_rate', 'blood_pressure'],
  },
  {
    key: 'mind',
    title: '心神',
    subtitle: '压力与情绪',
    items: [
      'stress',
      'emotion',
      'anxiety',
      'depression',
      'fatigue',
      'sympathetic',
      'cortisol',
      'depression_risk',
    ],
    note: '情绪类指标由同一次心率变异性推演，彼此相关，仅供自我觉察，不能替代专业心理评估。',
  },
  { key: 'body', title: '体表', subtitle: '体温与水分', items: ['temperature', 'skin_water'] },
  {
    key: 'metabolism',
    title: '代谢参考',
    items: ['blood_glucose', 'uric_acid', 'tc', 'tg', 'hdl', 'ldl', 'hemoglobin'],
    ifAllEstimated: {
      subtitle: '统计估算，不作为健康判断依据',
      note: '戒指无法测量血液成分。以上为同类人群的统计估算，准确数值请以检验为准。',
    },
  },
];

/** It changes by the minute: a count of another hour says nothing of this one. */
const PASSING = 'resp_rate';

const BAND_COLORS = { normal: '#34C77B', warning: '#F5B83D', abnormal: '#E14D4D' };
/** Of what is reckoned without being judged. */
const NO_JUDGEMENT = '#B4AECB';

/** The bar of an estimate shows the bands by which its value is told. */
function bandsOf(name: string) {
  const [{ bands, gauge }] = DEFAULT_ALGORITHMS[name];
  const { inMin, inMax } = gauge || { inMin: 0, inMax: 100 };
  const placeOf = (value: number) =>
    (Math.min(inMax, Math.max(inMin, value)) - inMin) / ((inMax - inMin) / 100);
  return bands
    .map(({ max, level }, index) => ({
      color: bands.length === 1 ? NO_JUDGEMENT : BAND_COLORS[level],
      width: placeOf(max) - placeOf(bands[index - 1]?.max ?? inMin),
    }))
    .filter(({ width }) => width > 0);
}

const DAY_MS = 86_400_000;

/** Nobody is sent to hospital at once by what was read long ago. */
const asOf = (at: Date | string, { urgent, ...item }: VitalItem): VitalReportItem =>
  urgent && Date.now() - +new Date(at) < DAY_MS ? { ...item, urgent } : item;

/**
 * Tells the reports of somebody's checkups. What no ring can sense is what their other instruments have shown last; the
 * rest is left to the app, whose rules fill in the estimates and count. `traits` are those by whose limits they count.
 */
export function checkupReports(own: OwnRecords, say: Say, traits: readonly string[]) {
  const shownBy = instrumentsOf(own, traits);

  const itemOf = (
    name: string,
    { measured = {}, measuredAt, created_at }: Kept<Checkup>,
    until: Date,
  ): VitalReportItem[] => {
    if (isVitalMetric(name)) {
      const value = measured[name as keyof RingReadings];
      const { valid } = VITALS[name];
      return value && value >= valid[0] && value <= valid[1]
        ? [asOf(measuredAt ?? created_at, describeVital(name, value, traits).item)]
        : [];
    }
    const shown = name === PASSING ? undefined : shownBy(name, until);
    if (shown) {
      return [{ ...asOf(shown.at, shown.item), desc: measuredOn(shown.at, say), manualBacked: true }];
    }
    const [title, icon] = ESTIMATES[name];
    const gauge = { percent: 0, segments: bandsOf(name) };
    return [{ key: name, name: title, icon, value: '--', unit: '', level: 'normal', levelText: '', gauge }];
  };

  return (checkup: Kept<Checkup>): VitalCheckupReport => {
    const { deviceName, measured = {}, measuredAt = checkup.created_at } = checkup;
    // An estimate asks for a reading: one of the same evening stands in its place.
    const until = new Date(new Date(measuredAt).setHours(23, 59, 59, 999));
    const sections = SECTIONS.map(({ ifAllEstimated, ...section }) => {
      const items = section.items.flatMap((name) => itemOf(name, checkup, until));
      return { ...section, items, ...(!items.some(({ manualBacked }) => manualBacked) && ifAllEstimated) };
    }).filter(({ items }) => items.length);
    const summary = { observedRaw: measured, totalCount: 0, abnormalCount: 0 };
    const report = { measuredAt, deviceName, summary, sections };
    return { ...report, summary: sanitizeReport(report).summary };
  };
}

export function listedCheckup(checkup: Kept<Checkup>, { summary, measuredAt }: VitalCheckupReport) {
  const { id, deviceName, durationSec = 0 } = checkup;
  const { totalCount, abnormalCount } = summary;
  return { id, deviceName, durationSec, totalCount, abnormalCount, measuredAt };
}
