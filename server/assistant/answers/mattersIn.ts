import { mattersNamedIn } from '../../advice/may/mayHave';
import { MAY_I } from '../../person/mayI';
import { tellsWhoAlone } from '../../person/ageTold';
import { KIN } from '../../person/kin';
import { groupNamed, kinNamed, type Group } from '../../person/person';
import { matterOfWish } from '../../topics/askedFor';
import { thingNamed } from '../../topics/commonThings';
import { findTopic, nearestTopics, type FoundTopic } from '../../topics/findTopic';
import { PREGNANCY, PREGNANCY_FOOD } from '../../topics/withChild/pregnancy';
import type { Asked } from './answer';
import { APART, illnessWithSign } from './illnessWithSign';
import { deniesIllness } from './toldAnswer';

const ASKS_WHETHER = new RegExp(MAY_I);
const MAY_HAVE = new RegExp(`(?:${MAY_I})[吃喝]`);
/** "推迟十天了，没怀孕" names what it is not. */
const IS_NOT_SO = /^(?:我|他|她|也|又)*(?:没有?|不)(?:怀孕|发[烧热]|感冒|咳|吐|拉|[疼痛])/;
/** From this share on somebody complains of one matter, whatever else they name: "腰疼好几年，躺着玩手机也疼". */
const CLEAR = 0.5;
/** "半夜疼醒" tells when it hurts, and not of a bad sleep. */
const WOKEN_BY_IT = /[疼痛痒咳憋胀热抽][得到]?醒/;

/**
 * What a question is about, the first to be answered in full. "头疼、失眠，孩子又发烧了" names three matters; of "有高血压，能吃柚子吗"
 * the last is the question.
 */
export function mattersIn({ text, person }: Asked): FoundTopic[] {
  if (tellsWhoAlone(text) || deniesIllness(text)) return [];
  const wished = matterOfWish(text, person);
  if (wished) return [wished];
  const illness = illnessWithSign(text, person.group);
  if (illness) return [illness];
  const clear = findTopic(text, person.group);
  const isClear =
    !!clear?.isComplaint && clear.share >= CLEAR && !ASKS_WHETHER.test(text) && !text.includes('、');
  const whole = (!isClear && (knowing(text, person.group) ?? illnessOfOther(text, person.group))) || clear;
  if (!whole) return [];
  // Advice for one complaint or the other is written for those who are not.
  if (whole.topic === PREGNANCY || whole.topic === PREGNANCY_FOOD) return [whole];
  let group: Group | undefined = person.group;
  const parts = text.split(APART).flatMap((part) => {
    if (IS_NOT_SO.test(part) || (part !== text && WOKEN_BY_IT.test(part))) return [];
    // Whoever was named last is meant until somebody else is.
    group = groupNamed(part) ?? (part.includes('我') ? undefined : group);
    const found = findTopic(part, group);
    return found ? [{ ...found, part }] : [];
  });
  const own = ownComplaintIn(text);
  const mine = !isClear && own && parts.find(({ part, isComplaint }) => isComplaint && part === own);
  if (mine) return [mine];
  // "晚上磨牙，老婆说很响" speaks of no quarrel: only what is named by its own word is another matter.
  const named = parts.filter(({ part, word }) => part.toLowerCase().includes(word.toLowerCase()));
  const last = parts.at(-1);
  if (parts.length > 1 && last && !last.isComplaint && named.includes(last) && ASKS_WHETHER.test(last.part)) {
    // "尿酸高，火锅能吃吗" is answered by whoever knows of both.
    return [thingNamed(last.part, whole.topic.things) ? whole : last];
  }
  // "脑壳痛，昨晚没睡好" asks for a sore head.
  const rankOf = (one: FoundTopic) => (isClear && one.topic === whole.topic ? -1 : one.rank);
  const complaints = named
    .filter(({ isComplaint }) => isComplaint)
    .sort((one, other) => rankOf(one) - rankOf(other));
  const apart = complaints.filter((one, index) => !complaints.slice(0, index).some(isAkinTo(one)));
  const isAmong = !isClear || apart[0]?.topic === whole.topic;
  return apart.length > 1 && isAmong ? apart : [whole];
}

const WHOSE = new RegExp(`^(?:我|我们|家里?|的)*${KIN}(?:有|得了|确诊|查出|是)*`);
/** From this share on an illness is what its name says. */
const NAMED = 0.5;

/** "男朋友哮喘" speaks of no love, and "我妈甲亢" of what others have too. */
function illnessOfOther(text: string, group?: Group): FoundTopic | undefined {
  // "老人骨折" is a matter of its own.
  const itself = findTopic(text, group);
  if (itself?.word === text) return itself;
  const illness = text.replace(WHOSE, '').replace(/(?<![了。！!])[了。！!]+$/, '');
  const [named] = illness === text ? [] : mattersNamedIn(illness);
  // "老人骨折" has a topic of its own.
  if (named?.word !== illness || findTopic(text, group)?.word === text) return undefined;
  return [findTopic(illness, group), findTopic(illness)].find((one) => one && one.share >= NAMED);
}

/** "长痘能喝牛奶吗" is found near milk: the complaint that is named answers, where it knows of the thing. */
const knowing = (text: string, group?: Group): FoundTopic | undefined =>
  nearestTopics(text, group).find(
    ({ isComplaint, word, topic: { things, replies, next }, group: whose }) =>
      (isComplaint || next) &&
      // A child's fever is no grown-up's.
      (group !== 'child' || whose === group) &&
      text.includes(word) &&
      (thingNamed(text.replace(word, ''), things) ?? (MAY_HAVE.test(text) && replies?.have)),
  );

/** Who else is named does not hide who complains: "女儿在外地，我胸口压得慌". */
function ownComplaintIn(text: string): string | undefined {
  const parts = text.split(APART);
  const other = parts.findIndex((part) => kinNamed(part));
  return other < 0
    ? undefined
    : parts.slice(other + 1).find((part) => /我(?!们)/.test(part) && !kinNamed(part));
}

/** A cough and the cough of autumn are one matter, and so are all sorrows. */
const isAkinTo =
  ({ topic, word, area }: FoundTopic) =>
  (other: FoundTopic) =>
    topic === other.topic ||
    (area === 'mood' && other.area === 'mood') ||
    other.topic.words.includes(word) ||
    topic.words.includes(other.word);
