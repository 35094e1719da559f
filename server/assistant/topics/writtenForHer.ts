import type { Group } from '../../person/person';
import { asks } from './askedFor';
import { thingNamed } from './commonThings';
import { findTopic, foundForSure, type FoundTopic } from './findTopic';
import type { Topic } from './topic';
import { PREGNANCY } from './withChild/pregnancy';

const SAYS_SO = /孕|怀|胎|产/;
/** From these shares on one of her topics is meant; whoever doesn't say that she is expecting may mean another. */
const MEANT = { said: 0.3, unsaid: 0.6, surely: 0.7 };

/** What whoever is expecting asks or tells goes first by what is written for her: a cold is another matter then. */
export function writtenForHer(text: string, group?: Group): FoundTopic | undefined {
  if (group !== 'expecting') return undefined;
  const isSaid = SAYS_SO.test(text);
  const found = findTopic(isSaid ? text : `怀孕${text}`);
  const isMeant = !!found?.isHers && found.share >= (isSaid ? MEANT.said : MEANT.unsaid);
  const knows = ({ things, signs }: Topic) => thingNamed(text, asks(text) ? { ...things, ...signs } : signs);
  // "怀孕怕热" sounds like a heart that races, and has a word of its own.
  const isHerTopic =
    isMeant && (found.share >= MEANT.surely || text.includes(found.word) || knows(found.topic));
  if (isHerTopic) return found;
  return knows(PREGNANCY) ? foundForSure(PREGNANCY, 'women') : isMeant ? found : undefined;
}
