/*
 * Describes the twelve meridians at one moment, starting from scores that already carry energy and
 * status. It adds which sources stand behind them, the meridian of the current double hour, a
 * summary in words and a few points to press. The scores drive the summary and the choice of
 * points, while the latest `wen` record and the ring readings only mark where support came from.
 * Whether points may be pressed is decided by the caller and affects both the advice and the list.
 */
import { apart } from '@/i18n/joined';
import type { MeridianArchive, MeridianStatus } from '@/analyses/meridian/meridianRecords';
import { DOUBLE_HOURS, doubleHourIndex, shichen } from '@/almanac/doubleHours';
import type { Say } from '../../core/speaker';
import { latestWen } from '../../inquiry/wenRecords';
import { currentType } from '../../archive/constitution';
import type { Person } from '../../archive/family';
import { HOUR_ADVICE } from '../../archive/lifeState';
import { latestReading } from '../../archive/readings';
import { meridianScores } from '../../archive/scores/meridianScores';
import { NO_TYPE, OWN_CARE } from '../../archive/scores/meetings';

/**
 * Derived from the table of double hours, so `MERIDIANS` fails to compile if a meridian named
 * there has no entry here.
 */
type Meridian = (typeof DOUBLE_HOURS)[number]['meridian'];

/** What a ring measures of a meridian's organ, and the point that does it most good. */
const MERIDIANS: Record<
  Meridian,
  { vital?: readonly [metric: string, label: string]; point: string; detail: string; advice: string }
> = {
  胆经: { point: '阳陵泉', detail: '膝外侧腓骨小头前下方，疏利胆气', advice: '按揉2分钟' },
  肝经: {
    vital: ['stress', '压力'],
    point: '太冲',
    detail: '足背第一、二跖骨之间，疏肝理气',
    advice: '按揉2分钟',
  },
  肺经: {
    vital: ['bloodOxygen', '血氧'],
    point: '太渊',
    detail: '腕横纹拇指侧的凹陷处，补益肺气',
    advice: '轻按1分钟',
  },
  大肠经: { point: '合谷', detail: '手背虎口处，清利头面；怀孕时穴位先放下', advice: '按揉1分钟' },
  胃经: { point: '足三里', detail: '外膝眼下四横指，健运脾胃', advice: '按揉3分钟' },
  脾经: { point: '三阴交', detail: '内踝尖上四横指，调养气血；怀孕时穴位先放下', advice: '按揉2分钟' },
  心经: {
    vital: ['heartRate', '心率'],
    point: '神门',
    detail: '腕横纹小指侧的凹陷处，安神助眠',
    advice: '睡前轻按1分钟',
  },
  小肠经: { point: '后溪', detail: '握拳时小指侧横纹尽头，舒展肩颈', advice: '按揉1分钟' },
  膀胱经: { point: '委中', detail: '膝后横纹正中，舒缓腰背', advice: '按揉1分钟' },
  肾经: {
    vital: ['temperature', '体温'],
    point: '太溪',
    detail: '内踝尖与跟腱之间，养护肾气',
    advice: '按揉2分钟',
  },
  心包经: {
    vital: ['hrv', '心率变异性'],
    point: '内关',
    detail: '腕横纹上三横指，宽胸宁心',
    advice: '按揉2分钟',
  },
  三焦经: { point: '外关', detail: '腕背横纹上三横指，通调三焦', advice: '按揉1分钟' },
};

/**
 * The list of points is cut here, after sorting, so that the least notable meridians are the ones
 * left out.
 */
const MOST_POINTS = 6;
/** What is out of balance stands before what is not. */
const FIRST = 100;
const KINDS = { voice: '声闻', smell: '嗅闻' };

/** The twelve meridians as they are now; null for whoever was never examined. */
export function meridianAnalysis(
  person: Person,
  { now, say, mayPress }: { now: Date; say: Say; /** Whether points are for them. */ mayPress: boolean },
): MeridianArchive | null {
  const { own } = person;
  const scores = meridianScores(own, now);
  if (!scores) return null;
  const wen = latestWen(own);
  // Collects the metrics that have a reading for this person at `now`. Meridians without a `vital`
  // add nothing, and an empty list later marks the ring as unavailable.
  const vitals = Object.values(MERIDIANS).flatMap(({ vital }) =>
    vital && latestReading(own, vital[0], now) ? [vital[0]] : [],
  );
  // The `!` relies on the scores marking one meridian as current; without it, reading
  // `current.organ` below would throw.
  const current = scores.find(({ isCurrent }) => isCurrent)!;
  const { name, meridian } = DOUBLE_HOURS[doubleHourIndex(now.getHours())];
  const type = currentType(own);
  // The mean of this person's own energies, so that points are ranked by how far a meridian stands
  // from the rest and not from a fixed norm.
  const mean = scores.reduce((sum, { energy }) => sum + energy, 0) / scores.length;
  // With a mean of 60, a normal meridian at 85 measures 25, while a low one at 50 measures 10 +
  // 100 = 110 and comes first. Inside this function the name hides the imported `apart`, which
  // `summaryOf` uses to join names.
  const apart = ({ energy, status }: (typeof scores)[number]) =>
    Math.abs(energy - mean) + (status === 'normal' ? 0 : FIRST);
  // Sorts a copy, because `sort` changes its array and the meridians below are to keep the order
  // in which they were scored.
  const outstanding = [...scores].sort((a, b) => apart(b) - apart(a)).slice(0, MOST_POINTS);
  // The names are translated here already, so `summaryOf` only joins them.
  const names = (wanted: MeridianStatus) =>
    scores.filter(({ status }) => status === wanted).map((one) => say(one.name));
  return {
    dataSources: {
      ziwu: true,
      wenDiagnosis: wen
        ? {
            available: true,
            type: KINDS[wen.type],
            dominantZangfu: wen.dominantZangfu,
            confidence: wen.confidence,
          }
        : { available: false },
      vitalMonitor: vitals.length
        ? { available: true, source: '智能戒指', metrics: vitals }
        : { available: false },
    },
    current: {
      time: `${say(name)}（${shichen(now).range}）`,
      name: meridian,
      organ: current.organ,
      element: current.element,
      value: current.energy,
      status: current.status,
      advice: HOUR_ADVICE[name],
    },
    meridians: scores.map(({ name: of, organ, element, energy, status }) => {
      const { vital } = MERIDIANS[of];
      // Having a `vital` is not enough; its metric must also have been read. This one flag decides
      // both the ring's place among the sources and the link to the metric, so the two cannot
      // disagree.
      const isMeasured = !!vital && vitals.includes(vital[0]);
      return {
        name: of,
        element,
        value: energy,
        status,
        sources: [
          '时辰流注',
          ...(wen?.dominantZangfu === organ ? ['望诊'] : []),
          ...(isMeasured ? ['戒指实测'] : []),
        ],
        vitalLinks: isMeasured ? [{ label: say(vital[1]) }] : [],
      };
    }),
    meridianReading: {
      summary: summaryOf(names('high'), names('low'), say),
      advice: names('low').length
        ? mayPress
          ? '先养偏弱的几条：早睡一小时，按揉下面的穴位。'
          : '先养偏弱的几条：早睡一小时。穴位你先放下。'
        : '保持现在的作息，顺着时辰做事就好。',
      relation: type ? OWN_CARE[type.element] : NO_TYPE,
    },
    keyAcupoints: (mayPress ? outstanding : []).map(({ name: of, status }) => {
      // Reached only when `mayPress` is true, since the list is empty otherwise. The advice above
      // leaves out pressing under the same condition.
      const { point, detail, advice } = MERIDIANS[of];
      return { name: point, meridian: of, status, detail, advice };
    }),
  };
}

/**
 * The case with both high and low names has to be tested first; otherwise the single cases would
 * catch it and leave one side out.
 */
function summaryOf(high: readonly string[], low: readonly string[], say: Say): string {
  const listed = (names: readonly string[]) => apart(say, names);
  if (high.length && low.length) {
    return say('{high}偏盛，{low}偏弱，其余平稳。', { high: listed(high), low: listed(low) });
  }
  if (high.length) return say('{high}偏盛，其余平稳。', { high: listed(high) });
  if (low.length) return say('{low}偏弱，其余平稳。', { low: listed(low) });
  return say('十二条经络都在平稳的范围内。');
}
