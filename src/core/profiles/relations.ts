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
