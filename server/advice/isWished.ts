import { withoutChoice } from '@/hearing/unfit/unfitFor';
import { withoutEveryday } from './everyday';

/** What people do with what they want to have or do. */
export const HAVING = '吃喝服用泡做练打去爬按揉抹涂擦贴戴坐骑熬敷碰沾尝点';

/** Something within a clause: `word` is what tells of it there, between what stands before and after its name. */
export type Mention = { thing: string; word: string; before: string; after: string };

/** Somebody wants what follows, whatever the sentence ends with; a craving is a complaint. */
const WANTS = /(?<![老总别就爱不]|特别|突然|是不是)想|打算|准备|推荐|教|来[点杯份]|非要/;
/** Whether, when, how and how much of what follows. */
const ASKS =
  /(?<![功不才])能|可以?|敢|要(?!紧)|该|适合|怎么(?![会回办又老总这])|如何|多久|几|多少|什么时候|哪|什么|啥/;
const IS_QUESTION = /[吗么嘛不呢吧？?]$|([能可要行好该会])不\1|还是|怎|如何|多[久少]|几|哪|什么|啥/;
/** Asked of what stands before it: "柚子能吃吗", "风油精孕妇能用吗", "喝点酒没事吧". */
const IS_JUDGED = new RegExp(
  `(?:(?:能|可以?|敢|该|要|适合)(?:一起|再|[${HAVING}食放加停])*[一两几半]?[点些口杯粒颗个块片]?|[行好成妥]|没?事|要紧|碍事|关系|影响[^，]{0,4}|有?害|安全|合适|[有管]用|会怎(?:么样?|样))[吗么嘛不呢吧]*$|多少|几[${HAVING}杯口个次天]|^[吃喝用]?(?:什么|哪|啥)`,
);

/** "芒果干当零食" and "怀孕泡温泉" ask without a word for it. */
const ENDS_PLAN = /^(?:当[^，。]{1,3}|[和跟配加][^，。]{1,6})?(?:一起[吃喝用]?)?[吧呀啊]*$/;
/** What was, what is, and what somebody keeps doing: "闻到酒味", "还天天喝酒". */
const IS_TOLD = /[了过着就说是还闻爱]|昨|刚|以前|不|没|别|戒|怕|老(?![人公婆爸妈])|总|天天|偷/;
/** "昨天喝了酒，要去医院吗" */
const IS_DONE_ALREADY = /[吃喝用做泡][了过](?:[一两几半\d]*[点些杯口碗片颗粒瓶份次个])?$/;
/** What comes of a thing is a complaint: "吃菠萝嘴巴麻". */
const COMES_OF_IT = /[疼痛痒肿晕吐胀闷咳慌麻酸抖喘哭紫黑坑]|(?<!影)响|难受|拉肚|睡不/;

/** "奶茶想喝一杯" */
const CRAVES = /^[^，。]{0,2}想(?:再|来|去)?[吃喝来尝][^，。]{0,4}$/;

const MOVES = /^[跑走跳站蹲按揉]$/;
/** "能走走吗", "跑多久"; "跑厕所" is nobody's exercise. */
const IS_EXERCISE =
  /^[跑走跳站蹲]?(?:[步路操绳动]|一?[点会下些]|[高低快慢]|多[久少]|几|[吗么嘛不呢吧行可好]|$)/;
/** The body does this by itself: only whoever says so wants it. */
const HAPPENS = /^(?:憋气|[跑走跳站蹲按揉])$/;

/**
 * Whether somebody wants to have or do a thing that a clause names, or asks about that. Complaints, causes and facts name
 * much that nobody wants: "跑步也咳", "喝咖啡心慌", "还天天喝酒".
 */
export function isWished({ thing, word, before, after }: Mention, clause: string, isLast: boolean): boolean {
  if (IS_DONE_ALREADY.test(before) || (MOVES.test(thing) && !IS_EXERCISE.test(after))) return false;
  // "药能自己停吗" has the question within.
  if (WANTS.test(before) || (IS_QUESTION.test(clause) && ASKS.test(before + word))) return true;
  if (CRAVES.test(after)) return true;
  if (HAPPENS.test(thing) || COMES_OF_IT.test(after)) return false;
  return IS_JUDGED.test(after) || (isLast && ENDS_PLAN.test(after) && !IS_TOLD.test(before));
}

/** "家里买了柚子，高血压能吃吗": the question itself names nothing. */
export const asksOfThat = (clause: string): boolean =>
  IS_JUDGED.test(withoutChoice(clause)) &&
  !/什么|啥|哪/.test(clause) &&
  !COMES_OF_IT.test(clause) &&
  withoutEveryday(clause) === clause;
