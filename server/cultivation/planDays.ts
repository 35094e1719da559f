import type { Area, CareKind } from '../topics/topic';

/** What is new on a day of a plan: each builds on the ones before. */
export type DayStep = {
  theme: string;
  focus: string;
  kind: CareKind;
  /** A name, a colon and what to do. */
  task: string;
};

const step = (theme: string, focus: string, kind: CareKind, task: string): DayStep => ({
  theme,
  focus,
  kind,
  task,
});

/** A first week for each kind of matter. */
export const FIRST_WEEKS: Record<Area, readonly DayStep[]> = {
  sleep: [
    step(
      '把晚上腾出来',
      '先减掉一样，不急着加',
      'lifestyle',
      '九点半收手机：充电器搬到客厅，卧室只留一盏小灯',
    ),
    step(
      '给身体一个准点',
      '起床的时间比入睡的时间好管',
      'lifestyle',
      '七点起床：不管昨晚睡得怎样，拉开窗帘站 2 分钟',
    ),
    step(
      '让白天动起来',
      '白天用够了，夜里才沉得下去',
      'exercise',
      '午后快走：太阳底下走 20 分钟，手心发热就好',
    ),
    step('晚饭松一松', '胃歇了，人才歇得下来', 'diet', '晚饭七分饱：七点前吃完，汤只喝小半碗'),
    step(
      '把心事放下',
      '写在纸上的事，不会跟着上床',
      'emotion',
      '三行清单：能做的、等别人的、先放着的，各写一行',
    ),
    step('加一点暖', '手脚热了，困意来得快', 'lifestyle', '温水泡脚：40 度，12 分钟，泡完就上床'),
    step('回头看看', '留下两件最管用的，别的放下', 'emotion', '记一句话：这周哪一晚睡得最好，那天做对了什么'),
  ],
  food: [
    step('先减一样', '给脾胃放两天假', 'diet', '停掉甜饮料：只喝温水和淡茶，连停七天'),
    step('把早饭吃热', '一天的气力从这一碗开始', 'diet', '热粥配鸡蛋：坐下来吃，嚼到二十下再咽'),
    step('饭后动一动', '不用多，别坐下就行', 'exercise', '饭后慢走：放下筷子歇 10 分钟，再走 15 分钟'),
    step('换个顺序吃', '同一桌菜，吃法不同，身体的反应也不同', 'diet', '先菜后饭：菜和肉吃完，再动主食'),
    step('晚饭往前挪', '睡前三小时，胃要空下来', 'lifestyle', '七点前吃完：晚了就只吃一半'),
    step('揉一揉肚子', '手心的热，脾胃最认得', 'acupoint', '顺时针摩腹：掌心贴着肚脐，慢慢画圈 3 分钟'),
    step('回头看看', '舒服的留下，勉强的放掉', 'emotion', '写三样：这周哪三样吃了最舒服，下周照着买'),
  ],
  mood: [
    step('先让身体松下来', '不讲道理，先呼吸', 'breath', '吸四呼八：做 6 次，一天三回'),
    step('出去见见光', '上午的太阳最提神', 'lifestyle', '站 15 分钟：到楼下或窗边，阴天也去'),
    step(
      '把话说出来',
      '憋着的气，会变成别的地方疼',
      'emotion',
      '说一句真话：对一个信得过的人，说“我这几天有点累”',
    ),
    step('动到微微出汗', '汗出来，闷也跟着出来', 'exercise', '快走 30 分钟：不听工作，只听脚步'),
    step('少一点输入', '新闻和消息也会累人', 'lifestyle', '关掉推送：晚饭后一小时不看手机'),
    step('做一件小好事', '给别人的那点暖，先暖到自己', 'emotion', '夸一个人：具体到一件小事'),
    step('回头看看', '不和昨天比，只看看走到了哪里', 'emotion', '给这周起个名字：再写一件下周还想做的事'),
  ],
  movement: [
    step('先把身体叫醒', '今天只求开始，不求多', 'exercise', '慢走 15 分钟：走完有精神，就是刚好'),
    step('把关节打开', '紧的地方先松，再谈力气', 'exercise', '肩髋各转 10 圈：顺逆都做，慢一点'),
    step('加一点力', '大腿是身体的发动机', 'exercise', '靠墙静蹲：30 秒，做 3 次，膝盖不过脚尖'),
    step('歇一天也是练', '力气是在歇的时候长出来的', 'lifestyle', '早睡半小时：只做拉伸，不加量'),
    step('走快一点', '能说话、唱不了歌，就是对的速度', 'exercise', '快走 30 分钟：前后各慢走 3 分钟'),
    step('练练站得稳', '平衡好，走到老都踏实', 'exercise', '单脚站：扶着椅背，每侧 20 秒，5 次'),
    step('回头看看', '把最喜欢的那一样留给下周', 'emotion', '画上勾：数一数这周动了几天，不扣分'),
  ],
  body: [
    step('先睡够', '身体修补自己，都在夜里', 'lifestyle', '早半小时上床：比平时早一点，就算做到'),
    step('喝够水', '分成几次，比一口气喝完好', 'diet', '八个半杯：起床、三餐之间和傍晚各一回'),
    step('动一动', '不舒服的时候，轻轻动比不动好', 'exercise', '慢走 20 分钟：分两次，走到身上发暖'),
    step('吃清淡一点', '给身体省下一点力气', 'diet', '三天少油少盐：蒸和煮为主，菜多一把'),
    step('暖一暖', '热敷是最老实的办法', 'lifestyle', '热敷 15 分钟：肩颈或后腰，隔着一层衣服'),
    step('松一松心', '心里松一分，身上松一分', 'breath', '吸四呼六：睡前做 10 次'),
    step(
      '回头看看',
      '好了几成，心里就有数了',
      'emotion',
      '打个分：和第一天比，舒服了几分；没有变化就去看医生',
    ),
  ],
};

/** What the second week goes on with: each asks for a little more than the week before. */
export const SECOND_WEEKS: Record<Area, readonly DayStep[]> = {
  sleep: [
    step('把灯光调暗', '天黑以后，光越暗越黄越好', 'lifestyle', '九点后关大灯：只留一盏黄光的小灯'),
    step('午睡收一收', '白天睡多了，夜里就浅', 'lifestyle', '午睡 20 分钟：定个闹钟，三点以后不补觉'),
    step('多走一段', '累得刚好，睡得才沉', 'exercise', '晚饭后走 25 分钟：慢慢走，回来歇一会儿再洗漱'),
    step('夜里少起一次', '起得少，觉就连得上', 'diet', '睡前两小时少喝水：渴了抿两口就好'),
    step('从脚松到头', '一处一处放下', 'breath', '从脚松到头：每处先绷 5 秒再松开，做一遍'),
    step(
      '让床只管睡觉',
      '床上不做别的，困意就认得它',
      'lifestyle',
      '手机和书不上床：想看就坐在椅子上看，困了再躺下',
    ),
  ],
  food: [
    step('肉菜各归各位', '一半菜，四分之一肉，四分之一饭', 'diet', '按盘子分：半盘菜，剩下的肉和饭各一半'),
    step('慢一点吃', '二十分钟以后，人才知道饱', 'lifestyle', '一顿饭吃 20 分钟：吃一口放一下筷子'),
    step(
      '走得久一点',
      '上周走惯了，这周多五分钟',
      'exercise',
      '饭后慢走 20 分钟：歇 10 分钟再走，走到身上发暖',
    ),
    step('粗细搭着来', '换掉三分之一的白米', 'diet', '米里加一把杂粮：小米、燕麦、糙米换着放，煮软一点'),
    step('零食换一换', '不是不吃，是换一样', 'diet', '下午吃个水果：一个拳头大小，代替饼干'),
    step('吃完松一松', '心一松，胃就松', 'breath', '饭后呼吸 6 次：坐直，吸气数 4，呼气数 6'),
  ],
  mood: [
    step('呼吸放长一点', '上周六次，这周八次', 'breath', '吸四呼八：做 8 次，一天三回'),
    step('早上先见光', '拉开窗帘就开始', 'lifestyle', '起床后站到窗边：10 分钟，顺便喝杯温水'),
    step('约一个人', '见面比发消息管用', 'emotion', '约人吃顿饭：这周定好时间，随便聊什么'),
    step('走得再快一点', '心跳起来，闷气就散', 'exercise', '快走 35 分钟：前后各慢走 3 分钟'),
    step(
      '给担心定个时间',
      '想它，但只在这一会儿',
      'emotion',
      '担心 15 分钟：下午定好时间写下来，别的时候先放着',
    ),
    step(
      '做一件手上的活',
      '手忙起来，脑子就歇了',
      'emotion',
      '做点手工活：种花、做饭、整理抽屉都行，30 分钟',
    ),
  ],
  movement: [
    step('走得久一点', '上周走惯了，这周多十分钟', 'exercise', '慢走 25 分钟：走完还能说笑，就是刚好'),
    step('转得开一点', '关节松了，圈就大了', 'exercise', '肩髋各转 15 圈：顺逆都做，慢一点'),
    step('多蹲一会儿', '比上周多十秒', 'exercise', '靠墙静蹲 40 秒：做 3 次，膝盖不过脚尖'),
    step('歇一天也是练', '力气是在歇的时候长出来的', 'lifestyle', '只做拉伸：腿后侧和肩各拉 30 秒，做 2 次'),
    step('快走再长些', '能说话、唱不了歌，就是对的速度', 'exercise', '快走 35 分钟：前后各慢走 3 分钟'),
    step('站得更稳', '一指扶着就够', 'exercise', '单脚站 30 秒：一指扶着椅背，每侧 5 次'),
  ],
  body: [
    step('起床有个准点', '前后不差半小时', 'lifestyle', '早上定个闹钟：周末也一样，差不过半小时'),
    step('走得久一点', '上周走惯了，这周多五分钟', 'exercise', '慢走 25 分钟：分两次，走到身上发暖'),
    step('颜色多一点', '一天三种颜色的菜', 'diet', '三种颜色的菜：绿的、红的、深色的各一把'),
    step('少坐一会儿', '坐久了，哪里都紧', 'exercise', '坐 40 分钟站一站：站起来伸个懒腰，走 2 分钟'),
    step('手脚暖起来', '暖了，人就松', 'lifestyle', '温水泡手 10 分钟：40 度左右，泡完擦干'),
    step('呼吸放长一点', '上周十次，这周十二次', 'breath', '吸四呼六：睡前做 12 次'),
  ],
};

type PlanMeal = { menuName: string; meal: string; recipe: readonly string[]; cooking: readonly string[] };

/** What is cooked on the days of a plan, by turns; the spare ones take the place of what somebody cannot eat. */
export const MEALS: readonly PlanMeal[] = [
  {
    menuName: '山药小米粥',
    meal: '7:00',
    recipe: ['小米 50 克', '山药 80 克'],
    cooking: ['小米淘一遍，加水 700 毫升煮开', '放山药块，小火 25 分钟'],
  },
  {
    menuName: '清蒸鲈鱼配青菜',
    meal: '18:00',
    recipe: ['鲈鱼 1 条', '青菜 200 克', '姜 3 片'],
    cooking: ['鱼身垫姜片，水开后蒸 8 分钟', '青菜焯一下，一起淋少许酱油'],
  },
  {
    menuName: '番茄豆腐汤',
    meal: '18:00',
    recipe: ['番茄 2 个', '豆腐 200 克', '小葱 1 根'],
    cooking: ['番茄炒出汁，加水煮开', '放豆腐煮 5 分钟，出锅撒葱'],
  },
  {
    menuName: '南瓜杂粮饭',
    meal: '12:00',
    recipe: ['大米 60 克', '糙米 30 克', '南瓜 100 克'],
    cooking: ['糙米先泡 2 小时', '和大米、南瓜丁一起蒸熟'],
  },
  {
    menuName: '冬瓜鸡丝汤',
    meal: '18:00',
    recipe: ['冬瓜 300 克', '鸡胸 100 克'],
    cooking: ['鸡胸煮熟撕成丝', '冬瓜煮到透明，放鸡丝'],
  },
  {
    menuName: '木耳炒山药',
    meal: '12:00',
    recipe: ['山药 200 克', '黑木耳 20 克', '青椒 1 个'],
    cooking: ['木耳泡发焯水', '大火快炒 3 分钟，少盐'],
  },
  {
    menuName: '百合莲子粥',
    meal: '7:00',
    recipe: ['大米 50 克', '百合 15 克', '莲子 10 克'],
    cooking: ['莲子先煮 20 分钟', '放大米和百合，再煮 25 分钟'],
  },
];

export const SPARE_MEALS: readonly PlanMeal[] = [
  {
    menuName: '青菜蛋花汤',
    meal: '7:00',
    recipe: ['青菜 150 克', '鸡蛋 1 个'],
    cooking: ['青菜切碎，水开后煮 2 分钟', '淋蛋液，凝住就关火，少放盐'],
  },
  {
    menuName: '清炒西葫芦',
    meal: '12:00',
    recipe: ['西葫芦 250 克', '米饭 1 小碗'],
    cooking: ['西葫芦切片，大火炒 3 分钟', '少放盐，配米饭吃'],
  },
  {
    menuName: '手撕卷心菜',
    meal: '18:00',
    recipe: ['卷心菜 250 克', '米饭 1 小碗'],
    cooking: ['卷心菜撕成片，大火炒到变软', '少放盐，配米饭吃'],
  },
  {
    menuName: '清蒸茄子',
    meal: '18:00',
    recipe: ['茄子 2 根', '米饭 1 小碗'],
    cooking: ['茄子撕成条，水开后蒸 12 分钟', '淋半勺熟油，少放盐'],
  },
  {
    menuName: '白灼生菜',
    meal: '12:00',
    recipe: ['生菜 250 克', '米饭 1 小碗'],
    cooking: ['水开后放生菜，烫 1 分钟捞出', '撒一点盐，配米饭吃'],
  },
];

/** For somebody who can eat none of them. */
export const OWN_FOOD = '照自己能吃的来：三餐定时，吃到七分饱就停';

/** In place of what somebody should not do: nothing here asks for more than sitting. */
export const GENTLE_STEPS: readonly Pick<DayStep, 'kind' | 'task'>[] = [
  { kind: 'exercise', task: '坐着松松肩：两肩慢慢往后转 10 圈；头跟着身体，不硬转' },
  { kind: 'breath', task: '吸四呼六：坐稳，做 10 次；走神了就从头数' },
  { kind: 'exercise', task: '坐着活动手：握拳 3 秒再松开，做 15 次；疼的一侧不动' },
  { kind: 'emotion', task: '记三行：今天做成的、放下的、谢谢谁，各写一行' },
  { kind: 'exercise', task: '坐着伸伸背：后背贴着椅背，慢慢坐直 5 秒，做 8 次；疼就停' },
  { kind: 'emotion', task: '听一首慢的歌：闭上眼，只跟着一样乐器' },
];

export const EIGHT_BROCADES = [
  '两手托天理三焦',
  '左右开弓似射雕',
  '调理脾胃须单举',
  '五劳七伤往后瞧',
  '摇头摆尾去心火',
  '两手攀足固肾腰',
  '攒拳怒目增气力',
  '背后七颠百病消',
] as const;
