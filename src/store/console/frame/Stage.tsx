import { CameraView } from 'expo-camera';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';

import type { InquiryPhase } from '../session/inquiryState';
import { Human } from './Human';

export type ConsoleStage = 'idle' | 'speaking' | 'listening';

type StageProps = {
  stage: ConsoleStage;
  /** How far the customer's session is. */
  phase?: InquiryPhase;
  isVoicePaused: boolean;
  cameraView: RefObject<CameraView | null>;
  isCameraOn: boolean;
  isFlashing: boolean;
  /** What lies over the picture. */
  children?: ReactNode;
};

/** Where the customer looks: the figure, or themselves. */
export function Stage({
  stage,
  phase,
  isVoicePaused,
  cameraView,
  isCameraOn,
  isFlashing,
  children,
}: StageProps) {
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
            colors={[
              hexToRgba(PAINT.ink, 0.6),
              hexToRgba(PAINT.ink, 0),
              hexToRgba(PAINT.ink, 0),
              hexToRgba(PAINT.ink, 0.6),
            ]}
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
      {children}
      <View style={styles.status}>
        <View style={[styles.dot, { backgroundColor: isSpeaking ? MK.green : MK.purple }]} />
        <ConsoleText size="detail" weight="500">
          {stageLabel({ stage, phase, isVoicePaused, isCameraOn })}
        </ConsoleText>
      </View>
      {isFlashing && <View style={[StyleSheet.absoluteFill, styles.flash]} />}
    </View>
  );
}

type StageTagProps = { label: string; onPress: () => void };

/** Something about the customer, in the other corner. */
export const StageTag = ({ label, onPress }: StageTagProps) =>
  label !== '' && (
    <Touch onPress={onPress} style={styles.tag}>
      <Pill tone="gold" text={label} />
    </Touch>
  );

type Situation = Pick<StageProps, 'stage' | 'phase' | 'isVoicePaused' | 'isCameraOn'>;

const PHASE_LABELS: Partial<Record<InquiryPhase, string>> = {
  profile: '第一步 · 核对档案',
  env: '第二步 · 感知时空',
  vision: '第三步 · 望诊采集',
  interview: '第五步 · 主动探询',
  analyzing: '第六步 · 四诊合参',
};

function stageLabel({ stage, phase, isVoicePaused, isCameraOn }: Situation): string {
  if (isVoicePaused) return '语音已暂停';
  const step = phase && PHASE_LABELS[phase];
  if (step) return step;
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
    backgroundColor: hexToRgba(WHITE, 0.02),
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
    backgroundColor: hexToRgba(PAINT.midnight, 0.72),
  },
  tag: { position: 'absolute', top: 0, right: 0, padding: 14 * REACH },
  dot: { width: 7 * REACH, height: 7 * REACH, borderRadius: 4 * REACH },
  flash: {
    backgroundColor: MK.white,
    opacity: 0.75,
    pointerEvents: 'none',
  },
});
