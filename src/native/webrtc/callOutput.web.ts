/** A browser leaves it to the system. */
export const CHOOSES_OUTPUT = false;
