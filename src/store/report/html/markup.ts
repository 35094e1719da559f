/** Text that may stand in the report's markup as it is: only `markup` and `trusted` make it. */
export class Markup {
  private readonly text: string;

  constructor(text: string) {
    this.text = text;
  }

  toString(): string {
    return this.text;
  }
}

/** What a template takes: texts are escaped, markup is not, and what is absent leaves nothing behind. */
export type Insert = string | number | Markup | false | null | undefined | readonly Insert[];

const ESCAPES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (char) => ESCAPES[char]);

const written = (insert: Insert): string => {
  if (typeof insert === 'string') return escapeHtml(insert);
  if (insert == null || insert === false) return '';
  if (Array.isArray(insert)) return insert.map(written).join('');
  return String(insert);
};

const indentation = /\n\s*/g;

/**
 * Builds markup from a template: markup`<b title="${name}">${name}</b>`. Attributes stand in double quotes.
 * Line breaks of the template and the indentation after them are not part of the result.
 */
export function markup(template: TemplateStringsArray, ...inserts: readonly Insert[]): Markup {
  let text = template[0].replace(indentation, '');
  inserts.forEach((insert, i) => {
    text += written(insert) + template[i + 1].replace(indentation, '');
  });
  return new Markup(text);
}

/** For the system's own fixed texts, such as style sheets: never for anything that a person or a service wrote. */
export const trusted = (text: string) => new Markup(text);
