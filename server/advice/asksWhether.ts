import { withoutChoice } from '@/hearing/unfit/unfitFor';
import { withoutEveryday } from './everyday';
import { MAY_I, WANTS_TO } from '../person/mayI';

/** "下周要拔牙" asks what to mind before. */
const PLANS =
  '(?<![不需主])要(?:去|做|打|坐|住)?(?=[^，。；]{0,4}(?:拔牙|洗牙|补牙|种牙|看牙|手术|胃镜|肠镜|疫苗|飞机|旅游|旅行|出差))|想[去出][^，。；]{0,4}(?:旅游|旅行|玩|补牙|拔牙|洗牙)';

/** "拔牙要注意啥" asks how they may have that done. */
const WHAT_TO_MIND =
  /有?(?:什么|啥|哪些)[^，。；]{0,2}(?:需?要)?(?:注意|当心|讲究)的?|需?要?(?:注意|当心)[点些]?(?:什么|啥|哪些)的?/;

/** "下周坐飞机去三亚" asks nothing, and is told what to mind. */
const IS_SOON =
  /(?:明天|后天|明早|周末|过[几两]天|下个?(?:周|月|星期|礼拜)[一二三四五六日天]?|这周[一二三四五六日末]?|五一|国庆|春节|过年|暑假|寒假)[^，。；了过]{0,6}(?:坐飞机|飞(?!机票)|旅游|旅行|出差|出国|[去到][^，。；]{2,4}玩|拔牙|洗牙|补牙|种牙|做手术|爬山|潜水)/;

const IS_PLAN = new RegExp(PLANS);
export const isPlan = (wish: string): boolean => IS_PLAN.test(wish) || isTold(wish);

const isTold = (wish: string): boolean => WHAT_TO_MIND.test(wish) || IS_SOON.test(wish);

/** In these somebody asks whether they may have or do something. */
const MAY = new RegExp(
  `${PLANS}|${WANTS_TO}|${MAY_I}|(?:能|可以)[吃喝][^，。；]{0,8}不$|需要|(?<!不)要紧|要[打补做]吗|([打补做])不\\1|(?<![得还]不)行(?:[吗么嘛不]|$)|(?<![么在最只睡不天周月])好(?:[吗么嘛不]|$)|妨碍|碍事|没事吧|没关系|有影响|相冲|冲突|有[用效][吗么嘛不]|管用|怎么[吃喝服用]|[吃喝服用](?:几|多(?!久))|(?:吃|喝|服|用|打|做|练|贴|抹|泡)[^，。；]{1,12}(?:[吗么嘛]|怎么样)|^那?[^，。；我你他她然后]{2,8}呢[？?]?$`,
);

/** What is done with the body. */
const DOES =
  /[吃喝服补打贴敷抹涂戴泡蒸熏拔灸扎刮按揉游爬跑跳练飞潜献抽纹染烫洗住戒停换加减做用坐去喷吸滴植种拍照生怀养提举玩调]|开(?=大|小|到)|出[差国]|出远门|体育课|军训|手术|检查|同房|开车|^[^，。；]{2,10}(?:行|可以|好|呢)[吗么嘛不]?$/;

/** What one can do for them, what will become of them, and what is no matter of the body. */
const OF_SOMETHING_ELSE =
  /什么|啥|会(?![^，。；]{0,4}(?:影响|冲突|中毒|有事))[^，。；]{1,8}[吗么]|哪[些种里个]|怎么办|怎么缓|正常吗|难受|(?:能|可以|想)[^，。；]{0,4}(?:帮|教|告诉|给我|推荐|介绍|讲|说|聊|陪|听|懂|问|知道|了解|看[看到懂出]|记[住得录]|提醒|查|分析|解释|安慰|抱|治[好愈]?|根治|好[吗了起转得]|恢复|活|传染|遗传|自愈|消[吗掉失]|睡|醒|退[烧货款]|见效|预防|怀上|怀孕|长高|瘦|赚|换|兑|买|订|登录|注册|改|删|设|关|报销|预约|挂|家|哭|死|放弃|静|开心|放松|笑|忘|不开|起来|太多|得多|法)|怎么(?:能|才能|样?可以)|什么时候能|多久能|才能|能不能自己/;

const CLAUSE = /[，,。；;！!？?\n]/;
const LIST = /和|跟|与|或者?|还是|加|配|、/;
/** What is left of a question without the name of anything. */
const NO_NAME =
  /怀孕|孕期|喂奶|哺乳|坐月子|一起|一块|同时|这个?|那个?|怎么样?|怎样|如何|多少|多久|几[个次片颗粒杯天]?|每?天|早上|晚上|中午|今晚|现在|平时|时候|可以|可否|需要|适合|合适|打算|准备|有影响|没关系|没事|妨碍|碍事|相冲|冲突|管用|有用|有效|自己|我们?|你们?|他们?|她|它|老人|孩子|宝宝|[能可会要该想敢应行好不吃喝服用做点些一两半了着过的吗么嘛呢吧啊呀还再就也都又很太少多次个杯片颗粒碗口后前时把给在是有没来去]/g;

/** The clauses in which somebody wants to know whether they may have or do something. */
export const wishesIn = (question: string): string[] =>
  withoutChoice(question)
    .split(CLAUSE)
    .filter((clause) => {
      const asked = clause.replace(WHAT_TO_MIND, '');
      return (isTold(clause) || MAY.test(clause)) && DOES.test(asked) && !OF_SOMETHING_ELSE.test(asked);
    });

const asksOf = (clause: string): boolean => MAY.test(clause.replace(WHAT_TO_MIND, ''));

/** Whether one of them names something that is not everyday; `own` are the words for what they have and take. */
export const asksForMore = (question: string, own: RegExp): boolean =>
  wishesIn(question).some(
    (clause) => asksOf(clause) && clause.split(LIST).some((part) => isNamed(part, own)),
  );

/** An everyday thing leaves nothing that would have to be compared. */
function isNamed(part: string, own: RegExp): boolean {
  const other = part.replace(own, '');
  const left = withoutEveryday(other);
  return left === other && left.replace(NO_NAME, '').length > 1;
}
