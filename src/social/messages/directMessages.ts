import { onPersonChange } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

import { feedTable, findMyProfileId, getMyProfileId, myId } from '../feed/feedClient';
import type { ZodererIdentity } from '../feed/feedRecords';
import { arrivalOf, keepLocal, readFresh, sendKept, writeDm } from '../feed/keptRows';
import { localRead, localWrite, nextMoment } from '../feed/localStore';

import { mapDmMessage, type DmDraft, type DmMessage, type KeptDm } from './dmRecords';

/**
 * Begins to send a message: it can be shown at once, and the device has it before anything is sent. `sent` is how it
 * stands after the attempt; that rejects when the message is neither on its way nor on the device.
 */
export async function startDm(draft: DmDraft, me: ZodererIdentity) {
  const newest = lastRead.get(await chatWith(draft.receiverId))?.messages[0];
  const message: DmMessage = {
    id: randomUuid(),
    delivery: 'waiting',
    senderId: me.id,
    receiverId: draft.receiverId,
    content: draft.content ?? '',
    msgType: draft.msgType ?? 'text',
    mediaUrl: draft.mediaUrl ?? null,
    durationMs: draft.durationMs ?? null,
    fileName: draft.fileName ?? null,
    fileSize: draft.fileSize ?? null,
    latitude: draft.latitude ?? null,
    longitude: draft.longitude ?? null,
    placeName: draft.placeName ?? null,
    alert: draft.alert ?? null,
    read: false,
    // It stands below what was said, also where this device's clock is late.
    createdAt: Math.max(nextMoment(), (newest?.createdAt ?? 0) + 1),
  };
  const kept = { ...message, sender: me };
  const isKept = await keepLocal(`dm.${draft.receiverId}`, (messages) => [...messages, kept]).then(
    () => true,
    () => false,
  );
  return { message, sent: isKept ? sendWaiting(message) : sendUnkept(kept) };
}

export const sendDmMessage = async (draft: DmDraft, me: ZodererIdentity): Promise<DmMessage> =>
  (await startDm(draft, me)).sent;

async function sendWaiting(message: DmMessage): Promise<DmMessage> {
  await sendKept();
  const at = arrivalOf(message.id);
  if (at !== undefined) return { ...message, delivery: undefined, createdAt: at };
  const kept = (await localRead(`dm.${message.receiverId}`)).find(({ id }) => id === message.id);
  return { ...message, delivery: kept?.delivery };
}

async function sendUnkept({ sender, ...message }: KeptDm): Promise<DmMessage> {
  const written = await writeDm({ ...message, sender });
  if (typeof written !== 'object') throw new Error('The message was neither sent nor kept.');
  return { ...message, delivery: undefined, createdAt: written.at };
}

/** Whether it has reached the backend. */
export const isDmSent = ({ delivery }: DmMessage): boolean => !delivery;

/** Whether it is still on the device alone. */
export const isDmWaiting = async (receiverId: string, id: string): Promise<boolean> =>
  (await localRead(`dm.${receiverId}`)).some((message) => message.id === id);

/** Takes back one that still waits. */
export const withdrawDm = (receiverId: string, id: string): Promise<unknown> =>
  localWrite(`dm.${receiverId}`, (messages) => messages.filter((message) => message.id !== id));

/** Clears what the device holds of a chat: what waits is still sent, what was refused goes. */
export const hideKeptDms = (peerId: string): Promise<unknown> =>
  localWrite(`dm.${peerId}`, (messages) =>
    messages
      .filter(({ delivery }) => delivery !== 'refused')
      .map((message) => ({ ...message, isHidden: true })),
  );

/** What the user wrote there and the backend does not have. */
export const keptDms = async (peerId: string): Promise<DmMessage[]> =>
  (await localRead(`dm.${peerId}`)).filter(({ isHidden }) => !isHidden);

const MOST_MESSAGES = 300;

/** For so long only what is newer is asked for: an open chat is looked at every few seconds. */
const KNOWN_MS = 60_000;

type Known = { messages: readonly DmMessage[]; readAt: number };

/** What the backend last said of a chat, the newest message first: one failed look does not empty it. */
const lastRead = new Map<string, Known>();
onPersonChange(() => lastRead.clear());
const chatWith = async (peerId: string) => `${await myId()} ${peerId}`;

/** The newest messages with one person, the oldest of them first. Rejects when none is known and none could be read. */
export async function fetchDmMessages(peerId: string): Promise<DmMessage[]> {
  const chat = await chatWith(peerId);
  const reading = await readFresh(() => readMessages(peerId, lastRead.get(chat))).then(
    (read) => lastRead.set(chat, read),
    (error: unknown) => ({ error }),
  );
  const kept = await keptDms(peerId);
  const echoes = await localRead(`dm.echo.${peerId}`);
  const messages = [...(lastRead.get(chat)?.messages ?? []), ...kept, ...echoes];
  if ('error' in reading && messages.length === 0 && !lastRead.has(chat)) throw reading.error;
  return messages.sort((a, b) => a.createdAt - b.createdAt);
}

async function readMessages(peerId: string, last?: Known): Promise<Known> {
  const readAt = Date.now();
  const me = await findMyProfileId();
  // The id came with a link, and stands in a text of the query language.
  if (!me || !/^[A-Za-z0-9-]+$/.test(peerId)) return { messages: [], readAt };
  const between = (from: string, to: string) => `and(sender_id.eq.${from},receiver_id.eq.${to})`;
  const known = last && Math.abs(readAt - last.readAt) < KNOWN_MS ? last : undefined;
  const rows = await feedTable('zoderer_messages');
  const { data } = await rows
    .select('*')
    .or([between(me, peerId), between(peerId, me)].join())
    .gte('created_at', known?.messages[0]?.createdAt ?? 0)
    .order('created_at', { ascending: false })
    .limit(MOST_MESSAGES)
    .throwOnError();
  const read = data.map(mapDmMessage);
  const before = known?.messages.filter(({ id }) => !read.some((one) => one.id === id)) ?? [];
  return { messages: [...read, ...before].slice(0, MOST_MESSAGES), readAt: known?.readAt ?? readAt };
}

export async function fetchDmUnreadTotal(): Promise<number> {
  const me = await getMyProfileId();
  if (!me) return 0;
  try {
    const messages = await feedTable('zoderer_messages');
    const { count } = await messages
      .select('*', { count: 'exact', head: true })
      .eq('receiver_id', me)
      .eq('read', false);
    return count ?? 0;
  } catch {
    return 0;
  }
}
