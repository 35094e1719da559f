import type { Group } from '../../person/person';
import { asks } from './askedFor';
import { thingNamed } from './commonThings';
import { foundForSure, type FoundTopic } from './findTopic';
import { PREGNANCY } from './women';

/** What whoever is expecting asks or tells goes first by what is written for her: a cold is another matter then. */
export function writtenForHer(text: string, group?: Group): FoundTopic | undefined {
  const { things, signs } = PREGNANCY;
  return group === 'expecting' && thingNamed(text, asks(text) ? { ...things, ...signs } : signs)
    ? foundForSure(PREGNANCY, 'women')
    : undefined;
}
