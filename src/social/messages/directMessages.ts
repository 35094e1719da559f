import { onPersonChange } from '@/core/storage/personalKv';

import { feedTable, getMyProfileId, myId, myProfileId } from '../feed/feedClient';
import type { ZodererIdentity } from '../feed/feedRecords';
import { writeRow } from '../feed/feedRows';
import { keepLocal, readFresh } from '../feed/keptRows';
import { localWrite, localRead, nextMoment } from '../feed/localStore';

import { mapDmMessage, messageRow, type DmDraft, type DmMessage } from './dmRecords';

/** Always gives the message: one whose id begins "local-dm-" waits on the device until the backend answers. */
export async function sendDmMessage(draft: DmDraft, me: ZodererIdentity): Promise<DmMessage> {
  const profileId = await myProfileId(me.nickname, me.constitution);
  const createdAt = nextMoment();
  const message: DmMessage = {
    id: `local-dm-${createdAt}`,
    senderId: profileId ?? me.id,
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
    read: false,
    createdAt,
  };
  const written = profileId
    ? await writeRow('zoderer_messages', messageRow(message, profileId))
    : 'unreached';
  if (typeof written === 'object') return { ...message, id: written.id };
  await keepLocal(`dm.${draft.receiverId}`, (messages) => [...messages, message]);
  return message;
}

/** Whether it has reached the backend. */
export const isDmSent = ({ id }: DmMessage): boolean => !id.startsWith('local-dm-');

/** Whether it still waits on the device. */
export const isDmWaiting = async (receiverId: string, id: string): Promise<boolean> =>
  (await localRead(`dm.${receiverId}`)).some((message) => message.id === id);

/** Takes back one that still waits. */
export const withdrawDm = (receiverId: string, id: string): Promise<unknown> =>
  localWrite(`dm.${receiverId}`, (messages) => messages.filter((message) => message.id !== id));

const MOST_MESSAGES = 300;

/** What the backend last said of a chat: one failed look does not empty it. */
const lastRead = new Map<string, DmMessage[]>();
onPersonChange(() => lastRead.clear());

/** The newest messages with one person, the oldest of them first. */
export async function fetchDmMessages(peerId: string): Promise<DmMessage[]> {
  const chat = `${await myId()} ${peerId}`;
  const known = await readFresh(() => readMessages(peerId)).catch(() => lastRead.get(chat) ?? []);
  lastRead.set(chat, known);
  const kept = await localRead(`dm.${peerId}`);
  const echoes = await localRead(`dm.echo.${peerId}`);
  return [...known, ...kept, ...echoes].sort((a, b) => a.createdAt - b.createdAt);
}

async function readMessages(peerId: string): Promise<DmMessage[]> {
  const me = await getMyProfileId();
  // The id came with a link, and stands in a text of the query language.
  if (!me || !/^[A-Za-z0-9-]+$/.test(peerId)) throw new Error('There is nobody to ask about.');
  const between = (from: string, to: string) => `and(sender_id.eq.${from},receiver_id.eq.${to})`;
  const messages = await feedTable('zoderer_messages');
  const { data } = await messages
    .select('*')
    .or([between(me, peerId), between(peerId, me)].join())
    .order('created_at', { ascending: false })
    .limit(MOST_MESSAGES)
    .throwOnError();
  return data.map(mapDmMessage);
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
