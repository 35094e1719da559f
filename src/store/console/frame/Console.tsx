import type { CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VOICE_UI_ENABLED } from '@/core/config/variant';
import { REACH } from '@/core/theme/responsive';

import { pause } from '../session/pause';
import { StoreSheet } from '../sheets/store/StoreSheet';
import { useGuidance, type Guidance } from '../speech/guidance';
import { Subtitles } from '../speech/Subtitles';
import { ControlRow, type Control } from './ControlRow';
import { Stage, type ConsoleStage } from './Stage';
import { useStageCamera } from './stageCamera';
import { TopBar } from './TopBar';

const WAKING_MS = 2200;

/** The panels that lie over the console, one at a time. */
type ConsoleSheet = 'none' | 'store';

type ConsoleProps = { guidance: Guidance; onRest: () => void };

/** The mirror while staff work with it. Going to rest ends all that it holds. */
export function Console({ guidance, onRest }: ConsoleProps) {
  const { isPaused } = useGuidance(guidance);
  const [stage, setStage] = useState<ConsoleStage>('speaking');
  const [sheet, setSheet] = useState<ConsoleSheet>('none');
  const [hasSubtitles, setHasSubtitles] = useState(true);
  const cameraView = useRef<CameraView>(null);
  const camera = useStageCamera(cameraView);
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    const calm = setTimeout(() => setStage('idle'), WAKING_MS);
    return () => clearTimeout(calm);
  }, []);

  const takePicture = async () => {
    if (!(await camera.turnOn())) return;
    await pause(500);
    guidance.say((await camera.snap()) ? '拍好了。' : '这张没拍成，请再试一次。');
  };
  const toggleCamera = async () => {
    if (camera.isOn) {
      camera.turnOff();
      guidance.say('镜头关了。');
    } else if (await camera.turnOn()) guidance.say('镜头开了。');
  };
  const toggleVoice = () => {
    setStage(isPaused ? 'listening' : 'idle');
    guidance.say(isPaused ? '继续听你说。' : '好，我先不听了，需要时按一下。');
    guidance.setPaused(!isPaused);
  };

  const voice: Control = {
    icon: isPaused ? 'mic-off-outline' : 'mic-outline',
    label: isPaused ? '已暂停' : '语音',
    isActive: !isPaused,
    onPress: toggleVoice,
  };
  const video: Control = {
    icon: 'videocam-outline',
    label: camera.isOn ? '镜头开' : '视频',
    isActive: camera.isOn,
    onPress: toggleCamera,
  };
  const text: Control = {
    icon: 'chatbox-ellipses-outline',
    label: hasSubtitles ? '文字' : '文字关',
    isActive: hasSubtitles,
    onPress: () => setHasSubtitles(!hasSubtitles),
  };

  return (
    <View
      style={[
        styles.console,
        { paddingTop: insets.top + 14 * REACH, paddingBottom: insets.bottom + 18 * REACH },
      ]}
    >
      <TopBar onStore={() => setSheet('store')} onRest={onRest} />
      <View style={[styles.work, width > height && styles.wide]}>
        <Stage
          stage={stage}
          isVoicePaused={isPaused}
          cameraView={cameraView}
          isCameraOn={camera.isOn}
          isFlashing={camera.isFlashing}
        />
        <View style={[styles.talk, width > height && styles.beside]}>
          {hasSubtitles && <Subtitles guidance={guidance} />}
          <ControlRow
            shutter={{ icon: 'camera-outline', label: '拍照', onPress: takePicture }}
            others={VOICE_UI_ENABLED ? [voice, video, text] : [video, text]}
          />
        </View>
      </View>
      <StoreSheet visible={sheet === 'store'} onClose={() => setSheet('none')} />
    </View>
  );
}

const styles = StyleSheet.create({
  console: { flex: 1, gap: 16 * REACH, paddingHorizontal: 18 * REACH },
  work: { flex: 1, gap: 16 * REACH },
  wide: { flexDirection: 'row' },
  talk: { gap: 16 * REACH },
  beside: { width: '36%', justifyContent: 'flex-end' },
});
