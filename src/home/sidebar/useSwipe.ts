import { useMemo } from 'react';
import { PanResponder } from 'react-native';

const BEGINS_AT = 15;
const COUNTS_FROM = 50;

/** A mouse that is dragged selects text. */
const isMouse = (event: object) => 'type' in event && event.type === 'mousemove';

/** Handlers for a sideways swipe: to the right with direction 1, to the left with -1. */
export function useSwipe(direction: 1 | -1, onSwipe: () => void) {
  // A gesture that is under way ends with the handlers that it began with.
  return useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: ({ nativeEvent }, { dx, dy }) =>
          dx * direction > BEGINS_AT && Math.abs(dy) < 0.6 * Math.abs(dx) && !isMouse(nativeEvent),
        onPanResponderRelease: (_, { dx }) => {
          if (dx * direction > COUNTS_FROM) onSwipe();
        },
      }).panHandlers,
    [direction, onSwipe],
  );
}
