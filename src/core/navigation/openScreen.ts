import { openPrepared } from './prepareScreen';
import type { ScreenPath } from './screens';

type AskAhead = (path: ScreenPath) => void;

let askAhead: AskAhead | undefined;

/** Names who asks, at each tap, for what the coming screen will show. Gives its undoing. */
export function askAheadWith(ask: AskAhead): () => void {
  askAhead = ask;
  return () => {
    if (askAhead === ask) askAhead = undefined;
  };
}

/** Answers a tap that leads to another screen: what it needs is on its way at once, and `open` opens it. */
export function openScreen(path: ScreenPath, open: () => void): void {
  askAhead?.(path);
  void openPrepared(path, open);
}
