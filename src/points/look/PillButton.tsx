import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { POINTS_COLORS } from './pointsColors';

type PillButtonProps = {
  label: string;
  onPress: () => void;
  /** A reward that waits is golden. */
  isGold?: boolean;
  isQuiet?: boolean;
  busy?: boolean;
  disabled?: boolean;
  /** What it does, where the label says less. */
  description?: string;
};

/** A small button at the end of a row. */
export function PillButton({
  label,
  onPress,
  isGold,
  isQuiet,
  busy = false,
  disabled,
  description,
}: PillButtonProps) {
  const { palette } = useSettings();
  const ground = isGold ? POINTS_COLORS.gold : isQuiet ? palette.primaryLight : fillOf(palette.primary);
  const ink = isGold ? PAINT.chestnut : isQuiet ? palette.primaryDeep : WHITE;
  return (
    <Touch
      aria-label={description ?? label}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      style={styles.surface}
    >
      <View style={[styles.pill, { backgroundColor: ground }]}>
        <Text
          size="detail"
          weight="600"
          tone="primaryDeep"
          style={[!isQuiet && { color: ink }, busy && styles.hidden]}
        >
          {label}
        </Text>
        {busy && <ActivityIndicator size="small" color={ink} style={StyleSheet.absoluteFill} />}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  surface: { minHeight: 44, justifyContent: 'center' },
  pill: { minWidth: 64, alignItems: 'center', paddingVertical: 6, paddingHorizontal: 14, borderRadius: 16 },
  hidden: { opacity: 0 },
});
