import {
  CULTIVATION_SETTINGS_DEFAULTS,
  usualWeekStart,
  type CultivationSettings,
} from '@/cultivation/cultivationSettings';
import type { OwnRecords } from '../core/records';

type StoredSettings = CultivationSettings & { baseTasksHidden?: boolean };

const settingsOf = (own: OwnRecords) => own.one<Partial<StoredSettings>>('cultivation-settings');

/** Only what they have chosen themselves. */
export const chosenSettings = (own: OwnRecords): Partial<CultivationSettings> => settingsOf(own).read() ?? {};

export const readSettings = (own: OwnRecords, language = 'zh-CN'): StoredSettings => ({
  ...CULTIVATION_SETTINGS_DEFAULTS,
  weekStart: usualWeekStart(language),
  ...settingsOf(own).read(),
});

/** Takes any of the known settings; the others stay. */
export function changeSettings(own: OwnRecords, changes: Record<string, unknown>): StoredSettings {
  const known = ['baseTasksHidden', 'timezone', ...Object.keys(CULTIVATION_SETTINGS_DEFAULTS)];
  settingsOf(own).merge(Object.fromEntries(Object.entries(changes).filter(([key]) => known.includes(key))));
  return readSettings(own);
}
