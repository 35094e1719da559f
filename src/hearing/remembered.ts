/** Reckons what a text comes to once, however often it is asked, and keeps the answers to texts of so many signs together. */
export function remembered<Answer extends object>(
  reckon: (text: string) => Answer,
  { mostSigns }: { mostSigns: number },
): (text: string) => Answer {
  const known = new Map<string, Answer>();
  let signs = 0;
  return (text) => {
    const told = known.get(text);
    if (told) return told;
    const answer = reckon(text);
    signs += text.length;
    if (signs > mostSigns) {
      known.clear();
      signs = text.length;
    }
    known.set(text, answer);
    return answer;
  };
}
