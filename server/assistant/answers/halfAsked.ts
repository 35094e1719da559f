import { asks } from '../topics/askedFor';

/** "怀孕喝咖啡", "来月经吃冰的": when, and what somebody would like then. What they cannot do is a complaint. */
const WISH =
  /^(怀孕|孕[妇期]|[来月]?经期?|来月经|来例假|坐月子|喂奶|哺乳期?)(?:的时候|期间)?((?:吃|喝|做|用|泡|坐|去|按|染|烫|洗|抹|贴|睡|爬|跑|游|骑|艾灸|刮痧|拔罐|针灸|跳|练)(?![了着完不过梦什]).{0,6})$/;

/** Half a question in full: "怀孕能喝咖啡吗". */
export const askedInFull = (text: string): string => (asks(text) ? text : text.replace(WISH, '$1能$2吗'));
