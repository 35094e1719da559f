/*
 * Draws one bar for each of the five elements, sized by its share of the whole, with the plain
 * value beside it. The shares are worked out here, so callers pass the chart's weights as they
 * are.
 */
import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { REACH } from '@/core/theme/responsive';
import type { BaziChart } from '@/almanac/baziChart';
import { ELEMENTS } from '@/almanac/fiveElements';
import { ELEMENT_COLOR, MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

/** An element that is missing still shows its colour. */
const LEAST_PERCENT = 6;

/**
 * `compact` only narrows the gap between the rows; bars and text keep their size.
 */
type ElementBarsProps = { elements: BaziChart['elements']; compact?: boolean };

export function ElementBars({ elements, compact }: ElementBarsProps) {
  // A chart of all zeros would divide 0 by 0 and give NaN widths, so the total is then taken as 1.
  // With weights 3, 2, 1, 0 and 2 the total is 8: the first bar fills 37.5 percent, and the fourth
  // has 0 and is drawn at the least width.
  const total = ELEMENTS.reduce((sum, element) => sum + elements[element], 0) || 1;
  return (
    <View style={{ gap: (compact ? 6 : 8) * REACH }}>
      {ELEMENTS.map((element) => {
        const color = ELEMENT_COLOR[element];
        return (
          <View key={element} style={styles.row}>
            <ConsoleText size="body" weight="700" style={{ color }}>
              {element}
            </ConsoleText>
            <FillBar
              percent={(elements[element] / total) * 100}
              least={LEAST_PERCENT}
              color={color}
              track={MK.card}
              height={8 * REACH}
              style={styles.track}
            />
            <ConsoleText size="detail" tone="sub" style={styles.count}>
              {elements[element]}
            </ConsoleText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 * REACH },
  track: { flex: 1 },
  count: { minWidth: 22 * REACH, textAlign: 'right' },
});
