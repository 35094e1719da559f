import { EFFECTIVE_VERSION_NAME } from '@/core/config/variant';
import { changePersonal, personalKv } from '@/core/storage/personalKv';
import { tg } from '@/i18n/translate';

import type { BarNoticeData } from './systemNotice';
import { askPermission, readPermission, setNoticeChannel, showNotice } from './systemNotices';
import { titleOfNotice } from './titleOfNotice';

/** A notice of the user's inbox. */
export interface ServerNotice {
  id: string;
  title: string;
  summary?: string;
  /** The whole text; each line is a paragraph. */
  content?: string;
  sender?: string;
  /** Where the notice leads. */
  deeplink?: string;
  /** Somebody of whom the user may want to hear no more. */
  about?: { id: string; name: string };
  category?: string;
  created_at?: string;
  read?: boolean;
}

const ALERTS = 'health-alerts';

const SEEN_IDS = 'notify.bar.seenIds';
const FIRST_SYNC_DONE = 'notify.bar.firstSyncDone';
const MASTER_ENABLED = 'notify.bar.masterEnabled';

/** So many of the latest are told from new ones. */
export const MOST_SEEN = 50;
const MOST_AT_ONCE = 3;
const DAY_MS = 86_400_000;
const HOUR_MS = 3_600_000;

export const requestBarPermission = (): Promise<boolean> =>
  askPermission().then(
    ({ granted }) => granted,
    () => false,
  );

export const getBarPermission = (): Promise<{ granted: boolean; canAsk: boolean }> =>
  readPermission().catch(() => ({ granted: false, canAsk: false }));

/** Keeps on the device whether the user wants notices at all. */
export const cacheMasterEnabled = (on: boolean): Promise<void> =>
  personalKv.set(MASTER_ENABLED, on ? '1' : '0').catch(() => {});

/** Shows a health alert at once. */
export async function presentAlertNotification(
  title: string,
  message: string,
  { sound = true, route = '/vital-alert' }: { sound?: boolean; route?: string } = {},
): Promise<void> {
  const data: BarNoticeData = { route };
  const notice = { title, body: message || title, data, sound, isUrgent: true };
  try {
    await setNoticeChannel({ id: ALERTS, name: tg('健康预警') });
    await showNotice(notice, ALERTS);
  } catch {
    // The app shows the alert by itself, too.
  }
}

/** Shows what is new in the inbox. */
export const syncBarNotifications = (notices: readonly ServerNotice[]): Promise<void> =>
  // A store that cannot be read leaves the bar as it is.
  sync(notices).catch(() => {});

async function sync(notices: readonly ServerNotice[]) {
  if (!Array.isArray(notices) || notices.length === 0) return;
  // What is further down was new once; only these are remembered, so only these can be told from new ones.
  const latest = notices.filter(({ id }) => id).slice(0, MOST_SEEN);
  const ids = latest.map(({ id }) => id);
  const isMuted = (await personalKv.get(MASTER_ENABLED).catch(() => null)) === '0';
  if (!isMuted && !(await getBarPermission()).granted) return;

  const isFirst = (await personalKv.get(FIRST_SYNC_DONE)) !== '1';
  // Noted before they are shown: of two syncs at once only one shows them.
  let seen = new Set<unknown>();
  await changePersonal(SEEN_IDS, idsIn, (before) => {
    seen = new Set(before);
    return ids;
  });
  if (isFirst) await personalKv.set(FIRST_SYNC_DONE, '1');
  if (isMuted) return;
  const now = Date.now();
  const fresh = latest
    .filter(({ id, read }) => !seen.has(id) && read !== true)
    .filter((notice) => !isFirst || isRecent(notice, now))
    .filter(({ title }) => !isStaleVersionNotice(title))
    .slice(0, isFirst ? 1 : MOST_AT_ONCE);
  for (const notice of fresh) {
    const { id, summary } = notice;
    const title = titleOfNotice(notice, tg);
    const data: BarNoticeData = { notifId: id, route: routeForNotice(notice) };
    // One that the system refuses keeps no other back.
    await showNotice({ title, body: summary || title, data }).catch(() => {});
  }
}

const idsIn = (value: unknown) => (Array.isArray(value) ? (value as unknown[]) : undefined);

function isRecent({ created_at }: ServerNotice, now: number): boolean {
  if (!created_at) return true;
  const age = now - Date.parse(created_at);
  return age < DAY_MS && age > -HOUR_MS;
}

type Version = readonly number[] | undefined;

const versionIn = (text: string, pattern: RegExp): Version => pattern.exec(text)?.slice(1).map(Number);

/** Whether it announces a version that is already here. */
export function isStaleVersionNotice(title?: string): boolean {
  const announced = versionIn(title ?? '', /^版本更新\s*v?(\d+)\.(\d+)\.(\d+)/);
  const running = versionIn(EFFECTIVE_VERSION_NAME.trim(), /^(\d+)\.(\d+)\.(\d+)/);
  if (!announced || !running) return false;
  const differing = announced.findIndex((number, place) => number !== running[place]);
  return differing < 0 || announced[differing] < running[differing];
}

/** The screen on which a notice is told in full. */
export const routeForNotice = ({ category, title }: ServerNotice): string =>
  category === 'system' && title?.includes('版本更新') ? '/settings-about' : '/notifications';
