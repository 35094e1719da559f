import { CameraView } from 'expo-camera';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FlashButton, GlassButton, ON_PICTURE, Shutter } from '@/core/camera/cameraParts';
import { GuideFrame } from '@/core/camera/GuideFrame';
import { useCamera } from '@/core/camera/useCamera';
import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BLACK } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { ScoreBar } from '../look/ScoreBar';

import type { VisionActions, VisionStepProps } from './useVisionStep';
import { slotOf, visionFindingsOf, type VisionPhotos } from './visionPhotos';
import { INQUIRY_VISION_SLOTS } from './visionSlots';

const ALL = INQUIRY_VISION_SLOTS.length;

type CameraGuideProps = Pick<VisionStepProps, 'vision' | 'change'> & { actions: VisionActions };

/** Leads from place to place, with the picture large enough to see oneself in it. */
export function CameraGuide({ vision, change, actions }: CameraGuideProps) {
  return (
    <>
      <Viewfinder vision={vision} actions={actions} />
      <SlotDots vision={vision} onSlot={(slotIndex) => void change((now) => ({ ...now, slotIndex }))} />
      <StatusLine vision={vision} />
    </>
  );
}

/** Leaves room for the dots and the line below, and no less than a picture needs. */
function usePictureHeight() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return Math.max(320, Math.min(Math.min(width * 1.18, 480) + 200, height - top - bottom - 231));
}

function Viewfinder({ vision, actions }: { vision: VisionPhotos; actions: VisionActions }) {
  const { t } = useSettings();
  const height = usePictureHeight();
  const camera = useCamera({ lens: 'front', quality: 0.9, isProcessed: true });
  const [isTaking, setIsTaking] = useState(false);
  const slot = INQUIRY_VISION_SLOTS[vision.slotIndex];

  const take = async () => {
    if (camera.state !== 'ready' || isTaking) return;
    setIsTaking(true);
    try {
      const uri = await camera.take();
      void actions.examine(slot.key, { uri, fileName: `${slot.key}.jpg`, mimeType: 'image/jpeg' });
    } catch (error) {
      console.warn('[inquiry] no picture was taken', error);
      showAlert(t('提示'), t('拍摄失败，请重试'));
    }
    setIsTaking(false);
  };

  const confirmed = vision.confirmed.length;
  return (
    <View style={[styles.picture, { height }]}>
      <CameraView {...camera.view} style={StyleSheet.absoluteFill} />
      <PaletteScope dark={ON_PICTURE}>
        <View style={styles.top}>
          <ScoreBar percent={(confirmed / ALL) * 100} color={PAINT.meadow} height={4} />
          <View style={styles.place}>
            <Icon name={slot.icon} size={26} />
            <View style={styles.words}>
              <Text size="heading" weight="700">
                {t(slot.label)}
              </Text>
              <Text size="detail" tone="sub">
                {t(slot.tip)}
              </Text>
            </View>
            <View style={styles.badge}>
              <Text size="detail" weight="700">{`${Math.min(confirmed + 1, ALL)}/${ALL}`}</Text>
            </View>
          </View>
        </View>
        <View style={styles.frame}>
          {camera.state === 'failed' ? (
            <Text style={styles.centred}>{t('相机启动失败，请稍后重试')}</Text>
          ) : (
            <GuideFrame guide="corners" />
          )}
          <View style={styles.flash}>
            <FlashButton camera={camera} />
          </View>
        </View>
        <View style={styles.controls}>
          <GlassButton
            isNamed
            icon="images-outline"
            label={t('相册')}
            onPress={() => void actions.pickForCamera()}
          />
          <Shutter
            label={t('拍照')}
            isBusy={isTaking}
            disabled={isTaking || camera.state !== 'ready'}
            onPress={take}
          />
          <GlassButton isNamed icon="camera-reverse-outline" label={t('翻转')} onPress={camera.turn} />
        </View>
      </PaletteScope>
    </View>
  );
}

type SlotDotsProps = { vision: VisionPhotos; onSlot: (index: number) => void };

/** One for each place; a press holds the camera to it. */
function SlotDots({ vision, onSlot }: SlotDotsProps) {
  const { palette, t } = useSettings();
  const { photos, confirmed, slotIndex } = vision;
  return (
    <View style={styles.dots}>
      {INQUIRY_VISION_SLOTS.map(({ key, label }, index) => {
        const isConfirmed = confirmed.includes(key);
        const isCurrent = index === slotIndex;
        const color = isConfirmed ? PAINT.midnight : palette.text;
        return (
          <Touch
            key={key}
            aria-label={t(label)}
            aria-current={isCurrent}
            onPress={() => onSlot(index)}
            style={styles.dotArea}
          >
            <View
              style={[
                styles.dot,
                isConfirmed && { backgroundColor: palette.safe },
                isCurrent && !isConfirmed && { borderColor: palette.primary, borderWidth: 2 },
              ]}
            >
              {photos[key] ? (
                <Icon name="checkmark" size={14} color={color} />
              ) : (
                <Text size="note" weight="600" style={{ color }}>
                  {index + 1}
                </Text>
              )}
            </View>
          </Touch>
        );
      })}
    </View>
  );
}

function StatusLine({ vision }: { vision: VisionPhotos }) {
  const { palette, t } = useSettings();
  const isRead = useRemoteConfig().flag('READS_PHOTOS', true);
  const current = vision.analyzing.at(-1);
  const latest = visionFindingsOf(vision).at(-1);
  return (
    <View style={styles.status}>
      {current && <ActivityIndicator size="small" color={palette.primary} />}
      <Announced isStanding size="detail" tone="sub" numberOfLines={1} style={styles.line}>
        {current
          ? tpl(t, 'AI 望诊分析中：{label}...', { label: t(slotOf(current).label) })
          : (latest ??
            t(isRead ? '按顶部提示逐张拍摄，AI 实时分析并纳入辨证' : '照片只留存，不识别，也不计入辨证'))}
      </Announced>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 24, overflow: 'hidden', backgroundColor: BLACK },
  top: { padding: 14, gap: 10, backgroundColor: hexToRgba(PAINT.midnight, 0.55) },
  place: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: hexToRgba(WHITE, 0.18),
  },
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  flash: { position: 'absolute', end: 6, top: 10 },
  centred: { textAlign: 'center', padding: 20 },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingVertical: 12,
    backgroundColor: hexToRgba(PAINT.midnight, 0.55),
  },
  dots: { flexDirection: 'row', justifyContent: 'space-between' },
  dotArea: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.1),
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flexShrink: 1 },
});
