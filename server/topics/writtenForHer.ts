import type { Group } from '../person/person';
import { asks } from './asks';
import { thingNamed } from './commonThings';
import { findTopic, foundForSure, type FoundTopic } from './findTopic';
import type { Topic } from './topic';
import { PREGNANCY } from './withChild/pregnancy';

const SAYS_SO = /孕|怀|胎|产/;
/** From these shares on one of her topics is meant; whoever doesn't say that she is expecting may mean another. */
const MEANT = { said: 0.3, unsaid: 0.6, surely: 0.7 };

/** "怀孕鼻子出血" is called "鼻子出血" by whoever has said that she is expecting. */
const nameIn = ({ word }: FoundTopic) => word.replace('怀孕', '');

/** The longer name is the one that was said: "鼻子出血" and "耳朵痒" are not what rows on bleeding and itching mean. */
export function isNamedBeside(text: string, found: FoundTopic, { things, signs } = PREGNANCY): boolean {
  const name = nameIn(found);
  const rows = { ...signs, ...things, ...PREGNANCY.signs, ...PREGNANCY.things };
  const [said] = thingNamed(text, rows)?.pattern.exec(text) ?? [];
  return !!said && text.includes(name) && name.includes(said) && name.length > said.length;
}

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
  const ordinary = findTopic(text);
  if (ordinary && ordinary.shelf !== 'women' && isNamedBeside(text, ordinary)) return undefined;
  return knows(PREGNANCY) ? foundForSure(PREGNANCY, 'women') : isMeant ? found : undefined;
}
