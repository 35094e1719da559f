import type { UiDictionary } from '../uiDictionary';

export const CYCLE_EN: UiDictionary = {
  // The page
  正在加载经期数据: 'Loading your cycle…',
  '经期数据加载失败，请检查网络后重试': 'Your cycle could not be loaded. Check the network and try again.',
  '操作未成功，请重试': 'That did not work. Please try again.',
  '经期与排卵预测基于您记录的真实数据统计推算，仅供养生参考，不构成医疗诊断':
    'All predictions are calculated from what you have recorded. They are for reference and are not a medical diagnosis.',

  // The present cycle and what comes next
  当前周期: 'This Cycle',
  暂无阶段: 'No phase yet',
  '（前后 {n} 天）': ' (± {n} days)',
  '当前预测基于平均周期推算，记录越多越准确':
    'This rests on your usual cycle length. The more you record, the better it gets.',
  '记录经期起止后，自动推算周期、排卵与易孕窗口':
    'Your cycle, ovulation and fertile days are calculated from the first and last days of your periods.',
  今天来了: 'Started Today',
  今天结束: 'Ended Today',
  周期预测: 'Predictions',
  易孕窗口: 'Fertile days',
  排卵日: 'Ovulation',
  安全期: 'Less fertile days',
  平均周期: 'Average cycle',
  平均行经: 'Average period',
  暂无足够数据: 'Not enough data yet',
  '预测仅供参考，不能作为避孕依据': 'For reference only: never rely on predictions for contraception.',
  至: 'to',

  // What was noted
  '日 · 当日': 'Day',
  每日记录: 'Daily Notes',
  体温记录: 'Temperatures',
  平均痛经评分: 'Average pain score',
  '{n} 分': '{n}',
  时段内周期: 'Periods started',
  '按住图表拖动可查看各时间点数值；折线只连接真实记录，未记录日期不补点、不插值':
    'Press and slide along the chart to read its values. The line only connects what you recorded.',
  该时段暂无真实记录数据: 'Nothing was recorded in this period',
  '切换上方日 / 周 / 月 / 年，或点击日历日期录入经量、痛经与基础体温':
    'Choose a longer period above, or tap a day of the calendar to record it.',
  周期长度: 'Cycle length',
  行经天数: 'Period length',
  '历次周期长度与行经天数（天）': 'Cycles and periods (days)',
  '基础体温（℃）': 'Basal temperature (℃)',
  痛经评分: 'Pain score',

  // The calendar
  '{y}年{m}月': '{m}/{y}',
  '{title}（{label}）': '{title} ({label})',
  上个月: 'Previous month',
  下个月: 'Next month',
  经期: 'Period',
  预测经期: 'Expected period',
  '当日记录加载失败，点击重试': 'These notes could not be loaded. Tap to try again.',
  '点击日期可记录经量、痛经、情绪、症状与基础体温':
    'Tap a day to record flow, pain, mood, symptoms and temperature.',

  // One day
  经量: 'Flow',
  点滴: 'Spotting',
  少量: 'Light',
  较多: 'Heavy',
  痛经: 'Period pain',
  无痛: 'None',
  愉悦: 'Cheerful',
  烦躁: 'Restless',
  低落: 'Low',
  易怒: 'Irritable',
  '症状（可多选）': 'Symptoms (any number)',
  腹痛: 'Cramps',
  腰酸: 'Sore back',
  头痛: 'Headache',
  乳房胀痛: 'Tender breasts',
  乏力: 'Weakness',
  水肿: 'Swelling',
  失眠: 'Sleeplessness',
  食欲不振: 'No appetite',
  便秘: 'Constipation',
  腹泻: 'Diarrhea',
  恶心: 'Nausea',
  长痘: 'Acne',
  '请填写 30~45 之间的体温数值': 'Enter a temperature between 30 and 45',
  记录今天身体与情绪的变化: 'How body and mood were on this day',
  保存记录: 'Save',

  // Periods
  经期记录: 'Periods',
  按时段查看: 'Only the chosen time',
  暂无经期记录: 'No periods recorded',
  该时段暂无经期记录: 'No period started in this time',
  手动添加经期: 'Add a Period',
  行经: 'Period',
  周期: 'Cycle',
  编辑经期起止: 'Change This Period',
  新增经期记录: 'Add a Period',
  开始日: 'First day',
  结束日: 'Last day',
  未结束可留空: 'Leave blank if it hasn’t ended',
  开始日不能晚于结束日: 'The first day cannot be after the last',
  开始日不能晚于今天: 'The first day cannot be later than today',
  '一次经期不会超过 30 天，请核对起止日期': 'No period lasts more than 30 days. Please check the dates',

  // Settings
  经期设置: 'Settings',
  '设置加载失败，点击上方重试': 'The settings could not be loaded. Please try again above.',
  '平均周期长度（天）': 'Usual cycle (days)',
  平均行经天数: 'Usual period (days)',
  经期来临提醒: 'Remind me before a period',
  提前提醒天数: 'Days before',
  保存设置: 'Save Settings',
  日历提醒: 'Calendar reminder',
  你在日历里设了一条提醒: 'You asked to be reminded of something',
  '预计 {date} 前后来潮，可以提前备好需要的东西。':
    'Your period is expected around {date}. This is a good time to get ready.',

  // As Chinese medicine reads it
  中医解读: 'Chinese Medicine Reading',
  '暂无中医解读，记录经期后自动生成': 'Record a period to see your reading.',
  情志调摄: 'Mood',
  穴位保健: 'Acupoints',
  运动导引: 'Movement',
  禁忌注意: 'Best Avoided',
  综合建议: 'More Advice',
  '目前只有一次经期记录，再记一次就能看出周期的长短。':
    'Only one period is recorded. With one more you can see how long your cycle is.',
  '近 {count} 个周期都是 {least} 天。': 'Your last {count} cycles were all {least} days long.',
  '近 {count} 个周期在 {least} 到 {most} 天之间。':
    'Your last {count} cycles were between {least} and {most} days long.',
  '还没有记下痛经、情绪与症状，记几天后就能看出体质的偏向。':
    'Record pain, mood and symptoms for a few days, and your patterns will start to show.',
  '近三个月没有反复出现的不适，气血大体平稳。':
    'No symptom kept coming back in the last three months: your Qi and blood are fairly steady.',
  '经行腹痛，多与寒凝气滞有关，得温会减轻。':
    'Cramps often come from cold and stagnant Qi. Warmth eases them.',
  '胸乳发胀、心里烦躁，多是肝气不舒。':
    'Tender breasts and restlessness often mean that liver Qi isn’t flowing freely.',
  '乏力、头痛，多是气血一时不足，经后补养最见效。':
    'Weakness and headaches often point to a temporary lack of Qi and blood. The days after a period are the best time to rebuild it.',
  '水肿、胃口差，多是脾虚湿重，饭菜宜清淡温热。':
    'Swelling and a poor appetite often mean a weak spleen and dampness. Eat light and warm food.',
  '腰酸反复，多与肾气有关，少久站，早些睡。':
    'A sore back that keeps coming back often has to do with kidney Qi. Stand less and go to bed earlier.',
  '以上解读依据你的记录整理，供日常调养参考，不能代替医生的诊断。':
    'This reading is drawn from your records. It is a reference for daily care and does not replace a doctor’s diagnosis.',
  '连续三个周期短于 21 天，请找妇科医生看一看':
    'Three cycles in a row were shorter than 21 days. Please see a gynecologist.',
  '连续三个周期长于 35 天，请找妇科医生看一看':
    'Three cycles in a row were longer than 35 days. Please see a gynecologist.',
  '这次比预计晚了一周以上，有怀孕可能时请先验孕，持续不来请就医':
    'This period is more than a week late. Take a pregnancy test if you may be pregnant, and see a doctor if it still does not come.',
  '行经超过 7 天，量多或头晕时请尽快就医':
    'This period has lasted more than 7 days. See a doctor as soon as possible if it is heavy or you feel dizzy.',
  '这次经期还没有记下哪天结束：已经干净了就补上，还没干净请尽快就医':
    'The end of this period has not been noted yet. If it is over, add the day; if you are still bleeding, see a doctor soon.',
  '近期多次记到重度痛经，休息和热敷仍不缓解时请就医':
    'You recorded severe pain several times. See a doctor if rest and warmth do not help.',

  // Advice by phase
  '饮食以温热为主，小米粥、红枣姜茶都合适': 'Eat warm food: millet porridge, or ginger tea with dates',
  '腰腹和双脚注意保暖，别坐凉处': 'Keep belly, back and feet warm; do not sit on cold ground',
  '情绪低落时不必硬撑，把事情往后放一放': 'When your mood is low, let things wait',
  '小腹发紧时，按揉三阴交两分钟': 'When your belly is tense, press Sanyinjiao (SP6) for two minutes',
  '这几天只散步，量少以后再加运动': 'Just walk these days; do more once the flow is light',
  '避免冰饮、冷水和重体力活': 'Avoid iced drinks, cold water and heavy work',
  '饮食添一点黑豆、鸡蛋和深色蔬菜，补回经后的气血':
    'Add black soybeans, eggs and dark greens to restore Qi and blood',
  '作息定时，十一点前入睡': 'Keep regular hours and be asleep by eleven',
  '心境较为开朗，适合安排新的事情': 'Your mind is open now: a good time to begin something',
  '每天按揉足三里，每侧三分钟': 'Press Zusanli (ST36) every day, three minutes each side',
  '运动可以多一些，快走和瑜伽都好': 'Move more: brisk walks and yoga are both fine',
  '避免连日熬夜，经后的气血最怕耗': 'Avoid late nights in a row; they use up what you restore',
  '饮食清爽，多喝温水，少油少甜': 'Eat light, drink warm water, and go easy on fat and sugar',
  '睡前泡脚十分钟，小腹别受凉': 'Bathe your feet for ten minutes before bed and keep your belly warm',
  '情绪容易高涨，晚上给自己留一段安静的时间': 'Spirits run high; keep some quiet time in the evening',
  '按揉太溪两分钟，养住肾气': 'Press Taixi (KI3) for two minutes to keep kidney Qi',
  运动到微微出汗就停: 'Stop exercising when you begin to sweat',
  '不宜硬撑：小腹剧痛或出血多时先去就医':
    'Don’t tough it out: see a doctor first if you have severe pain in the lower belly or heavy bleeding',
  '饮食少盐，少喝咖啡，水肿会轻一些': 'Less salt and coffee means less swelling',
  '早睡半小时，睡眠足了，经前不容易烦': 'Go to bed half an hour earlier; you worry less when you’re rested',
  '疏肝比忍着好，多找人说说话': 'Talk to somebody rather than keep it in',
  '胸口发闷时，按揉内关两分钟': 'When your chest feels tight, press Neiguan (PC6) for two minutes',
  '傍晚散步，顺便伸展两胁': 'Walk in the evening and stretch your sides',
  避免临睡前争执和久看手机: 'Avoid quarrels and long screen time before sleep',
  '开启后，在设定的天数内打开澄岚时提醒你': 'Reminds you when you open ChengLan within the days you set',
};
