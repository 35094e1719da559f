import { isExpecting } from '@/hearing/expecting/isExpecting';
import { guess, type Guess } from '@/hearing/learning/guess';
import { learn } from '@/hearing/learning/learn';
import { isFit, unfitFor } from '@/hearing/unfit/unfitFor';
import { pointsNamedIn } from '../acupoints';
import { SHELVES } from './allTopics';
import { askedAbout } from './askedAbout';
import { groupNamed, type Group } from '../../person/person';
import type { Area, Topic } from './topic';
import { PREGNANCY, PREGNANCY_FOOD } from './women';

/** Food, not medicine. */
const ASKS_TO_EAT = /^(?!.*([药芬酚孢]|西林|匹林|胶囊|冲剂)).*((能|可以|想|少|多)[吃喝]|[吃喝]什么|忌口)/s;

const IN_PREGNANCY = '怀孕';
const { strains: NOT_FOR_HER } = unfitFor({ words: [IN_PREGNANCY] });

/** What she asks about being with child, or about something that is not for her then. Everything else has its topic. */
function topicInPregnancy(question: string): Topic | undefined {
  if (ASKS_TO_EAT.test(question)) return PREGNANCY_FOOD;
  const isHers = isExpecting(question) || pointsNamedIn(question).length > 0 || !isFit(question, NOT_FOR_HER);
  return isHers ? PREGNANCY : undefined;
}

/** A topic in its place. */
type Place = {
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
  /** The lower, the less it can wait. */
  rank: number;
};

export type FoundTopic = Place & {
  /** What it is called in the question, or else by itself. */
  word: string;
};

export const nameOf = ({ words }: Topic) => words.split(' ')[0];

/** What no topic answers. */
const NOTHING = 'none';

const CALLED: Partial<Record<Group, string>> = { child: '孩子', elder: '老人' };

/** "咳嗽怎么办" is about the child when the archive of the child is open. */
const withKin = (sentence: string, group?: Group): string =>
  group && CALLED[group] && groupNamed(sentence) !== group ? CALLED[group] + sentence : sentence;

function learnTopics() {
  const lessons = SHELVES.flatMap(({ name, topics, ...kind }) => {
    const asked = new Map(askedAbout(name).map((heading) => [heading.name, heading.questions]));
    return topics.map((topic) => ({
      place: { topic, shelf: name, ...kind },
      questions: asked.get(nameOf(topic)) ?? [],
    }));
  }).flatMap(({ place, questions }, rank) => {
    const label: Place = { ...place, rank };
    return [...place.topic.words.split(' '), ...questions].map(
      (sentence) => [label, withKin(sentence, place.group)] as const,
    );
  });
  const others = askedAbout(NOTHING).flatMap(({ questions }) => questions);
  return learn<Place | undefined>([...lessons, ...others.map((sentence) => [undefined, sentence] as const)]);
}

/** Learned when the first question comes. */
let learned: ReturnType<typeof learnTopics> | undefined;

/** What a question may be about, the surest first. */
function guesses(question: string, group?: Group): Guess<Place | undefined>[] {
  learned ??= learnTopics();
  const asked = question.toLowerCase();
  const all = guess(learned, withKin(question, group)).filter(
    ({ label }) => !label?.group || label.group === group,
  );
  // "咳嗽三天了，帮我看看" names a topic, however much the rest sounds like other wishes.
  if (!all.some(({ label }) => label && wordIn(asked, label.topic))) return all;
  const nothing = all.find(({ label }) => !label)!.share;
  return all.flatMap(({ label, share }) => (label ? [{ label, share: share / (1 - nothing) }] : []));
}

/** From this share on a topic answers, and from the smaller one when no other comes near. Else several are offered. */
const SURE = 0.25;
const SURE_ALONE = 0.12;

/** What a question is about. */
export function findTopic(question: string, group?: Group): FoundTopic | undefined {
  const forHer = group === 'expecting' && topicInPregnancy(question);
  if (forHer)
    return { topic: forHer, shelf: 'women', area: 'body', isSameForAll: true, word: IN_PREGNANCY, rank: 0 };
  const [{ label, share }, next] = guesses(question, group);
  const isSure = share >= SURE || (share >= SURE_ALONE && share >= 2 * next.share);
  return label && isSure ? found(label, question) : undefined;
}

/** What a question that is not understood may be about, three at the most. */
export function nearestTopics(question: string, group?: Group): FoundTopic[] {
  const [first, ...others] = guesses(question, group);
  if (!first.label) return [];
  return [first, ...others].flatMap(({ label }) => (label ? [found(label, question)] : [])).slice(0, 3);
}

const found = (place: Place, question: string): FoundTopic => ({
  ...place,
  word: wordIn(question.toLowerCase(), place.topic) ?? nameOf(place.topic),
});

/** The longest that stands there. People write "hpv" as well as "HPV". */
const wordIn = (asked: string, { words }: Topic): string | undefined =>
  words
    .split(' ')
    .filter((word) => asked.includes(word.toLowerCase()))
    .sort((a, b) => b.length - a.length)[0];
