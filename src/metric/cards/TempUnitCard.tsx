/*
 * Lets the reader switch between the two temperature units. It keeps no choice of its own: the
 * current unit comes in as a prop, a press goes out through onChange, and the mark moves only when
 * the parent passes the new unit back.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { T, WHITE } from '@/core/theme/tokens';

import type { TempUnit } from '@/core/vitals/temperature';
import { MetricPanel } from './MetricPanel';

/**
 * The order here is the order on screen. Each letter also serves as key, as end of the test id and
 * as label after the degree sign.
 */
const UNITS: readonly TempUnit[] = ['C', 'F'];

/**
 * onChange is called on every press, also for the unit already chosen, so it has to bear being
 * given the same value again.
 */
type TempUnitCardProps = { unit: TempUnit; onChange: (unit: TempUnit) => void };

/**
 * The word for the unit is used twice: as visible text, and as the label of the radio group, which
 * would otherwise be announced without a name.
 */
export function TempUnitCard({ unit, onChange }: TempUnitCardProps) {
  const { t, palette } = useSettings();
  return (
    <MetricPanel>
      <View style={styles.row}>
        <Text weight="600">{t('单位')}</Text>
        <View
          role="radiogroup"
          aria-label={t('单位')}
          style={[styles.track, { backgroundColor: palette.primaryLight }]}
        >
          {UNITS.map((one) => (
            <Touch
              key={one}
              testID={`temp-unit-${one}`}
              role="radio"
              aria-checked={one === unit}
              onPress={() => onChange(one)}
              style={[styles.unit, one === unit && styles.chosen]}
            >
              <Text weight="700" tone="sub" style={one === unit && styles.onAccent}>
                {`°${one}`}
              </Text>
            </Touch>
          ))}
        </View>
      </View>
    </MetricPanel>
  );
}

/**
 * The radius of 22 is half the minimum height of 44, which rounds the ends fully; the track has
 * the same radius so that the chosen half fits its ends.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  track: { flexDirection: 'row', borderRadius: 22 },
  unit: { minWidth: 64, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  chosen: { backgroundColor: T.gold },
  onAccent: { color: WHITE },
});
