/** How long pieces of text are gathered: more often nobody can read, and each time the list draws. */
const GATHER_MS = 50;

/** Hands on the first piece at once and gathers those that come right after it. Nothing is lost or reordered. */
export function gatherText(deliver: (text: string) => void) {
  let gathered = '';
  let pause: ReturnType<typeof setTimeout> | undefined;

  const flush = () => {
    clearTimeout(pause);
    pause = undefined;
    if (!gathered) return;
    const text = gathered;
    gathered = '';
    pause = setTimeout(flush, GATHER_MS);
    deliver(text);
  };

  return {
    push(text: string) {
      gathered += text;
      if (!pause) flush();
    },
    flush,
  };
}
