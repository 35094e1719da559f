import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { legible } from '../../html/charts/colors';
import type { RiskProbability } from '../../model/reportDoc';
import { Bold, Ink } from '../paper/type';
import { FilledTrack } from './bars';

const colorOf = (p: number) => (p >= 60 ? P.red : p >= 42 ? P.orange : P.gaugeGreen);

export const ProbList = ({ rows }: { rows: readonly RiskProbability[] }) => (
  <>
    {rows.map(({ name, p, basis, watch }) => (
      <View key={name} style={styles.row}>
        <View style={styles.head}>
          <Ink size={12} weight="700" style={styles.name}>
            {name}
          </Ink>
          <Ink size={13} weight="700" color={legible(colorOf(p))}>
            {p}%
          </Ink>
        </View>
        <FilledTrack percent={p} color={colorOf(p)} />
        <Ink size={11} color={P.sub} style={styles.basis}>
          依据：{basis}
        </Ink>
        <Ink size={11}>建议：{watch}</Ink>
      </View>
    ))}
    <Ink size={11} color={P.tick}>
      百分数为「相对倾向分」，由本次四诊证据强度折算，用于排序与提示关注程度，<Bold>不是临床发病率</Bold>
      ，也不代表一定会发生。
    </Ink>
  </>
);

const styles = StyleSheet.create({
  row: { marginBottom: 12 * REACH },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 8 * REACH },
  name: { flex: 1 },
  basis: { marginTop: 5 * REACH },
});
