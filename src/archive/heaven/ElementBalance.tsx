/*
 * Shows the share of each element as a column, yin against yang as a two-part bar, and the
 * readings in a box beneath. The figures come in through the props already worked out. An empty
 * `radar` ends the render early with the analysis alone.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { T } from '@/core/theme/tokens';

import { ColumnBar } from '../look/ColumnBar';
import { ReadingBox } from '../look/cardParts';

import type { AstronomySection } from './astronomySection';

/** How much of each element somebody was born with. */
export function ElementBalance({
  radar,
  yinYang,
  balanceChange,
  balanceState,
  analysis,
}: AstronomySection['wuxing']) {
  // Called before the early return below, so that the order of hooks stays the same whether or not
  // `radar` is empty.
  const { t } = useSettings();
  const { yin, yang, text } = yinYang;
  // Without a birth there is nothing to weigh.
  if (!radar.length) return <ReadingBox lines={[t(analysis)]} />;
  // The two halves of the bar are sized by `flex`, which only compares them, so they need not add
  // up to 100. The floor of 1 keeps a sliver visible: yin 0 and yang 100 become 1 and 100, about
  // one percent of the width, while the text below still says 0%.
  return (
    <>
      <View style={styles.bars}>
        {radar.map(({ element, value, color, peak }) => (
          <View key={element} style={styles.column}>
            <View style={styles.mark}>{peak && <Icon name="warning" size={13} color={T.danger} />}</View>
            <ColumnBar value={value} color={color} />
            <Text weight="700" color={color}>
              {t(element)}
            </Text>
            <Text size="note" tone="sub">
              {`${value}%`}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.yinYang}>
        <View style={{ flex: Math.max(yin, 1), backgroundColor: PAINT.slate }} />
        <View style={{ flex: Math.max(yang, 1), backgroundColor: T.gold }} />
      </View>
      <Text size="note" tone="sub" style={styles.centred}>
        {`${t('阴')} ${yin}% · ${t('阳')} ${yang}% — ${t(text)}`}
      </Text>
      <ReadingBox
        title={t('五行平衡度 · 澄岚引擎实时评估')}
        lines={[
          `${t('五行极差：')}Δ${balanceChange}%`,
          t('当前状态：') + t(balanceState),
          t('关联分析：') + t(analysis),
        ]}
      />
    </>
  );
}

/**
 * `mark` has a fixed height, so a column without the warning icon keeps the same space above its
 * bar as one that has it.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: 'row', justifyContent: 'space-around' },
  column: { alignItems: 'center', gap: 2 },
  mark: { height: 18, justifyContent: 'center' },
  yinYang: { flexDirection: 'row', height: 9, borderRadius: 5, overflow: 'hidden' },
  centred: { textAlign: 'center' },
});
