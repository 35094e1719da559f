import { EN_DICT } from '@/i18n/dictionaries/enUS';
import type { OwnEnglish } from '../languages/ownTexts';
import { LISTENING_IN_ENGLISH } from './listening';
import { QUESTIONS_IN_ENGLISH } from './questions';
import { SIGNS_IN_ENGLISH } from './signs';

/** As `CARE` says it in Chinese. What the app's own dictionary holds is left to the app. */
export const CARE_IN_ENGLISH: OwnEnglish = {
  '常见的原因是：{cause}': 'It often comes about like this. {cause}',
  '底子不错，以守为主：按时吃饭睡觉，每周动三次，换季时早一步增减衣服。':
    'You’re in good shape: keep it up. Regular meals and sleep, exercise three times a week, and clothes that stay a step ahead of the season.',
  '以健脾益气为主，三餐定时吃热的，午间小睡二十分钟，运动从散步开始，四周后再看气力。':
    'Strengthen digestion and Qi: warm meals at regular hours, a nap of twenty minutes at noon, exercise beginning with walks. See how strong you feel in four weeks.',
  '以温养脾肾为主，先停冷饮，每晚泡脚，上午晒二十分钟太阳，四周后再看手脚的温度。':
    'Warm Spleen and Kidney: no cold drinks, a foot bath each evening, twenty minutes of morning sun. See how warm your hands and feet are in four weeks.',
  '以滋养肝肾为主，把入睡提前到十点半，少吃辛辣烧烤，四周后再看口干和睡眠。':
    'Nourish Liver and Kidney: asleep by half past ten, little spicy and grilled food. See how dry your mouth is and how you sleep in four weeks.',
  '以健脾化湿为主，每天快走到微微出汗，四周后再看身重和腰围。':
    'Strengthen digestion and clear dampness: a brisk daily walk until you sweat a little. See how heavy you feel, and your waist, in four weeks.',
  '晚饭七分饱，少甜少油': 'Stop before you are full at dinner; few sweets, little oil',
  '以清热利湿为主，先停酒、辣和油炸两周，多喝温水，保持排便顺畅，再看口苦和皮肤。':
    'Clear heat and dampness: two weeks without alcohol, spice and fried food, much warm water, regular bowels. Then see whether mouth and skin are better.',
  '以行气活血为主，每小时起身一次，肩颈和腰部热敷，四周后再看面色；总在一处的疼先去看医生。':
    'Move Qi and blood: get up every hour, and keep neck, shoulders and back warm. See how your complexion is in four weeks; a pain that stays in one place goes to a doctor first.',
  '总在一处的疼先去看医生。': 'A pain that stays in one place goes to a doctor first.',
  '胸闷要先去看医生。': 'A tight chest goes to a doctor first.',
  '以疏肝理气为主，每天到户外走走，把心事写下来或说出来，四周后再看心情和睡眠；胸闷要先去看医生。':
    'Soothe the liver: go outside every day, and write down or say what weighs on you. See how mood and sleep are in four weeks; a tight chest goes to a doctor first.',
  '以益气固表为主，记下诱因并避开，换季前两周早睡，反应重时请及时就医。':
    'Strengthen your defenses: note what sets it off and keep away from it, and sleep early in the two weeks before a change of season. If you react strongly, see a doctor soon.',
  '没有听到明显的不适，起居饮食有规律就能守住。':
    'Nothing you told us sounds wrong. Regular days and meals keep it that way.',
  '顺着四季起居，冷热都不过头。': 'Live with the seasons, neither too cold nor too hot.',
  '每周三次快走，每次 30 分钟': 'Walk briskly for 30 minutes, three times a week',
  换季前后各量一次体重和血压: 'Check weight and blood pressure before and after each change of season',
  忌连续熬夜: 'Late nights in a row',
  忌久坐不动: 'Sitting for hours',
  '用力的时候多，歇息和好好吃饭的时候少，气来不及补回来。':
    'Much effort, little rest and hurried meals: Qi has no time to come back.',
  '少耗多养，说话和做事都留三分力。': 'Spend less and rest more; keep some strength in all you say and do.',
  '早餐一定吃，并且有一样主食和一样蛋白': 'Always have breakfast, with a grain and some protein',
  把最费神的事放在上午: 'Do what takes most thought in the morning',
  忌大汗淋漓的运动: 'Exercise that leaves you drenched in sweat',
  忌边吃饭边工作: 'Working while you eat',
  '晚睡、久坐和凉的饮食一直在消耗阳气，四末最先觉得凉。':
    'Late nights, long sitting and cold food use up Yang; hands and feet feel it first.',
  '多晒太阳，腰腹和脚踝先保暖。': 'Seek the sun, and keep waist and ankles warm.',
  '晚上温水泡脚 12 分钟，水过脚踝': 'Soak your feet above the ankles for 12 minutes in the evening',
  出门多带一件能护住腰的衣服: 'Take something along that keeps your waist warm',
  忌睡前喝冷饮: 'Cold drinks before bed',
  忌出汗后立刻吹空调: 'Air conditioning right after sweating',
  '睡得晚、睡前玩得太兴奋，阴液夜里补不回来，心也静不下来。':
    'Late bedtimes and wild play before them keep Yin from coming back, and the mind from resting.',
  '熬夜和屏幕前的时间太长，阴液夜里补不回来，心也静不下来。':
    'Late nights and long hours at a screen keep Yin from coming back, and the mind from resting.',
  '早睡比什么都滋阴，下午以后少说少动。': 'Nothing feeds Yin like early sleep; go slowly after noon.',
  睡前一小时放下手机: 'Put the phone away an hour before bed',
  下午三点以后不喝咖啡和浓茶: 'No coffee or strong tea after three',
  忌熬夜: 'Late nights',
  忌桑拿和高温瑜伽: 'Saunas and hot yoga',
  '坐得多、吃得甜而油，水湿走不掉，身子就沉。':
    'Much sitting and sweet, oily food: dampness stays, and the body feels heavy.',
  '让身体每天微微出一次汗。': 'Sweat a little once a day.',
  晚饭提前到七点前: 'Have dinner before seven',
  甜饮料换成陈皮水: 'Drink tangerine peel tea in place of sweet drinks',
  忌饭后就坐下或躺下: 'Sitting or lying down right after a meal',
  忌夜宵: 'Late snacks',
  '油炸、甜食和晚睡给湿热添柴，脸上和口里先有反应。':
    'Fried food, sweets and late nights feed damp heat; face and mouth show it first.',
  '辛辣、酒和晚睡给湿热添柴，脸上和口里先有反应。':
    'Spicy food, alcohol and late nights feed damp heat; face and mouth show it first.',
  '清淡几天，身体很快会告诉你对了。': 'Eat lightly for some days; your body will soon agree.',
  '两周不喝酒、不吃油炸': 'Two weeks without alcohol and fried food',
  每天排便固定在早上: 'Go to the toilet each morning at the same time',
  忌酒后熬夜: 'Staying up after drinking',
  忌挤压痤疮: 'Squeezing spots',
  '动得少、受了凉，都让血走得更慢。': 'Too little movement and getting cold slow the blood.',
  '久坐、受凉和闷在心里的事，都让血走得更慢。': 'Long sitting, cold and unspoken worries all slow the blood.',
  '动起来、暖起来，气血就跟上来。': 'Move and keep warm, and Qi and blood follow.',
  '肩颈热敷 15 分钟，每天一次': 'A warm towel on neck and shoulders for 15 minutes a day',
  每年查一次血脂和血压: 'Have blood fats and blood pressure checked once a year',
  忌受寒后立刻剧烈运动: 'Hard exercise right after getting cold',
  '心里装的事多，说出来的少，气就停在胸口和两胁。':
    'Much on your mind and little said: Qi stays in chest and sides.',
  '每天留一段不被打扰的时间给自己。': 'Keep some time a day that nobody disturbs.',
  '每天写三行字，记下今天的心情': 'Write three lines a day about how you feel',
  每周和朋友见一次面: 'See a friend once a week',
  忌带着气吃饭: 'Eating while angry',
  忌一个人闷着: 'Keeping it all to yourself',
  '换季、灰尘和睡眠不足叠在一起，鼻子和皮肤先有反应。':
    'A change of season, dust and too little sleep together: nose and skin react first.',
  '先避开诱因，再慢慢把卫气养起来。': 'Keep away from what sets it off, then build up your defenses slowly.',
  被褥每周热水洗一次: 'Wash the bedding hot once a week',
  花粉多的日子戴口罩出门: 'Wear a mask on days with much pollen',
  忌自行停用医生开的药: 'Stopping prescribed medicine by yourself',
  忌在花粉高峰时晨跑: 'Morning runs when pollen peaks',
};

/** The report of an inquiry. What the user brought into it stays as it was. */
export const REPORT_IN_ENGLISH: OwnEnglish = {
  ...CARE_IN_ENGLISH,
  ...QUESTIONS_IN_ENGLISH,
  ...SIGNS_IN_ENGLISH,

  '三项相差不大，步子一致': 'The three are close together',
  '三项高低不齐，先补最低的那一项': 'The three are uneven: start with the lowest',
  '精分充足。': 'Plenty.',
  '气分充足。': 'Plenty.',
  '神分充足。': 'Plenty.',
  '精分尚可，睡得早是补精最省力的办法。': 'Fair. Early sleep restores it best.',
  '精分偏低，睡得早是补精最省力的办法。': 'Rather low. Early sleep restores it best.',
  '气分尚可，三餐定时、饭后走一走。': 'Fair. Eat at regular hours and walk after meals.',
  '气分偏低，三餐定时、饭后走一走。': 'Rather low. Eat at regular hours and walk after meals.',
  '神分尚可，睡前给自己十分钟安静。': 'Fair. Give yourself ten quiet minutes before bed.',
  '神分偏低，睡前给自己十分钟安静。': 'Rather low. Give yourself ten quiet minutes before bed.',
  '没有准确的出生时刻，先天部分这次不作判断。':
    'Without your hour of birth, we can’t say anything about what you were born with.',
  '地理水土的影响没有单独测量，按常住地的气候看待。':
    'The place itself wasn’t measured; we used the climate where you live.',
  '照片已留存，没有经过识别，不计入这次辨证。':
    'The photos were kept. Nobody has looked at them, so they do not count here.',
  '晚饭七分饱，甜饮料和油炸先停':
    'Leave the dinner table before you are full, and drop sweet drinks and fried food',
  '每餐都有鱼肉蛋或豆制品，不节食': 'Have fish, meat, eggs or tofu at every meal, and skip none',

  木: 'wood',
  火: 'fire',
  土: 'earth',
  金: 'metal',
  水: 'water',
  '八字{strong}旺、{weak}弱：先天{organs}有底气，{others}要多照看。':
    'Strong in {strong} from birth, weak in {weak}: look after the latter.',
  '眼下是{season}；先天{weak}弱，再加上{reason}，这段时间的感觉会比平时明显。':
    'Little {weak} from birth meets the present season and state, so you feel it more than usual.',
  '眼下是{season}；你现在气血平和，顺着时令起居就好。': 'You are in balance: live along with the season.',
  '眼下是{season}；{reason}，养护要顺着时令来。':
    'The present season adds to your state: care for yourself along with it.',
  '体重指数 {bmi}：形体肥胖': 'BMI {bmi}: obese',
  '面、舌、手共记下{count}处所见，已与问诊的回答对照。':
    'Signs noted of face, tongue and hands: {count}, compared with your answers.',
  '声音里听出{count}条线索，已与问诊的回答对照。':
    'Signs heard in your voice: {count}, compared with your answers.',
  '气味由本人自述，共{count}条，已与问诊的回答对照。':
    '{count} things you told us about, compared with your answers.',

  '采集时戒指实测：{values}。': 'The ring read: {values}.',
  '心率{n}次/分': 'heart rate {n} bpm',
  '血氧{n}%': 'oxygen {n}%',
  '体温{n}℃': 'temperature {n}℃',
  '心率变异性{n}毫秒': 'HRV {n} ms',
};

/** What the app makes of a voice and a smell, and hands over. */
const HEARD = [
  '闻诊·声音：主脏腑{zf}，证型{syn}',
  '闻诊·声音：五音{yin}偏盛，音质{quality}',
  '闻诊·声音：评分{score}（{level}），置信度{conf}%',
  '闻诊·声音依据：{v}',
  '闻诊·气味：{type}气（{desc}·{src}·{onset}·强度{label}）',
  '闻诊·气味伴随：{list}',
  '闻诊·气味：主脏腑{zf}，证型{syn}',
  '闻诊·气味：评分{score}（{level}），置信度{conf}%',
  '闻诊·气味依据：{v}',
];

/** A report that was made while its reader still read Chinese. */
export const KEPT_REPORT_IN_ENGLISH: OwnEnglish = {
  ...LISTENING_IN_ENGLISH,
  ...REPORT_IN_ENGLISH,
  // Earlier reports told everybody to eat less.
  '以健脾化湿为主，晚饭七分饱，少甜少油，每天快走到微微出汗，四周后再看身重和腰围。':
    'Strengthen digestion and clear dampness: stop before you are full at dinner, few sweets and little oil, a brisk daily walk until you sweat a little. See how heavy you feel, and your waist, in four weeks.',
  ...Object.fromEntries(HEARD.map((line) => [line, EN_DICT[line]])),
};
