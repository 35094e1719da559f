import { useIsFocused } from 'expo-router';
import { useEffect, type RefObject } from 'react';
import type { TextInstance } from 'react-native';

const APP_NAME = document.title;

/** The page bears the title of the open screen, and the focus goes there unless the screen has it already. */
export function useTitleSaid(title: RefObject<TextInstance | null>, words: string): void {
  const isOpen = useIsFocused();
  useEffect(() => {
    if (!isOpen || !words) return;
    document.title = words === APP_NAME ? words : `${words} · ${APP_NAME}`;
    return () => void (document.title = APP_NAME);
  }, [isOpen, words]);

  const hasWords = !!words;
  useEffect(() => {
    if (!hasWords) return;
    const heading = title.current as unknown as HTMLElement | null;
    const focused = document.activeElement;
    // One goes through tabs by keys, and stays on them.
    if (!heading || focused?.matches('[role=tab]')) return;
    const around = heading.closest('[aria-modal=true], .arrival');
    const isCovered = !!document.querySelector('[aria-modal=true]') && !around?.matches('[aria-modal=true]');
    if (isCovered || around?.contains(focused)) return;
    heading.setAttribute('tabindex', '-1');
    heading.focus({ preventScroll: true });
  }, [title, hasWords]);
}
