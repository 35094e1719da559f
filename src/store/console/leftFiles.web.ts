/** A browser's camera gives the picture itself, and its reports go where their reader puts them. */
export const dropLeftFiles = (): void => {};
