/*
 * Lists one customer's reports as touchable cards, in the order in which the array holds them, and
 * hands the whole report back through `onOpen` when a card is pressed. It keeps no state and
 * neither sorts nor loads; the caller owns the array and decides what opening means.
 */
import { StyleSheet, View } from 'react-native';

import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { fmtDay, type VirozaCustomer } from '@/store/customers/archive/customer';
import type { VisitReport } from '@/store/customers/archive/visit';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';

type VisitListProps = Pick<VirozaCustomer, 'reports'> & { onOpen: (report: VisitReport) => void };

/** Each visit opens the report that was made of it. */
export function VisitList({ reports, onOpen }: VisitListProps) {
  // With no reports the title drops its count and a hint stands where the cards would be; with
  // three the title reads `历史报告 · 3`.
  return (
    <>
      <SectionTitle text={reports.length ? `历史报告 · ${reports.length}` : '历史报告'} />
      {reports.length === 0 && (
        <ConsoleText size="detail" tone="dim">
          这台镜子上没有报告，做一次四诊合参就会生成
        </ConsoleText>
      )}
      {reports.map((report) => {
        // An empty `pattern` is filtered out before the join, so such a report shows the bare day
        // without a dangling separator.
        const { id, at, title, conclusion, pattern } = report;
        return (
          <Touch key={id} onPress={() => onOpen(report)} style={styles.visit}>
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
          </Touch>
        );
      })}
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
