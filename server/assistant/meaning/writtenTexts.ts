import { SHELVES } from '../../topics/allTopics';
import { askedAbout } from '../../topics/askedAbout';
import type { Topic } from '../../topics/topic';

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
