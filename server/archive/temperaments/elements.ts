import type { FiveElement } from '@/almanac/fiveElements';

type Row = { label: string; value: string };

type ElementText = {
  /** Six digits each: screens append two of opacity. */
  colors: { main: string; deep: string; light: string; glow: string };
  season: string;
  /** The note of the five that it answers to. */
  tone: string;
  /** From the old book of the twenty-five kinds of people; what it says unkindly is left out. */
  classic: string;
  physique: readonly Row[];
  aphorism: string;
  food: readonly string[];
  exercise: string;
  time: string;
  careers: { high: readonly string[]; low: readonly string[] };
  lucky: { color: string; numbers: string; direction: string; material: string; plant: string };
  stress: { type: string; desc: string };
  growth: string;
  love: string;
  wealth: string;
  /** 本体力, 社交能, 稳定度, 行动力, 洞察度, 创造力. */
  radar: readonly number[];
};

/** What a type has from its element. */
export const ELEMENT_TEXTS: Record<FiveElement, ElementText> = {
  木: {
    colors: { main: '#4E9F6E', deep: '#2F6B4A', light: '#E3F2E8', glow: '#A8E0BC' },
    season: '春',
    tone: '角',
    classic:
      '木形之人，比于上角，似于苍帝。其为人，苍色，小头，长面，大肩背，直身，小手足，好有才，劳心，少力，多忧劳于事。能春夏不能秋冬，感而病生。',
    physique: [
      { label: '肤色', value: '青白' },
      { label: '头面', value: '头小脸长，额头开阔' },
      { label: '肩背', value: '肩背宽，身板直' },
      { label: '手足', value: '小巧灵活' },
      { label: '性情', value: '有才，多思，操心事多' },
      { label: '四时', value: '喜春夏，畏秋冬' },
    ],
    aphorism: '树不急着开花，它先往下长。',
    food: ['菠菜', '豆芽', '枸杞', '柑橘'],
    exercise: '每天伸展两胁，到有树的地方走 20 分钟',
    time: '十一点前睡，让肝血归藏；清晨开窗看一会儿绿',
    careers: { high: ['教育', '设计', '策划', '公益'], low: ['长期重复的流水作业', '只讲输赢的竞价'] },
    lucky: { color: '青绿', numbers: '3、8', direction: '东', material: '木与棉麻', plant: '文竹' },
    stress: {
      type: '闷在心里',
      desc: '压力来时先不作声，胁肋发紧，夜里反复推敲，等说出口已经攒了好几天。',
    },
    growth: '心里有话，当天说完；气顺了，觉也就顺了。',
    love: '喜欢一个人，会把他的事放进自己的日程',
    wealth: '钱花在书、朋友和长远的事上，最觉得值',
    radar: [68, 72, 60, 74, 80, 86],
  },
  火: {
    colors: { main: '#D9644A', deep: '#A63D2A', light: '#FCE9E3', glow: '#FFB59E' },
    season: '夏',
    tone: '徵',
    classic:
      '火形之人，比于上徵，似于赤帝。其为人，赤色……锐面，小头，好肩背髀腹，小手足，行安地，疾心，行摇，肩背肉满，有气轻财，少信多虑，见事明，好颜，急心……能春夏不能秋冬，秋冬感而病生。',
    physique: [
      { label: '肤色', value: '红润' },
      { label: '头面', value: '头小，下颏略尖' },
      { label: '肩背', value: '肌肉丰满，线条好看' },
      { label: '手足', value: '小巧，步子快而稳' },
      { label: '性情', value: '热心，轻财，见事明，性子急' },
      { label: '四时', value: '喜春夏，畏秋冬' },
    ],
    aphorism: '灯要亮得久，就别把芯子挑得太高。',
    food: ['莲子', '小麦', '苦瓜', '百合'],
    exercise: '傍晚快走或跳舞 30 分钟，出微汗就停',
    time: '午间闭目 20 分钟，晚上早一点把灯调暗',
    careers: { high: ['传播', '表演', '销售', '急救'], low: ['久坐无人的夜班', '反复核对的细账'] },
    lucky: { color: '朱红', numbers: '2、7', direction: '南', material: '陶与丝绸', plant: '石榴' },
    stress: { type: '一点就着', desc: '压力来时语速变快、脸上发热，先把话放出去，火退了又后悔。' },
    growth: '每天留二十分钟什么也不做，让灯芯歇一歇。',
    love: '喜欢一个人，全世界都看得出来',
    wealth: '大方是真大方，月底也是真月底',
    radar: [72, 88, 52, 86, 66, 78],
  },
  土: {
    colors: { main: '#C79A4B', deep: '#85601F', light: '#F8EFDC', glow: '#F2D48E' },
    season: '长夏',
    tone: '宫',
    classic:
      '土形之人，比于上宫，似于上古黄帝。其为人，黄色，圆面，大头，美肩背，大腹，美股胫，小手足，多肉，上下相称，行安地，举足浮，安心，好利人，不喜权势，善附人也。能秋冬不能春夏，春夏感而病生。',
    physique: [
      { label: '肤色', value: '黄润' },
      { label: '头面', value: '头大脸圆' },
      { label: '肩背', value: '丰厚匀称，腰腹有肉' },
      { label: '手足', value: '腿脚结实，步子安稳' },
      { label: '性情', value: '安心，乐于助人，不争权势' },
      { label: '四时', value: '喜秋冬，畏春夏' },
    ],
    aphorism: '厚的东西都不急，急的东西都不厚。',
    food: ['小米', '山药', '南瓜', '红枣'],
    exercise: '饭后慢走 15 分钟，每天做一遍调理脾胃的单举',
    time: '七点到九点吃一顿热早餐，晚饭放在七点前',
    careers: { high: ['护理', '餐饮', '行政', '社区'], low: ['天天出差的岗位', '一夜定胜负的买卖'] },
    lucky: { color: '米黄', numbers: '5、10', direction: '中', material: '陶土与粗布', plant: '茉莉' },
    stress: { type: '往肚里咽', desc: '压力来时照常干活，胃口先变：要么吃不下，要么靠甜食撑着。' },
    growth: '先吃好自己的饭，再去操心别人的饭。',
    love: '喜欢一个人，先问他吃了没有',
    wealth: '攒得住，柴米油盐里样样有数',
    radar: [78, 74, 88, 60, 64, 58],
  },
  金: {
    colors: { main: '#8E98A8', deep: '#55607A', light: '#ECEFF5', glow: '#D5DDEC' },
    season: '秋',
    tone: '商',
    classic:
      '金形之人，比于上商，似于白帝。其为人，方面，白色，小头，小肩背，小腹，小手足，如骨发踵外，骨轻，身清廉，急心静悍，善为吏。能秋冬不能春夏，春夏感而病生。',
    physique: [
      { label: '肤色', value: '白净' },
      { label: '头面', value: '脸方，头小' },
      { label: '肩背', value: '不宽，挺拔清瘦' },
      { label: '手足', value: '骨轻，动作利落' },
      { label: '性情', value: '清廉，外静内急，有决断' },
      { label: '四时', value: '喜秋冬，畏春夏' },
    ],
    aphorism: '刀快不在用力，在收得住。',
    food: ['梨', '银耳', '白萝卜', '杏仁'],
    exercise: '清晨深呼吸 10 次，每周两次游泳或扩胸',
    time: '九点后少说话，十点半上床，秋天更要早',
    careers: { high: ['法务', '工程', '审计', '外科'], low: ['边界不清的协调', '长期应酬的岗位'] },
    lucky: { color: '月白', numbers: '4、9', direction: '西', material: '银与羊毛', plant: '桂花' },
    stress: { type: '绷得更直', desc: '压力来时要求更严、话更少，肩颈与呼吸一起收紧。' },
    growth: '给别人留一寸余地，也给自己留一寸。',
    love: '喜欢一个人，就把答应的事一件件做到',
    wealth: '每一笔都要清楚，宁可少赚也不糊涂',
    radar: [74, 54, 82, 78, 84, 62],
  },
  水: {
    colors: { main: '#4A78B5', deep: '#2C4F80', light: '#E3ECF8', glow: '#9CC3F5' },
    season: '冬',
    tone: '羽',
    classic:
      '水形之人，比于上羽，似于黑帝。其为人，黑色，面不平，大头，廉颐，小肩，大腹，动手足，发行摇身，下尻长，背延延然……能秋冬不能春夏，春夏感而病生。',
    physique: [
      { label: '肤色', value: '偏深' },
      { label: '头面', value: '头大，两颊清瘦' },
      { label: '肩背', value: '肩窄背长，腰腹沉实' },
      { label: '手足', value: '闲不住，走路微微摇摆' },
      { label: '性情', value: '深沉，有主见，不轻易服人' },
      { label: '四时', value: '喜秋冬，畏春夏' },
    ],
    aphorism: '深的水不出声，却什么都绕得过去。',
    food: ['黑豆', '核桃', '海带', '黑芝麻'],
    exercise: '踮脚 30 次，一天三组，天冷在屋里做',
    time: '冬天等太阳出来再出门，傍晚以后不赶事',
    careers: { high: ['研究', '写作', '咨询', '航运'], low: ['高声喊话的现场', '时时被盯着的岗位'] },
    lucky: { color: '玄蓝', numbers: '1、6', direction: '北', material: '玻璃与羊绒', plant: '水仙' },
    stress: { type: '退到暗处', desc: '压力来时先躲起来想清楚，回消息变慢，夜里越想越清醒。' },
    growth: '想到七成就动手，余下三成边走边想。',
    love: '喜欢一个人，先记住他随口说过的小话',
    wealth: '不声不响地攒，关键时刻拿得出手',
    radar: [66, 58, 70, 62, 90, 80],
  },
};
