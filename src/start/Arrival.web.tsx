import { useIsFocused } from 'expo-router';
import { useEffect, useRef, type FocusEvent, type ReactNode } from 'react';

type ArrivalProps = {
  /** It holds the places of other screens. */
  isFrame?: boolean;
  children: ReactNode;
};

/**
 * The place of a screen. As long as its code is on its way, the page's own style lets a light breathe there. Whoever
 * comes back to it finds the focus where it was.
 */
export function Arrival({ isFrame = false, children }: ArrivalProps) {
  const isOpen = useIsFocused();
  const last = useRef<HTMLElement>(null);
  useEffect(() => {
    if (isOpen) last.current?.focus({ preventScroll: true });
  }, [isOpen]);
  const remember = ({ target }: FocusEvent<HTMLElement>) => {
    // A field would bring up the keyboard.
    last.current = target.matches('input, textarea') ? null : target;
  };
  const Place = isFrame ? 'div' : 'main';
  return (
    <Place className="arrival" onFocus={remember}>
      {children}
    </Place>
  );
}
