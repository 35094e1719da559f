import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { legible } from '../../html/charts/colors';
import type { RiskLevel, RiskProbability } from '../../model/reportDoc';
import { Bold, Ink } from '../paper/type';
import { FilledTrack } from './bars';

const COLORS: Record<RiskLevel, string> = {
  高风险: P.red,
  中风险: P.orange,
  低风险: P.gaugeGreen,
  无风险: P.gaugeGreen,
};

export const ProbList = ({ rows }: { rows: readonly RiskProbability[] }) => (
  <>
    {rows.map(({ name, p, level, basis, watch }) => (
      <View key={name} style={styles.row}>
        <View style={styles.head}>
          <Ink size="note" weight="700" style={styles.name}>
            {name}
          </Ink>
          <Ink size="detail" weight="700" color={legible(COLORS[level])}>
            {p}%
          </Ink>
        </View>
        <FilledTrack percent={p} color={COLORS[level]} />
        <Ink size="mark" color={P.sub} style={styles.basis}>
          依据：{basis}
        </Ink>
        {!!watch && <Ink size="mark">建议：{watch}</Ink>}
      </View>
    ))}
    <Ink size="mark" color={P.tick}>
      百分数为「相对倾向分」，用于排序与提示关注程度，<Bold>不是临床发病率</Bold>，也不代表一定会发生。
    </Ink>
  </>
);

const styles = StyleSheet.create({
  row: { marginBottom: 12 * REACH },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 8 * REACH },
  name: { flex: 1 },
  basis: { marginTop: 5 * REACH },
});
