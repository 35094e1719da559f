/** The app on a device is not left by mistake. */
export const useAskBeforeClosing = (_isNeeded: boolean): void => {};
