import { inSimplified, shortened } from '../chinese/inSimplified';
import { isJapanese } from '../japanese/isJapanese';

import { expectsAbroad, expectsInJapanese } from './expectingAbroad';

const HOW_LONG = '[\\d一二两三四五六七八九十]+(个?多?(月|周)|天)';

/** What is said of a child that is on its way. Two lines are also what an infection shows. */
const EXPECTS = new RegExp(
  [
    '怀孕|身孕|有喜(?![欢事剧感糖])|害喜|孕吐|妊娠(?!纹)|孕[妇妈]|孕[早中晚]?期',
    `孕[早中晚]?(${HOW_LONG}|\\d)`,
    `(?<![关胸情缅心满])怀[了着上]了?(?=.{0,3}([孕胎娃]|孩子|宝宝|${HOW_LONG})|的时候|[呢，。,！!]|$)`,
    '(?<!(抗原|新冠|甲流|鼻子|排卵).{0,12})[两二2][条道]杠',
    '(?<![关胸情缅心满])怀[^，。]{0,2}(胎(?!记)|双胞胎)|[安保养]胎|胎动|胎儿|胎心|准妈妈|待产|产检|预产期|[挺大]着个?大?肚子|肚子里的?(宝宝|孩子|娃)',
    "(weeks?|months?) pregnant|(am|'m|is|'s) (1[3-9]|[23]\\d|4[0-2]) weeks?(?! old)|(i'm|i am|she's|she is|wife is|while|when|during) (pregnan|expecting)|pregnant (woman|women|wife)|pregnant and|morning sickness|(baby|i'm|i am|she's|she is|wife is) due (in|on|next|this|any)|baby( is)? due|my due date",
  ].join('|'),
  'i',
);

/** Wishes, fears, questions and memories of it. */
const NOT_YET =
  /备孕[期间中]*|(?<!好)像(是|在)?怀(孕|着|了)|(想|想要|准备|打算|计划|希望|要是|怎么|容易|害怕|怕|担心|没有?|不|未|难|是不是|会不会|有没有|是否|上次|以前|当年|第一次)(再|赶紧|尽快|快点|能|会|又|早点)?(怀孕|怀上了?|怀了|有喜)(的时候|时)?|要怀孕|(trying|want|hope|plan)[a-z ]* (to|get|be)[a-z ]* pregnant|not pregnant/gi;

const IS_OVER =
  /生(完|下|了)(孩子|宝宝|娃|[一二三]胎)|产后|月子|(已经|刚|上个?[周月])(流产|小产|生了)|做了?人流|没怀上|没怀孕/;

const expectsBy = (text: string): boolean | undefined => {
  if (isJapanese(text)) return expectsInJapanese(shortened(text));
  const said = inSimplified(text);
  if (EXPECTS.test(said.replace(NOT_YET, ''))) return true;
  return IS_OVER.test(said) ? false : expectsAbroad(said);
};

/**
 * Whether somebody is expecting a child: by the question, what was said before it (the latest first), and what the
 * archive holds. Points, herbs, drugs and plans that are fine for others are then left alone.
 */
export const isExpecting = (...said: readonly string[]): boolean =>
  said.map(expectsBy).find((answer) => answer !== undefined) ?? false;
