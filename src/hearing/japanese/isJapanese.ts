/** Chinese has the characters in other forms, and no small words behind them. */
const ONLY_JAPANESE = /[脳気発圧薬検剤険様関緑]|[\u4e00-\u9fff][がをはに]/;

/** In Chinese shops are named with の, and faces are made of ノ and ツ. */
const KANA = /[ぁ-ねは-ゖァ-ヂッヅ-ネハ-ヺ]/g;

/** The two share characters, not signs of danger. */
export const isJapanese = (text: string): boolean => {
  const kana = text.match(KANA) ?? [];
  if (!kana.length) return ONLY_JAPANESE.test(text);
  return kana.length * 4 > (text.match(/[\u4e00-\u9fff]/g) ?? []).length || ONLY_JAPANESE.test(text);
};
