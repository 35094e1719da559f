import { loadUserDict } from '@/core/language/userPacks';
import { loadDictionary } from '@/i18n/dictionaries/localeDicts';

type Coverage = { percent: number; missing: readonly string[] };

/** How much of the interface a language can say: English, which has every text, is the measure. */
export async function loadCoverage(tag: string): Promise<Coverage> {
  const [reference, ...tables] = await Promise.all([
    loadDictionary('en-US'),
    loadDictionary(tag),
    loadUserDict(tag),
  ]);
  const sources = Object.keys(reference);
  const missing = sources.filter((source) => !tables.some((table) => table[source]));
  return { missing, percent: Math.round((1 - missing.length / sources.length) * 100) };
}
