import { ELEMENTS } from '@/almanac/fiveElements';
import { ACUPOINTS_EN } from '@/i18n/dictionaries/en/acupoints';
import { translate } from '@/i18n/translate';
import { PRACTICES_IN_ENGLISH } from './practices';
import { CARE_IN_ENGLISH } from './report';

/** What plans are made of: days, tasks, meals and movements. A name stands before its colon, as in the plan. */
const TEXTS: Readonly<Record<string, string>> = {
  '这份计划按成人编写，孩子不能照搬：要睡得更早更久，按揉和动作都要减，请先问过儿科医生':
    'This plan is written for adults. A child needs more sleep, less pressing and fewer movements: ask a paediatrician first',
  把晚上腾出来: 'Free your evening',
  '先减掉一样，不急着加': 'Take one thing away before you add any',
  '九点半收手机：充电器搬到客厅，卧室只留一盏小灯':
    'Phone away at 21:30: charge it in the living room and leave one small lamp in the bedroom',
  给身体一个准点: 'Give your body a fixed hour',
  起床的时间比入睡的时间好管: 'Getting up is easier to steer than falling asleep',
  '七点起床：不管昨晚睡得怎样，拉开窗帘站 2 分钟':
    'Up at seven: however the night was, open the curtains and stand there for 2 minutes',
  让白天动起来: 'Move by day',
  '白天用够了，夜里才沉得下去': 'A full day makes a deep night',
  '午后快走：太阳底下走 20 分钟，手心发热就好':
    'A brisk walk after lunch: 20 minutes in the sun, until your palms are warm',
  晚饭松一松: 'A lighter dinner',
  '胃歇了，人才歇得下来': 'When the stomach rests, so do you',
  '晚饭七分饱：七点前吃完，汤只喝小半碗': 'Stop before you are full: finish by seven, with little soup',
  把心事放下: 'Put your worries down',
  '写在纸上的事，不会跟着上床': 'What is on paper does not come to bed',
  '三行清单：能做的、等别人的、先放着的，各写一行':
    'Three lines: what you can do, what waits for others, what can wait',
  加一点暖: 'Some warmth',
  '手脚热了，困意来得快': 'Warm hands and feet bring sleep',
  '温水泡脚：40 度，12 分钟，泡完就上床': 'A warm foot bath: 40 °C, 12 minutes, then straight to bed',
  回头看看: 'Look back',
  '留下两件最管用的，别的放下': 'Keep the two things that helped most, and let the others go',
  '记一句话：这周哪一晚睡得最好，那天做对了什么':
    'One sentence: which night was the best, and what went right that day',
  先减一样: 'One thing less',
  给脾胃放两天假: 'Give your stomach two days off',
  '停掉甜饮料：只喝温水和淡茶，连停七天': 'No sweet drinks: only warm water and weak tea for seven days',
  把早饭吃热: 'A warm breakfast',
  一天的气力从这一碗开始: 'The day’s strength begins with this bowl',
  '热粥配鸡蛋：坐下来吃，嚼到二十下再咽': 'Hot congee with an egg: sit down, and chew twenty times',
  饭后动一动: 'Move after meals',
  '不用多，别坐下就行': 'Not much, only don’t sit down',
  '饭后慢走：放下筷子歇 10 分钟，再走 15 分钟':
    'A slow walk after the meal: rest for 10 minutes, then walk for 15',
  换个顺序吃: 'Another order',
  '同一桌菜，吃法不同，身体的反应也不同': 'The same dishes in another order do something else',
  '先菜后饭：菜和肉吃完，再动主食': 'Vegetables first: then protein, and rice last',
  晚饭往前挪: 'An earlier dinner',
  '睡前三小时，胃要空下来': 'Three hours before bed the stomach should be empty',
  '七点前吃完：晚了就只吃一半': 'Done by seven: when it is later, eat half',
  揉一揉肚子: 'Rub your belly',
  '手心的热，脾胃最认得': 'Your stomach knows the warmth of your hand',
  '顺时针摩腹：掌心贴着肚脐，慢慢画圈 3 分钟':
    'Circles on your belly: the palm on the navel, slowly clockwise for 3 minutes',
  '舒服的留下，勉强的放掉': 'Keep what felt good, drop what was forced',
  '写三样：这周哪三样吃了最舒服，下周照着买':
    'Write down three: what felt best to eat this week, and buy it again',
  先让身体松下来: 'Loosen the body first',
  '不讲道理，先呼吸': 'No arguments, only breath',
  '吸四呼八：做 6 次，一天三回': 'In for four, out for eight: 6 times, three times a day',
  出去见见光: 'Out into the light',
  上午的太阳最提神: 'The morning sun wakes you best',
  '站 15 分钟：到楼下或窗边，阴天也去': 'Stand for 15 minutes: outside or at a window, also under clouds',
  把话说出来: 'Say it',
  '憋着的气，会变成别的地方疼': 'What is held back hurts somewhere else',
  '说一句真话：对一个信得过的人，说“我这几天有点累”':
    'One true sentence: tell somebody you trust that you are tired these days',
  动到微微出汗: 'Until you sweat a little',
  '汗出来，闷也跟着出来': 'With the sweat the heaviness leaves',
  '快走 30 分钟：不听工作，只听脚步': 'Walk briskly for 30 minutes: no work in your ears, only your steps',
  少一点输入: 'Less coming in',
  新闻和消息也会累人: 'News and messages tire too',
  '关掉推送：晚饭后一小时不看手机': 'Notifications off: no phone for an hour after dinner',
  做一件小好事: 'One small kindness',
  '给别人的那点暖，先暖到自己': 'The warmth you give warms you first',
  '夸一个人：具体到一件小事': 'Praise somebody: for one small thing',
  '不和昨天比，只看看走到了哪里': 'Not against yesterday, only to see where you are',
  '给这周起个名字：再写一件下周还想做的事': 'Give this week a name: and write down one thing for the next',
  先把身体叫醒: 'Wake the body',
  '今天只求开始，不求多': 'Today is only for beginning',
  '慢走 15 分钟：走完有精神，就是刚好':
    'Walk slowly for 15 minutes: if you feel fresh afterward, it was right',
  把关节打开: 'Open the joints',
  '紧的地方先松，再谈力气': 'First loosen what is tight',
  '肩髋各转 10 圈：顺逆都做，慢一点': 'Circle shoulders and hips 10 times: both ways, slowly',
  加一点力: 'Some strength',
  大腿是身体的发动机: 'The thighs are the body’s engine',
  '靠墙静蹲：30 秒，做 3 次，膝盖不过脚尖': 'Sit against a wall: 30 seconds, 3 times, knees behind the toes',
  歇一天也是练: 'A day of rest is training too',
  力气是在歇的时候长出来的: 'Strength grows while you rest',
  '早睡半小时：只做拉伸，不加量': 'To bed half an hour earlier: only stretching today',
  走快一点: 'A little faster',
  '能说话、唱不了歌，就是对的速度': 'Able to talk but not to sing: that is the right pace',
  '快走 30 分钟：前后各慢走 3 分钟': 'Walk briskly for 30 minutes: with 3 slow ones before and after',
  练练站得稳: 'Stand firmly',
  '平衡好，走到老都踏实': 'Good balance carries you for life',
  '单脚站：扶着椅背，每侧 20 秒，5 次': 'On one foot: hold a chair, 20 seconds on each side, 5 times',
  把最喜欢的那一样留给下周: 'Keep your favorite for next week',
  '画上勾：数一数这周动了几天，不扣分': 'Tick the days: count those on which you moved, and take nothing off',
  先睡够: 'Sleep enough',
  '身体修补自己，都在夜里': 'The body mends itself at night',
  '早半小时上床：比平时早一点，就算做到':
    'To bed half an hour earlier: a little before your usual time counts',
  喝够水: 'Drink enough',
  '分成几次，比一口气喝完好': 'Better in portions than all at once',
  '八个半杯：起床、三餐之间和傍晚各一回': 'Eight half cups: on getting up, between meals and in the evening',
  动一动: 'Move a little',
  '不舒服的时候，轻轻动比不动好': 'When you feel unwell, gentle movement beats none',
  '慢走 20 分钟：分两次，走到身上发暖': 'Walk slowly for 20 minutes: in two parts, until you are warm',
  吃清淡一点: 'Lighter food',
  给身体省下一点力气: 'Save your body some work',
  '三天少油少盐：蒸和煮为主，菜多一把':
    'Three days with little oil and salt: steamed or boiled, and more vegetables',
  暖一暖: 'Get warm',
  热敷是最老实的办法: 'Warmth is the most honest remedy',
  '热敷 15 分钟：肩颈或后腰，隔着一层衣服':
    'Warmth for 15 minutes: on neck, shoulders or lower back, through a layer of clothes',
  松一松心: 'Ease your mind',
  '心里松一分，身上松一分': 'What loosens inside loosens outside',
  '吸四呼六：睡前做 10 次': 'In for four, out for six: 10 times before bed',
  '好了几成，心里就有数了': 'Then you know how far you have come',
  '打个分：和第一天比，舒服了几分；没有变化就去看医生':
    'Give it a mark: how much better than on day one; if nothing has changed, see a doctor',
  '坐着松松肩：两肩慢慢往后转 10 圈；头跟着身体，不硬转':
    'Loosen your shoulders, seated: roll them back slowly 10 times; let the head follow',
  '吸四呼六：坐稳，做 10 次；走神了就从头数':
    'In for four, out for six: sit well, 10 times; start again when your mind wanders',
  '坐着活动手：握拳 3 秒再松开，做 15 次；疼的一侧不动':
    'Move your hands, seated: make a fist for 3 seconds and open it, 15 times; leave a sore side alone',
  '记三行：今天做成的、放下的、谢谢谁，各写一行':
    'Write three lines: what worked today, what you let go, whom you thank',
  '坐着伸伸背：后背贴着椅背，慢慢坐直 5 秒，做 8 次；疼就停':
    'Straighten your back, seated: sit up slowly for 5 seconds, 8 times; stop if it hurts',
  '听一首慢的歌：闭上眼，只跟着一样乐器': 'Listen to a slow song: eyes closed, follow one instrument',
  '照自己能吃的来：三餐定时，吃到七分饱就停': 'What you can eat: regular meals, and stop before you are full',

  山药小米粥: 'Yam and millet congee',
  清蒸鲈鱼配青菜: 'Steamed perch with greens',
  番茄豆腐汤: 'Tomato and tofu soup',
  南瓜杂粮饭: 'Pumpkin and mixed grains',
  冬瓜鸡丝汤: 'Winter melon and chicken soup',
  木耳炒山药: 'Yam with wood ear',
  百合莲子粥: 'Lily and lotus seed congee',
  青菜蛋花汤: 'Greens and egg soup',
  清炒西葫芦: 'Fried zucchini',
  手撕卷心菜: 'Fried cabbage',
  清蒸茄子: 'Steamed eggplant',
  白灼生菜: 'Blanched lettuce',
  '小米 50 克': 'millet 50 g',
  '山药 80 克': 'Chinese yam 80 g',
  '鲈鱼 1 条': '1 perch',
  '青菜 200 克': 'greens 200 g',
  '姜 3 片': '3 slices of ginger',
  '番茄 2 个': '2 tomatoes',
  '豆腐 200 克': 'tofu 200 g',
  '小葱 1 根': '1 scallion',
  '大米 60 克': 'rice 60 g',
  '糙米 30 克': 'brown rice 30 g',
  '南瓜 100 克': 'pumpkin 100 g',
  '冬瓜 300 克': 'winter melon 300 g',
  '鸡胸 100 克': 'chicken breast 100 g',
  '山药 200 克': 'Chinese yam 200 g',
  '黑木耳 20 克': 'wood ear 20 g',
  '青椒 1 个': '1 green pepper',
  '大米 50 克': 'rice 50 g',
  '百合 15 克': 'lily bulb 15 g',
  '莲子 10 克': 'lotus seeds 10 g',
  '青菜 150 克': 'greens 150 g',
  '鸡蛋 1 个': '1 egg',
  '西葫芦 250 克': 'zucchini 250 g',
  '米饭 1 小碗': 'a small bowl of rice',
  '卷心菜 250 克': 'cabbage 250 g',
  '茄子 2 根': '2 eggplants',
  '生菜 250 克': 'lettuce 250 g',
  '小米淘一遍，加水 700 毫升煮开': 'Rinse the millet and bring it to the boil in 700 ml of water',
  '放山药块，小火 25 分钟': 'Add the yam in pieces and simmer for 25 minutes',
  '鱼身垫姜片，水开后蒸 8 分钟': 'Put the fish on the ginger and steam it for 8 minutes',
  '青菜焯一下，一起淋少许酱油': 'Blanch the greens and season both with a little soy sauce',
  '番茄炒出汁，加水煮开': 'Fry the tomatoes until they are juicy, add water and boil',
  '放豆腐煮 5 分钟，出锅撒葱': 'Add the tofu for 5 minutes and the scallion at the end',
  '糙米先泡 2 小时': 'Soak the brown rice for 2 hours',
  '和大米、南瓜丁一起蒸熟': 'Steam it with the rice and the diced pumpkin',
  鸡胸煮熟撕成丝: 'Cook the chicken and pull it apart',
  '冬瓜煮到透明，放鸡丝': 'Boil the melon until it is clear and add the chicken',
  木耳泡发焯水: 'Soak and blanch the wood ear',
  '大火快炒 3 分钟，少盐': 'Fry quickly for 3 minutes, with little salt',
  '莲子先煮 20 分钟': 'Boil the lotus seeds for 20 minutes',
  '放大米和百合，再煮 25 分钟': 'Add rice and lily bulb for another 25 minutes',
  '青菜切碎，水开后煮 2 分钟': 'Chop the greens and boil them for 2 minutes',
  '淋蛋液，凝住就关火，少放盐': 'Stir in the egg, stop when it is set, and use little salt',
  '西葫芦切片，大火炒 3 分钟': 'Slice the zucchini and fry it for 3 minutes',
  '少放盐，配米饭吃': 'With little salt and the rice',
  '卷心菜撕成片，大火炒到变软': 'Tear up the cabbage and fry it until it is soft',
  '茄子撕成条，水开后蒸 12 分钟': 'Cut the eggplants into strips and steam them for 12 minutes',
  '淋半勺熟油，少放盐': 'Add half a spoon of oil and a little salt',
  '水开后放生菜，烫 1 分钟捞出': 'Put the lettuce into boiling water for 1 minute',
  '撒一点盐，配米饭吃': 'With a little salt and the rice',

  两手托天理三焦: 'Holding up the sky',
  左右开弓似射雕: 'Drawing the bow',
  调理脾胃须单举: 'Raising one arm',
  五劳七伤往后瞧: 'Looking back',
  摇头摆尾去心火: 'Shaking head and tail',
  两手攀足固肾腰: 'Hands to the feet',
  攒拳怒目增气力: 'Clenched fists',
  背后七颠百病消: 'Rising on the toes',
  '平地约 2 平方米': 'about 2 m² of level ground',

  今天这样穿: 'What to wear today',
  '米白配灰绿，点一笔浅金': 'Cream with grey green and a touch of pale gold',
  '雾蓝配浅灰，点一笔藏青': 'Misty blue with pale grey and a touch of navy',
  '驼色配燕麦，点一笔赭红': 'Camel with oat and a touch of russet',
  '暖红配驼色，点一笔米白': 'Warm red with camel and a touch of cream',
  先选占六成的外衣或裙裤: 'Begin with the coat or trousers: six tenths of it',
  里衣和围巾占三成: 'Shirt and scarf make up three tenths',
  鞋包或首饰点一笔就够: 'Shoes, bag or jewelry give the last touch',
  '贴身穿棉，外面穿毛或棉麻': 'Cotton next to the skin, wool or linen outside',
  '先看气温再看颜色，出汗了就减一件': 'Temperature before color: take a layer off when you sweat',
  一手放在肚脐上: 'One hand on your navel',
  '吸气数 4，呼气数 6': 'Count to 4 breathing in and to 6 breathing out',
  '每分钟 6 次': '6 a minute',
  '3 分钟': '3 minutes',
  坐着或躺着: 'sitting or lying',
  指腹按揉: 'press and rub with the fingertip',

  '收手机，调暗灯': 'Phone away, dim the lights',
  '温水洗漱，不再想事': 'Wash with warm water and leave the day behind',
  '熄灯，什么也不补做': 'Lights out; whatever is undone can wait',
  '起床，拉开窗帘': 'Get up and open the curtains',
  一共: 'In all',
  件: 'tasks',
  顿: 'meals',
  回: 'times',
  天: 'days',
  新习惯: 'New habits',
  好好吃饭: 'Good meals',
  活动筋骨: 'Movement',
  呼吸按揉: 'Breath and points',
  穿对衣服: 'The right clothes',
  按计划里每天的四件小事算: 'By the four small things of each day',

  '有糖尿病、肾病或痛风的人，份量以医嘱为准':
    'With diabetes, kidney disease or gout your doctor’s amounts come first',
  '夜里要照护家人或上夜班的人，先保住总的睡眠时间':
    'If you care for somebody at night or work shifts, protect your hours of sleep first',
  '情绪低落超过两周，请去看精神心理科，不要独自硬撑':
    'If you feel low for more than two weeks, see a specialist; don’t carry it alone',
  '皮肤破损、发热和怀孕时不按': 'Not on broken skin, with a fever or during pregnancy',
  '头晕、胸闷或关节疼就停下，不勉强做完': 'Stop with dizziness, a tight chest or aching joints',
  '不憋气；头晕就恢复自然呼吸': 'Never hold your breath; if you feel dizzy, breathe as usual',

  '先睡够、吃热、动一动。': 'Sleep enough, eat warm, move a little.',
  顺时而养: 'With the season',
  每天只加一件: 'One new thing a day',
  '做完了。挑两件最顺手的留下，别的可以放下。':
    'Done. Keep the two things that came easiest and let the others go.',
  '每天总共不超过一小时，漏了一天不用补，接着往下做':
    'Never more than an hour a day. A missed day needs no making up: just go on',
  '没有听你说起忌口、疾病和用药，这次没有对照；有的话说一句，我重新排':
    'You have told of no foods to avoid, illnesses or medicines, so nothing was compared. Tell me if there are any, and I will plan anew',

  在读你的要求: 'Reading what you want',
  在翻你的生命档案: 'Looking through your Life Archive',
  在看这几天的天时: 'Looking at the season',
  在找你有空的时候: 'Looking for your free hours',
  在一天一天地写: 'Writing day by day',
  在逐条核对禁忌: 'Checking what is not for you',
  '档案里还没有体质结论，先按平和的底子安排':
    'Your archive knows no constitution yet: planned for a balanced one',
  '还没有测量过，先按平和的底子安排': 'Nothing was measured yet: planned for a balanced state',
  '这次按十二时辰排，每件事落在它的经络当令的时候':
    'By the double-hours: each task in the hour of its meridian',
  '按你的意思，这次不看体质和体征，只避开你的忌口':
    'As you wish, without your constitution and readings: only what is not for you is left out',
  '任务跟着时辰走，三餐时间不动': 'The tasks follow the double-hours; meals keep their times',

  安睡: 'sleep',
  脾胃: 'digestion',
  舒心: 'peace of mind',
  强身: 'strength',
  调养: 'recovery',
  '健脾和胃，日常保养': 'for the stomach, every day',
  固护元气: 'guards your strength',
  提神醒脑: 'clears the head',
  健脾益气: 'strengthens digestion and energy',
  补益元气: 'builds up strength',
  补肺气: 'strengthens the lungs',
  温补肾气: 'warms the kidneys',
  温阳固本: 'warms and steadies',
  '引火归元，帮助入睡': 'draws heat down and helps you sleep',
  滋养肝肾: 'nourishes liver and kidneys',
  滋阴降火: 'cools and moistens',
  宁心安神: 'calms the mind',
  化痰祛湿: 'clears dampness',
  健脾利湿: 'helps digestion and drains dampness',
  和胃助运: 'soothes the stomach',
  清热: 'cools',
  利湿: 'drains dampness',
  清胃火: 'cools the stomach',
  活血养血: 'moves and feeds the blood',
  疏肝行气: 'eases the liver',
  活血通络: 'keeps the blood moving',
  疏肝解郁: 'lifts the mood',
  宽胸安神: 'opens the chest and calms',
  理气: 'lets the breath flow',
  通鼻窍: 'opens the nose',
  益气固表: 'strengthens your defenses',
  '掌心焐 3 分钟': 'warm it with your palm for 3 minutes',
  '轻按 1 分钟': 'press lightly for 1 minute',
  '顺时针揉 3 分钟': 'rub clockwise for 3 minutes',
  '热敷 5 分钟': 'keep it warm for 5 minutes',
  '由上向下推 2 分钟': 'stroke downward for 2 minutes',
};

/** A task's name and how it is done also stand apart, and each step of it alone. */
function partsOf([text, english]: [string, string]): [string, string][] {
  const [name, how] = text.split('：');
  const [englishName, ...rest] = english.split(': ');
  const englishHow = rest.join(': ');
  if (!how || !englishHow) return [[text, english]];
  const steps = how.split('；');
  const englishSteps = englishHow.split('; ');
  const whole: [string, string][] = [
    [name, englishName],
    [how, englishHow],
  ];
  return steps.length === englishSteps.length
    ? [...whole, ...steps.map((step, index): [string, string] => [step, englishSteps[index]])]
    : whole;
}

const ENGLISH = new Map<string, string>([
  ...Object.entries(ACUPOINTS_EN),
  ...Object.entries(TEXTS).flatMap(partsOf),
  ...Object.entries(CARE_IN_ENGLISH),
  ...Object.entries(PRACTICES_IN_ENGLISH).map(([text, english]): [string, string] => [text, english!]),
]);

const COUNTS = ' 一二三四五六七八';

/** Sentences with something of this plan in them. */
const SENTENCES: readonly (readonly [RegExp, (...found: string[]) => string])[] = [
  [/^(\d+)天(..)计划$/, (days, aim) => `${days} days for ${inEnglish(aim)}`],
  [/^顺应(..)$/, () => 'With the season'],
  [/^照顾(.{2,3}质)$/, () => 'For your constitution'],
  [/^第(\d+)周 · (.+)$/, (week, theme) => `Week ${week} · ${inEnglish(theme)}`],
  [
    /^做过一遍的，这周让它变成习惯：(.+)$/,
    (focus) => `Known from last week, now a habit: ${inEnglish(focus)}`,
  ],
  [/^当日调养重点：(.*)$/, (focus) => `Today’s focus: ${inEnglish(focus)}`],
  [/^.时 (\d\d:\d\d)$/, (time) => time],
  [/^八段锦(.)式$/, (count) => `Baduanjin, ${COUNTS.indexOf(count)} moves`],
  [
    /^(.{7})(?:，每式|：)\s*(\d+) 次(?:，慢一点)?$/,
    (move, times) => `${inEnglish(move)}, ${times} times, slowly`,
  ],
  [/^坐稳，做 (\d+) 次$/, (times) => `Sit well, ${times} times`],
  [/^做 (\d+) 次，走神了就从头数$/, (times) => `${times} times; start again when your mind wanders`],
  [/^按([^，。；：]{2,3})$/, (point) => `Press ${translate(point, 'en-US')}`],
  [/^按到酸胀就好，(.+)$/, (how) => `Until it aches pleasantly: ${inEnglish(how)}`],
  [/^每侧 (\d) 分钟$/, (minutes) => `${minutes} min on each side`],
  [/^(.*分钟)，(.+)$/, (how, effect) => `${inEnglish(how)}, ${inEnglish(effect)}`],
  [/^照顾.{2,3}质：(.+)$/, (how) => `For your constitution: ${inEnglish(how)}`],
  [/^.{1,3}经当令：(.+)$/, (about) => translate(about, 'en-US')],
  [/^(..)这样过$/, (term) => `The season: ${translate(term, 'en-US')}`],
  [
    /^(.+)里选一样$/,
    (foods) =>
      `one of these: ${foods
        .split('、')
        .map((food) => translate(food, 'en-US'))
        .join(', ')}`,
  ],
  [/^(..)添一样菜$/, () => 'Something of the season'],
  [/^该去看医生的时候：/, () => 'See a doctor if it gets worse, lasts longer than two weeks or worries you'],
  [/^这 (\d+) 天$/, (days) => `These ${days} days`],
  [
    /^目标：(..)；周期 (\d+) 天，每天四件小事$/,
    (aim, days) => `Aim: ${inEnglish(aim)}; ${days} days with four small things each`,
  ],
  [
    /^眼下是(.+)，.+当令，(\d+) 天后到(.+)$/,
    (_, days) => `Looked at the season; the next solar term begins in ${days} days`,
  ],
  [/^任务放在(.+)，三餐时间不动$/, () => 'The tasks lie in your free hours; meals keep their times'],
  [/^写好了：(\d+) 天，共 (\d+) 项$/, (days, tasks) => `Written: ${days} days, ${tasks} tasks`],
  [/^上次探询的结论是(.+)，量按这个来定$/, () => 'Planned for the constitution that your last inquiry found'],
  [
    /^最近的状态：精 (\d+)、气 (\d+)、神 (\d+)，.+$/,
    (jing, qi, shen) => `Your state: essence ${jing}, Qi ${qi}, spirit ${shen}; the lowest comes first`,
  ],
  [
    /^照(.+)换下了 (\d+) 项：(.+?)等?$/,
    (_, count, names) =>
      `Replaced, because they are not for you (${count}): ${names.split('、').map(inEnglish).join(', ')}`,
  ],
  [
    /^照(.+)对过菜和动作，没有要换的$/,
    () => 'Compared dishes and movements with what is not for you: nothing to replace',
  ],
  [
    /(\d+) 天里每天只多一件新事，其余照旧/,
    (days) =>
      `Sleep enough, eat warm, move a little. One new thing a day for ${days} days, all else stays as it is.`,
  ],
];

function inEnglish(text: string): string {
  const whole = ENGLISH.get(text);
  if (whole) return whole;
  for (const [pattern, say] of SENTENCES) {
    const found = pattern.exec(text);
    if (found) return say(...found.slice(1));
  }
  // A list of ingredients.
  const items = text.split('、');
  return items.length > 1 && items.every((item) => ENGLISH.has(item))
    ? items.map((item) => ENGLISH.get(item)).join(', ')
    : text;
}

/** Plans and tasks; what has no English stays whole. The app knows an element by its character. */
export const planInEnglish = (text: string): string =>
  ELEMENTS.some((element) => element === text) ? text : inEnglish(text);
