import { withDigits } from './withDigits';

/** Background of films, dreams and the news. */
const IS_TOLD =
  /(?<!看(着|完|了)?)(电影|电视剧|连续剧)|(电影|电视|连续剧)里|小说|剧[里情中]|[男女]主|主角|游戏|动漫|歌词|新闻|小队|梦[见到里]|做梦|方言|口音|外语|英语|成语|作文|翻译|字怎么写|表情包|段子|笑话|恐怖片|猫咪|狗狗|宠物|我家的?(猫|狗)(?!.*[咬抓])|^(猫|狗|仓鼠|金鱼|兔子)(?!.*[咬抓])/;
/** Asked by somebody who wants to know, not to be helped. */
const IS_GENERAL =
  /预防|防止|避免|怎么防|前兆|有哪些(症状|表现)|症状(有|是)|是什么(意思|病)|什么是|(梗死?|中风|卒中|出血|绞痛|癫痫|休克)(到底)?是怎么回事|遗传|辨认|分辨|辨别|识别|后遗症|课程?|哪里学|怎么学|急救法|怎么判断|有什么区别|培训|风险|中风险|急救[箱包]|怎么选/;
const IS_PAST =
  /以前|曾经|年前|个月前|上个月|小时候|去年|前年|当年|年轻时|得过|犯过|发作过|走的$|去世|过世|(中风|脑梗|脑出血|心梗|晕倒|抽搐|骨折|惊厥)(过|后|以后|康复|恢复)/;
const IS_NOW = /现在|今天|今早|今晚|刚|又|突然|忽然|这会儿|还在|正在|越来越/;
/** Somebody who is over it trains. */
const IS_RECOVERING = /怎么(锻炼|练|恢复)|康复训练|练回来/;
const IS_SUDDEN = /突然|忽然|刚/;

/** Everyday words that hold a sign of danger and mean none. */
const HARMLESS = new RegExp(
  [
    '(看|笑|累|困|饿|热|冷|冻|烦|气|美|帅|忙|吓|急|香|甜|酸|辣|臭|丑|吵|闷|无聊|尴尬|羡慕|嫉妒|爱|渴|痒|土|蠢|笨|讨厌|恨)死(我|人|你|他|她)?了?',
    '想死(你|他|她|它|我了|我啦)|死了都要|刺痛一下|[腿脚]抽筋([^，。]{0,3}[疼痛]醒)?|[掉换]了?[颗个]?乳?牙|天生|从小|血止住|累得要死|晕[针车船血]|得想死',
    '(刮痧|拔罐|走罐)[^，。]{0,8}[紫青黑红]|猝死边缘|(怕|担心|会不会|会)[^，。]{0,3}猝死|[手臂膊][^，。]{0,2}压在(枕头|头|脸|身子?|身体)下',
    // A snorer's pauses and the twitch on falling asleep are for the sleep clinic; a baby's are not.
    '(打呼噜?|打鼾|呼噜|鼾声?)[^，。]{0,8}憋醒|(?<!(宝|孩|娃|婴|新生)[^，。]{0,8})睡(眠|觉时?|着时?)的?呼吸暂停',
    '[腿脚手](会|总|老|又|突然|忽然|偶尔|猛地)*(抽|抖|蹬)了?一下(?!一)|翻身[^，。]{0,3}[打踢压]到我',
    '打(?=呼|鼾)|打(喷嚏|哈欠|嗝|麻将|牌|扑克|游戏|电话|视频|扰|搅|断(我|你|他|她|别人)?(说|讲|的话|发言))',
    `胸口?[^，。]{0,3}不[疼痛闷]|(心口|心脏)[^，。]{0,3}不[疼痛闷]`,
    '(?<!是)(没有?|不|无|未|不再|并不|不是|不算)(再|怎么|觉得|感觉到?|出现|发生|太)?(胸[痛疼闷]|胸口[^，。]{0,2}[疼痛闷]|([疼痛晕吐]|麻(?!烦))|喘(?!.{0,2}气)|出血|流血|见红|便血|发烧|发热|烧|昏迷|抽搐|中风|呼吸困难|过敏|中毒|受伤)了?',
  ].join('|'),
  'g',
);

/** What dialects say otherwise, and how speech is written down by those who did not understand it. */
const MEANT: readonly (readonly [RegExp, string])[] = [
  [/唔|勿(?!忘|扰|念)/g, '不'],
  [/冇|莫得|木有/g, '没有'],
  [/咗|嘞/g, '了'],
  [/喺/g, '在'],
  [/佢/g, '他'],
  [/嘅/g, '的'],
  [/睇/g, '看'],
  [/[俾畀](?=人|车|狗|蛇|火)|遭(?=车|人|狗|蛇|咬|打|电)/g, '被'],
  [/瞓/g, '睡'],
  [/嗌/g, '叫'],
  [/不郁|郁不/g, '不动'],
  [/[唞抖]不?到?气/g, '喘不上气'],
  [/脑壳/g, '头'],
  [/(?<=[胸心头肚胃][口脏子部]?)[腾藤滕]/g, '疼'],
  [/[字紫]杀/g, '自杀'],
  [/呼吸困[南男难]/g, '呼吸困难'],
  [/(?<=[农安眠降压])要(?=[当了全片，。]|$)/g, '药'],
  [/中[疯封]/g, '中风'],
  [/割[碗晚万]/g, '割腕'],
  [/抽[蓄畜处]/g, '抽搐'],
  [/[喘][不](上|过)来?[器汽]/g, '喘不上气'],
  [/煤汽/g, '煤气'],
  [/心[机鸡]梗/g, '心肌梗'],
];

/** What somebody says of here and now, clause by clause. The text is in simplified characters. */
export function chineseClauses(text: string): readonly string[] {
  if (IS_RECOVERING.test(text) && !IS_SUDDEN.test(text)) return [];
  return withDigits(MEANT.reduce((heard, [wrong, right]) => heard.replace(wrong, right), text))
    .replace(/[\s！!？?；;、,.…~～]+(?!\d)/g, '，')
    .split(/[，。]|但是?|可是/)
    .filter(
      (part) =>
        part && !IS_TOLD.test(part) && !IS_GENERAL.test(part) && (IS_NOW.test(part) || !IS_PAST.test(part)),
    )
    .map((part) => part.replace(HARMLESS, ''));
}
