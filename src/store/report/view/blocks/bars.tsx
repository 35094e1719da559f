import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { legible } from '../../html/charts/colors';
import { yangShare } from '../../wording/innate';
import { GREY_BAND } from '../../wording/scales';
import { Ink } from '../paper/type';

/** Filled from the left, and never past its end. */
export const FilledTrack = (bar: { percent: number; color: string }) => (
  <FillBar {...bar} track={GREY_BAND} height={9 * REACH} />
);

type BarRowProps = { label: string; value: number; max: number; color: string };

export const BarRow = ({ label, value, max, color }: BarRowProps) => (
  <View style={styles.row}>
    <Ink size="mark" color={P.sub} style={styles.label}>
      {label}
    </Ink>
    <View style={styles.fill}>
      <FilledTrack percent={(value / max) * 100} color={color} />
    </View>
    <Ink size="mark" weight="700" color={legible(color)} style={styles.value}>
      {value}
    </Ink>
  </View>
);

type YinYangBarProps = { label: string; parts: { yang: number; yin: number }; note: string };

export function YinYangBar({ label, parts, note }: YinYangBarProps) {
  const yang = yangShare(parts);
  return (
    <View style={styles.yinYang}>
      <View style={styles.yinYangHead}>
        <Ink size="mark" weight="700" style={styles.yinYangLabel}>
          {label}
        </Ink>
        <Ink size="mark" color={P.tick} style={styles.yinYangNote}>
          {note}
        </Ink>
      </View>
      <View style={styles.halves}>
        <Half name="阳" percent={yang} color="#C0533A" />
        <Half name="阴" percent={100 - yang} color="#3C5A8A" />
      </View>
    </View>
  );
}

const Half = ({ name, percent, color }: { name: string; percent: number; color: string }) => (
  <View style={[styles.half, { width: `${percent}%`, backgroundColor: color }]}>
    <Ink size="mark" weight="600" color={P.paper} numberOfLines={1}>
      {name} {percent}%
    </Ink>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 * REACH },
  label: { width: 92 * REACH },
  value: { minWidth: 26 * REACH, textAlign: 'right' },
  yinYang: { marginBottom: 10 * REACH },
  yinYangHead: { flexDirection: 'row', gap: 8 * REACH, marginBottom: 4 * REACH },
  yinYangLabel: { flexShrink: 0 },
  yinYangNote: { flex: 1, textAlign: 'right' },
  halves: { flexDirection: 'row', borderRadius: 5 * REACH, overflow: 'hidden' },
  half: { alignItems: 'center', justifyContent: 'center', minHeight: 20 * REACH, overflow: 'hidden' },
});
