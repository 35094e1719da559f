import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T, BRAND } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

const GRADE_COLORS = new Map([
  ['A', T.success],
  ['B', BRAND],
  ['C', T.warning],
  ['D', PAINT.coral],
  ['E', T.danger],
]);

/** A grade, with its word where there is room. */
export function GradeChip({ grade, label }: { grade: string; label?: string }) {
  const { t } = useSettings();
  const color = GRADE_COLORS.get(grade) ?? T.gold;
  return (
    <View
      style={[styles.chip, { backgroundColor: hexToRgba(color, 0.12), borderColor: hexToRgba(color, 0.4) }]}
    >
      <Text size="note" weight="700" color={color}>
        {`${tpl(t, '{grade}级', { grade: t(grade) })}${label ? ` · ${t(label)}` : ''}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingVertical: 2, paddingHorizontal: 9, borderRadius: 11, borderWidth: 1 },
});
