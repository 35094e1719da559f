import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';

import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { GlassCard } from '../look/GlassCard';
import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';

import type { VisionActions } from './useVisionStep';
import { slotOf, type VisionPhotos } from './visionPhotos';
import { VISION_OBSERVE_POINTS } from './visionSlots';

/** Asks whether a photo shows what it should, one after the other. */
export function VisionConfirmCard({ vision, actions }: { vision: VisionPhotos; actions: VisionActions }) {
  const { t } = useSettings();
  const [key] = vision.awaiting;
  const photo = key && vision.photos[key];
  if (!photo || vision.analyzing.length) return null;
  const signs = listed(
    t,
    (photo.signs ?? []).map(({ f }) => f),
    '；',
  );
  const points = listed(t, VISION_OBSERVE_POINTS[key]);
  return (
    <GlassCard style={styles.card}>
      <Announced isStanding role="heading" size="heading" weight="700">
        {`${t(slotOf(key).label)} · ${t('请确认是否准确采集到本处征象')}`}
      </Announced>
      <Text size="detail" tone="sub">
        {t('本次应观察：') + points}
      </Text>
      <Text size="body">
        {photo.isUnseen
          ? [
              t('照片没有经过识别，不计入本次辨证的依据。'),
              signs && tpl(t, '照你档案里的体质，这里常见：{signs}', { signs }),
            ].join('')
          : t('AI 实际识别：') + (signs || t('未识别到明确征象，建议重拍本处'))}
      </Text>
      <PrimaryBtn label="准确，采集下一处" onPress={() => actions.confirm(key)} />
      <View style={styles.pair}>
        <View style={styles.half}>
          <OutlineBtn label="不准确，重拍本处" onPress={() => actions.retake(key)} />
        </View>
        <View style={styles.half}>
          <OutlineBtn label="跳过本处" onPress={() => actions.skip(key)} />
        </View>
      </View>
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  card: { borderColor: hexToRgba(PAINT.meadow, 0.55) },
  pair: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
