import { useEffect, useEffectEvent } from 'react';

const open: (() => void)[] = [];

function closeTop(event: NavigateEvent) {
  const close = open.at(-1);
  // Only the person's own "back": the app may well move on beneath an open message.
  if (!close || event.navigationType !== 'traverse' || !event.userInitiated || !event.cancelable) return;
  event.preventDefault();
  close();
}

/** The browser's back button closes the topmost layer instead of leaving the page. */
export function useBackCloses(isOpen: boolean, onClose?: () => void): void {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (!isOpen) return;
    const entry = () => close();
    open.push(entry);
    return () => void open.splice(open.indexOf(entry), 1);
  }, [isOpen]);
}

// Older browsers lack this interface: there the button leaves the page.
if ('navigation' in globalThis) navigation.addEventListener('navigate', closeTop);
