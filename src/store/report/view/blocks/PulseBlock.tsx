import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import type { ReportPulse } from '../../model/reportDoc';
import { pulseLine, wristRows } from '../../wording/checks';
import { SourceLabel } from '../paper/headings';
import { Ink } from '../paper/type';

export const PulseBlock = ({ pulse }: { pulse: ReportPulse }) => (
  <View>
    <View style={styles.wrists}>
      <Wrist title="左手" values={pulse.left} />
      <Wrist title="右手" values={pulse.right} />
    </View>
    <View style={styles.foot}>
      <Ink size="mark" color={P.sub} style={styles.line}>
        {pulseLine(pulse)}
      </Ink>
      <SourceLabel source={pulse.source} />
    </View>
  </View>
);

const Wrist = ({ title, values }: { title: string; values: readonly string[] }) => (
  <View style={styles.wrist}>
    <Ink size="note" weight="700" color={P.brand} style={styles.title}>
      {title}
    </Ink>
    {wristRows(values).map(({ position, value }) => (
      <View key={position} style={styles.row}>
        <Ink size="mark" color={P.tick} style={styles.position}>
          {position}
        </Ink>
        <Ink size="note" weight="600" style={styles.value}>
          {value}
        </Ink>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  wrists: { flexDirection: 'row', gap: 10 * REACH },
  wrist: {
    flex: 1,
    gap: 4 * REACH,
    padding: 12 * REACH,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: P.line,
    backgroundColor: P.wash,
  },
  title: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 8 * REACH },
  position: { flexShrink: 0 },
  value: { flex: 1, textAlign: 'right' },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 8 * REACH },
  line: { flexShrink: 1 },
});
