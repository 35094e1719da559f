import { withoutMarks } from '@/core/navigation/writtenByApp';
import { PREF_DEFAULTS, type UserPrefs } from '@/core/preferences/userPrefs';
import { withoutAddress } from '@/hearing/wishes/spokenTo';
import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { withFirst, type Answer } from '../advice/gate';
import type { Asked, Question } from './answers/answer';
import { isZhLang } from '@/i18n/languageGroups';
import { answerTo } from './answers/answerTo';
import { takenBack, withoutDenied, type TakenBack } from './answers/takenBack';
import { latestReportAloud } from './answers/latestReport';
import { offeredIn } from './answers/matterOfTalk';
import { asHeard } from './answers/sayOnce';
import { scannedIn } from './answers/scannedThing';
import { calledThere } from './answers/numbersFor';
import { inTraditional, toSimplified } from '../core/characters';
import { letOthersIn } from '../core/fairTurns';
import { personAsked, type Asker } from '../person/person';
import { inStandardWords } from './inStandardWords';
import { withoutRehearsal } from './rehearsals';
import { StillLearning } from '../learning/kept';
import { learnAhead } from './learning/learnAhead';

type Wish = Pick<Question, 'text' | 'photo' | 'file'> & {
  /** What the user asked before, the latest first. */
  earlier?: readonly string[];
  /** What both have said before, in its order. */
  talk?: readonly { role: 'user' | 'assistant'; content: string }[];
  /** Whom the app is set to ask about. */
  profile?: string;
  lang?: string;
  now?: Date;
  isCall?: boolean;
  isInCar?: boolean;
};

const REMEMBERED = 12;
/** In signs: of somebody who writes at length fewer questions are gone over again. */
const MOST_GONE_OVER = 4000;

/** What was offered to choose from before each thing that the user said, the latest first; the coming question is one. */
function offersIn(talk: NonNullable<Wish['talk']>): string[][] {
  const offers: string[][] = [];
  let offered: string[] = [];
  for (const { role, content } of talk) {
    if (role === 'user') offers.unshift(offered);
    if (role === 'user') continue;
    const now = offeredIn(content);
    // "第二个" may come a sentence later; "对" is said at once.
    if (now.length || offered.length === 1) offered = now;
  }
  return [offered, ...offers];
}

/** What was answered just before each thing that the user said, the latest first. */
function answersBefore(talk: NonNullable<Wish['talk']>): string[] {
  const answers = [''];
  for (const { role, content } of talk) {
    if (role === 'assistant') answers[0] = content;
    else answers.unshift('');
  }
  return answers;
}

/** "没吐 就是两天没拉": in a hurry a blank ends a clause. What the app hands over has lines. */
const inClauses = (said: string): string =>
  said.includes('\n')
    ? said
    : said.replace(
        /(?<=[\u4e00-\u9fff]) +(?=[\u4e00-\u9fff])|(?<=[\u4e00-\u9fff\d]), *(?=[\u4e00-\u9fff])/g,
        '，',
      );

/** What the user said, the latest first, each as it was meant: "我不是膝盖，是脚后跟" speaks of a sore heel. */
function asMeant(said: readonly string[], talk: NonNullable<Wish['talk']>) {
  const answers = answersBefore(talk);
  return said.reduceRight<{ text: string; takenBack?: TakenBack }[]>((later, one, place) => {
    const back = takenBack(one, { said: later.map(({ text }) => text), answer: answers[place] });
    return [{ text: back?.meant ?? withoutDenied(one), takenBack: back }, ...later];
  }, []);
}

/** A question with all that its answer goes by: who is meant, what was asked before, what they prefer. */
async function questionOf(asker: Asker, wish: Wish): Promise<Question> {
  const {
    text,
    earlier = [],
    talk = [],
    profile = '本人',
    now = new Date(),
    photo,
    file,
    isCall,
    isInCar,
  } = wish;
  const said = earlier.map((one) => inClauses(toSimplified(withoutRehearsal(one))));
  const answered = talk.map(({ role, content }) => ({
    role,
    content: role === 'assistant' ? toSimplified(content) : content,
  }));
  const heard = answered.filter(({ role }) => role === 'assistant').map(({ content }) => asHeard(content));
  const offers = offersIn(answered);
  const personIn = personAsked(asker);
  let room = MOST_GONE_OVER;
  const recent = said.slice(0, REMEMBERED).filter(({ length }) => (room -= length) >= 0);
  const asked: Asked[] = [];
  const meant = asMeant(
    [toSimplified(text), ...recent].map((one) => inClauses(inStandardWords(one))),
    answered,
  );
  for (const [place, { text: one, takenBack: back }] of meant.entries()) {
    await letOthersIn();
    const words = withoutAddress(withoutMarks(one));
    const scanned = scannedIn(words);
    asked.push({
      text: scanned?.asked ?? words,
      scanned,
      said: one === words ? undefined : spokenByThemselves(one),
      person: personIn(profile, words, said.slice(place)),
      takenBack: back,
      offered: offers[place],
    });
  }
  const [question, ...before] = asked;
  return {
    ...question,
    asker: personIn('本人', '我自己'),
    earlier: before,
    heard,
    prefs: { ...PREF_DEFAULTS, ...asker.own.one<Partial<UserPrefs>>('preferences').read() },
    now,
    photo,
    file,
    isCall,
    isInCar,
    latestReport: () => latestReportAloud(asker.own),
    own: asker.own,
  };
}

/** With the numbers to call at the reader's place, in the characters that they read. */
export async function asReadThere<T extends object>(answer: T, lang = 'zh-CN'): Promise<T> {
  const there = isZhLang(lang) ? calledThere(answer, lang) : answer;
  return lang === 'zh-TW' ? inTraditional(there) : there;
}

/** Answers somebody with what their own archive and preferences say; the question is given back as it was understood. */
export async function answerWithQuestion(
  asker: Asker,
  wish: Wish,
): Promise<{ question: Question; answer: Answer }> {
  const question = await questionOf(asker, wish);
  const given = await answerTo(question, wish.lang).catch(async (error: unknown) => {
    if (!(error instanceof StillLearning)) throw error;
    await learnAhead();
    return answerTo(question, wish.lang);
  });
  // As it was written there: the question itself may call it by another name.
  const { shown } = scannedIn(wish.text) ?? question.scanned ?? {};
  const answer = shown ? withFirst(`${shown}\n\n`, given) : given;
  return { question, answer: await asReadThere(answer, wish.lang) };
}

export const answerFor = async (asker: Asker, wish: Wish): Promise<Answer> =>
  (await answerWithQuestion(asker, wish)).answer;
