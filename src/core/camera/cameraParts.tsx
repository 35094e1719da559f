import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { PAINT } from '../theme/paints';
import { hexToRgba } from '../theme/skins';
import { WHITE, BRAND } from '../theme/tokens';
import type { CameraState } from './useCamera';

/** The colours of what lies on a picture. */
export const ON_PICTURE = { text: WHITE, sub: hexToRgba(WHITE, 0.75) };

type GlassButtonProps = {
  icon: IconName;
  label: string;
  /** The label is also to be seen. */
  isNamed?: boolean;
  isOn?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** A round button on the picture. */
export function GlassButton({ icon, label, isNamed, isOn, disabled, onPress }: GlassButtonProps) {
  return (
    <Touch aria-label={label} aria-pressed={isOn} disabled={disabled} onPress={onPress} style={styles.button}>
      <View style={[styles.glass, isOn && styles.on]}>
        <Icon name={icon} size={22} color={isOn ? PAINT.dusk : WHITE} />
      </View>
      {isNamed && <Text size="note">{label}</Text>}
    </Touch>
  );
}

export function FlashButton({ camera }: { camera: CameraState }) {
  const { t } = useSettings();
  const { hasFlash, facing, toggleFlash } = camera;
  return (
    <GlassButton
      icon={hasFlash ? 'flash' : 'flash-off-outline'}
      label={t('闪光灯')}
      isOn={hasFlash}
      disabled={facing === 'front'}
      onPress={toggleFlash}
    />
  );
}

type ShutterProps = {
  label: string;
  icon?: IconName;
  isBusy?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function Shutter({ label, icon, isBusy = false, disabled = isBusy, onPress }: ShutterProps) {
  return (
    <Touch aria-label={label} aria-busy={isBusy} disabled={disabled} onPress={onPress} style={styles.shutter}>
      <View style={styles.disc}>
        {isBusy ? <ActivityIndicator color={BRAND} /> : icon && <Icon name={icon} size={26} color={BRAND} />}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 56, alignItems: 'center', gap: 6 },
  glass: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(PAINT.midnight, 0.45),
  },
  on: { backgroundColor: WHITE },
  shutter: {
    width: 76,
    height: 76,
    borderRadius: 38,
    borderWidth: 3,
    borderColor: WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 62,
    height: 62,
    borderRadius: 31,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE,
  },
});
