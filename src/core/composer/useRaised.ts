import { useEffect, useRef, useState, type RefObject } from 'react';
import { Keyboard } from 'react-native';

import type { FieldHandle } from '@/core/form/TextBox';
import { useIsKeyboardShown } from '@/core/screen/frame/keyboard';

/** A press on something beside the field arrives after the field has lost its focus. */
const PATIENCE_MS = 150;

/** Whether the composer makes room for typing: while its field has the focus or the keyboard is up. */
export function useRaised(input: RefObject<FieldHandle | null>) {
  const isKeyboardShown = useIsKeyboardShown();
  const [isFocused, setIsFocused] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // Android's back key hides the keyboard and leaves the focus where it was.
    const hiding = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => {
      hiding.remove();
      clearTimeout(leaving.current);
      // A screen that is left keeps its state, and would come back with room for a keyboard that is gone.
      setIsFocused(false);
    };
  }, [input]);

  return {
    isRaised: isFocused || isKeyboardShown,
    handleInputFocus: () => {
      clearTimeout(leaving.current);
      setIsFocused(true);
    },
    handleInputBlur: () => {
      leaving.current = setTimeout(() => setIsFocused(false), PATIENCE_MS);
    },
  };
}
