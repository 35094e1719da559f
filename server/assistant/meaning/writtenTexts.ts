import { SHELVES } from '../../topics/allTopics';
import { askedAbout } from '../../topics/askedAbout';
import { thingNamed } from '../../topics/commonThings';
import { nameOf, type Topic } from '../../topics/topic';

/** So many taught sentences are read as one text: a single one says too little. */
const TOGETHER = 4;

/** The words of a pattern without what only a pattern has: "(?:上|去)班.{0,3}吗" */
export const wordsOfPattern = (pattern: string): string =>
  pattern.replace(/\(\?<?[!=][^)]*\)|\[\^[^\]]*\]|\{[^{}]*\}/g, ' ').replace(/[\\^$.*+?()|[\]:<=!]/g, ' ');

const textsOf = ({ words, says, replies = {}, next = {}, things = {}, signs = {} }: Topic): string[] => [
  `${words}，${says}`,
  ...Object.values({ ...replies, ...next }),
  ...Object.entries({ ...things, ...signs }).map(([pattern, text]) => `${wordsOfPattern(pattern)}，${text}`),
];

/** All from which the assistant learns which words mean alike. */
export const writtenTexts = (): string[] =>
  SHELVES.flatMap(({ name, topics }) => [
    ...topics.flatMap(textsOf),
    ...askedAbout(name).flatMap(({ questions }) =>
      Array.from({ length: Math.ceil(questions.length / TOGETHER) }, (_, at) =>
        questions.slice(at * TOGETHER, (at + 1) * TOGETHER).join('，'),
      ),
    ),
  ]);

/** A text, what people say to hear it, and all texts of its matter. */
type Answered = { said: string; text: string; beside: readonly string[] };

const answersOf = (topic: Topic, asked: ReturnType<typeof askedAbout>[number]): Answered[] => {
  const { says, replies = {}, next = {}, things = {}, signs = {} } = topic;
  const rows = Object.entries({ ...things, ...signs });
  const beside = [says, ...rows.map(([, text]) => text), ...Object.values({ ...replies, ...next })];
  const wanted = new Map(asked.sorted.map(([group, question]) => [question, group]));
  return [
    ...rows.flatMap(([pattern, text]) =>
      wordsOfPattern(pattern)
        .split(/\s+/)
        .filter(({ length }) => length > 1)
        .map((said) => ({ said, text, beside })),
    ),
    ...asked.questions.flatMap((said) => {
      const text =
        (thingNamed(said, things) ?? thingNamed(said, signs))?.text ??
        replies[wanted.get(said) as keyof typeof replies];
      // A whole question tells more than a word.
      return text
        ? [
            { said, text, beside },
            { said, text, beside },
          ]
        : [];
    }),
  ];
};

/** What is written for what people say. */
export const answersWritten = (): Answered[] =>
  SHELVES.flatMap(({ name, topics }) => {
    const asked = new Map(askedAbout(name).map((one) => [one.name, one]));
    return topics.flatMap((topic) => {
      const own = asked.get(nameOf(topic));
      return own ? answersOf(topic, own) : [];
    });
  });
