/*
 * Lays out the emotion archive of one day as a column of cards, from the overview down to the
 * source of the data. The range picks only which trend the chart draws; the other cards do not
 * depend on it. The focus, where there is one, links several cards: it has its own box, opens the
 * matching detail card at first and marks a row in the overcome card. Optional parts of the
 * archive are tested first, so their cards vanish rather than stand empty.
 */
import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { DotLines } from '@/archive/look/cardParts';
import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { SCORES, type ArchiveRange } from '@/core/chart/chartSeries';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Further } from '@/core/screen/frame/Further';
import { useToday } from '@/core/screen/presence/useClock';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { bracketed } from '@/i18n/joined';

import { pointsUnit } from '../pointsUnit';
import { TREND_RANGE_LABELS } from '../trendRangeLabels';
import { EmotionBarRow } from './EmotionBarRow';
import { EmotionDetailCard } from './EmotionDetailCard';
import { EmotionOverview } from './EmotionOverview';
import type { EmotionArchive } from './emotionRecords';
import { EMOTION_STATUSES } from './emotionStatus';
import { OvercomeCard } from './OvercomeCard';
import { OldSaying } from './OldSaying';

/**
 * The anchor is the chosen day. It comes apart from the archive, which may still be that of
 * another day while the new one loads.
 */
type EmotionCardsProps = { archive: EmotionArchive; range: ArchiveRange; anchor: Date };

export function EmotionCards({ archive, range, anchor }: EmotionCardsProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  // The default stands in for a missing list, so the length can be tested below without another
  // check.
  const { desc, constitutionImpact = [], items, focus } = archive;
  // Either the whole set of trends or the one for this range may be missing; in both cases the
  // chart card is left out.
  const trend = archive.trends?.[range];
  // The day as text, so that it can be compared with useToday and handed to the detail cards,
  // which pass it on with their request for advice.
  const date = fmtDate(anchor);
  const today = useToday();
  // Only the day chart of today has a present moment. The mark is then the device's hour, such as
  // 14 at 14:30, which presumes one point for each hour from midnight; for other ranges or days no
  // index is passed.
  const isNow = range === 'day' && date === today;
  // Names serve as React keys in both lists of items and are matched against focus.name, so they
  // must be unique and are compared before translation. The winning tip and its reason are printed
  // as one line, so the reason shows only where there is a tip.
  return (
    <>
      {!!desc && (
        <ArchiveCard>
          <Text size="body">{desc}</Text>
        </ArchiveCard>
      )}
      <EmotionOverview overview={archive.overview} classic={archive.classic} />
      {trend && (
        <ArchiveCard>
          <ArchiveSectionTitle
            icon="trending-up-outline"
            title={bracketed(t, t('数据趋势分析'), t(TREND_RANGE_LABELS[range]))}
          />
          <ArchiveLineChart
            interactive
            labels={trend.labels}
            series={[
              {
                name: t('平衡度'),
                color: palette.primary,
                values: trend.values,
                unit: pointsUnit(t),
                reach: SCORES,
              },
            ]}
            nowIndex={isNow ? new Date().getHours() : undefined}
          />
        </ArchiveCard>
      )}
      <Further>
        {constitutionImpact.length > 0 && (
          <ArchiveCard>
            <ArchiveSectionTitle icon="link-outline" title={t('体质气质 · 关联影响')} />
            <View style={styles.rows}>
              <DotLines lines={constitutionImpact} />
            </View>
          </ArchiveCard>
        )}
        <ArchiveCard>
          <ArchiveSectionTitle icon="bar-chart-outline" title={t('五志分布 · 对照理想模型')} />
          <View style={styles.bars}>
            {items.map((item) => (
              <EmotionBarRow key={item.name} item={item} />
            ))}
            <Text size="note" tone="sub">
              {t('竖线为各志理想值刻度：喜宜充沛，怒宜节制，思宜适度，悲恐宜少')}
            </Text>
          </View>
        </ArchiveCard>
        {focus && (
          <View
            style={[
              styles.focus,
              {
                borderColor: palette[EMOTION_STATUSES[focus.status].tone],
                backgroundColor: hexToRgba(palette[EMOTION_STATUSES[focus.status].tone], 0.08),
              },
            ]}
          >
            <View style={styles.line}>
              <Icon name="alert-circle" size={18} tone={EMOTION_STATUSES[focus.status].tone} />
              <Text role="heading" weight="700">
                {t('今日情志关注点')}
              </Text>
            </View>
            <Text size="body">{focus.summary}</Text>
            {!!focus.winTip && (
              <Text size="detail" tone="sub">{`${focus.winTip} —— ${focus.winReason}`}</Text>
            )}
          </View>
        )}
        <Text role="heading" weight="700" style={styles.heading}>
          {t('五志与五脏 · 逐志详解')}
        </Text>
        {items.map((item) => (
          <EmotionDetailCard
            key={item.name}
            item={item}
            defaultOpen={item.name === focus?.name}
            date={date}
          />
        ))}
        <OvercomeCard pairs={archive.overcomeCycle} focus={focus?.name} />
        <ArchiveCard>
          <ArchiveSectionTitle icon="information-circle-outline" title={t('七情与五志')} />
          <View style={styles.rows}>
            <Text size="body">{archive.sevenNote}</Text>
            <OldSaying text={t('「肝藏血，血舍魂，肝气虚则恐，实则怒」——《灵枢·本神》')} />
          </View>
        </ArchiveCard>
        <Button icon="leaf-outline" label={t('去灵境调养情志')} onPress={router.to('/cultivation')} />
        <Text size="note" tone="sub" style={styles.source}>
          {archive.dataSource}
        </Text>
      </Further>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 10 },
  bars: { gap: 16 },
  focus: { gap: 8, padding: 16, borderRadius: 18, borderStartWidth: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { marginTop: 6 },
  source: { textAlign: 'center' },
});
