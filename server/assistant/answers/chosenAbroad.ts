import type { Say } from '../../core/speaker';
import { BLEND_ANSWER, MUSIC_ANSWER } from '../../english/answers';

/** How the pages of scents and music tell what they have chosen for the day, each with what is said of it. */
const CHOSEN = [
  ['今日香方：{oils}，加入{base}。{method}', BLEND_ANSWER],
  ['今日配乐：{instrument}，{style}。{why}', MUSIC_ANSWER],
] as const;

/** The answer to whoever comes from such a page: what that has told in their language begins with the same words. */
export function chosenAbroad(text: string, say: Say): string | undefined {
  const lines = text.split('\n');
  for (const [sentence, answer] of CHOSEN) {
    const beginning = say(sentence).split('{')[0].trim();
    const told = beginning && lines.find((line) => line.startsWith(beginning));
    if (told) return say(answer, { chosen: told.slice(beginning.length).trim() });
  }
  return undefined;
}
