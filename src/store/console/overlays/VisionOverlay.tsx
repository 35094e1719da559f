import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { VOICE_UI_ENABLED } from '@/core/config/variant';
import { Icon } from '@/core/screen/Icon';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';

import type { Inquiry } from '../session/inquiry';
import type { InquiryState, VisionState } from '../session/inquiryState';
import { SLOT_COUNT, VISION_SLOTS } from '../session/visionSlots';
import { CaptureFrame } from './CaptureFrame';
import { FAR } from './farType';
import { PoseGuide } from './PoseGuide';
import { ProgressDots } from './ProgressDots';
import { StageButton } from './StageButton';
import { VoiceButton, type VoiceSwitch } from './VoiceButton';

/** Width to height. */
const FRAME_SHAPE = 0.86;
/** Words stay readable before a bright room. */
const SHADE = [hexToRgba(PAINT.ink, 0), hexToRgba(PAINT.ink, 0.66), hexToRgba(PAINT.ink, 0.86)] as const;

type VisionOverlayProps = {
  inquiry: Inquiry;
  progress: InquiryState;
  vision: VisionState;
  voice: VoiceSwitch;
};

/** Lies over the customer's mirror picture while the nine photos are taken. */
export function VisionOverlay({ inquiry, progress, vision, voice }: VisionOverlayProps) {
  const { isAuto, isPaused, findings } = progress;
  const { slot, manual, busy } = vision;
  const [scene, setScene] = useState({ width: 0, height: 0 });
  const window = useWindowDimensions();
  const isWide = window.width > window.height && scene.width > 600 * REACH;
  const width = Math.min(scene.width * 0.58, scene.height * FRAME_SHAPE);
  const isRead = useRemoteConfig().flag('READS_PHOTOS', true);
  const hint = !isPaused && hintFor({ manual, isHeard: VOICE_UI_ENABLED && voice.isOn });
  return (
    <View style={styles.overlay}>
      <View style={styles.scene} onLayout={({ nativeEvent }) => setScene(nativeEvent.layout)}>
        <CaptureFrame width={width} height={width / FRAME_SHAPE}>
          {isPaused ? (
            <PauseMenu inquiry={inquiry} canRetake={findings.length > 0 && !busy} />
          ) : (
            <Moment vision={vision} />
          )}
          {manual && !busy && !isPaused && (
            <SolidBtn icon="camera" label="拍照" onPress={inquiry.shootNow} style={styles.shutter} />
          )}
        </CaptureFrame>
      </View>

      <LinearGradient colors={SHADE} locations={[0, 0.28, 1]} style={[styles.panel, isWide && styles.wide]}>
        <View style={styles.words}>
          <View style={styles.title}>
            <ConsoleText size={TYPE.detail * FAR} weight="700" tone="gold" style={styles.number}>
              {`${VISION_SLOTS.indexOf(slot) + 1}/${SLOT_COUNT}`}
            </ConsoleText>
            <ConsoleText role="heading" size={TYPE.title * FAR} weight="700">
              {slot.label}
            </ConsoleText>
          </View>
          <ConsoleText size={TYPE.body * FAR} weight="500" style={styles.centred}>
            {slot.tip}
          </ConsoleText>
          {!isRead && (
            <ConsoleText size="note" tone="sub" style={styles.centred}>
              照片只留存，不识别，也不计入辨证
            </ConsoleText>
          )}
          {hint && (
            <ConsoleText size="note" tone="sub" style={styles.centred}>
              {hint}
            </ConsoleText>
          )}
        </View>
        <View style={styles.controls}>
          <View style={styles.row}>
            {VOICE_UI_ENABLED ? (
              <VoiceButton {...voice} />
            ) : (
              <StageButton icon="volume-mute-outline" label="无语音" />
            )}
            <StageButton
              icon={isAuto ? 'timer-outline' : 'hand-left-outline'}
              label={isAuto ? '自动拍照' : '手动拍照'}
              tone={isAuto ? 'green' : 'gold'}
              onPress={() => inquiry.setAuto(!isAuto)}
            />
            {!isPaused && <StageButton icon="pause" label="暂停" onPress={() => inquiry.setPaused(true)} />}
          </View>
          <View style={styles.row}>
            <ProgressDots current={slot} findings={findings} />
            {!isPaused && (
              <StageButton icon="play-skip-forward-outline" label="跳过这张" onPress={inquiry.skipSlot} />
            )}
          </View>
        </View>
      </LinearGradient>
    </View>
  );
}

function hintFor({ manual, isHeard }: { manual: boolean; isHeard: boolean }): string {
  if (manual) return isHeard ? '对准后按下方「拍照」' : '语音已关闭 · 对准后按下方「拍照」';
  return isHeard ? '' : '语音已关闭 · 保持姿势，稍后自动拍摄';
}

/** What the customer sees in the frame: how to hold still, how long, and that the photo is being read. */
function Moment({ vision: { slot, busy, countdown } }: { vision: VisionState }) {
  const isRead = useRemoteConfig().flag('READS_PHOTOS', true);
  if (busy) {
    return (
      <View style={styles.middle}>
        <Icon name={isRead ? 'scan-outline' : 'save-outline'} size={34 * FAR} color={MK.gold} />
        <ConsoleText size={TYPE.heading * FAR} weight="600" tone="gold">
          {isRead ? '正在端详…' : '正在保存…'}
        </ConsoleText>
      </View>
    );
  }
  return (
    <>
      <PoseGuide slot={slot.key} />
      {countdown > 0 && (
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <ConsoleNews isUrgent size={2 * TYPE.figure * FAR} weight="300" tone="gold" style={styles.digit}>
            {countdown}
          </ConsoleNews>
        </View>
      )}
    </>
  );
}

const PauseMenu = ({ inquiry, canRetake }: { inquiry: Inquiry; canRetake: boolean }) => (
  <View style={[styles.middle, styles.paused]}>
    <ConsoleText size={TYPE.title * FAR} weight="700">
      已暂停
    </ConsoleText>
    <SolidBtn icon="play" label="继续" onPress={() => inquiry.setPaused(false)} />
    {canRetake && (
      <GhostBtn icon="refresh-outline" label="重拍上一张" tone="gold" onPress={inquiry.retakeLast} />
    )}
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    paddingTop: 56 * REACH,
    backgroundColor: hexToRgba(PAINT.ink, 0.2),
    pointerEvents: 'box-none',
  },
  // Its lower edge reaches under the words, where the lines of the guide run out.
  scene: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -36 * REACH,
    pointerEvents: 'box-none',
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14 * REACH },
  paused: { borderRadius: 22, backgroundColor: hexToRgba(PAINT.ink, 0.82) },
  digit: { textShadowColor: hexToRgba(PAINT.ink, 0.8), textShadowRadius: 18 },
  panel: {
    gap: 10 * REACH,
    paddingTop: 28 * REACH,
    paddingBottom: 14 * REACH,
    paddingHorizontal: 14 * REACH,
    pointerEvents: 'box-none',
  },
  wide: { flexDirection: 'row', alignItems: 'flex-end' },
  words: { flexShrink: 1, flexGrow: 1, alignItems: 'center', gap: 6 * REACH },
  controls: { flexShrink: 1, gap: 8 * REACH },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 * REACH },
  number: {
    paddingHorizontal: 10 * REACH,
    borderRadius: 999,
    backgroundColor: MK.goldSoft,
    overflow: 'hidden',
  },
  centred: { textAlign: 'center' },
  shutter: { position: 'absolute', bottom: 10 * REACH, alignSelf: 'center', backgroundColor: MK.gold },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8 * REACH,
  },
});
