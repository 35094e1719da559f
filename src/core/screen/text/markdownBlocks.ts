type ListItem = { text: string; num?: string };

export type MarkdownBlock =
  | { kind: 'heading'; level: number; text: string }
  | { kind: 'rule' }
  | { kind: 'list'; ordered: boolean; items: ListItem[] }
  | { kind: 'paragraph'; text: string };

/** What is no letter, digit or space, and accents that lost their letter: an emoji leaves one behind. */
const DECORATION = /[^\p{L}\p{M}\p{Nd}\p{Nl}\s]|(?<!\p{L}\p{M}{0,9})\p{M}/gu;

export const cleanHeading = (text: string) => text.replace(DECORATION, '').replace(/\s+/g, ' ').trim();

const BLOCK_MARK = /(^|\s)(#{1,4}|[-*•]|\d{1,2}[.、)])\s/;
const LONGEST_TITLE = 24;

/** Gives a text its lines back that arrived without any. */
export function restoreLines(text: string): string {
  if (text.includes('\n') || !BLOCK_MARK.test(text)) return text;
  let next = 1;
  return text
    .replace(/(?<!\s)\s+(?=#{1,4}\s)/g, '\n')
    .replace(/(?<!\s)\s+(?=[-*•]\s)/g, '\n')
    .replace(/(^|\s)(\d{1,2})(?=[.、)]\s)/g, (mark, _gap, num: string) => {
      // Only what counts on is a list; any other number belongs to its sentence.
      if (Number(num) !== next) return mark;
      next += 1;
      return `\n${num}`;
    })
    .replace(/^(#{1,4}[^\S\n]+)(\S+)[^\S\n]+(\S.*)$/gm, (line, mark: string, title: string, rest: string) =>
      title.length > LONGEST_TITLE || /[。！？；]$/.test(title) ? line : `${mark}${title}\n${rest}`,
    )
    .replace(/\n{3,}/g, '\n\n');
}

export function parseMarkdown(content: string): MarkdownBlock[] {
  const blocks: MarkdownBlock[] = [];
  /** The last block, as long as further lines may still belong to it. */
  let open: MarkdownBlock | undefined;
  const add = (block: MarkdownBlock) => {
    blocks.push(block);
    open = block.kind === 'list' || block.kind === 'paragraph' ? block : undefined;
  };

  for (const rawLine of restoreLines(content).split('\n')) {
    const line = rawLine.trimEnd();
    const heading = /^(#{1,4})\s+(\S.*)$/.exec(line);
    const item = /^\s*(?:[-*•]|(\d{1,2})[.、)])\s+(\S.*)$/.exec(line);

    if (heading) {
      add({ kind: 'heading', level: heading[1].length, text: cleanHeading(heading[2]) });
    } else if (/^\s*(-{3,}|_{3,}|\*{3,})$/.test(line)) {
      add({ kind: 'rule' });
    } else if (item) {
      const [, num, text] = item;
      const ordered = num !== undefined;
      if (open?.kind !== 'list' || open.ordered !== ordered) add({ kind: 'list', ordered, items: [] });
      if (open?.kind === 'list') open.items.push(ordered ? { text, num } : { text });
    } else if (!line.trim()) {
      open = undefined;
    } else if (open?.kind === 'paragraph') {
      open.text += `\n${line}`;
    } else {
      add({ kind: 'paragraph', text: line });
    }
  }
  return blocks;
}

/** Splits a text at its bold spans, the only marks within a line. */
export const parseInline = (text: string) =>
  text
    .split(/(\*\*[^*]+\*\*)/)
    .filter(Boolean)
    .map((piece) => {
      const bold = /^\*\*[^*]+\*\*$/.test(piece);
      return { text: bold ? piece.slice(2, -2) : piece, bold };
    });
