/** Somebody whom people speak of, by the word that the app offers for the relation where it has one. */
export type Kin = keyof typeof CALLED;

/** What people call those around them, the word for the relation first. */
const CALLED = {
  妈妈: '母亲 老妈 妈咪 老娘 孩子姥姥 妈 俺娘 咱娘 我娘 老母 养母',
  爸爸: '父亲 老爸 老豆 老爹 爹地 爹 爸 老汉儿 俺爹 养父 继父',
  爱人: '配偶 另一半 我家那位 老伴儿 老伴 老头子 那口子 老太婆 老倌子',
  老公: '丈夫 孩子他爸 孩子爸 孩子爸爸 我先生 我家先生 我男人',
  老婆: '妻子 媳妇 太太 孩子他妈 孩子妈 孩子妈妈 婆娘 堂客 俺婆子',
  儿子: '小子 犬子',
  女儿: '闺女 丫头 姑娘家 我家姑娘',
  孩子: '小孩子 小孩 男娃 女娃 小男孩 小女孩 小朋友 崽崽 囡囡 仔仔 幺儿 二宝 奶娃 宝宝 宝贝 娃娃 娃儿 娃 婴儿 新生儿 小家伙 小崽子 小囡 细路 我崽 个仔 伢子 小伢',
  孙子: '孙儿 外孙 重孙子 重孙 孙伢子',
  孙女: '外孙女',
  哥哥: '大哥 二哥 哥',
  弟弟: '老弟 小弟 弟',
  姐姐: '大姐 二姐 老姐 姐',
  妹妹: '老妹 小妹 妹',
  爷爷: '祖父 阿公 太爷爷 太爷',
  奶奶: '祖母 阿嬷 嫲嫲 阿嫲 太婆 太奶奶 太奶',
  外公: '姥爷 外祖父',
  外婆: '姥姥 外祖母 阿婆',
  公公: '家公 公爹',
  婆婆: '家婆 婆母',
  岳父: '老丈人 丈人',
  岳母: '丈母娘',
  老人: '老年人 老人家 老爷子 老太太 长辈 老两口 二老 老头儿 老头 小老太',
  其他亲戚:
    '叔叔 伯伯 伯父 大伯 舅舅 姑姑 姑妈 姨妈 阿姨 小姨 婶婶 伯母 舅妈 嫂子 姐夫 妹夫 弟媳 女婿 儿媳妇 儿媳 侄子 侄女 外甥女 外甥 表哥 表姐 表弟 表妹 堂哥 堂姐 堂弟 堂妹 亲戚 家里人 家人 姑父 姑夫 姨父 姨夫 老舅 大舅 二舅 三舅 我舅 小舅子 大舅子 小姑子 大姑子 小叔子 大姨子 小姨子 二姨 三姨 老姨 我姨 大姑 二姑 老姑 我姑 二叔 三叔 叔公 我婶 二婶 妯娌 连襟 亲家公 亲家母 亲家 侄儿 干妈 老表',
  别人: '男朋友 女朋友 好朋友 朋友 闺蜜 同事 同学 室友 邻居 老板 客户 领导 对象 保姆 男友 女友 男盆友 男票 前任 前妻 前夫 舍友 同桌 发小 战友 老乡 工友 病友 牌友 棋友 网友 师傅 教练 导师 护工 月嫂 房东 大爷 大妈 大叔 大娘 大婶',
} as const;

const KIN_OF = new Map(
  (Object.keys(CALLED) as Kin[]).flatMap((kin) =>
    [kin, ...CALLED[kin].split(' ')].map((word) => [word, kin]),
  ),
) as ReadonlyMap<string, Kin>;

/** A longer word goes before one that it holds: "外婆" is no "婆". */
const WORDS = [...KIN_OF.keys()].sort((one, other) => other.length - one.length).join('|');

export const KIN = `(?:${WORDS})`;

/**
 * Any number of them in a row, with other words between: "我哥哥的孩子". A word that others make up is left to those, so that a
 * long row is read in one way only.
 */
export function rowOfKin(others: string): string {
  const words = [...WORDS.split('|'), ...others.split(' ')];
  const isMadeUp = (word: string): boolean =>
    words.some((one) => {
      const rest = word.startsWith(one) && word.slice(one.length);
      return rest && (words.includes(rest) || isMadeUp(rest));
    });
  return `(?:${words.filter((word) => !isMadeUp(word)).join('|')})*`;
}

/** Both parents, or everybody at the table. */
const TOGETHER: readonly (readonly [RegExp, readonly Kin[]])[] = [
  [/爸妈|父母|爹妈|爸爸妈妈/g, ['爸爸', '妈妈']],
  [/公婆|公公婆婆/g, ['公公', '婆婆']],
  [/岳父岳母/g, ['岳父', '岳母']],
  [/爷爷奶奶/g, ['爷爷', '奶奶']],
  [/外公外婆|姥姥姥爷/g, ['外公', '外婆']],
  // "老大" is a boss too: a child is told by what it does, or by the other one.
  [
    /幼儿(?!园)|[大小二三]宝(?!贝|宝|马|石|剑)|老[大二三幺](?=[^，。]{0,3}(?:个?月|岁|上[小幼初高]|年级|幼儿园|尿床|写作业|发烧|咳|不肯|不吃|不睡|老是?哭|哭|闹|打|掐|[^，。]{0,4}老[大二三幺小]|出生))|(?<=(?:老[二三幺小]|二胎)[^。]{0,8}|我们?家)老[大二三]|(?<!我们?|我和.{0,3})(?:姐弟|兄妹|姐妹|兄弟)[俩们]?(?=[^，。]{0,3}(?:打架|抢|争宠|哭))/g,
    ['孩子'],
  ],
];

const ONE = new RegExp(KIN, 'g');
const ANYBODY = new RegExp([KIN, ...TOGETHER.map(([words]) => words.source)].join('|'));

const CHILDREN: readonly Kin[] = ['儿子', '女儿', '孩子', '孙子', '孙女'];
const ELDERS: readonly Kin[] = [
  '妈妈',
  '爸爸',
  '爷爷',
  '奶奶',
  '外公',
  '外婆',
  '公公',
  '婆婆',
  '岳父',
  '岳母',
  '老人',
];

export const isChildKin = (kin: Kin) => CHILDREN.includes(kin);
export const isElderKin = (kin: Kin) => ELDERS.includes(kin);

const WOMEN: readonly Kin[] = [
  ...(['妈妈', '老婆', '女儿', '孙女', '姐姐', '妹妹', '奶奶', '外婆', '婆婆', '岳母'] as const),
];
const MEN: readonly Kin[] = [
  ...(['爸爸', '老公', '儿子', '孙子', '哥哥', '弟弟', '爷爷', '外公', '公公', '岳父'] as const),
];

/** Whether 他 or 她 may be said of them. */
export const maybeCalled = (kin: Kin, pronoun: string) => !(pronoun === '她' ? MEN : WOMEN).includes(kin);

const isSpouseKin = (kin: Kin) => kin === '爱人' || kin === '老公' || kin === '老婆';

export type Mention = { kin: readonly Kin[]; index: number; end: number };

export function mentionsIn(text: string): Mention[] {
  // Most of what people say names nobody.
  if (!ANYBODY.test(text)) return [];
  const pairs = TOGETHER.flatMap(([words, kin]) =>
    [...text.matchAll(words)].map(({ index, 0: found }) => ({
      kin,
      index,
      end: index + found.length,
    })),
  );
  const single = [...text.matchAll(ONE)]
    .map(({ index, 0: found }) => ({ kin: [KIN_OF.get(found)!], index, end: index + found.length }))
    .filter(({ index }) => !pairs.some((pair) => pair.index <= index && index < pair.end));
  return [...pairs, ...single].sort((one, other) => one.index - other.index);
}

/** Whether a relation, as it stands in the archive, is what a question calls somebody. */
export function isKin(relation: string, kin: Kin): boolean {
  const own = KIN_OF.get(relation) ?? mentionsIn(relation)[0]?.kin[0];
  if (!own) return false;
  if (kin === '孩子') return isChildKin(own);
  if (kin === '老人') return isElderKin(own);
  return own === kin || ([own, kin].includes('爱人') && [own, kin].every(isSpouseKin));
}

const NEVER_EXPECT: readonly Kin[] = [
  ...(['爸爸', '妈妈', '老公', '儿子', '孩子', '孙子', '孙女', '哥哥', '弟弟', '爷爷', '奶奶'] as const),
  ...(['外公', '外婆', '公公', '婆婆', '岳父', '岳母', '老人'] as const),
];

/** "我爸头疼" after "孕妇能吃布洛芬吗": no father is with child. */
export const neverExpect = (others: readonly Kin[]): boolean =>
  others.length > 0 && others.every((kin) => NEVER_EXPECT.includes(kin));
