import type { ArchiveSwitch } from '@/records/settings/archiveNotifications';
import type { OwnRecords } from '../core/records';

type NotifySettings = { settings: Partial<Record<ArchiveSwitch, boolean>> };

/** What is not named is on. */
export const notifySettingsOf = (own: OwnRecords) => own.one<NotifySettings>('archive-notifications');

export const isOn = (own: OwnRecords, id: ArchiveSwitch): boolean =>
  notifySettingsOf(own).read()?.settings[id] !== false;
