import { KNOWN } from '@/social/people/ties';
import { maskedContact } from '../accounts/credentials';
import { nameInFamily } from './enterFamily';
import type { Profile } from '../archive/profile';
import type { Call } from '../core/area';
import { noticesOf } from '../core/notices';
import type { OwnRecords, RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { bringIn } from '../tables/feedPosts';
import type { Way } from '../core/people';
import { IS_ALERT } from '../core/ties';

/** Kept under their id. Whoever was taken off the list stays off it when an old phone brings its own. */
type Recipient = { userId: string; nickname: string; isOver?: boolean };

/**
 * What somebody answered to whoever would tell them of health alerts, kept under that one's id. A relative is told
 * without a question: only what they have answered by themselves is one.
 */
type Asked = {
  answer?: 'yes' | 'no';
  isForRelative?: true;
  /** A no that came with wanting to hear no more of them, and goes with it. */
  isBySilence?: true;
};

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
    .flatMap(({ userId: id, nickname }) => {
      const answer = sendersOf(records.of(id)).find(userId)?.answer;
      const way = { from: userId, to: id };
      const isTold = people.takesAlerts(way);
      // Nobody asks for a child who is no relative any more. Once they are again, they are told again.
      if (!isTold && people.tieOf(way) === 'barred') return [];
      return {
        userId: id,
        nickname: nickname || people.nameOf(id),
        avatarUrl: records.of(id).one<Profile>('profile').read()?.avatar ?? null,
        state: isTold ? 'told' : answer === 'no' ? 'declined' : 'asked',
      };
    });

/**
 * Relatives are told from now on; others are asked first, once, but for those who have long been told: they need not agree
 * anew, and can say no at any time.
 */
export function addRecipient(call: Call, { userId: id, nickname }: Recipient, { hasBeenTold = false } = {}) {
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
  senders.put(hasBeenTold ? { answer: 'yes' } : {}, { id: userId });
  if (hasBeenTold) return tellOfGoingOn(records.of(id), nameToRecipient(call, id));
  if (!people.isSilenced(way)) askByNotice(records.of(id), nameToRecipient(call, id));
}

/** Those whom an older version of the app kept on the phone. Whoever has yet to agree is named to the caller. */
export function takeOverRecipients(call: Call, found: readonly Recipient[]) {
  const { people, userId } = call;
  const known = recipientsOf(call.mine);
  for (const one of found) {
    const way = { from: userId, to: one.userId };
    const isPossible = one.userId !== userId && !!call.accounts.byId(one.userId);
    if (!isPossible || people.tieOf(way) === 'barred' || known.find(one.userId)) continue;
    addRecipient(call, one, { hasBeenTold: KNOWN.includes(people.tieOf(way)) || hasReadAlerts(call, way) });
  }
  const asked = alertRecipients(call).filter(({ state }) => state === 'asked');
  if (asked.length) tellWhoIsAsked(call.mine, asked.map(({ nickname }) => nickname).join('、'));
}

const hasReadAlerts = ({ db }: Pick<Call, 'db'>, { from, to }: Way) =>
  !!db
    .prepare(
      `SELECT 1 FROM zoderer_messages WHERE sender_id = ? AND receiver_id = ? AND read AND ${IS_ALERT}`,
    )
    .get(from, to);

export function isRecipient(own: OwnRecords, id: string): boolean {
  const known = recipientsOf(own).find(id);
  return !!known && !known.isOver;
}

export function dropRecipient(own: OwnRecords, id: string) {
  const known = recipientsOf(own).find(id);
  if (known) recipientsOf(own).patch(id, { isOver: true });
}

/** Those whose alerts the caller gets or is asked to take; `isKnown` are no strangers. */
export const alertSenders = (call: Call) => {
  const { records, people, mine, userId } = call;
  return records
    .ownersWith('alert-recipients', { userId })
    .filter((id) => !recipientsOf(records.of(id)).find(userId)?.isOver)
    .flatMap((id) => {
      const way = { from: id, to: userId };
      const tie = people.tieOf(way);
      const answer = people.takesAlerts(way) ? 'yes' : sendersOf(mine).find(id)?.answer;
      // Nobody is asked by those of whom they want to hear nothing. What they once agreed to they can see and end.
      if (!answer && (tie === 'barred' || people.isSilenced(way))) return [];
      const isKnown = KNOWN.includes(tie);
      return [{ id, name: nameOfSender(call, id), isRelative: tie === 'relative', isKnown, answer }];
    });
};

/** An alert says whose it is, also where its sender has no name yet. */
export const nameOfSender = ({ mine, people, accounts }: Services & Pick<Call, 'mine'>, id: string) =>
  (people.isSilenced({ from: id, to: mine.owner }) && people.nameTo({ from: id, to: mine.owner })) ||
  nameInFamily(mine, id) ||
  people.nameOf(id) ||
  recipientsOf(mine).find(id)?.nickname ||
  maskedContact(accounts.byId(id));

const nameToRecipient = (call: Services & Pick<Call, 'userId'>, id: string) =>
  nameOfSender({ ...call, mine: call.records.of(id) }, call.userId);

export function answerSender({ mine, records, people, userId }: Call, id: string, answer: 'yes' | 'no') {
  const isAsked = !!sendersOf(mine).find(id) || isRecipient(records.of(id), userId);
  const isLetIn = answer === 'no' || people.tieOf({ from: id, to: userId }) !== 'barred';
  if (!isAsked || !isLetIn) refuse(404, '没有找到这条记录');
  sendersOf(mine).put({ answer, isForRelative: true }, { id });
}

/** Whose alerts the caller does not get yet, they do not want either when they want to hear no more of them. */
export function declineInSilence({ mine, people, userId }: Call, id: string) {
  if (people.takesAlerts({ from: id, to: userId }) || sendersOf(mine).find(id)?.answer === 'no') return;
  sendersOf(mine).put({ answer: 'no', isForRelative: true, isBySilence: true }, { id });
}

export function endDeclineInSilence(own: OwnRecords, id: string) {
  if (sendersOf(own).find(id)?.isBySilence) sendersOf(own).remove(id);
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

/**
 * Two who are no relatives any more because somebody else has parted from one of them: whom they tell of their alerts stays
 * their own choice.
 */
export function goOnTelling(call: Services, { from, to }: Way) {
  const senders = sendersOf(call.records.of(to));
  if (!isRecipient(call.records.of(from), to) || senders.find(from)?.answer) return;
  senders.put({ answer: 'yes' }, { id: from });
  tellOfGoingOn(call.records.of(to), nameToRecipient({ ...call, userId: from }, to));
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

/** Once, however many phones bring their lists. */
const tellWhoIsAsked = (own: OwnRecords, names: string) =>
  noticesOf(own).put(
    {
      title: '还有人没有同意接收您的健康预警',
      summary: '对方同意之前，您的健康预警不会发给他们。',
      content: `${names}\n对方同意之前，您的健康预警不会发给他们。请提醒他们打开澄岚，在「健康预警」里同意。`,
      category: 'archive',
      sender: '健康预警',
      read: false,
      deeplink: 'chenglan://vital-alert',
    },
    { id: 'alerts-not-agreed' },
  );

const tellOfGoingOn = (own: OwnRecords, name: string) =>
  noticesOf(own).put({
    title: '您继续接收一位亲友的健康预警',
    summary: '不想再接收，可以随时在「健康预警」里关闭。',
    content: `${name}\n不想再接收，可以随时在「健康预警」里关闭。`,
    category: 'archive',
    sender: '健康预警',
    read: false,
    deeplink: 'chenglan://vital-alert',
  });

const askByNotice = (own: OwnRecords, name: string) =>
  noticesOf(own).put({
    title: '有人希望把健康预警发给您',
    summary: '您同意后，对方身体读数异常时会提醒您，但只在双方都打开澄岚时。',
    content: `${name}\n同意后，对方的心率、血氧等读数超出范围时会提醒您。只在双方都打开澄岚时提醒，夜里和锁屏时不会。请在「健康预警」里选择是否同意。`,
    category: 'archive',
    sender: '健康预警',
    read: false,
    deeplink: 'chenglan://vital-alert',
  });
