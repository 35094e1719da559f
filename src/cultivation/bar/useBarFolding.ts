import { useEffect, useRef, useState } from 'react';

import { useIsKeyboardShown } from '@/core/screen/frame/keyboard';

import type { InputBarMode } from '../settings/inputBarMode';

const UNFOLDS_AFTER_MS = 1200;
/** A press on the bar moves the list below it a little. */
const AFTER_PRESS_MS = 900;

/** The bar makes room while somebody reads on, and comes back when they rest. */
export function useBarFolding(mode: InputBarMode) {
  const isKeyboardShown = useIsKeyboardShown();
  const [isFolded, setIsFolded] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const pressedAt = useRef(0);
  const unfolding = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(unfolding.current), []);

  const expand = () => {
    clearTimeout(unfolding.current);
    setIsFolded(false);
  };
  return {
    collapsed: mode === 'auto' && isFolded && !isKeyboardShown,
    onExpand: expand,
    onFocusChange: setIsFocused,
    onPressDown: () => {
      pressedAt.current = Date.now();
      expand();
    },
    /** Without an offset a finger moves on the list. */
    followList: (offset?: number) => {
      if (mode !== 'auto' || isFocused || isKeyboardShown) return;
      if (Date.now() - pressedAt.current < AFTER_PRESS_MS) return;
      expand();
      if (offset !== undefined && offset <= 0) return;
      setIsFolded(true);
      unfolding.current = setTimeout(() => setIsFolded(false), UNFOLDS_AFTER_MS);
    },
  };
}
