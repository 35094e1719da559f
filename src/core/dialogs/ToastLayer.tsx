import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import type { Palette } from '@/core/theme/palettes';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { tg } from '@/i18n/translate';

import type { ToastKind } from './toast';

/**
 * Where toasts appear: above the screens, and once more inside each overlay. They come from the top, as what must be
 * reached at once stands below; a page whose top must be read has a layer of its own that shows them at its `bottom`.
 */
export function ToastLayer({ position = 'top' }: { position?: 'top' | 'bottom' }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Toast
      config={LOOKS}
      position={position}
      topOffset={top + 12}
      bottomOffset={bottom + 12}
      animationConfig={MOTION}
    />
  );
}

const MOTION = { type: 'timing', duration: 260 } as const;

const KINDS: Record<ToastKind, { icon: IconName; tone: keyof Palette }> = {
  info: { icon: 'information', tone: 'primary' },
  success: { icon: 'checkmark', tone: 'safe' },
  error: { icon: 'alert', tone: 'danger' },
};

const LOOKS: ToastConfig = Object.fromEntries(
  Object.entries(KINDS).map(([kind, look]) => [
    kind,
    (words: ToastConfigParams<unknown>) => <ToastCard {...look} title={words.text1} text={words.text2} />,
  ]),
);

type ToastCardProps = { icon: IconName; tone: keyof Palette; title?: string; text?: string };

function ToastCard({ icon, tone, title, text }: ToastCardProps) {
  const { palette } = useSettings();
  useAnnounced([title, text].filter(Boolean).join(tg('，')));
  return (
    <View accessible style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={[styles.seal, { backgroundColor: hexToRgba(palette[tone], 0.14) }]}>
        <Icon name={icon} size={18} tone={tone} />
      </View>
      <View style={styles.words}>
        <Text weight="600">{title}</Text>
        {!!text && (
          <Text size="detail" tone="sub">
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '92%',
    maxWidth: 440 * REACH,
    minHeight: 56,
    paddingVertical: 10,
    paddingStart: 12,
    paddingEnd: 18,
    borderRadius: 22,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 10px 34px rgba(30, 16, 80, 0.18)',
    // The way back lies below it.
    pointerEvents: 'none',
  },
  seal: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
