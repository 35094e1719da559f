/** What people eat, take and have, by the words of China and those of Taiwan. */
const THINGS =
  '對乙酰氨基酚=普拿疼 阿司匹林=阿斯匹靈 糖化血紅蛋白=糖化血色素 血紅蛋白=血紅素 白細胞=白血球 紅細胞=紅血球 創可貼=OK繃 酸奶=優格 奶酪=起司 ' +
  '土豆=馬鈴薯 西紅柿=番茄 獼猴桃=奇異果 牛油果=酪梨 三文魚=鮭魚 方便麵=泡麵 西蘭花=青花菜 菠蘿=鳳梨';

/**
 * The app itself and daily life. The usual tables of such words are made for computers: they let the blood run in a
 * "loop" and call a partner an "object", so that only what is right wherever it stands is here.
 */
const DAILY_LIFE =
  '醫療設備=醫療設備 設備=裝置 視頻通話=視訊通話 視頻電話=視訊電話 視頻=影片 音頻=音訊 網絡=網路 互聯網=網際網路 短信=簡訊 設置=設定 退出登錄=登出 登錄=登入 ' +
  '屏幕=螢幕 軟件=軟體 硬件=硬體 固件=韌體 信息=資訊 默認=預設 文件夾=資料夾 打印=列印 鏈接=連結 搜索=搜尋 賬號=帳號 ' +
  '保存=儲存 刷新=重新整理 數據線=傳輸線 數據=資料 服務器=伺服器 發送=傳送 實時=即時 相冊=相簿 加載=載入 信號=訊號 ' +
  '導出=匯出 傳感器=感測器 創建=建立 剪貼板=剪貼簿 壁紙=桌布 界面=介面 算法=演算法 圖標=圖示 緩存=快取 ' +
  '智能手機=智慧型手機 智能=智慧 攝像頭=鏡頭 二維碼=QR碼 充電寶=行動電源 塑料=塑膠 出租車=計程車 公交車=公車 ' +
  '自行車=腳踏車 地鐵=捷運 睡眠質量=睡眠品質 空氣質量=空氣品質 生活質量=生活品質 ' +
  '超聲波=超音波 超聲=超音波 釐米=公分 毫米=公釐 千卡=大卡 計劃=計畫 識別=辨識 用戶=使用者 郵箱=信箱 鼠標=滑鼠 營銷=行銷 ' +
  '添加=新增 外賣=外送 保質期=保存期限 銀行卡=金融卡 小區=社區 波形質量=波形品質 消息=訊息 ' +
  // These would be cut at the wrong place.
  '零添加=零添加 添加劑=添加劑 好消息=好消息 壞消息=壞消息 等消息=等消息 沒消息=沒消息 ' +
  '大數據=大數據 相信息=相信息 氨基酸=胺基酸 導出來=導出來 真實時=真實時 菠蘿蜜=波羅蜜 登 錄=登 入';

const pairsIn = (table: string) =>
  table.split(/(?<!登) (?!入)/).map((pair) => pair.split('=') as [string, string]);

const anyOf = (words: readonly string[]) =>
  new RegExp([...words].sort((a, b) => b.length - a.length).join('|'), 'g');

/** Replaces each word once, the longest first. */
function replacing(pairs: readonly (readonly [string, string])[]) {
  const words = new Map(pairs);
  const any = anyOf([...words.keys()]);
  return (text: string): string => text.replace(any, (word) => words.get(word)!);
}

const PAIRS = [...pairsIn(THINGS), ...pairsIn(DAILY_LIFE)];

/** The words that are others in Taiwan. */
export const OTHER_IN_TAIWAN = anyOf(PAIRS.map(([china]) => china));

/** A text in traditional characters, with the words that people use in Taiwan. */
export const inTaiwanWords = replacing(PAIRS);

/** What somebody from Taiwan names, by the names that rules know. */
export const thingsFromTaiwan = replacing([
  ...pairsIn(THINGS).map(([china, taiwan]) => [taiwan, china] as const),
  ['乙醯胺酚', '對乙酰氨基酚'],
  ['計畫', '計劃'],
  ['超音波', '超聲'],
  ['公分', '釐米'],
  ['公釐', '毫米'],
  ['大卡', '千卡'],
]);
