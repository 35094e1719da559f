import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type IndexBarProps = {
  letters: readonly string[];
  topLabel: string;
  onTop: () => void;
  onLetter: (letter: string) => void;
};

/** One letter for each part of a long list, along its edge. */
export function IndexBar({ letters, topLabel, onTop, onLetter }: IndexBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.edge, { paddingBottom: bottom }]}>
      <View style={styles.bar}>
        <Touch aria-label={topLabel} onPress={onTop} style={styles.mark}>
          <Icon name="caret-up" size={12} tone="primaryDeep" />
        </Touch>
        {letters.map((letter) => (
          <Touch key={letter} onPress={() => onLetter(letter)} style={styles.mark}>
            <Text size={11} weight="600" tone="primaryDeep" maxFontSizeMultiplier={1}>
              {letter}
            </Text>
          </Touch>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    width: 36,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // All letters fit the lowest screen: they share its height.
  bar: { flexShrink: 1, maxHeight: 600 },
  mark: { flexShrink: 1, flexBasis: 22, minHeight: 14, alignItems: 'center', justifyContent: 'center' },
});
