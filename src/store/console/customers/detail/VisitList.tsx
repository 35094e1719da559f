import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { fmtDay, type VirozaCustomer } from '@/store/customers/archive/customer';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';

export function VisitList({ reports }: Pick<VirozaCustomer, 'reports'>) {
  return (
    <>
      <SectionTitle text={reports.length ? `历史报告 · ${reports.length}` : '历史报告'} />
      {reports.length === 0 && (
        <ConsoleText size="detail" tone="dim">
          还没有报告，做一次四诊合参就会生成
        </ConsoleText>
      )}
      {reports.map(({ id, at, title, conclusion, pattern }) => (
        <View key={id} style={styles.visit}>
          <View style={styles.head}>
            <ConsoleText weight="600" style={styles.title}>
              {title}
            </ConsoleText>
            <ConsoleText size="note" tone="dim">
              {[fmtDay(at), pattern].filter(Boolean).join(' · ')}
            </ConsoleText>
          </View>
          <ConsoleText size="detail" tone="sub" numberOfLines={1}>
            {conclusion}
          </ConsoleText>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  visit: {
    gap: 4 * REACH,
    paddingVertical: 12 * REACH,
    paddingHorizontal: 16 * REACH,
    borderRadius: 18 * REACH,
    backgroundColor: MK.card,
  },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 10 * REACH },
  title: { flex: 1 },
});
