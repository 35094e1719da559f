import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import type { ReportOutlineEntry } from '../../model/outline';
import { CONTENTS_NOTE } from '../../wording/closing';
import { Ink } from './type';

export const TocBlock = ({ items }: { items: readonly ReportOutlineEntry[] }) => (
  <View style={styles.contents}>
    <Ink size="detail" weight="700" color={P.brand} style={styles.head}>
      目　录
    </Ink>
    {items.map(({ no, title, level }, i) =>
      level === 1 ? (
        <View key={i} style={[styles.row, styles.chapter]}>
          <Ink size="note" weight="700" color={P.brand} style={styles.no}>
            {no}
          </Ink>
          <Ink size="note" weight="700" color={P.brand} style={styles.title}>
            {title}
          </Ink>
        </View>
      ) : (
        <View key={i} style={[styles.row, level === 2 ? styles.section : styles.subsection]}>
          <Ink size="mark" color={P.sub} style={styles.no}>
            {no}
          </Ink>
          <Ink size="note" style={styles.title}>
            {title}
          </Ink>
        </View>
      ),
    )}
    <Ink size="mark" color={P.tick} style={styles.note}>
      {CONTENTS_NOTE}
    </Ink>
  </View>
);

const styles = StyleSheet.create({
  contents: {
    marginTop: 14 * REACH,
    paddingHorizontal: 16 * REACH,
    paddingVertical: 14 * REACH,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: P.line,
    backgroundColor: P.wash,
  },
  head: { marginBottom: 4 * REACH, textAlign: 'center', letterSpacing: 2 },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  chapter: { marginTop: 4 * REACH },
  section: { paddingLeft: 10 * REACH },
  subsection: { paddingLeft: 40 * REACH },
  no: { width: 30 * REACH },
  title: { flex: 1 },
  note: { marginTop: 10 * REACH },
});
