/*
 * Chooses and fills the cards for one day of a metric. DayCards builds a frame that the charts
 * share from the card and the range, then branches on the metric's name. Emotion and blood
 * pressure leave first, each with data of its own; the rest pass through dayStatsOf and then
 * statsAsRead, and end either in a group of their own or in BandCards, which is driven by the
 * BAND_SETS table. A day without stats, or a metric with neither a branch nor a table entry,
 * yields nothing.
 */
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import type { IconName } from '@/core/screen/Icon';
import { PAINT } from '@/core/theme/paints';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { statsAsRead } from '../cardAsRead';
import { measureDayLabel } from '../history/measureLabels';
import type { MetricCard, MetricRange } from '../metricCard';
import { scaleOf } from '../metricPeriods';
import { FATIGUE_BANDS, LEVEL_BANDS, type MetricBand } from '../statistics/bands';
import { bloodPressureStats } from '../statistics/bloodPressureStats';
import { dayStatsOf } from '../statistics/dayStats';
import type { MetricDayStats } from '../statistics/daySeries';
import type { TempUnit } from '@/core/vitals/temperature';
import { useReadersUnits, useTempUnit } from '@/core/vitals/useReadersUnits';
import { ApneaMonitorCard } from './ApneaMonitorCard';
import { EmotionAnalysisCard, EmotionPercentCard, EmotionValenceCard } from './emotionCards';
import {
  BandOverviewCard,
  BpOverviewCard,
  ExtremesCard,
  StressOverviewCard,
  ValueOverviewCard,
  type OverviewFrame,
} from './overviewCards';
import { StressAnalysisCard } from './StressAnalysisCard';
import { StressDistributionCard } from './StressDistributionCard';
import { TempUnitCard } from './TempUnitCard';

/**
 * The wording and look of a metric that needs no layout of its own. BandCards passes the texts
 * through t while it renders, so this module-level table is not tied to the language in use when
 * it was loaded.
 */
type BandSet = {
  title: string;
  icon: IconName;
  series: string;
  /**
   * An empty list turns off coloured dots and legend together: BandOverviewCard tests its length.
   */
  bands: readonly MetricBand[];
  /**
   * The order matters: BandCards hands the pair on as it is, and the first caption is set beside
   * stats.max, the second beside stats.min.
   */
  extremes: readonly [high: string, low: string];
  /**
   * The unit before the reader's choice is applied: DayCards sends it through units.unit along
   * with the metric, and BandCards sends the result through uu.
   */
  unit: string;
  analysis: string;
};

/** The metrics whose page shows one curve with its extremes. */
const BAND_SETS: Readonly<Record<string, BandSet | undefined>> = {
  anxiety: {
    title: zh('焦虑分布趋势分析'),
    icon: 'sad',
    series: zh('焦虑'),
    bands: LEVEL_BANDS,
    extremes: zh(['最高焦虑', '最低焦虑']),
    unit: '',
    analysis: zh('焦虑分析'),
  },
  depression: {
    title: zh('抑郁分布趋势分析'),
    icon: 'cloudy',
    series: zh('抑郁'),
    bands: LEVEL_BANDS,
    extremes: zh(['最高抑郁', '最低抑郁']),
    unit: '',
    analysis: zh('抑郁分析'),
  },
  heartRate: {
    title: zh('心率分布趋势分析'),
    icon: 'heart',
    series: zh('心率'),
    bands: [],
    extremes: zh(['最高心率', '最低心率']),
    unit: '/min',
    analysis: zh('心率分析'),
  },
  pulse: {
    title: zh('脉搏分布趋势分析'),
    icon: 'pulse',
    series: zh('脉搏'),
    bands: [],
    extremes: zh(['最高脉搏', '最低脉搏']),
    unit: '/min',
    analysis: zh('脉搏分析'),
  },
  breath: {
    title: zh('呼吸分布趋势分析'),
    icon: 'leaf',
    series: zh('呼吸频率'),
    bands: [],
    extremes: zh(['最高呼吸', '最低呼吸']),
    unit: '/min',
    analysis: zh('呼吸分析'),
  },
  bloodSugar: {
    title: zh('血糖分布趋势分析'),
    icon: 'cube',
    series: zh('血糖'),
    bands: [],
    extremes: zh(['最高血糖', '最低血糖']),
    unit: 'mmol/L',
    analysis: zh('血糖分析'),
  },
  bloodLipid: {
    title: zh('血脂分布趋势分析'),
    icon: 'nutrition',
    series: zh('总胆固醇'),
    bands: [],
    extremes: zh(['最高血脂', '最低血脂']),
    unit: 'mmol/L',
    analysis: zh('血脂分析'),
  },
  fatigue: {
    title: zh('疲劳分布趋势分析'),
    icon: 'cafe',
    series: zh('疲劳度'),
    bands: FATIGUE_BANDS,
    extremes: zh(['最高疲劳', '最低疲劳']),
    unit: '',
    analysis: zh('疲劳分析'),
  },
};

/** Up to where a temperature is usual, raised, and a fever. */
const TEMPERATURE_LEGENDS: Record<TempUnit, readonly [string, string, string]> = {
  C: ['≤37.2°C', '37.3-38.0°C', '≥38.0°C'],
  F: ['≤98.9°F', '99.1-100.4°F', '≥100.4°F'],
};
/**
 * TemperatureCards joins these to TEMPERATURE_LEGENDS by index, so both must keep the same order
 * and length. Index 1, for example, pairs the tangerine dot with '37.3-38.0°C' in Celsius.
 */
const TEMPERATURE_COLORS = [
  { key: 'low', color: PAINT.sky },
  { key: 'mid', color: PAINT.tangerine },
  { key: 'high', color: PAINT.vermilion },
];

type DayCardsProps = {
  metric: string;
  /**
   * On a longer range its values are drawn as they come, so it must already be in the reader's
   * units. The stats alone are converted here.
   */
  card: MetricCard;
  /** The same in the units of the archive, by which a day is judged. */
  measured: MetricCard;
  /**
   * With 'day' the curve is taken from the stats; any other range takes it from the card's trends.
   */
  range: MetricRange;
  day: string;
  nowIndex?: number;
};

/** What the phone makes of a metric's day. The curve follows the range, all else is about the day. */
export function DayCards(props: DayCardsProps) {
  // Every hook runs before the first early return below. Moving one beneath a branch would change
  // the order of hooks when the metric changes, which React does not allow.
  const { metric, card, measured, range, day, nowIndex } = props;
  const { t } = useSettings();
  const units = useReadersUnits();
  const [tempUnit] = useTempUnit();
  // A range without a trend of its own falls back to card.trend. The values of a longer range use
  // the same fallback further down, so that labels and points come from the same trend; change
  // both together.
  const { labels, extremes } = card.trends?.[range] ?? card.trend;
  // The day note is left out for 'day', when curve and figures cover the same day. A card without
  // trendStats gives an empty foot note, which FootNote does not draw.
  const frame: OverviewFrame = {
    labels,
    extremes,
    scale: scaleOf(card),
    nowIndex,
    footNote: card.trendStats && t(card.trendStats),
    dayNote: range === 'day' ? undefined : tpl(t, '以下为{day}的数值', { day: measureDayLabel(day, t) }),
  };
  // Emotion needs no stats and leaves before they are reckoned. The check for emotionDetail is
  // also what the non-null assertion in EmotionCards relies on.
  if (metric === 'emotion') return card.emotionDetail && <EmotionCards {...props} />;
  if (metric === 'bloodPressure') return <BloodPressureCards card={card} range={range} frame={frame} />;

  // Judge first, convert after: in the other order, figures in the reader's units would be held
  // against limits meant for the units of the archive.
  const reckoned = dayStatsOf(metric, measured, { t, tempUnit });
  if (!reckoned) return null;
  const stats = statsAsRead(reckoned, metric, units);
  // For 'day' these come from the converted stats but the labels from the card, so the two lists
  // have to agree position by position.
  const values = range === 'day' ? stats.values : (card.trends?.[range] ?? card.trend).values;
  if (metric === 'temperature') return <TemperatureCards {...{ stats, values, frame }} />;
  if (metric === 'stress') return <StressCards {...{ stats, values, frame }} />;
  if (metric === 'bloodOxygen') return <OxygenCards {...{ stats, values, frame }} />;
  // A metric missing from the table gives undefined here, and the component then returns that
  // instead of cards.
  const set = BAND_SETS[metric];
  return set && <BandCards unit={units.unit(set.unit, metric)} {...{ set, card, stats, values, frame }} />;
}

/**
 * A null in the values holds the place of a position without a reading, which keeps the list in
 * step with frame.labels.
 */
type SetProps = { stats: MetricDayStats; values: readonly (number | null)[]; frame: OverviewFrame };

type BandCardsProps = SetProps & { set: BandSet; unit: string; card: MetricCard };

/**
 * Serves every entry of BAND_SETS with one layout. The apnea card depends on the data in the card
 * and not on the metric's name.
 */
function BandCards({ set, unit, card, stats, values, frame }: BandCardsProps) {
  const { t } = useSettings();
  const { uu } = useUnits();
  return (
    <>
      <BandOverviewCard
        {...frame}
        title={t(set.title)}
        icon={set.icon}
        seriesName={t(set.series)}
        buckets={set.bands}
        values={values}
        stats={stats}
        extremesLabel={[t(set.extremes[0]), t(set.extremes[1])]}
        extremesUnit={uu(unit)}
      />
      {card.apnea && <ApneaMonitorCard apnea={card.apnea} />}
      <StressAnalysisCard text={stats.text} title={t(set.analysis)} />
    </>
  );
}

/**
 * The share of each band is shown only when the stats carry buckets. The analysis gets no title
 * and so takes the stress title that StressAnalysisCard has as its default.
 */
function StressCards({ stats, values, frame }: SetProps) {
  const { t } = useSettings();
  return (
    <>
      <StressOverviewCard
        {...frame}
        title={t('压力分布趋势分析')}
        icon="body"
        stats={stats}
        values={values}
      />
      <ExtremesCard icon="body" stats={stats} />
      {stats.buckets && <StressDistributionCard buckets={stats.buckets} />}
      <StressAnalysisCard text={stats.text} />
    </>
  );
}

/**
 * There is one legend entry because the curve has one colour. No avgText is passed, so the
 * overview prints the mean as it stands in the stats.
 */
function OxygenCards({ stats, values, frame }: SetProps) {
  const { t } = useSettings();
  return (
    <>
      <ValueOverviewCard
        {...frame}
        title={t('血氧分布趋势分析')}
        icon="water"
        avg={stats.avg}
        unitLabel="%"
        seriesName={t('血氧')}
        values={values}
        legends={[{ key: 'spo2', color: PAINT.coral, label: t('血氧') }]}
      />
      <ExtremesCard icon="water" unit="%" stats={stats} />
      <StressAnalysisCard text={stats.text} title={t('血氧分析')} />
    </>
  );
}

/**
 * The mean is given as text with one decimal, so that 37 reads '37.0'. Unit label, legend texts
 * and the chosen button all follow the one tempUnit, and the setter from the same hook goes to
 * TempUnitCard.
 */
function TemperatureCards({ stats, values, frame }: SetProps) {
  const { t } = useSettings();
  const [tempUnit, chooseUnit] = useTempUnit();
  const unit = `°${tempUnit}`;
  return (
    <>
      <ValueOverviewCard
        {...frame}
        title={t('体温分布趋势分析')}
        icon="thermometer"
        avg={stats.avg}
        avgText={stats.avg.toFixed(1)}
        unitLabel={unit}
        seriesName={t('体温')}
        values={values}
        legends={TEMPERATURE_COLORS.map((band, index) => ({
          ...band,
          label: TEMPERATURE_LEGENDS[tempUnit][index],
        }))}
      />
      <ExtremesCard icon="thermometer" unit={unit} stats={stats} />
      <TempUnitCard unit={tempUnit} onChange={chooseUnit} />
      <StressAnalysisCard text={stats.text} title={t('体温分析')} />
    </>
  );
}

/**
 * EmotionPercentCard compares nowIndex with hours of the day, so it is handed on for the 'day'
 * range alone. On other ranges it is undefined and no hour is treated as still to come.
 */
function EmotionCards({ card, range, nowIndex }: DayCardsProps) {
  const detail = card.emotionDetail!;
  return (
    <>
      <EmotionPercentCard detail={detail} nowIndex={range === 'day' ? nowIndex : undefined} />
      <EmotionAnalysisCard detail={detail} />
      <EmotionValenceCard detail={detail} />
    </>
  );
}

function BloodPressureCards({
  card,
  range,
  frame,
}: Pick<DayCardsProps, 'card' | 'range'> & { frame: OverviewFrame }) {
  const { t } = useSettings();
  // Two curves do not fit the single series of the other groups, so the stats are made here from
  // the card itself. Null means there is nothing to show, not even an empty chart.
  const stats = bloodPressureStats(card, t);
  if (!stats) return null;
  const pair = card.multiSeries?.[range];
  // The first series is taken as systolic and the second as diastolic, purely by position. For
  // 'day', or when the range has no pair, both stay undefined and the spread below keeps the day's
  // own curves; the highest and lowest figures are the day's in either case.
  const [sys, dia] = range === 'day' ? [] : (pair ?? []);
  return (
    <>
      <BpOverviewCard
        {...frame}
        pair={pair}
        stats={{ ...stats, sys: sys?.values ?? stats.sys, dia: dia?.values ?? stats.dia }}
      />
      <StressAnalysisCard text={stats.text} title={t('血压分析')} />
    </>
  );
}
