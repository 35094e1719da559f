import { foresee, openPrepared, prepareScreen } from './prepareScreen';
import type { ScreenPath, Screens } from './screens';

type AskAhead = <P extends ScreenPath>(path: P, params?: Screens[P]) => void;

let askAhead: AskAhead | undefined;

/** Names who asks, at each tap, for what the coming screen will show. Gives its undoing. */
export function askAheadWith(ask: AskAhead): () => void {
  askAhead = ask;
  return () => {
    if (askAhead === ask) askAhead = undefined;
  };
}

/** Answers a tap that leads to another screen: what it needs is on its way at once, and `open` opens it. */
export function openScreen<P extends ScreenPath>(path: P, open: () => void, params?: Screens[P]): void {
  askAhead?.(path, params);
  void openPrepared(path, open);
}

/** What a tap does that leads to another screen: it can be prepared, since a finger is down for a while before it has tapped. */
export type Way = (() => void) & { prepare: () => void };

/** Its screen's code comes as soon as nothing else is to be done: a button that leads there is in sight. */
export function wayTo<P extends ScreenPath>(path: P, open: () => void, params?: Screens[P]): Way {
  foresee(path);
  const prepare = () => {
    askAhead?.(path, params);
    // Should it not arrive, the tap asks again.
    prepareScreen(path).catch(() => {});
  };
  return Object.assign(() => openScreen(path, open, params), { prepare });
}

/** For whatever can be pressed, as a finger comes down on it. */
export const prepareWay = (press: unknown): void => (press as Partial<Way> | undefined | null)?.prepare?.();
