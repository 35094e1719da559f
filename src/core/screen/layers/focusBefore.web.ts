/** What has the focus, or had it until it was disabled, as many a button is while it works. */
let last: EventTarget | null = null;
document.addEventListener('focusin', ({ target }) => (last = target));
document.addEventListener('focusout', ({ target }) => {
  if (!(target as Element).matches(':disabled')) last = null;
});

/**
 * Remembers what has the focus and gives the way back to it. Asked before a layer is drawn: a field in it may take the
 * focus at once. The way leads nowhere when something else has the focus by then.
 */
export function focusBefore(): (() => void) | undefined {
  const element = last;
  if (!(element instanceof HTMLElement)) return undefined;
  return () => {
    if (document.activeElement === document.body) element.focus({ preventScroll: true });
  };
}
