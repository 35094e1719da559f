import {
  CULTIVATION_SETTINGS_DEFAULTS,
  usualWeekStart,
  type CultivationSettings,
} from '@/cultivation/cultivationSettings';
import { ownSwitchOf, switchOf, withSwitches } from '@/core/notices/noticeSettings';
import { noticeSettingsOf } from '../core/notices';
import type { OwnRecords } from '../core/records';

type StoredSettings = CultivationSettings & { baseTasksHidden?: boolean };

const settingsOf = (own: OwnRecords) => own.one<Partial<StoredSettings>>('cultivation-settings');

/** The calendar's reminders stand among the notices as well: each is one switch. */
const REMINDERS = {
  remindSchedule: 'cultivation/goal',
  remindFestival: 'cultivation/solar',
  remindPlan: 'cultivation/plan',
} as const;
const REMINDER_KEYS = Object.keys(REMINDERS) as (keyof typeof REMINDERS)[];

function remindersOf(own: OwnRecords): Partial<CultivationSettings> {
  const notices = noticeSettingsOf(own).read() ?? {};
  const turned = REMINDER_KEYS.map((key) => [key, ownSwitchOf(notices, REMINDERS[key])] as const);
  return Object.fromEntries(turned.filter(([, isOn]) => isOn !== undefined));
}

/** Only what they have chosen themselves. */
export const chosenSettings = (own: OwnRecords): Partial<CultivationSettings> => settingsOf(own).read() ?? {};

export const readSettings = (own: OwnRecords, language = 'zh-CN'): StoredSettings => ({
  ...CULTIVATION_SETTINGS_DEFAULTS,
  weekStart: usualWeekStart(language),
  ...settingsOf(own).read(),
  ...remindersOf(own),
});

/** Takes any of the known settings; the others stay. */
export function changeSettings(own: OwnRecords, changes: Record<string, unknown>): StoredSettings {
  const known = ['baseTasksHidden', 'timezone', ...Object.keys(CULTIVATION_SETTINGS_DEFAULTS)];
  settingsOf(own).merge(Object.fromEntries(Object.entries(changes).filter(([key]) => known.includes(key))));
  const turned = REMINDER_KEYS.filter((key) => typeof changes[key] === 'boolean');
  const notices = noticeSettingsOf(own);
  if (turned.length) {
    const switches = turned.map((key) => switchOf(REMINDERS[key], changes[key] === true));
    notices.write(switches.reduce(withSwitches, notices.read() ?? {}));
  }
  return readSettings(own);
}
