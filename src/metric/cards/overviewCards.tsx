/*
 * Builds the charts of a day's page together with the figures that belong to them. The caller
 * spreads an OverviewFrame into a card and adds values and stats; the card makes chart series from
 * these, then sets legend, notes and figures below. Means and extremes are printed as given and
 * never worked out from the curve, which may cover a longer period than they do. Only the colours
 * of the dots are derived from the values.
 */
import { StyleSheet, View } from 'react-native';

import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import type { IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { unitSide } from '@/core/screen/text/readingOrder';
import { PAINT } from '@/core/theme/paints';
import { T } from '@/core/theme/tokens';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

import type { MetricSeries } from '../metricCard';
import type { MetricScale } from '../metricPeriods';
import { colorOf, STRESS_BANDS, type MetricBand } from '../statistics/bands';
import type { BpDayStats } from '../statistics/bloodPressureStats';
import { MetricFigures } from './MetricFigures';
import { FootNote, Legend, MetricPanel } from './MetricPanel';

/**
 * One entry for each label; null keeps the place of a position without a reading.
 */
type Values = readonly (number | null)[];

/** What all charts of a page share. */
export type OverviewFrame = {
  /**
   * Positions on the axis. Values, nowIndex and dot colours all refer to these by index.
   */
  labels: readonly string[];
  /** The position of the present moment. */
  nowIndex?: number;
  /**
   * Spread into the series of the single-curve cards. BpOverviewCard does not use it.
   */
  scale: MetricScale;
  /** Of the curve, where its values are not all that was read. */
  extremes?: readonly [most: number, least: number];
  /**
   * Both notes arrive translated, and an undefined one leaves no gap, since FootNote then draws
   * nothing.
   */
  footNote?: string;
  /** Says that the figures below a longer curve are those of one day. */
  dayNote?: string;
};

/** A day of readings in a band each. */
const bandColors = (values: Values, bands: readonly MetricBand[]): string[] =>
  values.map((value) => colorOf(value ?? 0, bands));

/**
 * Takes t as an argument because it is a plain function that calls no hook. Names are translated
 * here since Legend prints its labels unchanged.
 */
const legendOf = (bands: readonly MetricBand[], t: (text: string) => string) =>
  bands.map(({ key, color, name }) => ({ key, color, label: t(name) }));

type ExtremesCardProps = {
  icon: IconName;
  unit?: string;
  /**
   * Just the three numbers are asked for, so the full stats of a day fit without being reshaped.
   */
  stats: { min: number; max: number; avg: number };
};

/**
 * The lowest value comes first here, while BandOverviewCard begins with the highest. The one unit
 * given goes to both figures and to the mean.
 */
export function ExtremesCard({ icon, unit, stats }: ExtremesCardProps) {
  const { t } = useSettings();
  return (
    <MetricPanel>
      <MetricFigures
        size="display"
        figures={[
          { caption: t('最小值'), value: stats.min, unit, icons: [icon, 'arrow-down'] },
          { caption: t('最大值'), value: stats.max, unit, icons: [icon, 'arrow-up'] },
        ]}
      />
      <MeanRow value={`${stats.avg}`} unit={unit} />
    </MetricPanel>
  );
}

/**
 * Without a unit the value stands alone, with no space after it. StressOverviewCard relies on
 * this: its value already holds the translated word for points.
 */
function MeanRow({ value, unit }: { value: string; unit?: string }) {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.mean, { borderColor: palette.border }]}>
      <Text size="detail" tone="sub">
        {t('全天平均值')}
      </Text>
      <Text weight="700" tone="primaryDeep">
        {unit ? `${value} ${unit}` : value}
      </Text>
    </View>
  );
}

type BandOverviewCardProps = OverviewFrame & {
  title: string;
  icon: IconName;
  seriesName: string;
  /** What the dots are coloured by; may be empty. */
  buckets: readonly MetricBand[];
  values: Values;
  /**
   * The extremes of the day, which on a longer range need not match the highest and lowest points
   * of the curve above them.
   */
  stats: { min: number; max: number };
  /** Of the highest value, then of the lowest. */
  extremesLabel: readonly [string, string];
  extremesUnit?: string;
};

/**
 * The day note stands between the curve and the figures, because it speaks of what follows it. The
 * foot note closes the card.
 */
export function BandOverviewCard(props: BandOverviewCardProps) {
  const { title, icon, seriesName, buckets, labels, values, stats, extremesLabel, extremesUnit } = props;
  const { t } = useSettings();
  // This one test governs dot colours, dots and legend, so coloured dots do not appear without
  // their key. When there are no bands, showDots is undefined and not false, which leaves the
  // choice to the chart, and pointColors is left out of the series altogether.
  const isBanded = buckets.length > 0;
  return (
    <MetricPanel icon={icon} title={title}>
      <ArchiveLineChart
        hasOwnFigures
        labels={labels}
        series={[
          {
            name: seriesName,
            color: T.gold,
            values,
            extremes: props.extremes,
            ...props.scale,
            ...(isBanded && { pointColors: bandColors(values, buckets) }),
          },
        ]}
        showDots={isBanded || undefined}
        nowIndex={props.nowIndex}
      />
      {isBanded && <Legend entries={legendOf(buckets, t)} />}
      <FootNote text={props.dayNote} />
      <MetricFigures
        figures={[
          { caption: extremesLabel[0], value: stats.max, unit: extremesUnit },
          { caption: extremesLabel[1], value: stats.min, unit: extremesUnit },
        ]}
      />
      <FootNote text={props.footNote} />
    </MetricPanel>
  );
}

type ValueOverviewCardProps = OverviewFrame & {
  title?: string;
  icon?: IconName;
  avg: number;
  /**
   * For a mean that needs a fixed form, such as '37.0', which the number 37 would lose. Without it
   * the number is printed as it is.
   */
  avgText?: string;
  unitLabel: string;
  seriesName: string;
  values: Values;
  /**
   * Labels must come translated, for they go to Legend untouched.
   */
  legends: readonly { key: string; color: string; label: string }[];
};

/**
 * The mean appears twice, large at the head and again in the row below the chart. Both read
 * avgText, so they cannot differ in rounding; avg itself serves only as its default.
 */
export function ValueOverviewCard(props: ValueOverviewCardProps) {
  const { title, icon = 'pulse', avg, avgText = String(avg), unitLabel, seriesName } = props;
  const { t } = useSettings();
  return (
    <MetricPanel icon={icon} title={title}>
      <View style={styles.head}>
        <Text size="note" tone="sub">
          {t('平均值')}
        </Text>
        <View style={[styles.big, unitSide(unitLabel ?? '')]}>
          <Text size="display" weight="700">
            {avgText}
          </Text>
          <Text tone="sub">{unitLabel}</Text>
        </View>
        <Text size="note" tone="sub">
          {inReadersClock('00:00 - 23:59')}
        </Text>
      </View>
      <ArchiveLineChart
        hasOwnFigures
        labels={props.labels}
        series={[
          {
            ...props.scale,
            name: seriesName,
            color: T.gold,
            values: props.values,
            extremes: props.extremes,
          },
        ]}
        nowIndex={props.nowIndex}
      />
      <Legend entries={props.legends} />
      <MeanRow value={avgText} unit={unitLabel} />
      <FootNote text={props.dayNote} />
      <FootNote text={props.footNote} />
    </MetricPanel>
  );
}

type StressOverviewCardProps = OverviewFrame & {
  title?: string;
  icon?: IconName;
  /**
   * The mean is all this card shows as a figure; ExtremesCard gives the lowest and highest beside
   * it on the page.
   */
  stats: { avg: number };
  values: Values;
};

/**
 * Dots and legend both come from STRESS_BANDS, so they agree without a list from the caller. For
 * colouring, a null counts as 0: each position gets a colour, and pointColors keeps the same
 * length as the values.
 */
export function StressOverviewCard(props: StressOverviewCardProps) {
  const { title, icon = 'body', stats, labels, values, extremes, scale, nowIndex, footNote, dayNote } = props;
  const { t } = useSettings();
  return (
    <MetricPanel icon={icon} title={title}>
      <View style={styles.head}>
        <Text size="display" weight="700">
          {stats.avg}
        </Text>
        <Text size="note" tone="sub">
          {t('平均压力')}
        </Text>
      </View>
      <ArchiveLineChart
        hasOwnFigures
        labels={labels}
        series={[
          {
            ...scale,
            name: t('压力'),
            color: T.gold,
            values,
            extremes,
            pointColors: bandColors(values, STRESS_BANDS),
          },
        ]}
        showDots
        nowIndex={nowIndex}
      />
      <Legend entries={legendOf(STRESS_BANDS, t)} />
      <MeanRow value={tpl(t, '{n} 分', { n: stats.avg })} />
      <FootNote text={dayNote} />
      <FootNote text={footNote} />
    </MetricPanel>
  );
}

type BpOverviewCardProps = OverviewFrame & {
  /**
   * The text is left out because the page shows it in a separate analysis card.
   */
  stats: Omit<BpDayStats, 'text'>;
  /** As the service has both curves. */
  pair?: readonly MetricSeries[];
};

/**
 * The four extremes are joined as text, upper value first: 128 and 84 become '128/84'. They come
 * from the stats even when the curves cover a longer range.
 */
export function BpOverviewCard({ labels, stats, pair, nowIndex, footNote, dayNote }: BpOverviewCardProps) {
  const { t } = useSettings();
  const { u } = useUnits();
  // The curves are read from the stats, where the caller has already put those of a longer range.
  // The pair adds only the extremes, by position: first systolic, then diastolic. Without a pair
  // they are undefined and the curves are still drawn.
  const lines = [
    { key: 'sys', name: t('收缩压'), color: PAINT.coral, values: stats.sys, extremes: pair?.[0]?.extremes },
    { key: 'dia', name: t('舒张压'), color: PAINT.blue, values: stats.dia, extremes: pair?.[1]?.extremes },
  ];
  // Only the label passes through u; the numbers are printed as they arrive.
  const unit = u('mmHg');
  return (
    <MetricPanel icon="fitness" title={t('血压分布趋势分析')}>
      <ArchiveLineChart hasOwnFigures labels={labels} series={lines} nowIndex={nowIndex} />
      <Legend entries={lines.map(({ key, name, color }) => ({ key, color, label: name }))} />
      <FootNote text={dayNote} />
      <MetricFigures
        figures={[
          { caption: t('最高血压'), value: `${stats.maxSys}/${stats.maxDia}`, unit },
          { caption: t('最低血压'), value: `${stats.minSys}/${stats.minDia}`, unit },
        ]}
      />
      <FootNote text={footNote} />
    </MetricPanel>
  );
}

/**
 * Aligning on the baseline sets the small unit at the foot of the large figure instead of at its
 * middle.
 */
const styles = StyleSheet.create({
  mean: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  head: { alignItems: 'center' },
  big: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
});
