import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

/** "cancel" while the finger is where its lifting throws away what was said. */
export type HoldState = 'idle' | 'recording' | 'cancel';

/** How far up the finger goes to take its words back. */
const CANCEL_RISE = 60;

type HoldAreaProps = {
  label: string;
  hold: HoldState;
  onStart: () => void;
  /** The finger has gone up to take its words back, or has come down again. */
  onTurn: (hold: HoldState) => void;
  onFinish: () => void;
  onCancel: () => void;
  children: ReactNode;
};

/** One speaks for as long as a finger rests on it. */
export function HoldArea({ label, hold, onStart, onTurn, onFinish, onCancel, children }: HoldAreaProps) {
  const startY = useRef(0);
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    startY.current = nativeEvent.pageY;
    onStart();
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const next = startY.current - nativeEvent.pageY > CANCEL_RISE ? 'cancel' : 'recording';
    if (hold !== 'idle' && hold !== next) onTurn(next);
  };
  return (
    <View
      accessible
      role="button"
      aria-label={label}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={press}
      onResponderMove={move}
      onResponderRelease={hold === 'cancel' ? onCancel : onFinish}
      onResponderTerminate={onCancel}
      style={styles.area}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, minHeight: 44, userSelect: 'none' } });
