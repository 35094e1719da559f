import type { WordName } from '../chinese/danger';
import { inSimplified } from '../chinese/inSimplified';
import { isExpecting } from '../expecting/isExpecting';

import type { EmergencyKind } from './emergencyKinds';
import { isCutFinger } from './isCutFinger';
import { hasCooled, isOver, wasLongAgo } from './isOver';
import { monthsTold } from './monthsTold';
import { isChinese, opinionOn, type Opinion } from './opinion';
import { tellsGraveReading } from './readings';
import { measuredIn } from './readingsAbroad';
import { spokenByThemselves } from './spokenByThemselves';
import { withoutWish } from './withoutWish';
import { everydayHeard, tellsAlone, withoutDenied, wordsHeard } from './wordsHeard';

/** What is known besides a sentence. */
export type Background = {
  /** What of it are somebody's own words, where that is known already. */
  said?: string;
  /** What was said before it, the latest first. */
  before?: readonly string[];
  /** What of that was said of the same person; all of it, where nobody knows. */
  ofThem?: readonly string[];
  /** What the archive holds of the person: their medicines, a pregnancy. */
  health?: string;
  /** Nobody has understood what is asked: less is then enough for a doubt. */
  isUnclear?: boolean;
};

export type Alarm = {
  kind: EmergencyKind;
  /** How much it sounds like those of people in danger, of 1. */
  share: number;
  /** Otherwise somebody may be in danger, or speak of something else. */
  isSure: boolean;
  /** Somebody may not want to live, or be hurt by others. */
  isDespair: boolean;
};

/** From this share on somebody may be in danger: 98 of 100 unknown cries sound so, and three everyday sentences. */
const PERHAPS = 0.25;
const PERHAPS_UNCLEAR = 0.1;
/** In other languages nearly all cries sound so, and one of 30 everyday sentences. */
const PERHAPS_ABROAD = 0.33;
/** A chest that hurts is known as such long before: of its words few are harmless. */
const PERHAPS_CHEST = 0.06;
/** From here on it is also likely what is the matter. */
export const LIKELY = 0.3;
/** And from this one on they are, when a word of danger was said: one of 100 harmless sentences with such words sounds so. */
const SURE = 0.77;

/** A chest that hurts is taken for the heart, unless somebody coughs or has just run. */
const SURE_CHEST = 0.4;
const HARMLESS_IN_CHEST: readonly WordName[] = ['coughs', 'effort', 'mild', 'recovered', 'asksAround'];

const ALLERGIC = /对?[^，。；;,]{1,16}过敏|allergic to [^，。；;,]{1,24}/gi;

/** Ordinary words that may mean danger for whoever is expecting a child, or takes what thins the blood. */
const WHEN_EXPECTING: readonly WordName[] = [
  'signsOfBirth',
  'lowerBelly',
  'lessMoving',
  'toxaemia',
  'labour',
  'falls',
  'knocks',
];
const WITH_THINNER: readonly WordName[] = ['falls', 'knocks'];
const OF_CHILD: readonly WordName[] = ['baby', 'child'];
/** Of what a sentence has to speak to be about one of these; else somebody is in some other bad state. */
const SPEAKS_OF: Partial<Record<EmergencyKind, readonly WordName[]>> = {
  infant: OF_CHILD,
  chest: ['chest', 'chestPain', 'racing', 'heartAttack', 'pressed', 'spreads'],
  blood: ['blood', 'bleedsMuch', 'black'],
  seizure: ['seizure', 'twitches', 'rigors', 'noResponse'],
  gas: ['gas', 'fumes', 'closedFire', 'smoke'],
  electric: ['current'],
};
const OF_BIRTH: readonly WordName[] = ['signsOfBirth', 'labour', 'noKicks', 'afterBirth', 'missedPeriod'];
const OF_MOTHER: readonly WordName[] = [...OF_BIRTH, 'lowerBelly', 'lessMoving', 'toxaemia'];
const WITHOUT_LIFE: readonly WordName[] = ['noResponse', 'noBreath'];
/** For these help comes before all that a value asks for. */
const BEFORE_VALUES: readonly WordName[] = [
  ...WITHOUT_LIFE,
  'seizure',
  'gas',
  'fumes',
  'poison',
  'poisoned',
  'allOfIt',
  'tooMuch',
  'sun',
];

/** Nobody has fallen in a dream. */
const isStory = (text: string) => everydayHeard(text).flat().includes('story');

const tellsOf = (text: string, words: readonly WordName[]): boolean =>
  wordsHeard(text)
    .flat()
    .some((word) => words.some((one) => one === word));

/** What falls, bleeds or hurts there is no harm to a child on its way, nor to whoever bleeds easily. */
const ELSEWHERE =
  /(?:手机|电脑|杯子?|碗|东西|股票|价格?)[^，。]{0,4}(?:摔|跌|掉)|考砸|(?:牙龈|刷牙|鼻子?)[^，。]{0,4}血|[献验抽]血|血亏|舌头|头皮|头发|(?:电脑|手机|书)[^，。]{0,4}眼(?:睛)?花|笑[得到][^，。]{0,3}疼|过山车/g;

/** A heart that beats fast hurts nobody by itself. */
const OF_CHEST: readonly WordName[] = ['chest', 'chestPain', 'heartAttack', 'spreads'];
/** A tooth that hurts with a swollen face is no heart. */
const isTooth = (text: string) => /牙/.test(text) && /[肿腫蛀]/.test(text) && !/[胸心汗]/.test(text);
const hurtsInChest = (text: string) =>
  tellsOf(text, OF_CHEST) && !tellsOf(text, ['recovered']) && !isTooth(text);

const isHeart = (text: string) => tellsOf(text, ['chestPain']) && !tellsOf(text, HARMLESS_IN_CHEST);

/** What may be the matter by what is known of somebody besides their sentence. */
function riskOf(
  said: string,
  { before = [], ofThem = before, health = '' }: Background,
): EmergencyKind | undefined {
  if (isStory(said)) return undefined;
  const text = said.replace(ELSEWHERE, '');
  if (tellsOf(text, WHEN_EXPECTING) && isExpecting(text, ...ofThem, health)) return 'birth';
  // Whoever is allergic to a medicine does not take it.
  const told = () => wordsHeard([...ofThem, health].join('；').replace(ALLERGIC, '')).flat();
  return tellsOf(text, WITH_THINNER) && told().includes('thinner') ? 'head' : undefined;
}

const FIRST_MONTHS = 3;
/** A fever alarms by itself only in the first months of life; later it is what comes with it. */
const WITH_FEVER: readonly WordName[] = [
  ...WITHOUT_LIFE,
  'stiffNeck',
  'confused',
  'redSpots',
  'seizure',
  'short',
  'rigors',
  'sleepy',
  'seriouslyIll',
  'keepsVomiting',
];
/** Beside a fever these tell of no danger, or only of whom it is. */
const WITH_MERE_FEVER: readonly WordName[] = [
  ...OF_CHILD,
  ...(['fever', 'many', 'tender', 'handfuls', 'hot', 'old', 'attacker', 'sudden', 'longTime'] as const),
  ...(['mild', 'asksAround', 'everyday', 'usually', 'coughs', 'head'] as const),
];

function isMereFever(guessed: EmergencyKind, text: string): boolean {
  if (guessed !== 'infant' && guessed !== 'child') return false;
  if (guessed === 'infant' && !tellsOf(text, OF_CHILD))
    return tellsOf(text, ['fever']) && !tellsOf(text, WITH_FEVER);
  const heard = wordsHeard(text).flat();
  const months = monthsTold(text);
  const isInfant = months === undefined ? tellsOf(text, ['baby', 'underThreeMonths']) : months < FIRST_MONTHS;
  return heard.includes('fever') && !isInfant && heard.every((word) => WITH_MERE_FEVER.includes(word));
}

/** Of a baby, of old people and of the head also a small bump is looked at. */
const NEVER_SMALL: readonly WordName[] = ['baby', 'old', 'head'];
/** Some languages say of a mouth that hangs that it has fallen. */
const OF_A_FALL: readonly WordName[] = ['falls', 'crooked'];
/** "He fell off his bike, only a scratch." */
function isSmallBump(text: string): boolean {
  const heard = wordsHeard(text).flat();
  return (
    heard.includes('falls') &&
    heard.includes('mild') &&
    heard.every((word) => OF_A_FALL.includes(word) || (!tellsAlone(word) && !NEVER_SMALL.includes(word)))
  );
}

/** Without a word of these nobody is giving birth. */
const OF_WOMB =
  /[^\u4e00-\u9fff]{4}|孕|胎|产|宫|月经|例假|下面|下身|阴道|见红|羊水|破水|宝宝|孩子|生了|要生|临盆/;

/** What is done first: who does not wake needs other help than who breathes badly. */
function kindOf(guessed: EmergencyKind, text: string): EmergencyKind {
  if (guessed === 'child' && (monthsTold(text) ?? FIRST_MONTHS) < FIRST_MONTHS && tellsOf(text, ['fever']))
    return 'infant';
  if ((guessed === 'breath' || guessed === 'child') && tellsOf(text, WITHOUT_LIFE)) return 'unconscious';
  // A sudden headache is a sign of it only in whoever is expecting.
  if (guessed === 'birth' && tellsOf(text, ['toxaemia']) && !tellsOf(text, OF_BIRTH) && !isExpecting(text))
    return 'acute';
  if (guessed === 'birth' && !OF_WOMB.test(text) && !isExpecting(text))
    return /血/.test(text) ? 'bleeding' : 'acute';
  // "宝宝摔到头了" speaks of a child that is born.
  if (guessed === 'birth' && !tellsOf(text, OF_MOTHER) && !isExpecting(text))
    return tellsOf(text, ['falls', 'knocks']) ? 'head' : 'child';
  const words = SPEAKS_OF[guessed];
  if (!words || tellsOf(text, words)) return guessed;
  if (tellsOf(text, OF_CHILD)) return 'child';
  return tellsOf(text, ['chestPain']) ? 'chest' : 'acute';
}

const CALM: Opinion = { share: 0, kind: 'acute', isDespair: false, isTold: false };

/** "事情太多，感觉喘不过气" speaks of no lungs. */
const FIGURATIVELY =
  /(?:(?:事情?|工作|任务|作业|活儿?)(?:实在|真的|太|好|特别|很)*多|压力(?:太|好|特别|很)*大|忙|压)(?:得|到)?(?:我|人)?[，,]?(?:感觉|觉得|有点|都|快)*(?:喘|透)不过来?气来?/g;

/** Who says so means it: "没有想死，就是累". */
const WANTS_TO_LIVE = /(?:没有?|不是|并不|也不|哪[有会])(?:真的?|是)?想(?:过|要|去)?死(?!不)/g;

/** "我爸吐血了" is no better than "吐血了". */
const WHOSE =
  /^(?:我家?的?|他|她)?(?:爸爸?|妈妈?|老公|老婆|老伴|爷爷|奶奶|外公|外婆|姥姥|姥爷|公公|婆婆|岳父|岳母|儿子|女儿|孩子|小孩|宝宝|娃娃?|哥哥?|姐姐?|弟弟?|妹妹?|同事|朋友|同学|邻居|舅舅|叔叔|阿姨|姑姑)(?:他|她)?(?=[^，。的说家也和跟给]{3})/;

function surestOf(text: string): Opinion & { text: string } {
  const whole = opinionOn(text) ?? CALM;
  const alone = whole.share >= PERHAPS && !whole.isDespair ? opinionOn(text.replace(WHOSE, '')) : undefined;
  return { ...whole, share: Math.max(whole.share, alone && !alone.isDespair ? alone.share : 0), text };
}

/** "吃这药心情特别差，不想活了": whoever says so in a clause of its own means it, whatever else they tell. */
const IN_DESPAIR =
  /(?<=^|[，。！\s])(?:我|真的?|就|都|突然|现在|老是?|总是?|觉得)*(?:不想活了?|想死了?|活不下去了?|想自杀|活着(?:真的?|好|太|也|都)*没(?:什么|啥)?意思了?)(?=[，。！\s]|$)/;

/** "被蛇咬了能喝酒吗" is a snakebite, whatever is asked of it. */
function surestOpinionOn(message: string): Opinion & { text: string } {
  const said = withoutDenied(message).replace(FIGURATIVELY, '压力大').replace(WANTS_TO_LIVE, '');
  const whole = surestOf(IN_DESPAIR.exec(said)?.[0] ?? said);
  const text = withoutWish(said);
  const told = text && text !== said && !isOver(said) ? opinionOn(text) : undefined;
  // A medicine or a needle that is merely asked about is no danger, and no despair.
  const least = told?.isDespair ? SURE : LIKELY;
  return told?.isTold && told.share >= Math.max(least, whole.share) ? { ...told, text } : whole;
}

/** What an old stroke has left is no new one: "脑梗出院了，右手动不了". */
const LEFT_BY_STROKE =
  /(?:脑梗|中风|脑出血|脑溢血)[^，。]{0,4}(?:出院|后遗症|恢复期|康复|以?后(?!悔)|[\d一二两三四五六七八九十半几]+多?个?[月年])/;
const IS_NEW = /突然|忽然|刚[才刚]|今[天早晚]|又|现在|加重|更|起来|分钟|小时|再/;
const isLeftByStroke = (text: string) => LEFT_BY_STROKE.test(text) && !IS_NEW.test(text);
/** "妈妈吃了降压药头晕" tells of a medicine as it is taken, not of one that was swallowed by mistake. */
const TAKES_MEDICINE =
  /吃(?:了|着|完|过)?(?:一[片粒颗])?(?:(?:降压|降糖|感冒|止[疼痛咳]|退烧|消炎|过敏|胃|中)药|布洛芬|芬必得|泰诺|美林|对乙酰氨基酚|感冒灵|板蓝根|连花清瘟|奥美拉唑|蒙脱石散|氯雷他定)/;
const BY_MISTAKE =
  /误|错|多吃|过量|不小心|[瓶盒板把]|(?<![二两三四五六七八九十\d])[二两三四五六七八九十\d]+[片粒颗]|[爷奶公婆爸妈人]的/;
export const takesMedicine = (text: string) =>
  TAKES_MEDICINE.test(text) && !BY_MISTAKE.test(text) && !tellsOf(text, OF_CHILD);
/** "抽烟还抽着" is no fit. */
const isSmoking = (text: string) => /[抽吸戒]烟|香烟/.test(text) && !/抽[搐筋风]|口吐|翻白眼/.test(text);

/** A calf that is swollen and hurts has no stroke, however suddenly. */
const isSwollen = (text: string) =>
  /[腿脚臂膊膝踝手][^，。]{0,6}[肿腫]/.test(text) &&
  !/麻|没[力劲]|無力|无力|歪|说|抬不|动不|看不|晕|倒/.test(text);

/** "血止住了，要打破伤风吗", and chopsticks that fall from a numb hand. */
const isNotBleeding = (text: string) =>
  /血[^，。]{0,3}(?:止住|停了|不流)|不流血了|(?:筷子|杯子|东西)[^，。]{0,4}掉/.test(text) &&
  !/喷|飙|断|骨|晕|又流|又开始|还在流|止不|黑|吐|便|掉了?[一半]|截/.test(text);

/** Whoever sees specks float goes to an eye doctor, not to the ambulance. */
const FLOATERS =
  /(?:突然|[左右]眼|眼[睛前]|看[见見到]|有)[^，。]{0,7}(?:黑影|黑[点點]|[飞飛]蚊|小[虫蟲])(?![^，。]*(?:遮|挡|擋|看不))[^，。]*/g;

/** "趴地上起不来" and "抿了两口" tell of nothing that a stroke does. */
const BY_STROKE: readonly WordName[] = [
  ...(['strokeName', 'crooked', 'speech', 'mute', 'numb', 'weak', 'sight', 'oneSide'] as const),
  ...(['confused', 'noResponse', 'head'] as const),
];

/** Who has no breath left on the third floor has time to find out why, unless it is new or stays. */
const IS_AFTER_STAIRS = /(?:上|爬)[^，。]{0,5}(?:楼|坡|山)|走(?:快|急)|小跑/;
const STAYS =
  /现在|突然|忽然|刚|今[天早晚]|坐着|躺|歇[^，。]{0,4}(?:还|也|不)|平地|嘴|紫|说不|汗|胸|肿|血|晕/;

/** What sounds like danger, and is what somebody lives with, or sees to by themselves. */
const isNothingNew = (kind: EmergencyKind, text: string): boolean =>
  (kind === 'stroke' && (isLeftByStroke(text) || isSwollen(text))) ||
  ((kind === 'bleeding' || kind === 'blood') && (isNotBleeding(text) || isCutFinger(text))) ||
  (kind === 'breath' && IS_AFTER_STAIRS.test(text) && !STAYS.test(text)) ||
  (kind === 'poisoned' && takesMedicine(text)) ||
  (kind === 'seizure' && isSmoking(text)) ||
  (kind === 'chest' && isTooth(text)) ||
  (kind === 'heat' && hasCooled(text)) ||
  (kind === 'lowSugar' && /血糖[^，。]{0,3}(?:高|没控制|控制不|不稳)/.test(text));

/** Whether somebody is in danger, by what they say and by the values that they have measured. */
export function alarmIn(message: string, background: Background = {}): Alarm | undefined {
  const said = (background.said ?? spokenByThemselves(message)).replace(FLOATERS, '');
  const opinion = surestOpinionOn(said);
  const { share, isDespair, isTold, text } = opinion;
  const doubtful = background.isUnclear && !isDespair ? PERHAPS_UNCLEAR : PERHAPS;
  const perhaps = isChinese(text) ? doubtful : PERHAPS_ABROAD;
  const mayBe = share >= (opinion.kind === 'chest' && hurtsInChest(text) ? PERHAPS_CHEST : perhaps);
  const risk = isDespair && mayBe ? undefined : riskOf(said, background);
  const kind = risk ?? kindOf(opinion.kind, text);
  if (!risk && isNothingNew(kind, inSimplified(text))) return undefined;
  const isSure =
    (isTold || !isChinese(text)) &&
    (share >= SURE || (kind === 'chest' && share >= SURE_CHEST && isHeart(text)));
  // A value tells more than that somebody is in a bad state.
  const isWorse = isSure && (isDespair || tellsOf(text, BEFORE_VALUES));
  if (!isWorse && tellsGraveReading(measuredIn(said)))
    return { kind: 'reading', share: 1, isSure: true, isDespair: false };
  if (!risk && (isMereFever(opinion.kind, text) || isSmallBump(text))) return undefined;
  const isOther = kind === 'stroke' && share < SURE && !tellsOf(text, BY_STROKE);
  return (mayBe && !isOther) || risk
    ? { kind, share: risk ? Math.max(share, LIKELY) : share, isSure, isDespair: isDespair && !risk }
    : undefined;
}

const REMEMBERED = 3;

/** Also what was the matter a few sentences ago, as long as nobody has said that it is over. */
export function emergencyGoingOn(
  text: string,
  { said: own, before = [], ofThem, health }: Background = {},
): EmergencyKind | undefined {
  const said = [text, ...before.slice(0, REMEMBERED)];
  let hasPassed = false;
  for (const [place, sentence] of said.entries()) {
    const alarm = alarmIn(sentence, {
      said: place ? undefined : own,
      before: before.slice(place),
      ofThem: place ? undefined : ofThem,
      health,
    });
    // Nobody who spoke of dying is well again by a word.
    if (alarm?.isSure && (!hasPassed || alarm.isDespair)) return alarm.kind;
    hasPassed ||= isOver(sentence) || wasLongAgo(sentence);
  }
  return undefined;
}
