/*
 * Shows the four pillars of a birth side by side as equal columns, each with its label, stem,
 * branch and their elements. The day column is set off by its border and background.
 */
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import type { BaziChart } from '@/almanac/baziChart';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { ELEMENT_COLOR, MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

/**
 * Keyed like the chart's pillars, so one key finds both the label and the pillar. The order on
 * screen comes from the array in the component and not from here.
 */
const LABELS = { year: '年柱', month: '月柱', day: '日柱', hour: '时柱' };

/**
 * All four pillars must be present, even where the hour of birth is not known, because each is
 * taken apart without a check.
 */
export function FourPillars({ pillars }: Pick<BaziChart, 'pillars'>) {
  return (
    <View style={styles.row}>
      {(['year', 'month', 'day', 'hour'] as const).map((part) => {
        // Stem and branch are coloured each by its own element. For 甲子 that is wood above and
        // water below, and the last line joins the two as 木水.
        const { stem, branch, stemElement, branchElement } = pillars[part];
        return (
          <View key={part} style={[styles.pillar, part === 'day' && styles.day]}>
            <ConsoleText size="note" tone="sub">
              {LABELS[part]}
            </ConsoleText>
            <ConsoleText size="title" weight="700" style={{ color: ELEMENT_COLOR[stemElement] }}>
              {stem}
            </ConsoleText>
            <ConsoleText size="title" weight="700" style={{ color: ELEMENT_COLOR[branchElement] }}>
              {branch}
            </ConsoleText>
            <ConsoleText size="note" tone="dim">
              {stemElement + branchElement}
            </ConsoleText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 * REACH },
  pillar: {
    flex: 1,
    alignItems: 'center',
    gap: 2 * REACH,
    paddingVertical: 12 * REACH,
    borderRadius: 18 * REACH,
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
  },
  // The day's stem stands for the person.
  day: { borderColor: MK.line, backgroundColor: hexToRgba(PAINT.crocus, 0.1) },
});
