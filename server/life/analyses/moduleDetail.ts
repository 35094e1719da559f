/*
 * Puts together the detail page of one archive module for a chosen day. A single reader made for
 * the person supplies the score, the comparison with the day before and the points of the trend,
 * so the three rest on the same scoring. The rows and the day's advice come from the module's
 * facts, and the remaining wording from fixed texts. What the reader found also selects the
 * sentence on how the module meets the person's constitution.
 */
import type { ArchiveModuleDetail, ArchiveModuleKey } from '@/analyses/modules/moduleRecords';
import { fmtDate } from '@/almanac/calendarDays';
import type { Say } from '../../core/speaker';
import { dayAfter, trendsOf } from '../../metric/periods';
import type { Source } from '../../metric/sources';
import { currentType } from '../../archive/constitution';
import type { Person } from '../../archive/family';
import { moduleReader, ratingOf } from '../moduleScores';
import { meetingOf, NO_TYPE, OWN_CARE, type Meeting } from '../../archive/scores/meetings';
import { toldBy } from '../../archive/told';
import { moduleRows } from './moduleRows';
import { MODULE_TEXTS } from './moduleTexts';

/** What it means for somebody that a module brings another element, or their own. */
const MEETINGS: Record<Meeting, string> = {
  alike: '它与你的体质同气，来得顺，也要防过头，凡事留一分。',
  feeds: '它在滋养你的体质，这是可以借的力。',
  fed: '你的体质在供养它，气力容易往外走，睡眠要补足。',
  ruled: '你的体质稳得住它，按平常的作息就好。',
  rules: '它对你的体质有些约束，容易疲倦时减一点量。',
};

/** What the user can enter on the page itself. */
const OWN_FORMS = ['genetic', 'dwelling', 'diet'] as const;

type Asked = { key: ArchiveModuleKey; day: Date; say: Say };

/** One module of the archive on a day: its score as the archive's cards have it, and what lies behind. */
export function moduleDetail(person: Person, { key, day, say }: Asked): ArchiveModuleDetail {
  const now = new Date();
  // The moment, not the bare day, is used from here on, so that score, rows and trend refer to the
  // same time.
  const moment = momentOn(day, now);
  const read = moduleReader(person);
  const { found, element, score, isKnown } = read(key, moment);
  const points = Math.round(score);
  // Works on a copy because `setDate` changes the date itself. The clock time stays the same, so
  // the comparison is not between different hours of the day.
  const yesterday = new Date(moment);
  yesterday.setDate(yesterday.getDate() - 1);
  // Both scores are rounded before subtracting, so the change fits the whole numbers shown. A move
  // from 70.4 to 71.5 shows as 70 and 72, and the change is 2, not 1.
  const change = points - Math.round(read(key, yesterday).score);

  const texts = MODULE_TEXTS[key];
  // Advice from the day's facts wins; the module's own text steps in only when `care` is
  // undefined.
  const { rows, care = texts.care } = moduleRows(person, { key, day: moment, say });
  const type = currentType(person.own);
  const [impactBook, readingBook] = texts.classics;
  // A meeting needs two elements: the one found for the module, given as text, and the person's
  // own.
  const meets = typeof found === 'string' && element;
  // The order matters: a text with an own element gives a meeting, nothing found gives the
  // module's untold sentence, and a number means the content was rated directly. What remains,
  // such as an element found for somebody without a type, gets `NO_TYPE`.
  const judged = meets
    ? MEETINGS[meetingOf(found, element)]
    : found === undefined
      ? texts.untold
      : typeof found === 'number'
        ? '这一项按你填写的内容评定。'
        : NO_TYPE;
  // Stays undefined for modules without a form, and their data source is then `none`.
  const form = OWN_FORMS.find((one) => one === key);
  return {
    title: say(texts.title),
    dimension: texts.dimension,
    score: isKnown ? points : null,
    rating: isKnown ? ratingOf(points) : '待评定',
    dayDelta: !isKnown ? '--' : change ? `${change > 0 ? '↑' : '↓'}${Math.abs(change)}` : say('持平'),
    dataRows: rows,
    dataSource: form && toldBy(person.own, form).read() ? 'user' : 'none',
    trend: trendsOf(
      sourceOf((at) => (read(key, at).isKnown ? read(key, at).score : undefined), now),
      moment,
      { decimals: 0 },
    ),
    constitutionImpact: { lines: [say(texts.impact), say(judged)], classics: say(impactBook) },
    temperament: {
      lines: type
        ? [
            say('你的气质是「{name}」，{element}形之人。', {
              name: say(type.fullName),
              element: say(type.element),
            }),
            say(OWN_CARE[type.element]),
            ...(meets
              ? [
                  say('这一项属{around}，与你的{own}相遇，记 {n} 分。', {
                    around: say(found),
                    own: say(element),
                    n: points,
                  }),
                ]
              : []),
          ]
        : [say(NO_TYPE)],
      classics: say('《灵枢·阴阳二十五人》'),
    },
    tcmAnalysis: { lines: [say(texts.reading), say(care)], classics: say(readingBook) },
  };
}

/** Today as it is now; another day as it is at noon. */
const momentOn = (day: Date, now: Date) => (fmtDate(day) === fmtDate(now) ? now : dayAfter(day, 0));

/** What has come of a score, for the curves. */
function sourceOf(scoreAt: (moment: Date) => number | undefined, now: Date): Source {
  // Keeps "no score" apart from a score of 0: undefined produces no point on the curve, while 0 is
  // drawn.
  const reading = (moment: Date) => {
    const value = scoreAt(moment);
    return value === undefined ? undefined : { at: +moment, value, source: 'scores' };
  };
  return {
    // Offers the full hours of the local day and drops those still to come. Today at 14:30 that
    // leaves 15 moments, from 0 to 14 o'clock.
    on: (day) =>
      Array.from(
        { length: 24 },
        (_, hour) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour),
      )
        .filter((moment) => moment <= now)
        .flatMap((moment) => reading(moment) ?? []),
    // Dates are compared as text, which works as long as `fmtDate` writes them so that they sort
    // in calendar order. Future days give undefined.
    whole: (day) => (fmtDate(day) <= fmtDate(now) ? reading(momentOn(day, now)) : undefined),
    // Takes every seventh day to stand for the month: in one of 30 days the indexes 0, 7, 14, 21
    // and 28, so five readings instead of thirty.
    daysToldBy: (month) => month.filter((_, index) => index % 7 === 0),
  };
}
