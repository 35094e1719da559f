import { entryIn } from '@/almanac/entryIn';
import { isFemale } from '@/core/profiles/gender';
import { sanitizeVitalCards, type VitalCard } from '@/checkup/metricTrust';
import type { IconName } from '@/core/screen/Icon';
import { T } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { offeredSlots } from './vitalSlots';

export type VitalTile = Pick<VitalCard, 'key' | 'unit' | 'status' | 'statusText' | 'trend'> & {
  icon: IconName;
  name: string;
  value: string;
  /** The service has no card for it. */
  isPlaceholder?: boolean;
};

const NO_VALUE = '--';
const NO_DATA = zh('暂无数据');

/** What a ring cannot measure, and where its value comes from. */
const VITAL_MANUAL_HINTS: Record<string, string | undefined> = zh({
  bloodPressure: '需血压计录入',
  bloodSugar: '需血糖仪录入',
  bloodLipid: '需化验单录入',
  breath: '需手动录入',
});
const MANUAL_ENTRY_METRICS = new Set(Object.keys(VITAL_MANUAL_HINTS));

const VITAL_STATUS_COLORS: Record<string, string | undefined> = {
  normal: T.success,
  good: T.success,
  warn: T.warning,
  low: T.warning,
  high: T.danger,
};
export const statusColorOf = (status: string): string => entryIn(VITAL_STATUS_COLORS, status) ?? T.success;

const empty = (slot: Pick<VitalTile, 'key' | 'icon' | 'name' | 'unit'>): VitalTile => ({
  ...slot,
  value: NO_VALUE,
  status: 'normal',
  statusText: entryIn(VITAL_MANUAL_HINTS, slot.key) ?? NO_DATA,
  trend: '',
  isPlaceholder: true,
});

/** What stands there while every tile is hidden. */
export const FALLBACK_VITAL_TILES: readonly VitalTile[] = (
  zh([
    ['heartRate', 'heart-outline', '心率'],
    ['bloodOxygen', 'water-outline', '血氧'],
    ['temperature', 'thermometer-outline', '温度'],
    ['breath', 'pulse-outline', '呼吸频率'],
  ]) satisfies [string, IconName, string][]
).map(([key, icon, name]) => ({
  ...empty({ key, icon: icon as IconName, name, unit: '' }),
  statusText: NO_DATA,
}));

/** The tiles of somebody of this gender, without those that the user has hidden. */
export function vitalTilesOf(
  cards: readonly VitalCard[],
  gender: string | undefined,
  visible: readonly string[] | null,
): VitalTile[] {
  const known = sanitizeVitalCards(cards).filter(({ female }) => !female || isFemale(gender));
  return offeredSlots(gender)
    .filter(({ key }) => !visible || visible.includes(key))
    .map((slot) => {
      const card = known.find(({ key }) => key === slot.key);
      if (!card) return empty(slot);
      const { icon = slot.icon, name = slot.name, value, ...told } = card;
      return { ...told, icon: icon as IconName, name, value: String(value) };
    });
}

/** Whether a tap leads to the entry of a value instead of to the metric's page. */
export const asksForEntry = ({ key, value, isPlaceholder }: VitalTile): boolean =>
  MANUAL_ENTRY_METRICS.has(key) && (isPlaceholder === true || value.trim() === NO_VALUE);
