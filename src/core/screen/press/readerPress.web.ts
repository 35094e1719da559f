import type { GestureResponderEvent } from 'react-native';

/** Lets a key or a screen reader press what a finger has to hold: a click of theirs counts no presses. */
export const readerPress = (press: () => void) => ({
  accessible: true,
  onClick: ({ nativeEvent }: GestureResponderEvent) => {
    if ((nativeEvent as unknown as MouseEvent).detail === 0) press();
  },
});
