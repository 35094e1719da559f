import type { OwnRecords } from '../core/records';

type NotifySettings = { settings: Record<string, boolean> };

/** What is not named is on. */
export const notifySettingsOf = (own: OwnRecords) => own.one<NotifySettings>('archive-notifications');

export const keepsWhatIsSaid = (own: OwnRecords): boolean =>
  notifySettingsOf(own).read()?.settings.auto_save !== false;
