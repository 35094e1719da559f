/** The simulated members, in the order of their ids. */
export const MEMBERS = [
  { nickname: '松间客', constitution: '土形之人', place: ['滨江', '杭州'] },
  { nickname: '小满不满', constitution: '火形之人', place: ['滨江', '杭州'] },
  { nickname: '老周打太极', constitution: '金形之人', place: ['武侯', '成都'] },
  { nickname: '禾禾妈', constitution: '木形之人', place: ['天河', '广州'] },
  { nickname: '久坐的阿澈', constitution: '土形之人', place: ['海淀', '北京'] },
  { nickname: '青黛', constitution: '木形之人', place: ['姑苏', '苏州'] },
  { nickname: '一碗小米粥', constitution: '土形之人', place: ['雁塔', '西安'] },
  { nickname: '听雨', constitution: '水形之人', place: ['玄武', '南京'] },
  { nickname: '山丘', constitution: '木形之人', place: ['洪山', '武汉'] },
  { nickname: '陈叔的茶', constitution: '金形之人', place: ['鼓楼', '福州'] },
  { nickname: '阿依', constitution: '火形之人', place: ['五华', '昆明'] },
  { nickname: '北方的南方人', constitution: '水形之人', place: ['南岗', '哈尔滨'] },
  { nickname: '月见', constitution: '火形之人', place: ['徐汇', '上海'] },
  { nickname: '慢跑的石头', constitution: '金形之人', place: ['南山', '深圳'] },
  { nickname: '银杏奶奶', constitution: '水形之人', place: ['上城', '杭州'] },
  { nickname: '半夏', constitution: '金形之人', place: ['岳麓', '长沙'] },
] as const;

/** The simulated members, and the household's two who have an account. */
export type Nickname = (typeof MEMBERS)[number]['nickname'] | '知夏' | '沈川';

/** Days before today, and the time of day. */
export type Moment = [days: number, time: string];

/** What a post lets others hear or see: a path below our API, and how long it takes. */
type Clip = { path: string; ms: number };

export type SamplePost = {
  by: Nickname;
  at: Moment;
  kind: string;
  topic?: string;
  tags?: string[];
  isPrivate?: true;
  text: string;
  /** Paths below our pictures. */
  pictures?: readonly string[];
  sound?: Clip;
  clip?: Clip;
  comments?: { by: Nickname; text: string; to?: Nickname }[];
};

export const POSTS: SamplePost[] = [
  {
    by: '松间客',
    at: [1, '06:52'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '八段锦'],
    text: '六点半，院子里八段锦一遍。教了一辈子书，总说没时间锻炼，退休才明白，时间是站出来的。两手托天那一式，今天肩膀没再响。',
    pictures: ['moments/courtyard.webp'],
    comments: [
      { by: '老周打太极', text: '托天的时候再往上找一寸，掌根撑开，腋下是空的，您试试。' },
      { by: '松间客', text: '明早就试。老哥哥指点得细。', to: '老周打太极' },
    ],
  },
  {
    by: '月见',
    at: [0, '00:12'],
    kind: 'help',
    topic: '问诊求助',
    text: '每次来之前两天，腰酸得坐不住。去年检查过，没有大问题，就是难熬。除了热敷，大家还有什么温和的办法吗？',
    comments: [
      {
        by: '半夏',
        text: '前一周就开始早睡、少碰冰的，比当天补救管用。要是哪次疼得和平时不一样，或者量突然多了，别忍，去妇科看看。',
      },
      { by: '阿依', text: '婴儿式和猫牛式各五分钟，慢慢来，那几天不做倒立。' },
      { by: '月见', text: '记下了，谢谢姐姐们，这个月就从早睡开始。', to: '半夏' },
    ],
  },
  {
    by: '小满不满',
    at: [1, '15:08'],
    kind: 'chat',
    tags: ['办公室'],
    text: '把工位上的香薰换成了一小盆薄荷。摘两片泡水，剩下的负责好看。',
    pictures: ['moments/mint.webp'],
    comments: [{ by: '久坐的阿澈', text: '已下单。上一盆绿萝是被我的咖啡浇没的，这次只浇水。' }],
  },
  {
    by: '一碗小米粥',
    at: [1, '12:40'],
    kind: 'plan',
    topic: '方案执行',
    tags: ['食谱', '脾胃'],
    text: '按方案吃的第二周。早上小米山药粥，中午七分饱，晚饭不碰甜的。胃胀的日子从五天少到两天，裤腰松了半指。\n做法：小米一把，铁棍山药一段，红枣三颗，小火四十分钟，关火再焖十分钟。山药去皮记得戴手套。',
    pictures: ['moments/porridge.webp'],
    comments: [
      { by: '银杏奶奶', text: '枣要去核，核燥。我放两颗就够甜了。' },
      { by: '禾禾妈', text: '孩子把红枣全挑走了，粥倒是喝得干干净净。' },
    ],
  },
  {
    by: '银杏奶奶',
    at: [1, '18:25'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '散步'],
    text: '孙女教我用手机打卡。今天走了四千步，回来热水泡脚，膝盖上搭块毛巾。慢慢来，不跟年轻人比。',
    comments: [{ by: '慢跑的石头', text: '奶奶，四千步比我昨天多。' }],
  },
  {
    by: '青黛',
    at: [1, '08:34'],
    kind: 'diagnosis',
    topic: '辨证分享',
    tags: ['舌象'],
    text: '在药房常有人拿着舌头的照片来问。说三点：早上空腹拍，站在窗边用自然光，别刚喝完咖啡。舌苔一天里都会变，连着看一周，比盯着一张准得多。它是一条线索，不能代替面诊。',
    comments: [
      { by: '听雨', text: '难怪我下午拍的总是偏黄，原来是普洱。' },
      { by: '山丘', text: '收藏了。请问刷舌苔之前拍还是之后拍？' },
      { by: '青黛', text: '之前。最好平时也别用力刮。', to: '山丘' },
    ],
  },
  {
    by: '久坐的阿澈',
    at: [2, '18:02'],
    kind: 'plan',
    topic: '方案执行',
    tags: ['久坐', '肩颈'],
    text: '久坐方案第九天：每个整点站起来两分钟，靠墙站，转肩，看远处的树。提醒响的时候最烦它，下班的时候最谢它。',
  },
  {
    by: '陈叔的茶',
    at: [2, '16:20'],
    kind: 'chat',
    tags: ['茶'],
    text: '茶喝到后来，喝的是水温。同一泡老白茶，八十五度温吞，一百度有筋骨。什么时候该热，什么时候该凉，人也是这样。',
    pictures: ['moments/tea.webp'],
    comments: [{ by: '松间客', text: '这话值得抄在本子上。' }],
  },
  {
    by: '山丘',
    at: [2, '23:21'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '早睡'],
    text: '连续三天十一点半前关灯。论文还是没写完，但人没那么慌了。第四天继续。',
    pictures: ['moments/moon.webp'],
    comments: [{ by: '听雨', text: '我女儿也在写论文。告诉她有位同学先睡了，她说她也要睡。' }],
  },
  {
    by: '阿依',
    at: [2, '21:36'],
    kind: 'aroma',
    tags: ['香方', '安睡'],
    text: '睡前静心方\n薰衣草 3 滴 · 甜橙 2 滴 · 雪松 1 滴\n加进 10 毫升荷荷巴油，抹在手腕和脚底\n先在手臂内侧试一小块；孕期和小宝宝不要用',
    pictures: ['moments/oils.webp'],
  },
  {
    by: '禾禾妈',
    at: [3, '06:15'],
    kind: 'help',
    topic: '问诊求助',
    tags: ['孩子'],
    text: '老二一换季就半夜咳两声，白天又跟没事人一样。湿度计显示五十，空调也关了，还能从哪儿下手？',
    comments: [
      {
        by: '青黛',
        text: '先看看被子是不是厚了，睡前有没有喝奶。要是超过两周，或者发热、喘，就去儿科，别在家里试。',
      },
      { by: '禾禾妈', text: '被子确实厚，外婆又加了一层……今晚换薄的。', to: '青黛' },
    ],
  },
  {
    by: '北方的南方人',
    at: [3, '20:47'],
    kind: 'diagnosis',
    topic: '辨证分享',
    tags: ['四诊合参'],
    text: '一直以为自己是上火，一长口疮就灌凉茶。这回四诊合参，说我底子偏寒，想想手脚确实一年到头是凉的。把冰的换成温的，口疮反倒来得少了。各人不同，别照抄我的。',
    comments: [{ by: '陈叔的茶', text: '凉茶也是茶，也要看人喝。' }],
  },
  {
    by: '听雨',
    at: [3, '22:30'],
    kind: 'music',
    tags: ['五音', '安睡'],
    text: '羽调 · 夜雨\n古琴和雨声，睡前放半小时，音量调到将将听得见。昨晚没等它放完，我就睡着了。',
    sound: { path: 'healing-music/tracks/sleep-432-30.wav', ms: 30_000 },
  },
  {
    by: '老周打太极',
    at: [4, '07:48'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '太极'],
    text: '公园里凑齐了七个人，二十四式走两遍，收势时一身薄汗，刚刚好。出了汗别急着脱外套，先把气喘匀。',
    clip: { path: 'assets/tcm/vid/exercise_dubbed/ex_taijiquan_01.mp4', ms: 6000 },
  },
  {
    by: '慢跑的石头',
    at: [4, '19:10'],
    kind: 'chat',
    tags: ['体检'],
    text: '体检报告出来，尿酸回到四百以内。没什么秘诀：啤酒戒了，水喝够了，跑步没断。明年再看。',
    comments: [{ by: '半夏', text: '能坚持一年就是秘诀。复查别忘了。' }],
  },
  {
    by: '山丘',
    at: [5, '01:16'],
    kind: 'help',
    topic: '问诊求助',
    tags: ['肩颈'],
    text: '写东西写到肩颈像块板，右手食指偶尔发麻。是鼠标的问题，还是该去看医生？',
    comments: [{ by: '半夏', text: '发麻就别拖，先去骨科或康复科查一下颈椎，查清楚了再谈拉伸。' }],
  },
  {
    by: '小满不满',
    at: [5, '13:05'],
    kind: 'persona',
    tags: ['五行气质'],
    text: '我的五行气质形象出来了：木君。青色的袍子，手里一枝新芽。我妈说，像我小时候爬树的样子。',
    pictures: ['qizhi-muJun.jpg'],
  },
  {
    by: '阿依',
    at: [5, '07:02'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '静坐'],
    text: '清晨静坐二十分钟。念头很多，来一个，送走一个。最后五分钟，听见了窗外的鸟。',
    sound: { path: 'assets/moments/birds.mp3', ms: 12_000 },
  },
  {
    by: '禾禾妈',
    at: [6, '21:40'],
    kind: 'plan',
    topic: '方案执行',
    tags: ['作息', '一家人'],
    text: '全家的晚间方案：八点半收手机，九点泡脚，九点半熄灯。老大抗议了三天，第四天自己去打了热水。',
    comments: [{ by: '银杏奶奶', text: '孩子是看着大人学的。你做得好。' }],
  },
  {
    by: '久坐的阿澈',
    at: [6, '17:33'],
    kind: 'comic',
    tags: ['漫画'],
    text: '生成了一则四格漫画，《和颈椎谈判》。第一格它提条件，第二格我装没听见，第三格它停工，第四格我站起来了。',
    pictures: ['moments/neck-comic.webp'],
  },
  {
    by: '银杏奶奶',
    at: [7, '19:26'],
    kind: 'chat',
    text: '老伴走后第三年，我学会了一个人吃饭也好好摆两个菜。昨天视频，孙女说奶奶气色好，我高兴了一整天。',
    pictures: ['moments/two-dishes.webp'],
    comments: [
      { by: '小满不满', text: '奶奶，今天我也给自己摆了两个菜。' },
      { by: '松间客', text: '好好吃饭，就是好好过日子。' },
    ],
  },
  {
    by: '老周打太极',
    at: [7, '08:30'],
    kind: 'chat',
    tags: ['太极'],
    text: '小徒弟给我画了两张像：一张在公园，一张在自家院里。她说师父站着像棵松，我说松可不用背拳谱。',
    pictures: ['moments/park.webp', 'moments/courtyard.webp'],
    comments: [{ by: '松间客', text: '院里那棵松，看着倒像我家的。' }],
  },
  {
    by: '慢跑的石头',
    at: [8, '06:58'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '跑步'],
    text: '早上五公里，心率压在一百四以下。以前总想跑得快，现在想跑得久。拉伸十分钟，一分钟没偷懒。',
    pictures: ['moments/river.webp'],
  },
  {
    by: '知夏',
    at: [1, '07:20'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '八段锦'],
    text: '今日印记 · 八段锦一遍，肩颈松快了些，继续坚持。',
    comments: [{ by: '松间客', text: '姑娘也在练，好。明早一起。' }],
  },
  {
    by: '知夏',
    at: [2, '21:50'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '静坐'],
    text: '今日印记 · 静坐观息二十分钟，心气渐平。',
  },
  {
    by: '知夏',
    at: [3, '22:40'],
    kind: 'checkin',
    topic: '养生打卡',
    tags: ['印记', '早睡'],
    text: '今日印记 · 子时前入睡，晨起神清气爽。',
    comments: [{ by: '山丘', text: '向你看齐，我今晚也试试十一点。' }],
  },
  {
    by: '知夏',
    at: [4, '12:30'],
    kind: 'plan',
    topic: '方案执行',
    tags: ['母亲', '护膝'],
    text: '给妈妈的护膝方案第一周：早上温水泡脚，午后晒晒膝盖，下楼梯扶着栏杆慢慢走。她嘴上说麻烦，今天自己把护膝穿好了等我视频。',
    comments: [
      { by: '银杏奶奶', text: '你妈妈心里高兴着呢。我的护膝也是孙女买的，天天戴。' },
      { by: '沈川', text: '周末我们一起回绍兴，给妈把楼道的灯换亮一点。' },
      { by: '知夏', text: '好，再带一条厚毯子。', to: '沈川' },
    ],
  },
  {
    by: '知夏',
    at: [6, '23:05'],
    kind: 'chat',
    topic: '修心感悟',
    tags: ['快速记忆'],
    isPrivate: true,
    text: '今天催一禾写作业，声音大了。想想急的不是她，是我自己没睡好。先睡觉，再讲道理。',
  },
  {
    by: '沈川',
    at: [5, '20:15'],
    kind: 'chat',
    tags: ['一家人'],
    text: '晚饭后手机留在家里，一家三口绕着江边走了一圈。一禾数了十一只小狗，知夏说这是这周最好的四十分钟。',
    pictures: ['moments/evening-walk.webp'],
    comments: [{ by: '禾禾妈', text: '羡慕。我们家数的是路灯，数到三十二就要抱了。' }],
  },
];

/** Some of the messages are spoken, for so many milliseconds. */
export const MESSAGES: { from: Nickname; to: Nickname; at: Moment; text: string; spokenMs?: number }[] = [
  { from: '阿依', to: '知夏', at: [5, '09:12'], text: '你好呀，看到你也在练静坐。' },
  { from: '知夏', to: '阿依', at: [5, '09:40'], text: '刚开始，二十分钟里有十五分钟在想菜单。' },
  { from: '阿依', to: '知夏', at: [5, '09:41'], text: '想到菜单，就知道自己在想菜单，已经很好了。' },
  { from: '沈川', to: '知夏', at: [1, '17:58'], text: '我来接一禾，你慢慢收尾。' },
  { from: '知夏', to: '沈川', at: [1, '18:03'], text: '好。冰箱里有山药，晚上煮粥？' },
  { from: '沈川', to: '知夏', at: [1, '18:04'], text: '煮。一禾说她要洗米。' },
  { from: '沈川', to: '知夏', at: [0, '07:28'], text: '', spokenMs: 2300 },
  { from: '沈川', to: '知夏', at: [0, '07:30'], text: '妈那边的护膝到了，晚上视频教她怎么戴。' },
];

/** One for each solar term, so that the feed speaks of the season that it is. */
export const SOLAR_TERM_POSTS: Record<string, { by: Nickname; text: string }> = {
  立春: {
    by: '松间客',
    text: '立春。把窗开一条缝，让屋里也知道。今天吃了春饼，卷的是豆芽和韭黄。衣服不急着减，先把懒腰伸开。',
  },
  雨水: { by: '青黛', text: '雨水。早晚湿冷，我在门口放了一双干鞋。粥里加一把山药，少放糖。' },
  惊蛰: {
    by: '老周打太极',
    text: '惊蛰。公园里的老伙计一个个都冒出来了，跟虫子似的。练功先热身，春天的筋还没醒透。',
  },
  春分: { by: '阿依', text: '春分，昼夜一样长。今天的练习只做一件事：左边做多久，右边就做多久。' },
  清明: { by: '银杏奶奶', text: '清明。做了一笼青团，先给老头子留两个。路上走慢些，也看看花。' },
  谷雨: { by: '陈叔的茶', text: '谷雨茶到了。头泡闻香，二泡喝味，第三泡留给来串门的人。空着肚子可别喝。' },
  立夏: { by: '禾禾妈', text: '立夏，给两个孩子称了体重，都长了。午饭后全家躺二十分钟，谁也不许说话。' },
  小满: { by: '小满不满', text: '今天是我的节气。小满就好，不必太满。苦瓜炒蛋，第一次觉得苦得舒服。' },
  芒种: { by: '一碗小米粥', text: '芒种。老家在收麦子，我在厨房熬绿豆。别熬太久，汤清的时候先盛一碗。' },
  夏至: { by: '北方的南方人', text: '夏至吃面。天再热，我的面也过温水不过冰水，肚子比嘴巴记仇。' },
  小暑: {
    by: '半夏',
    text: '小暑。护士站贴了张条：水要小口喝，别等渴；头晕、出不来汗，就到阴凉处，还不缓就来医院。也送给大家。',
  },
  大暑: { by: '慢跑的石头', text: '大暑，跑步改到清晨五点半，距离减半。跑少一点不丢人，中暑才丢人。' },
  立秋: { by: '听雨', text: '立秋。白天还是热的，傍晚的风先换了季。西瓜吃完最后一个，开始炖梨。' },
  处暑: { by: '山丘', text: '处暑，开学。把宿舍的作息表重新贴了一遍：十一点半，关灯。' },
  白露: { by: '青黛', text: '白露身不露。早上出门加件薄衫，凉鞋可以收了。银耳提前一晚泡上。' },
  秋分: { by: '松间客', text: '秋分。桂花开了一半，院子香了一整天。早睡半小时，把夏天欠的觉慢慢还上。' },
  寒露: { by: '银杏奶奶', text: '寒露。脚先知道冷。今天起睡前泡脚，水没过脚踝，身上微微热了就擦干。' },
  霜降: { by: '陈叔的茶', text: '霜降，柿子软了。一天一个，饭后吃。茶也从绿的换成了红的。' },
  立冬: {
    by: '北方的南方人',
    text: '立冬。北边吃饺子，南边喝羊汤，我两样都要。帽子围巾翻出来了，脖子别受风。',
  },
  小雪: { by: '一碗小米粥', text: '小雪。炖了一锅萝卜，给楼上楼下都送了一碗。屋里干，炉子边上放盆水。' },
  大雪: { by: '老周打太极', text: '大雪。太阳出来再出门，太极改在背风的墙根打。路滑，步子小一点，稳一点。' },
  冬至: {
    by: '听雨',
    text: '冬至，一年里最长的夜。早点回家，煮一锅热的，和家里人说说话。从明天起，白天就一点点长回来了。',
  },
  小寒: { by: '阿依', text: '小寒。今天的练习在屋里：搓热双手，敷在后腰上，呼吸二十次。简单，但身体记得。' },
  大寒: { by: '禾禾妈', text: '大寒。年货清单写了三页，划掉一半。留着力气陪孩子，比把家里擦得锃亮要紧。' },
};
