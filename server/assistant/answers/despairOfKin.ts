import { KIN } from '../../person/kin';
import type { Asked } from './answer';

const WISH = '(?:不想活|想死|寻死|轻生|自杀|自尽|跳楼|割腕|活着没(?:意思|劲)|活够了|死了算|不如死)';
const OF_KIN = new RegExp(`(?:${KIN}|[他她])[^，。]{0,12}${WISH}`);
const OWN = new RegExp(`我(?:自己|现在|真的?|也|都|就|好|很)*${WISH}`);

/** "我老婆说不想活了" is said by whoever can stay with her. */
export const isDespairOfKin = (text: string): boolean => OF_KIN.test(text) && !OWN.test(text);

/** Who has told of it is answered on what they ask next, and need not be calmed themselves. */
export const looksAfterKin = (text: string, earlier: readonly Asked[]): boolean =>
  !OWN.test(text) &&
  earlier.some((one) => isDespairOfKin(one.text)) &&
  !earlier.some((one) => OWN.test(one.text));

export const STAY_WITH_THEM =
  '别留他一个人：坐到旁边听，直接问一句“你想过伤害自己吗”，药、刀和绳子先收走。现在打 12356 问怎么陪；已经伤了自己、拦不住，马上打 120。';
