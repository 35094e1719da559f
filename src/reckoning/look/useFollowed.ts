import { useEffect, useRef, useState } from 'react';

import { prefersStillness } from '@/core/screen/motion/motion';

/** Goes to a number slowly, from zero at first; at once where the system asks for less motion. */
export function useFollowed(target: number, durationMs: number, delayMs = 0): number {
  const [value, setValue] = useState(() => (prefersStillness() ? target : 0));
  const reached = useRef(value);
  useEffect(() => {
    const from = reached.current;
    if (from === target) return;
    const duration = prefersStillness() ? 1 : durationMs;
    const start = performance.now() + delayMs;
    const step = (now: number) => {
      const passed = Math.min(1, Math.max(0, (now - start) / duration));
      reached.current = from + (target - from) * (1 - (1 - passed) ** 3);
      setValue(reached.current);
      if (passed < 1) frame = requestAnimationFrame(step);
    };
    let frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [target, durationMs, delayMs]);
  return value;
}
