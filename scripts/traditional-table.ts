// Prints the characters of the Traditional Chinese interface:
//   node scripts/traditional-table.ts > src/i18n/traditionalTable.ts
import { Converter } from 'opencc-js/cn2t';

/** Where a character has several traditional forms, or two shapes of one, the app always shows this one. */
const CHOICES =
  '了瞭 丑醜 于於 云雲 伙夥 余餘 佣傭 克剋 党黨 冲衝 准準 几幾 凶兇 划劃 制製 历曆 发發 台臺 后後 周週 咨諮 困睏 坛壇 ' +
  '复覆 尽盡 岳嶽 布佈 干乾 并並 征徵 志誌 愈癒 昆崑 朴樸 松鬆 核覈 欲慾 汇匯 沈瀋 注註 淀澱 游遊 签籤 系繫 脏臟 腊臘 ' +
  '芪耆 范範 获獲 蒙矇 表錶 谷穀 郁鬱 采採 里裡 钟鐘 须須 苏蘇 团團 宁寧 账帳 赞贊 ' +
  '峰峯 床牀 群羣 唇脣 恒恆 栖棲 污汙 痹痺 着著 秘祕 粘黏 昵暱 涌湧 彦彥 岩巖 ' +
  // The dipper in the sky, fasting and eating: here the other meanings are the rare ones.
  '斗斗 辟辟 吃吃';

const table = new Map<string, string>();
const convert = Converter({ from: 'cn', to: 't' });
for (let code = 0x4e00; code <= 0x9fff; code += 1) {
  const character = String.fromCharCode(code);
  table.set(character, convert(character));
}
for (const [simplified, traditional] of CHOICES.split(' ')) table.set(simplified, traditional);

// A form that would itself be converted must not come out: converting twice has to change nothing.
const pairs = [...table].filter(([from, to]) => from !== to && table.get(to) === to);

const side = (index: 0 | 1) => pairs.map((pair) => pair[index]).join('');
console.log(`// Printed by scripts/traditional-table.ts; characters at the same place belong together.
export const SIMPLIFIED =
  '${side(0)}';
export const TRADITIONAL =
  '${side(1)}';`);
