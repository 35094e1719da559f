import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useChangeAnnounced } from '@/core/screen/Announced';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

import { getBMILabel, type BodyRecord } from './bodyRecord';

type LatestFiguresProps = { record?: BodyRecord; isChild: boolean };

/** What the last weighing of the period says, if there is one; "--" for what nobody measured. */
export function LatestFigures({ record, isChild }: LatestFiguresProps) {
  const { palette, t } = useSettings();
  const { bmi = 0, weight = 0, bodyFat = 0 } = record ?? {};
  const { text, color = palette.dim } = getBMILabel(bmi, isChild);
  // A weight that was just written down comes with what it means.
  const said = [`${weight} kg`, ...(bmi > 0 ? [`BMI ${bmi} · ${t(text)}`] : [])].join('\n');
  useChangeAnnounced(record ? said : '');
  if (!record) return null;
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
