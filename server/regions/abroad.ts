import { entryIn } from '@/almanac/entryIn';
import { isZhLang } from '@/i18n/languageGroups';
import { pinyin } from 'pinyin-pro';

import { levelsOf } from './placeNamed';

/** Names that are no countries, or are listed among China's provinces. */
const NO_COUNTRY =
  /^(AC|AN|BU|CN|CP|CQ|CS|DD|DG|DY|EA|EU|EZ|FQ|FX|HK|HV|IC|JT|MI|MO|NH|NQ|NT|PC|PU|PZ|QO|RH|SU|TA|TP|TW|UK|UN|VD|WK|XA|XB|XK|YD|YU|ZR|ZZ)$/;

const divisionsOf = (names: string) => names.trim().split(/\s+/);

const DIVISIONS = new Map([
  [
    '日本',
    divisionsOf(`北海道 青森县 岩手县 宫城县 秋田县 山形县 福岛县 茨城县 栃木县 群马县 埼玉县 千叶县 东京都 神奈川县
      新潟县 富山县 石川县 福井县 山梨县 长野县 岐阜县 静冈县 爱知县 三重县 滋贺县 京都府 大阪府 兵库县 奈良县 和歌山县
      鸟取县 岛根县 冈山县 广岛县 山口县 德岛县 香川县 爱媛县 高知县 福冈县 佐贺县 长崎县 熊本县 大分县 宫崎县 鹿儿岛县
      冲绳县`),
  ],
  [
    '韩国',
    divisionsOf(`首尔特别市 釜山广域市 大邱广域市 仁川广域市 光州广域市 大田广域市 蔚山广域市 世宗特别自治市 京畿道
      江原特别自治道 忠清北道 忠清南道 全北特别自治道 全罗南道 庆尚北道 庆尚南道 济州特别自治道`),
  ],
  [
    '马来西亚',
    divisionsOf(`柔佛州 吉打州 吉兰丹州 马六甲州 森美兰州 彭亨州 槟城州 霹雳州 玻璃市州 沙巴州 砂拉越州 雪兰莪州 登嘉楼州
      吉隆坡 纳闽 布城`),
  ],
  [
    '美国',
    divisionsOf(`亚拉巴马州 阿拉斯加州 亚利桑那州 阿肯色州 加利福尼亚州 科罗拉多州 康涅狄格州 特拉华州 华盛顿哥伦比亚特区
      佛罗里达州 佐治亚州 夏威夷州 爱达荷州 伊利诺伊州 印第安纳州 艾奥瓦州 堪萨斯州 肯塔基州 路易斯安那州 缅因州 马里兰州
      马萨诸塞州 密歇根州 明尼苏达州 密西西比州 密苏里州 蒙大拿州 内布拉斯加州 内华达州 新罕布什尔州 新泽西州 新墨西哥州
      纽约州 北卡罗来纳州 北达科他州 俄亥俄州 俄克拉何马州 俄勒冈州 宾夕法尼亚州 罗得岛州 南卡罗来纳州 南达科他州 田纳西州
      得克萨斯州 犹他州 佛蒙特州 弗吉尼亚州 华盛顿州 西弗吉尼亚州 威斯康星州 怀俄明州`),
  ],
  [
    '加拿大',
    divisionsOf(`艾伯塔省 不列颠哥伦比亚省 马尼托巴省 新不伦瑞克省 纽芬兰与拉布拉多省 新斯科舍省 安大略省 爱德华王子岛省
      魁北克省 萨斯喀彻温省 西北地区 努纳武特地区 育空地区`),
  ],
  [
    '澳大利亚',
    divisionsOf(
      `新南威尔士州 维多利亚州 昆士兰州 南澳大利亚州 西澳大利亚州 塔斯马尼亚州 北领地 澳大利亚首都领地`,
    ),
  ],
  ['英国', divisionsOf('英格兰 苏格兰 威尔士 北爱尔兰')],
  [
    '德国',
    divisionsOf(`巴登-符腾堡州 巴伐利亚州 柏林州 勃兰登堡州 不来梅州 汉堡州 黑森州 梅克伦堡-前波美拉尼亚州 下萨克森州
      北莱茵-威斯特法伦州 莱茵兰-普法尔茨州 萨尔州 萨克森州 萨克森-安哈尔特州 石勒苏益格-荷尔斯泰因州 图林根州`),
  ],
]);

const listed = (name: string) => ({
  name,
  initial: pinyin(name, { pattern: 'first', toneType: 'none' })[0].toUpperCase(),
});

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** All countries but China, each under the letter of its Chinese name. */
export const COUNTRIES = listCountries();

function listCountries() {
  const names = new Intl.DisplayNames('zh-CN', { type: 'region', fallback: 'none' });
  return LETTERS.flatMap((first) => LETTERS.map((second) => first + second))
    .filter((code) => !NO_COUNTRY.test(code))
    .flatMap((code) => {
      const name = names.of(code);
      return name ? { ...listed(name), code, hasDivisions: DIVISIONS.has(name) } : [];
    });
}

/** How Japanese reads the signs with which it begins the names of countries. */
const READINGS = new Map(
  '南極ナンキョク 中央チュウオウ 赤道セキドウ 日本ニホン 韓国カンコク 台湾タイワン 合衆国ガッシュウコク 米領ベイリョウ 仏領フツリョウ 英領エイリョウ 東ヒガシ 西ニシ 南ミナミ 北キタ'
    .split(' ')
    .map((entry) => /^(\p{Script=Han}+)(.+)/su.exec(entry)!.slice(1) as [string, string]),
);
const READ = new RegExp(`^(?:${[...READINGS.keys()].join('|')})`);

const readInJapanese = (name: string) => name.replace(READ, (signs) => READINGS.get(signs)!);

const KOREAN_LETTERS = 'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ';

/** Where a list names it: Thai looks past a vowel that is written first, and Korean writes its first letter alone. */
function letterOf(name: string): string {
  const first = name
    .replace(/^[เแโใไ]/, '')
    .normalize('NFD')[0]
    .toUpperCase();
  return KOREAN_LETTERS[first.charCodeAt(0) - 0x1100] ?? first;
}

/** The countries as another language names them, under its letters. */
export function countriesIn(language: string) {
  const names = new Intl.DisplayNames(language, { type: 'region' });
  const labelled = COUNTRIES.map(({ code, ...country }) => ({
    ...country,
    label: names.of(code) ?? country.name,
  }));
  // Traditional Chinese has the same letters.
  if (isZhLang(language)) return labelled;
  const soundOf = language.startsWith('ja') ? readInJapanese : (name: string) => name;
  return labelled
    .map((country) => ({ ...country, initial: letterOf(soundOf(country.label)) }))
    .sort((a, b) => soundOf(a.label).localeCompare(soundOf(b.label), language));
}

const KIND_OF_PLACE = /(?:特别行政区|[壮回]族自治区|维吾尔自治区|自治[区州县旗]|[省市区县])$/;

/** Places whose usual name is not their sound. */
const OWN_NAMES: Readonly<Record<string, string>> = {
  内蒙古自治区: 'Inner Mongolia',
  陕西省: 'Shaanxi',
  香港特别行政区: 'Hong Kong',
  澳门特别行政区: 'Macao',
};

/** A Chinese place for those who read no Chinese: "杭州市" is Hangzhou. */
export function inLetters<T extends { name: string }>(place: T) {
  const { name } = place;
  const short = name.length > 2 ? name.replace(KIND_OF_PLACE, '') : name;
  const letters = pinyin(short, { toneType: 'none', type: 'array' }).join('');
  return { ...place, label: entryIn(OWN_NAMES, name) ?? letters[0].toUpperCase() + letters.slice(1) };
}

const OWN_POSITION = /（([东西])经([\d°′]+)，([南北])纬([\d°′]+)）$/;

/** A place as a profile keeps it, in letters: "浙江省 杭州市" is "Hangzhou, Zhejiang". */
export function placeIn(place: string, language: string): string {
  const [first, ...parts] = place.trim().split(/\s+/);
  const country = COUNTRIES.find(({ name }) => name === first);
  if (country) {
    const named = new Intl.DisplayNames(language, { type: 'region' }).of(country.code);
    return [...parts.toReversed(), named].join(', ');
  }
  if (levelsOf([first]).province) {
    return [first, ...parts]
      .map((name) => inLetters({ name }).label)
      .toReversed()
      .join(', ');
  }
  return place.replace(
    OWN_POSITION,
    (_, eastWest, longitude, northSouth, latitude) =>
      ` (${latitude} ${northSouth === '北' ? 'N' : 'S'}, ${longitude} ${eastWest === '东' ? 'E' : 'W'})`,
  );
}

export const divisionsIn = (country: string) => (DIVISIONS.get(country) ?? []).map(listed);
