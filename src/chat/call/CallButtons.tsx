import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { AT_WHEEL } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';

import { HANG_UP } from './callColors';

type CallButtonProps = {
  icon: IconName;
  label: string;
  /** What only does something is neither on nor off. */
  isOn?: boolean;
  isBusy?: boolean;
  /** What the button has cut off. */
  isCut?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function CallButton({ icon, label, isOn, isBusy, isCut, disabled, onPress }: CallButtonProps) {
  const { palette } = useSettings();
  const color = isCut ? palette.danger : isOn ? palette.primary : palette.text;
  return (
    <Touch
      aria-label={label}
      aria-pressed={isOn ?? isCut}
      aria-busy={isBusy}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <View
        style={[
          styles.seal,
          {
            backgroundColor: isOn ? palette.primaryLight : palette.card,
            borderColor: isCut || isOn ? color : palette.border,
          },
        ]}
      >
        {isBusy ? (
          <ActivityIndicator size="small" color={color} />
        ) : (
          <Icon name={icon} size={21 * AT_WHEEL} color={color} />
        )}
      </View>
      <Text size={TYPE.note * AT_WHEEL} numberOfLines={1} color={isCut || isOn ? color : palette.sub}>
        {label}
      </Text>
    </Touch>
  );
}

export function HangUpButton({ onPress }: { onPress: () => void }) {
  const { t } = useSettings();
  return (
    <Touch aria-label={t('挂断')} onPress={onPress} style={styles.hangUp}>
      <View style={styles.red}>
        <View style={styles.laidDown}>
          <Icon name="call" size={28 * AT_WHEEL} color={WHITE} />
        </View>
      </View>
      <Text size={TYPE.note * AT_WHEEL} tone="sub">
        {t('挂断')}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', gap: 4 },
  seal: {
    width: 48 * AT_WHEEL,
    height: 48 * AT_WHEEL,
    borderRadius: 24 * AT_WHEEL,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hangUp: { alignSelf: 'center', alignItems: 'center', gap: 4 },
  red: {
    width: 64 * AT_WHEEL,
    height: 64 * AT_WHEEL,
    borderRadius: 32 * AT_WHEEL,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: HANG_UP,
    boxShadow: '0 10px 28px rgba(229, 72, 77, 0.35)',
  },
  laidDown: { transform: [{ rotate: '135deg' }] },
});
