import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { GlassCard } from '../look/GlassCard';
import { OutlineBtn } from '../look/inquiryButtons';
import { DATA_SOURCE_COLORS } from '../look/inquiryPalette';
import { SourceHead } from '../look/SourceHead';

import type { VisionPhotos } from './visionPhotos';
import {
  INQUIRY_VISION_SLOTS,
  type InquiryVisionPhoto,
  type InquiryVisionSlot,
  type VisionSlotKey,
} from './visionSlots';

const ADVICE = zh([
  '在自然光线下拍摄，避免阴影与美颜滤镜',
  '面部：正对镜头，左中右各一张',
  '舌苔：伸出舌头，分别拍摄舌面与舌下',
  '手掌：掌心向上自然摊开，光线均匀',
]);

type VisionGridProps = {
  vision: VisionPhotos;
  /** It is not known yet whether the camera may be used. */
  isAsking: boolean;
  onAsk: () => unknown;
  onSlot: (key: VisionSlotKey) => void;
};

/** All places at once, for whoever takes the photos one by one. */
export function VisionGrid({ vision, isAsking, onAsk, onSlot }: VisionGridProps) {
  const { t } = useSettings();
  const isRead = useRemoteConfig().flag('READS_PHOTOS', true);
  const { photos, analyzing } = vision;
  const progress = tpl(t, '进度：{n}/9', { n: Object.keys(photos).length });
  return (
    <>
      <GlassCard>
        <SourceHead title="请拍摄以下照片（共9张）" source="AI望诊" color={DATA_SOURCE_COLORS.vision} />
        <Text
          size="detail"
          tone="sub"
        >{`${progress} ｜ ${t(isRead ? '拍摄后 AI 实时分析并纳入辨证' : '照片只留存，不识别，也不计入辨证')}`}</Text>
        {isAsking ? (
          <Text size="detail" tone="warning">
            {t('正在请求相机权限，授权后可使用大屏实时引导拍摄')}
          </Text>
        ) : (
          <OutlineBtn label="授权相机，使用大屏引导拍摄" onPress={onAsk} />
        )}
        <View style={styles.grid}>
          {INQUIRY_VISION_SLOTS.map((slot) => (
            <VisionSlotCard
              key={slot.key}
              slot={slot}
              photo={photos[slot.key]}
              analyzing={analyzing.includes(slot.key)}
              onPress={() => onSlot(slot.key)}
            />
          ))}
        </View>
      </GlassCard>
      <GlassCard>
        <SourceHead title="拍摄指引" />
        {ADVICE.map((line, index) => (
          <Text key={line} size="detail" tone="sub">{`${index + 1}. ${t(line)}`}</Text>
        ))}
      </GlassCard>
    </>
  );
}

type VisionSlotCardProps = {
  slot: InquiryVisionSlot;
  photo?: InquiryVisionPhoto;
  analyzing: boolean;
  onPress: () => void;
};

export function VisionSlotCard({ slot, photo, analyzing, onPress }: VisionSlotCardProps) {
  const { palette, t } = useSettings();
  return (
    <Touch
      aria-label={t(slot.label)}
      aria-busy={analyzing}
      onPress={onPress}
      style={[styles.slot, { borderColor: photo ? palette.safe : palette.border }]}
    >
      <View style={styles.picture}>
        {photo ? (
          <PictureView source={photo.uri} contentFit="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <Icon name="camera-outline" size={26} tone="dim" />
        )}
        {photo && (
          <View style={[styles.badge, { backgroundColor: palette.safe }]}>
            {analyzing ? (
              <ActivityIndicator size={12} color={PAINT.midnight} />
            ) : (
              <Icon name="checkmark" size={13} color={PAINT.midnight} />
            )}
          </View>
        )}
      </View>
      <Text size="note" numberOfLines={1} style={styles.label}>
        {t(slot.label)}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  slot: {
    width: '30%',
    aspectRatio: 0.85,
    borderWidth: 1,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: hexToRgba(WHITE, 0.05),
  },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 6,
    end: 6,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { textAlign: 'center', paddingHorizontal: 4, paddingVertical: 5 },
});
