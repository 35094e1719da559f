import { alarmIn, LIKELY } from '@/hearing/danger/alarmIn';
import { askedFor } from '../topics/askedFor';
import type { Question } from './answer';
import { isWish } from './askedOfVoice';
import { chosenBy, isShort, talkOf, tellsOfOthers } from './matterOfTalk';

/** Whoever has spoken of a cramp in the leg means no fit by "抽起来". */
const CRAMP = '抽筋';
const SHORT_FOR_IT = /抽(?![筋搐风血])/;

/** Danger that is told piece by piece is heard as if it had been told at once: "孩子发烧", then "两个月大". */
export function toldTogether(question: Question): Question {
  const { text, earlier } = question;
  // Whoever takes what was offered has said it.
  const chosen = chosenBy(question);
  if (chosen) return { ...question, said: chosen };
  const { told } = talkOf(earlier.filter((one) => !isWish(one.text)));
  if (earlier.some((one) => one.text.includes(CRAMP)) && SHORT_FOR_IT.test(text))
    return { ...question, said: text.replace(SHORT_FOR_IT, CRAMP) };
  if (!told || !isShort(text) || askedFor(text) || tellsOfOthers(text)) return question;
  const said = `${told}，${text}`;
  const [before, now] = [alarmIn(told), alarmIn(said)];
  // What was no more than a doubt before follows nobody around.
  // And what is one only by what was told before makes nobody afraid.
  const isNews = !!now && now.share >= LIKELY && (!before || (now.isSure && !before.isSure));
  return isNews ? { ...question, said } : question;
}
