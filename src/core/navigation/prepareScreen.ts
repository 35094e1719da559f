import type { ScreenPath } from './screens';

/** On a phone every screen's code is there from the start. */
export const prepareScreen = async (_path: ScreenPath): Promise<unknown> => undefined;

export const foresee = (_path: ScreenPath): void => {};

export const openPrepared = (_path: ScreenPath, open: () => void): void => open();
