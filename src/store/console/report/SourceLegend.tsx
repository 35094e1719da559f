import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import type { ReportSource } from '@/store/report/model/reportDoc';
import { SOURCE_COLORS } from '@/store/report/wording/sourceColors';

const MEANINGS = {
  实测: '设备直接读数（脉率/心率/血氧/体温/HRV），以及九张实拍图像的逐张识别结果',
  推算: '由实测值换算（恢复指数/压力指数/失眠评分/风险分级）',
  推导: '依体质证型推出的描述，非图像识别；仅在未做探询或该部位未采到时出现',
  未采集: '无对应硬件或客户未提供，本节留空不填示例值',
} satisfies Record<ReportSource, string>;

/** What the labels of the report's values mean. */
export const SourceLegend = () => (
  <View style={styles.legend}>
    <Card>
      {Object.entries(MEANINGS).map(([tag, meaning]) => (
        <LegendDot key={tag} tag={tag as ReportSource} meaning={meaning} />
      ))}
    </Card>
  </View>
);

function LegendDot({ tag, meaning }: { tag: ReportSource; meaning: string }) {
  const color = SOURCE_COLORS[tag].text;
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <ConsoleText size="note" tone="sub" style={styles.words}>
        <ConsoleText size="note" weight="700" style={{ color }}>
          {tag}
        </ConsoleText>{' '}
        {meaning}
      </ConsoleText>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { paddingBottom: 14 * REACH },
  row: { flexDirection: 'row', gap: 8 * REACH },
  dot: { width: 7 * REACH, height: 7 * REACH, marginTop: 6 * REACH, borderRadius: 4 * REACH },
  words: { flex: 1 },
});
