/** On a phone every screen's code is there from the start. */
export const prepareScreen = async (_name: string): Promise<unknown> => undefined;
