/** On a phone the system itself leads a screen reader back to where it was. */
export const focusBefore = (): (() => void) | undefined => undefined;
