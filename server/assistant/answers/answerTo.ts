import { isConsultText } from '@/devices/advice/isConsultText';
import { isZhLang } from '@/i18n/languageGroups';
import { allBlocksAnswer } from './allBlocksAnswer';
import type { Answer } from '../../advice/gate';
import type { Answerer, Question } from './answer';
import { answerAbroad } from './answerAbroad';
import { classicAnswer } from './classicAnswer';
import { consultAnswer } from './consultAnswer';
import { drivingAnswer } from './drivingAnswer';
import { fileAnswer } from './fileAnswer';
import { archiveAnswer } from './archiveAnswer';
import { choiceAnswer, followUpAnswer, goingOnAnswer } from './followUpAnswer';
import { generalAnswer } from './generalAnswer';
import { answerAfterHelp, sendsForHelp } from './helpFirst';
import { hourAnswer } from './hourAnswer';
import { ownStateAnswer } from './ownStateAnswer';
import { menopauseAnswer } from './menopauseAnswer';
import { otherPairAnswer, pairAnswer } from './pairAnswer';
import { otherPhotoAnswer, photoAnswer } from './photoAnswer';
import { pointAnswer } from './pointAnswer';
import { poisonAnswer } from './poisonAnswer';
import { readingsAnswer } from './readingsAnswer';
import { reportAnswer } from './reportAnswer';
import { smallTalkAnswer } from './smallTalkAnswer';
import { todayAnswer } from './todayAnswer';
import { toldAnswer } from './toldAnswer';
import { pregnancyAnswer, topicAnswer } from './topicAnswer';
import { urgentAnswer } from './urgentAnswer';
import { weightAnswer } from './weightAnswer';
import { yearAnswer } from './yearAnswer';

type Reader = { lang: string; isAbroad: boolean };
type Speaker = (question: Question, reader: Reader) => Answer | undefined | Promise<Answer | undefined>;

/**
 * The order in which an answer comes about: the first who has one gives it. Who is in danger is helped before anything
 * is refused, explained or sold; where that is not certain, whoever answers puts the help first.
 */
const SPEAKERS: readonly Speaker[] = [
  urgentAnswer,
  (question, { lang }) => (isConsultText(question.text) ? consultAnswer(question, lang) : undefined),
  (question, { isAbroad }) => (isAbroad ? undefined : reportAnswer(question)),
  (question, { isAbroad, lang }) =>
    isAbroad ? answerAbroad(question, isZhLang(lang) ? 'en-US' : lang) : undefined,
  answerByRules,
];

/** The same answer for the same question of the same person at the same time. */
export async function answerTo(question: Question, lang = 'zh-CN'): Promise<Answer> {
  const reader = { lang, isAbroad: !isZhLang(lang) || isEnglish(question.text) };
  for (const speaker of SPEAKERS) {
    const answer = await speaker(question, reader);
    if (answer) return answer;
  }
  return answerAfterHelp(question, generalAnswer(question), { isUnclear: true });
}

/** Names such as HPV are asked about in Chinese. */
const isEnglish = (text: string) => !/[\u4e00-\u9fff]/.test(text) && /[a-z']\s+[a-z']/i.test(text);

/** The rules, by what they know: the first that a question is for answers it. */
const RULES: readonly Answerer[] = [
  drivingAnswer,
  allBlocksAnswer,
  pairAnswer,
  poisonAnswer,
  otherPairAnswer,
  smallTalkAnswer,
  todayAnswer,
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
  classicAnswer,
  choiceAnswer,
  goingOnAnswer,
  topicAnswer,
  followUpAnswer,
  fileAnswer,
  otherPhotoAnswer,
  toldAnswer,
];

/** These say what is written on a matter for everybody; a language model, where there is one, says it to this person. */
const OPEN: ReadonlySet<Answerer> = new Set([
  pregnancyAnswer,
  photoAnswer,
  classicAnswer,
  choiceAnswer,
  goingOnAnswer,
  topicAnswer,
  followUpAnswer,
  fileAnswer,
  otherPhotoAnswer,
]);

async function answerByRules(question: Question): Promise<Answer | undefined> {
  for (const rule of RULES) {
    const draft = await rule(question);
    if (draft)
      return answerAfterHelp(question, { ...draft, isOpen: OPEN.has(rule) && !sendsForHelp(draft.text) });
  }
  return undefined;
}
