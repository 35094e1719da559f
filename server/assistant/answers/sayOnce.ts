import { DISCLAIMER } from './adviceText';

/** A shorter sentence, such as "照平常来就好。", may be said again. */
const SHORT = 8;

/** Without the marks by which a text is drawn: a piece of advice is the same in a list and in a sentence. */
export const asHeard = (text: string): string => text.replace(/\*\*|^- /gm, '').replaceAll('：', '，');

/** Whether most of a text has been said. What its reader cannot have may have been left out of it then. */
export function isSaid(text: string, heard: readonly string[]): boolean {
  const sentences = (asHeard(text).match(/[^。！？\n]+[。！？]?/g) ?? []).filter(
    ({ length }) => length > SHORT,
  );
  const known = sentences.filter((sentence) => heard.some((answer) => answer.includes(sentence.trim())));
  return known.length > 0 && known.join('').length * 2 > sentences.join('').length;
}

const HEADS_CARDS = /^(?:\[\[FIGURE\]\]\n)?## 养生建议\n/;

/** Of a heading and its list, what is new; of all else, whether it is. */
function newIn(paragraph: string, heard: readonly string[]): string {
  const isList = /^- /m.test(paragraph);
  if (!isList) return isSaid(paragraph, heard) ? '' : paragraph;
  const lines = paragraph.split('\n').filter((line) => !line.startsWith('- ') || !isSaid(line, heard));
  return lines.some((line) => line.startsWith('- ')) ? lines.join('\n') : '';
}

/** An answer without what was said before in the talk; undefined when what it begins with is known already. */
export function saidOnce(text: string, heard: readonly string[]): string | undefined {
  if (!heard.length) return text;
  const [opening, ...rest] = text.split('\n\n');
  if (isSaid(opening, heard)) return undefined;
  const head = rest.map((part) => HEADS_CARDS.exec(part)?.[0]).find(Boolean);
  const cards: string[] = [];
  const parts = rest.flatMap((part) => {
    const isCard = /^### /.test(part.replace(HEADS_CARDS, ''));
    const left = part === DISCLAIMER ? '' : newIn(part.replace(HEADS_CARDS, ''), heard);
    if (isCard && left) cards.push(left);
    // The advice stands as one piece where its end stood.
    if (part === DISCLAIMER) return cards.length ? [`${head}${cards.join('\n\n')}`, DISCLAIMER] : [];
    return isCard || !left ? [] : [left];
  });
  return [opening, ...parts].join('\n\n');
}
