import { AROUND_CARE } from './aroundCare';
import { rowAskedIn, thingNamed } from './commonThings';
import type { AskedNext, Topic } from './topic';

const KIN = '孩子|宝宝|儿子|女儿|娃|老公|老婆|爱人|爸|妈|兄弟|姐妹|家里?人|我们|别人';

/** By which words people ask that; the first row that fits and that a topic has an answer to speaks. */
const ASKED: Readonly<Record<AskedNext, RegExp>> = {
  kin: new RegExp(
    `遗传|(?:${KIN})[^，。]{0,5}(?:会不会|会|要不要|要|用|需要|得)[^，。]{0,3}(?:得|有|查|测|这样)|下一代`,
  ),
  spread: /传染|(?<!遗)传给|(?:一起|一块)吃饭|共用|分[开餐]吃?|用公筷|亲[嘴吻他她]|接吻/,
  harm: /伤(?:不伤)?[肝肾胃身脑]|副作用|有没有害|有害|毒性|对(?:身体|肝|肾|胃)[^，。]{0,3}(?:不好|影响)/,
  stop: /一辈子|终身|(?:能|可以|敢|想|要)(?:不能|不可以)?(?:自己|就|把药|慢慢)*(?:停|减(?!退|肥|重|脂|掉|轻|到))(?!什么)|停药|停了|停不[下了]|断药|上瘾|依赖|吃到(?:什么时候|啥时候|几时)|^(?:药|这药|我|能不能|可以|先|要是|如果|那|他|她)*不(?:想|愿意|肯)?(?:再)?[吃用打治]药?(?:行|可以|成|会|有|呢|了?$)|^(?:那|是不是|要不要|要|得|药|都|以后)*(?:一直|长期|天天|每天|永远)(?:都|要|得)*(?:吃|用|打|喷)药?(?:吗|呢|着|下去)?/,
  check:
    /(?:多久|多长时间|几个?[月天周年]|隔多久|什么时候|啥时候|几时)[^，。]{0,4}(?:复?查|复诊|测|量|抽|拍|验)|(?:复?查|测|量|抽血?|拍|验)[^，。]{0,3}(?:几次|[多勤]|一次)|(?:每天|天天|经常|老是?)(?:都|要|得|去)*(?:测|量|扎|查)/,
  // "熬夜会加重吗" asks about a night, not about the illness.
  worse:
    /(?<![^压糖病炎肉石节酸脂高风块肿肾肝胃心脑眼脚腿它这那么了久后爸妈我他她来的，。\s])会(?:不会)?[^，。]{0,6}(?:瞎|死|瘫|聋|癌|恶[化变]|加重|严重|透析|换肾|截肢|中风|梗|猝|变成|转成|发展|影响|并发|破|伤到?|心脏病|痴呆|肝硬化|尿毒症|糖尿病|穿孔|出血|危险|坏|没了|怎么?样)|(?:突然|猝)死|不(?:治|管|切|处理)(?:它)?(?:会|行|了|怎么|能)|后果|危害|最坏|能活|寿命|并发症/,
  watch:
    /注意(?:些|点)?(?:什么|啥|哪)|要注意|(?:有|出现)(?:什么|哪些|啥)[^，。]{0,2}(?:症状|表现|感觉|信号)|怎么(?:护理|照顾|保养|养(?!肝|胃))|(?:什么|哪些|啥)情况[^，。]{0,4}(?:去|看|急|医)/,
  normal:
    /正常(?:值|范围)|(?:多少|到多少|什么数)[^，。]{0,3}(?:算|是|才|叫|为|最)?(?:正常|高|低|好|合适|达标)|算不?算?(?:高|低|多|严重|轻|重|正常)|[高低重]不[高低重]|[高低](?:吗|不$)|(?:降|控制|升)到(?:多少|几)/,
  cure: /根治|断根|除根|治愈|治得?好|好得了|能好|会好|逆转|恢复(?:正常|得了)|能消|消得?掉|会消|变回|再[犯长来得发]|还会[^，。]{0,2}[长犯来发]|复发|老犯/,
};

const ROWS = Object.entries(ASKED) as [AskedNext, RegExp][];

/** What a topic says to just these words, be it a row of its own or one of what people ask next of any illness. */
export function replyToNext(question: string, { things, next = {} }: Topic): string | undefined {
  const [key] = ROWS.find(([name, words]) => next[name] && words.test(question)) ?? [];
  return rowAskedIn(question, things) ?? thingNamed(question, AROUND_CARE)?.text ?? (key && next[key]);
}
