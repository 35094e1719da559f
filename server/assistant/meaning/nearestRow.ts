import { isMereDenial } from '@/hearing/danger/wordsHeard';
import { asks } from '../../topics/askedFor';
import { thingNamed } from '../../topics/commonThings';
import { saidNext } from '../../topics/saidNext';
import type { Topic } from '../../topics/topic';
import { addTo, DIMENSIONS } from './learnMeanings';
import { learnedMeanings, likeness, meaningOf } from './meaningOf';
import { wordsOfPattern } from './writtenTexts';

type Row = {
  text: string;
  meaning: Float32Array;
  isSaid: boolean;
  /** It answers whoever says what is not the matter. */
  isOfDenial: boolean;
  /** How people ask for it, where that is short enough for a button. */
  question?: string;
};

/** In signs. */
const SHORT = 12;

/** How much each tells of what a row answers: what people say to hear it, its text, its names, and that they named it. */
const TELLS = { said: 6.5, text: 4.4, names: 4.5, named: 1.5, isSaid: 1.9 };
/** So much does what no row of a matter answers weigh. */
const NONE = 8.6;

function rowsOf(topic: Topic): readonly Row[] {
  const { things = {}, signs = {}, replies = {}, next = {} } = topic;
  const named = Object.entries({ ...signs, ...things });
  const rows = new Map<string, { names: string[]; said: string[] }>();
  for (const [key, text] of [...named, ...Object.entries({ ...next, ...replies })]) {
    const row = rows.get(text) ?? { names: [], said: [] };
    rows.set(text, row);
    if (key in things || key in signs) row.names.push(wordsOfPattern(key));
  }
  for (const [text, said] of saidNext(topic)) rows.get(text)?.said.push(...said);
  return [...rows].map(([text, { names, said }]) => {
    const meaning = new Float32Array(DIMENSIONS);
    const says = meaningOf(text);
    addTo(meaning, says, TELLS.text);
    addTo(meaning, names.length ? meaningOf(names.join(' ')) : says, TELLS.names);
    for (const one of said) addTo(meaning, meaningOf(one), TELLS.said / said.length);
    const question = said.find((one) => one.length <= SHORT && !one.includes(' ') && asks(one));
    const isOfDenial = [...names, ...said].some((one) => /[没不]/.test(one));
    return { text, meaning, isSaid: said.length > 0, isOfDenial, question };
  });
}

const known = new WeakMap<object, Map<Topic, readonly Row[]>>();

function rowsKnown(topic: Topic): readonly Row[] {
  const learned = learnedMeanings();
  const all = known.get(learned) ?? new Map<Topic, readonly Row[]>();
  known.set(learned, all);
  const rows = all.get(topic) ?? rowsOf(topic);
  all.set(topic, rows);
  return rows;
}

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

/** What is left of "翻身不转，就是下午才晕" tells of something. */
function withoutDenials(said: string): string {
  const clauses = said.split(/[，,。；;]/).filter(Boolean);
  return clauses.filter((clause) => !denies(clause)).join('，') || said;
}

/** How likely each text of a matter answers what somebody says next, the likeliest first; they may also all be beside it. */
export function rowsMeant(
  said: string,
  topic: Topic,
): (Pick<Row, 'text' | 'question'> & { share: number })[] {
  const told = withoutDenials(said);
  const meaning = meaningOf(told);
  const named = thingNamed(told, asks(told) ? topic.things : topic.signs)?.text;
  const all = rowsKnown(topic);
  const rows = (denies(told) ? all.filter((row) => row.isOfDenial) : all).map((row) => ({
    ...row,
    share: Math.exp(
      likeness(meaning, row.meaning) +
        (row.text === named ? TELLS.named : 0) +
        (row.isSaid ? TELLS.isSaid : 0) -
        NONE,
    ),
  }));
  const sum = 1 + rows.reduce((sum, { share }) => sum + share, 0);
  return rows
    .map(({ text, question, share }) => ({ text, question, share: share / sum }))
    .sort((one, other) => other.share - one.share);
}

/** From this share on a row answers what was said, rather than any other and none. */
const MEANT = 0.25;

/** The text of a matter that answers what somebody says next, if one does that they have not heard yet. */
export const textMeant = (
  said: string,
  topic: Topic,
  isNews: (text: string) => boolean = () => true,
): string | undefined =>
  rowsMeant(said, topic).find(({ text, share }) => share >= MEANT && isNews(text))?.text;

/** From this share on a text that a row's names have found is not given up for another. */
const PERHAPS = 0.05;
export const perhapsMeant = (text: string, said: string, topic: Topic): boolean =>
  rowsMeant(said, topic).some((row) => row.text === text && row.share >= PERHAPS);

/** How surely a matter has an answer to what somebody says next, whichever it is. */
export const shareWithin = (said: string, topic: Topic): number =>
  rowsMeant(said, topic).reduce((sum, { share }) => sum + share, 0);
