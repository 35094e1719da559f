import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VARIANT } from '@/core/config/variant';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced, useAnnounced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BLACK } from '@/core/theme/tokens';
import { IS_HEARD_AWAY } from '@/native/webrtc/heardAway';
import { VideoView } from '@/native/webrtc/VideoView';

import { NIGHT_SKY } from '../look/night';

import { CallControls } from './CallControls';
import { fmtDuration } from './fmtDuration';
import type { RtcCallContext } from './rtcCall';

type CallProps = { call: RtcCallContext };

export function CallView({ call }: CallProps) {
  const insets = useSafeAreaInsets();
  useStayAwake();
  // With each of these steps the buttons are others, and the focus would go with the one that was pressed.
  const page = useRef<ViewInstance>(null);
  const step = call.phase === 'active' ? 'connecting' : call.phase;
  useEffect(() => page.current?.focus(), [step]);
  const isVideo = call.mode === 'video';
  // In a car both pictures come together: whoever turns the camera on has stopped.
  const seen = isVideo && (VARIANT !== 'auto' || call.cameraOn) && call.remoteStream;
  return (
    // The focus goes here, not to the first button: somebody may be typing while the call comes in.
    <View ref={page} tabIndex={-1} style={styles.page}>
      <StatusBar style="light" />
      <LinearGradient colors={NIGHT_SKY} style={StyleSheet.absoluteFill} />
      {seen && (
        <>
          <VideoView stream={seen} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={SHADE} locations={[0, 0.24, 0.62, 1]} style={StyleSheet.absoluteFill} />
        </>
      )}
      <View style={[styles.content, { paddingTop: insets.top + 24, paddingBottom: insets.bottom + 28 }]}>
        <View style={[styles.who, !seen && styles.centred]}>
          {!seen && <Portrait call={call} />}
          <NameBlock call={call} />
        </View>
        <CallControls call={call} />
      </View>
      {isVideo && call.localStream && call.phase !== 'incoming' && (
        <View style={[styles.preview, { top: insets.top + 96 }]}>
          <OwnPicture call={call} stream={call.localStream} />
        </View>
      )}
    </View>
  );
}

/** Whom one talks with, before they can be seen. */
function Portrait({ call: { peerName, phase } }: CallProps) {
  const { t } = useSettings();
  return (
    <>
      <View aria-hidden style={styles.halo}>
        <View style={styles.avatar}>
          <Text size="figure" weight="600" maxFontSizeMultiplier={1}>
            {[...peerName][0] ?? '同'}
          </Text>
        </View>
      </View>
      <View style={styles.waiting}>
        {phase !== 'active' && (
          <>
            <ActivityIndicator size="small" color={WHITE} />
            <Text size="detail" tone="sub">
              {t(phase === 'connecting' ? '协商中' : '等待应答')}
            </Text>
          </>
        )}
      </View>
    </>
  );
}

function NameBlock({ call: { peerName, phase, mode, durationMs, error } }: CallProps) {
  const { t } = useSettings();
  const status = {
    idle: '',
    incoming: t(mode === 'video' ? '邀请你进行视频通话' : '邀请你进行语音通话'),
    calling: t('正在等待对方接听…'),
    connecting: t('正在建立连接…'),
    active: fmtDuration(durationMs),
  }[phase];
  // How long it lasts is there for whoever looks.
  useAnnounced(phase === 'active' ? t('通话中') : [peerName, status].filter(Boolean).join('\n'), true);
  return (
    <View style={styles.name}>
      <Text role="heading" size="display" weight="700" numberOfLines={1}>
        {peerName}
      </Text>
      <Text tone="sub" style={styles.status}>
        {status}
      </Text>
      {phase === 'active' && !IS_HEARD_AWAY && (
        <Text size="note" tone="sub" style={styles.status}>
          {t('离开澄岚时，对方听不到你')}
        </Text>
      )}
      {error && (
        <Announced isUrgent size="detail" tone="danger" style={styles.status}>
          {t(error)}
        </Announced>
      )}
    </View>
  );
}

function OwnPicture({ call: { cameraOn, facing }, stream }: CallProps & { stream: MediaStream }) {
  const { t } = useSettings();
  if (cameraOn)
    return <VideoView stream={stream} isMirrored={facing === 'front'} style={StyleSheet.absoluteFill} />;
  return (
    <>
      <Icon name="videocam-off" size={22} />
      <Text size="mark" tone="sub" style={styles.status}>
        {t('摄像头已关闭')}
      </Text>
    </>
  );
}

/** So that the words can be read on any picture. */
const SHADE = [
  hexToRgba(PAINT.ink, 0.72),
  hexToRgba(PAINT.ink, 0),
  hexToRgba(PAINT.ink, 0),
  hexToRgba(PAINT.ink, 0.86),
] as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: NIGHT_SKY[2], outlineWidth: 0 },
  content: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 20 },
  who: { flex: 1 },
  centred: { justifyContent: 'center' },
  halo: {
    alignSelf: 'center',
    padding: 14,
    borderRadius: 80,
    borderWidth: 1,
    borderColor: hexToRgba(PAINT.wheat, 0.34),
    boxShadow: '0 0 70px rgba(143, 107, 255, 0.5)',
  },
  avatar: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PAINT.violet,
  },
  waiting: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  name: { alignItems: 'center', gap: 4 },
  status: { textAlign: 'center', fontVariant: ['tabular-nums'] },
  preview: {
    position: 'absolute',
    end: 14,
    width: 96,
    height: 132,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: hexToRgba(WHITE, 0.3),
    backgroundColor: BLACK,
    overflow: 'hidden',
  },
});
