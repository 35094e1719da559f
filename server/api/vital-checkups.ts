import { entryIn } from '@/almanac/entryIn';
import { DEFAULT_ALGORITHMS } from '@/checkup/estimates/defaultAlgorithms';
import { estimateBy } from '@/checkup/estimates/vitalAlgorithm';
import type { RingReadings } from '@/checkup/ring/ringReadings';
import { fieldsOf, momentOf, numberOf, textOf, type Fields } from '@/core/requests/replyFields';
import { checkupReports, checkupsOf, isRecorded, listedCheckup, RECORDED } from '../archive/checkups';
import { isHandMetric, noteHandReading } from '../archive/handReadings';
import { addReadings, removeReading } from '../archive/readings';
import { noteNight } from '../archive/sleepNights';
import { describeVital, isVitalMetric, VITALS, type VitalItem } from '../archive/vitalItems';
import { adviceOnReading, gateFor } from '../advice/gate';
import type { Area } from '../core/area';
import type { OwnRecords } from '../core/records';
import { dayOfKey, momentsOfDay } from '../core/dayAsked';
import { pageOf } from '../core/pageOf';
import { refuse } from '../core/refuse';
import { heedingDays } from '../metric/heedingDays';
import { tellOfUrgentReading } from '../family/urgentReading';
import { speakerOf } from '../core/speaker';
import { personOf } from '../person/person';
import { traitsOf } from '../person/traitsOf';

const CLOCKS_DIFFER_MS = 3_600_000;

export default {
  'GET /'(call) {
    const reportOf = checkupReports(call.mine, speakerOf(call).say, traitsOf(personOf(call.mine)));
    const { until: lastDay } = call.query;
    const until = lastDay && momentsOfDay(dayOfKey(lastDay)).until;
    const checkups = checkupsOf(call.mine);
    const { list, ...page } = pageOf(checkups, call.query, {
      ...RECORDED,
      ...(until && { within: { from: '', until } }),
    });
    const since = checkups.newest({ ...RECORDED, oldestFirst: true })?.measuredAt;
    return { items: list.map((checkup) => listedCheckup(checkup, reportOf(checkup))), since, ...page };
  },

  'POST /start': ({ mine, body }) => ({
    id: checkupsOf(mine).put({ deviceName: textOf(body.deviceName).slice(0, 80) }).id,
  }),

  'POST /:id/finish'({ mine, params, body }) {
    const checkup = checkupsOf(mine).get(params.id);
    if (isRecorded(checkup) && checkup.measured) return { recorded: true };
    const durationSec = Math.floor(numberOf(body.durationSec) ?? 0);
    const measured = readingsOf(fieldsOf(body.measured));
    const at = Date.now();
    for (const [metric, value] of Object.entries(measured)) {
      addReadings(mine, metric, [{ at, value, source: 'checkup' }]);
    }
    return {
      recorded: isRecorded(
        checkupsOf(mine).patch(checkup.id, {
          durationSec: Math.max(durationSec, checkup.durationSec ?? 0),
          measuredAt: checkup.measuredAt ?? new Date(at).toISOString(),
          ...(Object.keys(measured).length && { measured }),
        }),
      ),
    };
  },

  'GET /:id'(call) {
    const checkup = checkupsOf(call.mine).find(call.params.id);
    if (!checkup || !isRecorded(checkup)) return refuse(404, '没有找到这份报告');
    return checkupReports(call.mine, speakerOf(call).say, traitsOf(personOf(call.mine)))(checkup);
  },

  /** With what it has measured: whoever lent their ring keeps no stranger's pulse. */
  'DELETE /:id'({ mine, params }) {
    const { id, measured = {}, measuredAt } = checkupsOf(mine).get(params.id);
    for (const metric of Object.keys(measured)) removeReading(mine, metric, Date.parse(measuredAt ?? ''));
    checkupsOf(mine).remove(id);
  },

  /** One value that was measured: nothing is made up where there is none. A guest's is not kept. */
  'POST /single'(call) {
    const { own, body } = call;
    const person = personOf(own);
    const reading = noteReading(own, body, traitsOf(person));
    const isTyped = fieldsOf(body.observed).source === 'manual';
    if (isTyped && !own.isGuest) tellOfUrgentReading(call, metricIn(body), reading.item);
    return { ...reading, advice: adviceOnReading(reading, gateFor(person)) };
  },

  /** How the ring staged its nights. The latest is enough to see why one is missing. */
  'POST /sleep-diagnostic': ({ mine, body }) => void mine.one('sleep-diagnostic').write(body),
} satisfies Area;

const metricIn = ({ metric }: Fields): string => (metric === 'pulse' ? 'heartRate' : textOf(metric));

function noteReading(own: OwnRecords, body: Fields, traits: readonly string[]) {
  const metric = metricIn(body);
  const observed = fieldsOf(body.observed);
  if (isHandMetric(metric) && Object.keys(observed).length) {
    const { item, advice, measuredAt } = noteHandReading(own, metric, observed, traits);
    const [first, ...more] = advice;
    const judged = heedingDays(own, { key: metric, judged: { ...item, advice: first }, traits });
    return { item, advice: [judged.advice ?? [], more].flat(), measuredAt };
  }
  if (STATES_OF_MIND.has(metric) && !entryIn(observed, metric)) return describeMind(metric, observed);
  if (!isVitalMetric(metric)) return refuse(400, 'NO_REAL_SOURCE');
  const told = (value: number, at: number) => {
    const { item, advice } = describeVital(metric, value, traits);
    return { item, advice: [advice], measuredAt: new Date(at).toISOString() };
  };
  if (metric === 'sleep') {
    const { sleepHours, endAt } = noteNight(own, observed);
    return told(sleepHours, endAt);
  }

  const value = numberOf(observed[metric]);
  const { valid } = VITALS[metric];
  if (value === null || value < valid[0] || value > valid[1]) return refuse(400, 'NO_REAL_SOURCE');
  const at = observed.observedAt === undefined ? Date.now() : momentOf(observed.observedAt);
  if (!at || at > Date.now() + CLOCKS_DIFFER_MS) return refuse(400, '测量时间有误');
  addReadings(own, metric, [{ at, value, source: textOf(observed.source) || 'ring' }]);
  return told(value, at);
}

/** What a sensor can have read. */
function readingsOf(measured: Fields): RingReadings {
  const readings = Object.entries(measured).filter(([metric, value]) => {
    if (!isVitalMetric(metric) || metric === 'sleep') return false;
    const { valid } = VITALS[metric];
    return Number(value) >= valid[0] && Number(value) <= valid[1];
  });
  return Object.fromEntries(readings) as RingReadings;
}

const STATES_OF_MIND: ReadonlyMap<string, readonly [name: string, icon: string]> = new Map([
  ['stress', ['压力指数', 'brain']],
  ['fatigue', ['疲劳', 'battery-half']],
  ['anxiety', ['焦虑', 'face-frown-open']],
  ['depression', ['抑郁', 'cloud']],
  ['emotion', ['情绪', 'face-smile']],
]);

const MIND_ADVICE = {
  normal: ['心神安定，继续保持', '子时之前入睡，养足精神'],
  warning: ['闭目静坐十分钟，把呼气放长', '傍晚散步半小时，少看手机'],
  abnormal: ['放下手边的事，按揉内关穴三分钟', '若持续两周仍觉沉重，请与专业人士谈一谈'],
};

/** Told by how tense the body is: by the ring's stress index, else by how evenly the heart beat. */
function describeMind(
  metric: string,
  observed: Fields,
): { item: VitalItem; advice: string[]; measuredAt: string } {
  const { stress, hrv } = readingsOf(observed);
  // Without an index of its own, tension itself is told like tiredness.
  const rules = entryIn(DEFAULT_ALGORITHMS, metric) ?? DEFAULT_ALGORITHMS.fatigue;
  const estimate = estimateBy(rules, { stress, hrv }) ?? refuse(400, 'NO_REAL_SOURCE');
  const [name, icon] = STATES_OF_MIND.get(metric)!;
  const { value, unit, level, levelText, ref, desc, gaugePercent: percent = 50 } = estimate;
  const segments = [
    { color: '#34C77B', width: 40 },
    { color: '#F5B83D', width: 25 },
    { color: '#E14D4D', width: 35 },
  ];
  return {
    item: { key: metric, name, icon, value, unit, level, levelText, ref, desc, gauge: { percent, segments } },
    advice: MIND_ADVICE[percent <= 40 ? 'normal' : percent <= 65 ? 'warning' : 'abnormal'],
    measuredAt: new Date().toISOString(),
  };
}
