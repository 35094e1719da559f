import { isExpecting } from '@/hearing/expecting/isExpecting';
import { guess, type Guess } from '@/hearing/learning/guess';
import { remembered } from '@/hearing/remembered';
import { isFit, unfitFor } from '@/hearing/unfit/unfitFor';
import { byMeaning } from './meaning/nearestTopic';
import { pointsNamedIn } from './acupoints';
import type { Group } from '../person/person';
import { OF_ILLNESS } from './ofIllness';
import { CALLED, learnedPlaces, withWhom, type Place } from './places';
import { nameOf, type Topic } from './topic';
import { PREGNANCY, PREGNANCY_FOOD } from './withChild/pregnancy';

/** Food, not medicine. */
const ASKS_TO_EAT = /^(?!.*([药芬酚孢]|西林|匹林|胶囊|冲剂)).*((能|可以|想|少|多)[吃喝]|[吃喝]什么|忌口)/s;

const IN_PREGNANCY = '怀孕';
const { strains: NOT_FOR_HER } = unfitFor({ words: [IN_PREGNANCY] });

/** What she asks about being with child, or about something that is not for her then. Everything else has its topic. */
function topicInPregnancy(question: string): Topic | undefined {
  if (ASKS_TO_EAT.test(question)) return PREGNANCY_FOOD;
  if (pointsNamedIn(question).length > 0 || !isFit(question, NOT_FOR_HER)) return PREGNANCY;
  return isExpecting(question) && !complaintBeside(question) ? PREGNANCY : undefined;
}

const EXPECTING =
  /怀孕|怀上|怀了|有喜|有身孕|孕[妇期晚早中]?期?|(?<![\d一二三四五六七八九十])[\d一二三四五六七八九十]+多?个?[周月]了?/g;
/** From this share on a complaint is meant for certain. */
const CERTAIN = 0.6;

/** "怀孕了便秘怎么办" asks about a complaint that has its topic. */
function complaintBeside(question: string): boolean {
  const rest = question.replace(EXPECTING, '');
  const [{ label, share }] = guesses(rest);
  return !!label.isComplaint && label.shelf !== 'women' && share >= CERTAIN && !!wordIn(rest, label.topic);
}

export type FoundTopic = Place & {
  /** What it is called in the question, or else by itself. */
  word: string;
  /** How sure that is, of 1. */
  share: number;
  /** What else may be meant, where that is not certain. */
  orElse?: readonly string[];
  /** What of their archive decides whether they may have what they ask for. */
  noted?: string;
  /** How old the child is that it is about, where that was told. */
  months?: number;
};

/** The name of an illness says more than what is done about any: "化验单中性粒细胞高", "乳腺癌做完手术了". */
const NAMED = 5;
const LONG_NAME = 4;

function withNames(asked: string, all: Guess<Place | undefined>[]): Guess<Place | undefined>[] {
  const least = all[0]?.label?.topic.isGeneral ? 2 : LONG_NAME;
  const isNamed = ({ label }: Guess<Place | undefined>) =>
    label?.ofAll === OF_ILLNESS &&
    !label.topic.isGeneral &&
    (wordIn(asked, label.topic)?.length ?? 0) >= least;
  const named = all.filter(isNamed);
  if (!named.length) return all;
  // However little it sounds like what people ask of that illness, it is named.
  const floor = all[0].label?.topic.isGeneral ? all[0].share / named.length : 0;
  const weighed = all.map((one) =>
    isNamed(one) ? { ...one, share: Math.max(one.share, floor) * NAMED } : one,
  );
  return ofOne(weighed);
}

/** Weighed anew they are shares of one again, the surest first. */
function ofOne(weighed: Guess<Place | undefined>[]): Guess<Place | undefined>[] {
  const whole = weighed.reduce((sum, { share }) => sum + share, 0);
  return weighed
    .map((one) => ({ ...one, share: one.share / whole }))
    .sort((one, other) => other.share - one.share);
}

/** What is written for children goes before a grown-up's hiccups, where a child has them, and more so what is named. */
const FOR_CHILD = { ofGrownUps: 0.25, named: 3 };

const forChild = (asked: string, all: Guess<Place | undefined>[]) =>
  ofOne(
    all.map((one) => {
      const { label, share } = one;
      if (label?.isComplaint && !label.group) return { ...one, share: share * FOR_CHILD.ofGrownUps };
      const isNamed = !!label?.group && !!wordIn(asked, label.topic);
      return isNamed ? { ...one, share: share * FOR_CHILD.named } : one;
    }),
  );

/** Who says nothing of a child on its way mostly has another matter than those who expect one. */
const UNLIKELY_HERS = 0.25;

const forOthers = (asked: string, all: Guess<Place | undefined>[]) =>
  ofOne(
    all.map((one) =>
      one.label?.isHers && !wordIn(asked, one.label.topic)
        ? { ...one, share: one.share * UNLIKELY_HERS }
        : one,
    ),
  );

const OF_HERS = /孕|怀|胎|产|宫缩|羊水|见红/;

/** What a question may be about, the surest first. What is left of 1 is that it may be about nothing of all that. */
export function guesses(question: string, group?: Group): Guess<Place>[] {
  const asked = question.toLowerCase();
  // Who speaks of nobody may still mean a child: "拍了嗝还是吐奶".
  const heard = byMeaning(
    question,
    guess(learnedPlaces(), withWhom(question, group)).filter(
      ({ label }) => !group || !label?.group || label.group === group,
    ),
    group,
  );
  const all = withNames(
    asked,
    group === 'child'
      ? forChild(asked, heard)
      : group === 'expecting' || OF_HERS.test(question)
        ? heard
        : forOthers(asked, heard),
  );
  // "咳嗽三天了，帮我看看" names a topic, however much the rest sounds like other wishes.
  const isNamed = all.some(({ label }) => label && wordIn(asked, label.topic));
  const nothing = isNamed ? all.find(({ label }) => !label)!.share : 0;
  return all.flatMap(({ label, share }) => (label ? [{ label, share: share / (1 - nothing) }] : []));
}

/** From this share on a topic is more often right than wrong, and answers. Else several are offered. */
const SURE = 0.2;
/** Up to this one it is said what was heard, and others are named beside the answer, two at the most. */
export const DOUBTFUL = 0.4;
/** What is less likely than this part of the likeliest is nobody's question. */
const LIKELY_TOO = 0.4;
/** And nobody is asked about what is less likely than this: "孩子左撇子要改吗" means no trying for a child. */
const LEAST = 0.1;

/** For each group its own: who asks for children means other matters. */
const finders = new Map<Group | undefined, (question: string) => { found?: FoundTopic }>();

/** What a question is about. An answer asks that of the same sentences many times. */
export function findTopic(question: string, group?: Group): FoundTopic | undefined {
  const finder =
    finders.get(group) ?? remembered((text) => ({ found: reckonTopic(text, group) }), { mostSigns: 20_000 });
  finders.set(group, finder);
  return finder(question).found;
}

/** "头疼3天了，帮我看看怎么办" speaks of a headache. */
const SAID_BESIDES =
  /(?<=^[^，。]{1,4})(?:今年|都|快|已经)*[\d一二三四五六七八九十]{2,3}多?岁多?了?(?=[，,])|[，,。]?(?:请问|想问问?|帮我看看|帮忙看看|怎么办呢?|咋办|咋整|是?怎么回事|要紧吗|[看挂](?:什么|哪个)科|吃什么药|为什么|会传染吗|要查什么|能治好吗|(?<![\d一二两三四五六七八九十半几好])[\d一二两三四五六七八九十半几好]+多?(?:天|个?月|个?星期|周|年)了?)[？?]?/g;

/** What is asked of anything: "落枕按哪个穴位管用" is about the neck, and "脖子有点粗挂什么科" too. */
const ASKED_OF_ANY =
  /(?:去医院)?(?:应该|该|要)?(?:按|揉)[^，。]{0,3}(?:哪|什么|啥)[^，。]*$|[看挂](?:什么|哪个|啥)科[^，。]*$/;
/** From this share on it is known of what. */
const KNOWN_OF_WHAT = 0.5;

/** The complaint of which somebody asks what could be asked of any. */
function ofWhat(question: string, group?: Group): FoundTopic | undefined {
  const bare = question.replace(ASKED_OF_ANY, '');
  const found = bare.length < question.length && bare.length > 1 ? findTopic(bare, group) : undefined;
  return found?.isComplaint && found.share >= KNOWN_OF_WHAT ? found : undefined;
}

function reckonTopic(question: string, group?: Group): FoundTopic | undefined {
  const forHer = group === 'expecting' && topicInPregnancy(question);
  if (forHer) return foundForSure(forHer, 'women');
  const [{ label, share }, ...others] = guesses(question, group);
  if (share < SURE) {
    const bare = question.replace(SAID_BESIDES, '');
    return bare.length < question.length && bare.length > 1 ? findTopic(bare, group) : undefined;
  }
  const complaint = label.topic.isGeneral && ofWhat(question, group);
  if (complaint) return complaint;
  const orElse =
    share < DOUBTFUL
      ? likelyToo(others, share)
          .slice(0, 2)
          .map((other) => calledByItself(other.label))
      : [];
  return { ...found({ label, share }, question), ...(orElse.length && { orElse }) };
}

/** How much a sentence sounds like one topic: "早上打喷嚏" may be a cold, and hay fever as well. */
export const soundsLike = (question: string, topic: Topic, group?: Group): number =>
  guesses(question, group).find(({ label }) => label.topic === topic)?.share ?? 0;

/** What a question that is not understood may be about, three at the most. */
export function nearestTopics(question: string, group?: Group): FoundTopic[] {
  const all = guesses(question, group);
  return likelyToo(all, all[0].share)
    .slice(0, 3)
    .map((place) => found(place, question));
}

const likelyToo = (all: readonly Guess<Place>[], most: number): Guess<Place>[] =>
  all.filter(({ share }) => share >= Math.max(most * LIKELY_TOO, LEAST));

/** "孩子咳嗽" is another matter than "咳嗽". */
export const calledByItself = ({ topic, group }: Place): string => `「${calledFor(group, nameOf(topic))}」`;

/** "老人低落" names them already. */
const calledFor = (group: Group | undefined, name: string): string => {
  const whom = (group && CALLED[group]) ?? '';
  return name.startsWith(whom) ? name : whom + name;
};

/** What needs no guessing, such as what is called by its name. */
export const foundForSure = (topic: Topic, shelf: string): FoundTopic => ({
  topic,
  shelf,
  area: 'body',
  isSameForAll: true,
  word: nameOf(topic),
  rank: 0,
  share: 1,
});

const found = ({ label: place, share }: Guess<Place>, question: string): FoundTopic => ({
  ...place,
  share,
  word: wordIn(question.toLowerCase(), place.topic) ?? nameOf(place.topic),
});

/** A matter that a question was found to be about by what is written on it. */
export const foundAt = (place: Place, question: string): FoundTopic =>
  found({ label: place, share: 1 }, question);

type Word = { word: string; asked: string };

const wordsOf = new Map<Topic, readonly Word[]>();
/** The longest first. People write "hpv" as well as "HPV". */
function longestFirst(topic: Topic): readonly Word[] {
  const known = wordsOf.get(topic);
  if (known) return known;
  const words = topic.words.split(' ').map((word) => ({ word, asked: word.toLowerCase() }));
  words.sort((a, b) => b.word.length - a.word.length);
  wordsOf.set(topic, words);
  return words;
}

/** "舌头疼" and "骨头疼" hold no headache. */
const ENDS_IN_HEAD = /[骨舌指趾拳额乳奶龟枕石]头/g;

/** The longest that stands there. */
export const wordIn = (question: string, topic: Topic): string | undefined =>
  longestFirst(topic).find(({ asked }) =>
    (asked.startsWith('头') ? question.replace(ENDS_IN_HEAD, '') : question).includes(asked),
  )?.word;
