import { SHELVES } from '../allTopics';
import { askedAbout } from '../askedAbout';
import { saidNext } from '../saidNext';
import type { Topic } from '../topic';

/** So many taught sentences are read as one text: a single one says too little. */
const TOGETHER = 4;

/** The words of a pattern without what only a pattern has: "(?:上|去)班.{0,3}吗" */
export const wordsOfPattern = (pattern: string): string =>
  pattern.replace(/\(\?<?[!=][^)]*\)|\[\^[^\]]*\]|\{[^{}]*\}/g, ' ').replace(/[\\^$.*+?()|[\]:<=!]/g, ' ');

function textsOf(topic: Topic): string[] {
  const { words, says, replies = {}, next = {}, things = {}, signs = {} } = topic;
  return [
    `${words}，${says}`,
    ...Object.values({ ...replies, ...next }),
    ...Object.entries({ ...things, ...signs }).map(
      ([pattern, text]) => `${wordsOfPattern(pattern)}，${text}`,
    ),
    ...saidNext(topic).map(([, said]) => said.join('，')),
  ];
}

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

/** What people say next is like the text that answers it, and like what others say to hear the same. */
const answersOf = (topic: Topic) =>
  saidNext(topic).flatMap(([answer, said]) =>
    said.flatMap((one, at) =>
      [answer, said[(at + 1) % said.length]]
        .filter((text) => text !== one)
        .map((text) => ({ said: one, text })),
    ),
  );

/** What is written for what people say, matter by matter. */
export const answersWritten = () => SHELVES.flatMap(({ topics }) => topics.map(answersOf));
