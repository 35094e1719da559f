import { alarmIn, LIKELY } from '@/hearing/danger/alarmIn';
import { askedFor } from '../topics/askedFor';
import type { Question } from './answer';
import { isWish } from './askedOfVoice';
import { isShort, talkOf } from './matterOfTalk';

/** Danger that is told piece by piece is heard as if it had been told at once: "孩子发烧", then "两个月大". */
export function toldTogether(question: Question): Question {
  const { text, earlier } = question;
  const { told } = talkOf(earlier.filter((one) => !isWish(one.text)));
  if (!told || !isShort(text) || askedFor(text)) return question;
  const said = `${told}，${text}`;
  const [before, now] = [alarmIn(told), alarmIn(said)];
  // What was no more than a doubt before follows nobody around.
  // And what is one only by what was told before makes nobody afraid.
  const isNews = !!now && now.share >= LIKELY && (!before || (now.isSure && !before.isSure));
  return isNews ? { ...question, said } : question;
}
