import { showAlert } from '@/core/dialogs/showAlert';
import { initRuntimeLanguage } from '@/core/language/startUpLanguage';
import { readStored, writeStored } from '@/core/storage/kv';
import { randomUuid } from '@/core/storage/randomUuid';
import { takeTurns } from '@/core/storage/takeTurns';
import { momentInList } from '@/i18n/dayInFigures';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tg } from '@/i18n/translate';

import type { NoticeTap, NoticeTime, SystemNotice } from './systemNotice';

const SCHEDULE = '@chenglan/notices/schedule/v1';
const LOOK_EVERY_MS = 20_000;
/** Browsers let a page that nobody sees look once a minute. */
const CLOSED_AFTER_MS = 90_000;
const LOOKED_AT = '@chenglan/notices/looked-at/v1';

/** `at` is a moment, or the hour and minute of every day. */
type Scheduled = { id: string; notice: SystemNotice; at: number | { hour: number; minute: number } };

const followers = new Set<(tap: NoticeTap) => void>();
const permissionNow = () => (typeof Notification === 'undefined' ? 'denied' : Notification.permission);

export const readPermission = async () => ({
  granted: permissionNow() === 'granted',
  canAsk: permissionNow() === 'default',
});

export async function askPermission() {
  if (permissionNow() === 'default') await Notification.requestPermission();
  return readPermission();
}

/** Browsers know no kinds of notices. */
export const setNoticeChannel = async () => {};

export const showNotice = (notice: SystemNotice): Promise<void> => show(notice, randomUuid());

async function show({ title, body, data, sound }: SystemNotice, id: string) {
  const icon = document.querySelector<HTMLLinkElement>('link[rel~="icon"]')?.href;
  // Two pages of the app show the same notice once.
  const shown = new Notification(title, { body, icon, tag: id, silent: sound === false });
  shown.onclick = () => {
    window.focus();
    shown.close();
    followers.forEach((follow) => follow({ id, data }));
  };
}

export function onNoticeTap(follow: (tap: NoticeTap) => void): () => void {
  followers.add(follow);
  return () => void followers.delete(follow);
}

/** A closed page is opened by no notice. */
export const takeOpeningTap = (): NoticeTap | undefined => undefined;

// A browser schedules nothing: as long as a page is open, it looks itself at what has become due.
const readSchedule = async (): Promise<Scheduled[]> =>
  (await readStored(SCHEDULE, (value) => (Array.isArray(value) ? value.filter(isNamed) : undefined))) ?? [];

/** Earlier versions kept some under names that nobody knows any more. */
const isNamed = ({ id }: Scheduled) => id.includes('/');

const inTurn = takeTurns();

const change = (edit: (scheduled: Scheduled[]) => Scheduled[]): Promise<void> =>
  inTurn(async () => {
    if (!(await writeStored(SCHEDULE, edit(await readSchedule())))) throw new Error('The store is full.');
  });

/** Nothing rings for a page that is closed. */
export const RINGS_WHILE_OPEN_ONLY = true;
export const HOLDS_FEW = false;

export const ringsOnTime = async () => true;
export const askToRingOnTime = ringsOnTime;

export function scheduleNotice(id: string, notice: SystemNotice, time: NoticeTime): Promise<void> {
  const at = time instanceof Date ? time.getTime() : time;
  return change((scheduled) => [...scheduled.filter((other) => other.id !== id), { id, notice, at }]);
}

export const scheduledNoticeIds = async () => (await readSchedule()).map(({ id }) => id);

export const cancelAllNotices = (): Promise<void> => change(() => []);

export const cancelNotice = (cancelled: string): Promise<void> =>
  change((scheduled) => scheduled.filter(({ id }) => id !== cancelled));

let lookedAt: number | undefined;

async function showDue() {
  const to = Date.now();
  const from = lookedAt ?? (await readStored(LOOKED_AT, Number)) ?? to;
  // Of what came while no page was open all is told at once.
  const wasClosed = lookedAt === undefined && to - from > CLOSED_AFTER_MS;
  lookedAt = to;
  const scheduled = await readSchedule();
  await writeStored(LOOKED_AT, to);
  const due = scheduled.flatMap(({ id, notice, at }) => {
    const moment = momentsOf(at, to).find((time) => time > from && time <= to);
    return moment ? [{ id, notice, moment }] : [];
  });
  if (wasClosed) await tellMissed(due);
  else for (const { id, notice, moment } of due) await show(notice, `${id} ${moment}`).catch(() => {});
  const isOver = ({ at }: Scheduled) => typeof at === 'number' && at <= to;
  if (scheduled.some(isOver)) await change((all) => all.filter((entry) => !isOver(entry)));
}

const DAY_MS = 86_400_000;

/** The latest come first: of a daily notice today's and yesterday's. */
const momentsOf = (at: Scheduled['at'], now: number) =>
  typeof at === 'number'
    ? [at]
    : [now, now - DAY_MS].map((day) => new Date(day).setHours(at.hour, at.minute, 0, 0));

async function tellMissed(due: readonly { notice: SystemNotice; moment: number }[]) {
  if (due.length === 0) return;
  // The page has only just begun to load.
  await initRuntimeLanguage();
  await loadLanguage(getRuntimeLanguage());
  const lines = [...due]
    .sort((one, other) => one.moment - other.moment)
    .map(({ notice, moment }) => `${momentInList(moment)} ${notice.title}`);
  showAlert(tg('页面关着时，这些提醒没能响'), lines.join('\n'));
}

const look = () => void showDue().catch(() => {});
look();
setInterval(look, LOOK_EVERY_MS);
