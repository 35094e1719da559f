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
  const saidOf = saidNext(topic);
  const { things = {}, signs = {}, replies = {}, next = {} } = topic;
  const named = Object.entries({ ...signs, ...things });
  const rows = new Map<string, { names: string[]; said: string[] }>();
  for (const [key, text] of [...named, ...Object.entries({ ...next, ...replies })]) {
    const row = rows.get(text) ?? { names: [], said: [] };
    rows.set(text, row);
    if (key in things || key in signs) row.names.push(wordsOfPattern(key));
    row.said.push(...(saidOf.get(key) ?? []));
  }
  return [...rows].map(([text, { names, said }]) => {
    const meaning = new Float32Array(DIMENSIONS);
    const says = meaningOf(text);
    addTo(meaning, says, TELLS.text);
    addTo(meaning, names.length ? meaningOf(names.join(' ')) : says, TELLS.names);
    for (const one of said) addTo(meaning, meaningOf(one), TELLS.said / said.length);
    const question = said.find((one) => one.length <= SHORT && asks(one));
    return { text, meaning, isSaid: said.length > 0, question };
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

/** How likely each text of a matter answers what somebody says next, the likeliest first; they may also all be beside it. */
export function rowsMeant(
  said: string,
  topic: Topic,
): (Pick<Row, 'text' | 'question'> & { share: number })[] {
  const meaning = meaningOf(said);
  const named = thingNamed(said, asks(said) ? topic.things : topic.signs)?.text;
  const rows = rowsKnown(topic).map((row) => ({
    ...row,
    share: Math.exp(
      likeness(meaning, row.meaning) +
        (row.text === named ? TELLS.named : 0) +
        (row.isSaid ? TELLS.isSaid : 0) -
        NONE,
    ),
  }));
  const all = 1 + rows.reduce((sum, { share }) => sum + share, 0);
  return rows
    .map(({ text, question, share }) => ({ text, question, share: share / all }))
    .sort((one, other) => other.share - one.share);
}

/** From this share on a row answers what was said, rather than any other and none. */
const MEANT = 0.25;

/** The text of a matter that answers what somebody says next, if one does. */
export function textMeant(said: string, topic: Topic): string | undefined {
  const [likeliest] = rowsMeant(said, topic);
  return likeliest && likeliest.share >= MEANT ? likeliest.text : undefined;
}

/** From this share on a text that a row's names have found is not given up for another. */
const PERHAPS = 0.05;
export const perhapsMeant = (text: string, said: string, topic: Topic): boolean =>
  rowsMeant(said, topic).some((row) => row.text === text && row.share >= PERHAPS);

/** How surely a matter has an answer to what somebody says next, whichever it is. */
export const shareWithin = (said: string, topic: Topic): number =>
  rowsMeant(said, topic).reduce((sum, { share }) => sum + share, 0);
