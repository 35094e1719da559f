import type { ComponentProps } from 'react';
import {
  KeyboardAwareScrollView as AwareScrollView,
  useKeyboardState,
} from 'react-native-keyboard-controller';

export { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** How far above the keyboard a focused field stays. */
const CLEARANCE = 100;

export function KeyboardAwareScrollView(props: ComponentProps<typeof AwareScrollView>) {
  return <AwareScrollView bottomOffset={CLEARANCE} {...props} />;
}

export const useIsKeyboardShown = () => useKeyboardState((state) => state.isVisible);
