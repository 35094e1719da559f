/** A browser ends no page behind its camera. */
export const takeLeftPhoto = async (): Promise<string | undefined> => undefined;
