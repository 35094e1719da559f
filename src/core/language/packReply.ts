/**
 * Reads the translations out of an AI reply. Asked for a JSON array in the order of the sources, the service also
 * sends records, fenced blocks and plain lines; what cannot be told apart safely is left out.
 */
export function readTranslations(reply: string, sources: readonly string[]): Map<string, string> {
  const fenced = /```(?:json)?([\s\S]*?)(?:```|$)/i.exec(reply);
  const content = (fenced ? fenced[1] : reply).trim();
  const byPlace = (texts: readonly unknown[]) =>
    pairsOf(sources.map((source, place) => [source, texts[place]] as const));

  const value = parseJson(content);
  if (Array.isArray(value)) return byPlace(value.map(textOfElement));
  if (typeof value === 'object' && value !== null) {
    return pairsOf(Object.entries(value).filter(([name]) => sources.includes(name)));
  }
  // The beginning of a reply that was cut off is no list of lines.
  if (value === undefined && /^[[{]\s*["{]/.test(content)) return new Map();
  const lines = content
    .split(/\r?\n/)
    .map((line) => line.trim())
    .filter(Boolean);
  return byPlace(lines.map((line, place) => textOfLine(line, sources[place])));
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function pairsOf(pairs: readonly (readonly [string, unknown])[]): Map<string, string> {
  const found = new Map<string, string>();
  for (const [source, text] of pairs) {
    if (typeof text === 'string' && text.trim()) found.set(source, text.trim());
  }
  return found;
}

function textOfElement(element: unknown): unknown {
  if (typeof element !== 'object' || element === null) return element;
  const { translation, text } = element as { translation?: unknown; text?: unknown };
  return translation ?? text;
}

/** "3. 设置 = Settings" or "- Settings". */
function textOfLine(line: string, source: string | undefined): string {
  const at = source ? line.indexOf(source) : -1;
  const pair = at >= 0 && /[=｜|]([^]*)/.exec(line.slice(at + source!.length));
  return pair ? pair[1] : line.replace(/^[-*\d.\s]+/, '');
}
