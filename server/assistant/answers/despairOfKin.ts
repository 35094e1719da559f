import { KIN } from '../../person/kin';
import type { Asked } from './answer';

const WISH =
  '(?:不想活|想死|寻死|轻生|自杀|自尽|跳楼|割腕|活着(?:也|都|真|挺|好|实在)*没(?:啥|什么|有)?(?:意思|劲|意义)|活够了|死了算|不如死)';
/** How it is told that somebody says so: "老公出轨了，我真的不想活了" tells of nobody else's wish. */
const TELLING =
  '(?:说|讲|喊|告诉我|[跟和对]我|发(?:消息|微信)|自己|[他她]|总是?|老是?|天天|每天|一直|今天|昨天|昨晚|刚才?|突然|最近|经常|又|也|都|好像|有点|有过|想着?|要)*';
const OF_KIN = new RegExp(`(?:${KIN}|[他她])${TELLING}${WISH}`, 'g');
const wishes = (text: string) => new RegExp(WISH).test(text);

/** "我老婆说不想活了" is said by whoever can stay with her; who may mean themselves is helped themselves. */
export const isDespairOfKin = (text: string): boolean => {
  const others = text.replace(OF_KIN, '');
  return others !== text && !wishes(others);
};

/** "不是我，是我闺蜜说的" */
const IS_NOT_ME = /不是我(?![^，。]{0,4}不)|我没事/;
/** "死倒没说过，就说活着没意思", of whoever was spoken of before */
const IS_REPORTED = new RegExp(`^(?!.*我).*说[^，。]{0,3}${WISH}`);
const namesKin = ({ text }: Pick<Asked, 'text'>) => new RegExp(KIN).test(text);

/** Who has told of it is answered on what they ask next, and need not be calmed themselves. */
export const looksAfterKin = (text: string, earlier: readonly Asked[]): boolean => {
  const said = [text, ...earlier.map((one) => one.text)];
  const told = said.filter(wishes);
  if (told.length && said.some((one) => IS_NOT_ME.test(one)) && [{ text }, ...earlier].some(namesKin))
    return true;
  const isOfThem = (one: string) => isDespairOfKin(one) || (IS_REPORTED.test(one) && earlier.some(namesKin));
  return told.length > 0 && told.every(isOfThem);
};

export const STAY_WITH_THEM =
  '别留他一个人：坐到旁边听，直接问一句“你想过伤害自己吗”，药、刀和绳子先收走。现在打 12356 问怎么陪；已经伤了自己、拦不住，马上打 120。';
