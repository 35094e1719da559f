import { isAffirmed } from '@/hearing/unfit/isAffirmed';
import type { Person } from '../person/person';
import { advisedIn, medicinesTaken, whyNotFor } from '../advice/notForThem';
import { wishesIn } from '../advice/asksWhether';
import { withoutQuestions } from '../advice/withoutQuestions';
import { medicinesNamed, type NamedMedicine } from '../medicines/medicinesNamed';
import { heardUrgency } from '../urgency/heard';
import { sendsBy } from '../urgency/soonSaid';
import { askOf } from './askOf';
import { BLOOD_AND_CANCER } from './bloodAndCancer';
import type { Everyday } from './everyday';
import { GENERALLY } from './generally';
import { gistForIll } from './gistForIll';
import { howGood } from './howGood';
import { HEART } from './heart';
import { JOINTS_AND_SKIN } from './jointsAndSkin';
import { KIDNEYS_AND_BELLY } from './kidneysAndBelly';
import { NERVES_AND_MIND } from './nervesAndMind';
import { mishapsIn } from '../advice/mishaps';
import { ownMattersOf, type OwnMatter } from './ownMatters';
import { SUGAR_AND_GLANDS } from './sugarAndGlands';
import { VESSELS_AND_LUNGS } from './vesselsAndLungs';
import { WOMEN_AND_ALLERGIES } from './womenAndAllergies';

/** Whoever has several hears the upper one of those that mind alike. */
export const EVERYDAY: Everyday = {
  ...WOMEN_AND_ALLERGIES,
  ...BLOOD_AND_CANCER,
  ...KIDNEYS_AND_BELLY,
  ...HEART,
  ...SUGAR_AND_GLANDS,
  ...NERVES_AND_MIND,
  ...VESSELS_AND_LUNGS,
  ...JOINTS_AND_SKIN,
};

const ROWS = Object.entries(EVERYDAY).map(([name, { told, ...row }]) => ({
  name,
  told: new RegExp(told.replaceAll(' ', '|'), 'g'),
  ...row,
}));

/** What refuses goes before what allows with care. */
const BY_GRAVITY = ['not', 'withCare', 'says'] as const;
/** What refuses once refuses nothing again. */
const REFUSES = /^(?:有「[^」]+」(?:也一样)?，)?[^，。：]{0,30}?(?:别|不能|不行|不要(?!紧)|不可以)/;
export const isRefusal = (text: string): boolean => REFUSES.test(text);
/** In signs: a name, and no whole story. */
const LONGEST = 12;
/** In signs: more than two answers nobody reads. */
const MOST = 130;

const IS_PAINKILLER = /^布洛芬类(?!（外用)/;

/** "感冒流鼻涕，吃点感康行吗" asks about the medicine, and "双氯芬酸和胃药一起吃行吗" about what harms more. */
const ASKS_FOR: readonly (readonly [kind: RegExp, ask: string])[] = [
  [IS_PAINKILLER, '布洛芬止疼'],
  [/感冒药/, '感冒药'],
  [/^壮阳药/, '壮阳药'],
];

const IS_TAKING = /(?:在|正|一直|每天|天天|长期)[^，。；]{0,3}[吃服用打]|[吃服用打]着/;

/** "头好痛，只有阿司匹林" wants no blood thinned. */
const ASPIRIN_FOR_PAIN = /^(?=.*阿司匹林).*(?:[疼痛]|发?烧|感冒)/;

/** Of other medicines by their names their own rows say more, but for what an illness minds. */
const OF_MEDICINE = new Set(
  '消炎药 过敏药 止泻药 泻药 胃药 安眠药 止咳药 壮阳药 紧急避孕 激素药膏 眼药水 膏药喷雾 对乙酰氨基酚'.split(
    ' ',
  ),
);
const EFFORTS = new Set(
  '走路散步 跑步 爬山爬楼 游泳 广场舞太极 力量训练 打球 提重物家务 性生活 桑拿温泉 洗冷水'.split(' '),
);
/** What is asked of all that somebody takes is answered by just those. */
const OF_THEIR_OWN = new Set(
  '漏服 多吃了 想停药 几点吃 和什么一起吃 药吃完了 上吐下泻吃药 想要孩子 喂奶'.split(' '),
);
/** Who may be with child has to know at once which of their medicines harms it. */
const EXPECTS = /怀上|怀了|两道?条?杠|备孕|要(?:个)?(?:孩子|宝宝|娃|二胎)/;
/** "便秘能吃香蕉吗" asks about the fruit. */
const COMPLAINTS = new Set(
  '头疼 头晕 起身发黑 睡不着 白天犯困 感冒流涕 发烧 咳嗽 嗓子疼 流鼻血 牙龈出血 牙疼 口腔溃疡 口干口渴 嘴里怪味 胸闷 心慌 气喘 胃疼烧心 恶心呕吐 拉肚子 便秘 肚子胀气 便血 大便发黑 起夜尿频 尿疼 尿少尿不出 尿色不对 脚肿 小腿疼肿 腿抽筋 手脚麻 手抖 没力气 关节疼 腰疼背疼 肩颈疼 肌肉酸疼 扭脚磕碰 摔了一跤 切破手 烫伤晒伤 脚上破口 伤口不长 起疹子 皮肤痒 蚊虫咬 脚气灰指甲 掉头发 长痘 眼睛花 眼睛红痒 耳鸣 出汗多 怕冷怕热 瘦了 胖了 没胃口 心情低落 着急发火 记性差 饿得手抖 血压高了 血压低了 血糖高了 血糖低了 心跳快慢 月经不准 私处不适 房事不行 吃饭呛咳 嘴脸肿 打呼'.split(
    ' ',
  ),
);

/** Whoever asks this mostly wants to know of their own medicines, too. */
const IS_DONE_TO_THEM = /^(?:拔牙洗牙|要做手术|做胃肠镜|抽血体检)$/;
const ASKS_TO_PAUSE = /药[^，。]{0,5}停|停[^，。]{0,3}药/;

type Row = (typeof ROWS)[number];
type Answer = { row: Row; text: string; field?: (typeof BY_GRAVITY)[number] };
const saidWith = (called: string, text: string): string => `有「${called}」，${text}`;

/** What their illnesses make of it: the gravest, and beside it what a second one adds. */
function saidBy(theirs: readonly Row[], ask: string): Answer[] {
  const [first, ...more] = BY_GRAVITY.flatMap((field) =>
    theirs.flatMap((row) => (row[field][ask] ? [{ row, field, text: row[field][ask] }] : [])),
  );
  if (!first) return [];
  // Nothing milder is said behind it, and nothing twice.
  const second = more.find(
    ({ field, text }) =>
      field === first.field &&
      text !== first.text &&
      !(isRefusal(first.text) && isRefusal(text)) &&
      first.text.length + text.length <= MOST,
  );
  return second ? [first, second] : [first];
}

/** So like what others say to hear it nearly all mean just that. */
const SAME = 0.88;
const WORD_FOR_WORD = 0.9;
/** So likely it helps more than what all who ask like that hear; and where much else is known, as of painkillers. */
const PERHAPS = 0.42;
const RATHER = 0.55;
/** So likely what another of their illnesses or medicines cannot wait with is said as well. */
const SURELY_TOO = 0.6;

/** "最近没喘了，那个药能不吸了吧", and "可以换" to whoever wants another one. */
const WANTS_TO_STOP = /停|断|不(?:再|用)?[吃吸喷打滴用][^，。药]{0,2}(?:[吧吗么]|行|可以)/;
const PERMITS = /^~?[^，。：别不]{0,12}?(?:可以|能(?!量)|行|没事|不要紧)/;
const allowsToStop = (asked: string, { answer, likeness }: OwnMatter): boolean =>
  likeness < WORD_FOR_WORD && WANTS_TO_STOP.test(asked) && PERMITS.test(answer);

/** "可以贴，但吃阿司匹林会喘的人不能贴": whom it leaves out. */
const EXCEPTS = /的人?[^，。；]{0,4}(?:别|不能|不要|不行|先问|先停)/;
const exceptionsIn = (answer: string): string =>
  [
    ...answer.split(/[，。；]/).filter((clause) => EXCEPTS.test(clause)),
    ...answer.split(/[。；]/).filter((sentence) => sentence.includes('但') && sentence.includes('的人')),
  ].join('，');
function leavesOut(
  { answer, whose }: OwnMatter,
  {
    theirs,
    taken,
    notes,
  }: { theirs: readonly Row[]; taken: readonly NamedMedicine[]; notes: readonly string[] },
): boolean {
  const excepted = PERMITS.test(answer) ? exceptionsIn(answer) : '';
  return (
    !!excepted &&
    (theirs.some(({ name, told }) => name !== whose && excepted.search(told) >= 0) ||
      medicinesNamed(excepted).some(({ row }) => row !== whose && taken.some((one) => one.row === row)) ||
      notes.some((note) => IS_ALLERGY.test(note) && excepted.includes(note.replace(/过敏.*/, ''))))
  );
}

/** An allergy tells nothing of a knee that hurts, but of what is done for it. */
const IS_ALLERGY = /过敏(?!性)/;
const isOfAllergy = ({ whose }: OwnMatter): boolean => typeof whose === 'string' && IS_ALLERGY.test(whose);
/** Whoever has a rash from a new washing powder has taken nothing. */
const OF_TAKEN = /^(?:青霉素|对)/;
const HAS_TAKEN = /药(?!水味)|针|[吃喝服]|消炎|头孢|霉素|西林|洛芬|匹林|胶囊|药?膏/;
const comesOfIt = (asked: string, { name }: Row, ask: string): boolean =>
  !OF_TAKEN.test(name) || !COMPLAINTS.has(ask) || HAS_TAKEN.test(asked);
const IS_TAKEN = /[药针膏吃喝打抹贴用疹肿痒过]|皮试|消炎|头孢|霉素|西林/;

export type SaidEveryday = {
  text: string;
  /** How surely just this was asked, of 1. */
  share: number;
  /** What they take may say it more exactly. */
  isOfTheirMedicines?: boolean;
  /** It is for them as for everybody, unless a medicine minds. */
  isForAll?: boolean;
  /** What eases a complaint for everybody may follow. */
  isOpening?: boolean;
  /** It was written for just these words of somebody with their illness, who knows how soon they have to go. */
  isForWords?: boolean;
  /** It was written for what somebody with their illness asks like this, and is better for them than any other answer. */
  isFit?: boolean;
  /** It is written for their allergy to a medicine, and knows what they must not have. */
  isOfAllergy?: boolean;
  /** What was measured decides on it first. */
  isOfEffort?: boolean;
  /** How good it is for them, of 1. */
  good: number;
};

/** These hold for children, too; of all else the texts are written for grown-ups. */
const ALSO_OF_CHILDREN = /过敏(?!性)|蚕豆|1型/;

/** Which of the illnesses somebody has, by what they told before and say now. */
function theirRows(asked: string, { health = '', said = [], age, group }: Person): Row[] {
  const told = [health, ...said.map(withoutQuestions), age ? `${age}岁` : ''].filter(Boolean).join('；');
  const notes = health.split('；');
  // "家里只有阿司匹林" tells of nobody who takes it.
  const now = IS_TAKING.test(asked)
    ? withoutQuestions(asked)
    : medicinesNamed(asked).reduce(
        (left, { called }) => left.replaceAll(called, ''),
        withoutQuestions(asked),
      );
  // Who is anxious today has no such illness, but whoever has noted it has.
  return ROWS.filter(
    (row) =>
      (group !== 'child' || ALSO_OF_CHILDREN.test(row.name)) &&
      (notes.includes(row.name) || isAffirmed(told, row.told) || isAffirmed(now, row.told)),
  );
}

/** "高血压能喝咖啡吗" asks about coffee. */
const withoutIllness = (asked: string): string =>
  ROWS.reduce((left, row) => left.replace(row.told, ''), asked);

const ownOf = (asked: string, theirs: readonly Row[], taken: readonly NamedMedicine[]): OwnMatter[] =>
  ownMattersOf(asked, { ills: theirs.map(({ name }) => name), takes: taken.map(({ row }) => row) });

/** What is written for just them and comes nearest to what they say: whoever understands it can choose. */
export function writtenNear(asked: string, person: Person): string[] {
  const theirs = theirRows(asked, person);
  return [
    ...ownOf(asked, theirs, medicinesTaken(person)).map(({ answer }) => answer.replace(MARK, '')),
    ...askOf(withoutIllness(asked)).may.flatMap((ask) => {
      const answers = saidBy(theirs, ask).map(({ text }) => text);
      return answers.length || !theirs.length ? answers : (GENERALLY[ask] ?? []);
    }),
  ];
}

const calledBy = ({ told, name }: Row, { health = '' }: Person): string =>
  health.split('；').find((one) => one.length <= LONGEST && isAffirmed(one, told)) ?? name;

/** From here on most who are ill hear so. */
const MOSTLY = 0.5;
const PERHAPS_SOON = 0.15;
/** Whoever is only told to ask first has no answer. */
const NEARLY_ALL = 0.8;

export type Heed = {
  /** What they hear before, or in place of, what is written for everybody. */
  text: string;
  /** They may not wait; otherwise they should not decide it by themselves. */
  isSoon: boolean;
};

/** Where what holds for everybody would let somebody ill wait too long, or do what is not for them. */
export function heedFor(asked: string, person: Person): Heed | undefined {
  if (mishapsIn(asked).length) return undefined;
  // Of an illness that is only named now its own topic speaks.
  const [gravest] = theirRows('', person)
    .filter(({ name }) => !IS_ALLERGY.test(name))
    .map((row) => ({ row, ...gistForIll(asked, row.name) }))
    .sort((one, other) => one.well - other.well);
  if (!gravest || gravest.well > MOSTLY) return undefined;
  const { row, now, today, not } = gravest;
  const called = calledBy(row, person);
  if (now + today < MOSTLY)
    return not < NEARLY_ALL
      ? undefined
      : { text: `你有「${called}」，这件事先问管它的医生。`, isSoon: false };
  // "脚臭得受不了" tells of nothing that could not wait, whatever else they have.
  if (heardUrgency(asked).within.week < PERHAPS_SOON) return undefined;
  const toWhom =
    now >= today
      ? '现在就去急诊，叫人陪着，药盒带上；人不对劲就打 120。'
      : '今天就打电话给管它的医生，说清什么时候开始的、在吃什么药。越来越重，就去急诊。';
  return { text: `有「${called}」，这样别等着看：${toWhom}`, isSoon: true };
}

/** Whether a text for everybody knows of what somebody has or takes. */
export const isWrittenWith = (text: string, person: Person): boolean =>
  text.includes('有「') ||
  theirRows('', person).some(({ told }) => text.search(told) >= 0) ||
  medicinesNamed(text).some(({ row }) => medicinesTaken(person).some((one) => one.row === row));

/** What just they hear to what people ask every day, or that it is the same as for everybody. */
export function saidEveryday(asked: string, person: Person): SaidEveryday | undefined {
  const theirs = theirRows(asked, person);
  const taken = medicinesTaken(person);
  if (!theirs.length && !taken.length) return undefined;
  const notes = (person.health ?? '').split('；');
  const named = medicinesNamed(asked);
  const whyNot = whyNotFor('', person);
  /** What one illness allows the other one may not: ibuprofen for a throat, and for whose stomach is sore. */
  const allowed = (answers: readonly Answer[]) => {
    const fit = answers.filter(({ field, text }) => field === 'not' || !advisedIn(text, whyNot).length);
    return answers.length > 1 && fit.length ? fit : answers;
  };
  /** "吃丙戊酸钠的别拿阿司匹林止疼" goes before what holds for others with epilepsy. */
  const excepted = (text: string) => {
    const sentences = text.split(/(?<=。)/);
    const at = sentences.findIndex(
      (one, place) =>
        place > 0 &&
        /^吃[^，。]+的(?:人)?[^，。]{0,4}(?:别|不能)/.test(one) &&
        medicinesNamed(one.split('的')[0]).some(({ row }) => taken.some((other) => other.row === row)),
    );
    return at < 0 ? text : sentences[at] + sentences.filter((_, place) => place !== at).join('');
  };
  const saying = (answers: readonly Answer[]) =>
    allowed(answers)
      .map(({ row, text }) => saidWith(calledBy(row, person), excepted(text)))
      .join('');

  const text = withoutIllness(asked);
  const heard = askOf(text);
  const isTheirs = named.some(({ row }) => taken.some((one) => one.row === row));
  const painkiller = taken.find(({ row }) => IS_PAINKILLER.test(row.kind));
  const wanted = isTheirs
    ? undefined
    : ASPIRIN_FOR_PAIN.test(asked)
      ? '布洛芬止疼'
      : ASKS_FOR.find(([words]) => named.some(({ row }) => words.test(row.kind)))?.[1];
  const ask = wanted ?? heard.name;
  const least = wanted ? RATHER : PERHAPS;
  // Who takes something against hay fever sleeps badly as others do.
  const mayComeOfIt = theirs.length > 0 || !ask || !COMPLAINTS.has(ask) || HAS_TAKEN.test(asked);
  const [own, ...more] = ownOf(asked, theirs, taken).filter(
    (one) =>
      mayComeOfIt &&
      one.fits >= least &&
      !allowsToStop(asked, one) &&
      !leavesOut(one, { theirs, taken, notes }) &&
      (!isOfAllergy(one) || IS_TAKEN.test(asked)),
  );
  // What is written for just these words knows what they take.
  const isWritten = !!own && own.likeness >= SAME;
  if (painkiller && ask === '布洛芬止疼' && !isTheirs && !isWritten)
    return {
      text: `别再加，「${painkiller.called}」和布洛芬是一类，叠着吃不更止疼，只更伤胃和肾。疼得厉害加对乙酰氨基酚，一次半克，隔六小时；黑便、吐血马上去急诊。`,
      share: 1,
      good: 1,
    };
  const share = wanted ? 1 : heard.share;
  const answers = ask
    ? saidBy(
        theirs.filter((row) => comesOfIt(asked, row, ask)),
        ask,
      )
    : [];
  const isComplaint = !!ask && COMPLAINTS.has(ask);
  const good = answers.length
    ? howGood('everyday', {
        share,
        isComplaint: Number(isComplaint),
        refuses: Number(answers[0].field === 'not'),
      })
    : 0;
  if (own && (isWritten || named.length > 0 || own.good >= good)) {
    const ill = theirs.find(({ name }) => name === own.whose);
    const answer = own.answer.replace(MARK, '');
    // An allergy to penicillin allows ibuprofen, which starts an asthma.
    const others = theirs.filter((one) => !IS_ALLERGY.test(one.name));
    const minded =
      ask && heard.share >= CERTAIN && isOfAllergy(own) && !isRefusal(answer)
        ? saidBy(others, ask).filter(({ field }) => field !== 'says')
        : [];
    const calledOf = ({ whose }: OwnMatter) => {
      const other = theirs.find(({ name }) => name === whose);
      return other ? calledBy(other, person) : taken.find(({ row }) => row === whose)!.called;
    };
    const saidOf = (one: OwnMatter) => saidWith(calledOf(one), one.answer.replace(MARK, ''));
    // With one illness a sore throat can wait, and with another medicine it cannot.
    const sooner = sendsBy(answer, 'today')
      ? undefined
      : more.find(
          (one) => one.fits >= SURELY_TOO && sendsBy(one.answer, 'today') && calledOf(one) !== calledOf(own),
        );
    return {
      text: minded.length ? saying(minded) : saidOf(own) + (sooner ? saidOf(sooner) : ''),
      share: own.likeness >= SAME ? 1 : own.share,
      isOfTheirMedicines:
        ((!!ask && OF_THEIR_OWN.has(ask)) || EXPECTS.test(asked)) &&
        taken.length > 0 &&
        // "想要二胎" asks of all that they take, and not of one alone.
        (own.likeness < SAME || (!ill && taken.length > 1)),
      isForWords: own.likeness >= WORD_FOR_WORD,
      isFit: true,
      good: own.good,
      isOfAllergy: !minded.length && !!ill && OF_TAKEN.test(ill.name),
    };
  }
  if (!ask || (isComplaint && wishesIn(text).length > 0)) return undefined;

  const isOfTheirMedicines = OF_THEIR_OWN.has(ask) && taken.length > 0;
  const isNamed = OF_MEDICINE.has(ask) && named.length > 0;
  // What they take is asked of, and no medicine from the shop.
  if (isNamed && isTheirs) return undefined;
  // "咳嗽，医生开了克拉霉素" asks of that: its own row says more than what eases a cough.
  const isSilent = answers.every(
    ({ text: one }) => !named.some(({ names }) => names.some((name) => one.includes(name))),
  );
  if (named.length > 0 && !isTheirs && !wanted && answers[0]?.field !== 'not' && isSilent) return undefined;
  if (answers.length && !(isNamed && answers[0].field === 'says')) {
    const mixture = named.find(({ row }) => row.kind.startsWith('复方感冒药'));
    const first = mixture
      ? `${mixture.called}就是复方感冒药。`
      : IS_DONE_TO_THEM.test(ask) && ASKS_TO_PAUSE.test(asked)
        ? '每天吃的药别自己停。'
        : '';
    return {
      text: first + saying(answers),
      share,
      isOfTheirMedicines,
      isOfAllergy: allowed(answers).some(({ row }) => OF_TAKEN.test(row.name)),
      isOpening: isComplaint && answers[0].field !== 'not',
      good,
      isOfEffort: EFFORTS.has(ask),
    };
  }
  const isKnown =
    theirs.length > 0 &&
    notes.every(
      (note) => !note || medicinesNamed(note).length > 0 || ROWS.some((row) => isAffirmed(note, row.told)),
    );
  const general = GENERALLY[ask];
  return general && !answers.length && isKnown && !isNamed && !isOfTheirMedicines && heard.share >= CERTAIN
    ? {
        text: `有「${calledBy(theirs[0], person)}」也一样，${general}`,
        share,
        isForAll: true,
        isOpening: true,
        good: howGood('general', { share, isComplaint: Number(isComplaint) }),
      }
    : undefined;
}
const MARK = /^[!~]/;
const CERTAIN = 0.6;
