import { isSaid } from './sayOnce';
import type { Question } from './answer';

const CLOSE =
  '(?:爸爸?|妈妈?|父亲|母亲|老[爸妈伴公婆]|爷爷|奶奶|外公|外婆|姥姥|姥爷|丈夫|妻子|儿子|女儿|孩子|宝宝|哥哥?|姐姐?|弟弟?|妹妹?|公公|婆婆|岳[父母]|家人|亲人|朋友|闺蜜)';
/** "我爸上个月走了", but not "我妈走了两公里" */
const LOST = new RegExp(
  `${CLOSE}[^，。！？]{0,8}(?:去世|过世|离世|病逝|不在人世|没能?救[回过]来|(?:不在|没|走)了(?=[，,。！!\\s]|$))`,
);
/** What else goes away, and comes back. */
const IS_AWAY = /出门|上班|回[家老]|出差|离家|跑|散步|手机|电话|怕|担心|会不会|如果|要是|万一|梦见/;

const CONDOLENCE = '最亲的人走了，心里空一块，换谁都会这样。';

/** Whoever has lost somebody hears that first, whatever else they ask. */
export const condolenceFor = ({ text, heard = [] }: Question): string =>
  LOST.test(text) && !IS_AWAY.test(text) && !isSaid(CONDOLENCE, heard) ? CONDOLENCE : '';
