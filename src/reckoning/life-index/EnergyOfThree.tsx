import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { TREASURES } from '@/home/life/treasures';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { Meter } from '@/reckoning/look/Meter';

import { TREASURE_COLORS } from './lifeIndexPalette';
import type { LifeIndexReport } from './lifeIndexReport';
import { changesOf, hoursOfNow, TREASURE_NAMES } from './lifeIndexRules';

type DimensionBarProps = { label: string; score: number; color: string; trend: number };

function DimensionBar({ label, score, color, trend }: DimensionBarProps) {
  return (
    <Plaque style={styles.dimension}>
      <View style={styles.row}>
        <Text size="heading" weight="700" color={color} style={styles.grow}>
          {label}
        </Text>
        <Text size="title" weight="700">
          {score}
        </Text>
        {trend !== 0 && (
          <Text size="detail" weight="600" tone={trend > 0 ? 'safe' : 'danger'}>
            {`${trend > 0 ? '↑' : '↓'}${Math.abs(trend)}`}
          </Text>
        )}
      </View>
      <View style={styles.row}>
        <Meter value={score} color={color} />
      </View>
    </Plaque>
  );
}

/** 精, 气 and 神 now, with what changed since the double-hour before. */
export function EnergyOfThree({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const changes = changesOf(report);
  return TREASURES.map((key) => (
    <DimensionBar
      key={key}
      label={t(TREASURE_NAMES[key])}
      score={report[key]}
      color={TREASURE_COLORS[key]}
      trend={changes[key]}
    />
  ));
}

const POWERS = zh({
  tian: {
    label: '天（先天禀赋）',
    name: '天',
    meaning: '先天禀赋对您当前状态起主导作用，体质根基稳定。',
    color: TREASURE_COLORS.jing,
  },
  di: {
    label: '地（时空环境）',
    name: '地',
    meaning: '时辰流注对您当前状态影响显著。',
    color: TREASURE_COLORS.qi,
  },
  ren: {
    label: '人（实时状态）',
    name: '人',
    meaning: '实时行为与状态对您当前指数影响最大，作息运动的调节见效快。',
    color: TREASURE_COLORS.shen,
  },
});
type Power = keyof typeof POWERS;

/** What heaven, earth and the person themselves add to the index. */
export function Contribution({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const { current } = hoursOfNow(report);
  const { top, ...shares } = report.contribution;
  const { name, meaning } = POWERS[top] ?? POWERS.ren;
  return (
    <Plaque>
      {(Object.keys(POWERS) as Power[]).map((key) => (
        <View key={key} style={styles.row}>
          <Text size="detail" style={styles.power}>
            {t(POWERS[key].label)}
          </Text>
          <Meter value={shares[key]} color={POWERS[key].color} />
          <Text
            size="detail"
            weight={key === top ? '700' : '500'}
            tone={key === top ? 'primaryDeep' : 'sub'}
            style={styles.share}
          >
            {`${shares[key]}%${key === top ? ' ★' : ''}`}
          </Text>
        </View>
      ))}
      <Text size="body">
        {[
          tpl(t, '当前"{dim}"维度贡献最高（{pct}%），', {
            dim: t(name),
            pct: Math.max(...Object.values(shares)),
          }),
          t(meaning),
          tpl(t, '{name}{meridian}当令，气血注于{organ}。', {
            name: t(current.name),
            meridian: t(current.meridian),
            organ: t(current.organ),
          }),
        ].join('')}
      </Text>
    </Plaque>
  );
}

const styles = StyleSheet.create({
  dimension: { paddingVertical: 12, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  power: { width: 112 },
  share: { minWidth: 52, textAlign: 'right' },
});
