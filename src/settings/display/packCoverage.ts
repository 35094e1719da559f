import { entryIn } from '@/almanac/entryIn';
import { loadLastAsked, loadUserDict } from '@/core/language/userPacks';
import { loadDictionary } from '@/i18n/dictionaries/localeDicts';
import { termTranslit } from '@/i18n/termForms';

/** `missing`: the texts that show in English, in the order in which they are to be translated. */
type Coverage = { percent: number; missing: readonly string[] };

/** How much of the interface a language can say: English, which has every text, is the measure. */
export async function loadCoverage(tag: string): Promise<Coverage> {
  const [reference, lastAsked = '', ...tables] = await Promise.all([
    loadDictionary('en-US'),
    loadLastAsked(tag),
    loadDictionary(tag),
    loadUserDict(tag),
  ]);
  const isMissing = (source: string) =>
    !tables.some((table) => entryIn(table, source)) &&
    // Terms show by their sound without any table, and some texts are the same in every language.
    termTranslit(source, tag) === source &&
    reference[source] !== source;

  const sources = Object.keys(reference);
  // What came back untranslated has its next turn after all the others.
  const next = sources.indexOf(lastAsked) + 1;
  const missing = [...sources.slice(next), ...sources.slice(0, next)].filter(isMissing);
  const percent = Math.round((1 - missing.length / sources.length) * 100);
  return { missing, percent: missing.length ? Math.min(percent, 99) : 100 };
}
