import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

type TypeBottomBarProps = {
  code: string;
  onCard: () => void;
  /** Of the bar, its upper edge and its first button. */
  colors?: { bar: string; edge: string; accent: string };
};

const NIGHT = { bar: PAINT.midnight, edge: hexToRgba(WHITE, 0.1) };

/** Over the end of a type's page: its card, whom it suits, and what does it good. */
export function TypeBottomBar({ code, onCard, colors }: TypeBottomBarProps) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const { bar, edge, accent } = colors ?? { ...NIGHT, accent: palette.primary };
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: bar, borderTopColor: edge, paddingBottom: 10 + bottom }]}>
      <View style={styles.row}>
        <BarButton icon="card-outline" label={t('命息卡')} accent={accent} onPress={onCard} />
        <BarButton
          icon="people-outline"
          label={t('查看配对')}
          onPress={router.to('/social-pairing', { temperamentCode: code })}
        />
        <BarButton icon="leaf-outline" label={t('去养生')} onPress={router.to('/cultivation')} />
      </View>
    </View>
  );
}

type BarButtonProps = { icon: IconName; label: string; accent?: string; onPress: () => void };

function BarButton({ icon, label, accent, onPress }: BarButtonProps) {
  const { palette } = useSettings();
  const color = accent ? WHITE : palette.text;
  return (
    <Touch onPress={onPress} style={[styles.button, { backgroundColor: accent ?? palette.primaryLight }]}>
      <Icon name={icon} size={18} color={color} />
      <Text size="detail" weight="600" style={[styles.label, { color }]}>
        {label}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  row: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', flexDirection: 'row', gap: 10 },
  button: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
    padding: 4,
    borderRadius: 18,
  },
  label: { textAlign: 'center' },
});
