import { join } from 'node:path';
import { SHELVES } from './allTopics';
import { headingsIn } from './askedAbout';
import { nameOf, type Topic } from './topic';

type Said = ReadonlyMap<string, readonly string[]>;

const NOTHING: Said = new Map();

function saidIn(shelf: string): ReadonlyMap<string, Said> {
  const headings = headingsIn(join(import.meta.dirname, 'said', `${shelf}.txt`));
  return new Map(
    headings.map(({ name, sorted }) => {
      const said = new Map<string, string[]>();
      for (const [row, one] of sorted) said.set(row, [...(said.get(row) ?? []), one]);
      return [name, said];
    }),
  );
}

let all: ReadonlyMap<Topic, Said> | undefined;

/** What people say next in a talk on a topic, by the name of the row that answers it. */
export function saidNext(topic: Topic): Said {
  all ??= new Map(
    SHELVES.flatMap(({ name, topics }) => {
      const said = saidIn(name);
      return topics.map((one) => [one, said.get(nameOf(one)) ?? NOTHING] as const);
    }),
  );
  return all.get(topic) ?? NOTHING;
}
