import { ctx } from 'expo-router/_ctx';

import { pause } from '@/core/requests/pause';

import type { ScreenPath } from './screens';

/** Brings the code of a screen before it is opened. Rejects when it does not arrive. */
export const prepareScreen = async (path: ScreenPath): Promise<unknown> => ctx(fileOf(path));

function fileOf(path: ScreenPath): string {
  const name = path.slice(1) || 'index';
  const ofTab = `./(tabs)/${name}.tsx`;
  return ctx.keys().includes(ofTab) ? ofTab : `./${name}.tsx`;
}

/** The first screen stands by then. */
const AFTER_START_MS = 2500;

const foreseen = new Set<ScreenPath>();
let lastForeseen: Promise<unknown> = pause(AFTER_START_MS);

const untilIdle = () =>
  new Promise<unknown>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/** Whoever pays for what arrives gets only what everybody opens. */
function isWorthIt(path: ScreenPath): boolean {
  const { saveData, type } = (navigator as { connection?: Connection }).connection ?? {};
  return !saveData && (type !== 'cellular' || fileOf(path).includes('(tabs)'));
}
type Connection = { saveData?: boolean; type?: string };

/** Brings the code of a screen that may be opened next, one after the other and while nothing else is to be done. */
export function foresee(path: ScreenPath): void {
  if (foreseen.has(path) || !isWorthIt(path)) return;
  foreseen.add(path);
  lastForeseen = lastForeseen
    .then(untilIdle)
    .then(() => prepareScreen(path))
    .catch(() => {});
}

/** A tap is answered by then, also when the code is still on its way. */
const PATIENCE_MS = 200;

const awaited = new Set<ScreenPath>();
let lastTurn = Promise.resolve();

/**
 * Opens a screen when its code is there, or patience has ended. Opened at once it would be empty at first, and React
 * holds a finished screen back for 300 ms after an empty one. A second tap in between opens nothing more.
 * Gives nothing back: an effect that ends with it would take that for its undoing.
 */
export function openPrepared(path: ScreenPath, open: () => void): void {
  if (awaited.has(path)) return;
  awaited.add(path);
  const code = prepareScreen(path).catch(() => {});
  const arrival = Promise.race([code, pause(PATIENCE_MS)]);
  // What was asked for first is opened first.
  lastTurn = Promise.all([arrival, lastTurn]).then(() => void awaited.delete(path));
  void lastTurn.then(open);
}
