/*
 * Answers questions that name a formula or a pattern of Chinese medicine, from the rows kept for
 * each. A formula goes before a pattern when a text names both. The wording of the question
 * decides which part opens the answer; the other parts follow, and a closing line sends the reader
 * to a doctor.
 */
import { askedFor, replyTo } from '../../topics/askedFor';
import { classicIn, namedIn, type Named } from '../../topics/classics';
import { thingNamed } from '../../topics/commonThings';
import { FORMULAS, type Formula } from '../../topics/formulas';
import { PATTERNS, type Pattern } from '../../topics/patterns';
import { gateFor, type Draft } from '../../advice/gate';
import type { Answerer, Question } from './answer';
import { COMPARES, talkOf } from './matterOfTalk';

/** Whether two things may be taken together is another question. */
const TOGETHER = /一起|一块|同时|同服|同吃/;

/** What Chinese medicine calls by names of its own: its formulas, and the states of the body. */
export const classicAnswer: Answerer = (question) => {
  const { text: said, earlier } = question;
  if (TOGETHER.test(said)) return undefined;
  // A comparison may name one side only. The word talked of before is then put in front, so that
  // both can be found, unless it is already in the text.
  const before = COMPARES.test(said) ? talkOf(earlier).matter?.found : undefined;
  const text = before?.shelf === 'classics' && !said.includes(before.word) ? `${before.word}${said}` : said;
  const formulas = namedIn(text, FORMULAS);
  const [one] = formulas.length === 1 && !COMPARES.test(said) ? formulas : [];
  // The formula's own name is cut out first, so that a thing which is part of that name isn't
  // taken for the thing asked about.
  const thing = one && thingNamed(text.replace(one.name, ''), classicIn(text)?.topic.things);
  if (formulas.length) return formulaAnswer(formulas, text, thing?.text);
  const patterns = namedIn(text, PATTERNS);
  return patterns.length ? patternAnswer(patterns, { ...question, text }) : undefined;
};

const aboutAll = (named: readonly Named<unknown>[]) => named.map(({ name }) => name).join('、');

function formulaAnswer(formulas: readonly Named<Formula>[], question: string, asked?: string): Draft {
  const suits = `${formulas.map(({ name, row }) => `${name}用于${row.suits}`).join('；')}。`;
  const holds = formulas.map(({ name, row }) => `${name}里有${row.holds}。`).join('');
  const harms = formulas.map(({ name, row }) => `${name}不适合${row.harms}。`).join('');
  // An answer about a thing comes first, and suits or harms are dropped if it tells them already;
  // they are compared without their final 。 to be found inside a longer sentence too. Otherwise
  // ingredients are tried before 能 and 可: “里面有什么，能吃吗” opens with what the formula holds.
  const [first, ...rest] = asked
    ? [asked, suits, harms].filter((part, at) => !at || !asked.includes(part.slice(0, -1)))
    : /哪[几些]|什么药|几味|成分|组成|里面|配方/.test(question)
      ? [holds, suits, harms]
      : /[能可]|长期|天天|一直/.test(question)
        ? [`先别自己吃，对不对症，请中医看过再定。${suits}`, harms, holds]
        : [suits, harms, holds];
  return {
    text: [first, ...rest, '要不要吃、吃多久，由看过你的中医来定；怀孕、正在吃别的药，先说一声。'].join(
      '\n\n',
    ),
    about: aboutAll(formulas),
  };
}

const TO_DO = /怎么办|怎么[调养治补弄]|如何[调养治补]/;

function patternAnswer(patterns: readonly Named<Pattern>[], { text: question, person }: Question): Draft {
  const { allows } = gateFor(person);
  // Takes out of a list joined by 、 what the person's gate doesn't allow. The result may be empty.
  const fitting = (list: string) => list.split('、').filter(allows).join('、');
  const about = aboutAll(patterns);
  if (patterns.length > 1) {
    const rows = patterns.map(
      ({ name, row }) => `| ${name} | ${row.signs} | ${fitting(row.eats)} | ${row.leaves} |`,
    );
    return {
      text: [
        `${patterns.map(({ name, row }) => `${name}主要是${row.core}`).join('；')}。两样都占一点也常见。`,
        ['| | 自己看得见的 | 适合吃 | 少碰 |', '|---|---|---|---|', ...rows].join('\n'),
      ].join('\n\n'),
      about,
    };
  }
  const [{ name, row }] = patterns;
  const isUnsure = /是不是|算不算|是[^，。]{0,6}吗/.test(question);
  const signs = `${name}主要是${row.core}：${row.signs}。${isUnsure ? '对得上两三样，才像。' : ''}`;
  const eats = fitting(row.eats);
  // If the gate leaves nothing to recommend, the sentence tells only what to eat less of.
  const food = `${eats && `适合吃${eats}。`}少碰${row.leaves}。`;
  const asked = askedFor(question);
  const does = `平时${row.does}。`;
  // Whoever asks whether they have the pattern hears its signs first, unless they asked about food
  // or what to do.
  const wanted = isUnsure ? undefined : replyTo(question, classicIn(question)!, asked)?.text;
  const first =
    asked === 'food' || asked === 'have'
      ? (thingIn(question, row) || (asked === 'have' && wanted) || '') + food
      : TO_DO.test(question)
        ? does + food
        : (wanted ?? signs);
  // A part already in the opening isn't told twice: after does and food, only signs is left.
  const rest = [signs, food, does].filter((part) => !first.includes(part));
  return {
    text: [first, ...rest, '两三周不见好，或人在变瘦、发烧、便血，先去医院查清楚。'].join('\n\n'),
    about,
  };
}

/** "脾虚能喝绿豆汤吗" is first told just that. */
function thingIn(question: string, { eats, leaves }: Pattern): string {
  const named = (list: string) => list.split('、').find((thing) => question.includes(thing));
  const [good, bad] = [named(eats), named(leaves)];
  // When the question names a thing from each list, the one to leave is told.
  if (bad) return `${bad}先别多吃，偶尔一小碗没关系。`;
  return good ? `${good}可以吃，正合适。` : '';
}
