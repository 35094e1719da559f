import { onPersonChange } from '@/core/storage/personalKv';

import { messageRow, type DmMessage } from '../messages/dmRecords';

import { feedTable, myId, myProfileId } from './feedClient';
import type { ZodererComment, ZodererPost } from './feedRecords';
import { commentRow, postRow, writeRow, type Written } from './feedRows';
import { changeLocal, localNames, localRead } from './localStore';

/** Nothing waits on the device, as far as we know. */
let isEmpty = false;
onPersonChange(() => (isEmpty = false));

/** What the backend will not take: it stays here, and is not sent again in this run. */
const refused = new Set<string>();
/** The ids that kept posts have got from the backend; screens may still hold the old ones. */
const sentAs = new Map<string, string>();

export const isLocalId = (id: string): boolean => id.startsWith('local-');

/** The post's id at the backend, once it has one. */
export const currentIdOf = (postId: string): string => sentAs.get(postId) ?? postId;

/** Keeps what the backend did not take, until it answers again. */
export async function keepLocal<T>(name: string, put: (list: T[]) => T[]): Promise<void> {
  isEmpty = false;
  await changeLocal(name, put);
}

/** Reads from the backend. Now that it answers, it also gets what had to wait, and is read once more. */
export async function readFresh<T>(read: () => Promise<T>): Promise<T> {
  const found = await read();
  return (await sendKept()) ? read() : found;
}

let sending: Promise<boolean> | undefined;

/** Sends what the device keeps, and tells whether anything arrived. */
export function sendKept(): Promise<boolean> {
  sending ??= sendAll()
    // A store that cannot be read holds nothing that could be sent.
    .catch(() => false)
    .finally(() => (sending = undefined));
  return sending;
}

async function sendAll(): Promise<boolean> {
  if (isEmpty || !(await myId())) return false;
  isEmpty = true;
  let hasSent = false;

  async function sendList<T extends { id: string; createdAt: number }>(
    name: string,
    send: (entry: T) => Promise<Written>,
  ) {
    const kept = (await localRead<T>(name)).filter(({ id }) => !refused.has(id));
    for (const entry of kept.sort((a, b) => a.createdAt - b.createdAt)) {
      const written = await send(entry);
      if (written === 'unreached') {
        isEmpty = false;
        return;
      }
      if (written === 'refused') {
        refused.add(entry.id);
        continue;
      }
      hasSent = true;
      await changeLocal<T>(name, (list) => list.filter(({ id }) => id !== entry.id));
    }
  }

  await sendList<ZodererPost>('posts', async (post) => {
    const written = await inMyName(post.author, (id) => writeRow('zoderer_posts', postRow(post, id)));
    if (typeof written === 'object') await renamePost(post.id, written.id);
    return written;
  });
  for (const postId of await localNames('comments.')) {
    if (isLocalId(postId)) continue;
    await sendList<ZodererComment>(`comments.${postId}`, (comment) =>
      inMyName(comment.author, (id) => writeRow('zoderer_comments', commentRow(comment, id))),
    );
  }
  for (const peerId of await localNames('dm.')) {
    if (peerId.startsWith('echo.')) continue;
    await sendList<DmMessage>(`dm.${peerId}`, (message) =>
      inMyName({ id: message.senderId }, (id) => writeRow('zoderer_messages', messageRow(message, id))),
    );
  }
  await sendFollows();
  return hasSent;
}

type Writer = { id: string; nickname?: string; constitution?: string | null };

/** Writes as the user, who may have become known to the community since; never what another account left here. */
async function inMyName(writer: Writer, write: (profileId: string) => Promise<Written>): Promise<Written> {
  const profileId = await myProfileId(writer.nickname, writer.constitution);
  const isMine = ['', 'me', profileId, await myId()].includes(writer.id);
  return profileId && isMine ? write(profileId) : 'unreached';
}

/** The comments that wait for a post go on under its new id. */
async function renamePost(localId: string, id: string) {
  sentAs.set(localId, id);
  const comments = await localRead<ZodererComment>(`comments.${localId}`);
  if (comments.length === 0) return;
  await changeLocal<ZodererComment>(`comments.${id}`, (list) => [
    ...list,
    ...comments.map((comment) => ({ ...comment, postId: id })),
  ]);
  await changeLocal(`comments.${localId}`, () => []);
}

async function sendFollows() {
  const kept = await localRead<string>('follows');
  const followees = kept.filter((id) => !id.startsWith('seed-'));
  const me = followees.length > 0 && (await myProfileId());
  if (!me) return;
  for (const followee of followees) {
    const follows = await feedTable('zoderer_follows');
    const follow = { follower_id: me, followee_id: followee, created_at: Date.now() };
    const { status } = await follows.insert(follow);
    // Taken, already there or refused: in each case there is nothing left to send.
    if (status > 0 && status < 500)
      await changeLocal<string>('follows', (ids) => ids.filter((id) => id !== followee));
  }
}
