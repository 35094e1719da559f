/** Chinese has the characters in other forms, and no small words behind them. */
const ONLY_JAPANESE = /[脳気発圧薬検剤険様関緑]|[\u4e00-\u9fff][がをはに]/;

/** The two share characters, not signs of danger. In Chinese shops are named with の, and faces are made of ノ and ツ. */
export const isJapanese = (text: string): boolean => {
  const kana = text.match(/[ぁ-ねは-ゖァ-ヂッヅ-ネハ-ヺ]/g) ?? [];
  return kana.length * 4 > (text.match(/[\u4e00-\u9fff]/g) ?? []).length || ONLY_JAPANESE.test(text);
};
