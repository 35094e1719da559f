import { isMereDenial } from '@/hearing/danger/wordsHeard';
import { asks } from '../asks';
import { thingNamed } from '../commonThings';
import { saidNext } from '../saidNext';
import type { Topic } from '../topic';
import { addTo, DIMENSIONS } from './learnMeanings';
import { inWhole, likest, type Said } from './likest';
import { likeness, meaningOf, ofEachTopic } from './meaningOf';
import { wordsOfPattern } from './writtenTexts';

type Row = {
  text: string;
  /** What it says, and what it is called. */
  meaning: Float32Array;
  /** What people say to hear it. */
  said: readonly Said[];
  /** Without what tells the contrary. */
  plainly: readonly Said[];
  /** It answers whoever says what is not the matter. */
  isOfDenial: boolean;
  /** How people ask for it, where that is short enough for a button. */
  question?: string;
};

/** In signs. */
const SHORT = 12;
export const isBrief = (said: string): boolean => said.length <= SHORT && !said.includes(' ');

/** How much each tells of what a row answers: the likest of what people say to hear it, its text, its names, and that they named it. */
const TELLS = { said: 9.7, text: 4.1, names: 2.7, named: 0.8 };
/** As much as the likest tells where nobody has written down what people say. */
const UNSAID = 4.2;
/** So much does what no row of a matter answers weigh. */
const NONE = 7.8;

function rowsOf(topic: Topic): readonly Row[] {
  const { things = {}, signs = {}, replies = {}, next = {} } = topic;
  const named = Object.entries({ ...signs, ...things });
  const rows = new Map<string, { names: string[]; said: string[] }>();
  for (const [key, text] of [...named, ...Object.entries({ ...next, ...replies })]) {
    const row = rows.get(text) ?? { names: [], said: [] };
    rows.set(text, row);
    if (key in things || key in signs) row.names.push(wordsOfPattern(key));
  }
  for (const [text, said] of saidNext(topic)) {
    const row = rows.get(text) ?? { names: [], said: [] };
    rows.set(text, row);
    row.said.push(...said);
  }
  return [...rows].map(([text, { names, said }]) => {
    const meaning = new Float32Array(DIMENSIONS);
    const says = meaningOf(text);
    addTo(meaning, says, TELLS.text);
    addTo(meaning, names.length ? meaningOf(names.join(' ')) : says, TELLS.names);
    const question = said.find((one) => isBrief(one) && asks(one));
    const isOfDenial = [...names, ...said].some((one) => /[没不]/.test(one));
    const heard = said.map(inWhole);
    const plainly = heard.filter((one) => !IS_CONTRARY.test(one.text));
    return { text, meaning, said: heard, plainly, isOfDenial, question };
  });
}

const rowsKnown = ofEachTopic<readonly Row[]>();

const SIGN = '(?:[疼痛晕转痒烧咳吐麻肿酸胀喘红热黄拉]|发烧|出血|反酸|流血|恶心|头晕|胸闷)';
/** "反酸倒没有", "翻身不转" */
const DENIES = new RegExp(
  `^[^，。？?]{0,8}?(?:倒|也|都|就|并)?(?:没有?|不(?:怎么|太|再)?)${SIGN}?[了的啊呀。！!]*$`,
);

/** "没摔啊" denies what is known as a danger, and "反酸倒没有" any other sign. */
const denies = (clause: string): boolean => DENIES.test(clause) || isMereDenial(clause);

/** Nothing but what is not the matter. */
export const isDenial = (said: string): boolean =>
  said.split(/[，,。；;]/).every((clause) => !clause || denies(clause));

/** "不是来大姨妈" and "没在喂奶" tell the contrary of what they name. */
const IS_CONTRARY = /^(?:我|他|她|也|又|就|可|但|都)*(?:不是|没在|没有)/;

/** What is left of "翻身不转，就是下午才晕" tells of something. */
function withoutDenials(said: string): string {
  const clauses = said.split(/[，,。；;]/).filter(Boolean);
  return clauses.filter((clause) => !denies(clause)).join('，') || said;
}

/** A text that may answer what somebody says next. */
export type RowMeant = Pick<Row, 'text' | 'question' | 'said'> & {
  /** How likely it answers what was said, rather than any other and none. */
  share: number;
  /** How surely it does, as people have judged such answers. */
  surety: number;
  /** The likest of what others say to hear it, and how much it is so: 1 for the same. */
  like?: string;
  likeness: number;
};

/** How likely each text of a matter answers what somebody says next, the likeliest first; they may also all be beside it. */
export function rowsMeant(said: string, topic: Topic): RowMeant[] {
  const told = withoutDenials(said);
  const meaning = meaningOf(told);
  const isContrary = IS_CONTRARY.test(told);
  const named = thingNamed(told, asks(told) ? topic.things : topic.signs)?.text;
  const all = rowsKnown(topic, () => rowsOf(topic));
  const rows = (denies(told) ? all.filter((one) => one.isOfDenial) : all).map((row) => {
    const like = likest(isContrary ? row.said : row.plainly, meaning);
    const tells =
      likeness(meaning, row.meaning) +
      (row.text === named ? TELLS.named : 0) +
      (like ? TELLS.said * like.likeness : UNSAID);
    const { text, question, said } = row;
    return {
      text,
      question,
      said,
      share: Math.exp(tells - NONE),
      like: like?.text,
      likeness: like?.likeness ?? 0,
    };
  });
  const sum = rows.reduce((sum, { share }) => sum + share, 0);
  return rows
    .map((row) => ({
      ...row,
      share: row.share / (1 + sum),
      surety: Math.log(row.share) + OTHERS * Math.log(row.share / sum),
    }))
    .sort((one, other) => +isSame(other) - +isSame(one) || other.share - one.share);
}

/** So much more than what no row answers weighs what another one does. */
const OTHERS = 2;

/** From here on two of three are right, and from the next one on nearly all. */
const MEANT = -1.8;
const SURELY = 3;
/** And so like what others say to hear it, whatever else sounds like that. */
const SAME = 0.9;
const isSame = ({ likeness }: Pick<RowMeant, 'likeness'>): boolean => likeness >= SAME;

/** The row of a matter that answers what somebody says next, if one does that they have not heard yet. */
export const rowMeant = (
  said: string,
  topic: Topic,
  isNews: (text: string) => boolean = () => true,
): RowMeant | undefined =>
  rowsMeant(said, topic).find(
    ({ text, surety, likeness }) => (surety >= MEANT || isSame({ likeness })) && isNews(text),
  );

/** Whether a matter surely answers what somebody says next. */
export function isAnswered(said: string, topic: Topic): boolean {
  const row = rowMeant(said, topic);
  return !!row && (row.surety >= SURELY || row.likeness >= SAME);
}

/** Whether others say it in nearly the same words. */
export const isSaidSo = (said: string, topic: Topic): boolean =>
  rowsMeant(said, topic).some(({ likeness }) => likeness >= SAME);

/** And so much like it must the first sentence of a talk be, which tells what it is about and mostly no more. */
const ALIKE = 0.7;
export function rowTold(said: string, topic: Topic): RowMeant | undefined {
  const row = rowMeant(said, topic);
  return row?.like && row.likeness >= ALIKE && asks(row.like) === asks(said) ? row : undefined;
}

/** Of a guess it is said what was heard, as briefly as others say it: "你是说「膏药贴多久」吧？" */
export function heardAs(asked: string, row: RowMeant): string | undefined {
  const { surety, like = '', likeness, said, question } = row;
  if (surety >= SURELY || likeness >= SAME) return undefined;
  if (isBrief(like)) return like;
  return (
    likest(
      said.filter(({ text }) => isBrief(text)),
      meaningOf(asked),
    )?.text ?? question
  );
}

/** From this share on a text that a row's names have found is not given up for another. */
const PERHAPS = 0.05;
export const perhapsMeant = (text: string, said: string, topic: Topic): boolean =>
  rowsMeant(said, topic).some((row) => row.text === text && row.share >= PERHAPS);

/** How surely a matter has an answer to what somebody says next, whichever it is. */
export const shareWithin = (said: string, topic: Topic): number =>
  rowsMeant(said, topic).reduce((sum, { share }) => sum + share, 0);
