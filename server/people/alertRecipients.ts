import type { Profile } from '../archive/profile';
import type { Call } from '../core/area';
import { noticesOf } from '../core/notices';
import type { OwnRecords, RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { bringIn } from '../tables/feedPosts';

/** Kept under their id. Whoever was taken off the list stays off it when an old phone brings its own. */
type Recipient = { userId: string; nickname: string; isOver?: boolean };

/** What somebody answered to whoever would tell them of health alerts, kept under that one's id. */
type Asked = { answer?: 'yes' | 'no' };

type Services = Pick<Call, 'db' | 'records' | 'people' | 'accounts'>;

const MOST_RECIPIENTS = 30;
const LONGEST_NAME = 60;

const recipientsOf = (own: OwnRecords) => own.many<Recipient>('alert-recipients');
const sendersOf = (own: OwnRecords) => own.many<Asked>('alert-senders');

/** Whom somebody's alerts are for, and whether they arrive there. */
export const alertRecipients = ({
  records,
  people,
  mine,
  userId,
}: Services & Pick<Call, 'mine' | 'userId'>) =>
  recipientsOf(mine)
    .list({ oldestFirst: true })
    .filter(({ isOver }) => !isOver)
    .map(({ userId: id, nickname }) => {
      const answer = sendersOf(records.of(id)).find(userId)?.answer;
      const isTold = people.takesAlerts({ from: userId, to: id });
      return {
        userId: id,
        nickname: nickname || people.nameOf(id),
        avatarUrl: records.of(id).one<Profile>('profile').read()?.avatar ?? null,
        state: isTold ? 'told' : answer === 'no' ? 'declined' : 'asked',
      };
    });

/** Relatives are told from now on; others are asked first, once. */
export function addRecipient(call: Call, { userId: id, nickname }: Recipient) {
  const { db, records, people, accounts, mine, userId } = call;
  const way = { from: userId, to: id };
  if (id === userId || !accounts.byId(id) || people.tieOf(way) === 'barred')
    return refuse(409, '无法将对方设为预警接收人');
  const list = recipientsOf(mine);
  if (list.list().filter(({ isOver }) => !isOver).length >= MOST_RECIPIENTS) {
    refuse(409, `预警接收人最多 ${MOST_RECIPIENTS} 位`);
  }
  list.put({ userId: id, nickname: nickname.trim().slice(0, LONGEST_NAME) }, { id });
  // The alerts travel as messages of the community, which a relative may never have opened.
  for (const member of [userId, id]) bringIn(db, member);
  const senders = sendersOf(records.of(id));
  if (people.tieOf(way) === 'relative' || senders.find(userId)) return;
  senders.put({}, { id: userId });
  if (!people.isSilenced(way)) askByNotice(records.of(id), people.nameOf(userId));
}

/** Those whom an older version of the app kept on the phone. */
export function takeOverRecipients(call: Call, found: readonly Recipient[]) {
  const known = recipientsOf(call.mine);
  for (const one of found) {
    const isPossible = one.userId !== call.userId && !!call.accounts.byId(one.userId);
    const isBarred = call.people.tieOf({ from: call.userId, to: one.userId }) === 'barred';
    if (isPossible && !isBarred && !known.find(one.userId)) addRecipient(call, one);
  }
}

export function isRecipient(own: OwnRecords, id: string): boolean {
  const known = recipientsOf(own).find(id);
  return !!known && !known.isOver;
}

export function dropRecipient(own: OwnRecords, id: string) {
  const known = recipientsOf(own).find(id);
  if (known) recipientsOf(own).patch(id, { isOver: true });
}

/** Those whose alerts the caller gets or is asked to take; `isKnown` are no strangers. */
export const alertSenders = ({ records, people, mine, userId }: Call) =>
  records
    .ownersWith('alert-recipients', { userId })
    .filter((id) => !recipientsOf(records.of(id)).find(userId)?.isOver)
    .filter((id) => !people.isSilenced({ from: id, to: userId }))
    .flatMap((id) => {
      const tie = people.tieOf({ from: id, to: userId });
      if (tie === 'barred') return [];
      const answer = tie === 'relative' ? 'yes' : sendersOf(mine).find(id)?.answer;
      return [
        { id, name: people.nameOf(id), isRelative: tie === 'relative', isKnown: tie !== 'stranger', answer },
      ];
    });

export function answerSender({ mine }: Call, id: string, answer: 'yes' | 'no') {
  if (!sendersOf(mine).find(id)) refuse(404, '没有找到这条记录');
  sendersOf(mine).patch(id, { answer });
}

/** Whoever has deleted all that they told is still told of those who count on them. */
export function goOnTaking({ db, mine, userId }: Call, id: string) {
  sendersOf(mine).put({ answer: 'yes' }, { id });
  bringIn(db, userId);
}

/** Neither hears of the other's alerts any more, nor is asked again. */
export function endAlertsBetween({ records }: Pick<Call, 'records'>, one: string, other: string) {
  for (const [own, id] of [
    [records.of(one), other],
    [records.of(other), one],
  ] as const) {
    dropRecipient(own, id);
    sendersOf(own).put({ answer: 'no' }, { id });
  }
}

/** Whoever counted on somebody who is gone for good has to know it. */
export function leaveAlertLists(records: RecordStore, userId: string) {
  for (const owner of records.ownersWith('alert-recipients', { userId })) {
    const own = records.of(owner);
    if (isRecipient(own, userId)) tellOfLoss(own, recipientsOf(own).get(userId).nickname);
    recipientsOf(own).remove(userId);
  }
}

const tellOfLoss = (own: OwnRecords, name: string) =>
  noticesOf(own).put({
    title: '有人不再接收您的健康预警',
    summary: '对方已注销账号。请看看还有谁会收到，需要时添加其他家人。',
    content: `${name}\n对方已注销账号。请看看还有谁会收到，需要时添加其他家人。`,
    category: 'archive',
    sender: '健康预警',
    read: false,
    deeplink: 'chenglan://vital-alert',
  });

const askByNotice = (own: OwnRecords, name: string) =>
  noticesOf(own).put({
    title: '有人希望把健康预警发给您',
    summary: '您同意后，对方身体读数异常时，您会立即收到提醒。',
    content: `${name}\n同意后，对方的心率、血氧等读数超出范围时，您会立即收到提醒。请在「健康预警」里选择是否同意。`,
    category: 'archive',
    sender: '健康预警',
    read: false,
    deeplink: 'chenglan://vital-alert',
  });
