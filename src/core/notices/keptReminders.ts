import { changePersonal, readPersonal } from '@/core/storage/personalKv';

import { scheduleNotice } from './systemNotices';

type Reminder = { title: string; body: string; /** In milliseconds. */ at: number };

const KEPT = 'reminders_once_v1';

const remindersIn = (value: unknown) => (Array.isArray(value) ? (value as Reminder[]) : undefined);
const isToCome = ({ at }: Reminder) => at > Date.now();
const ring = ({ at, ...notice }: Reminder) =>
  scheduleNotice(`once/${at}/${notice.body}`, notice, new Date(at));

/** Reminds once. It belongs to whoever asked for it: it rests while somebody else is signed in, and comes back with them. */
export async function remindOnce(reminder: Reminder): Promise<void> {
  await ring(reminder);
  await changePersonal(KEPT, remindersIn, (kept = []) => [...kept.filter(isToCome), reminder]);
}

/** Sets those that are still to come; one that the device holds stays as it is. */
export async function ringAgain(): Promise<void> {
  const kept = (await readPersonal(KEPT, remindersIn)) ?? [];
  for (const reminder of kept.filter(isToCome)) await ring(reminder).catch(() => {});
}
