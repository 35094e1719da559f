/*
 * Builds the card for one metric of one person on one day. Sleep goes to a builder of its own;
 * another key is looked up in the cycle table and then in METRICS, and an unknown one is refused.
 * The metric's source then yields the reading to show, which is rounded, judged and given advice
 * that has passed the gate, while the thirty days before serve as the measure of what is usual.
 * The same trends feed the curves, the pressure pairs and the points of today, so these agree with
 * each other.
 */
import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { FIVE_ELEMENTS } from '@/almanac/fiveElements';
import { inUnits } from '@/i18n/joined';
import type {
  DayFigures,
  MetricCard,
  MetricRange,
  MetricSeries,
  MetricToday,
  MetricTrend,
} from '@/metric/metricCard';
import { adviceOnReading, gateFor, type Advised, type Gate } from '../advice/gate';
import { currentType } from '../archive/constitution';
import type { Person } from '../archive/family';
import { measuredOn } from '../archive/measuredOn';
import { latestReading, type Reading } from '../archive/readings';
import { meetingOf, type Meeting } from '../archive/scores/meetings';
import { refuse } from '../core/refuse';
import type { Say } from '../core/speaker';
import { calibratedEstimate, toldCalibration } from '../archive/calibration';
import { personOf } from '../person/person';
import { traitsOf } from '../person/traitsOf';
import { CLASSICS } from './classics';
import { CYCLE_METRICS, cycleFacts, cycleNote, isCycleMetric } from './cycleMetrics';
import { emotionDetailOf } from './emotionDetail';
import { heedingDays } from './heedingDays';
import { METRICS, type Judged, type Metric, type MetricKey } from './metrics';
import { dayAfter, daysFrom, trendsOf } from './periods';
import { sleepCard } from './sleepCard';
import { meanReading, type Source } from './sources';
import { spansOf, spansTold } from './spans';

type CardAsked = { key: string; day: Date; say: Say };

/**
 * Only the table's own keys count: the key comes in as a plain string, and a name such as
 * "toString" would be found by a simple lookup through the prototype.
 */
const isOwnMetric = (key: string): key is MetricKey => Object.hasOwn(METRICS, key);

/** Everything that is known of a metric on a day. Where nothing was measured, nothing is told. */
export function metricCardOf(person: Person, asked: CardAsked): MetricCard {
  const card = asked.key === 'sleep' ? sleepCard(person.own, asked) : cardAsked(person, asked);
  // The name is added only for another member of the family; one's own card carries none.
  return person.isSelf ? card : { ...card, memberName: person.name };
}

function cardAsked(person: Person, asked: CardAsked): MetricCard {
  const { key } = asked;
  // The cycle table is asked first, so a key that stood in both tables would be described as a
  // cycle metric.
  const metric: Metric | undefined = isCycleMetric(key)
    ? CYCLE_METRICS[key]
    : isOwnMetric(key)
      ? METRICS[key]
      : undefined;
  return metric ? describe(person, metric, asked) : refuse(404, '没有这项指标');
}

/**
 * Puts the card together in the order in which its parts need each other: the reading shown, the
 * judgement of it, the advice on that judgement, and then the comparisons. Without a reading to
 * show, the judgement, advice and analysis stay undefined and the card tells "--" and 未测得.
 */
function describe(person: Person, metric: Metric, { key, day, say }: CardAsked): MetricCard {
  const { own } = person;
  const { title, icon, decimals, desc, classics, judge } = metric;
  const source = metric.source(own);
  // Days are compared by their formatted date, so the time of day in `day` does not matter.
  const isToday = fmtDate(day) === fmtDate(new Date());
  const tell = (reading: Reading) => valueText(metric, reading, say);

  const shown = shownReading(own, { key, metric, source, day, isToday });
  const reader = personOf(own);
  const judgedHere = (reading: Reading): Judged | undefined => {
    // An estimate is not graded. Its status reads 推演 instead, and no advice follows from it.
    if (reading.source === 'derived') return undefined;
    const traits = traitsOf(reader);
    return heedingDays(own, { key, shown: reading, judged: judge(reading, traits), traits });
  };
  // The reading is judged as rounded, so that the grade fits the number on the page: with one
  // decimal, 37.24 is shown and judged as 37.2.
  const judged = shown && judgedHere(rounded(shown, decimals));
  const advice = shown && judged && adviceOf(shown, judged, gateFor(reader));
  // These are the thirty days before the day, without the day itself, so a reading is not compared
  // with a mean it is part of. Days without readings drop out and do not count as zero.
  const lastDays = daysFrom(dayAfter(day, -30), dayAfter(day, -1)).flatMap((one) => source.whole(one) ?? []);
  const usual = meanReading(lastDays);
  const compared = spansTold(spansOf(source, day, usual), tell, say);
  const trends = trendsOf(source, day, { decimals });
  const pairs = key === 'bloodPressure' ? pairsOf(source, day, trends) : undefined;
  // Cycle metrics have one value a day: they get no curve of the day, and the analysis does not
  // speak of a time of day for them.
  const isDaily = isCycleMetric(key);
  const note = isDaily && isToday ? cycleNote(own, day, say) : undefined;

  // Spreading undefined or false adds no field, so the optional parts are absent rather than
  // empty. A to-do needs advice, and besides that either an urgent judgement or a metric taken by
  // hand whose level is not normal.
  return {
    title,
    icon,
    current: shown ? (metric.inWords?.(shown) ?? tell(shown)) : '--',
    range: metric.range || '--',
    status: shown?.source === 'derived' ? '推演' : (judged?.levelText ?? '未测得'),
    ...(shown &&
      metric.isByHand &&
      shown.source !== 'derived' &&
      fmtDate(new Date(shown.at)) !== fmtDate(day) && { measuredOn: measuredOn(new Date(shown.at), say) }),
    dayDelta: changeOf(source, metric, { day, days: 1, say }),
    weekDelta: changeOf(source, metric, { day, days: 7, say }),
    desc,
    trend: trends.day,
    // One value a day makes no curve of it.
    trends: isDaily ? { ...trends, day: { labels: [], values: [] } } : trends,
    multiSeries: pairs,
    // A score is no reading, and reckoning a day of them takes long.
    dayFigures: source.upTo && dayFiguresOf(source.on(day), decimals),
    trendStats: lastDays.length
      ? reachOf(lastDays, tell, say)
      : source.whole(day)
        ? ''
        : say(metric.isByHand ? '近 30 天没有录入读数' : '近 30 天没有测量记录'),
    currentAnalysis: shown && analysisOf(shown, { metric, usual, isToday: isToday && !isDaily, advice, say }),
    ...(advice &&
      (judged?.urgent || (metric.isByHand && judged?.level !== 'normal')) && {
        toDo: { text: advice, isUrgent: !!judged?.urgent },
      }),
    periodCompare: compared.length ? compared : [say('还没有可以比较的记录')],
    constitutionImpact: impactOf(person, metric, say),
    tcm: classics.map((name) => CLASSICS[name]),
    today: isToday
      ? todayOf(trends.day, { metric, lower: pairs?.day[1].values, typed: source.on(day), note, say })
      : undefined,
    calibration: toldCalibration(own, key),
    // Of these there are no readings but those of other instruments.
    ...(metric.isByHand && hasReading(trends) && { manualBacked: true }),
    ...(key === 'emotion' && { emotionDetail: emotionDetailOf(own, day, say) }),
    ...cycleFacts(own, { key, day, say }),
  };
}

/** How far the days lie apart; what is usual stands in the comparison of periods. */
function reachOf(days: readonly Reading[], tell: (reading: Reading) => string, say: Say): string {
  // The list is copied because sort works in place. It must not be empty, which the caller has
  // checked.
  const sorted = [...days].sort((a, b) => a.value - b.value);
  const [least, most] = [tell(sorted[0]), tell(sorted.at(-1)!)];
  // The texts are compared, not the raw values: daily means of 71.8 and 72.3 are both told as 72
  // where there are no decimals, and "from 72 to 72" would say nothing.
  return least === most
    ? say('近 30 天有 {n} 天的记录，都是 {value}', { n: days.length, value: least })
    : say('近 30 天有 {n} 天的记录，每日平均最低 {least}，最高 {most}', { n: days.length, least, most });
}

/**
 * Rounds both values of a reading and keeps its time and source. With one decimal, 5.64 becomes
 * 56.4, then 56, then 5.6. A missing second value stays missing, since figuresOf tells a pair from
 * a single value by it.
 */
const rounded = (reading: Reading, decimals: number): Reading => {
  const scale = 10 ** decimals;
  const round = (value: number) => Math.round(value * scale) / scale;
  return {
    ...reading,
    value: round(reading.value),
    ...(reading.value2 !== undefined && { value2: round(reading.value2) }),
  };
};

/** Undefined for a day without readings. */
function dayFiguresOf(readings: readonly Reading[], decimals: number): DayFigures | undefined {
  const mean = meanReading(readings);
  if (!mean) return undefined;
  const told = (reading: Reading) => {
    const { at, value, value2 } = rounded(reading, decimals);
    return { value, value2, hour: new Date(at).getHours() };
  };
  // Ordering goes by the first value, and a second value stays with its own reading. With a single
  // reading `more` is empty, so that reading is both least and most.
  const [least, ...more] = [...readings].sort((a, b) => a.value - b.value);
  return {
    min: told(least),
    max: told(more.at(-1) ?? least),
    mean: { value: mean.value, value2: mean.value2 },
  };
}

/** A value without its unit. */
export function figuresOf({ decimals }: Metric, reading: Reading): string {
  // A pair is written as "118/76", a single value as "72".
  const { value, value2 } = rounded(reading, decimals);
  return value2 === undefined ? `${value}` : `${value}/${value2}`;
}

export const valueText = (metric: Metric, reading: Reading, say: Say): string =>
  inUnits(say, figuresOf(metric, reading), metric.unit);

/** Today it is the latest value, of an earlier day what the day came to. */
export function shownReading(
  own: Person['own'],
  {
    key,
    metric,
    source,
    day,
    isToday,
  }: { key: string; metric: Metric; source: Source; day: Date; isToday: boolean },
): Reading | undefined {
  // Readings of a day come in order of time, so the last one is the latest. An earlier day is told
  // as the whole that the source makes of it.
  const ofDay = isToday ? source.on(day).at(-1) : source.whole(day);
  // Only a metric taken by hand may fall back on something older; for others a day without
  // readings stays empty.
  if (ofDay || !metric.isByHand) return ofDay;
  const until = isToday ? new Date() : dayAfter(day);
  // Blood lipid is read from total cholesterol, whose readings are filed under "tc".
  const last = latestReading(own, key === 'bloodLipid' ? 'tc' : key, until);
  const estimate = calibratedEstimate(own, key, until);
  // An estimate from a calibration goes before the last reading of the instrument, which holds
  // only where no estimate can be made.
  return estimate ?? last;
}

/**
 * Tells how far the day lies from the one `days` earlier. "--" means that the day itself has no
 * value, 暂无对比 that the earlier one has none. Of a pair only the first value is compared.
 */
export function changeOf(
  source: Source,
  { decimals, unit }: Metric,
  { day, days, say }: { day: Date; days: number; say: Say },
): string {
  const now = source.whole(day);
  if (!now) return '--';
  const before = dayAfter(day, -days);
  // Where the source can tell a day up to a given time, the earlier day is cut off at the hour of
  // the present value, so that a morning is not set against a full day.
  const then = source.upTo ? source.upTo(before, new Date(now.at)) : source.whole(before);
  if (!then) return say('暂无对比');
  // The difference is taken first and rounded afterwards: 36.72 - 36.5 becomes +0.2 with one
  // decimal.
  const { value } = rounded({ ...now, value: now.value - then.value }, decimals);
  // This also catches the negative zero that rounding a small fall gives, so -0.3 without decimals
  // is told as level.
  if (!value) return say('持平');
  // Only the plus needs adding; a negative number brings its own sign.
  return inUnits(say, `${value > 0 ? '+' : ''}${value}`, unit);
}

/**
 * A single value in any of the four periods is enough; gaps are null.
 */
const hasReading = (trends: Record<MetricRange, MetricTrend>) =>
  Object.values(trends).some(({ values }) => values.some((value) => value !== null));

const lineOf = ({ values, extremes }: MetricTrend) => ({ values, extremes });

function pairsOf(
  source: Source,
  day: Date,
  trends: Record<MetricRange, MetricTrend>,
): Record<MetricRange, MetricSeries[]> {
  // The upper line reuses the trends already made, and the lower one is drawn from the same source
  // by picking the second value. Readings without one leave a gap.
  const lower = trendsOf(source, day, { decimals: 0, pick: ({ value2 }) => value2 });
  const pair = (range: MetricRange): MetricSeries[] => [
    { ...lineOf(trends[range]), name: '收缩压', color: '#E8615A' },
    { ...lineOf(lower[range]), name: '舒张压', color: '#4A90D9' },
  ];
  return { day: pair('day'), week: pair('week'), month: pair('month'), year: pair('year') };
}

/**
 * Replaces the usual advice when an urgent reading is not from today: a call to act at once would
 * come too late, so it asks for a new measurement first.
 */
const DANGER_OF_ANOTHER_DAY = '这个读数不能放着：今天再测一次，仍是这样马上去急诊；自己测不了就去医院复查';

function adviceOf(shown: Reading, { urgent, advice }: Judged, gate: Gate): Advised<string> | undefined {
  if (!advice) return undefined;
  // The reading's date is held against the real today, not against the day of the card.
  const isOfToday = fmtDate(new Date(shown.at)) === fmtDate(new Date());
  const said = urgent && !isOfToday ? DANGER_OF_ANOTHER_DAY : advice;
  // The gate works on lists of advice, so the one sentence is wrapped and taken out again. If the
  // gate leaves nothing, the result is undefined and the card has no to-do.
  return adviceOnReading({ item: { urgent }, advice: [said] }, gate).at(0);
}

function analysisOf(
  shown: Reading,
  {
    metric,
    usual,
    isToday,
    advice,
    say,
  }: { metric: Metric; usual?: Reading; isToday: boolean; advice?: string; say: Say },
): string[] {
  const value = valueText(metric, shown, say);
  // An estimate gets one sentence saying that it is no measurement, and is not compared with what
  // is usual.
  if (shown.source === 'derived') {
    return [say('{value} 由你的校准值与戒指信号推演，不是实测，请以仪器读数为准。', { value })];
  }
  const at = new Date(shown.at);
  const isOfDay = fmtDate(at) === fmtDate(new Date());
  // A reading of today is told by its time. One that still holds from an earlier day is told by
  // its date, with the year once that is over. For an earlier day of a metric not taken by hand
  // the value is a mean, and is told as one.
  const first =
    isToday && isOfDay
      ? say('最近一次是 {time} 的 {value}。', { time: clockOf(at), value })
      : isToday || metric.isByHand
        ? at.getFullYear() === new Date().getFullYear()
          ? say('最近一次是 {m}月{d}日的 {value}。', { m: at.getMonth() + 1, d: at.getDate(), value })
          : say('最近一次是 {date} 的 {value}。', { date: fmtDate(at), value })
        : say('这一天平均 {value}。', { value });
  const beside = usual && besideUsual(shown, usual, metric, say);
  return [first, beside, advice].filter((text) => !!text) as string[];
}

function besideUsual(shown: Reading, usual: Reading, metric: Metric, say: Say): string {
  // The distance is a share of the usual value. With a usual 72, a reading of 74 is about 2.8
  // percent above and counts as close, while 76 is about 5.6 percent above and counts as higher.
  const apart = shown.value / usual.value - 1;
  const value = valueText(metric, usual, say);
  if (Math.abs(apart) < 0.05) return say('和你近 30 天的平均（{value}）相近。', { value });
  return apart > 0
    ? say('比你近 30 天的平均（{value}）高。', { value })
    : say('比你近 30 天的平均（{value}）低。', { value });
}

/**
 * Chosen by how the element of the metric meets that of the person's constitution.
 */
const IMPACT: Record<Meeting, string> = {
  alike: '它正是你的主场：好的时候格外好，累了也最先在这里看出来。',
  feeds: '它好了，你的底气就足，值得放在最前面照看。',
  fed: '你天生会养它，只是别给得太多，把自己掏空。',
  ruled: '你用力过头时，它先吃亏，凡事留三分余地。',
  rules: '它一偏盛，你就容易觉得累，先让它平下来。',
};

function impactOf({ own }: Person, { element }: Metric, say: Say): string[] | undefined {
  // Without a known constitution there is nothing to relate the metric to, and the card leaves
  // this part out.
  const type = currentType(own);
  if (!type) return undefined;
  return [
    say('你的气质是「{type}」，属{own}；这一项看的是{organ}，属{element}。', {
      type: say(type.fullName),
      own: say(type.element),
      organ: say(FIVE_ELEMENTS[element].organ),
      element: say(element),
    }),
    IMPACT[meetingOf(element, type.element)],
  ];
}

/** The hours at which a day is looked at. */
const POINTS = [3, 7, 10, 13, 17, 21];

function todayOf(
  { labels, values }: MetricTrend,
  {
    metric,
    lower,
    typed,
    note,
    say,
  }: {
    metric: Metric;
    /**
     * The lower values by hour, given only for blood pressure; they share their index with the
     * upper ones.
     */
    lower?: MetricTrend['values'];
    /**
     * The day's readings themselves, used for metrics taken by hand.
     */
    typed: readonly Reading[];
    /**
     * If present, it takes the place of the points.
     */
    note?: string;
    say: Say;
  },
): MetricToday | undefined {
  // Whoever takes it now and then sees each.
  const pointOf = (reading: Reading) => ({
    time: clockOf(new Date(reading.at)),
    value: valueText(metric, reading, say),
  });
  if (note) return { title: '今日周期', type: 'calendar', calendarNote: note };
  // Readings by hand are shown as they were taken, the latest six. For others the curve is looked
  // at in six fixed hours.
  const points = metric.isByHand
    ? typed.slice(-POINTS.length).map(pointOf)
    : POINTS.flatMap((hour) => {
        const value = values[hour];
        // A reading made up for valueText, which looks only at the two values. A gap in the lower
        // line turns from null into undefined, so that it is not written as a second figure.
        const reading = { at: 0, value: value ?? 0, value2: lower?.[hour] ?? undefined, source: '' };
        // Hours without a reading are dropped here, so the zero put in for a missing value does
        // not reach the page.
        return value === null ? [] : [{ time: labels[hour], value: valueText(metric, reading, say) }];
      });
  return points.length ? { title: '今日节点', type: 'points', points } : undefined;
}
