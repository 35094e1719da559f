import { createContext, use, type ComponentRef } from 'react';
import { Keyboard, type ScrollView, type View } from 'react-native';

type Part = ComponentRef<typeof View> | null;

/** Brings what has just appeared on the page into view. */
export const RevealContext = createContext<(part: Part) => void>(() => {});
export const useReveal = () => use(RevealContext);

/** Scrolls to the page's end when the part lies below the window, or behind the keyboard. */
export function revealIn(page: ComponentRef<typeof ScrollView> | null, part: Part, windowHeight: number) {
  const end = (Keyboard.isVisible() && Keyboard.metrics()?.screenY) || windowHeight;
  if (part && part.getBoundingClientRect().bottom > end) page?.scrollToEnd();
}
