import { degreesIn, tempUnitIn } from '@/core/vitals/temperature';
import { toldZone } from '../../core/inTimeZone';
import { entryIn } from '@/almanac/entryIn';
import { alarmIn } from '@/hearing/danger/alarmIn';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { isJapanese } from '@/hearing/japanese/isJapanese';
import { tellsOfMissedDose } from '@/hearing/missedDose';
import { asksToBeReminded } from '@/hearing/reminders/remindersAbroad';
import { asksForMusic } from '@/hearing/wishes/asksForMusic';
import { PROPOSED_QUESTIONS } from '@/home/quickQuestions';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { listed } from '@/i18n/joined';
import { saysAll } from '@/i18n/languages';
import { describeLifeState } from '../../archive/lifeState';
import { languageOf, speakerOf, type Speaker } from '../../core/speaker';
import {
  ANSWERS,
  ANSWERS_IN_ENGLISH,
  DISH_ANSWER,
  HOUR_ANSWERS,
  MISSED_ANSWER,
  MUSIC_COMES,
  NOT_MEASURED,
  PLACE_ANSWER,
  REMINDER_ANSWER,
  SEASON_ANSWERS,
  STATE_ANSWERS,
} from '../../english/answers';
import { FOR_EVERYBODY, GROUNDS_IN_ENGLISH, NAMED, OTHER_GROUND } from '../../english/grounds';
import { MODEL_IN_ENGLISH } from '../../english/model';
import { POISONS_IN_ENGLISH } from '../../english/poisons';
import { CARE_IN_ENGLISH } from '../../english/report';
import { TOGETHER_IN_ENGLISH } from '../../english/together';
import { CARE } from '../../inquiry/care';
import { modelSet } from '../../core/modelSet';
import { findTopic } from '../../topics/findTopic';
import { SEASON_QUESTIONS } from '../../topics/seasonQuestions';
import { subjectAbroad } from '../../topics/subjectAbroad';
import { answerAbroadThrough, type Answer, type Asks } from '../../advice/gate';
import type { Question } from './answer';
import { measuredAbroad } from './measuredAnswer';
import { valueAbroad } from './valueAbroad';
import { chosenAbroad } from './chosenAbroad';
import { seasonOf, weakestOf } from '../../topics/personalNote';
import { namesAlone, pairAbroad } from './pairAbroad';
import { pointAnswerAbroad } from './pointAnswer';
import { poisonAnswerAbroad } from './poisonAnswer';
import { helpFirstAbroad } from './helpFirst';
import { WITH_MODEL } from './smallTalkAnswer';
import { backgroundOf } from './urgentAnswer';

type Subject = Exclude<keyof typeof ANSWERS, 'other'> | 'state';

/** What an answer wants of its reader. The others ask for nothing that could harm, or are for somebody in particular. */
const ASKS: Partial<Record<Subject, Asks>> = {
  medicine: ['medicine'],
  fever: ['medicine'],
  childFever: ['medicine'],
  allergy: ['medicine'],
  body: ['medicine'],
  stomach: ['food'],
  constipation: ['food'],
  food: ['food'],
  movement: ['strain'],
};
/** Those to what is proposed speak of food and of what to do. */
const ASKS_ALL: Asks = ['food', 'strain'];

/** What a question beside a measured value can be about; the names of the values themselves sound like the others. */
const ASKED_BESIDE = ['expecting', 'food', 'movement', 'sleep', 'medicine'] as const;

/** Of the app, of somebody's figures and between questions only we speak. */
const IS_OURS: readonly (Subject | undefined)[] = ['app', 'greeting', 'thanks', 'self', 'state'];

/** Where most of what is asked of the app can be found; the app says the label in the reader's language. */
const TO_SETTINGS = { type: 'action', action: 'open', label: '设置', screen: '/settings' } as const;

/** What is told in a question about just that has its answer there. */
export const TOLD_OF_ITSELF: Partial<Record<Subject, readonly string[]>> = {
  fever: ['发烧'],
  childFever: ['发烧', '是孩子'],
  constipation: ['便秘'],
  stomach: ['腹泻', '便秘', '胃病', '肠炎'],
  body: ['腰不好', '颈椎不好', '肩膀不好', '膝盖或关节不好', '头晕', '经期'],
};

/** What a measured value tells of has just been judged by it. */
const TOLD_BY_VALUES = ['血脂高', '血糖高', '血压高', '血压低', '发烧'];

/** What the home proposes to ask, which travels in Chinese and is shown in the reader's language. */
const PROPOSED = [...PROPOSED_QUESTIONS, ...SEASON_QUESTIONS.flat()];

type Told = (question: Question, say: Speaker['say']) => string;

const ASKED_IN_CHINESE: readonly (readonly [RegExp, Told])[] = [
  [/水土/, (_, say) => say(PLACE_ANSWER)],
  [/体质/, constitutionText],
  [/精气神|生命指数|心身/, stateText],
  [/节气|天文|春|夏|秋|冬|天冷|天凉|换季/, ({ now }, say) => say(SEASON_ANSWERS[seasonOf(now)])],
  [/当令/, ({ now }, say) => say(HOUR_ANSWERS[partOfDay(now.getHours())])],
  [/食疗/, (_, say) => say(DISH_ANSWER)],
];

function constitutionText({ person: { constitution } }: Question, say: Speaker['say']): string {
  return say(constitution ? CARE[constitution].advice : NOT_MEASURED);
}

function stateText({ person: { state }, now }: Question, say: Speaker['say']): string {
  if (!state) return say(NOT_MEASURED);
  const { value } = describeLifeState(state, now).lifeIndex;
  return say(STATE_ANSWERS[weakestOf(state)], { ...state, value });
}

function partOfDay(hour: number): keyof typeof HOUR_ANSWERS {
  if (hour < 5 || hour >= 21) return 'night';
  if (hour < 11) return 'morning';
  return hour < 15 ? 'noon' : 'afternoon';
}

/** Degrees stand in the unit of thermometers where the reader is. */
const heartOf = (subject: keyof typeof ANSWERS, say: Speaker['say']): string[] =>
  ANSWERS[subject].map((text) => degreesIn(tempUnitIn(toldZone() ?? ''), say(text)));

function textsOn(subject: Subject | undefined, asked: Question, say: Speaker['say']): string[] {
  if (subject === 'state') return [stateText(asked, say)];
  return subject === 'self' && modelSet() ? [say(WITH_MODEL)] : heartOf(subject ?? 'other', say);
}

/** Those who do not read Chinese get the heart of it in their own language. */
export async function answerAbroad(question: Question, lang: string): Promise<Answer> {
  const reader = { header: () => lang };
  await loadLanguage(languageOf(reader));
  const speaker = speakerOf(reader, {
    ...CARE_IN_ENGLISH,
    ...ANSWERS_IN_ENGLISH,
    ...MODEL_IN_ENGLISH,
    ...POISONS_IN_ENGLISH,
    ...TOGETHER_IN_ENGLISH,
  });
  const { say, heard } = speaker;
  // Whoever types what was proposed gets the same as by a tap.
  const proposed = heard(question.text, PROPOSED);
  const asked = proposed ? { ...question, text: proposed, said: undefined } : question;

  const poison = poisonAnswerAbroad(asked.text, say, lang);
  if (poison) return answerAbroadThrough(asked, { text: poison }, {});

  const pair = pairAbroad(asked.text, say, lang);
  const wish =
    (asksToBeReminded(asked.text) ? say(REMINDER_ANSWER) : undefined) ??
    (tellsOfMissedDose(asked.text) ? say(MISSED_ANSWER) : undefined) ??
    pair ??
    chosenAbroad(asked.text, say) ??
    measuredAbroad(asked, say) ??
    (asksForMusic(asked.text) ? say(MUSIC_COMES) : undefined);
  const subject = subjectOf(asked);
  const background = { ...backgroundOf(asked), isUnclear: !wish && !subject };
  const isHarmless = !!proposed || (!!pair && namesAlone(asked.text));
  const alarm = isHarmless ? undefined : alarmIn(asked.text, background);
  const help = alarm && (await helpFirstAbroad(alarm, question, lang));
  const reminder = help?.text;
  if (wish) return answerAbroadThrough(asked, { text: wish }, { reminder });

  const points = subject === 'expecting' ? undefined : await pointAnswerAbroad(asked, speaker);
  const forEverybody = (grounds: readonly string[]) => noteFor(grounds, reader);
  if (points) return answerAbroadThrough(question, points, { asks: ['strain'], forEverybody, reminder });
  const inChinese =
    subject === 'expecting' || isJapanese(asked.text)
      ? undefined
      : ASKED_IN_CHINESE.find(([words]) => words.test(asked.text))?.[1];
  // It is made of words that languages have with the heart of the app, and of others that they lack.
  const isWhole = saysAll(languageOf(reader));
  const told = isWhole ? speaker : speakerOf({ header: () => 'en-US' });
  const value = valueAbroad(asked, { say: told.say, lang: isWhole ? languageOf(reader) : 'en-US' });
  const beside = value && /[?？؟]/.test(asked.text) ? ASKED_BESIDE.find((one) => one === subject) : undefined;
  const texts = value
    ? [value, ...(beside ? heartOf(beside, say) : [])]
    : inChinese
      ? [inChinese(asked, say)]
      : textsOn(subject, asked, say);
  const answer = answerAbroadThrough(
    asked,
    {
      text: texts.join('\n\n'),
      blocks: subject === 'app' ? [TO_SETTINGS] : undefined,
      isOpen: !value && !inChinese && !IS_OURS.includes(subject) && (!help || help.isDoubtful),
      warning: texts.slice(1).at(-1),
    },
    {
      asks: inChinese ? ASKS_ALL : subject && ASKS[subject],
      forEverybody,
      itself: value ? TOLD_BY_VALUES : subject && TOLD_OF_ITSELF[subject],
      reminder,
    },
  );
  return { ...answer, isDoubtful: help?.isDoubtful };
}

const MOST_NAMED = 4;

/** Names what somebody has told, in their language; their own words stay as they are. */
function noteFor(grounds: readonly string[], reader: Parameters<typeof speakerOf>[0]): string | undefined {
  const { say } = speakerOf(reader, GROUNDS_IN_ENGLISH);
  const names = grounds.flatMap((ground) => {
    const name = ground.replace(/^忌/, '');
    if (NOT_TOLD.test(name)) return [];
    return entryIn(NAMED, name) || !/\p{Script=Han}/u.test(name) ? name : OTHER_GROUND;
  });
  const [...told] = new Set(names);
  const shown = told.length > MOST_NAMED ? [...told.slice(0, MOST_NAMED - 1), OTHER_GROUND] : told;
  return told.length ? say(FOR_EVERYBODY, { what: listed(say, [...new Set(shown)]) }) : undefined;
}

/** Age and constitution. */
const NOT_TOLD = /^(?:是孩子|不到.*|上了年纪|太瘦|肥胖|.+质)$/;

/** Of what is asked in Chinese: the shelves that have more to say than their area. */
const SUBJECT_OF_SHELF: Partial<Record<string, Subject>> = {
  medicine: 'medicine',
  children: 'child',
  upbringing: 'child',
  digestion: 'stomach',
  ownApp: 'app',
};

function subjectOf({ text, person: { group } }: Question): Subject | undefined {
  if (group === 'expecting' || isExpecting(text)) return 'expecting';
  // What thins the blood goes with little else.
  if (wordsHeard(text).flat().includes('thinner')) return 'thinner';
  if (/\p{Script=Han}/u.test(text) && !isJapanese(text)) {
    const found = findTopic(text, group);
    return found && (SUBJECT_OF_SHELF[found.shelf] ?? found.area);
  }
  return subjectAbroad(text) ?? (group === 'child' ? group : undefined);
}
