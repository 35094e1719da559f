import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { Band } from './cardParts';

const PINK = [PAINT.pink, PAINT.blossom] as const;

const STEPS = zh([
  { title: '拍摄面部', text: '清晰正面照，自然光线下拍摄' },
  { title: '拍摄舌象', text: '伸舌自然，光线充足' },
  { title: '获取分析', text: 'AI将分析你的气色、体质和健康建议' },
]);

export function MirrorIntro() {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <>
      <Band colors={PINK} icon="camera" title="radu" subtitle={t('AI面诊 · 舌诊分析 · 五行气色')} />
      {STEPS.map(({ title, text }, index) => (
        <View key={title} style={styles.step}>
          <View style={styles.number}>
            <Text size="detail" weight="700" style={styles.light}>
              {index + 1}
            </Text>
          </View>
          <View style={styles.words}>
            <Text weight="600">{t(title)}</Text>
            <Text size="detail" tone="sub">
              {t(text)}
            </Text>
          </View>
        </View>
      ))}
      <Touch onPress={router.to('/viroza')} style={styles.start}>
        <LinearGradient colors={PINK} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fill} />
        <Icon name="camera" size={17} color={WHITE} />
        <Text weight="600" style={styles.light}>
          {t('开始面诊')}
        </Text>
      </Touch>
    </>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  number: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PINK[0],
  },
  words: { flex: 1 },
  light: { color: WHITE },
  fill: StyleSheet.absoluteFill,
  start: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 25,
    overflow: 'hidden',
  },
});
