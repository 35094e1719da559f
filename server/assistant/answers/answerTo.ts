import { isZhLang } from '@/i18n/languageGroups';
import { allBlocksAnswer } from './allBlocksAnswer';
import type { Answer, Answerer, Question } from './answer';
import { answerAbroad } from './answerAbroad';
import { drivingAnswer } from './drivingAnswer';
import { fileAnswer } from './fileAnswer';
import { followUpAnswer } from './followUpAnswer';
import { generalAnswer } from './generalAnswer';
import { hourAnswer } from './hourAnswer';
import { medicineAnswer } from './medicineAnswer';
import { ownStateAnswer } from './ownStateAnswer';
import { otherPhotoAnswer, photoAnswer } from './photoAnswer';
import { pointAnswer } from './pointAnswer';
import { readingsAnswer } from './readingsAnswer';
import { smallTalkAnswer } from './smallTalkAnswer';
import { todayAnswer } from './todayAnswer';
import { pregnancyAnswer, topicAnswer } from './topicAnswer';
import { unfitAnswer } from './unfitAnswer';
import { urgentAnswer, urgentAnswerAbroad, withReminder } from './urgentAnswer';
import { weightAnswer } from './weightAnswer';
import { yearAnswer } from './yearAnswer';

/** The first that a question is for answers it. */
const ANSWERERS: readonly Answerer[] = [
  urgentAnswer,
  drivingAnswer,
  allBlocksAnswer,
  smallTalkAnswer,
  todayAnswer,
  medicineAnswer,
  weightAnswer,
  pregnancyAnswer,
  photoAnswer,
  readingsAnswer,
  pointAnswer,
  hourAnswer,
  yearAnswer,
  ownStateAnswer,
  unfitAnswer,
  topicAnswer,
  followUpAnswer,
  fileAnswer,
  otherPhotoAnswer,
];

/** Names such as HPV are asked about in Chinese. */
const isEnglish = (text: string) => !/[\u4e00-\u9fff]/.test(text) && /[a-z']\s+[a-z']/i.test(text);

/** The same answer for the same question of the same person at the same time. */
export async function answerTo(question: Question, lang = 'zh-CN'): Promise<Answer> {
  if (!isZhLang(lang) || isEnglish(question.text))
    return urgentAnswerAbroad(question, lang) ?? answerAbroad(question, isZhLang(lang) ? 'en-US' : lang);
  for (const answerer of ANSWERERS) {
    const answer = await answerer(question);
    if (answer) return answerer === urgentAnswer ? answer : withReminder(question, answer);
  }
  return withReminder(question, generalAnswer(question));
}
