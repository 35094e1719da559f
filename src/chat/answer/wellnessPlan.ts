import { hasAdviceSection } from './advice/adviceSection';

const SHORTEST = 80;

/** What a regimen speaks of: teas, breathing, acupoints, the day's rhythm, food, movement, the mind. */
const THEMES = [
  /代茶饮|养生茶|花茶|煮水|泡水|冲服|煎服|温服/,
  /腹式呼吸|吐纳|六字诀|深呼吸|调息|呼吸法/,
  /按揉|按压|艾灸|拔罐|刮痧|推拿|经络|穴/,
  /早睡|作息|睡前|晨起|泡脚|午休|早起|子时|亥时/,
  /忌食|宜食|多吃|少吃|清淡|忌生冷|饮食上|膳食/,
  /八段锦|五禽戏|太极|易筋经|拉伸|散步|快走|站桩/,
  /情志|静心|冥想|打坐|疏肝|舒缓情绪|放松心情/,
];

const HOW_OFTEN =
  /每日|每天|每晚|每周|坚持|晨起|睡前|饭后|餐前|餐后|早晚|连续\s*[0-9]+\s*[天周月]|(?<![0-9])[0-9]+\s*(分钟|次)/;

/** Whether an answer can be followed day by day. One with a section of advice offers that itself, card by card. */
export function looksLikeWellnessPlan(text = ''): boolean {
  const said = text.trim();
  if (said.length < SHORTEST || hasAdviceSection(said)) return false;
  const themes = THEMES.filter((words) => words.test(said)).length;
  return themes > 1 || (themes === 1 && HOW_OFTEN.test(said));
}
