import { hash, initialMindful, isFromCorpus, sanitizeMindfulLine, type MindfulContext } from './mindfulLines';
import type { MindfulLine } from './linesByLanguage';

/** The next pair. The AI writes every third in Chinese; other languages have few lines of their own and always ask it. */
export async function nextMindful(context: MindfulContext, seed: number): Promise<MindfulLine> {
  const { lang, constitution, solarTerm, hour } = context;
  if (seed % 3 === 1 || !isFromCorpus(lang)) {
    const { mindfulFromAI } = await import('./mindfulFromAI');
    const written = await mindfulFromAI(context);
    if (written) return sanitizeMindfulLine(written, lang);
  }
  const moment = [seed, lang ?? 'zh-CN', constitution ?? '', solarTerm ?? '', hour ?? ''].join('|');
  return initialMindful(context, hash(moment));
}
