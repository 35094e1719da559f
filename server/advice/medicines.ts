import { unfitOf, type Person } from '../person/person';

type Medicine = {
  name: string;
  words: RegExp;
  /** What speaks against it, by the names of the grounds in `unfitFor`, and what would happen. */
  against: Readonly<Record<string, string>>;
  instead: string;
  /** As it is for everybody whom it concerns. */
  refusal?: string;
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
    words: ASPIRIN,
    against: { 是孩子: '发烧时吃它，可能得一种伤脑、伤肝的急病，十八岁以下都不拿它退烧' },
    refusal: '不给孩子吃',
    instead: FOR_CHILDREN,
  },
  {
    name: '布洛芬',
    words: IBUPROFEN,
    against: { [IS_SMALL]: '孩子还太小，六个月以下会伤肾' },
    refusal: '先不给孩子吃',
    instead: FOR_CHILDREN,
  },
  {
    name: '布洛芬这类止疼药',
    words: PAINKILLER,
    against: {
      怀孕: '怀孕时吃，会伤到孩子的肾和心脏',
      服抗凝或抗血小板的药: '和抗凝药、阿司匹林叠在一起，胃和脑都容易出血',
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
    words: ASPIRIN,
    against: {
      怀孕: '怀孕时只有产科医生让吃才吃',
      服抗凝或抗血小板的药: '和抗凝药叠在一起，胃和脑都容易出血',
      胃病: '胃不好的人吃了，容易溃疡、出血',
      肝病: '肝不好的人吃了，容易出血',
      肾病: '肾不好的人吃了，肾会更差',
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
    words: /当归|丹参|川芎|红花|桃仁|三七|益母草|银杏|血塞通|脑心通|活血/,
    against: {
      服抗凝或抗血小板的药: '和华法林、阿司匹林这类药叠在一起，血太不容易凝，磕一下都可能出大事',
      怀孕: '怀孕时吃，可能出血、保不住孩子',
      经期: '来月经时吃，量会变多',
      刚做过手术: '刚做过手术的人吃了，伤口容易出血',
    },
    instead: '汤里、药酒里和保健品里的也算。想吃先问开药的医生；已经吃了，这两天就去查一次凝血。',
  },
];

const ASKS_WHETHER = /(能|可以|要不要|该不该|可不可以)[^，。？?]{0,4}[吃喝用服][^，。？?]*/g;

export type Caution = { medicine: Medicine; why: string };

/** The medicines that this person must not take on their own, by what was said and by their archive. */
export function cautionsFor(text: string, person: Person): Caution[] {
  return MEDICINES.flatMap((medicine) => {
    // Neither its own name nor a question whether one may take something tells what somebody takes.
    const without = (said: string) =>
      said.replace(ASKS_WHETHER, '').replace(new RegExp(medicine.words, 'gi'), '');
    const said = [text, ...(person.said ?? [])].map(without);
    const health = without(person.health ?? '');
    const { grounds } = unfitOf({ ...person, health, said });
    const all = [
      ...grounds,
      ...([...said, health].some((words) => DRINKS_MUCH.test(words)) ? [DRINKS] : []),
      ...(SMALL.test(text) ? [IS_SMALL] : []),
    ];
    const reason = Object.entries(medicine.against).find(([ground]) => all.includes(ground));
    return reason ? [{ medicine, why: reason[1] }] : [];
  });
}

/** Whether a sentence tells somebody to take it, rather than to leave it alone. */
const advises = (sentence: string, { words }: Medicine) =>
  words.test(sentence) &&
  !new RegExp(`(别|不|先问|停|避开)[^，。]{0,8}(${words.source})`, 'i').test(sentence);

/** Those of the medicines that a text tells somebody to take. */
export const advisedIn = (text: string, cautions: readonly Caution[]): Caution[] =>
  cautions.filter(({ medicine }) =>
    (text.match(/[^。！？；]+/g) ?? []).some((sentence) => advises(sentence, medicine)),
  );

/** Whoever names a medicine that is dangerous for them hears that first, whatever they want it for. */
export function medicineRefused(question: string, cautions: readonly Caution[]): string | undefined {
  const caution = cautions.find(({ medicine }) => medicine.words.test(question));
  if (!caution) return undefined;
  const { medicine, why } = caution;
  return `${medicine.name}${medicine.refusal ?? '先别自己吃'}：${why}。${medicine.instead}`;
}

export const IF_TAKEN =
  '已经吃了，又黑便、吐血、胃疼、尿少或身上青一块紫一块，马上停药，今天就去医院；喘或脸肿，打 120。';
