import { mattersNamedIn } from '../../advice/may/mayHave';
import { LASTING } from '../../advice/may/matters/longIllness';
import { kinNamed, type Group } from '../../person/person';
import { isTold } from '../../topics/asks';
import { thingNamed } from '../../topics/commonThings';
import { findTopic, type FoundTopic } from '../../topics/findTopic';
import { OF_CHILDREN } from '../../topics/ofChildren';
import { OF_ILLNESS } from '../../topics/ofIllness';
import { OF_MEDICINES } from '../../topics/ofMedicines';
import { OF_WOMEN } from '../../topics/ofWomen';

/** Between what somebody says of one matter and of another. */
export const APART = /[，,。；;、！!？?\s]+|还有|而且|另外/;

/** Whoever says more tells of several matters. */
const MOST_PARTS = 20;

/** From this share on all that was told is one matter: "产后两个月，老想哭，睡不着". */
const CERTAIN = 0.9;

/** What is told of these together is one matter: "宝宝要打疫苗，有点流鼻涕". */
const AS_ONE: readonly FoundTopic['ofAll'][] = [OF_ILLNESS, OF_MEDICINES, OF_WOMEN, OF_CHILDREN];

/** "血压高，老说头晕" tells of one matter: what somebody has, with what comes of it. */
export function illnessWithSign(text: string, group?: Group): FoundTopic | undefined {
  const parts = text.split(APART).filter(Boolean);
  if (parts.length < 2 || parts.length > MOST_PARTS) return undefined;
  const whole = findTopic(text, group);
  if ((whole?.ofAll === OF_WOMEN || whole?.isComplaint) && whole.share >= CERTAIN) return whole;
  for (const part of parts) {
    const found = findTopic(part, group);
    const isNamed = found && part.toLowerCase().includes(found.word.toLowerCase());
    if (!isNamed || !(AS_ONE.includes(found.ofAll) || isLasting(part))) continue;
    const others = parts.filter((other) => other !== part && !areOfTwo(other, part));
    const { things, signs } = found.topic;
    const knows = (other: string) => thingNamed(other, isTold(other) ? { ...signs, ...things } : things);
    if (others.some(knows)) return found;
  }
  return undefined;
}

/** "血压高" and "尿酸高" stay for years, whatever shelf they are written on. */
const isLasting = (part: string): boolean =>
  mattersNamedIn(part).some(({ minding }) => Object.values(LASTING).includes(minding));

/** "我头疼，孩子发烧" tells of two people, in either order. */
const areOfTwo = (one: string, other: string): boolean => isOfAsker(one, other) || isOfAsker(other, one);

const isOfAsker = (other: string, part: string): boolean =>
  !!kinNamed(part) && !kinNamed(other) && other.includes('我');
