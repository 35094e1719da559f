/*
 * Draws a round badge with the first character of a name, hidden from screen readers. Spreading
 * the name splits it by code point, so a character stored as a surrogate pair is not cut in half.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

/** Somebody by the first character of their name; the user has a ring. */
export function FirstLetter({ name, isOwn = false }: { name: string; isOwn?: boolean }) {
  const { palette } = useSettings();
  return (
    <View
      aria-hidden
      style={[
        styles.circle,
        { backgroundColor: palette.primaryLight, borderColor: isOwn ? palette.primary : 'transparent' },
      ]}
    >
      <Text size="heading" weight="700" tone="primaryDeep">
        {[...name][0]}
      </Text>
    </View>
  );
}

/**
 * The border is 2 wide for everybody and merely transparent for others, so the user's ring does
 * not shift the letter.
 */
const styles = StyleSheet.create({
  circle: {
    width: 46,
    height: 46,
    borderRadius: 23,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
