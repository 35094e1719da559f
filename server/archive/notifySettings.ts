import { ARCHIVE_NOTIFY_GROUPS, type ArchiveNotifySettings } from '@/records/settings/archiveNotifications';
import { ownSwitchOf, switchOf, withSwitches } from '@/core/notices/noticeSettings';
import { noticeSettingsOf } from '../core/notices';
import type { OwnRecords } from '../core/records';

type Switches = ArchiveNotifySettings['settings'];

const storedIn = (own: OwnRecords) => own.one<ArchiveNotifySettings>('archive-notifications');

const SHARED = ARCHIVE_NOTIFY_GROUPS.flatMap(({ switches }) => switches).flatMap(({ id, notice }) =>
  notice ? [{ id, notice }] : [],
);

/** What is not named is on. A switch that stands among the notices as well is the one there. */
export function readArchiveSwitches(own: OwnRecords): Switches {
  const notices = noticeSettingsOf(own).read() ?? {};
  const shared = SHARED.map(({ id, notice }) => [id, ownSwitchOf(notices, notice)]);
  return { ...storedIn(own).read()?.settings, ...Object.fromEntries(shared) };
}

export function writeArchiveSwitches(own: OwnRecords, settings: Switches) {
  storedIn(own).write({ settings });
  const notices = noticeSettingsOf(own);
  const turned = SHARED.flatMap(({ id, notice }) => {
    const isOn = settings[id];
    return isOn === undefined ? [] : [switchOf(notice, isOn)];
  });
  notices.write(turned.reduce(withSwitches, notices.read() ?? {}));
}

export const isOn = (own: OwnRecords, id: 'auto_save' | 'family_alert' | 'data_alert'): boolean =>
  readArchiveSwitches(own)[id] !== false;
