/** The noughts of the scripts that keypads write: Arabic, Persian, Hindi, Bengali, Thai, and the wide ones of East Asia. */
const NOUGHTS = ['٠', '۰', '०', '০', '๐', '０'].map((nought) => nought.charCodeAt(0));

function plainDigit(char: string): string {
  const code = char.charCodeAt(0);
  const nought = NOUGHTS.find((first) => code >= first && code <= first + 9);
  return nought === undefined ? char : String(code - nought);
}

/** The same text with the figures that rules read. */
export const plainDigits = (typed: string): string => typed.replace(/[^\x20-\x7e]/g, plainDigit);

/** A typed number with the digits and the decimal point that rules and servers read. Nothing else is changed. */
export const plainNumber = (typed: string): string => plainDigits(typed).replace(/[,，٫．。]/g, '.');
