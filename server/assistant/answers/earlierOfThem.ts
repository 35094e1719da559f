import { whoIsMeant } from '../../person/whoIsMeant';
import type { Asked } from './answer';

/** "朋友怀孕了" and then "我头疼": the headache is the asker's, and the child is not. */
export function earlierOfThem({ text, earlier }: { text: string; earlier: readonly Asked[] }) {
  const { self, others } = whoIsMeant(text);
  const isOfAsker = text.includes('我') && self && !others.length;
  return isOfAsker ? earlier.filter((one) => whoIsMeant(one.text).self) : earlier;
}
