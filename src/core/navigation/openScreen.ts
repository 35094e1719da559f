import { openPrepared, prepareScreen } from './prepareScreen';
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

/** For whatever a tap on it leads to another screen: a finger is down for a tenth of a second before it has tapped. */
export const leadingTo = <P extends ScreenPath>(path: P, params?: Screens[P]) => ({
  onPressIn() {
    askAhead?.(path, params);
    // Should it not arrive, the tap asks again.
    prepareScreen(path).catch(() => {});
  },
});
