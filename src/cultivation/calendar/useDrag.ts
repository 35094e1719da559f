import { useEffect, useEffectEvent, useState } from 'react';
import { PanResponder } from 'react-native';

/** How far a finger has moved, and how fast it was in points a millisecond. */
export type Drag = { dx: number; dy: number; vx: number; vy: number };

type DragRules = {
  /** From here on it is a drag of this kind, and no press. */
  begins: (drag: Drag) => boolean;
  follow?: (drag: Drag) => void;
};

const NOWHERE: Drag = { dx: 0, dy: 0, vx: 0, vy: 0 };

/**
 * Handlers for a view that is dragged. The rules of the first moment hold, since a gesture ends with the handlers that
 * it began with; `onRelease` is always the latest. A drag that something else took over ends where it began.
 */
export function useDrag(rules: DragRules, onRelease: (drag: Drag) => void) {
  const [released, setReleased] = useState<Drag>();
  const release = useEffectEvent(onRelease);
  useEffect(() => {
    if (released) release(released);
  }, [released]);
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, drag) => rules.begins(drag),
      onPanResponderMove: (_, drag) => rules.follow?.(drag),
      onPanResponderRelease: (_, { dx, dy, vx, vy }) => setReleased({ dx, dy, vx, vy }),
      onPanResponderTerminate: () => setReleased({ ...NOWHERE }),
    }),
  );
  return responder.panHandlers;
}
