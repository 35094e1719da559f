import type { ViewProps } from 'react-native';

/** Lets a screen reader press what a finger has to hold. */
export const readerPress = (press: () => void): ViewProps => ({
  accessible: true,
  // iOS
  onAccessibilityTap: press,
  // Android
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
});
