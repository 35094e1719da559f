import { POINTS_ARE_NOT_FOR } from '@/hearing/expecting/noPoints';
import type { Wellness6Item } from '../model/reportDoc';

/** What is the same for every customer; the plan adds what the element, profile and inquiry say. */
export type PlanItem = Pick<
  Wellness6Item,
  | 'practiceTime'
  | 'durationMin'
  | 'intensity'
  | 'effectLabel'
  | 'effectGain'
  | 'materials'
  | 'principle'
  | 'taboo'
  | 'metricKey'
  | 'steps'
> & {
  category: [subType: string, microType: string];
  /** Ends the customer's reason. */
  goal: string;
  /** A row without a value is the customer's own. */
  detail: readonly { label: string; value?: string }[];
};

const FOOT_BATH_IS_NOT_FOR = '糖尿病、下肢静脉曲张和皮肤破损者不泡；心脏病人与孕期请降低水温、时间减半。';

const ITEMS = {
  dish: {
    category: ['饮品汤羹', '药膳炖品'],
    practiceTime: '辰时 07:30',
    durationMin: 30,
    intensity: 1,
    effectLabel: '健脾',
    effectGain: 3,
    materials: '',
    principle: '《素问》言“五谷为养”，脾胃又是后天之本，所以这道药膳用日常的食材，按所列的次数吃就够。',
    taboo: '糖尿病者不放糖，米和山药算进当餐主食，用降糖药的别自己减主食；胃酸过多者不放酸味食材',
    metricKey: 'intake',
    goal: '温软易化，每周 3 次',
    detail: [
      { label: '餐次', value: '早餐或晚餐均可' },
      { label: '食材与用量' },
      { label: '火候' },
      { label: '频次', value: '每周 3–4 次，经期量多时暂停' },
    ],
    steps: [],
  },
  tea: {
    category: ['饮品汤羹', '代茶饮'],
    practiceTime: '辰时 07:30',
    durationMin: 30,
    intensity: 1,
    effectLabel: '理气',
    effectGain: 3,
    materials: '',
    principle: '花与果皮取其清香，香能行气；茶饮清淡，一点一点喝下去，气便慢慢松开。',
    taboo: '胃酸过多者饭后再喝',
    metricKey: 'volume',
    goal: '温热分次喝，每周 3 次',
    detail: [
      { label: '时候', value: '早餐后，分两三次喝完' },
      { label: '食材与用量' },
      { label: '火候' },
      { label: '频次', value: '每周 3–4 次，经期量多时暂停' },
    ],
    steps: [],
  },
  plate: {
    category: ['吃法与忌口', '进食节律'],
    practiceTime: '三餐',
    durationMin: 20,
    intensity: 1,
    effectLabel: '和胃',
    effectGain: 3,
    materials: '无需',
    principle: '“食饮有节”是养生的第一条，先菜后饭、只吃七分饱，比一味忌口更容易坚持。',
    taboo: '肾病、痛风、糖尿病等已有医嘱饮食的人，份量以医嘱为准；未成年人与孕期不按此限量。',
    metricKey: 'intake',
    goal: '主食七分，先菜后饭',
    detail: [
      { label: '进食顺序', value: '蔬菜 → 蛋白 → 主食' },
      { label: '盘面配比', value: '主食:蛋白:蔬菜 ≈ 1:1:2（体积）' },
      { label: '饱腹度', value: '七分饱；晚餐不晚于 19:30' },
    ],
    steps: [],
  },
  schedule: {
    category: ['作息', '入睡起床'],
    practiceTime: '亥时 21:30',
    durationMin: 30,
    intensity: 1,
    effectLabel: '养阴',
    effectGain: 4,
    materials: '无需',
    principle: '“起居有常”说的是钟点固定，入睡与起床不乱，气血升降才有规律可循。',
    taboo: '轮班或夜里照护孩子时不必强求钟点，先保住总睡眠时长；失眠超过两周请就医。',
    metricKey: 'sleep',
    goal: '23 点前入睡',
    detail: [
      { label: '入睡', value: '23:00 前，周末相差不超过 1 小时' },
      { label: '起床', value: '6:30–7:00，固定点位' },
      { label: '午休', value: '20 分钟以内，不超过 30 分钟' },
    ],
    steps: [],
  },
  bedtime: {
    category: ['作息', '睡前仪式'],
    practiceTime: '亥时 22:00',
    durationMin: 30,
    intensity: 1,
    effectLabel: '安神',
    effectGain: 3,
    materials: '温水、暖光',
    principle: '古人说“先睡心，后睡眼”，让身体、光线和念头依次安静下来，睡意自然会到。',
    taboo: `不靠饮酒助眠；正在服用安眠药的人不要自行停药或减量，请先与医师商量。${FOOT_BATH_IS_NOT_FOR}`,
    metricKey: 'sleep',
    goal: '加泡脚 12 分钟',
    detail: [
      { label: '流程', value: '洗漱 → 关强光 → 缓慢呼吸 10 次' },
      { label: '环境', value: '室温 20–24℃，遮光；手机离床头' },
      { label: '收尾', value: '躺下后不看时间，醒了也不开灯' },
    ],
    steps: [
      '第一个 10 分钟：温水洗漱或泡脚，先暖起来，随后体温回落时最容易入睡。',
      '第二个 10 分钟：关掉顶灯和工作消息，只留一盏暖光。',
      '第三个 10 分钟：躺下慢呼吸 10 次，吸 4 拍、呼 6 拍，不再看时间。',
    ],
  },
  emotion: {
    category: ['静心', '书写'],
    practiceTime: '酉时 18:00',
    durationMin: 10,
    intensity: 1,
    effectLabel: '疏肝',
    effectGain: 4,
    materials: '纸笔或手机录音',
    principle: '“肝喜条达而恶抑郁”，把心里的话写出来或说出来，气便有了去处。',
    taboo: '情绪持续低落、失眠超过两周，或出现轻生的念头时，请告诉家人并立即就医，不要独自承担。',
    metricKey: 'mood',
    goal: '每日 10 分钟',
    detail: [
      { label: '频率', value: '每日 1 次，固定时段' },
      { label: '载体', value: '纸笔写三行字，或手机录音' },
      { label: '边界', value: '只讲完这一件，不反复复盘' },
    ],
    steps: [],
  },
  sitting: {
    category: ['静心', '观想'],
    practiceTime: '戌时 20:30',
    durationMin: 10,
    intensity: 1,
    effectLabel: '宁心',
    effectGain: 3,
    materials: '坐垫',
    principle: '“恬惔虚无，真气从之”，静坐不求脑中空白，只是一次次把注意力带回呼吸。',
    taboo: '近期有惊恐发作、幻觉或创伤反复闪回的人，不宜独自静坐，请由专业人员陪同练习。',
    metricKey: 'duration',
    goal: '睡前静坐 10 分钟',
    detail: [
      { label: '姿势', value: '端坐或盘坐，双脚踩地，双手放腿上' },
      { label: '注意力', value: '鼻端呼吸，走神即轻轻带回' },
      { label: '收功', value: '搓热双手敷眼 10 秒再起身' },
    ],
    steps: [
      '坐稳，腰背自然立直，肩膀松开，舌尖轻抵上腭。',
      '留意鼻端一进一出的气息，发现走神了，就轻轻回到下一次呼吸。',
      '时间到了先搓热双手，捂住双眼 10 秒，再慢慢睁眼起身。',
    ],
  },
  exercise: {
    category: ['传统功法', '八段锦'],
    practiceTime: '卯时 06:30',
    durationMin: 5,
    intensity: 2,
    effectLabel: '行气',
    effectGain: 3,
    materials: '无需（平地约 2 ㎡）',
    principle: '“流水不腐，户枢不蠹”，动作宁慢勿快，以微微出汗、气息均匀为度。',
    taboo: '发热、眩晕、血压未控制或关节急性疼痛时不做；孕期、骨质疏松与术后恢复期先问医师。',
    metricKey: 'sets',
    goal: '每日 1 遍约 5 分钟',
    detail: [
      { label: '套路与招式' },
      { label: '遍数与时长' },
      { label: '场地', value: '平地约 2 ㎡，穿宽松衣物、软底鞋' },
    ],
    steps: [],
  },
  seated: {
    category: ['经络拉伸', '办公微导引'],
    practiceTime: '随时',
    durationMin: 5,
    intensity: 1,
    effectLabel: '松筋',
    effectGain: 2,
    materials: '有靠背的椅子',
    principle: '“导气令和，引体令柔”，坐着也能把肩背和手腕松开，气血照样走得动。',
    taboo: '疼的一侧不动；头晕、胸闷就停下，术后和孕期以医师的交代为准。',
    metricKey: 'duration',
    goal: '坐着做，每日 2 回',
    detail: [
      { label: '姿势', value: '坐稳，后背贴着椅背，双脚踩地' },
      { label: '次数', value: '每个动作 8–10 次，每日 2 回' },
    ],
    steps: [
      '两肩慢慢往后转 10 圈，再往前转 10 圈。',
      '双手握拳 3 秒再松开，做 10 次。',
      '后背贴着椅背慢慢坐直 5 秒，再放松，做 8 次。',
    ],
  },
  warmHands: {
    category: ['按摩推拿', '自我按摩'],
    practiceTime: '随时',
    durationMin: 3,
    intensity: 1,
    effectLabel: '舒缓',
    effectGain: 2,
    materials: '无需',
    principle: '手心的温度最轻也最稳，不用力，只让眼睛和心一起歇一歇。',
    taboo: '眼睛红肿或刚做过眼部手术时不做。',
    metricKey: 'duration',
    goal: '每日 2 回，每回 3 分钟',
    detail: [{ label: '力度', value: '只轻轻盖着，不用力' }],
    steps: ['双手对搓到手心发热。', '轻轻盖住闭着的双眼 10 秒，拿开，再来一次，共 5 次。'],
  },
  acupressure: {
    category: ['经络穴位', '按揉'],
    practiceTime: '巳时 10:00',
    durationMin: 5,
    intensity: 2,
    effectLabel: '通络',
    effectGain: 3,
    materials: '无需',
    principle: '“通则不痛”，按穴贵在轻而持久，每天几分钟胜过偶尔一次重按。',
    taboo: `${POINTS_ARE_NOT_FOR}；饭后一小时内不按，服用抗凝药者只宜轻抚。`,
    metricKey: 'duration',
    goal: '三穴各 1 分钟',
    detail: [
      { label: '取穴' },
      { label: '时长与力度', value: '每穴 1–2 分钟，酸胀但不痛' },
      { label: '顺序', value: '自上而下，按完饮温水 100ml' },
    ],
    steps: [
      '按你的三个穴位自上而下依次按揉（各体质的首穴：木太冲、火内关、土足三里、金肺俞、水太溪）。',
      '每穴 1–2 分钟，按到酸胀而不痛，全部按完喝 100ml 温水。',
      `饭后一小时内、${POINTS_ARE_NOT_FOR}。`,
    ],
  },
  footBath: {
    category: ['足浴泡脚', '温热水'],
    practiceTime: '戌时 21:00',
    durationMin: 15,
    intensity: 1,
    effectLabel: '引火归元',
    effectGain: 3,
    materials: '38–40℃ 温水、木桶',
    principle: '俗话说“寒从足起”，双脚先暖，浮在上头的热才肯往下走，人也更容易静下来。',
    taboo: FOOT_BATH_IS_NOT_FOR,
    metricKey: 'duration',
    goal: '40℃ 泡 12 分钟',
    detail: [
      { label: '水温', value: '38–40℃，手背试温不烫' },
      { label: '水位', value: '踝上三指' },
      { label: '时长与频次', value: '12 分钟，后背微潮即止；每周 3–4 次' },
    ],
    steps: [
      '睡前 1 小时，用 40℃ 温水泡脚 12 分钟，水面到踝上三指，后背微潮就停。',
      '擦干后用拇指按涌泉（脚底前三分之一的凹陷处），每侧 30 秒。',
      '每周 3–4 次；糖尿病、静脉曲张或皮肤破损时不泡。',
    ],
  },
  sixSounds: {
    category: ['六字诀', '单字诀'],
    practiceTime: '卯时 07:00',
    durationMin: 8,
    intensity: 2,
    effectLabel: '调脏',
    effectGain: 4,
    materials: '无需',
    principle: '“吐故纳新”重在吐气柔长，声音只要自己听得见，吸气自然会跟上。',
    taboo: '近期有眼底出血、气胸或刚做过腹部手术的人不练；孕期只做自然呼吸，不拉长吐气。',
    metricKey: 'sets',
    goal: '每日 1 组 6 次',
    detail: [
      { label: '口型' },
      { label: '呼吸比例', value: '吸 4 拍 — 停 2 拍 — 呼 6 拍' },
      { label: '组数', value: '6 次为 1 组，每日 1–2 组' },
    ],
    steps: [
      '两脚与肩同宽站稳，膝盖微屈，双手叠放在小腹上。',
      '鼻子吸气 4 拍，停 2 拍，再按口型轻轻吐气 6 拍，6 次为 1 组。',
      '每日 1–2 组，出现头晕或心慌就停下，恢复自然呼吸。',
    ],
  },
  belly: {
    category: ['腹式呼吸', '顺腹式'],
    practiceTime: '随时',
    durationMin: 5,
    intensity: 1,
    effectLabel: '安神',
    effectGain: 3,
    materials: '无需',
    principle: '“呼吸精气，独立守神”，腹部先动、胸口少动，气息沉下来，心也跟着安定。',
    taboo: '不憋气、不用力鼓肚子；慢阻肺、孕晚期与腹部术后，按自己舒服的深浅来做。',
    metricKey: 'duration',
    goal: '吸 4 呼 6，各 10 次',
    detail: [
      { label: '体位', value: '坐位或仰卧，一手放腹、一手放胸' },
      { label: '比例', value: '吸 4 秒 / 呼 6 秒' },
      { label: '次数', value: '连续 10 次为 1 组，每日固定 2 组' },
    ],
    steps: [
      '一手放在胸口，一手放在肚脐上，呼吸时只让肚脐上的手起伏。',
      '吸气 4 秒、呼气 6 秒，连做 10 次，紧张的时候随时可用。',
      '每日固定 2 组：起床后一组，睡前一组。',
    ],
  },
} satisfies Record<string, PlanItem>;

/** For whom herbs may be too much. Of lettuce nobody has to ask a doctor. */
export const HERBS_TABOO = {
  dish: '孕期、未成年人或正在服用抗凝药者，先问过医师再吃',
  tea: '孕期、未成年人或正在服用抗凝药者，先问过医师再喝',
};

export type PlanItemKey = keyof typeof ITEMS;

export const PLAN_ITEMS: Readonly<Record<PlanItemKey, PlanItem>> = ITEMS;
