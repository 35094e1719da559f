import { entryIn } from '@/almanac/entryIn';
import type { Call } from '../core/area';

/** What the app shows as it comes. A number stands as {n}. What the app translates itself is not here. */
const ENGLISH: Partial<Record<string, string>> = {
  '+{n} 福气': '+{n} Zeri',
  '+{n} 福气/次': '+{n} Zeri each',

  每日签到: 'Daily check-in',
  '连着签到，福气一天比一天多': 'Each day in a row brings more',
  分享积福: 'Share the app',
  把澄岚分享给在意的人: 'With somebody you care about',
  邀请亲友: 'Invite friends',
  亲友注册时填写您的邀请码: 'They enter your code when they sign up',
  完成修炼: 'Your practice',
  '在「灵境」完成任意一项今日功课': 'Any of today’s exercises counts',
  留印记: 'A post',
  在气场写下此刻的感受: 'Say how you feel right now',
  连续修炼: 'Seven days of practice',
  '连着修炼七天，一天也不落下': 'One after the other, without a gap',

  'AI 探询': 'AI inquiry',
  '答几个问题，看看近来的状态': 'A few questions about how you have been',
  五行气质: 'Your temperament',
  看看自己属于哪一种气质: 'See which of the twenty-five is yours',
  '与 radu 相见': 'Visit radu',
  '到镜前坐一坐，说说话': 'Sit down before the mirror and talk',
  今日运气: 'Today’s luck',
  '今天宜做什么，先看一眼': 'A look at what the day is good for',
  天生气质对比: 'Innate and present',
  '天生的样子，和现在的样子': 'How you were born, and how you are',

  测心率: 'Heart rate',
  '静坐三十秒，听听心跳': 'Sit still for thirty seconds',
  测血氧: 'Blood oxygen',
  '手暖一些，读数更准': 'Warm hands read better',
  测体温: 'Temperature',
  看看今天身上是冷是暖: 'Are you cold or warm today?',
  记呼吸: 'Breathing rate',
  录入仪器上的呼吸频率: 'Enter what your instrument shows',
  记血压: 'Blood pressure',
  '静坐五分钟再量，录入两个数': 'After five quiet minutes, both numbers',
  测心率变异性: 'Heart rate variability',
  两分钟体征监测里会一并量出: 'Part of the two-minute checkup',
  测压力: 'Stress',
  看看身心此刻松还是紧: 'At ease, or tense?',
  记一夜睡眠: 'A night’s sleep',
  '戴着戒指睡，醒来自动同步': 'Wear the ring; it syncs when you wake',
  记空腹血糖: 'Fasting blood sugar',
  '空腹八小时后测，录入读数': 'After eight hours without food',
  记血脂: 'Blood lipids',
  把化验单上的数录进来: 'Enter the numbers from your lab report',
  记血红蛋白: 'Haemoglobin',
  称体重: 'Weight',
  '晨起空腹称，同一双拖鞋': 'In the morning, before breakfast',
  同步步数: 'Steps',
  '戴着戒指走，一天里随时同步': 'Walk with the ring; sync at any time',
  动一动: 'Move',
  '选一项运动，开始到结束记一次': 'Record one workout from start to end',
  诊一次脉: 'Take your pulse',
  '心静、手平，三指轻按': 'A calm mind, a level hand, three fingers',
  闻一次声: 'Your voice',
  '读一段话，听听底气': 'Read a passage aloud',
  看一次舌: 'Your tongue',
  '自然光下伸舌，拍一张': 'One photo in daylight',
  记经期: 'Your cycle',
  '来潮与结束，各点一下': 'One tap when it begins, one when it ends',

  四诊合参: 'Four Examinations',
  '望闻问切，一日之内各做一次': 'Look, listen, ask and feel, all in one day',
  望诊: 'Look',
  闻诊: 'Listen',
  问诊: 'Ask',
  切诊: 'Feel',
  三才全息: 'Three Realms',
  '看天时，量身体，识气质': 'The day, the body, the temperament',
  设备监测: 'A measurement',
  穿戴达人: 'Well Measured',
  一日之内完成六项设备监测: 'Six measurements in one day',
  '监测 {n} 项': '{n} measured',
  深度修行: 'Deep Practice',
  '修炼不断，并把感受写下来': 'Keep practising, and write down how it was',
  今日修炼: 'Today’s practice',
  连续修炼三天: 'Three days in a row',
  天人合一: 'Heaven and Human as One',
  本月把四种组合都领过一遍: 'Each of the other four once this month',

  一周三记: 'Three Posts',
  本周在气场留下三次印记: 'Three posts this week',
  五日知身: 'Five Days Measured',
  本周有五天监测过身体: 'Measure yourself on five days this week',
  签到有恒: 'Steady Mornings',
  本月签到满二十天: 'Check in on twenty days this month',
  修炼有常: 'Steady Practice',
  本月修炼满二十天: 'Practise on twenty days this month',

  '福气铺上新：五行精油 {n}ml，每人限兑一瓶。': 'New among the gifts: Five Elements oil, {n} ml, one each.',
  '连着签到满七天，第七天起每天得 {n} 福气。': 'From the seventh day in a row a check-in brings {n} Zeri.',
  '戴着戒指的日子，心率、血氧和步数会自动记入今日福气。':
    'While you wear the ring, heart rate, oxygen and steps earn by themselves.',
  '把祝福语邀请码交给亲友，你们双方都得福气。': 'Give a friend your blessing code: you both earn Zeri.',
  '累计福气满两千，便入「仁者」之境。': 'Two thousand Zeri lead to the level of Rénzhě.',

  '任务福气 +{n}% · 觉醒者称号': 'Tasks bring {n}% more, with a title of your own',
  '任务福气 +{n}% · 悟道者称号': 'Tasks bring {n}% more, with a title of your own',
  '知人者智，自知者明。': 'Whoever knows others is wise; whoever knows himself is enlightened.',
  '《道德经》第三十三章': 'Dàodéjīng, chapter 33',
  '致虚极，守静笃。万物并作，吾以观复。':
    'Reach emptiness, hold to stillness. All things rise together, and I watch them return.',
  '《道德经》第十六章': 'Dàodéjīng, chapter 16',
  '快捷功能、设备与组合任务的福气多得四成': 'Features, measurements and combinations bring 40% more',
  '快捷功能、设备与组合任务的福气多得五成':
    'Features, measurements and combinations bring half as much again',
  '福气榜上以「觉醒」之名相称': 'The leaderboard calls you Juéxǐng',
  '福气榜上以「悟道」之名相称': 'The leaderboard calls you Wùdào',
  '累计福气达到 {n}': 'Earn {n} Zeri in all',
};

/** A reply about points in the language that was asked for. The app knows its own words in all others. */
export function inLanguageOf<T>({ header }: Pick<Call, 'header'>, reply: T): T {
  if (!header('x-lang')?.startsWith('en')) return reply;
  const say = (_: string, value: unknown) => (typeof value === 'string' ? englishFor(value) : value);
  return JSON.parse(JSON.stringify(reply), say);
}

function englishFor(text: string): string {
  const [number = ''] = /\d+/.exec(text) ?? [];
  return (
    entryIn(ENGLISH, text.replace(number, '{n}'))?.replace('{n}', number) ?? entryIn(ENGLISH, text) ?? text
  );
}
