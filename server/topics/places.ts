import { learn, type Lesson } from '@/hearing/learning/learn';
import { kinNamed, type Group } from '../person/person';
import { learnedFrom } from '../learning/learnedFrom';
import { SHELVES } from './allTopics';
import { askedAbout } from './askedAbout';
import { nameOf, type Area, type Topic } from './topic';

/** A topic in its place. */
export type Place = {
  topic: Topic;
  /** The name of its shelf. */
  shelf: string;
  area: Area;
  /** For whom alone it is written. */
  group?: Group;
  /** Neither the person nor the season changes anything in it. */
  isSameForAll?: boolean;
  /** Something that troubles people, rather than something that they do or take. */
  isComplaint?: boolean;
  /** Only whoever is expecting has it: a headache of somebody else is another matter. */
  isHers?: true;
  /** What is said of all topics beside it, too. */
  ofAll?: Pick<Topic, 'things' | 'signs'>;
  /** The lower, the less it can wait. */
  rank: number;
};

export const CALLED: Partial<Record<Group, string>> = { child: '孩子', elder: '老人' };

/** "咳嗽怎么办" is about the child when the archive of the child is open, as "娃咳嗽" always is. */
export const withWhom = (sentence: string, group?: Group): string =>
  `${(group && CALLED[group]) ?? '自己'}，${sentence}`;

/** What people say of anything: whoever has heard it with every word takes it for none of them. */
const SAID_OF_ANYTHING =
  '…怎么办 …三天了 最近老是… …是怎么回事 有点…，要紧吗 帮我看看… 我…，吃什么好 又…了，怎么缓解 …好几天了不见好 为什么会… 今天早上起来… …要去医院吗 一直…，很难受 请问…怎么调理 昨天开始… …能不能自己好 晚上…得厉害 …了怎么弄 想问问…的事 经常…，正常吗'.split(
    ' ',
  );

const inFrame = (word: string, place: number): string =>
  SAID_OF_ANYTHING[place % SAID_OF_ANYTHING.length].replace('…', word);

/** What anybody may have, their parents have too: "我妈血糖高" is no matter of old people alone. */
const PARENTS = '我妈 我爸 爷爷 奶奶 老妈 老爸 姥姥 我婆婆'.split(' ');
const ofParents = (words: readonly string[], place: number): string[] =>
  words.slice(0, 4).map((word, at) => `${PARENTS[(place + at) % PARENTS.length]}${word}`);

const isAnybodys = ({ group, isHers, shelf }: Place) =>
  !group && !isHers && shelf !== 'women' && shelf !== 'ownApp';

const PLACES: ReadonlyMap<string, Place> = new Map(
  SHELVES.flatMap(({ name, topics, ...kind }) =>
    topics.map((topic): Omit<Place, 'rank'> => ({
      topic,
      shelf: name,
      ...kind,
      ofAll: topic.ofAll ?? kind.ofAll,
    })),
  ).map((place, at) => [`${place.shelf} ${nameOf(place.topic)}`, { ...place, rank: at + 1 }]),
);

/** What no topic answers. */
const NOTHING = 'none';

/** Which topic people mean. Undefined is what none answers. */
export const learnedPlaces = learnedFrom({
  name: 'topics',
  texts: () => [
    ...[...PLACES].flatMap(([name, { topic }]) => [name, topic.words]),
    ...[...SHELVES.map(({ name }) => name), NOTHING].flatMap((shelf) =>
      askedAbout(shelf).flatMap(({ name, questions }) => [name, ...questions]),
    ),
  ],
  by: ['server/topics/{places,allTopics}.ts', 'server/person/*.ts'],
  learn: () => learn(lessons()),
  labelOf: (name) => PLACES.get(name),
});

function* lessons(): Generator<Lesson<string>> {
  const asked = new Map(
    SHELVES.flatMap(({ name }) =>
      askedAbout(name).map((heading) => [`${name} ${heading.name}`, heading.questions]),
    ),
  );
  for (const [name, place] of PLACES) {
    const words = place.topic.words.split(' ');
    const framed = words.map((word, at) => inFrame(word, at));
    for (const sentence of [...words, ...framed, ...(asked.get(name) ?? [])])
      yield [name, withWhom(sentence, place.group ?? kinNamed(sentence))];
    if (isAnybodys(place))
      for (const sentence of ofParents(words, place.rank)) yield [name, withWhom(sentence, 'elder')];
  }
  for (const { questions } of askedAbout(NOTHING))
    for (const question of questions) yield [NOTHING, withWhom(question)];
}
