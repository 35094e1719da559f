import { takeTurns } from '@/core/storage/takeTurns';
import { tg } from '@/i18n/translate';

import { lookWhetherOnTime } from './ringOnTime';
import type { NoticeChannel, NoticeTime, SystemNotice } from './systemNotice';
import {
  cancelAllNotices,
  cancelNotice,
  HOLDS_FEW,
  readPermission,
  scheduledNoticeIds,
  scheduleNotice,
  setNoticeChannel,
} from './systemNotices';

/** What the device reminds of by itself, all of one kind together. */
export type ReminderKind = {
  channel: NoticeChannel;
  /** How many it may hold: all kinds together stay below what the device keeps. */
  room: { iPhone: number; others: number };
  /** More follow than are known ahead. */
  goesOn?: boolean;
};

export type Reminder = {
  /** Nothing else of its kind reminds of this at this time. */
  about: string;
  notice: SystemNotice;
  time: NoticeTime;
};

export const isAllowed = (asked: Promise<{ granted: boolean }>): Promise<boolean> =>
  asked.then(
    ({ granted }) => granted,
    () => false,
  );

const beginningOf = ({ channel }: ReminderKind) => `${channel.id}/`;
const idOf = (kind: ReminderKind, { about, time }: Reminder) =>
  `${beginningOf(kind)}${about}/${time instanceof Date ? time.getTime() : `${time.hour}:${time.minute}`}`;

const allHeld = (): Promise<readonly string[]> => scheduledNoticeIds().catch(() => []);

/** The ids of those that still ring. */
export const heldReminders = async (kind: ReminderKind): Promise<string[]> =>
  (await allHeld()).filter((id) => id.startsWith(beginningOf(kind)));

/** Older versions let the system name them: nothing else would ever end these. */
const isOfOlderVersion = (id: string) => !id.includes('/');

const inTurn = takeTurns();

/**
 * Lets the device hold these reminders of a kind and no others, the soonest where there is no room for all; undefined where
 * it may not remind at all. One that the system refuses keeps no other back. If the app ends meanwhile, what is wanted rings
 * once all the same, and the next time finishes it.
 */
export const replaceReminders = (kind: ReminderKind, reminders: readonly Reminder[]) =>
  inTurn(async (): Promise<number | undefined> => {
    const { channel } = kind;
    await setNoticeChannel(channel).catch(() => {});
    const mayRemind = await isAllowed(readPermission());
    const wanted = new Map(
      (mayRemind ? soonest(kind, reminders) : []).map((reminder) => [idOf(kind, reminder), reminder]),
    );
    const held = await heldReminders(kind);
    const unwanted = [...held.filter((id) => !wanted.has(id)), ...(await allHeld()).filter(isOfOlderVersion)];
    const cancel = (ids: readonly string[]) => Promise.all(ids.map((id) => cancelNotice(id).catch(() => {})));

    let count = 0;
    for (const [id, { notice, time }] of wanted) {
      const isSet = scheduleNotice(id, notice, time, channel.id);
      count += await isSet.then(
        () => 1,
        () => 0,
      );
      // One goes for each that comes: an iPhone that holds too many drops some by its own choice.
      if (!held.includes(id)) await cancel(unwanted.splice(0, 1));
    }
    await cancel(unwanted);
    if (count > 0) await lookWhetherOnTime();
    return mayRemind ? count : undefined;
  });

/** Whoever leaves the device takes along all that it would remind of. */
export const stopReminding = (): Promise<void> => inTurn(() => cancelAllNotices().catch(() => {}));

/** What rings every day has only one notice for all its days, and comes first. */
function soonest({ room, goesOn }: ReminderKind, reminders: readonly Reminder[]): readonly Reminder[] {
  const momentOf = ({ time }: Reminder) => (time instanceof Date ? time.getTime() : 0);
  const inOrder = [...reminders].sort((a, b) => momentOf(a) - momentOf(b));
  const first = inOrder.slice(0, HOLDS_FEW ? room.iPhone : room.others);
  const last = first.at(-1);
  // Whoever doesn't open the app until then would not know why it falls silent.
  if (last && momentOf(last) && (goesOn || first.length < inOrder.length)) {
    const body = `${last.notice.body}\n${tg('打开澄岚，后面的提醒才会继续')}`;
    first.splice(-1, 1, { ...last, notice: { ...last.notice, body } });
  }
  return first;
}
