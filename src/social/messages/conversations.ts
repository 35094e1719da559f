import { onPersonChange } from '@/core/storage/personalKv';
import { zh } from '@/i18n/zh';

import { feedTable, findMyProfileId, getMyProfileId, myId } from '../feed/feedClient';
import { mapAuthor, numberIn, PERSON_COLUMNS, type ZodererAuthor } from '../feed/feedRecords';
import { readFresh } from '../feed/keptRows';
import { localNames, localRead } from '../feed/localStore';

import { dmPreview, mapDmMessage, type DmConversation, type DmMessage } from './dmRecords';

type Known = { userId: string; conversations: DmConversation[] };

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
  const me = userId && (await findMyProfileId());
  if (!me) return [];
  const conversations = (await readNewestMessages()) ?? (await readFromMessages(me));
  lastRead = { userId, conversations };
  return conversations;
}

/** What the list shows of a message. */
const SHOWN = 'content, msg_type, file_name, created_at, unread';
/** A backend's words for a table that it lacks. */
const LACKS_TABLE = ['PGRST205', '42P01'];
let lacksNewest = false;

/** The newest message of each conversation; nothing where the backend has no such table. */
async function readNewestMessages(): Promise<DmConversation[] | undefined> {
  if (lacksNewest) return undefined;
  const newestMessages = await feedTable('zoderer_conversations');
  const { data, error } = await newestMessages
    .select(`${SHOWN}, peer:zoderer_profiles!zoderer_conversations_peer_id_fkey${PERSON_COLUMNS}`)
    .order('created_at', { ascending: false });
  lacksNewest = !!error && LACKS_TABLE.includes(error.code);
  if (lacksNewest) return undefined;
  if (error) throw error;
  return (data as Record<string, unknown>[]).map((row) => ({
    ...conversationOf(mapAuthor(row.peer), mapDmMessage(row)),
    unread: numberIn(row.unread, 0),
  }));
}

const MOST_MESSAGES = 200;
const SENDER = `sender:zoderer_profiles!zoderer_messages_sender_id_fkey${PERSON_COLUMNS}` as const;
const RECEIVER = `receiver:zoderer_profiles!zoderer_messages_receiver_id_fkey${PERSON_COLUMNS}` as const;

/** The same from the messages themselves, as far back as they are read. */
async function readFromMessages(me: string): Promise<DmConversation[]> {
  const messages = await feedTable('zoderer_messages');
  const { data } = await messages
    .select(`*, ${SENDER}, ${RECEIVER}`)
    .or(`sender_id.eq.${me},receiver_id.eq.${me}`)
    .order('created_at', { ascending: false })
    .limit(MOST_MESSAGES)
    .throwOnError();
  const byPeer = new Map<string, DmConversation>();
  for (const row of data as Record<string, unknown>[]) {
    const message = mapDmMessage(row);
    const isOwn = message.senderId === me;
    const peer = mapAuthor(isOwn ? row.receiver : row.sender);
    const conversation = byPeer.get(peer.id) ?? conversationOf(peer, message);
    if (!isOwn && !message.read) conversation.unread += 1;
    byPeer.set(peer.id, conversation);
  }
  return [...byPeer.values()];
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
