import type { FiveElement } from '@/almanac/fiveElements';

/** The app sends keys from one screen and labels from another. */
export const INSTRUMENTS = {
  guzheng: { label: '古筝', desc: '二十一弦，清亮如泉，余韵长' },
  guqin: { label: '古琴', desc: '七弦低回，音少意远，最宜独处' },
  pipa: { label: '琵琶', desc: '珠落玉盘，颗粒分明，提神醒心' },
  xiao: { label: '箫', desc: '气声幽长，跟着它呼吸会变慢' },
  dizi: { label: '竹笛', desc: '清脆悠扬，如晨光里的林间' },
  erhu: { label: '二胡', desc: '近于人声，如歌如诉，解郁结' },
} as const;

export const STYLES = {
  zen: { label: '禅意', desc: '句少而空多，间有钵声，适合静坐与入睡' },
  classic: { label: '古典', desc: '起承转合分明，有衬音与装饰' },
  nature: { label: '山水', desc: '琴声之外有流水，像坐在溪边' },
  ethereal: { label: '空灵', desc: '长音铺底，余韵绵延，如在山谷' },
} as const;

export const TUNINGS = [
  { hz: 432, desc: '比今天的标准音略低，听感温厚松弛' },
  { hz: 440, desc: '通行的标准音，清楚明亮' },
  { hz: 444, desc: '比标准音略高，C 音正落在 528Hz，轻盈透亮' },
] as const;

export type InstrumentKey = keyof typeof INSTRUMENTS;
export type StyleKey = keyof typeof STYLES;

const named = <Key extends string>(
  table: Record<Key, { label: string }>,
  wish: string,
  otherwise: Key,
): Key => {
  const keys = Object.keys(table) as Key[];
  return keys.find((key) => key === wish || table[key].label === wish) ?? otherwise;
};
export const instrumentNamed = (wish: string) => named(INSTRUMENTS, wish, 'guzheng');
export const styleNamed = (wish: string) => named(STYLES, wish, 'zen');

export const listed = <Row extends object>(table: Record<string, Row>) =>
  Object.entries(table).map(([key, row]) => ({ key, ...row }));

export const SYMPTOMS: Record<FiveElement, readonly string[]> = {
  木: ['胁肋胀闷', '爱叹气', '头胀目涩', '肩颈发紧', '易怒烦躁'],
  火: ['心慌心悸', '入睡困难', '多梦易醒', '口舌生疮', '心烦坐不住'],
  土: ['食欲不振', '饭后腹胀', '身体困重', '思虑过多', '大便不成形'],
  金: ['气短懒言', '咽干咳嗽', '鼻塞喷嚏', '皮肤干燥', '容易感冒'],
  水: ['腰膝酸软', '手脚发凉', '耳鸣健忘', '夜尿偏多', '精力不济'],
};

/** The music answers with the tone of the element that holds the feeling in check. */
export const EMOTIONS: Record<string, { answer: FiveElement; hint: string }> = {
  平静: { answer: '土', hint: '以宫音守中，留住这份安稳' },
  愤怒: { answer: '金', hint: '金能制木：以商音的清肃，让上冲的气降下来' },
  兴奋: { answer: '水', hint: '水能制火：以羽音的沉静，把散开的心神收回' },
  焦虑: { answer: '木', hint: '木能疏土：以角音的舒展，解开反复盘算的结' },
  悲伤: { answer: '火', hint: '火能温金：以徵音的暖意，化开胸口的凉' },
  恐惧: { answer: '土', hint: '土能安水：以宫音的厚实，让脚下重新踏实' },
  疲惫: { answer: '水', hint: '以羽音入肾，先歇下来，再慢慢蓄力' },
};
