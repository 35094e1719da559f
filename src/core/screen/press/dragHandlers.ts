import { PanResponder, type PanResponderGestureState as Drag } from 'react-native';

import { dropIsNoPress } from './dropIsNoPress';

const DRAG_FROM = 6;

type DragRules = {
  /** Along which ways it can be moved; both unless told. */
  way?: 'vertical';
  onMove: (drag: Drag) => void;
  onDrop?: (drag: Drag) => void;
  /** Something else took the gesture over; it counts as dropped unless told. */
  onStop?: (drag: Drag) => void;
};

/** For a small window that floats above the screen: a press belongs to its buttons, a drag to the whole. */
export const dragHandlers = ({ way, onMove, onDrop, onStop = onDrop }: DragRules) =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      Math.max(way === 'vertical' ? 0 : Math.abs(dx), Math.abs(dy)) > DRAG_FROM,
    onPanResponderMove: (_, drag) => onMove(drag),
    onPanResponderRelease: (_, drag) => {
      dropIsNoPress();
      onDrop?.(drag);
    },
    onPanResponderTerminate: (_, drag) => onStop?.(drag),
  }).panHandlers;
