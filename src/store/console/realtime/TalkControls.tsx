import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

type TalkControlsProps = {
  isMuted: boolean;
  onMute: () => void;
  isCameraOn: boolean;
  /** Absent without a camera. */
  onCamera?: () => void;
  onHangUp: () => void;
};

export function TalkControls({ isMuted, onMute, isCameraOn, onCamera, onHangUp }: TalkControlsProps) {
  const { t } = useSettings();
  /** The record of the conversation may take a moment. */
  const [isHungUp, setIsHungUp] = useState(false);
  const hangUp = () => {
    setIsHungUp(true);
    onHangUp();
  };
  return (
    <View style={styles.row}>
      <Control
        icon={isMuted ? 'mic-off' : 'mic-outline'}
        label={t(isMuted ? '已静音' : '静音')}
        isOff={isMuted}
        onPress={onMute}
      />
      <Touch
        aria-label={t('挂断')}
        onPress={hangUp}
        disabled={isHungUp}
        style={[styles.round, styles.hangUp]}
      >
        <View style={styles.laidDown}>
          <Icon name="call" size={30} color={MK.white} />
        </View>
      </Touch>
      <Control
        icon={isCameraOn ? 'videocam-outline' : 'videocam-off'}
        label={t(isCameraOn ? '画面开' : '画面关')}
        isOff={!isCameraOn}
        onPress={onCamera}
      />
    </View>
  );
}

type ControlProps = { icon: IconName; label: string; isOff: boolean; onPress?: () => void };

const Control = ({ icon, label, isOff, onPress }: ControlProps) => (
  <Touch aria-label={label} aria-pressed={isOff} onPress={onPress} disabled={!onPress} style={styles.control}>
    <View style={[styles.round, isOff && styles.off]}>
      <Icon name={icon} size={24} color={isOff ? MK.ink : MK.text} />
    </View>
    <ConsoleText size="detail" tone="sub">
      {label}
    </ConsoleText>
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 32 * REACH },
  control: { minWidth: 72 * REACH, alignItems: 'center', gap: 6 * REACH },
  round: {
    width: 64 * REACH,
    height: 64 * REACH,
    borderRadius: 32 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.12),
  },
  off: { backgroundColor: MK.text },
  hangUp: { backgroundColor: PAINT.red },
  laidDown: { transform: [{ rotate: '135deg' }] },
});
