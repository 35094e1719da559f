/** All places of a text that fit a pattern. `matchAll` leaves out the named groups in the engine of phones. */
export function allMatches(text: string, pattern: RegExp): RegExpExecArray[] {
  const found: RegExpExecArray[] = [];
  let match: RegExpExecArray | null;
  pattern.lastIndex = 0;
  do {
    match = pattern.exec(text);
    if (match) found.push(match);
    // What gets no further would fit for ever.
  } while (match && pattern.lastIndex > match.index);
  return found;
}
