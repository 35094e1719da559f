import { ctx } from 'expo-router/_ctx';

/** Brings the code of a screen, "chat", before it is opened. Rejects when it does not arrive. */
export const prepareScreen = async (name: string): Promise<unknown> => ctx(`./${name}.tsx`);
