import { CLASSIC_TERMS } from './classicTerms';
import { CULTURE_TERMS } from './cultureTerms';
import type { GlossaryEntry } from './glossaryEntry';
import { OWN_TERMS } from './ownTerms';
import { titleLookup, withoutTitleMarks, type TranslitTerm } from './translitTerm';

export type { GlossaryEntry };

const ownEntries = Object.entries(OWN_TERMS).flatMap(([cat, rows]) =>
  rows.map(([zh, py, en, gloss]) => ({ zh, py, en, gloss, cat: cat as keyof typeof OWN_TERMS })),
);
const entryOf = ({ zh, py, en, gloss, cat }: TranslitTerm): GlossaryEntry => ({ zh, py, en, gloss, cat });

/** Every text that counts as a term, in a fixed order that also decides which of two terms wins. */
export const GLOSSARY: readonly GlossaryEntry[] = [
  ...ownEntries,
  ...CLASSIC_TERMS.map(entryOf),
  ...CULTURE_TERMS.map(entryOf),
];

/** Terms by the texts that stand for them: titles of books also without their marks. */
const ENTRY_BY_TEXT = new Map<string, GlossaryEntry>();
for (const entry of GLOSSARY) {
  for (const text of [entry.zh, withoutTitleMarks(entry.zh)]) {
    // 子午流注 is a doctrine first, and a title only within its marks.
    if (!ENTRY_BY_TEXT.has(text)) ENTRY_BY_TEXT.set(text, entry);
  }
}
const LONGEST_FIRST = [...ENTRY_BY_TEXT].sort(([a], [b]) => b.length - a.length);

export const findTerm = (zh: string): GlossaryEntry | undefined => ENTRY_BY_TEXT.get(zh);

export function searchGlossary(query: string): readonly GlossaryEntry[] {
  const wanted = query.trim().toLowerCase();
  if (!wanted) return GLOSSARY;
  return GLOSSARY.filter(({ zh, py, en, gloss }) =>
    [zh, py.toLowerCase(), en.toLowerCase(), gloss].some((text) => text.includes(wanted)),
  );
}

export const glossaryByCat = (key: string): GlossaryEntry[] => GLOSSARY.filter(({ cat }) => cat === key);

/** The terms of a text, longest first. What belongs to a longer term is not read again as a shorter one. */
export function termsIn(text?: string | null): GlossaryEntry[] {
  const found = new Set<GlossaryEntry>();
  let rest = text ?? '';
  for (const [term, entry] of LONGEST_FIRST) {
    if (!rest.includes(term)) continue;
    found.add(entry);
    // Blanks in its place keep its neighbours from joining into a term that nobody wrote.
    rest = rest.replaceAll(term, ' '.repeat(term.length));
  }
  return [...found];
}

export const cultureByZh = titleLookup(CULTURE_TERMS);
