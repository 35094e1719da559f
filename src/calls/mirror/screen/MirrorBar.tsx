import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { prefersStillness } from '@/core/screen/motion/motion';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { CALL_RED } from '../../look/night';
import { CircleBtn } from '../../look/CircleBtn';
import { useVirozaCall } from '../virozaCall';

type MirrorBarProps = {
  isSeen: boolean;
  /** Absent while the picture cannot be turned off. */
  onVideo?: (isOn: boolean) => void;
  onEnded: () => void;
};

export function MirrorBar(props: MirrorBarProps) {
  const isWriting = useVirozaCall((session) => session.textMode);
  return isWriting ? <WritingRow /> : <VoiceRow {...props} />;
}

function VoiceRow({ isSeen, onVideo, onEnded }: MirrorBarProps) {
  const { t } = useSettings();
  const session = useVirozaCall();
  const { stage, muted } = session;
  const isOpenEared = !muted && (stage === 'idle' || stage === 'listening');

  const switchVideo = async () => {
    if (isSeen) return onVideo?.(false);
    if (session.cameraGranted || (await session.requestCameraAccess())) onVideo?.(true);
  };
  const end = () => {
    session.endCall();
    onEnded();
  };
  return (
    <View style={[styles.row, styles.named]}>
      <CircleBtn icon="keypad-outline" label={t('键盘')} onPress={() => session.setTextMode(true)} />
      <CircleBtn
        icon={isSeen ? 'videocam' : 'videocam-outline'}
        label={t('视频')}
        isOn={isSeen}
        disabled={!onVideo}
        onPress={() => void switchVideo()}
      />
      <CircleBtn
        icon={muted ? 'mic-off' : 'mic'}
        label={t(muted ? '已静音' : '静音')}
        size={68}
        color={
          muted ? hexToRgba(PAINT.red, 0.5) : isOpenEared ? hexToRgba(PAINT.periwinkle, 0.34) : undefined
        }
        onPress={() => session.setMuted((before) => !before)}
      >
        {isOpenEared && <ListeningWaves />}
      </CircleBtn>
      <CircleBtn icon="call" isLaidDown label={t('结束')} color={CALL_RED} onPress={end} />
    </View>
  );
}

function ListeningWaves() {
  return (
    <View aria-hidden style={styles.waves}>
      <Wave halfMs={420} start={0.3} />
      <Wave halfMs={550} start={0.6} />
      <Wave halfMs={680} start={0.4} />
    </View>
  );
}

function Wave({ halfMs, start }: { halfMs: number; start: number }) {
  const [scaleY] = useState(() => new Animated.Value(start));
  useEffect(() => {
    if (prefersStillness()) return;
    const half = (toValue: number) =>
      Animated.timing(scaleY, {
        toValue,
        duration: halfMs,
        easing: Easing.inOut(Easing.sin),
        useNativeDriver: Platform.OS !== 'web',
      });
    const loop = Animated.loop(Animated.sequence([half(1), half(0.25)]));
    loop.start();
    return () => loop.stop();
  }, [scaleY, halfMs]);
  return <Animated.View style={[styles.wave, { transform: [{ scaleY }] }]} />;
}

function WritingRow() {
  const { t } = useSettings();
  const { busy, setTextMode, sendUserText } = useVirozaCall();
  const [text, setText] = useState('');
  const send = () => {
    setText('');
    sendUserText(text);
  };
  return (
    <View style={styles.row}>
      <IconButton icon="mic-outline" label={t('说话')} onPress={() => setTextMode(false)} />
      <View style={styles.field}>
        <TextBox
          value={text}
          placeholder={t('对魔镜说点什么…')}
          returnKeyType="send"
          submitBehavior="submit"
          onChangeText={setText}
          onSubmitEditing={send}
        />
      </View>
      <IconButton icon="arrow-up-circle" label={t('发送')} disabled={busy || !text.trim()} onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', gap: 10, minHeight: 92 },
  // One button is larger; their names stand on one line.
  named: { alignItems: 'flex-end' },
  field: { flex: 1 },
  waves: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  wave: { width: 4, height: 26, borderRadius: 2, backgroundColor: WHITE },
});
