import { alarmIn, LIKELY, takesMedicine } from '@/hearing/danger/alarmIn';
import { CUT_FINGER } from '@/hearing/danger/isCutFinger';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import { askedFor } from '../../topics/askedFor';
import { asks } from '../../topics/asks';
import type { Asked, Question } from './answer';
import { isWish } from './askedOfVoice';
import { earlierOfThem } from './earlierOfThem';
import { chosenBy, isShort, talkOf, tellsOfOthers } from './matterOfTalk';

/** Whoever has spoken of a cramp in the leg, or of cigarettes, means no fit by "又抽起来了". */
const CRAMP = '抽筋';
const SMOKES = '抽烟';
const SHORT_FOR_IT = /抽(?![筋搐风血烟])/g;

/** What is harmless where it belongs: blood from a drawn tooth or a nose, a child that does not wake from a night terror. */
const BELONGS: readonly { sign: RegExp; to: RegExp; said: string }[] = [
  { sign: /^(?!.*[吐便尿胎孕]).*血/, to: /拔[了完]?[^，。]{0,3}牙/, said: '拔牙的地方' },
  { sign: /^(?!.*[吐便尿胎孕]).*血/, to: /[流出]鼻血|鼻子[^，。]{0,3}[流出]血/, said: '鼻子' },
  { sign: /^(?!.*[吐便尿胎孕]).*血/, to: /痔疮/, said: '痔疮' },
  { sign: /^(?!.*[吐便尿胎孕喷飙涌]).*血/, to: new RegExp(CUT_FINGER), said: '手指割破了' },
  {
    sign: /^[^，。]{0,4}(?:叫|喊|摇)(?:都|也)?不(?:太)?醒$/,
    to: /夜惊|(?:孩|娃|宝|儿|闺女)[^，。]{0,6}(?:梦话|梦游|坐起来哭|尖叫|大哭)/,
    said: '夜惊的时候',
  },
];

/** "一直流血" after a tooth was drawn */
function whereItBelongs(text: string, earlier: readonly Asked[]): string | undefined {
  const found =
    isShort(text) &&
    BELONGS.find(({ sign, to }) => sign.test(text) && earlier.some((one) => to.test(one.text)));
  return found ? found.said + text : undefined;
}

/** "吃了布洛芬" and "喝了点酒" */
const isOrdinary = (text: string) =>
  takesMedicine(text) || /^(?:刚|昨[天晚]|中午|晚上)?喝(?:了|过)(?:点|一点)?(?:白|啤|红)?酒$/.test(text);

/** "血糖12", and then "他刚吃完饭": nobody gives him sugar. */
const HIGH_SUGAR = /血糖[^\d，。]{0,4}(?:[7-9]|1\d)(?:\.\d)?(?!\d)/;

/** A sentence with what was told before, where that changes what it means. */
function inWhole(asked: Asked, earlier: readonly Asked[]): string | undefined {
  const { text } = asked;
  // Whoever takes what was offered has said it.
  const chosen = chosenBy(asked);
  if (chosen) return chosen;
  const meant = [CRAMP, SMOKES].find((word) =>
    earlier.some((one) => one.text.includes(word) || (word === SMOKES && /[戒香]烟|烟瘾/.test(one.text))),
  );
  const inFull = (short: string) => (meant ? short.replace(SHORT_FOR_IT, meant) : short);
  if (inFull(text) !== text) return inFull(text);
  const belongs = whereItBelongs(text, earlier);
  if (belongs) return belongs;
  // What tells of no danger by itself adds none, nor what people take every day.
  if (
    !isShort(text) ||
    isOrdinary(text) ||
    !wordsHeard(text).flat().length ||
    asks(text) ||
    askedFor(text) ||
    tellsOfOthers(text)
  )
    return undefined;
  const ofThem = earlierOfThem({ text, earlier })
    .filter((one) => !isWish(one.text))
    .map((one, at, all) => ({ ...one, text: whereItBelongs(one.text, all.slice(at + 1)) ?? one.text }));
  const told = inFull(talkOf(ofThem).told);
  if (!told) return undefined;
  const said = `${told}，${text}`;
  const [before, now] = [alarmIn(told), alarmIn(said)];
  // What was no more than a doubt before follows nobody around.
  // And what is one only by what was told before makes nobody afraid.
  const isMeasuredHigh = now?.kind === 'lowSugar' && HIGH_SUGAR.test(told);
  const isNews =
    !!now && !isMeasuredHigh && now.share >= LIKELY && (!before || (now.isSure && !before.isSure));
  return isNews ? said : undefined;
}

/** Danger that is told piece by piece is heard as if it had been told at once: "孩子发烧", then "两个月大". */
export function toldTogether(question: Question): Question {
  const said = inWhole(question, question.earlier);
  return said ? { ...question, said } : question;
}

/** In sentences: what was told before these is over, or was said again. */
const REMEMBERED = 4;
const known = new WeakMap<readonly Asked[], readonly string[]>();

/** What was said before, the latest first, as it was heard then. */
export function heardThen(earlier: readonly Asked[]): readonly string[] {
  const heard =
    known.get(earlier) ??
    earlier.map(
      (one, at) =>
        one.said ?? (at < REMEMBERED ? inWhole(one, earlier.slice(at + 1)) : undefined) ?? one.text,
    );
  known.set(earlier, heard);
  return heard;
}
