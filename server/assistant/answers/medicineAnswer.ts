import type { Draft } from '../../advice/gate';
import { isOfFather } from '../../advice/isOfFather';
import { medicinesTaken, tooYoungFor, USUAL_AGE, whyNotFor } from '../../advice/notForThem';
import { refusalOf } from '../../advice/refusals';
import { signFor } from '../../advice/knownFor';
import { rulesFor } from '../../advice/rulesFor';
import { refusedIn } from '../../advice/thingsAsked';
import { mattersNamedIn } from '../../advice/may/mayHave';
import { MAY_I } from '../../person/mayI';
import { graveIllnessesIn } from '../../illnesses/saidToIll';
import { illnessesTold } from '../../medicines/illnessesMinded';
import { medicinesNamed, withoutMedicines, type NamedMedicine } from '../../medicines/medicinesNamed';
import { FOOD, ofBoth, partOn, partsOf, reasonIn, type Together } from '../../medicines/together';
import {
  harmSaid,
  IS_PRESCRIBED,
  saidAgainst,
  saidForBaby,
  saidGenerally,
  saidIfTaken,
  saidOf,
  saidOfAnyOther,
  saidOfBoth,
  saidOfFood,
  saidOfNever,
  saidOfSign,
  type MedicineMatter,
} from '../../medicines/saidOfMedicine';
import { monthsOf } from '../../person/ageTold';
import { unfitOf } from '../../person/person';
import { thingNamed } from '../../topics/commonThings';
import { findTopic } from '../../topics/findTopic';
import type { Answerer, Question } from './answer';
import { doseFor, GROWN, weightOf } from './childsDose';
import { asksForMore, IS_UNSURE, TWICE } from './doseAnswer';
import {
  beginsAnew,
  DAYS_MISSED,
  isOfAllTaken,
  isOfToday,
  moreAsked,
  ofTheirMedicines,
  PAUSED,
  saidOfToday,
  WANTS_CHILD,
  whyGoOn,
} from './ofTheirMedicines';
import { asksWhich } from './pairAnswer';

const TOGETHER = /一起|一块|同时|同服|同吃|[和跟与配加]|隔多久|相冲|冲突/;
const FOOD_OR_SUN = new RegExp(`${FOOD.source}|太阳`);

/** What is asked of a medicine, the gravest first. */
const MATTERS: readonly (readonly [MedicineMatter, RegExp])[] = [
  [
    'tooMuch',
    new RegExp(
      `${TWICE.source}|[吃喝打服]多了|过量|多[吃喝打服]了|误[吃服喝]|[吃服]了[两三四五六七八九十\\d]{1,3}[片粒颗袋].{0,4}(?:有事|没事|怎么办|要紧|行吗)`,
    ),
  ],
  ['paused', PAUSED],
  ['missed', DAYS_MISSED],
  [
    'missed',
    /漏|少[吃打用]了?[一两半]?[次顿片粒]|忘(?:了|记|掉)?(?:[吃喝打服用滴抹贴](?!(?:早|午|中午|晚)?[饭餐]|东西)|$|怎|要|，)|没[吃打服][，。]?(?:怎么办|要补|补)|(?<!吐[^，。]{0,4}|牙[^，。]{0,6})(?:要补吗|补[吃服打])/,
  ],
  ['pregnant', /怀孕|备孕|孕妇|孕期|要孩子|怀着|怀上|要二胎/],
  ['nursing', /喂着?奶|哺乳|母乳/],
  ['driving', /开车|驾驶|骑车|开摩托/],
  [
    'stop',
    /停(?![经车电水课工产奶]|了[运锻跑]|不(?:下|住|了))|(?:能|可以)不(?:再)?[吃用打]|不[吃用]了[行可]|减量|减药|断药|不想吃(?=[药它这那])|(?:还|要|得|需要)?(?:一直|一辈子|长期|终身|接着|继续)吃|还[要能用]?[吃喷吸打用滴][吗么不]|减半|隔天[吃用]|药[^，。]{0,4}少吃|吃多久|吃几天(?!(?:[行好]|可以|没事)[吗么不吧])|吃几个?月|好了.{0,4}还?[要用]?吃/,
  ],
  ['hours', /饭前|饭后|空腹[吃服]|随餐|(?:什么时候|啥时候|几点|早上|晚上|睡前|哪天)[^，。]{0,2}[吃服](?!了)/],
  [
    'most',
    /(?:一天|每天|一次|一回|一日|最多).{0,6}(?:几|多少|最多)|最多|吃几[片粒颗袋]|(?:再|多|加)[吃用]?一[次片粒]|自己加量|隔(?:多久|几)|吃多少|用量|剂量|怎么[吃服用喝]/,
  ],
  ['danger', /副作用|不良反应|有什么(?:危险|危害|坏处)|要?(?:注意|当心|小心)什么|伤(?:肝|肾|胃|身体)吗/],
  ['notIf', /(?:哪些|什么|谁|哪种)人.{0,4}(?:不能|别|禁)|禁忌/],
];
const MAY = new RegExp(
  `(?:${MAY_I})(?:再|也|还|先|一直|直接|自己|给我)*[吃喝服用打抹涂滴喷贴]|[吃喝服用打抹涂滴喷贴].{0,12}(?:[行好]吗|可以吗|行不行|行么|行不$|行吧)|(?:${MAY_I})[吃喝服用]?[吗么不]?[？?]?$|^那?[^，。]{2,10}呢[？?]?$`,
);

/** Of what was told so many times ago a medicine may be the cause. */
const LATELY = 2;

/** Nobody hears how much to take of what they must not have. */
const FOR_WHOEVER_MAY: readonly MedicineMatter[] = ['most', 'notIf'];

/** Of these a grown-up's row says nothing to a child. */
const BY_WEIGHT: readonly MedicineMatter[] = ['most', 'notIf', 'pregnant', 'nursing', 'driving'];

/** What a topic may tell at greater length, or with the complaint for which it is taken. */
const WRITTEN_AT_LENGTH: readonly MedicineMatter[] = ['most', 'danger', 'notIf', 'stop'];

function isWritten({ text, person }: Pick<Question, 'text' | 'person'>, { called }: NamedMedicine): boolean {
  const things = findTopic(text, person.group)?.topic.things;
  return !!thingNamed(text, things, (pattern) => pattern.test(called));
}

/** "还没开始吃，又不是停药" */
const NOT_STOPPING = /(?:又|也|都)?不是(?:要|想)?停药?/;

/** An old box, another medicine that has no name here, or one that somebody would rather not take. */
const OF_ANOTHER_MATTER = /过期|到期|旧的|剩下|止[疼痛]药|感冒药|安眠药|先不|不[吃用]/;

/** "会不会心慌" tells of nothing. */
const ASKS_OF_DANGER = /(?:能|可以|想)[^，。]{0,3}怀|会不会|会[^，。]{1,8}吗|是不是|副作用|怕/;

/** A question of a medicine that is named, in it or just before, is answered from its row. */
export const medicineAnswer: Answerer = (question) => {
  const { text, person } = question;
  const more = moreAsked(question);
  if (more) return more;
  const [medicine, other] = isOfAllTaken(text) ? [] : medicinesMeant(question);
  // Whoever can't tell whether they took it is not told to catch up on it.
  if (IS_UNSURE.test(text) || asksWhich(text)) return undefined;
  // What it does to an unborn child tells nothing of a father; what is written of the matter does.
  if (isOfHisChild(question, medicine ? [medicine] : medicinesTaken(person))) return undefined;
  if (!medicine) return ofTheirMedicines(question);
  const asked = withoutMedicines(text).replace(NOT_STOPPING, '');
  const matter = MATTERS.find(([one, words]) => words.test(asked) && saidOf(one, medicine))?.[0];
  // "拉肚子", and then "药就先停了是吧" or "是这药引起的吗"
  const isCause = IS_CAUSE.test(text);
  const lately = question.earlier.slice(0, LATELY).map((one) => one.text);
  const told = [asked, ...(matter === 'stop' || isCause ? lately.filter((one) => !IS_ASKED.test(one)) : [])];
  const isOther = (ASKS_OF_DANGER.test(text) && !isCause) || matter === 'driving' || matter === 'pregnant';
  // After days without it the old dose may harm more than the gap.
  const missed = matter === 'stop' && isOfToday(question) ? question.earlier[0].text : asked;
  const isPaused = DAYS_MISSED.test(missed) && !IS_UNWELL.test(`${missed}${asked}`);
  if (isPaused && beginsAnew(medicine)) return withDanger(saidOf('paused', medicine), medicine);
  const urgent = isOther ? undefined : saidOfSign(medicine, told.join('，'));
  if (urgent) return withDanger(urgent, medicine);
  if (asksForMore(text) && IS_PRESCRIBED.test(medicine.row.most))
    return withDanger(
      `别自己加：${medicine.called}加不加、加多少，由开药的医生定。${saidOf('most', medicine)}`,
      medicine,
    );
  const both = `${medicine.called}${other?.called}`;
  if (other) {
    if (!TOGETHER.test(asked) && !MAY.test(text)) return undefined;
    const known = saidOfBoth(medicine, other);
    // "我在吃利伐沙班，能吃对乙酰氨基酚吗"
    const [taken] = medicinesTaken({}, text);
    const wanted = taken?.row === medicine.row ? other : medicine;
    if (known || !taken) return refusing(known, both);
    const health = [person.health, taken.called].filter(Boolean).join('；');
    return mayHaveIt({ ...question, person: { ...person, health } }, wanted);
  }
  const before = medicineBefore(question, medicine);
  const spaced = before && AGAIN.test(asked) ? ofBoth(before, medicine) : undefined;
  if (before && spaced?.verdict === 'apart') return refusing(saidOfBoth(before, medicine), both);
  if (before && BESIDE.test(asked)) {
    const health = [person.health, before.called].filter(Boolean).join('；');
    return mayHaveIt({ ...question, person: { ...person, health } }, medicine);
  }
  const scan = SCAN.exec(asked)?.[0];
  const onScan = scan && partsOf(medicine.row.notWith).find((part) => /造影/.test(part));
  if (onScan) return refusing(`用着${medicine.called}做${scan}：${reasonIn(onScan) ?? '先告诉医生'}。`, both);
  if (CHANGES.test(asked) && medicinesTaken(person).some(({ row }) => row === medicine.row))
    return refusing(
      `别自己换，${medicine.called}先照吃：换不换、换成哪种、哪天换，今天就打电话问开药的医生。`,
      medicine.called,
    );
  if (CHANGES.test(asked))
    return refusing(
      `换不换、换成哪种，由开药的医生定，别自己换成${medicine.called}。${saidOf('notIf', medicine)}`,
      both,
    );
  const food = matter === 'pregnant' ? undefined : FOOD_OR_SUN.exec(asked)?.[0];
  if (food) return refusing(saidOfFood(medicine, food), medicine.called);
  if (matter !== 'tooMuch' && (matter || MAY.test(text)) && isAllergicTo(medicine, question))
    return refusedAsAllergic(medicine);
  const isChild = person.group === 'child' || weightOf(text) < GROWN;
  if (isChild && (matter ? BY_WEIGHT.includes(matter) : MAY.test(text))) {
    const isOldEnough = !tooYoungFor(medicine.row, monthsOf(question) ?? USUAL_AGE);
    const why = person.health && isOldEnough ? whyNotFor(text, person)(medicine) : undefined;
    return withTheirSign(why ? withDanger(why, medicine) : forChild(question, medicine), question);
  }
  if (!matter && lately.length && IS_TOLD.test(asked) && !isWritten(question, medicine)) {
    const { called, row } = medicine;
    return withDanger(
      `${called}用来治${row.for}。${saidOf('most', medicine)}${saidOf('stop', medicine)}`,
      medicine,
    );
  }
  if (!matter)
    return (MAY.test(text) || BEGINS.test(text)) && !OF_ANOTHER_MATTER.test(asked)
      ? withTheirSign(mayHaveIt(question, medicine), question)
      : undefined;
  if ((matter === 'missed' && DAYS_MISSED.test(text)) || (matter === 'stop' && isOfToday(question)))
    return withDanger(saidOfToday(medicine), medicine);
  // Whoever takes it asks for no more than whether to go on.
  const isTheirs = matter === 'stop' && medicinesTaken(person).some(({ row }) => row === medicine.row);
  if (!isTheirs && WRITTEN_AT_LENGTH.includes(matter) && isWritten(question, medicine)) return undefined;
  const apart = matter === 'hours' ? medicinesTaken(person).filter(isApartFrom(medicine)) : [];
  const said = [
    ...apart.map((one) => saidOfBoth(one, medicine)),
    isTheirs ? whyGoOn(text, medicine) : '',
    saidOf(matter, medicine),
  ].join('');
  if (matter === 'danger') return refusing(said, medicine.called);
  const draft = withDanger(said, medicine);
  if (!FOR_WHOEVER_MAY.includes(matter)) return draft;
  // "乳果糖怎么吃" need not go to the neurologist first.
  const notes = person.health?.split('；') ?? [];
  const { ill } = rulesFor(person, [text]);
  const isFine = ill.length > 0 && ill.every((one) => partOn(one.row.fine, medicine));
  const isCompared =
    notes.length > 0 && notes.every(isMinded) && (isFine || !whyNotFor(text, person)(medicine));
  return { ...draft, isRefusal: isCompared };
};

const isOfHisChild = ({ text, earlier, person }: Question, taken: readonly NamedMedicine[]): boolean =>
  WANTS_CHILD.test(text) && isOfFather(person, { told: [text, ...earlier.map((one) => one.text)], taken });

/** "医生让我吃非布司他", in the middle of a talk */
const IS_TOLD =
  /(?:医生|大夫)(?!没)[^，。没]{0,3}(?:让|叫|给|说|又)?[^，。]{0,3}(?:吃|用|开|换)(?!.*[吗呢么？?]$)/;
const IS_UNWELL = /[疼痛抖吐肿烧喘抽疹晕]/;
const IS_CAUSE = /引起|造成|弄的|跟[^，。]{0,4}药有关/;

const isApartFrom = (medicine: NamedMedicine) => (one: NamedMedicine) =>
  one.row !== medicine.row && ofBoth(one, medicine)?.verdict === 'apart';

/** "能和头孢一起吃吗" is asked of what was named just before. */
const BESIDE = /^(?:那|能|可以)*[和跟与同]|一起|同时/;
const AGAIN = /再|又|接着/;
const SCAN = /增强CT|CT|造影/i;
const CHANGES = /(?:换|改)[成吃用]/;

/** Another medicine of which somebody has spoken just before. */
const medicineBefore = ({ earlier }: Question, medicine: NamedMedicine): NamedMedicine | undefined =>
  earlier
    .slice(0, MOST_BETWEEN)
    .flatMap(({ text }) => medicinesNamed(text))
    .find(({ row }) => row !== medicine.row);

const isAllergicTo = ({ names }: NamedMedicine, { person, text }: Question): boolean =>
  unfitOf(person, [text]).bans.some(
    ({ kind, ground, patterns }) =>
      kind === 'medicine' &&
      ground.endsWith('过敏') &&
      patterns.some((pattern) => names.some((name) => new RegExp(pattern).test(name))),
  );

/** "皮试过敏，以后还能用吗" asks for more than a no. */
const ASKS_MORE = /过敏|皮试|没[吃用打]/;
/** "阿莫西林刚吃了一粒" */
export const hasTaken = (text: string): boolean => /[吃喝服用打抹涂滴喷]了/.test(text);
const HAS_REACTED = /[疹肿喘晕痒吐]/;

const IS_WHOLE_KIND = /^(?:抗生素|消炎|抗菌)/;

/** What somebody is allergic to is refused, whatever it was wanted for: "牙疼，家里有阿莫西林". */
export const allergyAnswer: Answerer = (question) => {
  // Of all antibiotics only some are meant.
  const meant = medicinesNamed(question.text).find(
    (one) => !IS_WHOLE_KIND.test(one.called) && isAllergicTo(one, question),
  );
  if (!meant || ASKS_MORE.test(question.text)) return undefined;
  if (!hasTaken(question.text)) return refusedAsAllergic(meant);
  return HAS_REACTED.test(question.text)
    ? undefined
    : refusing(
        `先别再用，对${meant.called}或同一类的药过敏过。这两小时别一个人待着：起疹子，今天就去医院；嘴或舌头肿、喘、头晕，马上打 120。`,
        meant.called,
      );
};

const refusedAsAllergic = (medicine: NamedMedicine): Draft =>
  withDangerPast(
    `${medicine.called}一口也别用：对它或同一类的药过敏过。看病、买药时，先说这一条。`,
    medicine,
  );

/** Whatever was asked of it, when not to wait stands below. */
const withDanger = (
  text: string,
  medicine: NamedMedicine,
  below: string | undefined = saidOf('danger', medicine),
): Draft => ({ text: [text, below].filter(Boolean).join('\n\n'), about: medicine.called, isRefusal: true });
/** The same of what they must not have. */
const withDangerPast = (text: string, medicine: NamedMedicine): Draft =>
  withDanger(text, medicine, saidIfTaken(medicine));
const refusing = (text?: string, about?: string): Draft | undefined =>
  text ? { text, about, isRefusal: true } : undefined;

/** In signs. "那漏了怎么办" goes on about the medicine that was named before. */
const GOES_ON = 14;
const MOST_BETWEEN = 5;
/** "这药还接着吃吗" is heard for longer. */
/** "神经内科开的药要吃多久" */
const OF_ANOTHER = /开的药|疫苗|[那下]一?针/;
const OF_IT = /[这那]个?药|^(?:刚|才)?吃[了完]/;
/** "那我今晚开始喝", "就吃两天行吧" */
const BEGINS =
  /就[吃喝用][一两二三几\d][天次片顿粒][^，。]{0,3}(?:[行好]|可以|没事)|^(?:那|好的?|我|就|今[晚天]|明[天早]|现在|先|，)*开始[吃喝用](?:了|吧|它)*[。？?]*$/;
const MOST_REMEMBERED = 6;

/** Whoever has told of an illness since asks for what helps against that: "得吃多久药". */
const isOfIllness = (text: string): boolean =>
  [illnessesTold, graveIllnessesIn, mattersNamedIn].some((known) => known(text).length > 0);

/** These concern only who takes it, and not who has asked for another: "能停吗", "昨天忘吃了". */
const OF_TAKING: readonly MedicineMatter[] = ['stop', 'paused', 'missed', 'tooMuch', 'pregnant'];
const IS_ASKED = /[吗呢么？?]$|什么时候|怎么|多久|能不能|几[片粒次天]/;

/** "退烧药能吃布洛芬吗" names one, and what it is for. */
const ITS_KIND = /(?:退烧|止[疼痛]|感冒|消炎)药(?=(?:能|可以)[吃用选])/;

function medicinesMeant({ text, earlier, person }: Question): readonly NamedMedicine[] {
  const all = medicinesNamed(text);
  const named = all.length > 1 ? medicinesNamed(text.replace(ITS_KIND, '')) : all;
  const isMeant = OF_IT.test(text) || BEGINS.test(text);
  const goesOn = text.length <= GOES_ON && (FOOD.test(text) || MATTERS.some(([, words]) => words.test(text)));
  if (named.length || OF_ANOTHER.test(text) || !(isMeant || goesOn)) return named;
  const most = isMeant ? MOST_REMEMBERED : MOST_BETWEEN;
  // Whoever corrected what was understood speaks of something else since.
  const turn = earlier.findIndex(({ takenBack }) => takenBack);
  const before = earlier.slice(0, turn < 0 ? most : Math.min(turn, most)).map((asked) => asked.text);
  const matter = MATTERS.find(([, words]) => words.test(text))?.[0];
  const isOfTaking = !!matter && OF_TAKING.includes(matter);
  const taken = before.find((one) => !IS_ASKED.test(one) && medicinesNamed(one).length === 1);
  const kept = medicinesTaken({ health: person.health });
  if (isOfTaking && taken) return medicinesNamed(taken);
  const isAlone = kept.length === 1;
  if (isOfTaking && isAlone && !/药|[早午晚][饭餐]|夜宵|零食|喝|吃多了(?![一两])/.test(text)) return kept;
  const at = before.findIndex((one) => !CHANGES.test(one) && medicinesNamed(one).length > 0);
  if (at < 0 && isMeant && isAlone) return kept;
  const hasGoneOn = isMeant || before.slice(0, at).every((one) => one.length <= GOES_ON && !isOfIllness(one));
  const meant = at < 0 || !hasGoneOn ? [] : medicinesNamed(before[at]);
  return meant.length === 1 ? meant : [];
}

/** Rows of medicines speak of it where it matters. */
const isMinded = (note: string): boolean =>
  [medicinesNamed, graveIllnessesIn, illnessesTold, mattersNamedIn].some((known) => known(note).length > 0);

const ON_BROKEN_SKIN = /伤口|破[了皮]|溃烂/;

/** It comes before what an illness has against it: ibuprofen raises the pressure, and with warfarin somebody bleeds. */
const isGravest = (known?: Together): boolean =>
  known?.verdict === 'never' ||
  (known?.verdict === 'ask' && ['bleeding', 'poison', 'serotonin', 'marrow'].includes(known.harm ?? ''));

const isHarmful = (known?: Together): boolean => known?.verdict === 'never' || known?.verdict === 'ask';

const IS_LEAVE = /可以用|^孩子用/;

/** "膝盖疼吃布洛芬行吗": what hurts may be what they are ill with, and no fever of the gravely ill waits three days. */
function withTheirSign(draft: Draft | undefined, { text, person }: Question): Draft | undefined {
  if (!draft?.isRefusal || !person.health) return draft;
  const rules = rulesFor(person, [text]);
  const sign = signFor(text, rules) ?? '';
  // "氯雷他定压不住"
  if (medicinesNamed(text).some(({ called }) => sign.includes(called))) return { ...draft, text: sign };
  const [said, ...rest] = (rules.ill.length ? draft.text.replace('烧过3天', '发烧') : draft.text).split(
    '\n\n',
  );
  // A no is what was asked; a leave comes behind what the complaint means.
  const first = IS_LEAVE.test(said) ? [sign, said] : [said + sign];
  return { ...draft, text: [...first, ...rest].filter(Boolean).join('\n\n') };
}

/** Whether this person may have it, by what they are, have and take. */
function mayHaveIt({ text, person, asker = person }: Question, medicine: NamedMedicine): Draft | undefined {
  const taken = medicinesTaken(person);
  const isTheirs = taken.some(({ row }) => row === medicine.row);
  const meeting = (isMeant: typeof isGravest) => {
    const other = isTheirs ? undefined : taken.find((one) => isMeant(ofBoth(medicine, one)));
    return other && saidOfBoth(medicine, other);
  };
  if (person.group === 'expecting')
    return withDanger(saidForBaby('pregnant', medicine, meeting(isHarmful)), medicine);
  const notes = (person.health ?? '').split('；').filter(Boolean);
  const deadly = medicinesTaken({ health: asker.health }).find(
    (one) => one.row !== medicine.row && ofBoth(medicine, one)?.verdict === 'never',
  );
  if (asker !== person && deadly)
    return withDangerPast(
      `${saidOfBoth(medicine, deadly)}你的档案里有${deadly.called}：谁用着其中一样，另一样一片也不能碰。`,
      medicine,
    );
  const never = saidOfNever(medicine);
  if (never) {
    const worse = taken.flatMap((one) => {
      const known = ofBoth(medicine, one);
      return known && isGravest(known) ? `你在吃${one.called}，更碰不得：${harmSaid(known)}。` : [];
    });
    return withDangerPast([`${never}。`, ...worse].join(''), medicine);
  }
  const general: Draft = {
    text: [
      saidGenerally(medicine),
      ...(['notWith', 'danger'] as const).map((matter) => saidOf(matter, medicine)),
    ].join('\n\n'),
    about: medicine.called,
  };
  if (isTheirs) {
    // Who prescribed it just now may not know of the others.
    const isNew = !medicinesTaken({ health: person.health }).some(({ row }) => row === medicine.row);
    const against = taken.find((one) => one.row !== medicine.row && isGravest(ofBoth(medicine, one)));
    if (isNew && against) return withDanger(saidOfBoth(medicine, against)!, medicine);
    return withDanger(
      `${medicine.called}是你在用的药，照医生开的量接着用。${saidOf('stop', medicine)}`,
      medicine,
    );
  }
  const { grounds } = unfitOf(person, [text]);
  // Whoever wants a child may have one on its way.
  if (grounds.includes('备孕') && medicine.row.pregnant.startsWith('不能'))
    return withDanger(`在备孕，就当已经怀上了：${saidForBaby('pregnant', medicine, undefined)}`, medicine);
  if (grounds.includes('哺乳或坐月子'))
    return withDanger(saidForBaby('nursing', medicine, meeting(isHarmful)), medicine);
  const against =
    (ON_BROKEN_SKIN.test(text) ? saidAgainst(medicine, /破/) : undefined) ??
    meeting(isGravest) ??
    whyNotFor(text, person)(medicine) ??
    taken.map((one) => saidOfBoth(medicine, one)).find(Boolean);
  if (against) return withDangerPast(against, medicine);
  const rules = rulesFor(person, [text]);
  const refused = refusalOf(refusedIn(text, rules.bans), text);
  if (refused) return withDangerPast(refused, medicine);
  const allowed = rules.allowed.find(([words]) => words.test(medicine.called))?.[1];
  if (allowed) return refusing(allowed, medicine.called);
  const isCompared = notes.every(isMinded);
  const isTopic = !taken.length && isWritten({ text, person }, medicine);
  if (isTopic) return undefined;
  if (!taken.length && isCompared && notes.length)
    return withDanger(saidGenerally(medicine, { isCompared }), medicine);
  return isCompared && taken.length
    ? withDanger(
        [
          saidGenerally(medicine, { isCompared }),
          ...[...taken, medicine].map(saidOfAnyOther),
          '买的时候，把你的药单也给药师看一眼。',
        ].join(''),
        medicine,
      )
    : general;
}

/** A grown-up's measure is nothing for a child: only for whom it is too early is said. */
function forChild(question: Question, { called, row }: NamedMedicine): Draft | undefined {
  const months = monthsOf(question);
  const young = tooYoungFor(row, months);
  const isTooYoung = young && months !== undefined;
  if (!isTooYoung && row.child)
    return refusing(`孩子用${called}：${doseFor(question, row)}${row.child}。`, called);
  const why = young?.why ? `：${young.why}` : '';
  const first = young ? `${called}，${young.below}的孩子不用${why}。` : `${called}别照大人的量给孩子用。`;
  return refusing(
    `${first}${young && !isTooYoung ? '大一点的也' : ''}先问儿科医生或药师，按体重和年龄来定。`,
    called,
  );
}
