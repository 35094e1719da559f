import { MEASURES } from './readings';

/** What a value means, and what to do about it now. It ends below its limit, where the next one begins. */
export type VitalBand = readonly [
  below: number,
  is: '过低' | '偏低' | '正常' | '偏高' | '过高',
  say: string,
  /** It cannot wait until tomorrow. */
  isPressing?: typeof TODAY,
];

const TODAY = 'today';
const ON = Infinity;

/** For whom other limits hold: a man, a small child, or whoever has what `hearing/unfit` calls so. */
export type Trait =
  | '男'
  | '女'
  | '不到六岁'
  | '不到一岁'
  | '是孩子'
  | '怀孕'
  | '哺乳或坐月子'
  | '癌症治疗'
  | '免疫力被药压着或很低'
  | '吃激素药'
  | '心脏病'
  | '中风'
  | '血糖高';

/** The first of the others that fits a person takes the place of what holds for everybody. */
export type Bands = {
  all: readonly VitalBand[];
  others?: readonly (readonly [traits: readonly Trait[], bands: readonly VitalBand[]])[];
  /** For whoever tells of a value that is far too low or high, or feels unwell with it, where the last band says less. */
  grave?: Partial<Record<'low' | 'high', string>>;
};

export const bandsFor = ({ all, others = [] }: Bands, traits: readonly string[]): readonly VitalBand[] =>
  others.find(([theirs]) => theirs.some((trait) => traits.includes(trait)))?.[1] ?? all;

const MOTHERS: readonly Trait[] = ['怀孕', '哺乳或坐月子'];

/** Also for what a ring has counted by itself: its wearer may just have run. */
export const AT_ONCE =
  '坐下歇五分钟再测一次，仍是这样请马上去急诊；若胸痛、气喘、肢体麻木、说不清话或神志不清，立即拨打 120';
const CHILD_NOW = '现在就带孩子去急诊；叫不醒、嘴唇发紫或抽搐，马上打 120';
const CHILD_WARM = '让孩子小口喝水、多睡，四小时后用体温计再量；没精神或不肯喝水，今天就看儿科';
const CHILD_TODAY = '让孩子安静坐五分钟再测一次，仍是这样今天就去看儿科；喘不上气或没精神，马上去急诊';
const TOO_SLOW = '坐下或躺下，现在就请人陪你去急诊；头晕、胸闷或站不住，马上打 120';
const SLOW = '头晕、没力气就去查心电图；常年锻炼又没有不舒服，不要紧';
const SIT_DOWN = '先坐下静息五分钟，缓缓呼气，再测一次';
const CALM_HEART = '保持规律作息与适量步行，心率会更从容';

const [FAR_TOO_SLOW, RATHER_SLOW] = MEASURES.心率.low;
const HEART_RATE: Bands = {
  grave: { high: '现在就去急诊；头晕、胸闷或喘，马上打 120。坐下慢慢呼气，先别喝咖啡和酒' },
  all: [
    [FAR_TOO_SLOW, '过低', TOO_SLOW, TODAY],
    [RATHER_SLOW, '偏低', SLOW],
    [101, '正常', CALM_HEART],
    [121, '偏高', SIT_DOWN],
    [131, '过高', '坐下歇十分钟再测一次，仍在 120 以上今天就去查心电图；头晕、胸闷或喘，马上打 120', TODAY],
    [ON, '过高', AT_ONCE, TODAY],
  ],
  others: [
    [
      ['不到一岁'],
      [
        [70, '过低', CHILD_NOW, TODAY],
        [90, '偏低', CHILD_TODAY, TODAY],
        [161, '正常', CALM_HEART],
        [201, '偏高', CHILD_TODAY, TODAY],
        [ON, '过高', CHILD_NOW, TODAY],
      ],
    ],
    [
      ['不到六岁'],
      [
        [60, '过低', CHILD_NOW, TODAY],
        [80, '偏低', CHILD_TODAY, TODAY],
        [141, '正常', CALM_HEART],
        [161, '偏高', CHILD_TODAY, TODAY],
        [ON, '过高', CHILD_NOW, TODAY],
      ],
    ],
    [
      ['是孩子'],
      [
        [50, '过低', CHILD_NOW, TODAY],
        [60, '偏低', SLOW],
        [121, '正常', CALM_HEART],
        [141, '偏高', CHILD_TODAY, TODAY],
        [ON, '过高', CHILD_NOW, TODAY],
      ],
    ],
    [
      ['怀孕'],
      [
        [40, '过低', TOO_SLOW, TODAY],
        [50, '偏低', SLOW],
        [111, '正常', CALM_HEART],
        [121, '偏高', SIT_DOWN],
        [ON, '过高', AT_ONCE, TODAY],
      ],
    ],
  ],
};

const BLUE_LIPS = '坐直，马上打 120；等的时候把手捂暖，再测一次';
const BREATHLESS = '坐直、把手捂暖，马上再测一次；仍低于 90% 或喘不上气，立刻打 120';
const FRESH_AIR = '常开窗通风，每日做几次深长的腹式呼吸';

const [SHORT_OF_OXYGEN, RATHER_SHORT_OF_IT] = MEASURES.血氧.low;
const BLOOD_OXYGEN: Bands = {
  all: [
    [85, '过低', BLUE_LIPS, TODAY],
    [SHORT_OF_OXYGEN, '过低', BREATHLESS, TODAY],
    [
      RATHER_SHORT_OF_IT,
      '过低',
      '把手捂暖再测一次，仍低于 93% 今天就去医院，喘不上气马上打 120；慢阻肺的人照医生定的数',
      TODAY,
    ],
    [95, '偏低', '暖手后戴紧戒指再测，若持续低于 93% 请及时就医'],
    [ON, '正常', FRESH_AIR],
  ],
  others: [
    [
      ['怀孕'],
      [
        [85, '过低', BLUE_LIPS, TODAY],
        [90, '过低', BREATHLESS, TODAY],
        [95, '过低', '把手捂暖再测一次，仍低于 95% 今天就联系产科；喘不上气马上打 120', TODAY],
        [ON, '正常', FRESH_AIR],
      ],
    ],
  ],
};

const COLD_FINGER = '把手捂暖，用体温计量腋下；腋下也低于 35℃，马上去医院';
const KEEP_WARM = '注意手足保暖，饮温水';
const DRESS = '冷暖适宜，随时增减衣物';
const FEVER = '用体温计再量一次，小口喝温水、躺下休息；烧过三天去看医生，喘、抽搐或说胡话马上去急诊';
const HIGH_FEVER = '用体温计再量一次，仍在 40℃ 以上现在就去急诊；迷糊、抽搐或脖子发硬，马上打 120';
/** In these a fever alone is an emergency, from 38 on. */
const feverOf = (almost: string, fever: string): readonly VitalBand[] => [
  [35, '过低', COLD_FINGER],
  [36, '偏低', KEEP_WARM],
  [37.3, '正常', DRESS],
  [38, '偏高', almost],
  [ON, '过高', fever, TODAY],
];

export const FEVER_WITHOUT_DEFENCE = '现在就去急诊，告诉医生你的病和在用的药；别等，也别先吃退烧药';

const [, FAR_TOO_HOT] = MEASURES.体温.high;
const TEMPERATURE: Bands = {
  grave: {
    low: '现在就去医院，人迷糊就打 120。换上干衣服，裹好被子，喝点热的，别搓手脚',
    high: '现在就去急诊；迷糊、抽搐或叫不醒，马上打 120。脱掉一层衣服，用温水擦身',
  },
  all: [
    [35, '过低', COLD_FINGER],
    [36, '偏低', KEEP_WARM],
    [37.3, '正常', DRESS],
    [38.6, '偏高', '小口喝温水、注意休息，持续发热请就医'],
    [FAR_TOO_HOT, '过高', FEVER],
    [ON, '过高', HIGH_FEVER, TODAY],
  ],
  others: [
    [
      ['癌症治疗', '免疫力被药压着或很低', '吃激素药'],
      feverOf('过一小时用体温计再量一次；到了 38℃，不等天亮就去急诊', FEVER_WITHOUT_DEFENCE),
    ],
    [
      ['不到一岁'],
      feverOf(
        '减一层衣服，过半小时用体温计再量一次；不吃奶或没精神，今天就去看儿科',
        '不到三个月的宝宝现在就去急诊，大一些的今天就看儿科；叫不醒、不吃奶或抽搐，马上打 120',
      ),
    ],
    [
      ['是孩子'],
      [
        [35, '过低', COLD_FINGER],
        [36, '偏低', KEEP_WARM],
        [37.5, '正常', DRESS],
        [38.5, '偏高', CHILD_WARM],
        [40, '过高', CHILD_WARM],
        [ON, '过高', CHILD_NOW, TODAY],
      ],
    ],
    [
      MOTHERS,
      feverOf(
        '用体温计再量一次，躺下休息；到了 38℃ 就打电话给产科',
        '现在就打电话给产科，别自己吃药；肚子疼、出血或浑身发抖，马上去急诊',
      ),
    ],
  ],
};

const NO_BREATH = '马上打 120；守在旁边别让人睡过去，呼吸一停就做胸外按压';
const GASPING = '坐直，马上打 120；松开衣领，别躺平，也别走动';
const EVEN_BREATH = '保持匀长的腹式呼吸';

/** Children breathe the faster the smaller they are. */
const breathOf = (steps: readonly [number, number, number, number]): readonly VitalBand[] => [
  [steps[0], '过低', NO_BREATH, TODAY],
  [steps[1], '偏低', CHILD_TODAY, TODAY],
  [steps[2], '正常', EVEN_BREATH],
  [steps[3], '过高', CHILD_TODAY, TODAY],
  [ON, '过高', CHILD_NOW, TODAY],
];

const BREATH: Bands = {
  all: [
    [9, '过低', NO_BREATH, TODAY],
    [12, '偏低', '坐起来再数满一分钟；人发困、叫不醒，马上打 120'],
    [21, '正常', EVEN_BREATH],
    [25, '偏高', '坐下缓缓呼气，五分钟后再测；若伴胸闷请就医'],
    [30, '过高', '坐直歇五分钟再数满一分钟，仍在 25 次以上现在就去急诊；胸痛或嘴唇发紫，马上打 120', TODAY],
    [ON, '过高', GASPING, TODAY],
  ],
  others: [
    [['不到一岁'], breathOf([20, 25, 50, 60])],
    [['不到六岁'], breathOf([14, 18, 40, 50])],
    [['是孩子'], breathOf([10, 14, 30, 40])],
  ],
};

const SHOCK = '躺下，把脚垫高，马上打 120；先别吃降压药';
const GET_UP_SLOWLY = '起身放慢一些，适量饮水，若伴头晕请就医';

/** The upper and the lower value ask for the same, each from its own limit on. */
function pressureBands(steps: readonly (readonly [systolic: number, diastolic: number, ...Step])[]) {
  const of = (which: 0 | 1) => steps.map((step): VitalBand => [step[which], step[2], step[3], step[4]]);
  return [of(0), of(1)] as const;
}
type Step = [is: VitalBand[1], say: string, isPressing?: typeof TODAY];

const [SHOCKED, RATHER_LOW] = MEASURES.血压.low;
const ANYBODY = pressureBands([
  // A low lower value alone is no shock.
  [SHOCKED, 0, '过低', SHOCK, TODAY],
  [RATHER_LOW, 60, '偏低', GET_UP_SLOWLY],
  [130, 85, '正常', '少盐、规律作息，保持下去'],
  [140, 90, '偏高', '每周量一次，少盐、早睡'],
  [160, 100, '偏高', '早晚各量两次，连量七天；平均到了 135/85，就带着记录去看心内科'],
  [180, 110, '过高', '静坐五分钟再量一次，仍是这样这周就去看心内科；药别自己加'],
  [ON, ON, '过高', AT_ONCE, TODAY],
]);
/** A pressure that others can live with for years kills a mother within days, also in the weeks after birth. */
const MOTHER = pressureBands([
  [80, 0, '过低', SHOCK, TODAY],
  [90, 60, '偏低', GET_UP_SLOWLY],
  [130, 85, '正常', '在家也常量一量，记下来带去产检'],
  [140, 90, '偏高', '歇五分钟再量一次，明天接着量，到了 140/90 当天就打电话给产科'],
  [160, 110, '过高', '今天就打电话给产科，请医生看；头疼、眼花、上腹疼或喘，马上去急诊', TODAY],
  [ON, ON, '过高', '现在就去有产科的急诊，别等复测；头疼得厉害、眼花或抽搐，马上打 120', TODAY],
]);
/** The smaller a child, the lower what is usual. */
const childsPressure = (usual: readonly [number, number], high: readonly [number, number]) =>
  pressureBands([
    [70, 0, '过低', CHILD_NOW, TODAY],
    [80, 45, '偏低', GET_UP_SLOWLY],
    [...usual, '正常', '少盐、规律作息，保持下去'],
    [...high, '偏高', '过几天让孩子静坐后再量两次，仍是这样就去看儿科'],
    [ON, ON, '过高', CHILD_TODAY, TODAY],
  ]);
const SMALL_CHILD = childsPressure([108, 70], [130, 85]);
const CHILD = childsPressure([117, 77], [140, 90]);

const pressure = (which: 0 | 1): Bands => ({
  grave: { high: '现在就去急诊；头疼、眼花、胸口疼或手脚麻，马上打 120。别自己开车，也别多吃降压药' },
  all: ANYBODY[which],
  others: [
    [['不到六岁'], SMALL_CHILD[which]],
    [['是孩子'], CHILD[which]],
    [MOTHERS, MOTHER[which]],
  ],
});

const NEEDS_BLOOD = '现在就去急诊，可能要输血；喘、胸口疼或在流血，马上打 120';
const BLOOD_TODAY = '今天就去医院查血；头晕、心慌、黑便或在流血，马上去急诊';
const BLOOD_SOON = '这周去医院，查出为什么贫血；光靠吃补不回来';
const IRON = '查一次铁蛋白，看是不是缺铁';
const ENOUGH_BLOOD: readonly VitalBand[] = [
  [176, '正常', '饮食均衡，继续保持'],
  [200, '偏高', '下个月再查一次血常规；抽烟和住在高原也会高'],
  [ON, '过高', '今天就去看血液科；头疼、眼花、手脚麻或胸痛，马上打 120', TODAY],
];

const [FAR_TOO_LITTLE, TOO_LITTLE] = MEASURES.血红蛋白.low;
const TOO_LITTLE_BLOOD: readonly VitalBand[] = [
  [FAR_TOO_LITTLE, '过低', NEEDS_BLOOD, TODAY],
  [TOO_LITTLE, '过低', BLOOD_TODAY, TODAY],
  [110, '过低', BLOOD_SOON],
];

const HEMOGLOBIN: Bands = {
  all: [
    ...TOO_LITTLE_BLOOD,
    [115, '偏低', IRON],
    [130, '偏低', '男性要查一次铁蛋白，看是不是缺铁；女性算正常'],
    ...ENOUGH_BLOOD,
  ],
  others: [
    [
      ['怀孕'],
      [
        [70, '过低', NEEDS_BLOOD, TODAY],
        [80, '过低', '今天就打电话给产科，问怎么补铁、要不要住院；头晕、心慌或出血，马上去急诊', TODAY],
        [110, '偏低', '这周就问产检医生怎么补铁'],
        ...ENOUGH_BLOOD,
      ],
    ],
    [['男'], [...TOO_LITTLE_BLOOD, [130, '偏低', IRON], ...ENOUGH_BLOOD]],
    [['女'], [...TOO_LITTLE_BLOOD, [115, '偏低', IRON], ...ENOUGH_BLOOD]],
  ],
};

export const LOW_SUGAR_NOW = '马上喝半杯糖水或果汁，十五分钟后再测；人迷糊、咽不下就别喂，立刻打 120';
const [FAR_TOO_LOW_SUGAR, LOW_SUGAR_FROM] = MEASURES.血糖.low;
const LOW_SUGAR: readonly VitalBand[] = [
  [FAR_TOO_LOW_SUGAR, '过低', LOW_SUGAR_NOW, TODAY],
  [LOW_SUGAR_FROM, '偏低', LOW_SUGAR_NOW, TODAY],
];
const SUGAR_EMERGENCY =
  '现在就去急诊，路上小口喝白水，别运动，胰岛素别自己加量；恶心、喘或人发困，马上打 120';

const CHILDS_SUGAR = '今天就带孩子去医院查血糖和酮体；呕吐、喘或发困，马上打 120';
const MOTHERS_SUGAR = '今天就打电话给产科；恶心、喘或胎动变少，马上去急诊';

const [, FAR_TOO_MUCH_SUGAR] = MEASURES.血糖.high;
const BLOOD_SUGAR: Bands = {
  all: [
    ...LOW_SUGAR,
    [6.1, '正常', '三餐定时，饭后散步'],
    [7, '偏高', '换一天早上空腹再测一次，两次都高就去看医生'],
    [11.1, '过高', '明早空腹再测一次，仍到 7.0 这周就去内分泌科；饭后测的另算'],
    [FAR_TOO_MUCH_SUGAR, '过高', '明天就去内分泌科；口渴、尿多又变瘦，或者恶心、发困，今天就去急诊'],
    [ON, '过高', SUGAR_EMERGENCY, TODAY],
  ],
  others: [
    [
      ['是孩子'],
      [
        ...LOW_SUGAR,
        [5.6, '正常', '三餐定时，饭后散步'],
        [7, '偏高', '换一天早上空腹再测一次，两次都高就去看医生'],
        [ON, '过高', CHILDS_SUGAR, TODAY],
      ],
    ],
    [
      ['怀孕'],
      [
        ...LOW_SUGAR,
        [5.1, '正常', '三餐定时，饭后散步'],
        [7, '偏高', '这两天就问产检医生，要不要查糖耐量；饭后测的另算'],
        [11.1, '过高', MOTHERS_SUGAR, TODAY],
        [ON, '过高', SUGAR_EMERGENCY, TODAY],
      ],
    ],
  ],
};

const LIGHT_FOOD = '保持清淡饮食与规律运动';
const LESS_FAT = '少油腻与甜食，三个月后空腹复查';
const ASK_CARDIOLOGIST = '带着报告去看心内科，问要不要用药';
const EXPECTING_FAT = '下次产检带上报告；怀孕时血脂会升，产后三个月再查一次';
const FAT_BELLY = '今天就去医院，先别喝酒、别吃油；肚子疼得厉害，马上打 120';

const DIABETES_CLINIC = '这周就去内分泌科，查糖化血红蛋白；口渴、尿多又变瘦，或者恶心、发困，今天就去急诊';

/** Two hours after a meal, and where nobody said when. */
const AFTER_MEAL: Bands = {
  all: [
    ...LOW_SUGAR,
    [7.8, '正常', '三餐定时，饭后散步'],
    [11.1, '偏高', '饭后走 15 分钟，明早空腹再测一次'],
    [FAR_TOO_MUCH_SUGAR, '过高', DIABETES_CLINIC],
    [ON, '过高', SUGAR_EMERGENCY, TODAY],
  ],
  others: [
    [
      ['是孩子'],
      [
        ...LOW_SUGAR,
        [7.8, '正常', '三餐定时，饭后散步'],
        [11.1, '偏高', '换一天早上空腹再测一次，两次都高就去看医生'],
        [ON, '过高', CHILDS_SUGAR, TODAY],
      ],
    ],
    [
      ['怀孕'],
      [
        ...LOW_SUGAR,
        [6.7, '正常', '三餐定时，饭后散步'],
        [8.5, '偏高', '下次产检带上记录：孕期饭后两小时最好低于 6.7'],
        [11.1, '过高', '这两天就问产检医生，要不要查糖耐量'],
        [FAR_TOO_MUCH_SUGAR, '过高', MOTHERS_SUGAR, TODAY],
        [ON, '过高', SUGAR_EMERGENCY, TODAY],
      ],
    ],
  ],
};
const ANY_TIME: Bands = {
  all: [
    ...LOW_SUGAR,
    [6.1, '正常', '三餐定时，饭后散步'],
    [7.8, '偏高', '换一天早上空腹再测一次；饭后测的算正常'],
    [11.1, '偏高', '明早空腹再测一次，到了 7.0 就去看医生'],
    [FAR_TOO_MUCH_SUGAR, '过高', DIABETES_CLINIC],
    [ON, '过高', SUGAR_EMERGENCY, TODAY],
  ],
  others: [
    [
      ['是孩子'],
      [
        ...LOW_SUGAR,
        [7.8, '正常', '三餐定时，饭后散步'],
        [11.1, '偏高', '换一天早上空腹再测一次，两次都高就去看医生'],
        [ON, '过高', CHILDS_SUGAR, TODAY],
      ],
    ],
    [
      ['怀孕'],
      [
        ...LOW_SUGAR,
        [5.1, '正常', '三餐定时，饭后散步'],
        [6.7, '偏高', '空腹测的，这两天就问产检医生；饭后测的算正常'],
        [11.1, '过高', '这两天就问产检医生，要不要查糖耐量'],
        [FAR_TOO_MUCH_SUGAR, '过高', MOTHERS_SUGAR, TODAY],
        [ON, '过高', SUGAR_EMERGENCY, TODAY],
      ],
    ],
  ],
};

const HEART_STUMBLES = '心脏会乱跳，现在就去急诊；心慌、没力气，马上打 120';
const [, TOO_MUCH_FAT] = MEASURES.甘油三酯.high;
const [LITTLE_POTASSIUM] = MEASURES.血钾.low;
const [MUCH_POTASSIUM] = MEASURES.血钾.high;

/** By the names under which they are read. */
export const BANDS = {
  heartRate: HEART_RATE,
  bloodOxygen: BLOOD_OXYGEN,
  hrv: {
    all: [
      [10, '过低', '今晚早些休息，少饮浓茶与酒'],
      [20, '偏低', '今晚早些休息，少饮浓茶与酒'],
      [121, '正常', '保持当下的节奏，动静相宜'],
      [201, '偏高', '读数偏高时请静坐后再测一次'],
      [ON, '过高', '读数偏高时请静坐后再测一次'],
    ],
  },
  stress: {
    all: [
      [61, '正常', '心神安定，继续保持'],
      [81, '偏高', '闭目静坐十分钟，把呼气放长'],
      [ON, '过高', '闭目静坐十分钟，把呼气放长'],
    ],
  },
  temperature: TEMPERATURE,
  sleep: {
    all: [
      [5, '过低', '睡前一小时放下手机，困了就上床'],
      [6.5, '偏低', '睡前一小时放下手机，困了就上床'],
      [9.6, '正常', '子时之前入睡，养足肝胆'],
      [11.1, '偏高', '晨起到户外走走，让身体醒过来'],
      [ON, '过高', '晨起到户外走走，让身体醒过来'],
    ],
  },
  respRate: BREATH,
  systolic: pressure(0),
  diastolic: pressure(1),
  hemoglobin: HEMOGLOBIN,
  bloodSugar: BLOOD_SUGAR,
  sugarAfterMeal: AFTER_MEAL,
  sugarAnyTime: ANY_TIME,
  tc: {
    all: [
      [2.8, '偏低', '下次看医生时带上报告，查一查甲状腺和肝'],
      [5.2, '正常', LIGHT_FOOD],
      [6.2, '偏高', LESS_FAT],
      [ON, '过高', ASK_CARDIOLOGIST],
    ],
    others: [
      [
        ['怀孕'],
        [
          [5.2, '正常', LIGHT_FOOD],
          [ON, '偏高', EXPECTING_FAT],
        ],
      ],
    ],
  },
  tg: {
    all: [
      [1.7, '正常', LIGHT_FOOD],
      [2.3, '偏高', LESS_FAT],
      [5.6, '过高', '先停酒、少油，四周后空腹复查，再带着报告看医生'],
      [TOO_MUCH_FAT, '过高', '这周就去看医生，先停酒、少油；肚子疼得厉害，马上去急诊'],
      [ON, '过高', FAT_BELLY, TODAY],
    ],
  },
  hdl: {
    all: [
      [0.8, '过低', '别抽烟、少油炸，三个月后空腹复查'],
      [1, '偏低', '别抽烟、少油炸，三个月后空腹复查'],
      [ON, '正常', LIGHT_FOOD],
    ],
  },
  ldl: {
    all: [
      [3.4, '正常', LIGHT_FOOD],
      [4.1, '偏高', LESS_FAT],
      [4.9, '过高', ASK_CARDIOLOGIST],
      [ON, '过高', '这周就去看心内科；父母、兄弟姐妹和孩子也查一次血脂'],
    ],
    others: [
      [
        ['怀孕'],
        [
          [3.4, '正常', LIGHT_FOOD],
          [ON, '偏高', EXPECTING_FAT],
        ],
      ],
      [
        ['心脏病', '中风'],
        [
          [1.8, '正常', LIGHT_FOOD],
          [ON, '偏高', '带着报告去看心内科：血管堵过的人要降到 1.8 以下'],
        ],
      ],
      [
        ['血糖高'],
        [
          [1.8, '正常', LIGHT_FOOD],
          [ON, '偏高', '带着报告去看医生：有糖尿病、满四十岁的人要降到 1.8 以下'],
        ],
      ],
    ],
  },
  longSugar: {
    all: [
      [5.7, '正常', '三餐定时，饭后散步'],
      [6.5, '偏高', '糖前期，少甜的、多走动，三个月后再查'],
      [ON, '过高', '达到糖尿病的标准，去内分泌科'],
    ],
  },
  uricAcid: {
    all: [
      [420, '正常', '多喝水，少喝啤酒'],
      [540, '偏高', '多喝水，啤酒和内脏先停'],
      [ON, '过高', '去风湿科谈谈要不要用药'],
    ],
  },
  potassium: {
    all: [
      [LITTLE_POTASSIUM, '过低', HEART_STUMBLES, TODAY],
      [3.5, '偏低', '两三天内复查，吃利尿药的人今天就问医生'],
      [5.4, '正常', LIGHT_FOOD],
      [MUCH_POTASSIUM, '偏高', '香蕉、橙汁和低钠盐先停，明天就复查'],
      [ON, '过高', '心脏会乱跳，现在就去急诊；心慌、没力气，马上打 120。香蕉、橙汁和低钠盐都别碰', TODAY],
    ],
  },
  platelets: {
    all: [
      [
        MEASURES.血小板.low[0],
        '过低',
        '会自己出血，今天就去急诊；头疼、黑便或血止不住，马上打 120。布洛芬和阿司匹林都别吃',
        TODAY,
      ],
      [50, '过低', '容易出血，明天就去血液科，止疼药先停'],
      [100, '偏低', '一两周内复查，看看血液科'],
      [301, '正常', LIGHT_FOOD],
      [ON, '偏高', '一个月后复查'],
    ],
  },
} as const satisfies Record<string, Bands>;

/** What a grown-up measures at home within a week has a limit of its own, below that of a single reading. */
const HIGH_FOR_WEEK = [135, 85];
/** Fewer days tell nothing of it. */
const LEAST_DAYS = 4;
/** From here on a single reading asks for more. */
const HIGH_BY_ITSELF = [160, 100];
type Pressure = { value: number; value2?: number };
const reaches = ({ value, value2 = 0 }: Pressure, [systolic, diastolic]: readonly number[]) =>
  Math.round(value) >= systolic || Math.round(value2) >= diastolic;

/** What the mean of the days of a week asks for; undefined where the reading itself says what to do. */
export function heedOfWeek(
  reading: Pressure,
  { mean, days, traits }: { mean: Pressure; days: number; traits: readonly string[] },
): string | undefined {
  const isGrownUp = bandsFor(BANDS.systolic, traits) === BANDS.systolic.all;
  const isByItself = [reading, mean].some((one) => reaches(one, HIGH_BY_ITSELF));
  return isGrownUp && !isByItself && days >= LEAST_DAYS && reaches(mean, HIGH_FOR_WEEK)
    ? '一周平均到了 135/85，就带着记录去看心内科；药别自己加减'
    : undefined;
}
