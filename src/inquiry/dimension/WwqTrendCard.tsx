import { StyleSheet, View } from 'react-native';

import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { SCORES, isReading, type ArchiveRange } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { bracketed } from '@/i18n/joined';
import { zh } from '@/i18n/zh';

import { FindingCard } from '../findings/FindingCard';
import { FindingTag } from '../findings/FindingTags';
import { useLocalizedText } from './localizedText';
import { changeText, figureText } from './trendTexts';
import type { WwqDimensionCard, WwqTrendAnalysis } from './wwqCard';

const TREND_RANGE_LABELS: Record<ArchiveRange, string> = zh({
  day: '日 · 逐小时',
  week: '周 · 7天',
  month: '月 · 近30天',
  year: '年 · 12个月',
});

type WwqTrendCardProps = { card: WwqDimensionCard; stats: string; range: ArchiveRange; date: string };

/** How a dimension went over a period, and how that compares with the one before. */
export function WwqTrendCard({ card, stats, range, date }: WwqTrendCardProps) {
  const { palette, t } = useSettings();
  const { labels = [], values = [] } = card.trends?.[range] ?? card.trend ?? {};
  const analysis = card.trendAnalysis?.[range];
  return (
    <FindingCard
      icon="trending-up-outline"
      title={bracketed(t, t('数据趋势分析'), t(TREND_RANGE_LABELS[range]))}
    >
      <ArchiveLineChart
        interactive
        labels={labels}
        series={[{ name: card.title, color: palette.primary, values, reach: SCORES }]}
        height={150}
        // Its latest reading is what a long chart begins with.
        nowIndex={values.findLastIndex(isReading)}
        anchorDate={date}
        trendRange={range}
      />
      <Text size="detail" tone="sub">
        {stats}
      </Text>
      {analysis && <TrendAnalysis analysis={analysis} />}
    </FindingCard>
  );
}

const DOWNWARD = PAINT.cinnabar;

function TrendAnalysis({ analysis }: { analysis: WwqTrendAnalysis }) {
  const { palette } = useSettings();
  const { t, say } = useLocalizedText();
  const { metricLabel, current, previous, delta, filled, totalBuckets, narrative } = analysis;
  const color = { up: palette.safe, flat: palette.sub, none: palette.sub, down: DOWNWARD }[delta.direction];
  const direction = {
    up: `↑ ${t('上行')}`,
    down: `↓ ${t('下行')}`,
    flat: t('基本平稳'),
    none: '—',
  }[delta.direction];
  return (
    <View style={styles.analysis}>
      <View style={styles.head}>
        <FindingTag text={say(metricLabel)} />
        <Text size="note" tone="sub">{`${current.from} ~ ${current.to}`}</Text>
      </View>
      <View style={styles.cells}>
        <TaCell label={t('本期均值')} value={figureText(current.avg)} />
        <TaCell label={t('上期均值')} value={previous.count > 0 ? figureText(previous.avg) : t('无记录')} />
        <TaCell label={t('变化')} value={changeText(delta, t)} color={color} />
        <TaCell label={t('趋势判读')} value={direction} color={color} />
        <TaCell label={t('本期最高')} value={figureText(current.max)} />
        <TaCell label={t('本期最低')} value={figureText(current.min)} />
        <TaCell label={t('采集次数')} value={`${current.count} ${t('次')}`} />
        <TaCell label={t('有数据时段')} value={`${filled}/${totalBuckets}`} />
      </View>
      <View style={[styles.narrative, { backgroundColor: palette.primaryLight }]}>
        <Icon name="analytics-outline" size={16} tone="primaryDeep" />
        <Text size="detail" style={styles.fill}>
          {say(narrative)}
        </Text>
      </View>
      <Text size="note" tone="sub">
        {t('上一周期：') +
          bracketed(t, `${previous.from} ~ ${previous.to}`, `${previous.count} ${t('次采集')}`)}
      </Text>
    </View>
  );
}

function TaCell({ label, value, color }: { label: string; value: string; color?: string }) {
  return (
    <View style={styles.cell}>
      <Text size="mark" tone="sub">
        {label}
      </Text>
      <Text size="detail" weight="700" color={color}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  analysis: { gap: 12, marginTop: 4 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '25%', gap: 2, paddingEnd: 6 },
  narrative: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 14 },
  fill: { flex: 1 },
});
