import { ScrollView, type ScrollViewProps } from 'react-native';

export { View as KeyboardAvoidingView } from 'react-native';

/** A browser keeps the focused field in view itself, by scrolling: that is no drag that ends the typing. */
export const KeyboardAwareScrollView = (props: ScrollViewProps) => (
  <ScrollView {...props} keyboardDismissMode="none" />
);
export const useIsKeyboardShown = () => false;
