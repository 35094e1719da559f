import { onPersonChange } from '@/core/storage/personalKv';
import { zh } from '@/i18n/zh';

/** Why a metric has no real value. */
export type MissReason = 'no-sensor' | 'derive-need-hrv' | 'not-captured' | 'estimated-elsewhere';

/** One vital sign as the archive lists it. */
export type VitalCard = {
  key: string;
  name?: string;
  icon?: string;
  /** "--" where there is none. */
  value: string | number;
  unit: string;
  /** "normal" or "warn". */
  status: string;
  statusText: string;
  trend: string;
  /** "derived" when the service has estimated it from the ring's signals. */
  source?: string;
  /** It rests on readings that the user entered. */
  manualBacked?: boolean;
  female?: boolean;
};

const FROM_HRV = ['anxiety', 'depression', 'fatigue', 'emotion'];
const MEASURED = new Set([
  ...['heart_rate', 'spo2', 'body_temperature', 'hrv', 'stress', 'step', 'ecg', 'heartRate', 'bloodOxygen'],
  ...['temperature', 'pulse', 'sleep', 'resp_rate', 'breath', ...FROM_HRV],
]);
/** Nothing that a ring senses tells them. */
const NO_BASIS = new Set([
  ...['uric_acid', 'tc', 'tg', 'hdl', 'ldl', 'blood_pressure', 'blood_glucose', 'hemoglobin'],
  ...['bloodPressure', 'bloodSugar', 'bloodLipid'],
]);
/** Nor these: what is reckoned for them is no verdict. */
const UNKNOWABLE = new Set([...NO_BASIS, 'cortisol', 'depression', 'depression_risk', 'skin_water']);
const ESTIMATED = new Set(['sympathetic', 'cortisol', 'depression_risk', 'skin_water', ...NO_BASIS]);
const CYCLE = new Set(['menstrual', 'ovulation', 'cycleLength', 'nextPeriod', 'basalTemp']);
const OUTSIDE_DEVICE = new Set([...NO_BASIS].filter((key) => key !== 'uric_acid'));

/** Who enters the one has entered the other. */
const ALIASES: ReadonlyMap<string, string> = new Map([
  ['bloodPressure', 'blood_pressure'],
  ['blood_pressure', 'bloodPressure'],
  ['bloodSugar', 'blood_glucose'],
  ['blood_glucose', 'bloodSugar'],
  ['breath', 'resp_rate'],
  ['resp_rate', 'breath'],
  ['bloodLipid', 'tc'],
  ...['tc', 'tg', 'hdl', 'ldl', 'blood_lipid'].map((key) => [key, 'bloodLipid'] as const),
]);

/** For the time that the app runs. */
const enteredByHand = new Set<string>();
const backedOnServer = new Set<string>();

const mark = (entries: Set<string>, key: string) => {
  entries.add(key);
  const alias = ALIASES.get(key);
  if (alias) entries.add(alias);
};

export const markManualEntry = (key: string): void => mark(enteredByHand, key);
export const markServerManualBacked = (key: string): void => void (key && mark(backedOnServer, key));
export const hasManualEntry = (key: string): boolean => enteredByHand.has(key) || backedOnServer.has(key);
export function __resetManualEntries(): void {
  enteredByHand.clear();
  backedOnServer.clear();
}

// What one person has entered backs nobody else's values.
onPersonChange(__resetManualEntries);

export const isEstimatedMetric = (key: string): boolean => ESTIMATED.has(key);
export const isNoBasisEstimate = (key: string): boolean => UNKNOWABLE.has(key);
export const isCycleMetric = (key: string): boolean => CYCLE.has(key);
/** Whether a value of it can have a real basis. */
export const isTrustworthyMetric = (key: string): boolean =>
  MEASURED.has(key) || ESTIMATED.has(key) || enteredByHand.has(key);

export function missReasonOf(key: string): MissReason {
  if (FROM_HRV.includes(key)) return 'derive-need-hrv';
  return ESTIMATED.has(key) ? 'estimated-elsewhere' : 'not-captured';
}

export const MISS_LEVEL_TEXT: Record<MissReason, string> = zh({
  'no-sensor': '未监测',
  'derive-need-hrv': '未测得',
  'not-captured': '未测得',
  'estimated-elsewhere': '未监测',
});

export const MISS_TREND: Record<MissReason, string> = zh({
  'no-sensor': '需外部设备录入',
  'derive-need-hrv': '完成微体检后自动推算',
  'not-captured': '佩戴戒指后自动同步',
  'estimated-elsewhere': '微体检可见估算值',
});

export const MISS_DESC: Record<MissReason, string> = zh({
  'no-sensor': '智能戒指无此项传感器，需由血压计、血糖仪等外部设备或医学检验录入',
  'derive-need-hrv': '本项由心率变异性(HRV)推演，本次未采集到有效 HRV，请佩戴妥当后重新测量',
  'not-captured': '本次未采集到有效数据，请确认佩戴贴合、测量时静止后重试',
  'estimated-elsewhere': '完成微体检可查看统计估算值；如需准确数值请用血压计、血糖仪等设备录入',
});

const isValue = (value: VitalCard['value']) => !['', '-', '--'].includes(String(value ?? '').trim());

export const hasRealValue = ({ key, value }: Pick<VitalCard, 'key' | 'value'>): boolean =>
  (isTrustworthyMetric(key) || isCycleMetric(key)) && isValue(value);

const TEXTS = zh({
  outside: '使用外部设备测量后录入',
  derived: '推演',
  fromRing: '由戒指信号推演',
  fromHeart: '由实测心率推算',
  usual: '正常',
  unusual: '偏离参考',
});

/** The cards with a value only where it rests on something. */
export function sanitizeVitalCards(cards: readonly VitalCard[]): VitalCard[] {
  const breath = breathFrom(cards.find(({ key }) => key === 'heartRate'));
  for (const { key, manualBacked } of cards) if (manualBacked) markServerManualBacked(key);

  return cards.map((card) => {
    const { key, source, trend } = card;
    if (isCycleMetric(key)) return card;
    if (key === 'breath') return breath === null ? withoutValue(card) : breathCard(card, breath);
    if (isTrustworthyMetric(key) && !isEstimatedMetric(key)) return card;
    if (isEstimatedMetric(key) && hasManualEntry(key)) return card;
    if (isEstimatedMetric(key) && source === 'derived') {
      return { ...card, status: 'normal', statusText: TEXTS.derived, trend: trend || TEXTS.fromRing };
    }
    return withoutValue(card);
  });
}

function withoutValue(card: VitalCard): VitalCard {
  const reason = missReasonOf(card.key);
  return {
    ...card,
    value: '--',
    unit: '',
    status: 'normal',
    statusText: MISS_LEVEL_TEXT[reason],
    trend: OUTSIDE_DEVICE.has(card.key) ? TEXTS.outside : MISS_TREND[reason],
  };
}

/** At rest the heart beats four times a breath. */
function breathFrom(heart: VitalCard | undefined): number | null {
  const rate = heart && hasRealValue(heart) ? Number.parseFloat(String(heart.value)) : NaN;
  return rate >= 40 && rate <= 190 ? Math.round(rate / 4) : null;
}

function breathCard(card: VitalCard, breaths: number): VitalCard {
  const isUsual = breaths >= 12 && breaths <= 20;
  return {
    ...card,
    value: String(breaths),
    status: isUsual ? 'normal' : 'warn',
    statusText: isUsual ? TEXTS.usual : TEXTS.unusual,
    trend: TEXTS.fromHeart,
  };
}
