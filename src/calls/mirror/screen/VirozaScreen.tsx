import { CameraView } from 'expo-camera';
import { useIsFocused } from 'expo-router';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VARIANT } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { KeyboardAvoidingView } from '@/core/screen/frame/keyboard';
import { Icon } from '@/core/screen/Icon';
import { useBackLeaves } from '@/core/screen/layers/useBackLeaves';
import { glide } from '@/core/screen/motion/motion';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import { NIGHT } from '../../look/night';
import { useRtcCall } from '../../peer/rtcCall';
import { useVirozaCall } from '../virozaCall';
import { HAS_WINDOW } from '../virozaContext';
import { VirozaOrb } from '../VirozaOrb';

import { ComesIn } from './ComesIn';
import { ExitSheet } from './ExitSheet';
import { LookFrame } from './LookFrame';
import { MirrorBar } from './MirrorBar';
import { MirrorTop } from './MirrorTop';
import { MirrorLines } from './MirrorLines';

/** The session with the mirror's companion, face to face. */
export function VirozaScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [isLeaving, setIsLeaving] = useState(false);
  const leave = () => (router.canGoBack() ? router.back() : router.replace('/'));

  const open = useEffectEvent(() => {
    const { phase, restore, startCall } = useVirozaCall.getState();
    if (phase !== 'off') return restore();
    if (useRtcCall.getState().phase === 'idle') return startCall();
    showAlert(t('暂时无法开启radu'), t('请先结束当前好友通话'));
    leave();
  });
  useEffect(() => {
    open();
    return leaveOnScreen;
  }, []);
  useBackLeaves(() => setIsLeaving(!isLeaving));
  useEndUnattended(leave);

  return (
    <PaletteScope dark={NIGHT}>
      <Screen scrollable safeAreaEdges={[]} backgroundColor={PAINT.ink} statusBarStyle="light">
        <Mirror onExit={() => setIsLeaving(true)} onEnded={leave} />
      </Screen>
      <ExitSheet open={isLeaving} onClose={() => setIsLeaving(false)} onLeave={leave} />
    </PaletteScope>
  );
}

/** Whoever walks away from a store's mirror without a word is not there for the next customer. */
function useEndUnattended(leave: () => void) {
  const lastSaid = useVirozaCall(({ lines }) => lines.findLast(({ from }) => from === 'user')?.id);
  const end = useEffectEvent(leave);
  useEffect(() => {
    if (VARIANT !== 'viroza') return;
    const wait = setTimeout(() => end(), UNATTENDED_MS);
    return () => clearTimeout(wait);
  }, [lastSaid]);
}

const UNATTENDED_MS = 180_000;

/** Nobody is listened to without seeing it. */
function leaveOnScreen() {
  const { phase, minimize, endCall } = useVirozaCall.getState();
  if (!HAS_WINDOW) endCall();
  else if (phase === 'full') minimize();
}

type MirrorProps = { onExit: () => void; onEnded: () => void };

function Mirror({ onExit, onEnded }: MirrorProps) {
  const insets = useSafeAreaInsets();
  const stage = useVirozaCall((session) => session.stage);
  const [isVideoOn, setIsVideoOn] = useState(false);
  /** What the words above and below leave free. */
  const [room, setRoom] = useState(Infinity);
  const isLooking = stage === 'await_capture' || stage === 'observing';
  const isSeen = isVideoOn || isLooking;

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <LinearGradient colors={DUSK} style={StyleSheet.absoluteFill} />
      <CameraLayer isSeen={isSeen} />
      <View style={[styles.content, { paddingTop: insets.top + 12, paddingBottom: insets.bottom + 18 }]}>
        <MirrorTop onExit={onExit} />
        <View style={styles.middle} onLayout={({ nativeEvent: { layout } }) => setRoom(layout.height)}>
          {isLooking && <LookFrame room={room} />}
          {!isSeen && room > LEAST_ROOM && <VirozaOrb stage={stage} size={Math.min(120, room * PULSING)} />}
        </View>
        <MirrorLines />
        <ComesIn rise={26}>
          <MirrorBar
            isSeen={isSeen}
            // While the mirror looks, the user sees what it sees.
            onVideo={isLooking ? undefined : setIsVideoOn}
            onEnded={onEnded}
          />
        </ComesIn>
      </View>
    </KeyboardAvoidingView>
  );
}

/** The mirror sees also while the user does not. */
function CameraLayer({ isSeen }: { isSeen: boolean }) {
  const { t } = useSettings();
  const { cameraGranted, registerCamera } = useVirozaCall();
  // There is one camera, and the screen above this one may want it.
  const isFocused = useIsFocused();
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => glide(presence, isSeen ? 1 : 0, 380), [isSeen, presence]);
  return (
    <Animated.View
      aria-hidden={!isSeen}
      style={[StyleSheet.absoluteFill, styles.untouched, { opacity: presence }]}
    >
      {!cameraGranted ? (
        <View style={styles.blind}>
          <Icon name="videocam-off-outline" size={40} tone="sub" />
          <Text tone="sub">{t('需要相机权限，魔镜才能看见你')}</Text>
        </View>
      ) : (
        isFocused && <CameraView ref={registerCamera} facing="front" mirror style={StyleSheet.absoluteFill} />
      )}
      <LinearGradient colors={SHADE} style={[styles.shade, styles.above]} />
      <LinearGradient colors={SHADE} start={BELOW} end={ABOVE} style={[styles.shade, styles.below]} />
      <LinearGradient colors={SHADE} start={LEFT} end={RIGHT} style={[styles.side, styles.left]} />
      <LinearGradient colors={SHADE} start={RIGHT} end={LEFT} style={[styles.side, styles.right]} />
    </Animated.View>
  );
}

/** The orb grows and shrinks: so much of the room is its own at rest. */
const PULSING = 0.8;
const LEAST_ROOM = 50;

const DUSK = [PAINT.midnight, PAINT.ink, PAINT.midnight] as const;
const SHADE = [hexToRgba(PAINT.ink, 0.86), hexToRgba(PAINT.ink, 0)] as const;
const ABOVE = { x: 0, y: 0 };
const BELOW = { x: 0, y: 1 };
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    flex: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 18,
    gap: 12,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
  blind: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14 },
  shade: { position: 'absolute', left: 0, right: 0 },
  above: { top: 0, height: 130 },
  below: { bottom: 0, height: 240 },
  side: { position: 'absolute', top: 0, bottom: 0, width: 40 },
  left: { left: 0 },
  right: { right: 0 },
});
