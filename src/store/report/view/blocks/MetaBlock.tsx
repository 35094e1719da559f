import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import type { ReportDoc } from '../../model/reportDoc';
import { Ink } from '../paper/type';

export function MetaBlock({ doc: { meta } }: { doc: ReportDoc }) {
  const person = [
    { label: '姓名', value: meta.name },
    { label: '性别', value: meta.gender.trim() },
    { label: '年龄', value: meta.spokenAge ? `${meta.spokenAge.count}${meta.spokenAge.unit}` : '' },
  ].filter(({ value }) => value);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        {person.map((entry, i) => (
          <Entry key={entry.label} {...entry} isFirst={i === 0} />
        ))}
      </View>
      <View style={[styles.row, styles.second]}>
        <Entry label="日期" value={meta.date} weight={1.4} isFirst />
        <Entry label="编号" value={meta.no} weight={1.6} />
      </View>
    </View>
  );
}

type EntryProps = { label: string; value: string; weight?: number; isFirst?: boolean };

const Entry = ({ label, value, weight = 1, isFirst = false }: EntryProps) => (
  <View style={[styles.entry, { flex: weight }, !isFirst && styles.divided]}>
    <Ink size="mark" color={P.tick}>
      {label}
    </Ink>
    <Ink weight="700" style={styles.value}>
      {value}
    </Ink>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginTop: 10 * REACH,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: P.line,
    backgroundColor: P.wash,
  },
  row: { flexDirection: 'row' },
  second: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: P.line },
  entry: {
    alignItems: 'center',
    gap: 2 * REACH,
    paddingHorizontal: 8 * REACH,
    paddingVertical: 10 * REACH,
  },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: P.line },
  value: { textAlign: 'center' },
});
