const DIGITS = '零一二三四五六七八九';
const digitOf = (character = '') => Math.max(0, DIGITS.indexOf(character.replace('两', '二')));

const inDigit = (character: string) => (/\d/.test(character) ? character : String(digitOf(character)));

/** "一百八" and "三十二" in digits. What is less than ten stays: "一下" counts nothing. */
export const withDigits = (text: string): string =>
  text
    // Of blood pressure both values are said in one breath.
    .replace(/(百[一二三四五六七八九]?十?[一二三四五六七八九]?)(?=[一二]百)/g, '$1/')
    .replace(
      /([一二两三四五六七八九])百(?:零([一二三四五六七八九])|([一二三四五六七八九])(?:十([一二三四五六七八九])?)?)?(?!分)/g,
      (_, hundreds: string, ones?: string, tens?: string, last?: string) =>
        String(digitOf(hundreds) * 100 + digitOf(tens) * 10 + digitOf(ones ?? last)),
    )
    .replace(
      /([一二三四五六七八九])?十([一二三四五六七八九])?(?!分[^钟])/g,
      (_, tens?: string, ones?: string) => String((tens ? digitOf(tens) : 1) * 10 + digitOf(ones)),
    )
    .replace(
      /([\d一二两三四五六七八九])点([\d一二三四五六七八九])(?![\d十分刻点])/g,
      (_, whole: string, tenths: string) => `${inDigit(whole)}.${inDigit(tenths)}`,
    )
    // "39度8"
    .replace(
      /((?:3[5-9]|4[0-3]))[度℃]([\d一二两三四五六七八九])(?![\d十.分天日次个小岁月])/g,
      (_, whole: string, tenths: string) => `${whole}.${inDigit(tenths)}度`,
    );
