const NO_BREAK = '\u00a0';
const JAPANESE = '[\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}ー、。・：；！？（）「」【】]';
const JAPANESE_EDGE = new RegExp(`^ (?=${JAPANESE})|(?<=${JAPANESE}) $`, 'gu');

/** Tables have the blanks of the English at the edges of their texts: what a language writes there and beside its marks. */
export function withOwnSpacing(text: string, tag: string): string {
  if (tag === 'ja-JP') return text.replace(JAPANESE_EDGE, '');
  if (tag === 'fr-FR') {
    return text.replace(/^(?=»|[:;?!](?:\s|$))| (?=[:;?!»])/g, NO_BREAK).replace(/« |«$/g, `«${NO_BREAK}`);
  }
  return text;
}
