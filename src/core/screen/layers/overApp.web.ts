/** A browser's own windows come over everything, and only at once: it takes a later one for an advertisement. */
export const overApp = <Answer>(open: () => Promise<Answer>): Promise<Answer> => open();
