import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import type { EvolutionProfile } from './evolutionProfile';

/** How far the assistant has come with the user. */
export function LevelCard({ profile }: { profile: EvolutionProfile }) {
  const { t, palette } = useSettings();
  const { level, levelProgress = 0, signalCount = 0 } = profile;
  return (
    <Plaque edge={`${GOLD_LINE}66`} style={styles.card}>
      <View style={styles.row}>
        <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
          <Icon name="sparkles" size={24} color={GOLD_LINE} />
        </View>
        <View style={styles.words}>
          <View style={styles.name}>
            <Text size="heading" weight="800">
              {`${t('灵识')} · ${t(level?.name || '初识')}`}
            </Text>
            <Text size="detail" weight="700" tone="primaryDeep">
              {`Lv.${level?.level ?? 1}`}
            </Text>
          </View>
          <Text size="detail" tone="sub">
            {t(level?.desc || '澄岚开始感知你的存在')}
          </Text>
        </View>
        <View style={styles.count}>
          <Text size="display" weight="800">
            {signalCount}
          </Text>
          <Text size="note" tone="sub">
            {t('感知信号')}
          </Text>
        </View>
      </View>
      <FillBar percent={levelProgress * 100} track={palette.border} />
      <Text size="detail" tone="sub">
        {nextStep(profile, t)}
      </Text>
    </Plaque>
  );
}

function nextStep({ nextLevel, signalCount = 0 }: EvolutionProfile, t: (text: string) => string): string {
  if (!nextLevel) return t('已达至高境界，澄岚与你心意相通');
  return tpl(t, '再感知 {n} 次信号，进阶「{name}」', {
    n: nextLevel.min - signalCount,
    name: t(nextLevel.name),
  });
}

const styles = StyleSheet.create({
  card: { gap: 14, paddingVertical: 18 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  seal: {
    width: 52,
    height: 52,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  count: { alignItems: 'center' },
});
