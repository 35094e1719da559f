import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { PulseDiagnosisRecord } from '../pulse/pulseRecord';

export const percentText = (fraction: number | null | undefined): string =>
  `${Math.round((fraction ?? 0) * 100)}%`;

/** What a pulse was like, three features to a row. */
export function PulseFeatureCells({ record }: { record: PulseDiagnosisRecord }) {
  const { t } = useSettings();
  const { heartRate, features } = record;
  const cells = [
    [t('心率'), tpl(t, '{n} 次/分', { n: heartRate })],
    [t('速率'), t(features?.rateType || '-')],
    [t('节律规整'), percentText(features?.rhythmRegularity)],
    [t('脉力'), percentText(features?.pulseStrength)],
    [t('流利度'), percentText(features?.smoothness)],
    [t('紧张度'), percentText(features?.pulseTension)],
  ];
  return (
    <View style={styles.cells}>
      {cells.map(([label, value]) => (
        <View key={label} style={styles.cell}>
          <Text weight="700" style={styles.centred}>
            {value}
          </Text>
          <Text size="note" tone="sub" style={styles.centred}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { width: '33.33%', alignItems: 'center', gap: 2, paddingHorizontal: 2 },
  centred: { textAlign: 'center' },
});
