import { zh } from '@/i18n/zh';

/** What somebody says who is none of the others. */
export const ANY_OTHER_RELATION = '其他';

/** What a relative can be to whoever takes them in. */
export const INVITE_RELATIONS: readonly string[] = zh([
  '爸爸',
  '妈妈',
  '老公',
  '老婆',
  '儿子',
  '女儿',
  '哥哥',
  '弟弟',
  '姐姐',
  '妹妹',
  '爷爷',
  '奶奶',
  '外公',
  '外婆',
  ANY_OTHER_RELATION,
]);

/** Relations such as 女儿 and 姑父 hold signs of both: the first that fits decides. */
const SIGNS = [
  ['女', /[母妈婆奶姨姑姐妹女妻]/],
  ['男', /[父爸爷公叔舅哥弟儿夫]/],
] as const;

/** Undefined where the word does not say it. */
export const genderOfRelation = (relation: string) => SIGNS.find(([, signs]) => signs.test(relation))?.[0];
