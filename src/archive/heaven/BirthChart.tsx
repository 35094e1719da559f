/*
 * Draws a birth chart as a row of pillars, with two labelled readings in a box underneath. The
 * data arrives finished in the props, so nothing is worked out here and texts only pass through
 * `t` on their way to the screen. Characters and colours meet by position: the first character of
 * `ganZhi` takes `colors[0]`, the second `colors[1]`.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { ReadingBox } from '../look/cardParts';

import type { AstronomySection } from './astronomySection';

/**
 * `bazi` is optional in the section and this strips the undefined, so a caller has to check that
 * there is a birth before rendering the chart.
 */
type BirthChartProps = NonNullable<AstronomySection['bazi']>;

/** The eight characters of a birth, each in the colour of its element. */
export function BirthChart({ pillars, dayAnalysis, pattern }: BirthChartProps) {
  const { t } = useSettings();
  // A cell's fill is its colour with `33` appended, an alpha of 51/255 or 20 percent, which needs
  // six-digit hex colours. A character that `t` leaves unchanged is set large; one that becomes a
  // word is set smaller to suit the 46-point cell.
  return (
    <>
      <View style={styles.pillars}>
        {pillars.map(({ label, ganZhi, colors, elements }) => (
          <View key={label} style={styles.pillar}>
            <Text size="note" tone="sub">
              {t(label)}
            </Text>
            {[...ganZhi].map((character, index) => (
              <View
                key={index}
                style={[styles.cell, { backgroundColor: `${colors[index]}33`, borderColor: colors[index] }]}
              >
                <Text
                  size={t(character) === character ? 'title' : 'reading'}
                  weight="700"
                  color={colors[index]}
                >
                  {t(character)}
                </Text>
              </View>
            ))}
            <Text size="note" tone="sub">
              {[...elements].map(t).join(' ')}
            </Text>
          </View>
        ))}
      </View>
      <ReadingBox lines={[t('日柱分析：') + t(dayAnalysis), t('命盘解读：') + t(pattern)]} />
    </>
  );
}

const styles = StyleSheet.create({
  pillars: { flexDirection: 'row', justifyContent: 'space-around' },
  pillar: { alignItems: 'center', gap: 7 },
  cell: {
    width: 46,
    height: 46,
    borderRadius: 13,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
