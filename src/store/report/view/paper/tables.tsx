import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { legible } from '../../html/charts/colors';
import type { KvItem } from '../../model/reportDoc';
import type { ReportTable } from '../../wording/reportTable';
import { Ink } from './type';

const MISSING = ['未采集', '—'];
/** A column with longer texts reads better from the left. */
const CENTRED_LENGTH = 8;

export function DataTable({ head, rows, widths = [] }: ReportTable) {
  const count = Math.max(head?.length ?? 0, ...rows.map(({ cells }) => cells.length));
  const columns = Array.from({ length: count }, (_, i) => ({
    cell: [styles.cell, { flex: widths[i] ?? 1 }, i > 0 && styles.notFirst],
    // Without a head a row reads like a sentence.
    text:
      (head || i === 0) &&
      rows.every(({ cells }) => (cells[i] ?? '').length <= CENTRED_LENGTH) &&
      styles.centred,
  }));
  return (
    <View style={styles.table}>
      {head && (
        <View style={[styles.row, styles.head]}>
          {columns.map(({ cell }, i) => (
            <View key={i} style={cell}>
              <Ink size="note" weight="700" style={styles.centred}>
                {head[i]}
              </Ink>
            </View>
          ))}
        </View>
      )}
      {rows.map(({ cells, tones }, r) => (
        <View key={r} style={[styles.row, (head || r > 0) && styles.below]}>
          {columns.map(({ cell, text }, i) => {
            const isMissing = MISSING.includes(cells[i]);
            const tone = isMissing ? P.mute : tones?.[i] && legible(tones[i]);
            return (
              <View key={i} style={cell}>
                <Ink size="note" color={tone} weight={tone && !isMissing ? '700' : undefined} style={text}>
                  {cells[i]}
                </Ink>
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/** A row without a value is a title across the table. */
export const KVTable = ({ rows }: { rows: readonly KvItem[] }) => (
  <View style={styles.table}>
    {rows.map(({ k, v }, r) => (
      <View key={r} style={[styles.row, r > 0 && styles.below]}>
        <View style={[styles.cell, styles.wash, v === '' ? styles.title : styles.key]}>
          <Ink size={v === '' ? 'detail' : 'note'} weight="700" color={P.brand}>
            {k}
          </Ink>
        </View>
        {v !== '' && (
          <View style={[styles.cell, styles.value, styles.notFirst]}>
            <Ink size="note">{v}</Ink>
          </View>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: {
    marginBottom: 10 * REACH,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: P.line,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row' },
  head: { backgroundColor: P.head },
  below: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: P.line },
  cell: { justifyContent: 'center', paddingHorizontal: 7 * REACH, paddingVertical: 8 * REACH },
  notFirst: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: P.line },
  centred: { textAlign: 'center' },
  wash: { backgroundColor: P.wash },
  title: { flex: 1 },
  key: { width: 72 * REACH },
  value: { flex: 1 },
});
