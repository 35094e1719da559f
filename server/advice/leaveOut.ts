const HEADING = /^#{2,3} /;
export const DOCTOR = '## 什么时候该看医生';
const ADVICE = '## 养生建议';
const FIGURE = '[[FIGURE]]';
/** What follows on a sentence that has gone would hang in the air. */
export const HANGS =
  /^(?:都[没不]|没有这些|不是这些|[松退好止压]不[了住]|还[没不]|它|这|那|但|可是|不过|所以|而且|也|再|然后|接着|其中)/;

/** `lost` holds the sentences, pieces of advice and rows that have gone. */
type Left = { text: string; lost: readonly string[] };

/** `doctor` tells when to see one, and stays whole. */
type Kept = { opening: Left; rest: Left; doctor: string };

/** Takes out of a text whatever is not fit: sentences, pieces of advice, rows of tables, and headings with nothing below. */
export function leaveOut(text: string, isFitting: (part: string) => boolean): Kept {
  const [opening, ...rest] = text.split('\n\n');
  const [advice, doctor] = splitAt(rest, (part) => part.startsWith(DOCTOR));
  const lost = { opening: [] as string[], rest: [] as string[] };
  const noting = (list: string[]) => (part: string) => {
    const fits = isFitting(part);
    if (!fits) list.push(part);
    return fits;
  };
  const kept = advice.map((part) => withoutUnfitLines(part, noting(lost.rest)));
  const left = kept.filter((part, index) => part && !leadsToNothing(kept, index));
  return {
    opening: { text: withoutUnfitLines(opening, noting(lost.opening)), lost: lost.opening },
    rest: { text: withoutEmptyHeadings(left.join('\n\n')), lost: lost.rest },
    doctor: doctor.join('\n\n'),
  };
}

function splitAt(parts: readonly string[], isThere: (part: string) => boolean): [string[], string[]] {
  const at = parts.findIndex(isThere);
  return at < 0 ? [[...parts], []] : [parts.slice(0, at), parts.slice(at)];
}

/** "一盘饭可以这样装：" before a table that has gone. */
const leadsToNothing = (parts: readonly string[], index: number) =>
  parts[index].endsWith('：') && index + 1 < parts.length && !parts[index + 1];

function withoutUnfitLines(part: string, isFitting: (part: string) => boolean): string {
  const lines = part.split('\n');
  const isTable = lines.some((line) => /^\|[-|]+\|$/.test(line));
  const kept = lines.map((line, index) => {
    if (HEADING.test(line) || line === FIGURE) return line;
    if (isTable) return index < 2 || !line.startsWith('|') || isFitting(line) ? line : undefined;
    if (/^(?:- |\d\. )/.test(line)) return isFitting(line.slice(2).trim()) ? line : undefined;
    return withoutUnfitSentences(line, isFitting) || (line ? undefined : line);
  });
  const left = kept.filter((line) => line !== undefined);
  // A head alone is no table.
  if (isTable && !left.some((line, index) => index > 1 && line.startsWith('|'))) return '';
  return left.join('\n');
}

function withoutUnfitSentences(line: string, isFitting: (part: string) => boolean): string {
  const sentences = line.match(/[^。！？；]+[。！？；]?[”）]?/g) ?? [];
  const kept: string[] = [];
  let hasLost = false;
  for (const sentence of sentences) {
    if (isFitting(sentence) && !(hasLost && HANGS.test(sentence))) {
      kept.push(sentence);
      hasLost = false;
    } else hasLost = true;
  }
  return kept.join('').replace(/；$/, '。');
}

function withoutEmptyHeadings(text: string): string {
  const lines = text.split('\n');
  const isItem = (line = '') => /^(?:- |\d\. |\|)/.test(line);
  const kept = lines.filter((line, index) => !line.startsWith('### ') || isItem(lines[index + 1]));
  const tidy = kept
    .join('\n')
    .replace(/\n{3,}/g, '\n\n')
    .replace(`${ADVICE}\n\n###`, `${ADVICE}\n###`);
  if (!tidy.includes(ADVICE) || tidy.includes('### ')) return tidy.trim();
  // Without any advice its frame goes too, with the disclaimer below it.
  return tidy.slice(0, tidy.indexOf(FIGURE)).trim();
}
