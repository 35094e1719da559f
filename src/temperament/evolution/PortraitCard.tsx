import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';

import { DIMENSION_ICONS, shownDimensions, type EvolutionProfile } from './evolutionProfile';

/** What stands out in the user, by where it belongs. */
export function PortraitCard({ profile }: { profile: EvolutionProfile }) {
  const { t } = useSettings();
  const dimensions = shownDimensions(profile);
  return (
    <Plaque title={t('澄岚眼中的你')} icon="eye-outline">
      <Text size="note" tone="sub">
        {t('随使用持续演化 · 近期权重更高')}
      </Text>
      {dimensions.length === 0 && (
        <Text size="body" tone="sub">
          {t('画像尚未成形。与澄岚对话、完成一次 AI 探询，它便开始懂你。')}
        </Text>
      )}
      {dimensions.map(({ key, label, color, tags }) => (
        <View key={key} style={styles.dimension}>
          <View style={styles.head}>
            <View style={[styles.tile, { backgroundColor: `${color}22` }]}>
              <Icon name={DIMENSION_ICONS[key]} size={15} color={color} />
            </View>
            <Text size="body" weight="700" color={color}>
              {t(label)}
            </Text>
          </View>
          {tags.map(({ tag, score }) => (
            <TagBar key={tag} tag={tag} score={score} color={color} />
          ))}
        </View>
      ))}
    </Plaque>
  );
}

const LEAST_SCORE = 0.06;

/** One trait, with how sure it is. */
export function TagBar({ tag, score, color }: { tag: string; score: number; color: string }) {
  const { palette, fs } = useSettings();
  const percent = Math.round(Math.min(1, Math.max(LEAST_SCORE, score)) * 100);
  return (
    <View style={styles.bar}>
      <Text size="detail" numberOfLines={2} style={styles.tag}>
        {tag}
      </Text>
      <FillBar percent={percent} color={color} track={palette.border} style={styles.track} />
      <Text size="detail" weight="700" color={color} style={[styles.score, { width: fs(28) }]}>
        {percent}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dimension: { gap: 6, marginTop: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tile: { width: 28, height: 28, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, marginStart: 36 },
  tag: { width: '42%' },
  track: { flex: 1 },
  score: { textAlign: 'right' },
});
