const LONG = 150;
const LABEL = /^[^\n：:]{2,24}[：:]/gm;
const MOST_LABELS = 2;
/** With these words a screen hands a report over. */
const HANDED_OVER = /^[^\n]{2,24}(请帮我解读|を解説してください)[：:]/;
const MEASURED = /^[^\n]*(当前状态|現在の状態：|最新指标|Now:)[^\n]*$/gm;
/** Longer than somebody quotes what another said. */
const QUOTED_ANSWER = /「[^」]{60,}」/g;

/**
 * What of a message are somebody's own words. Screens write long questions with all that they know, and there every
 * sign of danger is a warning: of those only the measured values count.
 */
export function spokenByThemselves(text: string): string {
  const isWritten =
    HANDED_OVER.test(text) || (text.length > LONG && (text.match(LABEL) ?? []).length > MOST_LABELS);
  if (!isWritten) return text.replace(QUOTED_ANSWER, '');
  // The heading names what was measured.
  const [heading] = text.split('\n');
  return [heading.split(/[·・]/).at(-1), ...(text.match(MEASURED) ?? [])].join('');
}
