import { MAY_I } from '../../person/mayI';
import type { Asked } from './answer';

/** "每天几点吃" after a question about medicine is about that. */
const TAKES_IT =
  /^(?:那|要|得|每天|一天|一次)*(?:几点|什么时候|饭[前后])?吃(?:一辈子|多久|几[片粒次]|多少)?(?:吗|呢)?[？?]?$/;
export const withMedicine = (text: string, [before]: readonly Asked[]): string => {
  const had = MAY_HAVE_IT.test(text) && HAS_IT.exec(before?.text ?? '')?.[1];
  if (had) return had + text;
  return TAKES_IT.test(text) && /药|洛芬|他定|匹林|西林/.test(before?.text ?? '') ? `药${text}` : text;
};

/** "家里有布洛芬", and then "能吃吗" */
const HAS_IT =
  /^(?:我?家里?有|我?(?:还)?有|买了|朋友给了?|医生开了|听说|同事说)(?:点|些|一?[盒瓶包片])?([^，。？吗]{2,6})$/;
const MAY_HAVE_IT = new RegExp(`^(?:那|这个|我|他|她)*(?:${MAY_I})[吃喝用抹贴打][吗么]?[？?]?$`);
