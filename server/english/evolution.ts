import { DOUBLE_HOURS } from '@/almanac/doubleHours';
import type { OwnEnglish } from '../languages/ownTexts';

const HOURS = Object.fromEntries(
  DOUBLE_HOURS.flatMap(({ name, start }) => {
    const time = `${start}–${(start + 2) % 24}`;
    return [
      [name, `${time} o’clock`],
      [`${name}常来`, `Here at ${time}`],
    ];
  }),
);

/** What the picture of somebody says, for those who read no Chinese. */
export const EVOLUTION_IN_ENGLISH: OwnEnglish = {
  ...HOURS,
  睡不踏实: 'Restless sleep',
  容易疲乏: 'Easily tired',
  肠胃敏感: 'A delicate stomach',
  肩颈发紧: 'A tight neck',
  腰膝怕冷: 'Cold back and knees',
  换季咳嗽: 'Coughs as seasons turn',
  思虑多: 'Many thoughts',
  容易着急: 'Easily impatient',
  偶尔低落: 'Sometimes low',
  晚睡: 'Late nights',
  久坐: 'Long sitting',
  爱喝咖啡: 'Fond of coffee',
  舒展导引: 'Gentle exercise',
  愿意排进日程: 'Makes room for it',
  常回看报告: 'Rereads reports',
  会把报告给家人看: 'Shows reports to family',
  愿意给回应: 'Gives feedback',
  精分先见低: 'Essence tires first',
  气分先见低: 'Qi tires first',
  神分先见低: 'Spirit tires first',

  '心不静，觉就浅': 'A busy mind sleeps lightly',
  '你问睡眠的那几天，也多半提到心里有事。先把事写下来再上床，比多躺半小时管用。':
    'On the days when you ask about sleep, something is mostly on your mind. Write it down before bed: that does more than half an hour longer in it.',
  '紧的不是脖子，是姿势': 'It is not your neck that is tight, but how you sit',
  '肩颈不舒服总跟着久坐出现。每坐一小时起来走两分钟，比周末按一次更见效。':
    'Your neck complains after long sitting. Two minutes on your feet every hour do more than a massage at the weekend.',
  '下午的困，是昨晚欠的': 'The afternoon pays for last night',
  '你说没精神的日子，前后常有晚睡。把入睡提早二十分钟，先试三天。':
    'Days without energy come with late nights. Go to sleep twenty minutes earlier, for three days to begin with.',
  '咖啡借走的，夜里要还': 'What coffee lends, the night takes back',
  '两样你都提过不止一次。把最后一杯放到午后两点以前，看看夜里醒几回。':
    'You have named both more than once. Have the last cup before two, and see how often you wake.',
  思虑先到的是脾胃: 'Worry reaches the stomach first',
  '心事重的时候，你的胃口也跟着变。吃饭时不谈工作，七分饱就放下筷子。':
    'When much is on your mind, your appetite changes. No work talk at meals, and stop a little before you are full.',
  '能吃进去的建议，你做得最好': 'You are best at advice that can be eaten',
  '关于吃的安排，你更愿意排进日程。以后的方案，会先从一餐饭说起。':
    'Plans about food find their way into your day. So future plans will begin with a meal.',

  '接下来两周，先陪你把入睡时间定下来': 'For the next two weeks: a steady hour to fall asleep',
  '接下来两周，先看午后那阵困意能不能退一点':
    'For the next two weeks: see whether the afternoon slump grows less',
  '接下来两周，先把三餐的钟点理顺': 'For the next two weeks: meals at regular hours',
  '接下来两周，先把久坐拆成几段': 'For the next two weeks: break up the long sitting',
  '接下来两周，先把脚和腰暖起来': 'For the next two weeks: keep your feet and back warm',
  '接下来两周，留意早晚温差和室内的干燥':
    'For the next two weeks: mind cool mornings and evenings, and dry air indoors',

  '你的底子偏{it}。': 'By nature you lean toward “{it}”. ',
  '近来最挂心的是「{it}」。': 'What concerns you most these days is “{it}”. ',
  '心里的底色是「{it}」。': 'The ground color of your mood is “{it}”. ',
  '你愿意从{it}这样的小办法做起。': 'You like to begin with small things such as “{it}”.',

  '「{sky}」的日子': 'On days of “{sky}”',
  '「{sky}」前后': 'Around “{sky}”',
  '「{sky}」这个节气里': 'In the solar term “{sky}”',
  '生命指数比平常高约 {n} 分': 'Life Index is about {n} above the usual',
  '生命指数比平常低约 {n} 分': 'Life Index is about {n} below the usual',
  '{when}，你的{change}': '{when} your {change}',
  '{when}，你更舒展': '{when} you are more at ease',
  '{when}，你要多歇一歇': '{when} you need more rest',
  '{change}。这件事你没有说过，是一天天的记录自己显出来的。':
    'Your {change}. You never said so: it showed by itself, day after day.',
  '{hour}，是你想起自己的时候': '{hour} is your time for yourself',
  '你来得最多的就是这个时辰。': 'This is when you open the app most.',
};
