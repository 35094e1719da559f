/** What people of some regions say, and how it is written everywhere; the longer first. */
const WORDS: readonly (readonly [said: string, standard: string])[] = [
  ...Object.entries({ 老豆: '爸爸', 老窦: '爸爸', 阿爷: '爷爷', 阿嫲: '奶奶', 细佬: '弟弟', 家姐: '姐姐' }),
  ...Object.entries({ 老汉儿: '爸爸', 婆娘: '老婆', 囡囡: '女儿', 堂客: '老婆', 俺爹: '我爸', 俺娘: '我妈' }),
  ...Object.entries({ 食紧: '在吃', 食咗: '吃了', 食唔落: '吃不下', 哽亲: '噎着了', 块面: '脸', 个头: '头' }),
  ...Object.entries({
    点解: '为什么',
    点算: '怎么办',
    莫得: '没有',
    啥子: '什么',
    咋个: '怎么',
    晓得: '知道',
  }),
  ...Object.entries({ 瞓唔着: '睡不着', 抖唔到气: '喘不上气', 紫晒: '紫了', 脑壳: '头', 肚皮疼: '肚子疼' }),
  ...Object.entries({
    冇: '没',
    咗: '了',
    唔: '不',
    佢: '他',
    嘅: '的',
    瞓: '睡',
    屙: '拉',
    哋: '们',
    喺: '在',
  }),
  ...Object.entries({ 畀: '给', 嚟: '来', 啲: '些', 咁: '这么', 俺: '我' }),
];
const SAID = new RegExp(WORDS.map(([said]) => said).join('|'), 'g');
const standardOf = new Map(WORDS);

export const inStandardWords = (text: string): string => text.replace(SAID, (said) => standardOf.get(said)!);
