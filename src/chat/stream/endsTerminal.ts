const ENDS = '。！？…；;」』）)】>?!."|';

/** Whether a text ends like a finished answer; "|" closes a row of a table. */
export function endsTerminal(text: string): boolean {
  const said = text.trimEnd();
  return said === '' || ENDS.includes(said.at(-1)!);
}

const SHORTEST_CUT = 160;

/** Whether the answer broke off in the middle: a short one may end as it likes. */
export const looksCutOff = (text: string): boolean => text.length >= SHORTEST_CUT && !endsTerminal(text);

const SHORTEST_STORED_CUT = 30;

/** Whether a stored answer ends within a sentence: the app was closed while it came, and nobody asked for the rest. */
export const wasCutOff = (text: string): boolean =>
  looksCutOff(text) || (text.length >= SHORTEST_STORED_CUT && /[\p{L}，、：,:]$/u.test(text.trimEnd()));
