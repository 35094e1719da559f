import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

import { Icon, type IconName } from '../Icon';
import { Text } from '../Text';
import { breakInEqualShares } from '../text/longWords';
import { Touch } from '../Touch';

type LineTabsProps<Tab> = {
  tabs: readonly Tab[];
  nameOf: (tab: Tab) => string;
  iconOf?: (tab: Tab) => IconName;
  isChosen: (tab: Tab) => boolean;
  onChoose: (tab: Tab) => void;
  testIDOf?: (tab: Tab) => string;
  style?: StyleProp<ViewStyle>;
};

/** So many letters are too few to break. */
const SHORT = 8;

/** The parts of a page, side by side; a line marks the open one. */
export function LineTabs<Tab>(props: LineTabsProps<Tab>) {
  const { tabs, nameOf, iconOf, isChosen, onChoose, testIDOf, style } = props;
  const { palette, fontScale, isLargeType } = useSettings();
  const isWordy = isLargeType || breakInEqualShares(tabs.map(nameOf), fontScale);
  const [size, openTone] = iconOf ? ([14, 'text'] as const) : ([15, 'primaryDeep'] as const);
  return (
    <View role="tablist" style={[styles.tabs, style]}>
      {tabs.map((tab) => {
        const isOpen = isChosen(tab);
        const tone = isOpen ? openTone : 'sub';
        return (
          <Touch
            key={nameOf(tab)}
            testID={testIDOf?.(tab)}
            role="tab"
            aria-selected={isOpen}
            onPress={() => onChoose(tab)}
            style={[
              styles.tab,
              isWordy && styles.asWideAsItsWord,
              isWordy && nameOf(tab).length <= SHORT && styles.whole,
            ]}
          >
            <View style={styles.label}>
              {iconOf && !isLargeType && <Icon name={iconOf(tab)} size={16} tone={tone} />}
              <Text
                size={size}
                weight={isOpen ? '700' : '400'}
                tone={tone}
                numberOfLines={2}
                style={styles.words}
              >
                {nameOf(tab)}
              </Text>
            </View>
            <View style={[styles.line, isOpen && { backgroundColor: palette.primary }]} />
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 5,
  },
  // A long word takes from the short ones instead of breaking.
  asWideAsItsWord: { flexBasis: 'auto' },
  whole: { flexShrink: 0 },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  words: { flexShrink: 1, lineHeight: undefined, textAlign: 'center' },
  line: { width: 26, height: 3, borderRadius: 2 },
});
