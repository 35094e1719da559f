/** How the scripts of languages are called where letters are told apart. Chinese has no kana, by which Japanese is known. */
const LETTERS: Partial<Record<string, string>> = {
  Hans: String.raw`\p{Script=Han}`,
  Hant: String.raw`\p{Script=Han}`,
  Jpan: String.raw`\p{Script=Hiragana}\p{Script=Katakana}`,
  Kore: String.raw`\p{Script=Hangul}`,
};

const countOf = (text: string, letters: string) => text.match(new RegExp(`[${letters}]`, 'gu'))?.length ?? 0;

/** Names of medicines stand in any text: a few letters of another script, or a word of signs, are no answer in it. */
const LEAST = 15;
const SIGN = 3;

/** Tells the sentences that somebody cannot read, since they neither write in that script nor have the app in it. */
export function unreadBy({ lang, asked }: { lang: string; asked: string }): (sentence: string) => boolean {
  const script = new Intl.Locale(lang).maximize().script ?? 'Latn';
  const own = LETTERS[script] ?? `\\p{Script=${script}}`;
  const isStrange = (text: string) => 8 * countOf(text, own) < countOf(text, String.raw`\p{L}`);
  if (isStrange(asked)) return () => false;
  return (sentence) => {
    const signs = countOf(sentence, String.raw`\p{Script=Han}\p{Script=Hangul}ぁ-ヿ`);
    return isStrange(sentence) && countOf(sentence, String.raw`\p{L}`) + (SIGN - 1) * signs >= LEAST;
  };
}
