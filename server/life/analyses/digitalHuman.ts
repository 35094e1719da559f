import { apart } from '@/i18n/joined';
import type { ArchiveGrace, DigitalHumanArchive, PartsPoints } from '@/analyses/digital/digitalRecords';
import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { DOUBLE_HOURS } from '@/almanac/doubleHours';
import { weightedLife } from '@/store/report/model/metrics';
import type { Say, Speaker } from '../../core/speaker';
import { marksOn } from '../../cultivation/marks';
import { planProgress } from '../../cultivation/planProgress';
import { dayAfter, monthsOf, trendsOf } from '../../metric/periods';
import { scored } from '../../metric/sources';
import { streakOf } from '../../points/pointsBook';
import { currentType } from '../../archive/constitution';
import type { Person } from '../../archive/family';
import { inquiriesOf } from '../../archive/inquiries';
import type { LifeState } from '../../archive/lifeState';
import { lifeScores } from '../../archive/scores/lifeScores';
import { moduleScores, talentScores } from '../moduleScores';
import { ELEMENT_TEXTS } from '../../archive/temperaments/elements';

const MONTHS = 6;

const QUICK_ACTIONS: DigitalHumanArchive['quickActions'] = [
  { key: 'practice', route: '/cultivation', icon: 'leaf-outline', name: '去修炼' },
  { key: 'archive', route: '/life-archive', icon: 'document-text-outline', name: '生命档案' },
  { key: 'inquiry', route: '/ai-inquiry', icon: 'sparkles-outline', name: 'AI 探询' },
  { key: 'share', route: '', icon: 'share-outline', name: '分享' },
];

type Trend = { labels: string[]; values: (number | null)[] };

/** Only what was measured, and no more columns than can be read. */
function columns({ labels, values }: Trend, every = 1) {
  const known = labels.flatMap((label, index) => {
    const value = values[index];
    return value !== null && (values.length - 1 - index) % every === 0 ? [{ label, value }] : [];
  });
  return { labels: known.map(({ label }) => label), values: known.map(({ value }) => value) };
}

/** How somebody's digital human has fared; nothing yet for whoever was never examined. */
export function digitalHuman(person: Person, now: Date, say: Say): DigitalHumanArchive {
  const { own } = person;
  const scores = lifeScores(own);
  const trends = trendsOf(scored(weightedLife)(own), now, { decimals: 0 });
  const day = columns(trends.day);
  return {
    lifeIndexTrend: {
      day: columns(day, Math.ceil(day.values.length / 8)),
      week: columns(trends.week),
      month: columns(trends.month, 4),
      year: columns(trends.year),
    },
    jqsCompare: {
      shichen: compared(
        DOUBLE_HOURS.map(({ branch, start }) => {
          const at = new Date(now.getFullYear(), now.getMonth(), now.getDate(), (start + 1) % 24);
          return [branch, scores.at(at)];
        }),
      ),
      day: compared(back(7, 1, now).map((one) => [dayText(one), scores.on(one, now)])),
      week: compared(back(6, 7, now).map((one) => [dayText(one), scores.on(one, now)])),
      month: compared(
        monthEnds(now).map((one) => [say('{n}月', { n: one.getMonth() + 1 }), scores.on(one, now)]),
      ),
    },
    graceTrend: graceTrend(person, now, say),
    quickActions: QUICK_ACTIONS,
  };
}

const dayText = (day: Date) => `${day.getMonth() + 1}/${day.getDate()}`;

/** Some days up to today, so many apart, the earliest first. */
const back = (count: number, apart: number, now: Date) =>
  Array.from({ length: count }, (_, index) => dayAfter(now, (index + 1 - count) * apart));

/** The last days of the latest months; of this one today. */
const monthEnds = (now: Date) =>
  monthsOf(now)
    .slice(-MONTHS)
    .map((days) => days.at(-1)!);

function compared(points: readonly (readonly [label: string, state: LifeState | undefined])[]): PartsPoints {
  const known = points.flatMap(([label, state]) => (state ? [{ label, ...state }] : []));
  return {
    labels: known.map(({ label }) => label),
    jing: known.map(({ jing }) => jing),
    qi: known.map(({ qi }) => qi),
    shen: known.map(({ shen }) => shen),
  };
}

/** What heaven, earth and one's own days made of somebody by month, with the temperament found by then. */
function graceTrend(person: Person, now: Date, say: Say): DigitalHumanArchive['graceTrend'] {
  const scores = lifeScores(person.own);
  const type = currentType(person.own);
  return monthEnds(now).flatMap((day) => {
    if (!scores.on(day, now)) return [];
    const { tian, di, ren } = talentScores(moduleScores(person, day));
    const value = Math.round((tian + di + ren) / 3);
    return [{ month: say('{n}月', { n: day.getMonth() + 1 }), value, type: type?.fullName ?? '' }];
  });
}

/** Of what was planned for a week, so much is a good week. */
const WEEK_TARGET = 80;

/** The user's temperament, what does it good, and how the plan goes. */
export function graceOf(person: Person, now: Date, { say, all }: Speaker): ArchiveGrace | null {
  const { own } = person;
  const type = currentType(own);
  if (!type) return null;
  const { food, exercise, time, growth, lucky } = ELEMENT_TEXTS[type.element];
  const assessed = inquiriesOf(own).list({ limit: 1 }).at(0);
  const checkins = marksOn(own, fmtDate(now)).map(({ created_at, date, taskName, note }) => ({
    time: clockOf(new Date(created_at)),
    date,
    taskName,
    note,
  }));
  return {
    constitutionName: type.fullName,
    lastAssess: assessed && fmtDate(new Date(assessed.created_at)),
    trend: graceTrend(person, now, say).map(({ value }) => value),
    yangshengPlan: {
      constitution: type.fullName,
      dimensions: [
        {
          name: '饮食',
          icon: 'restaurant-outline',
          value: apart(
            say,
            food.map((one) => say(one)),
          ),
        },
        { name: '起居', icon: 'bed-outline', value: time },
        { name: '运动', icon: 'walk-outline', value: exercise },
        { name: '情志', icon: 'happy-outline', value: growth },
        { name: '方位', icon: 'compass-outline', value: say(lucky.direction) },
        { name: '相宜', icon: 'flower-outline', value: lucky.plant },
      ],
      current: type.nourish,
    },
    plan: all(planOf(person, now)),
    checkins: all(checkins),
  };
}

function planOf({ own }: Person, now: Date): ArchiveGrace['plan'] {
  const { week, ...progress } = planProgress(own, now);
  return {
    ...progress,
    remain: Math.max(0, Math.ceil((week.total * WEEK_TARGET) / 100) - week.done),
    streak: streakOf(own, 'practice', now),
    weekTarget: WEEK_TARGET,
  };
}
