/**
 * What a sentence is known by. Of Chinese and Japanese single characters and pairs: "有点累" shares 累 and 点累 with
 * "怎么有点累呢". Words of other scripts whole, and four letters at a time.
 */
export function tokensOf(sentence: string): string[] {
  const words =
    sentence
      .toLowerCase()
      .replace(/\d+([.,]\d+)?/g, '0')
      .match(/[\p{L}\p{M}0']+/gu) ?? [];
  const parts = words.flatMap((word) => {
    const isHan = /[\u3040-\u30ff\u4e00-\u9fff\uac00-\ud7a3]/.test(word);
    const letters = [...(isHan ? word : `^${word}$`)];
    const groups = letters.map((_, at) => letters.slice(at, at + (isHan ? 2 : 4)).join(''));
    return [...(isHan ? letters : [word]), ...groups];
  });
  // What all have in common says how frequent a label is.
  return [...new Set(['', ...parts])];
}
