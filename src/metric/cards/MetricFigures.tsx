/*
 * Sets captioned values next to one another in columns of equal width. Each column has its icons
 * and caption above, and the value with its unit below. The value passes through inReadersFigures,
 * while unitSide styles the row for the unit; nothing is reckoned or remembered here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { unitSide } from '@/core/screen/text/readingOrder';
import type { TypeSize } from '@/core/theme/type';
import { inReadersFigures } from '@/i18n/dayInFigures';

export type MetricFigure = {
  /**
   * Also the React key of the column, so the captions within one row must differ.
   */
  caption: string;
  /**
   * Text is allowed for composed values, such as a blood pressure of '120/80', which no single
   * number can hold.
   */
  value: string | number;
  unit?: string;
  /**
   * Each name doubles as a key, so an icon may occur once in a figure.
   */
  icons?: readonly IconName[];
  /** There is none: it stands back. */
  isMissing?: boolean;
};

/** Two or three values side by side, with a hairline between them. */
export function MetricFigures({
  figures,
  size = 'title',
}: {
  figures: readonly MetricFigure[];
  size?: TypeSize;
}) {
  const { palette } = useSettings();
  return (
    <View style={styles.row}>
      {figures.map(({ caption, value, unit, icons, isMissing }, index) => (
        <Fragment key={caption}>
          {index > 0 && <View style={[styles.line, { backgroundColor: palette.border }]} />}
          <View style={styles.figure}>
            <View style={styles.caption}>
              {icons?.map((name) => (
                <Icon key={name} name={name} size={14} tone="primary" />
              ))}
              <Text size="note" tone="sub" style={styles.words}>
                {caption}
              </Text>
            </View>
            <View style={[styles.value, unitSide(unit ?? '')]}>
              <Text size={size} weight="700" tone={isMissing ? 'dim' : 'text'} style={styles.words}>
                {inReadersFigures(value)}
              </Text>
              {!!unit && (
                <Text size="note" tone="sub">
                  {unit}
                </Text>
              )}
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The equal flex gives each figure the same width whatever its text. The value row may wrap, which
 * lets a unit drop below a long value instead of being squeezed beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { width: 1, height: 36 },
  figure: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 4 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  value: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 4,
  },
  words: { textAlign: 'center' },
});
