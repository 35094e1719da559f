import { guess } from '@/hearing/learning/guess';
import { SHELVES } from './allTopics';
import { askedAbout } from './askedAbout';
import { learnedFrom } from './learnAhead';
import type { AskedFor, Topic } from './topic';

/** Undefined is what most say: something troubles them, and they ask for nothing certain. */
const learned = learnedFrom<AskedFor | undefined>(function* () {
  for (const { name } of SHELVES) {
    for (const { questions, sorted } of askedAbout(name)) {
      if (!sorted.length) continue;
      const wanted = new Map(sorted.map(([group, question]) => [question, group as AskedFor]));
      for (const question of questions) yield [wanted.get(question), question];
    }
  }
});

/** From this share on a group is meant: most sentences belong to none, so that each looks less likely than it is. */
const MEANT = 0.2;

/** What a question wants to know, whatever it is about. */
export function askedFor(question: string): AskedFor | undefined {
  const [first, second] = guess(learned(), question);
  const { label, share } = first.label ? first : second;
  return share < MEANT ? undefined : label;
}

/** In these somebody may name a thing: "高血压能喝茶吗", "感冒洗澡会加重吗". */
const OF_THINGS: readonly AskedFor[] = ['have', 'do', 'food', 'medicine', 'howMuch', 'why'];

/** What it is a reply to, unless it is about a thing that was named. */
export type Reply = { text: string; to?: AskedFor };

/** What a topic says to just this question: about the thing that it names, or else about what it wants to know. */
export function replyTo(question: string, { things = {}, replies = {}, doctor }: Topic): Reply | undefined {
  const to = askedFor(question);
  if (!to) return undefined;
  const named =
    OF_THINGS.includes(to) &&
    Object.entries(things).find(([words]) => new RegExp(words.replaceAll(' ', '|')).test(question));
  if (named) return { text: named[1] };
  const text = replies[to] ?? (to === 'doctor' ? doctor : undefined);
  return text ? { text, to } : undefined;
}
