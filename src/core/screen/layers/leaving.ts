import { pause } from '@/core/requests/pause';

/** How many layers are on their way out, and what comes after them. */
let leaving = 0;
const next = new Set<() => void>();

/** What comes next waits until this is called back. */
export function holdNextLayer(): () => void {
  leaving += 1;
  // A task later the screen has been drawn without the last one: iOS drops what is to come in the same stroke.
  return () => void setTimeout(letNextCome);
}

function letNextCome() {
  leaving -= 1;
  if (leaving) return;
  const arriving = [...next];
  next.clear();
  for (const come of arriving) come();
}

/** Calls back as soon as no layer is on its way out, unless it is called off. */
export function afterLayers(come: () => void): () => void {
  if (leaving) next.add(come);
  else come();
  return () => void next.delete(come);
}

/** Resolves once what was closed just now has gone. */
export async function layersGone(): Promise<void> {
  // By then the screen knows what the present press has closed.
  await pause(0);
  await new Promise<void>((resolve) => void afterLayers(resolve));
}
