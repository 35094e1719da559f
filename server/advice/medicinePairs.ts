const EIGHTEEN =
  '别一起用，它们在中药的「十八反」里，叠在一起毒性会变大。方子里真有这两味，先别煎，打电话问开方的医生。';
const NINETEEN =
  '别一起用，它们在中药的「十九畏」里，一味会毁掉另一味，或让它更毒。方子里真有这两味，先问开方的医生。';

/** What stands in the boxes at home and in the drawers of herbs, by what it does to another medicine. */
const KINDS = {
  nitrate: /硝酸甘油|硝酸异山梨酯|单硝酸|消心痛|欣康|硝酸酯/,
  erection: /伟哥|西地那非|他达拉非|伐地那非|万艾可|希爱力|金戈|犀利士/,
  mood: /舍曲林|氟西汀|百忧解|帕罗西汀|赛乐特|西酞普兰|来士普|氟伏沙明|文拉法辛|度洛西汀|米那普仑|伏硫西汀|阿米替林|氯米帕明|抗抑郁药|左洛复/,
  serotonin:
    /曲马多|右美沙芬|哌替啶|杜冷丁|利奈唑胺|圣约翰草|贯叶连翘|司来吉兰|吗氯贝胺|亚甲蓝|舒马曲坦|曲普坦/,
  thinner: /华法林|利伐沙班|达比加群|阿哌沙班|艾多沙班|抗凝药|肝素/,
  platelets: /阿司匹林|氯吡格雷|波立维|替格瑞洛|西洛他唑/,
  painkiller:
    /布洛芬|芬必得|美林|双氯芬酸|扶他林|萘普生|洛索洛芬|乐松|吲哚美辛|塞来昔布|西乐葆|依托考昔|美洛昔康|尼美舒利|酮洛芬/,
  paracetamol: /对乙酰氨基酚|扑热息痛|泰诺|必理通|散利痛|氨酚|百服宁/,
  reliever: /止[疼痛][药片]|退烧药/,
  coldMedicine: /感冒药|感冒灵|感康|快克|白加黑|新康泰克|日夜百服宁|感冒胶囊|感冒冲剂|感冒颗粒/,
  pressure:
    /降压药|地平|沙坦|普利|络活喜|拜新同|波依定|代文|美托洛尔|倍他乐克|比索洛尔|阿替洛尔|普萘洛尔|特拉唑嗪/,
  pressureByKidney: /沙坦|普利|代文|螺内酯|安体舒通/,
  potassium: /补点?钾|氯化钾|钾片|低钠盐|螺内酯|安体舒通/,
  statin: /他汀|立普妥|可定|舒降之|降脂药/,
  mycin: /克拉霉素|红霉素|酮康唑|伊曲康唑|氟康唑|伏立康唑/,
  sugar: /二甲双胍|格列|胰岛素|降糖药|达格列净|恩格列净|阿卡波糖|拜糖苹|司美格鲁肽|利拉鲁肽/,
  sleep: /安眠药|安定|西泮|唑仑|佐匹克隆|唑吡坦|思诺思|褪黑素/,
  opioid: /吗啡|羟考酮|可待因|曲马多|芬太尼|氨酚羟考酮|泰勒宁/,
  notWithAlcohol: /头孢|甲硝唑|替硝唑|奥硝唑|呋喃唑酮|双硫仑/,
  alcohol: /酒|藿香正气水/,
  grapefruit: /柚/,
  thyroid: /优甲乐|左甲状腺素|雷替斯/,
  minerals: /钙片|碳酸钙|补钙|铁剂|补铁|铁片|硫酸亚铁|豆浆|牛奶|胃药|氢氧化铝|铝碳酸镁|达喜/,
  bindsMinerals: /沙星|四环素|多西环素|米诺环素/,
  lithium: /碳酸锂|锂盐/,
  waterTablet: /利尿药|呋塞米|速尿|氢氯噻嗪|吲达帕胺/,
  methotrexate: /甲氨蝶呤/,
  sulfa: /复方新诺明|磺胺/,
  digoxin: /地高辛/,
  rhythm: /胺碘酮|可达龙|维拉帕米|异搏定/,
  pill: /避孕药|优思明|优思悦|妈富隆|达英/,
  weakensPill: /利福平|卡马西平|苯妥英|圣约翰草|贯叶连翘|奥卡西平|托吡酯/,
  clopidogrel: /氯吡格雷|波立维/,
  omeprazole: /奥美拉唑|埃索美拉唑|耐信|洛赛克/,
  herbsForBlood: /当归|丹参|三七|银杏|红花|川芎|活血/,
  colchicine: /秋水仙碱/,
  uricAcid: /别嘌醇/,
  azathioprine: /硫唑嘌呤|巯嘌呤/,
  herbal: /中药|中成药|汤药/,
  western: /西药/,
  aconite: /川乌|草乌|附子|乌头/,
  againstAconite: /半夏|瓜蒌|天花粉|贝母|白蔹|白及/,
  liquorice: /甘草/,
  againstLiquorice: /甘遂|大戟|海藻|芫花/,
  hellebore: /藜芦/,
  againstHellebore: /人参|西洋参|党参|沙参|丹参|玄参|苦参|细辛|白芍|赤芍|芍药/,
  sulphur: /硫黄|硫磺/,
  mirabilite: /朴硝|芒硝|玄明粉/,
  mercury: /水银/,
  arsenic: /砒霜/,
  stellera: /狼毒/,
  litharge: /密陀僧/,
  croton: /巴豆/,
  morningGlory: /牵牛|黑丑|白丑/,
  clove: /丁香/,
  turmeric: /郁金(?!香)/,
  burReed: /三棱(?!针)/,
  rhinoceros: /犀角/,
  ginseng: /人参|红参|高丽参/,
  trogopterus: /五灵脂/,
  cinnamon: /肉桂|官桂|桂枝/,
  halloysite: /石脂/,
} as const;

type Kind = keyof typeof KINDS;

/** What two do to each other, the gravest first. */
const BAD_PAIRS: readonly (readonly [Kind, Kind, string])[] = [
  [
    'nitrate',
    'erection',
    '不能一起用，会要命：两样都把血管放松，血压会一下子掉下去。用过伟哥这类药，一两天内不能碰硝酸甘油；胸口疼就打 120，告诉他们吃过什么、几点吃的。',
  ],
  [
    'mood',
    'serotonin',
    '不要一起吃。抗抑郁的药和它叠在一起，会发烧、发抖、心慌、神志不清，重的会要命。疼或咳，请开药的医生另选一种；抗抑郁的药别自己停。',
  ],
  [
    'thinner',
    'painkiller',
    '不要一起吃。抗凝药加上这类止疼药，胃和脑都容易大出血。要止疼，问医生能不能用小量的对乙酰氨基酚。',
  ],
  [
    'thinner',
    'platelets',
    '别自己放在一起吃，很容易出血。只有心内科医生让两样都吃的时候才行，那也要照他说的量和天数。',
  ],
  [
    'thinner',
    'notWithAlcohol',
    '别自己一起吃：甲硝唑和有的头孢会让华法林过了头，容易出血。已经吃了，今天打电话给开药的医生，几天内抽一次 INR。',
  ],
  [
    'thinner',
    'herbsForBlood',
    '不要一起吃。活血的药会让抗凝药过了头，磕一下都可能出大事。已经吃了，这两天去查一次凝血。',
  ],
  [
    'platelets',
    'platelets',
    '一起吃不吃，只听心脏医生的：他让吃两样，就一天也别自己停，支架会堵；他没说，就别自己加。',
  ],
  [
    'platelets',
    'painkiller',
    '别自己一起吃：胃容易出血，布洛芬还会抵掉阿司匹林护心脏的作用。要止疼，先问药师。',
  ],
  ['methotrexate', 'painkiller', '不要自己一起吃，甲氨蝶呤会排不出去，伤骨髓和肾。先打电话问开药的医生。'],
  ['methotrexate', 'sulfa', '不能一起吃，会伤骨髓，重的会要命。告诉医生你在用甲氨蝶呤，请他换一种抗生素。'],
  ['azathioprine', 'uricAcid', '不要一起吃，会伤骨髓。两样都要用的话，量由医生来改，还要常查血常规。'],
  [
    'notWithAlcohol',
    'alcohol',
    '不能一起。停药后七天内一口酒也别碰，藿香正气水里也有酒精。轻的脸红心慌，重的会休克。',
  ],
  [
    'opioid',
    'sleep',
    '不要一起吃，两样都会压住呼吸，睡着了可能就停下来。两位医生各开了一样，就让他们知道彼此。',
  ],
  ['sleep', 'alcohol', '不能一起。酒和安眠的药都会压住呼吸，可能睡过去就醒不来。喝了酒的那晚，一片也别吃。'],
  ['opioid', 'alcohol', '不能一起，会压住呼吸，可能睡过去就醒不来。吃药的日子一口酒也别碰。'],
  ['lithium', 'painkiller', '不要一起吃，血里的锂会升到中毒。手抖、拉肚子、走路不稳，当天去医院查血锂。'],
  ['lithium', 'waterTablet', '不要自己一起吃，血里的锂会升到中毒。先问开药的医生，要勤查血锂。'],
  ['digoxin', 'rhythm', '别自己放在一起，地高辛会积到中毒。医生让两样都吃的话，量要减，还要查血药浓度。'],
  ['digoxin', 'mycin', '不要一起吃，地高辛会积到中毒。请医生换一种抗生素。'],
  ['colchicine', 'mycin', '不要一起吃，秋水仙碱会积到中毒。请医生换一种抗生素。'],
  ['statin', 'mycin', '不要一起吃，他汀会积起来，伤肌肉和肾。用抗生素的那几天他汀停不停，问开药的医生。'],
  [
    'pressureByKidney',
    'potassium',
    '别自己一起用，血钾会升得太高，心跳会出事。要补钾或换低钠盐，先抽血查过再说。',
  ],
  [
    'statin',
    'grapefruit',
    '先别一起。柚子和西柚会让有些他汀在身体里积起来，伤肌肉。换成苹果、橙子，就没有这个担心。',
  ],
  [
    'pressure',
    'grapefruit',
    '先别一起。柚子和西柚会让有些降压药积起来，血压掉得太低。隔几个小时也没用，换成苹果、橙子最省心。',
  ],
  [
    'painkiller',
    'paracetamol',
    '先用一种就够，别同时吃。吃了一种，过四到六小时还烧、还疼，再换另一种；两样各自一天的量都别超。孩子别自己换着吃，先问儿科医生。',
  ],
  ['paracetamol', 'coldMedicine', '不要一起吃。感冒药里多半已经有对乙酰氨基酚，叠在一起会伤肝。两样选一样。'],
  [
    'coldMedicine',
    'reliever',
    '先别一起吃。感冒药里多半已经有退烧止疼的成分：看盒子上有没有“氨酚”或“布洛芬”，有就不再加。两样选一样。',
  ],
  [
    'coldMedicine',
    'painkiller',
    '先别一起吃。感冒药里多半已经有退烧止疼的成分，叠着吃伤胃也伤肝。两样选一样。',
  ],
  [
    'coldMedicine',
    'mood',
    '先别自己一起吃。有的感冒药和抗抑郁的药相冲，会心慌、发抖。把两样的盒子给药师看，挑一种单方的。',
  ],
  [
    'sugar',
    'alcohol',
    '别一起。酒会让血糖突然掉下去，空腹喝更险。实在推不掉，先吃饭，只喝一小杯，睡前测一次血糖。',
  ],
  [
    'clopidogrel',
    'omeprazole',
    '先别自己一起吃，奥美拉唑会让氯吡格雷不灵。要护胃，请医生换一种，比如泮托拉唑。',
  ],
  ['pill', 'weakensPill', '一起吃，避孕药会失灵。这段时间加上套，再去妇科换一种办法。'],
  ['thyroid', 'minerals', '别同时吃，药会吸收不进去。优甲乐早上空腹用白水送，钙、铁、牛奶和豆浆隔开四小时。'],
  ['bindsMinerals', 'minerals', '别同时吃，药会吸收不进去。先吃药，过两三个小时再喝奶、吃钙片和铁剂。'],
  ['pressure', 'alcohol', '别一起。酒会让血压先掉后冲，起身容易晕倒。吃着降压药，能不喝就不喝。'],
  ['herbal', 'western', '隔开一到两小时吃，先吃哪样都行。吃着抗凝、抗排异、化疗的药，先把方子给医生看。'],
  ['aconite', 'againstAconite', EIGHTEEN],
  ['liquorice', 'againstLiquorice', EIGHTEEN],
  ['hellebore', 'againstHellebore', EIGHTEEN],
  ['sulphur', 'mirabilite', NINETEEN],
  ['mercury', 'arsenic', NINETEEN],
  ['stellera', 'litharge', NINETEEN],
  ['croton', 'morningGlory', NINETEEN],
  ['clove', 'turmeric', NINETEEN],
  ['mirabilite', 'burReed', NINETEEN],
  ['aconite', 'rhinoceros', NINETEEN],
  ['ginseng', 'trogopterus', NINETEEN],
  ['cinnamon', 'halloysite', NINETEEN],
];

/** Those of which one is enough. */
const ONE_IS_ENOUGH: readonly Kind[] = [
  'painkiller',
  'paracetamol',
  'coldMedicine',
  'sleep',
  'statin',
  'mood',
];

const TOGETHER =
  /一起|一块|同时|同服|同吃|混着|混在|叠着|搭配|配着|隔多久|隔几|隔开|相冲|冲突|相克|[和跟与同配加]/;
const ASKS = /[能可]|行|吗|么|不$|[？?]|隔|怎么|相冲|冲突|相克/;
/** "降压药和柚子" asks without a word for it. */
const SHORT = 12;
/** As medicines are named: "阿托伐他汀", "奥美拉唑", "止咳糖浆". */
const MEDICINE =
  /[\u4e00-\u9fff]{0,5}(?:西林|沙星|霉素|他汀|沙坦|普利|地平|洛尔|唑仑|西泮|拉唑|替丁|双胍|列净|列汀|硝唑|韦|单抗|胶囊|颗粒|冲剂|糖浆|口服液|[^吃喝开用买]药|丸|[^图照名唱]片)/g;

/** Herbs that are no food; of the others people make tea and soup. */
const HERBS =
  /当归|川芎|熟地|生地|黄芪|党参|人参|西洋参|白术|苍术|茯苓|甘草|柴胡|黄连|黄芩|黄柏|大黄|丹参|三七|红花|桃仁|益母草|杜仲|肉苁蓉|淫羊藿|巴戟天|补骨脂|何首乌|天麻|钩藤|酸枣仁|远志|五味子|麦冬|玄参|丹皮|赤芍|白芍|知母|泽泻|车前子|防风|羌活|独活|麻黄|桂枝|细辛|附子|半夏|贝母|桔梗|连翘|板蓝根|鹿茸|冬虫夏草|虫草|灵芝|天冬|石斛|黄精|女贞子|墨旱莲|牛膝|桑寄生|延胡索|香附|木香|厚朴|枳[实壳]|藿香|佩兰|金银花/g;

/** The same as a topic says of all herbs. */
export const HERBS_ARE_FOR_ONE =
  '中药要看人开方，同样睡不好，用的药可能正好相反。别抄别人的方子，也别照网上自己抓；附子、何首乌这些，用错了会伤心伤肝。';

/** Whoever compares two takes neither with the other. */
export const asksWhich = (question: string): boolean => /区别|不同|哪[个种]好|哪个更/.test(question);

/** What is known of two medicines that a question names. */
export const pairAdvice = (question: string): string | undefined =>
  asksWhich(question)
    ? undefined
    : BAD_PAIRS.find(([one, other]) => standApart(question, KINDS[one], KINDS[other]))?.[2];

/** All that is written of something beside another: the words for both, and what they do to each other. */
export const pairsNaming = (word: string): (readonly [string, string])[] =>
  BAD_PAIRS.filter(([one, other]) => KINDS[one].test(word) || KINDS[other].test(word)).map(
    ([one, other, advice]) => [`${KINDS[one].source} + ${KINDS[other].source}`, advice],
  );

/** Of two medicines that no row has. */
export function otherPairAdvice(question: string): string | undefined {
  const isAsked = ASKS.test(question) || question.length <= SHORT;
  if (!TOGETHER.test(question) || !isAsked || asksWhich(question)) return undefined;
  if (ONE_IS_ENOUGH.some((kind) => namesIn(question, KINDS[kind]).length > 1)) {
    return '不要一起吃，它们是同一类，叠起来就过量了。选一种，照盒子上的量吃；不确定选哪种，问一声药师。';
  }
  const herbs = namesIn(question, HERBS);
  const medicines = medicinesIn(herbs.reduce((left, herb) => left.replaceAll(herb, '，'), question));
  if (herbs.length > 1 && !medicines.length) return HERBS_ARE_FOR_ONE;
  return herbs.length + medicines.length > 1 &&
    /一起|一块|同时|同服|同吃|混着|叠着|隔多久|隔几|相冲|冲突/.test(question)
    ? '这两样能不能一起吃，我不敢替你定，先问药师：把两个药盒拍给他看，药店里就有，不花钱。医生开的照常吃，自己想加的那一样等一等。'
    : undefined;
}

/** These stand in an archive as what somebody likes or avoids, not as what they take. */
const NO_MEDICINE: readonly Kind[] = ['alcohol', 'grapefruit', 'minerals', 'herbal', 'western'];

/** A medicine that somebody takes, with what must not come to it. */
export type Collision = {
  taken: string;
  words: RegExp;
  advice: string;
  /** Some hours between them are enough. */ isSpaced: boolean;
};

/** What collides with the medicines that are named in what somebody has told of themselves. */
export const collisionsWith = (told: string): Collision[] =>
  BAD_PAIRS.flatMap(([one, other, advice]) =>
    [
      [one, other],
      [other, one],
    ].flatMap(([kind, against]) => {
      const [taken] = NO_MEDICINE.includes(kind) ? [] : namesIn(told, KINDS[kind]);
      return taken ? [{ taken, words: KINDS[against], advice, isSpaced: against === 'minerals' }] : [];
    }),
  );

const namesIn = (text: string, kind: RegExp): string[] => [
  ...new Set(text.match(new RegExp(kind.source, 'g')) ?? []),
];

/** Both are named, and not by one word: "曲马多" alone is no pair. */
const standApart = (text: string, one: RegExp, other: RegExp): boolean =>
  namesIn(text, one).some((name) => other.test(text.replaceAll(name, '，')));

function medicinesIn(text: string): string[] {
  const known = Object.values(KINDS).flatMap((kind) => namesIn(text, kind));
  const rest = known.reduce((left, name) => left.replaceAll(name, '，'), text);
  return [...known, ...rest.split(/[和跟与同配加、，]/).flatMap((part) => part.match(MEDICINE) ?? [])];
}
