/** Reckons what a text comes to once, however often it is asked. Of so many texts the answers are kept. */
export function remembered<Answer extends object>(
  reckon: (text: string) => Answer,
  { most }: { most: number },
): (text: string) => Answer {
  const known = new Map<string, Answer>();
  return (text) => {
    const answer = known.get(text) ?? reckon(text);
    if (known.size >= most) known.clear();
    known.set(text, answer);
    return answer;
  };
}
