import { alarmIn } from '@/hearing/danger/alarmIn';
import { isConsultText } from '@/devices/advice/isConsultText';
import { isZhLang } from '@/i18n/languageGroups';
import { allBlocksAnswer } from './allBlocksAnswer';
import { answerThrough, urgently, type Answer, type Draft } from '../../advice/gate';
import type { Answerer, Question } from './answer';
import { answerAbroad } from './answerAbroad';
import { consultAnswer } from './consultAnswer';
import { drivingAnswer } from './drivingAnswer';
import { fileAnswer } from './fileAnswer';
import { archiveAnswer } from './archiveAnswer';
import { choiceAnswer, followUpAnswer, goingOnAnswer } from './followUpAnswer';
import { generalAnswer } from './generalAnswer';
import { hourAnswer } from './hourAnswer';
import { ownStateAnswer } from './ownStateAnswer';
import { lowSugarAnswer } from './lowSugarAnswer';
import { menopauseAnswer } from './menopauseAnswer';
import { pairAnswer } from './pairAnswer';
import { otherPhotoAnswer, photoAnswer } from './photoAnswer';
import { pointAnswer } from './pointAnswer';
import { poisonAnswer } from './poisonAnswer';
import { readingsAnswer } from './readingsAnswer';
import { reportAnswer } from './reportAnswer';
import { smallTalkAnswer } from './smallTalkAnswer';
import { todayAnswer } from './todayAnswer';
import { toldAnswer } from './toldAnswer';
import { pregnancyAnswer, topicAnswer } from './topicAnswer';
import { backgroundOf, helpFirst, reminderFor, urgentAnswer, urgentAnswerAbroad } from './urgentAnswer';
import { weightAnswer } from './weightAnswer';
import { yearAnswer } from './yearAnswer';

/** The first that a question is for answers it. */
const ANSWERERS: readonly Answerer[] = [
  drivingAnswer,
  allBlocksAnswer,
  poisonAnswer,
  pairAnswer,
  smallTalkAnswer,
  todayAnswer,
  lowSugarAnswer,
  archiveAnswer,
  weightAnswer,
  menopauseAnswer,
  readingsAnswer,
  pregnancyAnswer,
  photoAnswer,
  pointAnswer,
  hourAnswer,
  yearAnswer,
  ownStateAnswer,
  choiceAnswer,
  goingOnAnswer,
  topicAnswer,
  followUpAnswer,
  fileAnswer,
  otherPhotoAnswer,
  toldAnswer,
];

/** Names such as HPV are asked about in Chinese. */
const isEnglish = (text: string) => !/[\u4e00-\u9fff]/.test(text) && /[a-z']\s+[a-z']/i.test(text);

/** The same answer for the same question of the same person at the same time. */
export async function answerTo(question: Question, lang = 'zh-CN'): Promise<Answer> {
  const isAbroad = !isZhLang(lang) || isEnglish(question.text);
  const urgent = isAbroad ? urgentAnswerAbroad(question, lang) : urgentAnswer(question);
  if (urgent) return urgently(urgent);
  if (isConsultText(question.text)) return consultAnswer(question, lang);
  const ofReport = isAbroad ? undefined : reportAnswer(question);
  if (ofReport) return ofReport;
  if (isAbroad) return answerAbroad(question, isZhLang(lang) ? 'en-US' : lang);
  const draft = await draftFor(question);
  const reminder = reminderFor(question);
  const alarm = reminder ? undefined : alarmIn(question.text, backgroundOf(question));
  const told = alarm ? helpFirst(alarm, draft) : { draft, reminder };
  return answerThrough(question, told.draft, told);
}

async function draftFor(question: Question): Promise<Draft> {
  for (const answerer of ANSWERERS) {
    const draft = await answerer(question);
    if (draft) return draft;
  }
  return generalAnswer(question);
}
