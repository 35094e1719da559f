import type { HealthFact } from '@/core/profiles/healthFacts';
import { toldAbroad } from '@/hearing/unfit/toldAbroad';
import type { FamilyMember } from '../archive/family';
import { toSimplified } from '../core/characters';
import { saidOfSelf } from './person';

/** `isSure` unless somebody guesses, or leaves open who it is about. */
type Told = HealthFact & { isSure: boolean };

const SINCE =
  '(?:还|也|都|就|现在|目前|已经|刚|最近|以前|之前|小时候|从小|一直|一向|本来|去年|前年|今年|\\d+年前?|多年前?|每天|天天|长期|常年|早晚|严重|有点)*';
const FOR_YEARS = '(?:有?[\\d一二三四五六七八九十多好几]+年(?:多)?|多年|很久)?(?:了|的?病史)?';

const ILLNESS =
  /(?:.病|.症|.炎|.癌|.瘤|结石|息肉|结节|溃疡|哮喘|癫痫|中风|脑梗|心梗|房颤|早搏|痛风|甲亢|甲减|贫血|抑郁|肝硬化|高血压|低血压|高血脂|血脂异常|高尿酸|尿酸升高|脂肪肝|骨质疏松|脑卒中|[甲乙丙]肝|肾衰|心衰)$/;

/** A clause is a fact only as a whole: "我怕得糖尿病" and "我没有高血压" tell of none. */
const SAYS: readonly {
  part: HealthFact['part'];
  clause: string;
  name?: RegExp;
  /** "高血压" alone is a subject, "我高血压" a fact. */
  isOfSelf?: boolean;
}[] = [
  {
    part: 'allergy',
    clause: `(?:对|吃了?)(?<names>.+?)(?:会|都|也|就|很|有点|严重|轻度)*过敏(?:史|体质)?(?:的|了)?`,
  },
  { part: 'allergy', clause: `有?(?<names>.+?)(?:严重)?过敏(?:史)?(?:的|了)?` },
  {
    part: 'surgery',
    clause: `(?:做|动|接受)(?:过|了|完)?(?<names>.+?)(?:的)?(?:了)?`,
    name: /(?:手术|切除术?|置换术?|移植术?|修补术?|搭桥|支架|剖[腹宫]产)$/,
  },
  {
    part: 'medicine',
    clause: `(?:在|正在)?(?:吃|服|服用|用|打|注射)(?!过)(?:着|的是)?(?<names>.+?)${FOR_YEARS}`,
    name: /(?:.药|.片|.胶囊|胰岛素|沙坦|地平|洛尔|普利|他汀|双胍|列汀|列净|格列.{1,3}|华法林|阿司匹林|氯吡格雷|.沙班|优甲乐|拉唑|芬|激素|.肽)$/,
  },
  {
    part: 'disease',
    clause: `(?:是|有过?|得过|得了?|得的是|患了|患过|患有?|确诊(?:了|过|为|是)?|查出(?:来|了|有)*|被?诊断(?:为|出)?)(?<names>.+?)(?:患者|病人)?${FOR_YEARS}`,
    name: ILLNESS,
  },
  {
    part: 'disease',
    clause: `(?<names>(?!抑郁(?!症))[^怕想得防治查问说看懂了解]+?)${FOR_YEARS}`,
    name: ILLNESS,
    isOfSelf: true,
  },
];

const HOW_LONG =
  '(?:快|都|有|大概|差不多)*[\\d一二两三四五六七八九十]+(?:多?周|个?多?月|天)(?:多|零[\\d一二两三四五六七八九十]+天)?';
const IN_IT = '(?:期间?|中|着|的|了|呢)*';
/** What comes to an end by itself, by its name in the archive. */
const FOR_SOME_TIME: readonly (readonly [name: string, clause: string])[] = [
  [
    '怀孕',
    `(?:怀上了?|怀了?孕?(?=${HOW_LONG})|怀了?孕(?!的?时候)|怀了(?:宝宝|孩子|[二三]胎|双胞胎)|有了?身孕|孕[早中晚期]*)${IN_IT}(?:${HOW_LONG})?${IN_IT}`,
  ],
  ['哺乳期', `(?:给(?:孩子|宝宝))?(?:喂奶|喂母乳|母乳喂养|哺乳|坐月子)${IN_IT}`],
];

/** No name, or what passes and belongs into no history. */
const NAMELESS =
  /^点|^[几一两三半\d]+[片粒颗]|不|没|无|吗|什么|哪|啥|这|那|有点|又|鼻子|皮肤|眼睛?|脸|身上|换季|季节|体质|^(?:的|了|过|容易|一直)*$|感冒|发[烧热]|急症|毛病|生病|大病|小病|怪病|重病|慢性病|老[年毛]病|后遗症|^(?:中|西|吃|补|降压|感冒|止痛|退烧|消炎)?药$/;
const GUESSES = /好像|可能|似乎|疑似|怀疑|大概|也许|应该是?|估计|听说/g;
const ASKS = /[吗么呢？?]|怎么|什么|多少|几[片粒颗次]|会不会|是不是|有没有|要是|如果|万一/;
const WANTS_IT_KEPT = /记(?:一下|下|住|录|到|进|入)|写[进入]|存[进入到]/;

const SELF = /^(?:其实|另外|还有|对了|医生说?|大夫说?|你好)*(?:我|本人|自己)(?:这个?人|自己|本人)*/;

/** In other languages the allergies alone are heard, and asked about: nobody knows there whose they are. */
const ALLERGIC_ABROAD = /allerg|alérg|alergi|dị ứng|аллерг|حساسي|アレルギー|알레르기|แพ้/iu;

/**
 * What somebody says of their own health, as a fact and in their own words, where it belongs into their past history.
 * Where the talk is about somebody else, only "我" means the writer.
 */
export function factsTold(
  family: readonly FamilyMember[],
  text: string,
  { isAboutSelf = true }: { isAboutSelf?: boolean } = {},
): Told[] {
  if (ALLERGIC_ABROAD.test(text)) {
    const foods = isAboutSelf && !/[?？؟]/.test(text) ? toldAbroad(text).foods : [];
    return foods.map((name) => ({ part: 'allergy', name, isSure: false }));
  }
  const said = saidOfSelf(family, toSimplified(text)).map((clause) =>
    clause.replace(/(?<![，,。；;！!\s])[，,。；;！!\s]+$/, ''),
  );
  const isWanted = WANTS_IT_KEPT.test(toSimplified(text));
  let isSelfNamed = false;
  return said.flatMap((clause) => {
    isSelfNamed ||= SELF.test(clause);
    if (!(isSelfNamed || isAboutSelf)) return [];
    // "怀孕八周能吃螃蟹吗" tells of it, too.
    if (ASKS.test(clause)) return beforeQuestion(clause).map((fact) => ({ ...fact, isSure: false }));
    const plain = clause.replace(GUESSES, '');
    const isSure = (isSelfNamed || isWanted) && plain === clause;
    return factsOf(plain).map((fact) => ({ ...fact, isSure }));
  });
}

const TELLS_FIRST = new RegExp(`^(?:怀孕|孕)${HOW_LONG}(?!的?(?:时候|[人孕]))`);
const beforeQuestion = (clause: string): HealthFact[] =>
  factsOf(TELLS_FIRST.exec(clause.replace(SELF, ''))?.[0] ?? '');

function factsOf(text: string): HealthFact[] {
  const clause = text.replace(SELF, '');
  const now = FOR_SOME_TIME.find(([, pattern]) =>
    new RegExp(`^${SINCE}(?:在|是|处于)*${pattern}$`).test(clause),
  );
  if (now) return [{ part: 'disease', name: now[0] }];
  for (const { part, clause: pattern, name = /./, isOfSelf } of SAYS) {
    if (isOfSelf && clause === text) continue;
    const found = new RegExp(`^${SINCE}${pattern}$`).exec(clause)?.groups?.names;
    const names = (found ?? '').split(/、|和|跟|以及|还有/).map((one) => one.trim());
    const facts = names.filter((one) => one.length <= 16 && name.test(one) && !NAMELESS.test(one));
    if (facts.length) return facts.map((one) => ({ part, name: one }));
  }
  return [];
}
