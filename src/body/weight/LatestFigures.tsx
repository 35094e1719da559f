import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

import { getBMILabel, type BodyRecord } from './bodyRecord';

/** What the last weighing of the period says; "--" for what nobody measured. */
export function LatestFigures({ record, isChild }: { record: BodyRecord; isChild: boolean }) {
  const { palette, t } = useSettings();
  const { bmi = 0, weight = 0, bodyFat = 0 } = record;
  const { text, color = palette.dim } = getBMILabel(bmi, isChild);
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.index}>
        <Text size="figure" weight="700">
          {bmi > 0 ? bmi : '--'}
        </Text>
        <Text size="detail" tone="sub">
          {'BMI · '}
          <Text size="detail" weight="700" color={color}>
            {t(text)}
          </Text>
        </Text>
      </View>
      <View style={styles.others}>
        <Figure value={weight > 0 ? weight.toFixed(2) : '--'} label={t('体重(kg)')} />
        <Figure value={bodyFat ? `${bodyFat.toFixed(1)}%` : '--'} label={t('体脂率')} />
      </View>
    </View>
  );
}

const Figure = ({ value, label }: { value: string; label: string }) => (
  <View>
    <Text size="title" weight="700">
      {value}
    </Text>
    <Text size="note" tone="sub">
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingVertical: 18,
    paddingHorizontal: 20,
    borderRadius: 24,
    borderWidth: 1,
  },
  index: { flex: 1, alignItems: 'center' },
  others: { flex: 1, gap: 12, paddingStart: 24, borderStartWidth: 1, borderColor: GOLD_LINE },
});
