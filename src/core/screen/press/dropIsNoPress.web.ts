const keepAway = (event: Event) => event.stopPropagation();

/** A browser takes the end of a drag for a click, which follows at once. */
export function dropIsNoPress(): void {
  addEventListener('click', keepAway, { capture: true });
  setTimeout(() => removeEventListener('click', keepAway, { capture: true }));
}
