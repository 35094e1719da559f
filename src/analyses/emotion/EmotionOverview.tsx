/*
 * Sums up a day in one card: a ring with the score, the level, index and state beside it, the
 * change since the day before, and two labelled meters. The numbers come ready from the overview;
 * only the direction, its tone and the unsigned amount are worked out here. An old saying closes
 * the card.
 */
import { StyleSheet, View } from 'react-native';

import { ArchiveCard } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { ShareMeter } from '../ShareMeter';
import { PointsRing } from '../PointsRing';
import type { EmotionArchive } from './emotionRecords';
import { OldSaying } from './OldSaying';

type EmotionOverviewProps = Pick<EmotionArchive, 'overview' | 'classic'>;

/** The day in a few numbers. */
export function EmotionOverview({ overview, classic }: EmotionOverviewProps) {
  const { palette, t } = useSettings();
  const { score, level, index, state, trend, balance, stability } = overview;
  // Zero counts as rising, so an unchanged day reads as up 0% with the rising icon and tone.
  const isRising = trend >= 0;
  const tone = isRising ? 'safe' : 'danger';
  // The words already say up or down, so the sign is dropped from the number: a trend of -3 reads
  // as down 3%.
  return (
    <ArchiveCard>
      <View style={styles.content}>
        <View style={styles.head}>
          <PointsRing value={score} color={palette.primary} label={t('平衡度')} />
          <View style={styles.words}>
            <Text size="title" weight="700">
              {level}
            </Text>
            <View style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
              <Text size="detail" weight="600" tone="primaryDeep">
                {`${t('情绪指数')} ${index} · ${t(state)}`}
              </Text>
            </View>
            <View style={styles.line}>
              <Icon name={isRising ? 'trending-up' : 'trending-down'} size={16} tone={tone} />
              <Text size="detail" tone={tone}>
                {tpl(t, isRising ? '较昨日 上升 {n}%' : '较昨日 下降 {n}%', { n: Math.abs(trend) })}
              </Text>
            </View>
          </View>
        </View>
        <MetricBar label={t('情绪分布均衡度')} value={balance} color={palette.primary} />
        <MetricBar label={t('情绪稳定度')} value={stability} color={palette.safe} />
        <OldSaying text={classic} />
      </View>
    </ArchiveCard>
  );
}

/**
 * The same value goes to the number and to the meter. This const stands below the component that
 * uses it, which works because the name is first read at render, after the module has run; it
 * could not be used at the top level above this point.
 */
const MetricBar = ({ label, value, color }: { label: string; value: number; color: string }) => (
  <View>
    <View style={styles.line}>
      <Text size="detail" style={styles.label}>
        {label}
      </Text>
      <Text size="body" weight="700" color={color}>
        {value}
      </Text>
    </View>
    <ShareMeter value={value} color={color} />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  words: { flex: 1, gap: 8, alignItems: 'flex-start' },
  chip: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1 },
});
