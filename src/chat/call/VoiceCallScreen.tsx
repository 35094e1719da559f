import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { telephone } from '@/core/screen/CallForHelp';
import { IconButton } from '@/core/screen/IconButton';
import { useBackLeaves } from '@/core/screen/layers/useBackLeaves';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { ambulanceNumber } from '@/core/session/emergencyNumbers';
import { AT_WHEEL, CONTENT_MAX_W, useResponsive } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';
import { tpl } from '@/i18n/tpl';

import { PhotoCamera } from '../camera/PhotoCamera';
import { ConversationProvider } from '../conversation/useConversation';

import { CallButton, HangUpButton } from './CallButtons';
import { CallClock } from './CallClock';
import { CallFigure } from './CallFigure';
import { CallTranscript } from './CallTranscript';
import { SelfView } from './SelfView';
import { StatusArea } from './StatusArea';
import { useCallPhotos } from './useCallPhotos';
import { useVoiceCall } from './useVoiceCall';
import { CALLS_STAY_OPEN, useWayToChat } from './useWayToChat';

const LOW = 430 * AT_WHEEL;

/** A telephone call with the assistant: nobody needs a hand for it. */
export function VoiceCallScreen() {
  const { palette, t, fs } = useSettings();
  const { bottom } = useSafeAreaInsets();
  const { gutter } = useResponsive();
  // A car's screen may be no higher than a hand: all buttons share a row there.
  const { height } = useWindowDimensions();
  const isLow = height < LOW;
  const title = useScreenTitle(t('澄岚 · 语音通话'));
  const call = useVoiceCall();
  const isMuted = useStore(call.state, (state) => state.isMuted);
  const isConnecting = useStore(call.state, ({ phase }) => phase === 'connecting');
  const { minimise, hangUp, leave } = useWayToChat(call);
  const selfView = useRef<() => Promise<string>>(null);
  const photos = useCallPhotos({
    selfView,
    onNotice: call.setStatusMessage,
    onPhoto: (photo) => minimise({ attachPendingImages: JSON.stringify([photo]) }),
  });
  // At the wheel one listens: whoever sits beside can have them.
  const [hasSubtitles, setHasSubtitles] = useState(!CALLS_STAY_OPEN);
  useBackLeaves(leave);
  const isOver = useStore(call.state, (state) => state.isOver);
  const endByItself = useEffectEvent(hangUp);
  useEffect(() => {
    if (isOver) endByItself();
  }, [isOver]);
  const isSeen = photos.camera === 'self';
  // Large type needs the figure's place for what is said.
  const hasFigure = isSeen || !(height < fs(LOW) && hasSubtitles);
  // Without an edge beside the column.
  const across = { left: -gutter, right: -gutter };

  return (
    <Screen scrollable safeAreaEdges={['top', 'left', 'right']}>
      <View style={[styles.page, { paddingBottom: Math.max(bottom, 12) }]}>
        <View style={styles.header}>
          {CALLS_STAY_OPEN ? (
            <View style={styles.counterweight} />
          ) : (
            <IconButton icon="chevron-down" label={t('最小化')} onPress={() => minimise()} />
          )}
          <View style={styles.title}>
            <Text {...title} weight="600">
              {t('澄岚 · 语音通话')}
            </Text>
            <CallClock since={call.startedAt} />
          </View>
          <View style={styles.counterweight} />
        </View>

        {hasFigure && (
          <>
            <View style={[styles.stage, isLow && styles.lowStage]}>
              <CallFigure call={call} />
              <LinearGradient colors={[hexToRgba(palette.bg, 0), palette.bg]} style={[styles.mist, across]} />
              <LinearGradient
                colors={[palette.bg, hexToRgba(palette.bg, 0)]}
                style={[styles.mistBelow, across]}
              />
              {isSeen && <SelfView ref={selfView} onClose={photos.close} />}
            </View>
            <Text size="title" weight="700" style={styles.name}>
              {t('澄岚曜衡')}
            </Text>
          </>
        )}
        <StatusArea call={call} />
        <TextLink
          size={TYPE.note * AT_WHEEL}
          tone="sub"
          label={tpl(t, '澄岚是 AI，不能代替医生；急症请拨 {number}', { number: ambulanceNumber() })}
          onPress={() => telephone(ambulanceNumber())}
        />

        {hasSubtitles && (
          <View style={styles.transcript}>
            <ConversationProvider value={call.conversation}>
              <CallTranscript />
            </ConversationProvider>
          </View>
        )}

        <View style={styles.buttons}>
          <CallButton
            icon={isMuted ? 'mic-off' : 'mic-outline'}
            label={t(isMuted ? '已静音' : '静音')}
            isCut={isMuted}
            onPress={call.toggleMute}
          />
          <CallButton
            icon="refresh"
            label={t('重听')}
            disabled={isConnecting}
            onPress={call.replayLastReply}
          />
          <CallButton
            icon={isSeen ? 'videocam' : 'videocam-outline'}
            label={t(isSeen ? '关闭视频' : '视频')}
            isOn={isSeen}
            disabled={isConnecting}
            onPress={isSeen ? photos.close : photos.openSelfView}
          />
          {!CALLS_STAY_OPEN && (
            <CallButton
              icon="camera-outline"
              label={t(photos.isBusy ? '处理中' : '拍照')}
              isOn={photos.camera === 'photo' || photos.isBusy}
              isBusy={photos.isBusy}
              disabled={photos.isBusy}
              onPress={photos.photograph}
            />
          )}
          <CallButton
            icon="chatbox-ellipses-outline"
            label={t('字幕')}
            isOn={hasSubtitles}
            onPress={() => setHasSubtitles(!hasSubtitles)}
          />
          {isLow && <HangUpButton onPress={hangUp} />}
        </View>
        {!isLow && <HangUpButton onPress={hangUp} />}
      </View>
      <PhotoCamera
        open={photos.camera === 'photo'}
        onPhoto={photos.bring}
        onAlbum={photos.choose}
        onClose={photos.close}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingTop: 6, paddingHorizontal: 20 },
  title: { flex: 1, alignItems: 'center' },
  counterweight: { width: 34 },
  stage: { flex: 1, minHeight: 110 },
  lowStage: { minHeight: 70 },
  mist: { position: 'absolute', bottom: 0, height: '45%', pointerEvents: 'none' },
  // On a small phone the page's own glow reaches further down than the figure.
  mistBelow: {
    position: 'absolute',
    left: -700,
    right: -700,
    top: '100%',
    height: 120,
    pointerEvents: 'none',
  },
  name: { textAlign: 'center', marginTop: -24 },
  transcript: { flex: 0.9, marginHorizontal: 16 },
  buttons: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 12, marginTop: 6 },
});
