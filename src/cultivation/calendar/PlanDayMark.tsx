import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import type { PlanMarkState } from '../cultivationDay';

const GOLD = PAINT.gold;
const GOLD_RING = PAINT.oldGold;

const SIZES = {
  sm: { done: 9, check: 7, ring: 7, border: 1.1, top: 1, end: 1 },
  md: { done: 11, check: 9, ring: 9, border: 1.3, top: 0, end: 0 },
};

type PlanDayMarkProps = { state: PlanMarkState; size: keyof typeof SIZES };

/** How far the plan's tasks of a day are done, in the day's upper corner. */
export function PlanDayMark({ state: { hasPlan, allDone, inRange }, size }: PlanDayMarkProps) {
  if (!hasPlan) return null;
  const { top, end, ...sizes } = SIZES[size];
  return (
    <View style={[styles.corner, { top, end }]}>
      {allDone ? <Disc size={sizes.done} check={sizes.check} /> : <Ring {...sizes} isFaint={!inRange} />}
    </View>
  );
}

const Disc = ({ size, check }: { size: number; check: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <Icon name="checkmark" size={check} color={WHITE} />
  </View>
);

const Ring = ({ ring, border, isFaint }: { ring: number; border: number; isFaint?: boolean }) => (
  <View
    style={[
      styles.ring,
      { width: ring, height: ring, borderRadius: ring / 2, borderWidth: border },
      isFaint && styles.faint,
    ]}
  />
);

/** Says what the marks mean. */
export function PlanLegend() {
  const { t } = useSettings();
  return (
    <View style={styles.legend}>
      <View style={styles.item}>
        <Ring {...SIZES.sm} />
        <Text size="mark" tone="sub">
          {t('计划任务')}
        </Text>
      </View>
      <View style={styles.item}>
        <Disc size={SIZES.md.done} check={8} />
        <Text size="mark" tone="sub">
          {t('已完成')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', pointerEvents: 'none' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: GOLD },
  ring: { borderColor: GOLD_RING, backgroundColor: hexToRgba(WHITE, 0.15) },
  faint: { opacity: 0.4 },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 18, paddingVertical: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
