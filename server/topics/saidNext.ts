import { join } from 'node:path';
import { SHELVES } from './allTopics';
import { headingsIn, type Heading } from '../learning/headingsIn';
import { nameOf, type Topic } from './topic';

/** A text with what people say next in a talk to hear it. */
type Said = readonly [text: string, said: readonly string[]];

/**
 * What people say next in talks on the topics of a shelf, a sentence a line below the name of the row that answers it, or
 * below the answer itself, where nothing else of the topic needs it.
 */
export const saidIn = (shelf: string): Heading[] =>
  headingsIn(join(import.meta.dirname, 'said', `${shelf}.txt`));

const isAnswer = (name: string): boolean => /[。！？]$/.test(name);

/** What stands below that name; `undefined` for one that has another name now, which `rows.test.ts` finds. */
export const rowNamed = (name: string, { replies, next, things, signs }: Topic): string | undefined =>
  ({ ...signs, ...things, ...next, ...replies })[name] ?? (isAnswer(name) ? name : undefined);

function saidOf(topic: Topic, { sorted }: Heading): Said[] {
  const said = Map.groupBy(sorted, ([row]) => row);
  return [...said].flatMap(([row, lines]) => {
    const text = rowNamed(row, topic);
    return text === undefined ? [] : [[text, lines.map(([, line]) => line)] as const];
  });
}

let all: ReadonlyMap<Topic, readonly Said[]> | undefined;

/** What people say next in a talk on a topic, by the text that answers it. */
export function saidNext(topic: Topic): readonly Said[] {
  all ??= new Map(
    SHELVES.flatMap(({ name, topics }) => {
      const headings = new Map(saidIn(name).map((heading) => [heading.name, heading]));
      return topics.map((one) => {
        const heading = headings.get(nameOf(one));
        return [one, heading ? saidOf(one, heading) : []] as const;
      });
    }),
  );
  return all.get(topic) ?? [];
}
