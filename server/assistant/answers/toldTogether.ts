import { alarmIn, LIKELY } from '@/hearing/danger/alarmIn';
import { askedFor, asks } from '../topics/askedFor';
import type { Asked, Question } from './answer';
import { isWish } from './askedOfVoice';
import { earlierOfThem } from './earlierOfThem';
import { chosenBy, isShort, talkOf, tellsOfOthers } from './matterOfTalk';

/** Whoever has spoken of a cramp in the leg, or of cigarettes, means no fit by "又抽起来了". */
const CRAMP = '抽筋';
const SMOKES = '抽烟';
const SHORT_FOR_IT = /抽(?![筋搐风血烟])/g;

/** Blood from where a tooth was drawn, or from a nose, comes from nowhere else. */
const BLEEDS: readonly (readonly [RegExp, string])[] = [
  [/拔[了完]?[^，。]{0,3}牙/, '拔牙的地方'],
  [/[流出]鼻血|鼻子[^，。]{0,3}[流出]血/, '鼻子'],
  [/痔疮/, '痔疮'],
];

/** "一直流血" after a tooth was drawn */
export function withItsPlace(text: string, earlier: readonly Asked[]): string {
  const isMere = isShort(text) && /血/.test(text) && !/吐|便|尿|胎|孕/.test(text);
  const place = isMere && BLEEDS.find(([told]) => earlier.some((one) => told.test(one.text)))?.[1];
  return place ? place + text : text;
}

/** Danger that is told piece by piece is heard as if it had been told at once: "孩子发烧", then "两个月大". */
export function toldTogether(question: Question): Question {
  const { text, earlier } = question;
  // Whoever takes what was offered has said it.
  const chosen = chosenBy(question);
  if (chosen) return { ...question, said: chosen };
  const meant = [CRAMP, SMOKES].find((word) =>
    earlier.some((one) => one.text.includes(word) || (word === SMOKES && /[戒香]烟|烟瘾/.test(one.text))),
  );
  const inFull = (short: string) => (meant ? short.replace(SHORT_FOR_IT, meant) : short);
  if (inFull(text) !== text) return { ...question, said: inFull(text) };
  const bleeding = withItsPlace(text, earlier);
  if (bleeding !== text) return { ...question, said: bleeding };
  const told = inFull(talkOf(earlierOfThem(question).filter((one) => !isWish(one.text))).told);
  if (!told || !isShort(text) || asks(text) || askedFor(text) || tellsOfOthers(text)) return question;
  const said = `${told}，${text}`;
  const [before, now] = [alarmIn(told), alarmIn(said)];
  // What was no more than a doubt before follows nobody around.
  // And what is one only by what was told before makes nobody afraid.
  const isNews = !!now && now.share >= LIKELY && (!before || (now.isSure && !before.isSure));
  return isNews ? { ...question, said } : question;
}
