import { readStored, writeStored } from '@/core/storage/kv';
import { takeTurns } from '@/core/storage/takeTurns';

import type { NoticeChannel, NoticeTime, SystemNotice } from './systemNotice';
import { cancelNotice, readPermission, scheduleNotice, setNoticeChannel } from './systemNotices';

/** What the device reminds of by itself, all of one kind together. */
export type ReminderKind = {
  channel: NoticeChannel;
  /** Where the device keeps the ids: whoever signs in next has to find what still rings for the last person. */
  registry: string;
  /** How many it may hold. iPhone keeps 64 notices of an app and drops the rest: all kinds together stay below. */
  room: number;
};

export type Reminder = { notice: SystemNotice; time: NoticeTime };

export const isAllowed = (asked: Promise<{ granted: boolean }>): Promise<boolean> =>
  asked.then(
    ({ granted }) => granted,
    () => false,
  );

export async function readReminderIds({ registry }: ReminderKind): Promise<string[]> {
  const ids = await readStored(registry, (value) => (Array.isArray(value) ? value : undefined));
  return (ids ?? []).filter((id) => typeof id === 'string');
}

const inTurn = takeTurns();

/**
 * Lets the device hold these reminders of a kind and no others, the soonest where there is no room for all; undefined where
 * it may not remind at all. One that the system refuses keeps no other back.
 */
export const replaceReminders = (kind: ReminderKind, reminders: readonly Reminder[]) =>
  inTurn(async (): Promise<number | undefined> => {
    const { channel, registry, room } = kind;
    await setNoticeChannel(channel).catch(() => {});
    const earlier = await readReminderIds(kind);
    for (const id of earlier) await cancelNotice(id).catch(() => {});
    if (earlier.length > 0) await writeStored(registry, []);
    if (!(await isAllowed(readPermission()))) return undefined;

    const ids: string[] = [];
    for (const { notice, time } of soonest(reminders, room)) {
      const id = await scheduleNotice(notice, time, channel.id).catch(() => undefined);
      if (id) ids.push(id);
    }
    await writeStored(registry, ids);
    return ids.length;
  });

/** What rings every day has only one notice for all its days, and comes first. */
function soonest(reminders: readonly Reminder[], room: number): readonly Reminder[] {
  if (reminders.length <= room) return reminders;
  const momentOf = ({ time }: Reminder) => (time instanceof Date ? time.getTime() : 0);
  return [...reminders].sort((a, b) => momentOf(a) - momentOf(b)).slice(0, room);
}
