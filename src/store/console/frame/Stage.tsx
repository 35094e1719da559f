import { CameraView } from 'expo-camera';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { MK } from '../kit/consolePalette';
import { ConsoleText } from '../kit/ConsoleText';
import { Human } from './Human';

export type ConsoleStage = 'idle' | 'speaking' | 'listening';

type StageProps = {
  stage: ConsoleStage;
  isVoicePaused: boolean;
  cameraView: RefObject<CameraView | null>;
  isCameraOn: boolean;
  isFlashing: boolean;
  /** What lies over the picture. */
  children?: ReactNode;
};

/** Where the customer looks: the figure, or themselves. */
export function Stage({ stage, isVoicePaused, cameraView, isCameraOn, isFlashing, children }: StageProps) {
  const isSpeaking = stage === 'speaking';
  return (
    <View style={styles.stage}>
      {isCameraOn ? (
        <>
          <CameraView
            ref={cameraView}
            facing="front"
            animateShutter={false}
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient
            colors={['rgba(7,6,14,0.6)', 'rgba(7,6,14,0)', 'rgba(7,6,14,0)', 'rgba(7,6,14,0.6)']}
            locations={[0, 0.2, 0.78, 1]}
            style={[StyleSheet.absoluteFill, styles.shade]}
          />
        </>
      ) : (
        <Human
          isSpeaking={isSpeaking}
          isListening={stage === 'listening' || (stage === 'idle' && !isVoicePaused)}
        />
      )}
      <View style={styles.status}>
        <View style={[styles.dot, { backgroundColor: isSpeaking ? MK.green : MK.purple }]} />
        <ConsoleText size={13} weight="500">
          {stageLabel({ stage, isVoicePaused, isCameraOn })}
        </ConsoleText>
      </View>
      {children}
      {isFlashing && <View style={[StyleSheet.absoluteFill, styles.flash]} />}
    </View>
  );
}

type Situation = { stage: ConsoleStage; isVoicePaused: boolean; isCameraOn: boolean };

function stageLabel({ stage, isVoicePaused, isCameraOn }: Situation): string {
  if (isVoicePaused) return '语音已暂停';
  if (stage === 'speaking') return '魔镜说话中';
  if (stage === 'listening') return '正在聆听';
  return isCameraOn ? '镜头已开 · 我在看' : '守候中';
}

const styles = StyleSheet.create({
  stage: {
    flex: 1,
    borderRadius: 30 * REACH,
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: 'rgba(255,255,255,0.02)',
    overflow: 'hidden',
  },
  shade: { pointerEvents: 'none' },
  status: {
    position: 'absolute',
    top: 16 * REACH,
    left: 16 * REACH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7 * REACH,
    paddingVertical: 5 * REACH,
    paddingHorizontal: 12 * REACH,
    borderRadius: 999,
    backgroundColor: 'rgba(18,14,34,0.72)',
  },
  dot: { width: 7 * REACH, height: 7 * REACH, borderRadius: 4 * REACH },
  flash: {
    backgroundColor: MK.white,
    opacity: 0.75,
    pointerEvents: 'none',
  },
});
