const DIGITS = '零一二三四五六七八九';
const digitOf = (character = '') => Math.max(0, DIGITS.indexOf(character.replace('两', '二')));

/** "一百八" and "三十二" in digits. What is less than ten stays: "一下" counts nothing. */
export const withDigits = (text: string): string =>
  text
    .replace(
      /([一二两三四五六七八九])百(?:零([一二三四五六七八九])|([一二三四五六七八九])(?:十([一二三四五六七八九])?)?)?(?!分)/g,
      (_, hundreds: string, ones?: string, tens?: string, last?: string) =>
        String(digitOf(hundreds) * 100 + digitOf(tens) * 10 + digitOf(ones ?? last)),
    )
    .replace(
      /([一二三四五六七八九])?十([一二三四五六七八九])?(?!分[^钟])/g,
      (_, tens?: string, ones?: string) => String((tens ? digitOf(tens) : 1) * 10 + digitOf(ones)),
    );
