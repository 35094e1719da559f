import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { MAY_I } from '../../person/mayI';

const MAY = `(?:${MAY_I})(?:再|先|就|去|直接|继续|接着|自己|赶紧|[给让帮](?:他|她|孩子|宝宝|我|老人)|[我他她])*`;
/** What people reach for, or go on with, before they call anybody. */
const DEED =
  '吃|喝|灌|喂|催吐|抠|抹|涂|擦|敷|撒|滴|揉|吸|挑|拔|仰|掐|塞|泡|洗(?!胃)|睡|躺床|跑步|爬[山楼]|坐(?:飞机|高铁|火车)|开(?:车|灯|火|抽?油烟机|排风)|上班|上学|上课|练|游泳|倒立|等';
const ASKED = new RegExp(`${MAY}((?:${DEED})[^，,。吗么嘛不呢？?！!\\s]{0,8})(?:[吗么嘛不呢？?]|$)`);
/** What of it somebody wants to know whether they may do. */
export const deedAsked = (text: string): string | undefined => ASKED.exec(text)?.[1];
const TOMORROW = new RegExp(`${MAY}(?:等到?)?(?:明天|后天|周[一二三四五六日]|晚点)`);

const FOOD = /^[吃喝灌喂](?!.*酒)/;
const IN_ALL = /医院|急诊|120|医生|救护|看病/;
/** What helps, or does no harm, in just this danger. */
const HELPS: Partial<Record<EmergencyKind, RegExp>> = {
  lowSugar: FOOD,
  infant: /奶/,
  child: FOOD,
  heat: /^[喝灌喂](?:点|口|些)*(?:淡?盐水|凉?水|温水|绿豆汤)|^[敷擦洗]/,
  head: /^睡/,
  chest: /硝酸甘油|速效|滴丸|阿司匹林/,
  allergy: /过敏|他定|利嗪|扑尔敏/,
  breath: /^吸|喷/,
  burn: /^洗(?!澡)|凉水|冷水/,
  eye: /^洗(?!澡)|清水/,
  bite: /^洗(?!澡)|碘|肥皂/,
  birth: /^躺/,
};
/** Whoever does not want to live, or is beaten, is not forbidden anything. */
const FORBIDS_NOTHING: readonly EmergencyKind[] = ['harmed', 'selfHarm', 'violence', 'reading'];

/** "被蛇咬了能喝酒吗" wants to hear that it is no good, in a word, before it hears what is. */
export function notNow(text: string, kind: EmergencyKind): string {
  if (FORBIDS_NOTHING.includes(kind)) return '';
  if (TOMORROW.test(text)) return '别等。';
  const deed = deedAsked(text);
  if (!deed || IN_ALL.test(deed) || HELPS[kind]?.test(deed)) return '';
  return `先别${deed.replace(/^(.)一?[点口些片杯]儿?(?=.)/, '$1')}。`;
}
