import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { breakInEqualShares } from '@/core/screen/text/longWords';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import type { ChoicesProps } from './Choices';
import { useLabel } from './Labelled';

type SegmentsProps<Option> = ChoicesProps<Option> & {
  /** Each opens a part of the page. */
  areTabs?: boolean;
  testIDOf?: (option: Option) => string;
};

/** Two to five choices side by side, of which one always holds. */
export function Segments<Option>({
  label,
  options,
  nameOf = String,
  isChosen,
  onChoose,
  areTabs = false,
  testIDOf,
}: SegmentsProps<Option>) {
  const { palette, isDark, fontScale } = useSettings();
  const isWordy = breakInEqualShares(options.map(nameOf), fontScale);
  return (
    <View
      role={areTabs ? 'tablist' : 'radiogroup'}
      aria-label={useLabel(label)}
      style={[styles.track, isWordy && styles.wraps, { backgroundColor: palette.primaryLight }]}
    >
      {options.map((option) => (
        <Touch
          key={nameOf(option)}
          testID={testIDOf?.(option)}
          {...(areTabs
            ? { role: 'tab', 'aria-selected': isChosen(option) }
            : { role: 'radio', 'aria-checked': isChosen(option) })}
          onPress={() => onChoose(option)}
          style={[
            styles.segment,
            isWordy && styles.wide,
            isChosen(option) && [
              styles.chosen,
              { backgroundColor: isDark ? hexToRgba(palette.primary, 0.3) : palette.card },
            ],
          ]}
        >
          <Text
            size="body"
            weight={isChosen(option) ? '700' : '400'}
            tone={isChosen(option) ? (isDark ? 'text' : 'primaryDeep') : 'sub'}
            style={styles.name}
          >
            {nameOf(option)}
          </Text>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 3, borderRadius: 16 * REACH },
  segment: {
    flex: 1,
    minHeight: 44 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 13 * REACH,
  },
  // A word that its share would cut takes the room of shorter ones, if need be in a second row.
  wraps: { flexWrap: 'wrap' },
  wide: { flexBasis: 'auto', paddingHorizontal: 8 },
  chosen: { boxShadow: '0 2px 8px rgba(60, 34, 140, 0.12)' },
  name: { textAlign: 'center' },
});
