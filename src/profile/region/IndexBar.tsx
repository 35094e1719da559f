import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Adjustable } from '@/core/screen/press/Adjustable';
import { Text } from '@/core/screen/Text';

type IndexBarProps = {
  letters: readonly string[];
  onTop: () => void;
  onLetter: (letter: string) => void;
};

/** The first letters of a long list, along its edge: a finger goes over them as over one control. */
export function IndexBar({ letters, onTop, onLetter }: IndexBarProps) {
  const { t } = useSettings();
  const { bottom } = useSafeAreaInsets();
  const [at, setAt] = useState(0);
  const [height, setHeight] = useState(0);

  const go = (place: number) => {
    setAt(place);
    if (place === 0) onTop();
    else onLetter(letters[place - 1]);
  };
  const touch = ({ nativeEvent: { locationY } }: GestureResponderEvent) => {
    const place = Math.floor((locationY / height) * (letters.length + 1));
    return Math.min(letters.length, Math.max(0, place));
  };
  return (
    <View style={[styles.edge, { paddingBottom: bottom }]}>
      <Adjustable
        aria-label={t('按首字母跳转')}
        text={at === 0 ? t('回到顶部') : letters[at - 1]}
        at={at}
        last={letters.length}
        onStep={go}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => go(touch(event))}
        onResponderMove={(event) => {
          if (touch(event) !== at) go(touch(event));
        }}
        style={styles.bar}
      >
        <View style={styles.mark}>
          <Icon name="caret-up" size={12} tone="primaryDeep" />
        </View>
        {letters.map((letter) => (
          <View key={letter} style={styles.mark}>
            <Text size="mark" weight="600" tone="primaryDeep" maxFontSizeMultiplier={1}>
              {letter}
            </Text>
          </View>
        ))}
      </Adjustable>
    </View>
  );
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    width: 44,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // All letters fit the lowest screen: they share its height.
  bar: { flexShrink: 1, maxHeight: 600, cursor: 'pointer' },
  // The finger's place counts from the bar's own top.
  mark: {
    flexShrink: 1,
    flexBasis: 22,
    minHeight: 14,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
