/** The app on a device is not left by mistake. */
export const useAskBeforeLeaving = (_isNeeded: boolean): void => {};
