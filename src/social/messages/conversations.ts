import { onPersonChange } from '@/core/storage/personalKv';
import { zh } from '@/i18n/zh';

import { feedTable, findMyProfileId, getMyProfileId, myId } from '../feed/feedClient';
import { idIn, mapAuthor, PERSON_COLUMNS, type ZodererAuthor } from '../feed/feedRecords';
import { readFresh } from '../feed/keptRows';
import { localNames, localRead } from '../feed/localStore';

import { dmPreview, mapDmMessage, type DmConversation, type DmMessage } from './dmRecords';

const ROWS_AT_ONCE = 200;
/** For so long the older conversations count as known, and only the newest messages are looked at. */
const KNOWN_MS = 60_000;

type Known = { userId: string; conversations: DmConversation[]; readAt: number };

/** What the backend last said: one failed look does not empty the list. */
let lastRead: Known | undefined;
onPersonChange(() => (lastRead = undefined));

/** With whom the user has written, the newest first. Rejects when none is known and none could be read. */
export async function fetchDmConversations(): Promise<DmConversation[]> {
  const userId = await myId();
  const known = lastRead?.userId === userId ? lastRead?.conversations : undefined;
  let failure: unknown;
  const conversations = await readFresh(() => readConversations(userId)).catch((error) => {
    failure = error;
    return known;
  });
  const kept = await keptConversations().catch(() => []);
  if (!conversations && kept.length === 0) throw failure;
  return newestFirst(withKept(conversations ?? [], kept));
}

const newestFirst = (conversations: DmConversation[]) =>
  [...conversations].sort((a, b) => b.lastTime - a.lastTime);

async function readConversations(userId: string | undefined): Promise<DmConversation[]> {
  const me = await findMyProfileId();
  if (!userId || !me) return [];
  const known = lastRead?.userId === userId && Date.now() - lastRead.readAt < KNOWN_MS ? lastRead : undefined;
  const byPeer = new Map<string, DmConversation>();
  for (let from = 0; ; from += ROWS_AT_ONCE) {
    const rows = await readRows(me, from);
    for (const row of rows) addRow(byPeer, row, me);
    // One lively chat must not push all the others out of the list.
    if (rows.length < ROWS_AT_ONCE) break;
    if (known) {
      for (const one of known.conversations) if (!byPeer.has(one.peer.id)) byPeer.set(one.peer.id, one);
      break;
    }
  }
  const conversations = [...byPeer.values()];
  lastRead = { userId, conversations, readAt: known?.readAt ?? Date.now() };
  return conversations;
}

async function readRows(me: string, from: number): Promise<Record<string, unknown>[]> {
  const messages = await feedTable('zoderer_messages');
  const { data } = await messages
    .select(
      `*, peer_send:zoderer_profiles!zoderer_messages_sender_id_fkey${PERSON_COLUMNS}, peer_recv:zoderer_profiles!zoderer_messages_receiver_id_fkey${PERSON_COLUMNS}`,
    )
    .or(`sender_id.eq.${me},receiver_id.eq.${me}`)
    .order('created_at', { ascending: false })
    .range(from, from + ROWS_AT_ONCE - 1)
    .throwOnError();
  return data;
}

/** The first row of a person is their newest. */
function addRow(byPeer: Map<string, DmConversation>, row: Record<string, unknown>, me: string) {
  const isOwn = idIn(row.sender_id) === me;
  const peerId = idIn(isOwn ? row.receiver_id : row.sender_id);
  const peer = mapAuthor(isOwn ? row.peer_recv : row.peer_send);
  const conversation = byPeer.get(peerId) ?? conversationOf(peer, mapDmMessage(row));
  if (!isOwn && !row.read) conversation.unread += 1;
  byPeer.set(peerId, conversation);
}

const conversationOf = (peer: ZodererAuthor, last: DmMessage): DmConversation => ({
  peer,
  lastMessage: dmPreview(last),
  lastMsgType: last.msgType,
  lastTime: last.createdAt,
  unread: 0,
});

/** Marks all that a person has written to the user as read. */
export async function markDmRead(peerId: string): Promise<void> {
  const me = await getMyProfileId();
  if (!me) return;
  const known = lastRead?.conversations.find(({ peer }) => peer.id === peerId);
  if (known) known.unread = 0;
  // What was not marked is marked at the next look.
  await feedTable('zoderer_messages')
    .then((messages) =>
      messages.update({ read: true }).eq('receiver_id', me).eq('sender_id', peerId).eq('read', false),
    )
    .catch(() => {});
}

const UNKNOWN_PEER = zh('澄岚同修');

/** The conversations in which something waits on this device. */
async function keptConversations(): Promise<DmConversation[]> {
  const peers = (await localNames('dm.')).filter((name) => !name.startsWith('echo.'));
  const found = await Promise.all(
    peers.map(async (id) => {
      const messages = (await localRead(`dm.${id}`)).filter(({ isHidden }) => !isHidden);
      if (messages.length === 0) return [];
      const peer = { id, nickname: UNKNOWN_PEER, avatarUrl: null, constitution: null };
      return [conversationOf(peer, messages[messages.length - 1])];
    }),
  );
  return found.flat();
}

function withKept(conversations: DmConversation[], kept: DmConversation[]): DmConversation[] {
  const byPeer = new Map(conversations.map((conversation) => [conversation.peer.id, conversation]));
  for (const waiting of kept) {
    const known = byPeer.get(waiting.peer.id);
    if (!known) byPeer.set(waiting.peer.id, waiting);
    else if (waiting.lastTime > known.lastTime) {
      byPeer.set(waiting.peer.id, { ...waiting, peer: known.peer, unread: known.unread });
    }
  }
  return [...byPeer.values()];
}
