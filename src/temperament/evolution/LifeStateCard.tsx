import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { TREASURE_FILLS } from '@/home/life/lifeOverview';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { EvolutionProfile, LifeSnapshot } from './evolutionProfile';

const STEADY = { icon: 'remove', color: PAINT.fog, label: zh('整体平稳') } as const;
const TRENDS: Record<string, { icon: IconName; color: string; label: string } | undefined> = {
  up: { icon: 'trending-up', color: PAINT.meadow, label: zh('近期回升') },
  down: { icon: 'trending-down', color: PAINT.flamingo, label: zh('近期下滑') },
};

type LifeStateCardProps = { insight: NonNullable<EvolutionProfile['lifeInsight']>; latest: LifeSnapshot };

/** How the user was when last seen, and under which sky. */
export function LifeStateCard({ insight, latest }: LifeStateCardProps) {
  const { t } = useSettings();
  const { trend = '', count, avgIndex, coPatterns = [] } = insight;
  const { icon, color, label } = entryIn(TRENDS, trend) ?? STEADY;
  const { jieqi, weatherKey, moonPhase } = latest;
  return (
    <Plaque title={t('生命状态感知')} icon="pulse-outline">
      <Text size="note" tone="sub">
        {t('天地人三才 · 感应演化')}
      </Text>
      <View style={styles.state}>
        <View style={styles.index}>
          <Text size="figure" weight="800" tone="primaryDeep">
            {latest.lifeIndex}
          </Text>
          <Text size="note" tone="sub">
            {t('生命指数')}
          </Text>
          <View style={styles.trend}>
            <Icon name={icon} size={15} color={color} />
            <Text size="detail" weight="600" color={color}>
              {t(label)}
            </Text>
          </View>
        </View>
        <View style={styles.bars}>
          <JqsMiniBar label={t('精')} value={latest.jing} color={TREASURE_FILLS.jing} />
          <JqsMiniBar label={t('气')} value={latest.qi} color={TREASURE_FILLS.qi} />
          <JqsMiniBar label={t('神')} value={latest.shen} color={TREASURE_FILLS.shen} />
        </View>
      </View>
      <View style={styles.tags}>
        <SkyTag icon="planet-outline" text={jieqi} />
        <SkyTag icon="partly-sunny-outline" text={weatherKey} />
        <SkyTag icon="moon-outline" text={moonPhase} />
      </View>
      <Text size="detail" tone="sub">
        {tpl(t, '已记录 {n} 次状态快照 · 平均指数 {avg}', { n: count, avg: Math.round(avgIndex) })}
      </Text>
      {coPatterns.map((pattern) => (
        <Text key={pattern} size="body">
          {pattern}
        </Text>
      ))}
    </Plaque>
  );
}

const LEAST_PERCENT = 6;

/** One of the three treasures, as a column that fills. */
export function JqsMiniBar({ label, value, color }: { label: string; value?: number; color: string }) {
  const { palette } = useSettings();
  const height = Math.max(LEAST_PERCENT, Math.min(100, value ?? 0));
  return (
    <View style={styles.bar}>
      <View style={[styles.track, { backgroundColor: palette.border }]}>
        <View style={[styles.fill, { height: `${height}%`, backgroundColor: color }]} />
      </View>
      <Text size="detail" weight="700">
        {value ?? '-'}
      </Text>
      <Text size="note" tone="sub">
        {label}
      </Text>
    </View>
  );
}

function SkyTag({ icon, text }: { icon: IconName; text?: string }) {
  const { palette } = useSettings();
  if (!text) return null;
  return (
    <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
      <Icon name={icon} size={13} tone="primaryDeep" />
      <Text size="detail">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  index: { flex: 1, alignItems: 'center' },
  trend: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 },
  bars: { flex: 1, flexDirection: 'row', justifyContent: 'space-around' },
  bar: { alignItems: 'center', gap: 2 },
  track: { width: 10, height: 74, borderRadius: 5, overflow: 'hidden', justifyContent: 'flex-end' },
  fill: { width: 10, borderRadius: 5 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
  },
});
