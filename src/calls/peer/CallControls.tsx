import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { AT_WHEEL } from '@/core/theme/responsive';
import { fillOf } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';

import { CALL_GREEN, CALL_RED } from '../look/night';
import { CircleBtn } from '../look/CircleBtn';

import type { RtcCallContext } from './rtcCall';

/** What can be done with a call, by how far it has come. */
export function CallControls({ call }: { call: RtcCallContext }) {
  const { t } = useSettings();
  const { phase, mode } = call;
  const isVideo = mode === 'video';
  if (phase === 'incoming')
    return (
      <View style={styles.row}>
        <WideButton color={CALL_RED} icon="call" isLaidDown label={t('拒绝')} onPress={call.rejectIncoming} />
        <WideButton
          color={CALL_GREEN}
          icon={isVideo ? 'videocam' : 'call'}
          label={t('接听')}
          onPress={() => void call.acceptIncoming()}
        />
      </View>
    );
  if (phase === 'calling')
    return (
      <View style={styles.row}>
        <WideButton color={CALL_RED} icon="close" label={t('取消')} onPress={call.hangUp} />
      </View>
    );
  return (
    <View style={styles.controls}>
      <View style={styles.row}>
        <CircleBtn
          icon={call.muted ? 'mic-off' : 'mic-outline'}
          label={t(call.muted ? '已静音' : '静音')}
          isOn={call.muted}
          onPress={call.toggleMute}
        />
        <CircleBtn
          icon={call.speaker ? 'volume-high' : 'volume-medium-outline'}
          label={t('免提')}
          isOn={call.speaker}
          onPress={call.toggleSpeaker}
        />
        {isVideo && (
          <>
            <CircleBtn
              icon={call.cameraOn ? 'videocam-outline' : 'videocam-off'}
              label={t(call.cameraOn ? '摄像头' : '已关摄像头')}
              isOn={!call.cameraOn}
              onPress={call.toggleCamera}
            />
            <CircleBtn
              icon="camera-reverse-outline"
              label={t('切换')}
              onPress={() => void call.switchCamera()}
            />
          </>
        )}
      </View>
      {call.speaker && !call.speakerRoutingSupported && (
        <Text size="note" tone="sub" style={styles.hint}>
          {t('免提仅记录状态：未集成通话音频路由模块时由系统默认输出决定')}
        </Text>
      )}
      <View style={styles.row}>
        <WideButton color={CALL_RED} icon="call" isLaidDown label={t('挂断')} onPress={call.hangUp} />
      </View>
    </View>
  );
}

type WideButtonProps = {
  color: string;
  icon: IconName;
  isLaidDown?: boolean;
  label: string;
  onPress: () => void;
};

const WideButton = ({ color, icon, isLaidDown, label, onPress }: WideButtonProps) => (
  <Touch onPress={onPress} style={[styles.wide, { backgroundColor: fillOf(color) }]}>
    <View style={isLaidDown && styles.laidDown}>
      <Icon name={icon} size={22 * AT_WHEEL} />
    </View>
    <Text size={TYPE.heading * AT_WHEEL} weight="600">
      {label}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  controls: { gap: 22 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 14 },
  hint: { textAlign: 'center' },
  wide: {
    flex: 1,
    minHeight: 56 * AT_WHEEL,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 28 * AT_WHEEL,
  },
  laidDown: { transform: [{ rotate: '135deg' }] },
});
