import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { SolidGlyph } from '@/core/screen/marks/SolidGlyph';
import { Text } from '@/core/screen/Text';
import { unitSide } from '@/core/screen/text/readingOrder';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';

import type { VitalLevel } from '../estimates/vitalAlgorithm';
import { isAssessed, type VitalReportItem } from './checkupReport';
import { GaugeBar } from './GaugeBar';

const LEVELS: Record<VitalLevel, string> = {
  normal: PAINT.emerald,
  warning: PAINT.russet,
  abnormal: PAINT.cinnabar,
};

export function ReportItemCard({ item }: { item: VitalReportItem }) {
  const { palette, t } = useSettings();
  const { name, icon, value, unit, level, levelText, ref, desc, gauge } = item;
  // Green would call a value good that nobody has measured.
  const color = isAssessed(item) ? (LEVELS[level] ?? LEVELS.normal) : palette.sub;
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.head}>
        <SolidGlyph name={icon} size={16} color={palette.primaryDeep} />
        <Text weight="600" style={styles.name}>
          {t(name)}
        </Text>
        <View style={[styles.chip, { backgroundColor: hexToRgba(color, 0.12) }]}>
          <Text size="note" weight="600" color={color}>
            {t(levelText)}
          </Text>
        </View>
      </View>
      <View style={[styles.value, unitSide(t(unit ?? ''))]}>
        <Text size="display" weight="700">
          {t(value)}
        </Text>
        {!!unit && (
          <Text size="detail" tone="sub">
            {t(unit)}
          </Text>
        )}
      </View>
      {gauge && <GaugeBar gauge={gauge} />}
      {!!ref && (
        <Text size="note" tone="sub">
          {t(ref)}
        </Text>
      )}
      {!!desc && (
        <Text size="note" tone="sub">
          {t(desc)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 16, borderRadius: 20, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  chip: { paddingVertical: 2, paddingHorizontal: 10, borderRadius: 12 },
  value: { flexDirection: 'row', alignItems: 'baseline', alignSelf: 'flex-start', gap: 6 },
});
