import { fullHour } from '@/almanac/clock';
import { DOUBLE_HOURS, doubleHourIndex } from '@/almanac/doubleHours';
import type { MetricTrend } from '@/metric/metricCard';
import { weightedLife } from '@/store/report/model/metrics';
import { innateTypeOf } from '../../archive/bornType';
import { currentType } from '../../archive/constitution';
import { memberAsked } from '../../archive/family';
import { describeLifeState, HOUR_ADVICE } from '../../archive/lifeState';
import { constitutionFields } from '../../reckoning/persona';
import { latestReading } from '../../archive/readings';
import { lifeScores } from '../../archive/scores/lifeScores';
import { meridianScores } from '../../archive/scores/meridianScores';
import { moduleScores, talentScores, talentsInLife, type ModuleKey } from '../../life/moduleScores';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';
import { yearOf } from '../../metric/periods';
import { scored } from '../../metric/sources';

const DAY_MS = 86_400_000;

type Named = readonly (readonly [ModuleKey, string])[];

/** What of the archive stands behind each of the three. */
const BEHIND: Record<'jing' | 'qi' | 'shen', Named> = {
  jing: [
    ['bazi', '先天命理'],
    ['genetic', '基因禀赋'],
    ['dwelling', '居处起居'],
  ],
  qi: [
    ['jieqi', '时令节气'],
    ['diet', '饮食口味'],
    ['meridian', '经络气血'],
  ],
  shen: [
    ['emotions', '七情五志'],
    ['vitals', '体征平稳'],
    ['weather', '气候冷暖'],
  ],
};

const PARTS = ['jing', 'qi', 'shen'] as const;

export default {
  'GET /'(call) {
    const person = memberAsked(call);
    const { own } = person;
    const now = new Date();
    const scores = lifeScores(own);
    const state = scores.at(now) ?? refuse(404, '还没有测过精气神');
    const { lifeIndex, stateText } = describeLifeState(state, now);
    const modules = moduleScores(person, now);
    const type = currentType(own);
    const innate = innateTypeOf(person.birthTime);
    const yesterday = scores.at(new Date(now.getTime() - DAY_MS));
    const rise = yesterday && lifeIndex.value - weightedLife(yesterday);

    const course = (days: Date[], label: (day: Date) => string) =>
      days.flatMap((day) => {
        const then = scores.on(day, now);
        return then ? [{ label: label(day), score: weightedLife(then) }] : [];
      });
    const dayLabel = (day: Date) => `${day.getMonth() + 1}/${day.getDate()}`;
    return {
      lifeIndex: lifeIndex.value,
      level: lifeIndex.level,
      ...state,
      stateText,
      dimensions: Object.fromEntries(
        PARTS.map((part) => [part, partsOf(state[part], BEHIND[part], modules)]),
      ),
      currentShichenIndex: doubleHourIndex(now.getHours()),
      shichen: meridianScores(own, now)!.map(({ organ, element, name: meridian, isCurrent }, index) => {
        const { name, start } = DOUBLE_HOURS[index];
        // The first double-hour of a day began before it.
        const began = new Date(now.getFullYear(), now.getMonth(), now.getDate(), start % 23);
        const then = (!isCurrent && scores.at(began)) || state;
        return {
          name,
          time: `${fullHour(start)}-${fullHour(start + 2)}`,
          meridian,
          organ,
          element,
          score: weightedLife(then),
          ...then,
          desc: HOUR_ADVICE[name],
        };
      }),
      constitution: type ? constitutionFields(type) : {},
      innate: innate ? constitutionFields(innate) : {},
      contribution: contributionOf(talentsInLife(state, talentScores(modules))),
      trends: {
        week: course(lastDays(now, 7), dayLabel),
        month: course(lastDays(now, 30), dayLabel),
        year: knownOf(yearOf(scored(weightedLife)(own), now, { decimals: 0 })),
      },
      trendVsYesterday: rise === undefined ? '' : `${rise < 0 ? '' : '+'}${rise}`,
      updatedAt: now.toISOString(),
      sourceDevices: latestReading(own, 'heartRate') ? ['智能戒指', '四诊辨证'] : ['四诊辨证'],
    };
  },
} satisfies Area;

/** What stands behind one of the three: better and worse as the archive has it, and on the whole as good as the one. */
function partsOf(whole: number, named: Named, modules: Record<ModuleKey, number>) {
  const mean = named.reduce((sum, [key]) => sum + modules[key], 0) / named.length;
  return named.map(([key, label]) => ({
    label,
    score: Math.min(99, Math.max(1, Math.round(whole + modules[key] - mean))),
  }));
}

/** Whole percents that come to a hundred. */
function contributionOf(parts: ReturnType<typeof talentsInLife>) {
  const sum = (talent: 'tian' | 'di' | 'ren') => parts.jing[talent] + parts.qi[talent] + parts.shen[talent];
  const total = sum('tian') + sum('di') + sum('ren');
  const [tian, di] = [sum('tian'), sum('di')].map((value) => Math.round((value / total) * 100));
  const shares = { tian, di, ren: 100 - tian - di };
  const [top] = Object.entries(shares).sort(([, a], [, b]) => b - a)[0];
  return { ...shares, top };
}

const daysFrom = (now: Date, days: number) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate() + days);
const lastDays = (now: Date, count: number) =>
  Array.from({ length: count }, (_, index) => daysFrom(now, index + 1 - count));

/** The months of which something is known. */
const knownOf = ({ labels, values }: MetricTrend) =>
  labels.flatMap((month, index) => {
    const score = values[index];
    return score === null ? [] : [{ label: `${month}月`, score }];
  });
