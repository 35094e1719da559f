import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

type ButtonProps = {
  label: string;
  icon?: IconName;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const INK = PAINT.ink;

/** What the panel is for. */
export function SolidBtn({ label, icon, onPress, disabled, style }: ButtonProps) {
  return (
    <Touch onPress={onPress} disabled={disabled} style={[styles.button, styles.solid, style]}>
      {icon && <Icon name={icon} size={17} color={INK} />}
      <ConsoleText weight="700" style={{ color: INK }}>
        {label}
      </ConsoleText>
    </Touch>
  );
}

const TONES = {
  purple: { tone: 'purple', surface: hexToRgba(PAINT.crocus, 0.14), edge: hexToRgba(PAINT.crocus, 0.2) },
  gold: { tone: 'gold', surface: MK.goldSoft, edge: hexToRgba(PAINT.lemon, 0.2) },
  danger: { tone: 'red', surface: MK.redSoft, edge: hexToRgba(PAINT.flamingo, 0.2) },
  mute: { tone: 'sub', surface: hexToRgba(WHITE, 0.06), edge: hexToRgba(PAINT.snow, 0.2) },
} as const;

type GhostBtnProps = ButtonProps & { tone?: keyof typeof TONES };

/** Everything else that can be done. */
export function GhostBtn({ label, icon, onPress, disabled, style, tone = 'purple' }: GhostBtnProps) {
  const { tone: color, surface, edge } = TONES[tone];
  return (
    <Touch
      onPress={onPress}
      disabled={disabled}
      style={[styles.button, styles.ghost, { backgroundColor: surface, borderColor: edge }, style]}
    >
      {icon && <Icon name={icon} size={15} color={MK[color]} />}
      <ConsoleText size="body" weight="600" tone={color}>
        {label}
      </ConsoleText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7 * REACH,
    borderRadius: 999,
  },
  solid: { minHeight: 50 * REACH, paddingHorizontal: 22 * REACH, backgroundColor: MK.purple },
  ghost: { minHeight: 44 * REACH, paddingHorizontal: 16 * REACH, borderWidth: 1 },
});
