import { DOUBLE_HOURS, doubleHourOf, type DoubleHour } from '@/almanac/doubleHours';
import { adviceText, type Care } from './adviceText';
import type { Answerer } from './answer';

type HourCare = { says: string; care: Care };

/** What each double-hour is good for. */
export const HOUR_CARE: Record<DoubleHour['name'], HourCare> = {
  子时: {
    says: '子时是夜里十一点到一点，胆经当令，一天里最该睡着的时候。还没睡，就先做减法：关灯、放下手机，不必逼自己马上睡着。',
    care: { lifestyle: ['只留一盏小灯：躺下后不看时间。'], breath: ['数呼气：从 1 数到 10，乱了重来。'] },
  },
  丑时: {
    says: '丑时是一点到三点，肝经当令，人睡得最深。养血最好的办法就是这时候睡着；醒了也别开灯，侧过身慢慢呼气。',
    care: {
      lifestyle: ['夜班的人补一觉：白天拉上窗帘，补足总量。'],
      diet: ['晚上不喝酒：酒让人在这时候醒。'],
    },
  },
  寅时: {
    says: '寅时是三点到五点，肺经当令，气血重新分配，这时候体温最低。护肺先护暖：肩膀盖好，窗别对着头开。',
    care: {
      lifestyle: ['肩颈盖严：薄被搭到下巴。'],
      breath: ['醒了就慢呼吸：吸 4 呼 6，做 10 次，多半能再睡。'],
    },
  },
  卯时: {
    says: '卯时是五点到七点，大肠经当令。醒了先喝一杯温水，坐五分钟马桶，不急不催，让肠子记住这个时间。',
    care: { diet: ['温水 200 毫升：小口喝完。'], exercise: ['床边伸展：双手举过头，停 10 秒，3 次。'] },
  },
  辰时: {
    says: '辰时是七点到九点，胃经当令，胃口最好。早餐吃热的：一份主食、一份蛋白、一口菜，慢慢嚼，吃到七八分就停。',
    care: { diet: ['小米粥配鸡蛋：再加一碟青菜。'], lifestyle: ['坐下来吃：别端着在路上走。'] },
  },
  巳时: {
    says: '巳时是九点到十一点，脾经当令，脑子最清楚。把最费神的事放在这时候；每五十分钟站起来走两步，脾喜欢人动。',
    care: { lifestyle: ['起身倒水：顺便看一眼远处。'], acupoint: ['按揉足三里：每侧 1 分钟。'] },
  },
  午时: {
    says: '午时是十一点到一点，心经当令。小憩二十分钟最合适，闭着眼不睡着也算；别超过半小时，醒来反而沉。',
    care: {
      lifestyle: ['饭后歇 10 分钟再睡：定个 25 分钟的闹钟。'],
      emotion: ['这一阵不谈难事：让心歇一歇。'],
    },
  },
  未时: {
    says: '未时是一点到三点，小肠经当令，正在把午饭分清浊。人容易沉，走十分钟，喝半杯温水，比再来一杯咖啡好。',
    care: { diet: ['半杯温水：小口喝，不加糖。'], exercise: ['下楼走 10 分钟：见见光。'] },
  },
  申时: {
    says: '申时是三点到五点，膀胱经当令，是一天里第二个清醒的时段。补水就在这时候：分两三次喝掉 400 毫升。',
    care: {
      diet: ['淡茶换温水：四点以后不喝浓的。'],
      exercise: ['伸展肩背：双手背后扣住，挺胸 10 秒，3 次。'],
    },
  },
  酉时: {
    says: '酉时是五点到七点，肾经当令，该把白天收一收。晚饭早一点、淡一点，吃完慢慢走一圈，别再安排硬仗。',
    care: { diet: ['晚饭七分饱：少一勺盐，多一把菜。'], lifestyle: ['护住后腰：天凉加一件背心。'] },
  },
  戌时: {
    says: '戌时是七点到九点，心包经当令，宜把心放宽。和家里人说说今天的小事，听段慢的音乐，工作消息明早再回。',
    care: { emotion: ['说一件今天的好事：小到一顿饭也行。'], acupoint: ['按内关：每侧 1 分钟。'] },
  },
  亥时: {
    says: '亥时是九点到十一点，三焦经当令，身体在准备关门。泡泡脚、调暗灯，十点半上床；躺下后只管呼气，觉自己会来。',
    care: { lifestyle: ['温水泡脚：40 度，12 分钟。'], breath: ['吸四呼六：躺着做 10 次。'] },
  },
};

const OF_NOW =
  /(?:现在|此刻|这个).{0,3}时辰|^(?:今天|现在|这会儿)(?:适合|宜|该)[做干]?[点些]?(?:什么|啥)[？?]?$/;

/** "卯时拉肚子" is a matter of the stomach, whatever the hour. */
const COMPLAINS = /[疼痛咳喘吐痒晕]|拉肚子|心慌|发烧|出汗/;

/** A question about one of the twelve double-hours, or about the present one. */
export const hourAnswer: Answerer = ({ text, now }) => {
  const named = COMPLAINS.test(text) ? undefined : DOUBLE_HOURS.find(({ name }) => text.includes(name));
  const hour = named ?? (OF_NOW.test(text) ? doubleHourOf(now.getHours()) : undefined);
  if (!hour) return undefined;
  const { says, care } = HOUR_CARE[hour.name];
  return { text: adviceText({ opening: says, care }) };
};
