/** On a phone the start waits for nobody: all code is there. */
export const firstWords = async (): Promise<void> => {};
