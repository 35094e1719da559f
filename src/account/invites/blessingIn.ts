const LENGTH = 8;
const IN_MARKS = /[「『“"']\s*([0-9a-z]{4,8})\s*[」』”"']/i;
/** A word of letters alone is none: codes have figures. */
const BY_ITSELF = /(?<![0-9a-z])(?=[a-z]*\d)[0-9a-z]{8}(?![0-9a-z])/i;

/** A friend's blessing code, out of whatever was typed or pasted. */
export const blessingIn = (text: string): string =>
  (IN_MARKS.exec(text)?.[1] ?? BY_ITSELF.exec(text)?.[0] ?? text.replace(/[^0-9a-z]/gi, ''))
    .slice(0, LENGTH)
    .toUpperCase();
