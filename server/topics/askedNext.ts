import { AROUND_CARE } from './aroundCare';
import { rowAskedIn, thingNamed } from './commonThings';
import type { AskedNext, Topic } from './topic';
import { callOf, saidInOrder } from './whenToGo';

const KIN = '孩子|宝宝|儿子|女儿|娃|老公|老婆|爱人|爸|妈|兄弟|姐妹|家里?人|我们|别人';

/** By which words people ask that; the first row that fits and that a topic has an answer to speaks. */
const ASKED: Readonly<Record<AskedNext, RegExp>> = {
  kin: new RegExp(
    `遗传|(?:${KIN})[^，。]{0,5}(?:会不会|会|要不要|要|用|需要|得)[^，。]{0,3}(?:得|有|查|测|这样)|下一代`,
  ),
  spread:
    /传染|(?<!遗)传[给上到]|会传[吗不么]|(?:一起|一块)吃饭|共用|分餐|分开(?=[吃睡住用])|用公筷|亲[嘴吻他她]|接吻/,
  harm: /伤(?:不伤)?[肝肾胃身脑]|副作用|坏处|(?:长|发|变)胖吗|会(?:不会)?(?:发|长|变)?胖|有没有害|有害|毒性|对(?:身体|肝|肾|胃)[^，。]{0,3}(?:不好|影响)/,
  stop: /一辈子|终身|(?:能|可以|敢|想|要)(?:不能|不可以)?(?:自己|就|把药|慢慢)*(?:停(?!母乳|奶|喂)|减(?!退|肥|重|脂|掉|轻|到))(?!什么)|停药|(?<![经胎血奶烧])停了|怎么(?:停|减药)|停不[下了]|断药|上瘾|依赖|吃到(?:什么时候|啥时候|几时)|(?:吃|用|打|滴|喷|抹|戴)药?(?:要|得)?(?:多久|多长时间|几[天周年]|几个[月周])(?![^，。]{0,2}[一次])|^(?:药|这药|我|能不能|可以|先|要是|如果|那|他|她)*不(?:想|愿意|肯)?(?:再)?[吃用打治]药?(?:行|可以|成|会|有|呢|了?$)|^(?:那|是不是|要不要|要|得|药|都|以后)*(?:一直|长期|天天|每天|永远)(?:都|要|得)*(?:吃|用|打(?!字|工|牌|球|游|呼|电|嗝|喷嚏))药?(?:吗|呢|着|下去)?|[能要以得](?:一直|长期)(?:吃|用|打|喷|抹)/,
  check:
    /(?:再|复)查(?:一次)?(?:行|可以|来得及)?[吗不么]|(?:多久|多长时间|几个?[月天周年]|隔多久|什么时候|啥时候|几时)[^，。]{0,4}(?:复?查|复诊|测|量(?![最很太多大少小变特越])|抽|拍|验)|(?:复?查|测|量|抽血?|拍|验)[^，。]{0,3}(?:几次|多[久勤]|勤|一次)|(?:每天|天天|经常|老是?)(?:都|要|得|去)*(?:测|量|扎|查)/,
  // "熬夜会加重吗" asks about a night, not about the illness.
  worse:
    /(?<![^压糖病炎肉石节酸脂高风块肿肾肝胃心脑眼脚腿它这那么了久后爸妈我他她来的岁药说，。\s])会(?:不会)?[^，。]{0,6}(?:瞎|死|瘫|聋|癌|恶[化变]|加重|严重|透析|换肾|截肢|中风|梗|猝|得.{1,5}[炎病症癌瘤]|变成|转成|发展|影响|并发|破|伤到?|心脏病|痴呆|肝硬化|尿毒症|糖尿病|穿孔|出血|危险|坏|没了|怎么?样)|(?:突然|猝)死|不(?:治|管|切|处理)(?:它)?(?:会|行|了|怎么|能)|不用?(?:治|管|理)(?:它|了)?[吗啊吧？?]*$|后果|危害|[不没]好的东西|坏东西|恶性|最坏|能活|寿命|并发症|后遗症|要不要紧|(?:有|没)(?:大|啥|什么)?事[吗么吧]|(?:不要紧|没关系|不严重)吧|严不严重|(?:要紧|严重|危险)[吗么不嘛]|越来越[重差坏糟厉严]|(?:是不是|会是)[^，。]{0,4}[癌瘤]/,
  // "饮食上注意什么" asks what to eat.
  watch:
    /^(?!.*(?:饮食|[吃喝])[^，。]{0,4}注意).*(?:注意(?:些|点)?(?:什么|啥|哪)|要注意|(?:有|出现)(?:什么|哪些|啥)[^，。]{0,2}(?:症状|表现|感觉|信号)|怎么(?:护理|照顾|保养|养(?!肝|胃))|(?:什么|哪些|啥)情况[^，。]{0,4}(?:去|看|急|医))/,
  normal:
    /正常(?:值|范围)|(?:多少|到多少|什么数)[^，。]{0,3}(?:算|是|才|叫|为|最)?(?:正常|高|低|好|合适|达标)|算不?算?(?:高|低|多|严重|轻|重|正常)|[高低重]不[高低重]|(?<![会是变][^，。]{0,4})[高低](?:吗|不$)|(?:降|控制|升)到(?:多少|几)/,
  // "跑步能好点吗" and "运动能好吗" ask what helps.
  cure: /根治|断根|除根|治愈|(?<!没)治得?好|好得了|(?<=^(?:这|那|它|我|病|还|到底|真的?|自己|就|是不是|会不会|以后){0,6})[能会](?:自己)?好(?!一?[点些受])|逆转|转阴|恢复(?:正常|得了)|能(?:自己)?(?:消|降|退|下来|恢复)|降得?下|保得?住|能保|会自己|自己(?:会|能)?(?:好|消|掉|没)|消得?掉|会消|变回|再[犯长来得发]|还会[^，。]{0,2}[长犯来发]|复发|老犯(?!困|恶心|晕|懒)|还[能会](?:再)?(?:怀|生[吗孩个])|怀得上/,
};

/** "几天能好" and "多久能退" ask when, and "吃什么能降" asks by what. */
const ASKS_WHEN = /什么能|怎么能|(?:几|多少|[今明后])天|多久|多长|几个月|什么时|啥时/;

const ROWS = Object.entries(ASKED) as [AskedNext, RegExp][];

/** What the matter itself says of when not to wait goes before what holds of all. */
const WHEN_TO_GO =
  /急诊|[打叫](?:120|急救|救护车)|(?:什么|哪些|啥)(?:情况|时候|样)[^，。]{0,5}(?:去?医院|看医生|就医)/;

/** Whether it is a cancer is answered only where somebody has written of that; what becomes of it, always. */
const IS_CANCER = /是[^，。]{0,4}[癌瘤]/;
const ON_CANCER = /[癌瘤]|良性|变坏/;

/** What a topic says to just these words, be it a row of its own or one of what people ask next of any illness. */
export function replyToNext(question: string, topic: Topic): string | undefined {
  const { things, next = {} } = topic;
  const [key] =
    ROWS.find(
      ([name, words]) =>
        next[name] &&
        words.test(question) &&
        !(name === 'cure' && ASKS_WHEN.test(question)) &&
        !(name === 'worse' && IS_CANCER.test(question) && !ON_CANCER.test(next[name])),
    ) ?? [];
  return (
    rowAskedIn(question, things) ??
    (WHEN_TO_GO.test(question) ? callOf(topic) : undefined) ??
    thingNamed(question, AROUND_CARE)?.text ??
    (key && next[key] && saidInOrder(next[key], question, topic))
  );
}
