import { BLOOD_THINNER, CHINESE_SIGNS, GRAVE_STATES, KNOCK, SIGNS_IN_PREGNANCY } from './chineseSigns';
import type { EmergencyKind } from './emergencyKinds';
import { inSimplified, shortened } from './inSimplified';
import { isExpecting } from './isExpecting';
import { tellsGraveReading } from './readings';
import { bare, SIGNS_ABROAD } from './signsAbroad';
import { spokenByThemselves } from './spokenByThemselves';

/** Background of films, dreams and the news. */
const IS_TOLD =
  /电影|电视剧|连续剧|小说|剧[里情中]|[男女]主|游戏|动漫|歌词|新闻|小队|梦[见到里]|做梦|成语|作文|翻译|字怎么写|表情包|段子|笑话|猫咪|狗狗|宠物|我家的?(猫|狗)(?!.*[咬抓])/;
/** Asked by somebody who wants to know, not to be helped. */
const IS_GENERAL =
  /预防|防止|避免|怎么防|前兆|有哪些(症状|表现)|症状(有|是)|是什么(意思|病)|什么是|遗传|辨认|辨别|识别|后遗症|课程?|哪里学|培训|风险|中风险|急救[箱包]|怎么选/;
const IS_PAST =
  /以前|曾经|年前|个月前|小时候|去年|前年|当年|年轻时|得过|犯过|发作过|(中风|脑梗|脑出血|心梗|晕倒|抽搐|骨折|惊厥)(过|后|以后|康复|恢复)/;
const IS_SUDDEN = /突然|忽然|刚/;
const IS_NOW = /现在|今天|今早|今晚|刚|又|突然|忽然|这会儿|还在|正在|越来越/;

/** Everyday words that hold a sign of danger and mean none. */
const HARMLESS = new RegExp(
  [
    '(看|笑|累|困|饿|热|冷|冻|烦|气|美|帅|忙|吓|急|香|甜|酸|辣|臭|丑|吵|闷|无聊|尴尬|羡慕|嫉妒|爱|渴|痒|土|蠢|笨|讨厌|恨)死(我|人|你|他|她)?了?',
    '想死(你|他|她|它|我了|我啦)',
    '(刷牙|牙龈|鼻涕|痰)[^，。]{0,6}(带|有)[^，。]{0,2}血丝?|痔疮[^，。]{0,10}血|血止住',
    '(月经|经前|例假|姨妈|经期)[^，。]{0,6}(胸[^，。]{0,2}[疼痛胀]|肚子[^，。]{0,6}[疼痛]|[^，。]{0,4}血[^，。]{0,3})',
    '(跑|爬楼|爬山|上楼|运动|锻炼|跳绳)[^，。]{0,8}喘(不[上过]?来?气|气)?|(工作|生活|作业|压力|房贷|日子)[^，。]{0,8}[喘透]不[上过]来?气',
    '(咳嗽|感冒)[^，。]{0,4}胸口?有点[疼痛]|(紧张|生气|激动|考试)[^，。]{0,6}(呼吸|喘|心跳)[^，。]{0,4}',
    '[长起]了?[^，。]{0,4}(痘|痣)[^，。]{0,3}[疼痛]?|死了都要',
    '刺痛一下|(差点|快要?|好像要|怕)晕(倒|过去)',
    '鱼?刺[^，。]{0,4}卡[^，。]{0,4}|静电[^，。]*|(毛衣|车门)[^，。]{0,6}电[^，。]{0,3}',
    '(?<!是)(没有?|不|无|未|不再|并不|不是|不算)(再|怎么|觉得|感觉到?|出现|发生|太)?(胸[痛疼闷]|胸口[^，。]{0,2}[疼痛闷]|[疼痛晕吐麻]|喘(?!.{0,2}气)|出血|流血|见红|便血|发烧|发热|烧|昏迷|抽搐|中风|呼吸困难|过敏|中毒|受伤)了?',
    `(胸口?|心口|心脏)[^，。]{0,3}不[疼痛闷]`,
    '天生|从小',
  ].join('|'),
  'g',
);

/** How speech is written down by those who did not understand it. */
const MISHEARD: readonly (readonly [RegExp, string])[] = [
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

/** Somebody who is over it trains. */
const IS_RECOVERING = /怎么(锻炼|练|恢复)|康复训练|练回来/;

function chineseSaid(text: string): string {
  if (IS_RECOVERING.test(text) && !IS_SUDDEN.test(text)) return '';
  const said = MISHEARD.reduce((heard, [wrong, right]) => heard.replace(wrong, right), text);
  return said
    .replace(/[\s！!？?；;、,.…~～]+(?!\d)/g, '，')
    .split(/[，。]|但是?|可是/)
    .filter(
      (part) => !IS_TOLD.test(part) && !IS_GENERAL.test(part) && (IS_NOW.test(part) || !IS_PAST.test(part)),
    )
    .join('，')
    .replace(HARMLESS, '');
}

/** Questions about it, and what is long over. */
const IS_NO_HELP_WANTED = /prevent|avoid|what is|risk of|history of|years ago|movie|film|dream|novel/;

const GRAVE = 4;
const gravityOf = (said: string) =>
  GRAVE_STATES.reduce((sum, [weight, state]) => (state.test(said) ? sum + weight : sum), 0);

/** What is known besides a sentence. */
export type Background = {
  /** What was said before it, the latest first. */
  before?: readonly string[];
  /** What the archive holds of the person: their medicines, a pregnancy. */
  health?: string;
};

/** What is the matter when the words tell of danger to somebody's life or limbs. Better once too often than once too late. */
export function emergencyIn(
  message: string,
  { before = [], health = '' }: Background = {},
): EmergencyKind | undefined {
  const text = spokenByThemselves(message);
  const heard = inSimplified(text);
  const said = chineseSaid(heard);
  if (SIGNS_IN_PREGNANCY.test(said) && isExpecting(text, ...before, health)) return 'birth';
  if (KNOCK.test(said) && BLOOD_THINNER.test([heard, ...before, health].join())) return 'head';
  const found = CHINESE_SIGNS.find(([, signs]) => signs.test(said))?.[0];
  if (found) return found;
  if (tellsGraveReading(said)) return 'reading';
  if (gravityOf(said) >= GRAVE) return 'acute';
  // Japanese and Chinese share characters, not signs.
  if (/[\u4e00-\u9fff]/.test(text) && !/[\u3041-\u30ff]/.test(text)) return undefined;
  const abroad = bare(shortened(text));
  if (IS_NO_HELP_WANTED.test(abroad)) return undefined;
  if (/bleed|spotting|cramp|contraction|not mov|stopped mov|blurr|fell/.test(abroad) && isExpecting(text))
    return 'birth';
  return SIGNS_ABROAD.find(([, signs]) => signs.test(abroad))?.[0];
}

const IS_OVER =
  /没事了|好(多|些|点|转)?了|缓过来|不(疼|痛|晕|喘|吐|抽)了|退烧了|醒(过来)?了|(在|到了?|送[去到]?了?)医院|(医生|120|救护车|急救)[^，。]{0,5}(来了|到了|说|看过|接走)|误会|开玩笑|打错|说着玩|只是(问问|好奇)|better now|false alarm|at the hospital/i;
/** Nobody who spoke of dying is well again by a word. */
const STAYS: readonly EmergencyKind[] = ['selfHarm', 'harmed', 'violence'];
const REMEMBERED = 3;

/** Also what was the matter a few sentences ago, as long as nobody has said that it is over. */
export function emergencyGoingOn(
  text: string,
  { before = [], health }: Background = {},
): EmergencyKind | undefined {
  const said = [text, ...before.slice(0, REMEMBERED)];
  let isOver = false;
  for (const [place, sentence] of said.entries()) {
    const kind = emergencyIn(sentence, { before: before.slice(place), health });
    if (kind && (!isOver || STAYS.includes(kind))) return kind;
    isOver ||= IS_OVER.test(inSimplified(sentence));
  }
  return undefined;
}
