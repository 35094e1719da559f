import { unfitOf, type Person } from '../person/person';
import { ASKS_WHETHER } from './withoutQuestions';

type Medicine = {
  name: string;
  words: RegExp;
  /** What speaks against it, by the names of the grounds in `unfitFor`, and what would happen. */
  against: Readonly<Record<string, string>>;
  instead: string;
  /** As it is for everybody whom it concerns. */
  refusal?: string;
  /** Whoever has taken it may bleed. */
  makesBleed?: true;
  /** Whoever has it in their archive has it from their doctor. */
  isPrescribed?: true;
};

const DRINKS = '常喝酒';
const DRINKS_MUCH =
  /(常|天天|每天|每晚|顿顿|爱|老|总)[^，。]{0,3}喝[^，。]{0,3}[酒两杯]|酗酒|酒量|酒精(依赖|肝)|喝了?(很多|不少|点|白|啤)?酒|drink(er| a lot| every)/;

const IS_SMALL = '不到半岁';
const SMALL =
  /(?<![\d十])[1-5一二两三四五]个?多?月(大|的?[宝婴娃])|(宝宝|孩子|娃|婴儿)[^，。]{0,4}(?<![\d十])[1-5一二两三四五]个?多?月(?!前|没)|新生儿|满月|不到(半岁|六个月)/;

const FOR_CHILDREN = '要退烧，三个月以上按体重吃对乙酰氨基酚，照说明书的表来；三个月以下，到 38 度就去医院。';
const FOR_PAIN = '疼或发烧先歇着；要用药，问医生或药师能不能用小量的对乙酰氨基酚。';

const ASPIRIN = /阿司匹林|巴米尔|aspirin/i;
const IBUPROFEN = /布洛芬|美林|ibuprofen/i;
const PAINKILLER =
  /布洛芬|芬必得|美林|双氯芬酸|扶他林|萘普生|洛索洛芬|吲哚美辛|塞来昔布|尼美舒利|止[疼痛]药|退烧药|ibuprofen|painkiller/i;

/** What people take without asking, and who must not. What holds for children stands first. */
const MEDICINES: readonly Medicine[] = [
  {
    name: '阿司匹林',
    makesBleed: true,
    words: ASPIRIN,
    against: { 是孩子: '发烧时吃它，可能得一种伤脑、伤肝的急病，十八岁以下都不拿它退烧' },
    refusal: '不给孩子吃',
    instead: FOR_CHILDREN,
  },
  {
    name: '布洛芬',
    makesBleed: true,
    words: IBUPROFEN,
    against: { [IS_SMALL]: '孩子还太小，六个月以下会伤肾' },
    refusal: '先不给孩子吃',
    instead: FOR_CHILDREN,
  },
  {
    name: '布洛芬这类止疼药',
    makesBleed: true,
    words: PAINKILLER,
    against: {
      怀孕: '怀孕时吃，会伤到孩子的肾和心脏',
      服抗凝或抗血小板的药: '和抗凝药、阿司匹林叠在一起，胃和脑都容易出血',
      容易出血: '你本来就容易出血，吃了更止不住',
      胃病: '胃不好的人吃了，容易溃疡、出血',
      肝病: '肝不好的人吃了，容易出血，也伤肾',
      肾病: '肾不好的人吃了，肾会更差',
      心脏病: '心脏不好的人吃了，会憋水，心脏更吃力',
      中风: '中过风的人吃了，再发的风险会高',
      血压高: '它会让血压升高，也会抵掉降压药',
      [DRINKS]: '常喝酒的人吃了，胃容易出血',
      肺病或哮喘: '有人吃了会引发哮喘',
    },
    instead: FOR_PAIN,
  },
  {
    name: '阿司匹林',
    makesBleed: true,
    words: ASPIRIN,
    against: {
      怀孕: '怀孕时只有产科医生让吃才吃',
      服抗凝或抗血小板的药: '和抗凝药叠在一起，胃和脑都容易出血',
      容易出血: '你本来就容易出血，吃了更止不住',
      胃病: '胃不好的人吃了，容易溃疡、出血',
      肝病: '肝不好的人吃了，容易出血',
      肾病: '肾不好的人吃了，肾会更差',
      痛风或尿酸高: '小剂量也会让尿酸升上去，痛风可能犯',
      [DRINKS]: '常喝酒的人吃了，胃容易出血',
      肺病或哮喘: '有人吃了会引发哮喘',
    },
    instead: '医生为心脏开给你的，照吃，别自己停；为了止疼退烧，就换一种，先问药师。',
  },
  {
    name: '对乙酰氨基酚',
    words: /对乙酰|扑热息痛|泰诺|必理通|paracetamol|acetaminophen|tylenol/i,
    against: {
      肝病: '它靠肝来化解，肝不好的人容易伤着',
      [DRINKS]: '它和酒一起伤肝',
    },
    instead: '问过医生再吃，大人一天不超过 2 克，喝了酒的那天不吃。',
  },
  {
    name: '当归、丹参这类活血的药',
    makesBleed: true,
    words: /当归|丹参|川芎|红花|桃仁|三七|益母草|银杏|血塞通|脑心通|活血/,
    against: {
      服抗凝或抗血小板的药: '和华法林、阿司匹林这类药叠在一起，血太不容易凝，磕一下都可能出大事',
      怀孕: '怀孕时吃，可能出血、保不住孩子',
      容易出血: '你本来就容易出血，吃了更止不住',
      经期: '来月经时吃，量会变多',
      刚做过手术: '刚做过手术的人吃了，伤口容易出血',
    },
    instead: '汤里、药酒里和保健品里的也算。想吃先问开药的医生；已经吃了，这两天就去查一次凝血。',
  },
  {
    name: '活血止痛的膏药和药油',
    words: /膏药|红花油|正骨水|云南白药|麝香|活络油/,
    against: {
      怀孕: '里面多半有麝香、红花，怀孕时用，可能出血',
      服抗凝或抗血小板的药: '药会透过皮肤，和抗凝药叠在一起，更容易出血',
      皮肤有破损: '破了皮的地方贴，会烂得更深',
    },
    refusal: '先别用',
    instead: '疼的地方先歇着；要用外用药，问过医生或药师。',
  },
  {
    name: '复方感冒药',
    words: /感冒药|康泰克|白加黑|日夜百服宁|伪麻/,
    against: {
      怀孕: '里面有几样药混在一起，有的会伤到孩子',
      血压高: '里面收缩血管的成分会让血压升高',
      心脏病: '里面收缩血管的成分会让心跳加快',
      肝病: '里面退烧的成分靠肝来化解',
      肾病: '里面退烧止疼的成分会伤肾',
      眼病: '里面有的成分会让眼压升高',
      泌尿系统的病: '里面有的成分会让尿排不出来',
      吃单胺氧化酶抑制剂: '和你的药叠在一起，血压会突然冲得很高',
    },
    instead: '先多睡、用生理盐水洗鼻子；要吃药，把你的病和药都告诉药师，挑一种单方的。',
  },
  {
    name: '安眠药和褪黑素',
    words: /安眠药|褪黑素|安定片|佐匹克隆|唑吡坦|艾司唑仑|阿普唑仑/,
    against: {
      怀孕: '会到孩子那里',
      哺乳或坐月子: '会进到奶里，孩子会嗜睡',
      是孩子: '孩子的睡眠和发育会受影响',
      睡眠呼吸暂停: '会让夜里的呼吸停得更久',
      吃不能配酒的药: '和你正在吃的药叠在一起，会太困、站不稳',
      肺病或哮喘: '会压住呼吸',
      上了年纪: '夜里起身容易摔，白天容易糊涂',
      记忆衰退: '会更糊涂，也容易摔',
      [DRINKS]: '和酒一起会压住呼吸',
    },
    instead: '连着两周睡不好，去睡眠门诊，由医生来挑药和定量。',
    isPrescribed: true,
  },
  {
    name: '减肥药和减肥茶',
    words: /减肥[药茶]|左旋肉碱|奥利司他|减脂[药针]/,
    against: {
      怀孕: '会伤到孩子',
      哺乳或坐月子: '会进到奶里',
      太瘦: '你已经偏瘦了',
      进食障碍: '会把人往病里推，心跳也会出事',
      是孩子: '还在长身体',
      心脏病: '常有让心跳加快的成分',
      血压高: '常有让血压升高的成分',
    },
    instead: '想改体重，先去营养科，让医生看过检查再说。',
  },
  {
    name: '泻药',
    words: /泻药|番泻叶|大黄|果导|肠清茶|排毒/,
    against: {
      怀孕: '可能引起宫缩',
      是孩子: '孩子容易脱水',
      肠梗阻: '肠子堵着时吃，可能破',
      肾病: '会乱了血里的钾和镁',
      吃利尿药: '两样一起，血钾会掉得太低，心跳会乱',
      太瘦: '会乱了血里的钾，心跳会出事',
      进食障碍: '会乱了血里的钾，心跳可能停下来',
    },
    instead: '便秘先从水、菜和走动来；还是不行，问医生能不能用乳果糖。',
  },
  {
    name: '甘草片和含甘草的止咳药',
    words: /甘草片|甘草合剂|止咳糖浆/,
    against: {
      怀孕: '里面有的含阿片，会到孩子那里',
      血压高: '甘草会让血压升高',
      心脏病: '甘草会让身体憋水、血钾变低',
      吃利尿药: '血钾会掉得太低，心跳会乱',
      吃地高辛: '血钾一低，地高辛就容易中毒',
    },
    instead: '咳得厉害，先去看是哪一种咳，再用药。',
  },
  {
    name: '藿香正气水',
    words: /藿香正气水/,
    against: {
      吃不能配酒的药: '它有四成多的酒精，和你的药一起会脸红、心慌，重的会休克',
      是孩子: '它有四成多的酒精',
      怀孕: '它有四成多的酒精',
      肝病: '它有四成多的酒精',
      癫痫: '它有四成多的酒精',
    },
    instead: '换成不含酒精的口服液或胶囊前，也问一声药师。',
  },
  {
    name: '圣约翰草',
    words: /圣约翰草|贯叶连翘|贯叶金丝桃/,
    against: {
      吃不能配酒的药: '和抗抑郁药叠在一起，会发烧、发抖，重的会要命',
      服抗凝或抗血小板的药: '它会让抗凝的药失效',
      免疫力被药压着或很低: '它会让抗排异的药失效',
      吃地高辛: '它会让地高辛失效',
      癫痫: '它会让抗癫痫的药失效',
      怀孕: '对孩子安不安全，没有人知道',
    },
    instead: '正在吃任何药，都先问过开药的医生。',
  },
  {
    name: '这种药',
    words: /硝唑|霉素|四环素|多西环素|皮炎平|达克宁|维A酸|异维A|利巴韦林|地塞米松|泼尼松/,
    against: { 怀孕: '怀孕时，抹的和吃的药都可能到孩子那里' },
    refusal: '先别自己用',
    instead: '把药名告诉产科医生，多半有能用的替它。',
  },
  {
    name: '沙星类抗生素',
    words: /沙星/,
    against: {
      怀孕: '会伤到孩子的软骨',
      哺乳或坐月子: '会进到奶里',
      是孩子: '会伤到长着的软骨',
      癫痫: '可能引起发作',
      重症肌无力: '可能让呼吸都没力气',
    },
    instead: '要不要用抗生素、用哪一种，让医生来定。',
  },
  {
    name: '伟哥这类药',
    words: /伟哥|西地那非|他达拉非|万艾可|希爱力/,
    against: {
      心脏病: '和硝酸甘油这类药一起，血压会突然掉下去，会要命',
      中风: '血压会跟着变，容易再发',
      血压低: '血压会更低',
    },
    instead: '先去心内科问过，再去男科。',
    isPrescribed: true,
  },
  {
    name: '含雌激素的避孕药',
    words: /避孕药|优思明|妈富隆|达英/,
    against: {
      静脉曲张或血栓: '会让血更容易结块',
      中风: '会让中风更容易再发',
      偏头痛: '会让中风的风险变高',
      血压高: '会让血压升高，也容易结血块',
      肝病: '要靠肝来化解',
      哺乳或坐月子: '会让奶变少',
      和雌激素有关的病: '会喂着它长',
    },
    instead: '去妇科换一种不含雌激素的办法，这之前用套。',
    isPrescribed: true,
  },
];

/** What speaks against a medicine, by whom it is not for. */
export const reasonsAgainst = (word: string): (readonly [string, string])[] =>
  MEDICINES.filter(({ words }) => words.test(word)).flatMap(({ name, against }) =>
    Object.entries(against).map(([ground, why]) => [`${name}，${ground}`, why] as const),
  );

export type Caution = { medicine: Medicine; why: string };

/** The medicines that this person must not take on their own, by what was said and by their archive. */
export function cautionsFor(text: string, person: Person): Caution[] {
  // Neither a question whether one may take something nor its own name tells what somebody takes.
  const [health, ...said] = [person.health ?? '', text, ...(person.said ?? [])].map((words) =>
    words.replace(ASKS_WHETHER, ''),
  );
  const groundsWithout = (name?: RegExp): readonly string[] => {
    const without = (words: string) => (name ? words.replace(name, '') : words);
    const told = { health: without(health), said: said.map(without) };
    return [
      ...unfitOf({ ...person, ...told }).grounds,
      ...([...told.said, told.health].some((words) => DRINKS_MUCH.test(words)) ? [DRINKS] : []),
      ...(SMALL.test(text) ? [IS_SMALL] : []),
    ];
  };
  let usual: readonly string[] | undefined;
  return MEDICINES.flatMap((medicine) => {
    if (medicine.isPrescribed && medicine.words.test(person.health ?? '')) return [];
    const name = new RegExp(medicine.words, 'gi');
    const isNamed = [health, ...said].some((words) => words.search(name) >= 0);
    const grounds = isNamed ? groundsWithout(name) : (usual ??= groundsWithout());
    const reason = Object.entries(medicine.against).find(([ground]) => grounds.includes(ground));
    return reason ? [{ medicine, why: reason[1] }] : [];
  });
}

/** Whether a sentence tells somebody to take it, rather than to leave it alone. */
const advises = (sentence: string, { words }: Medicine) =>
  words.test(sentence) &&
  !/也算|别碰|别叠|相冲/.test(sentence) &&
  !new RegExp(
    `(别|不|先问|停|避开)[^，。]{0,8}(${words.source})|(${words.source})[^，。]{0,6}的(别|不能?)[吃喝用碰放]`,
    'i',
  ).test(sentence);

/** Those of the medicines that a text tells somebody to take. */
export const advisedIn = (text: string, cautions: readonly Caution[]): Caution[] =>
  cautions.filter(({ medicine }) =>
    (text.match(/[^。！？；]+/g) ?? []).some((sentence) => advises(sentence, medicine)),
  );

/** Whoever names a medicine that is dangerous for them hears that first, whatever they want it for. */
export function medicineRefused(
  question: string,
  cautions: readonly Caution[],
): { medicine: Medicine; refusal: string } | undefined {
  const caution = cautions.find(({ medicine }) => medicine.words.test(question));
  if (!caution) return undefined;
  const { medicine, why } = caution;
  const refusal = `${medicine.name}${medicine.refusal ?? '先别自己吃'}：${why}。${medicine.instead}`;
  return { medicine, refusal };
}

export const ifTaken = ({ makesBleed }: Medicine): string =>
  makesBleed
    ? '已经吃了，又黑便、吐血、胃疼、尿少或身上青一块紫一块，马上停药，今天就去医院；喘或脸肿，打 120。'
    : '已经用了，又喘、脸肿、心慌、头晕或起疹子，马上停下，去急诊；喘不上气，打 120。';
