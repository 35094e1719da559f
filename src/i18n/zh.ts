/**
 * Marks source texts that stand in a table and go through `t` later: one text, or a table with all the Chinese in it.
 * By this mark the lint finds the ones that have no English yet.
 */
export const zh = <Texts>(texts: Texts): Texts => texts;
