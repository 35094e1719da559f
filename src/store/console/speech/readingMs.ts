/** How long a customer needs to read a line from the mirror. */
export const readingMs = (line: string) => Math.min(Math.max(line.length * 160, 1500), 6000);
