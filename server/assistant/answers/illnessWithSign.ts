import { kinNamed, type Group } from '../../person/person';
import { isTold } from '../topics/askedFor';
import { thingNamed } from '../topics/commonThings';
import { findTopic, type FoundTopic } from '../topics/findTopic';

/** Between what somebody says of one matter and of another. */
export const APART = /[，,。；;、！!？?\s]+|还有|而且|另外/;

/** "血压高，老说头晕" tells of one matter: what somebody has, with what comes of it. */
export function illnessWithSign(text: string, group?: Group): FoundTopic | undefined {
  const parts = text.split(APART).filter(Boolean);
  if (parts.length < 2) return undefined;
  for (const part of parts) {
    const found = findTopic(part, group);
    const isIllness = found?.topic.next && part.toLowerCase().includes(found.word.toLowerCase());
    if (!isIllness) continue;
    const others = parts.filter((other) => other !== part && isTold(other) && !isOfAsker(other, part));
    if (others.some((other) => thingNamed(other, found.topic.signs))) return found;
  }
  return undefined;
}

/** "我头疼，孩子发烧" tells of two people. */
const isOfAsker = (other: string, part: string): boolean =>
  !!kinNamed(part) && !kinNamed(other) && other.includes('我');
