import { isForGood } from '@/core/requests/isForGood';
import { onPersonChange } from '@/core/storage/personalKv';

import { messageRow, type KeptDm } from '../messages/dmRecords';

import { feedTable, myId, myProfileId } from './feedClient';
import { commentRow, writePost, writeRow, type Written } from './feedRows';
import { localNames, localRead, localWrite, type Entry, type ListName } from './localStore';

/** Nothing waits on the device, as far as we know. */
let isEmpty = false;
/** When the backend took what had been kept, by its own clock. */
const arrivals = new Map<string, number>();
onPersonChange(() => {
  isEmpty = false;
  arrivals.clear();
});

/** Keeps what is to be sent. Rejects when the device did not take it. */
export async function keepLocal<N extends ListName>(
  name: N,
  put: (list: Entry<N>[]) => Entry<N>[],
): Promise<void> {
  await localWrite(name, put);
  isEmpty = false;
}

/** Of what was kept once: the moment of its arrival. */
export const arrivalOf = (id: string): number | undefined => arrivals.get(id);

/** Reads from the backend. Now that it answers, it also gets what had to wait, and is read once more. */
export async function readFresh<T>(read: () => Promise<T>): Promise<T> {
  const arrivedBefore = arrivals.size;
  const found = await read();
  await sendKept();
  return arrivals.size === arrivedBefore ? found : read();
}

let sending: Promise<void> | undefined;

/** Sends what the device keeps, with what is added meanwhile. */
export function sendKept(): Promise<void> {
  // A store that cannot be read holds nothing that could be sent.
  sending ??= sendAll().catch(() => {});
  return sending;
}

async function sendAll(): Promise<void> {
  try {
    if (!(await myId())) return;
    while (!isEmpty) {
      isEmpty = true;
      if (await sendLists()) continue;
      isEmpty = false;
      return;
    }
  } finally {
    sending = undefined;
  }
}

/** Resolves to whether the backend answered to all of it. */
async function sendLists(): Promise<boolean> {
  const answers: boolean[] = [];
  for (const peerId of await localNames('dm.')) {
    if (peerId.startsWith('echo.')) continue;
    answers.push(await sendList(`dm.${peerId}`, writeDm));
  }
  answers.push(await sendList('posts', (post) => inMyName(post.author, (id) => writePost(post, id))));
  const waitingPosts = (await localRead('posts')).map(({ id }) => id);
  for (const postId of await localNames('comments.')) {
    if (waitingPosts.includes(postId)) continue;
    const isThrough = await sendList(`comments.${postId}`, (comment) =>
      inMyName(comment.author, (id) => writeRow('zoderer_comments', commentRow(comment, id))),
    );
    answers.push(isThrough);
  }
  return (await sendFollows()) && answers.every(Boolean);
}

async function sendList<N extends Exclude<ListName, 'follows'>>(
  name: N,
  send: (entry: Entry<N>) => Promise<Written>,
): Promise<boolean> {
  const waiting = (await localRead(name)).filter(({ delivery }) => delivery !== 'refused');
  for (const entry of waiting.sort((a, b) => a.createdAt - b.createdAt)) {
    const written = await send(entry);
    if (written === 'unreached') return false;
    if (written !== 'refused') arrivals.set(entry.id, written.at);
    await localWrite(name, (list) =>
      written === 'refused'
        ? list.map((one) => (one.id === entry.id ? { ...one, delivery: 'refused' } : one))
        : list.filter(({ id }) => id !== entry.id),
    );
  }
  return true;
}

export const writeDm = ({ sender, ...message }: KeptDm): Promise<Written> =>
  inMyName(sender ?? { id: message.senderId }, (id) =>
    writeRow('zoderer_messages', messageRow(message, id), messageRow({ ...message, alert: null }, id)),
  );

type Writer = { id: string; nickname?: string; constitution?: string | null };

/** Writes as the user, who may have become known to the community since; never what another account left here. */
async function inMyName(writer: Writer, write: (profileId: string) => Promise<Written>): Promise<Written> {
  const profileId = await myProfileId(writer.nickname, writer.constitution);
  const isMine = ['', 'me', profileId, await myId()].includes(writer.id);
  return profileId && isMine ? write(profileId) : 'unreached';
}

async function sendFollows(): Promise<boolean> {
  const followees = (await localRead('follows')).filter((id) => !id.startsWith('seed-'));
  const me = followees.length > 0 && (await myProfileId());
  let isThrough = true;
  for (const followee of followees) {
    const follow = { follower_id: me, followee_id: followee, created_at: Date.now() };
    const { status } = me ? await (await feedTable('zoderer_follows')).insert(follow) : { status: 0 };
    // Taken, already there or refused: in each case there is nothing left to send.
    const isSettled = (status > 0 && status < 400) || isForGood(status);
    if (isSettled) await localWrite('follows', (ids) => ids.filter((id) => id !== followee));
    else isThrough = false;
  }
  return isThrough;
}
