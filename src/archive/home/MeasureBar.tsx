import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

type Measurement = { key: string; icon: IconName; tag: string; route: ScreenPath };

const MEASUREMENTS: readonly Measurement[] = zh([
  { key: 'wwq', icon: 'scan-outline', tag: '望闻问切', route: '/camera' },
  { key: 'vitals', icon: 'pulse-outline', tag: '实时体征', route: '/vital-checkup' },
]);

/** Stays at the lower edge while the user looks at their body and mind. */
export function MeasureBar() {
  const { palette, t, isLargeType } = useSettings();
  const router = useSafeRouter();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={[styles.row, { paddingBottom: Math.max(bottom, 10) }]}>
        {MEASUREMENTS.map(({ key, icon, tag, route }) => (
          <Touch key={key} testID={`measure-${key}`} onPress={router.to(route)} style={styles.button}>
            <AccentFill />
            {!isLargeType && <Icon name={icon} size={20} color={WHITE} />}
            <View style={styles.words}>
              <Text size="mark" numberOfLines={2} style={styles.tag}>
                {t(tag)}
              </Text>
              <Text weight="700" numberOfLines={2} style={styles.label}>
                {t('开始测量')}
              </Text>
            </View>
          </Touch>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: StyleSheet.hairlineWidth },
  row: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 12,
    paddingTop: 10,
    paddingHorizontal: 16,
  },
  button: {
    flex: 1,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 26,
    overflow: 'hidden',
  },
  words: { flexShrink: 1 },
  tag: { color: hexToRgba(WHITE, 0.85), lineHeight: undefined },
  label: { color: WHITE, lineHeight: undefined },
});
