import { StyleSheet, View } from 'react-native';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { REACH } from '@/core/theme/responsive';
import { TYPE } from '@/core/theme/type';
import type { VisionFinding } from '@/store/customers/archive/visit';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { SLOT_COUNT, VISION_SLOTS, type VisionSlot } from '../session/visionSlots';
import { FAR } from './farType';

type ProgressDotsProps = { current: VisionSlot; findings: readonly VisionFinding[] };

/** The nine photos: which are read, and which one is due. */
export function ProgressDots({ current, findings }: ProgressDotsProps) {
  const due = VISION_SLOTS.indexOf(current);
  const readsPhotos = useRemoteConfig().flag('READS_PHOTOS', true);
  return (
    <View
      role="progressbar"
      aria-label="望诊进度"
      aria-valuemax={SLOT_COUNT}
      aria-valuenow={findings.length}
      style={styles.dots}
    >
      {VISION_SLOTS.map(({ key }, index) => {
        const isRead = readsPhotos && findings[index]?.valid;
        const tone = isRead ? 'green' : index === due ? 'purple' : 'dim';
        return (
          <View key={key} style={[styles.dot, isRead && styles.read, index === due && styles.due]}>
            <ConsoleText size={TYPE.mark * FAR} weight="700" tone={tone}>
              {isRead ? '✓' : index + 1}
            </ConsoleText>
          </View>
        );
      })}
    </View>
  );
}

const SIZE = 18 * REACH * FAR;

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 4 * REACH },
  dot: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: MK.lineSoft,
  },
  read: { borderColor: 'transparent', backgroundColor: MK.greenSoft },
  due: { borderColor: MK.purple, borderWidth: 2 },
});
