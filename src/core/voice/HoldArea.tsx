import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { readerPress } from '@/core/screen/press/readerPress';

/**
 * "cancel" while the finger is where its lifting throws away what was said; "tapped" while nothing is held, and the
 * next press sends.
 */
export type HoldState = 'idle' | 'recording' | 'cancel' | 'tapped';

/** How far up the finger goes to take its words back. */
const CANCEL_RISE = 60;

type HoldAreaProps = {
  label: string;
  hold: HoldState;
  /** One tap starts, the next one sends, and nothing has to be held. */
  isTapped?: boolean;
  onStart: (hold: HoldState) => void;
  /** The finger has gone up to take its words back, or has come down again. */
  onTurn: (hold: HoldState) => void;
  onFinish: () => void;
  onCancel: () => void;
  children: ReactNode;
};

/** One speaks for as long as a finger rests on it, or from one press of a key or a screen reader to the next. */
export function HoldArea({
  label,
  hold,
  isTapped = false,
  onStart,
  onTurn,
  onFinish,
  onCancel,
  children,
}: HoldAreaProps) {
  const startY = useRef(0);
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    startY.current = nativeEvent.pageY;
    onStart('recording');
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const next = startY.current - nativeEvent.pageY > CANCEL_RISE ? 'cancel' : 'recording';
    if (hold !== 'idle' && hold !== next) onTurn(next);
  };
  const turn = () => (hold === 'idle' ? onStart('tapped') : onFinish());
  const release = hold === 'cancel' ? onCancel : onFinish;
  return (
    <View
      role="button"
      aria-label={label}
      {...readerPress(turn)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      {...(isTapped
        ? { onResponderRelease: turn }
        : {
            onResponderGrant: press,
            onResponderMove: move,
            onResponderRelease: release,
            // A call or a notice may take the finger away: what was said by then is not lost.
            onResponderTerminate: release,
          })}
      style={styles.area}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, minHeight: 44, userSelect: 'none' } });
