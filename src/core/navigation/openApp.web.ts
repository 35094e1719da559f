/** A browser claims that it can open every address, and says nothing when no app takes it. */
export const openApp = async (): Promise<boolean> => false;
