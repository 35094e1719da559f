import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VARIANT } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { glide } from '@/core/screen/motion/motion';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { VideoView } from '@/native/webrtc/VideoView';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleNews } from '@/store/kit/ConsoleText';

import { useLeftAlone } from '../frame/useLeftAlone';
import { Captions } from './Captions';
import { EndCard } from './EndCard';
import { FailureView } from './FailureView';
import { StageFigure } from './StageFigure';
import { TalkControls } from './TalkControls';
import { TalkHeader } from './TalkHeader';
import { useMirrorTalk } from './useMirrorTalk';

/** The customer talks with the mirror, face to face. */
export function VirozaRealtimeScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const isWide = width > height;
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => glide(presence, 1, 400), [presence]);

  const leave = () => {
    if (router.canGoBack()) router.back();
    else router.replace(VARIANT === 'viroza' ? '/' : '/viroza');
  };
  const tellFallback = (reason: string) => {
    const text = t('现在连不上魔镜，请稍后再试。');
    showAlert(t('现在连不上'), `${text}\n\n（${reason}）`, [{ text: t('好的'), onPress: leave }]);
  };
  const talk = useMirrorTalk({ onFallback: tellFallback });
  const { stage, remote, local, notice, hangUp = leave } = talk;
  const isOver = stage === 'closed';
  // On their own phone people may come back to it.
  const noteTouch = useLeftAlone(talk.captions, () => VARIANT === 'viroza' && leave());
  const isSeen = !!remote && remote.getVideoTracks().length > 0;

  return (
    <View
      onTouchStart={noteTouch}
      onPointerDown={noteTouch}
      style={[
        styles.screen,
        { paddingTop: insets.top + 14 * REACH, paddingBottom: insets.bottom + 24 * REACH },
      ]}
    >
      <StatusBar style="light" />
      <LinearGradient colors={NIGHT} locations={[0, 0.45, 1]} style={StyleSheet.absoluteFill} />
      {talk.failure ? (
        <FailureView message={talk.failure} onLeave={leave} />
      ) : (
        <>
          {isSeen && (
            <>
              <VideoView stream={remote} style={StyleSheet.absoluteFill} />
              <LinearGradient colors={SHADE} locations={[0, 0.2, 0.6, 1]} style={StyleSheet.absoluteFill} />
            </>
          )}
          <Animated.View style={{ opacity: presence }}>
            <TalkHeader stage={stage} quota={talk.quota} onClose={hangUp} />
          </Animated.View>
          {notice && (
            <ConsoleNews size="body" tone="gold" style={styles.notice}>
              {t(notice)}
            </ConsoleNews>
          )}
          <View style={[styles.talk, isWide && styles.wide]}>
            <View style={styles.stage}>{!isSeen && <StageFigure stage={stage} />}</View>
            <View style={[styles.words, isWide && styles.beside]}>
              <Captions lines={talk.captions} />
              <Animated.View style={{ opacity: presence }}>
                {isOver ? (
                  <EndCard recordUrl={talk.recordUrl} onDone={leave} />
                ) : (
                  <TalkControls
                    isMuted={talk.isMuted}
                    onMute={talk.toggleMic}
                    isCameraOn={talk.isCameraOn}
                    onCamera={talk.hasCamera ? talk.toggleCamera : undefined}
                    onHangUp={hangUp}
                  />
                )}
              </Animated.View>
            </View>
          </View>
          {local && talk.isCameraOn && !isOver && (
            <VideoView isMirrored stream={local} style={[styles.preview, { top: insets.top + 84 * REACH }]} />
          )}
        </>
      )}
    </View>
  );
}

const NIGHT = [PAINT.abyss, PAINT.midnight, MK.ink] as const;
/** Over a picture, so that what stands on it can be read. */
const SHADE = [
  hexToRgba(PAINT.ink, 0.7),
  hexToRgba(PAINT.ink, 0),
  hexToRgba(PAINT.ink, 0),
  hexToRgba(PAINT.ink, 0.85),
] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MK.ink },
  notice: { marginTop: 8 * REACH, paddingHorizontal: 24 * REACH, textAlign: 'center' },
  talk: { flex: 1, gap: 18 * REACH, marginTop: 12 * REACH, paddingHorizontal: 18 * REACH },
  wide: { flexDirection: 'row' },
  stage: { flex: 1 },
  words: { gap: 18 * REACH },
  beside: { width: '46%', justifyContent: 'flex-end' },
  preview: {
    position: 'absolute',
    right: 18 * REACH,
    width: 96 * REACH,
    height: 128 * REACH,
    borderRadius: 18 * REACH,
    borderWidth: 1,
    borderColor: hexToRgba(WHITE, 0.3),
    overflow: 'hidden',
  },
});
