import { isMereDenial } from '@/hearing/danger/wordsHeard';
import { asks, BETWEEN_CLAUSES } from '../asks';
import { thingNamed } from '../commonThings';
import { saidNext } from '../saidNext';
import type { Topic } from '../topic';
import { addTo, DIMENSIONS } from './learnMeanings';
import { inWhole, likest, type Said } from './likest';
import { likeness, meaningOf, ofEachTopic } from './meaningOf';
import { wordsOfPattern } from './writtenTexts';

type Row = {
  text: string;
  /** What it says by itself. */
  says: Float32Array;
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
    return { text, says, meaning, said: heard, plainly, isOfDenial, question };
  });
}

const rowsKnown = ofEachTopic<readonly Row[]>();

const SIGN = '(?:[疼痛晕转痒烧咳吐麻肿酸胀喘红热黄拉]|发烧|出血|反酸|流血|恶心|头晕|胸闷)';
/** "反酸倒没有", "翻身不转" */
const DENIES = new RegExp(
  `^[^，。？?]{0,8}?(?:倒|也|都|就|并)?(?:没有?|不(?:怎么|太|再)?)${SIGN}?[了过的啊呀。！!]*$`,
);

/** "没听到啪" */
const HAS_NOT_NOTICED = /^(?:也|倒|都)?没(?:听[到见]|看[到见]|觉得|感觉)[^，。吗么？?]{1,5}$/;

/** "没摔啊" denies what is known as a danger, and "反酸倒没有" any other sign. */
const denies = (clause: string): boolean =>
  DENIES.test(clause) || HAS_NOT_NOTICED.test(clause) || isMereDenial(clause);

/** Nothing but what is not the matter. */
export const isDenial = (said: string): boolean =>
  said.split(BETWEEN_CLAUSES).every((clause) => !clause || denies(clause));

/** "不是来大姨妈" and "没在喂奶" tell the contrary of what they name. */
const IS_CONTRARY = /^(?:我|他|她|也|又|就|可|但|都)*(?:不是|没在|没有)/;

/** What is left of "翻身不转，就是下午才晕" tells of something. */
function withoutDenials(said: string): string {
  const clauses = said.split(BETWEEN_CLAUSES).filter(Boolean);
  return clauses.filter((clause) => !denies(clause)).join('，') || said;
}

/** A text that may answer what somebody says next. */
export type RowMeant = Pick<Row, 'text' | 'says' | 'question' | 'said'> & {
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
    return { row, like, share: Math.exp(tells - NONE) };
  });
  const sum = rows.reduce((sum, { share }) => sum + share, 0);
  const likely = rows.filter(({ share }) => share >= LIKELY * sum);
  return rows
    .map(({ row, like, share }) => {
      // Whichever of those that say much the same is heard, it is right.
      const others = likely.filter((one) => one.row !== row && saysTheSame(one.row, row));
      const together = others.reduce((sum, one) => sum + one.share, share);
      const { text, says, question, said } = row;
      return {
        text,
        says,
        question,
        said,
        like: like?.text,
        likeness: like?.likeness ?? 0,
        share: share / (1 + sum),
        surety: Math.log(together) + OTHERS * Math.log(together / sum),
      };
    })
    .sort((one, other) => +isSame(other) - +isSame(one) || other.share - one.share);
}

/** Less than this part of all that may be meant counts for nothing. */
const LIKELY = 0.03;
/** From here on two texts say much the same. */
const MUCH_THE_SAME = 0.8;
const saysTheSame = ({ meaning: one }: Row, { meaning: other }: Row): boolean =>
  likeness(one, other) >= MUCH_THE_SAME * Math.sqrt(likeness(one, one) * likeness(other, other));

/** So much more than what no row answers weighs what another one does. */
const OTHERS = 2;

/** From here on two of three are right, and from the next one on nearly all. */
const MEANT = -1.8;
const SURELY = 3;
/** And so like what others say to hear it, whatever else sounds like that. */
const SAME = 0.9;
export const isSame = ({ likeness }: Pick<RowMeant, 'likeness'>): boolean => likeness >= SAME;
export const isSure = (row: RowMeant): boolean => row.surety >= SURELY || isSame(row);

const INTERJECTION = /^(?:唉|哎呀?|哦+|噢+|嗯+|啊|好[的吧嘞]?|行吧?|不是|对了?|是的?|都说了|知道了)[，,。 ]+/;
const LEADS_ON =
  /^(?:那么?(?![个种里边时样次天块些东瓶])|可是?(?![以能不])|但是?|不过|我(?:就)?是?(?:说|问|想问)(?:的是)?)[，, ]*/;

/** "唉，那要不要去拍个片" asks "要不要去拍个片". */
function bare(said: string): string {
  const left = said.replace(INTERJECTION, '').replace(LEADS_ON, '');
  return left === said || !left ? said : bare(left);
}

/** A sentence as it was said, and what it asks in the end: "奶奶非要喂，那硬喂行不" asks "硬喂行不". */
function waysToHear(said: string): readonly string[] {
  const ways = [said, bare(said), ...lastAsked(said)];
  return [...new Set(ways)].filter((way, at) => !at || way.length >= LEAST);
}
function lastAsked(said: string): string[] {
  const asked = said.split(BETWEEN_CLAUSES).filter(Boolean).findLast(asks);
  return asked && asked !== said ? [bare(asked)] : [];
}
/** In signs: "行不" asks nothing by itself. */
const LEAST = 4;

type MayBe = (row: RowMeant) => boolean;

/** The row of a matter that answers what somebody says next, if one does that it may be. */
export const rowMeant = (said: string, topic: Topic, mayBe: MayBe = () => true): RowMeant | undefined =>
  rowsMeant(said, topic).find((row) => (row.surety >= MEANT || isSame(row)) && mayBe(row));

/** The same of a sentence in the midst of a talk, which may ask only in its end. */
export const rowMeantByAny = (said: string, topic: Topic, mayBe?: MayBe): RowMeant | undefined =>
  surest(waysToHear(said).flatMap((way) => rowMeant(way, topic, mayBe) ?? []));

const surest = (rows: readonly RowMeant[]): RowMeant | undefined =>
  rows.reduce<RowMeant | undefined>(
    (best, row) => (best && best.surety >= row.surety ? best : row),
    undefined,
  );

/** Whether a matter surely answers what somebody says next. */
export function isAnswered(said: string, topic: Topic): boolean {
  const row = rowMeant(said, topic);
  return !!row && isSure(row);
}

/** Whether others say it in nearly the same words. */
export const isSaidSo = (said: string, topic: Topic): boolean => rowsMeant(said, topic).some(isSame);

/** And so much like it must the first sentence of a talk be, which tells what it is about and mostly no more. */
const ALIKE = 0.7;
export function rowTold(ways: readonly string[], topic: Topic): RowMeant | undefined {
  const rows = [...ways, ...ways.flatMap(lastAsked)].flatMap((said) => {
    const row = rowMeant(said, topic);
    return row?.like && row.likeness >= ALIKE && asks(row.like) === asks(said) ? row : [];
  });
  return rows.sort((one, other) => other.likeness - one.likeness)[0];
}

/** Of a guess it is said what was heard, as briefly as others say it: "你是说「膏药贴多久」吧？" */
export function heardAs(asked: string, row: RowMeant): string | undefined {
  const { like = '', said, question } = row;
  if (isSure(row)) return undefined;
  if (isBrief(like)) return like;
  const brief = said.filter(({ text }) => isBrief(text));
  return likest(brief, meaningOf(asked))?.text ?? question ?? (like || SOMETHING_LIKE_IT);
}
/** Where nobody has written down what people say to hear it. */
const SOMETHING_LIKE_IT = '差不多这样的事';

/** From this share on a text that a row's names have found is not given up for another. */
const PERHAPS = 0.05;
export const perhapsMeant = (text: string, said: string, topic: Topic): boolean =>
  rowsMeant(said, topic).some((row) => row.text === text && row.share >= PERHAPS);

/** How surely a matter has an answer to what somebody says next, whichever it is. */
export const shareWithin = (said: string, topic: Topic): number =>
  rowsMeant(said, topic).reduce((sum, { share }) => sum + share, 0);
