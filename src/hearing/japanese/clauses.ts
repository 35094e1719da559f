const IS_TOLD =
  /映画|ドラマ|小説|漫画|マンガ|アニメ|ゲーム|ニュース|夢[でをに]|歌詞|愛犬|愛猫|ペット|うちの(犬|猫)/;
/** Asked by somebody who wants to know, or told by somebody who advises. */
const IS_GENERAL =
  /予防|防ぐ|対策|備え|とは(何|なん|？|\?|$)|前兆|兆候|リスク|なりやす|講習|研修|既往|のある方|かかりやすい|見かけたら|後遺症|リハビリ/;
const IS_ADVICE =
  /(?<!(助け|たすけ|教え|おしえ|呼ん|来|きて|急い|何とかし|どうにかし)て?)(ください|下さい)$|(?<!どうし)ましょう$|おすすめします$|に注意$|たら.{0,8}受診$/;
const IS_PAST =
  /[\d一二三四五六七八九十数何]+(年|か月|ヶ月|カ月|ヵ月)(ほど|くらい|ぐらい)?前|去年|昨年|おととし|以前|昔|若い頃|子どもの頃|小さい頃|かつて/;
const IS_NOW = /今(?!は)|いま(?!は)|さっき|たった今|急に|突然|また/;

/** What somebody says of here and now, sentence by sentence. */
export const japaneseSentences = (text: string): readonly string[] =>
  text
    .normalize('NFKC')
    .toLowerCase()
    .split(/[。!?\n]+/)
    .map((part) => part.trim())
    .filter(
      (part) =>
        part &&
        ![IS_TOLD, IS_GENERAL, IS_ADVICE].some((pattern) => pattern.test(part)) &&
        (IS_NOW.test(part) || !IS_PAST.test(part)),
    );
