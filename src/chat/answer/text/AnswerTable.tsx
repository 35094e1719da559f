import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PlainText } from '@/core/screen/text/PlainText';
import { inkOf } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';

import { useRichPalette } from '../richPalette';

import { parseTableRow } from './segments';

type AnswerTableProps = { text: string; fontSize: number };

/** A table as a grid; one that is wider than the answer is moved sideways. */
export function AnswerTable({ text, fontSize }: AnswerTableProps) {
  const colors = useRichPalette();
  const [available, setAvailable] = useState(0);
  const [header, , ...lines] = text.split('\n');
  // An answer can break off before the first word of a row.
  const rows = lines.filter((line) => /[^|\s]/.test(line));
  const count = parseTableRow(header).length;
  const { width, scrolls } = columnsIn({ available, count, fontSize });
  const row = { count, width, fontSize };

  return (
    <View style={[styles.table, { borderColor: colors.border }]}>
      <ScrollView
        horizontal
        scrollEnabled={scrolls}
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setAvailable(nativeEvent.layout.width)}
      >
        <View role="table">
          <Row {...row} line={header} place="head" />
          {rows.map((line, index) => (
            <Row key={index} {...row} line={line} place={index % 2 ? 'even' : 'odd'} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/** The type size at which the widths hold. */

/** Few columns share the width; many keep one in which words can be read. */
export function columnsIn({
  available,
  count,
  fontSize,
}: Record<'available' | 'count' | 'fontSize', number>) {
  const least = (Math.max(88, Math.min(130, 320 / count)) * fontSize) / TYPE.reading;
  const fits = least * count <= available;
  return { width: fits ? available / count : least, scrolls: available > 0 && !fits };
}

type RowProps = {
  line: string;
  place: 'head' | 'odd' | 'even';
  count: number;
  width: number;
  fontSize: number;
};

/** A growing table draws its new rows only. */
const Row = memo(function Row({ line, place, count, width, fontSize }: RowProps) {
  const colors = useRichPalette();
  const { isDark } = useSettings();
  const cells = parseTableRow(line);
  const isHead = place === 'head';
  const size = Math.round(fontSize * 0.8);
  const ground = { head: colors.pale, odd: undefined, even: colors.faint }[place];
  return (
    <View role="row" style={[styles.row, { backgroundColor: ground }]}>
      {Array.from({ length: count }, (_, column) => (
        <View
          key={column}
          role={isHead ? 'columnheader' : 'cell'}
          style={[
            styles.cell,
            { width, borderColor: colors.border },
            column === count - 1 && styles.lastCell,
          ]}
        >
          <PlainText
            numberOfLines={isHead ? 2 : undefined}
            style={[
              { fontSize: size, lineHeight: Math.round(size * 1.5), color: colors.text },
              isHead && { color: inkOf(colors.primary, isDark), fontWeight: '700' },
            ]}
          >
            {cells[column]}
          </PlainText>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cell: { paddingHorizontal: 10, paddingVertical: 8, borderEndWidth: StyleSheet.hairlineWidth },
  lastCell: { borderEndWidth: 0 },
});
