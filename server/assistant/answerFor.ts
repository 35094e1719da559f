import { withoutMarks } from '@/core/navigation/writtenByApp';
import { PREF_DEFAULTS, type UserPrefs } from '@/core/preferences/userPrefs';
import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import type { Answer } from '../advice/gate';
import type { Question } from './answers/answer';
import { isZhLang } from '@/i18n/languageGroups';
import { answerTo } from './answers/answerTo';
import { calledThere } from './answers/numbersFor';
import { inTraditional, toSimplified } from './characters';
import { personAsked, type Asker } from '../person/person';

type Wish = Pick<Question, 'text' | 'photo' | 'file'> & {
  /** What the user asked before, the latest first. */
  earlier?: readonly string[];
  /** Whom the app is set to ask about. */
  profile?: string;
  lang?: string;
  now?: Date;
};

const REMEMBERED = 5;

/** Answers somebody with what their own archive and preferences say. */
export async function answerFor(asker: Asker, wish: Wish): Promise<Answer> {
  const { text, earlier = [], profile = '本人', lang, now = new Date(), photo, file } = wish;
  const said = earlier.map(toSimplified);
  const personIn = personAsked(asker);
  const asked = (question: string, before: readonly string[]) => ({
    text: withoutMarks(question),
    said: question === withoutMarks(question) ? undefined : spokenByThemselves(question),
    person: personIn(profile, withoutMarks(question), before),
  });
  const prefs = { ...PREF_DEFAULTS, ...asker.own.one<Partial<UserPrefs>>('preferences').read() };
  const answer = await answerTo(
    {
      ...asked(toSimplified(text), said),
      asker: personIn('本人', '我自己'),
      earlier: said.slice(0, REMEMBERED).map((one, place) => asked(one, said.slice(place + 1))),
      prefs,
      now,
      photo,
      file,
    },
    lang,
  );
  const there = isZhLang(lang) ? calledThere(answer, lang ?? 'zh-CN') : answer;
  return lang === 'zh-TW' ? inTraditional(there) : there;
}
