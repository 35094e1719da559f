import type { IconName } from '@/core/screen/Icon';
import { isFemale } from '@/core/profiles/gender';
import { zh } from '@/i18n/zh';

/** A vital sign that the archive has a tile for. */
export type VitalSlot = {
  /** The metric's own name, which its page and the service's cards use too. */
  key: string;
  icon: IconName;
  name: string;
  unit: string;
  /** Offered to women alone. */
  female: boolean;
};

type Row = readonly [key: string, icon: IconName, name: string, unit: string, female?: true];

const ROWS: readonly Row[] = zh([
  ['sleep', 'bed-outline', '睡眠', 'h'],
  ['emotion', 'happy-outline', '情绪', ''],
  ['stress', 'fitness-outline', '压力', ''],
  ['fatigue', 'battery-half-outline', '疲劳', ''],
  ['anxiety', 'alert-circle-outline', '焦虑', ''],
  ['depression', 'cloudy-outline', '抑郁', ''],
  ['temperature', 'thermometer-outline', '体温', '°C'],
  ['bloodOxygen', 'water', '血氧', '%'],
  ['heartRate', 'heart-outline', '心率', 'bpm'],
  ['hrv', 'pulse-outline', 'HRV', 'ms'],
  ['pulse', 'heart-half-outline', '脉搏', '/min'],
  ['bloodPressure', 'fitness-outline', '血压', 'mmHg'],
  ['bloodSugar', 'cube-outline', '血糖', 'mmol/L'],
  ['bloodLipid', 'nutrition-outline', '血脂', 'mmol/L'],
  ['breath', 'cloud-outline', '呼吸', '/min'],
  ['menstrual', 'moon-outline', '月经经期', '', true],
  ['ovulation', 'ellipse-outline', '排卵周期', '', true],
  ['cycleLength', 'calendar-outline', '生理周期', '天', true],
  ['nextPeriod', 'alarm-outline', '经期预测', '', true],
  ['basalTemp', 'thermometer-outline', '基础体温', '°C', true],
]);

/** In the order in which they are shown. */
export const VITAL_SLOTS: readonly VitalSlot[] = ROWS.map(([key, icon, name, unit, female = false]) => ({
  key,
  icon,
  name,
  unit,
  female,
}));

export const offeredSlots = (gender: string | null | undefined): readonly VitalSlot[] =>
  VITAL_SLOTS.filter(({ female }) => !female || isFemale(gender));
