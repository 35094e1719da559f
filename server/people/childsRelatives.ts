import type { Profile } from '../archive/profile';
import type { Call } from '../core/area';
import { tellOfFamily } from './tellOfFamily';

type Told = { title: string; text: string };

/**
 * Who answers for a child: its grown-up relatives. Brothers and sisters cannot answer for one another; who has lent their
 * phone to a child will be back.
 */
export const guardiansOf = ({ records, people }: Pick<Call, 'records' | 'people'>, childId: string) =>
  people
    .relativesOf(childId)
    .filter((id) => !people.isChild(id) || !records.of(id).one<Profile>('profile').read()?.birth_time);

/** A child decides for itself; its family shall know of it. */
function tellRelatives(call: Call, news: Told, except?: string) {
  const { people, userId } = call;
  for (const id of people.relativesOf(userId).filter((one) => one !== except)) {
    tellOfFamily(call, id, { ...news, who: [userId] });
  }
}

/** Whom a child no longer wants to hear may be its own father: the others ask why. */
export function tellRelativesOfSilence(call: Call, silenced: string) {
  const { people, userId } = call;
  const isRelative = people.tieOf({ from: silenced, to: userId }) === 'relative';
  if (!isRelative || !people.isChild(userId)) return;
  tellRelatives(call, SILENCED, silenced);
}

const SILENCED = {
  title: '孩子不再接收一位家人的消息',
  text: '孩子在澄岚里选择了不再接收一位家人的消息和来电。请找个安静的时候，问问孩子发生了什么。',
};

/** Does what can end a child's protection, and tells the family when it has. */
export function tellingOfOpening<Result>(call: Call, change: () => Result): Result {
  const { people, mine, userId } = call;
  const isInForm = () => mine.one<{ appMode?: string }>('preferences').read()?.appMode === 'child';
  const birth = () => mine.one<Profile>('profile').read()?.birth_time;
  const [wasChild, wasInForm, hadBirth] = [people.isChild(userId), isInForm(), !!birth()];
  const result = change();
  if (!wasChild) return result;
  if (!people.isChild(userId)) tellRelatives(call, hadBirth ? GROWN_UP_AT_ONCE : PERHAPS_NO_CHILD);
  else if (wasInForm && !isInForm()) tellRelatives(call, LEFT_FORM);
  return result;
}

const LEFT_FORM: Told = {
  title: '孩子的手机切换回了标准版',
  text: '陌生人仍然联系不到孩子，但社交和商品页面可以打开了。',
};
const GROWN_UP_AT_ONCE: Told = {
  title: '孩子的出生日期改了',
  text: '按新的日期，对方不再是孩子，其他人也能联系到 TA。请核对个人资料里的出生日期。',
};
/** A mother may have lent her phone. */
const PERHAPS_NO_CHILD: Told = {
  title: '一位家人的账号不再按儿童保护',
  text: '如果用这个账号的是孩子，请在个人资料里填对出生日期，陌生人就联系不到孩子；如果是大人，不用理会。',
};
