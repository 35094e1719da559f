/**
 * Remembers what has the focus and gives the way back to it. Asked before a layer is drawn: a field in it may take the
 * focus at once. The way leads nowhere when something else has the focus by then.
 */
export function focusBefore(): (() => void) | undefined {
  const { activeElement: element } = document;
  if (!(element instanceof HTMLElement) || element === document.body) return undefined;
  return () => {
    if (document.activeElement === document.body) element.focus({ preventScroll: true });
  };
}
