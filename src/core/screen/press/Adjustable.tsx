import type { ComponentProps } from 'react';
import { View } from 'react-native';

type AdjustableProps = ComponentProps<typeof View> & {
  /** What holds now, in words. */
  text: string;
  /** Its place among the steps, from 0 to `last`. */
  at: number;
  last: number;
  onStep: (at: number) => void;
};

const KEY_STEPS: Record<string, number | undefined> = {
  ArrowUp: -1,
  ArrowLeft: -1,
  ArrowDown: 1,
  ArrowRight: 1,
  PageUp: -5,
  PageDown: 5,
  Home: -Infinity,
  End: Infinity,
};

/** Lets those who cannot see or drag a control go through its steps: by swiping up and down, or by arrow keys. */
export function Adjustable({ text, at, last, onStep, ...view }: AdjustableProps) {
  const step = (by: number) => {
    const next = Math.min(last, Math.max(0, at + by));
    if (next !== at) onStep(next);
  };
  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-valuetext={text}
      aria-valuemin={0}
      aria-valuemax={last}
      aria-valuenow={at}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onKeyDown={(event) => {
        const by = KEY_STEPS[event.nativeEvent.key];
        if (!by) return;
        event.preventDefault();
        step(by);
      }}
      {...view}
    />
  );
}
