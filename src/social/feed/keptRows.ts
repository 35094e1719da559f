import { onPersonChange } from '@/core/storage/personalKv';

import { messageRow } from '../messages/dmRecords';

import { feedTable, myId, myProfileId } from './feedClient';
import { commentRow, postRow, writeRow, type Written } from './feedRows';
import { localNames, localRead, localWrite, type Entry, type ListName } from './localStore';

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
export async function keepLocal<N extends ListName>(
  name: N,
  put: (list: Entry<N>[]) => Entry<N>[],
): Promise<void> {
  isEmpty = false;
  await localWrite(name, put);
}

/** How much of it has arrived. */
let arrived = 0;

/** Reads from the backend. Now that it answers, it also gets what had to wait, and is read once more. */
export async function readFresh<T>(read: () => Promise<T>): Promise<T> {
  const arrivedBefore = arrived;
  const found = await read();
  await sendKept();
  return arrived === arrivedBefore ? found : read();
}

let sending: Promise<void> | undefined;

/** Sends what the device keeps. */
export function sendKept(): Promise<void> {
  sending ??= sendAll()
    // A store that cannot be read holds nothing that could be sent.
    .catch(() => {})
    .finally(() => (sending = undefined));
  return sending;
}

async function sendAll(): Promise<void> {
  if (isEmpty || !(await myId())) return;
  isEmpty = true;

  async function sendList<N extends Exclude<ListName, 'follows'>>(
    name: N,
    send: (entry: Entry<N>) => Promise<Written>,
  ) {
    const kept = (await localRead(name)).filter(({ id }) => !refused.has(id));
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
      arrived += 1;
      await localWrite(name, (list) => list.filter(({ id }) => id !== entry.id));
    }
  }

  await sendList('posts', async (post) => {
    const written = await inMyName(post.author, (id) => writeRow('zoderer_posts', postRow(post, id)));
    if (typeof written === 'object') await renamePost(post.id, written.id);
    return written;
  });
  for (const postId of await localNames('comments.')) {
    if (isLocalId(postId)) continue;
    await sendList(`comments.${postId}`, (comment) =>
      inMyName(comment.author, (id) => writeRow('zoderer_comments', commentRow(comment, id))),
    );
  }
  for (const peerId of await localNames('dm.')) {
    if (peerId.startsWith('echo.')) continue;
    await sendList(`dm.${peerId}`, (message) =>
      inMyName({ id: message.senderId }, (id) => writeRow('zoderer_messages', messageRow(message, id))),
    );
  }
  await sendFollows();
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
  const comments = await localRead(`comments.${localId}`);
  if (comments.length === 0) return;
  await localWrite(`comments.${id}`, (list) => [
    ...list,
    ...comments.map((comment) => ({ ...comment, postId: id })),
  ]);
  await localWrite(`comments.${localId}`, () => []);
}

async function sendFollows() {
  const followees = (await localRead('follows')).filter((id) => !id.startsWith('seed-'));
  const me = followees.length > 0 && (await myProfileId());
  for (const followee of followees) {
    const follow = { follower_id: me, followee_id: followee, created_at: Date.now() };
    const { status } = me ? await (await feedTable('zoderer_follows')).insert(follow) : { status: 0 };
    // Taken, already there or refused: in each case there is nothing left to send.
    if (status > 0 && status < 500) await localWrite('follows', (ids) => ids.filter((id) => id !== followee));
    else isEmpty = false;
  }
}
