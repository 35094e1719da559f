import { isCutFinger } from '@/hearing/danger/isCutFinger';
import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { withoutQuestions } from '../advice/withoutQuestions';
import { monthsOf } from '../person/ageTold';
import { graveIllnessesIn } from '../illnesses/saidToIll';
import { asks } from '../topics/asks';
import { aboutWhomItAsks, groupMeant, type Person } from '../person/person';
import { SIGNS } from './allSigns';
import { heardUrgency, type HeardUrgency } from './heard';
import { placeNamed } from './placeNamed';
import { SOON, type Sign } from './sign';
import { isDyed, surelyTold, wasOnlyHot } from './surelyTold';
import { WHOM, type Known, type Whom } from './whom';

/** In sentences. */
const JUST_NOW = 2;

type Told = { text: string; said?: string; person: Person };

const FOR_WHOM = ' · ';

/** What is known of whom somebody speaks, with what this sentence tells of them. */
function knownOf(said: string, person: Person): Known {
  // What its mother has is no child's.
  const group = groupMeant(said, person);
  const isOfChild = group === 'child' && person.group !== 'child';
  const { health = '', said: before = [], age } = isOfChild ? ({} as Person) : person;
  const months = monthsOf({ text: said, earlier: before.map((text) => ({ text })), person });
  return {
    // "更年期吃激素安全吗" is asked by somebody who takes none.
    health: [withoutQuestions(aboutWhomItAsks(said)), health, ...before.map(withoutQuestions)].join('；'),
    age,
    months: months ?? (age && age * 12),
    group,
  };
}

const whomIn = (known: Known): string[] =>
  Object.entries(WHOM).flatMap(([whom, isOf]) => (isOf(known) ? [whom] : []));

/** In signs: nobody hears more of their own words again. */
const MOST_QUOTED = 14;
/** What is well, how old they are, and since when. */
const TELLS_LESS =
  /没事|止住|[不没][疼痛闷烧喘]|好了|岁|[天周月年]前|到现在了?$|^都?[^，。]{0,6}(?:小时|钟头)了$/;

/** So likely must it be where it is heard how soon they have to go, and not of what they tell. */
const LIKELY = { now: 0.4, today: 0.5 } as const;
/** And a part of it, to be said again. */
const IS_IT = 0.3;

/** Of gums that bleed it is known when they can't wait: no artery is cut. */
export const isFromGums = (said: string): boolean =>
  /^(?!.*(?:拔|撞|摔|打|晕|喷|大口|吐|青|紫|黑|烧|没力|喘)).*(?:牙龈|刷牙|牙缝)[^。]{0,8}血(?!压)/.test(said);

/** "不用老抽血": nobody loses any by that, unless the place goes on bleeding. */
export const isOnlyDrawn = (said: string): boolean =>
  /[抽验查采]血/.test(said) &&
  !/血(?![压糖脂管钾型])|止不|按[了住着]|渗|流|黑|柏油|青|紫|肿|晕|月经|伤口|口子/.test(
    said.replace(/[抽验查采]血/g, ''),
  );

const DIZZY_ON_STANDING =
  /^(?!.*(?:好了(?![一两几])|好多了|去年|(?<![没比如跟和])以前|小时候|晕倒|晕过去|昏|胸|喘|便|拉|吐|血(?![压糖脂管钾])|说话|说不|没力|没劲|麻|孕|疼|痛|烧|月经|例假|姨妈|汗|慌|疹|疙瘩|风团|荨麻|过敏|肿|痒|撞|摔|倒|不吃|没吃|转|生完|手术|药)).*(?:站起|起身|起床|起来|一站|蹲[^，。]{0,3}起)[^。]{0,8}(?:晕|[发眼前]黑)/;
/** In signs. */
const TELLS_NO_MORE = 20;

/** Whoever is dizzy only as they stand up has no rash that makes them faint. */
export const isFromStanding = (said: string): boolean =>
  said.length <= TELLS_NO_MORE && DIZZY_ON_STANDING.test(said);

/** "量了 108 62 站起来98": numbers, and when they were measured. What they mean is known elsewhere. */
const IS_MERE_NUMBERS = /^[\d\s.,，/量测了又再是有站坐躺着起来今昨天前后早中晚上刚才空腹饭餐]+$/;

/** Whoever tells of no body, and of nothing that happens to one, has no emergency without a name. */
const OF_BODY =
  /[疼痛晕昏吐血喘麻肿烧热烫抽黑紫青白抖颤汗慌闷噎卡憋呛尿拉泻伤摔跌撞咬蜇割毒药针刀火电煤气倒瘫歪醒醉孕胎产奶烂脓胀硬僵凉冷累困弱生扔咳耳鼻牙舌脑油便翻指\d]|水里|力|劲|看不|听不|说不|动不|喘|呼吸|心|胸|肚|意识|糊涂|胡话|反应|眼|死|活/;

/** What cannot wait and has no name is said in their own words. */
function byItself(said: string, heard: Pick<HeardUrgency, 'soon' | 'within'>): Sign | undefined {
  const soon =
    heard.soon === '120'
      ? '120'
      : (['now', 'today'] as const).find((one) => heard.within[one] >= LIKELY[one]);
  if (!soon || isFromGums(said) || isCutFinger(said) || IS_MERE_NUMBERS.test(said)) return undefined;
  // "有没有药吃了不抖" tells of nothing.
  const clauses = said.split(/[，,。；;！!？?\s]+/).filter((one) => one.length > 2);
  const telling = clauses.filter((one) => !asks(one) && !TELLS_LESS.test(one));
  // "从中午到现在了，要紧吗" tells since when, and not of what.
  if (!telling.length && clauses.some((one) => TELLS_LESS.test(one))) return undefined;
  const [most] = telling
    .map((one) => ({ one, share: heardUrgency(one).within[soon] }))
    .filter(({ share }) => share >= IS_IT)
    .sort((one, other) => other.share - one.share);
  if (!most && said.length <= MOST_QUOTED) return undefined;
  const told = most && most.one.length <= MOST_QUOTED ? `“${most.one}”，这样` : '这样';
  if (soon === 'today') return { soon, say: `${told}今天就去医院看一下。` };
  return soon === '120'
    ? { soon, say: `${told}不能等：马上打 120。`, until: '别走动，别自己开车去，旁边留个人。' }
    : {
        soon,
        say: `${told}别在家等，现在就去急诊。`,
        until: '叫人陪着，带上平时吃的药；人不对劲就打 120。',
      };
}
export const isOfNothingKnown = (sign: Sign): boolean => !Object.values(SIGNS).includes(sign);

const OF_MOTHERS: readonly string[] = ['怀孕', '刚生完', '刚流产', '喂奶', '在做试管'];
/** "28周了，头疼眼花" */
const IS_WITH_CHILD = /孕|胎|产检|[\d一二三四五六七八九十]周/;
/** Of whom a sign tells that only they can have. */
function couldBe(sign: string, whom: string, { group, months, health }: Known): boolean {
  // Anybody's eyes may be blurred.
  if (sign.startsWith(whom) && !IS_WITH_CHILD.test(health)) return false;
  if (/宝宝|孩子/.test(whom)) return group === 'child' && months === undefined;
  // Whoever takes lithium says so, or has said it; nobody says of waters that break that they are with child.
  return OF_MOTHERS.includes(whom) && group !== 'child' && group !== 'elder';
}

/** A fever is another sign with each of those whom it stands for; what only they can have tells of whom it is. */
const ARE_SEVERAL = new Set(
  Object.keys(SIGNS)
    .map((name) => name.split(FOR_WHOM)[0])
    .filter((sign, at, all) => all.indexOf(sign) !== at),
);

/** What somebody says now, with what is known of them besides. */
function situationOf({ text, said = spokenByThemselves(text), person }: Told) {
  const known = knownOf(said, person);
  const ofThem = whomIn(known);
  // "喝完酒没吃饭", and then "他打胰岛素的": what could wait before can't any more.
  const before = person.said?.slice(0, JUST_NOW) ?? [];
  const knownBefore = before.length ? whomIn(knownOf('', person)) : ofThem;
  return { said, known, ofThem, before, newly: ofThem.filter((whom) => !knownBefore.includes(whom)) };
}

function sureIn({ said, known, ofThem, before, newly }: ReturnType<typeof situationOf>): Sign | undefined {
  const told = [said, known.health, known.age && `${known.age}岁`].join('；');
  const name =
    surelyTold(said, { told, ofThem }) ??
    before.flatMap((one) => {
      const then = surelyTold(one, { told: one, ofThem: [] });
      const now = surelyTold(one, { told: `${one}；${said}`, ofThem: newly });
      return now && now !== then ? now : [];
    })[0];
  return name && SIGNS[name];
}

/** What is surely told by its words. */
export const sureSign = (told: Told): Sign | undefined => sureIn(situationOf(told));

/** Sugar helps before anybody comes: whoever shakes and sweats of it needs no ambulance yet. */
const LOW_SUGAR = SIGNS['血糖低、手抖出汗心慌 · 糖尿病'];
const TELLS_MORE_THAN_SUGAR =
  /[胸背][^，。]{0,3}[疼痛闷压]|喘|憋|麻|歪|说不|说话|看不|昏|晕倒|晕过去|抽|糊涂|迷糊|吐/;

/**
 * What cannot wait of all that somebody says now, as if it were the first sentence, by what is known of them besides: a
 * fever after chemotherapy is another sign than a fever.
 */
export const urgentSign = (asked: Told): Sign | undefined => signsTold(asked)[0];

/** The same, as long as it is known what it is: that tells more of what to do. */
export const namedSign = (asked: Told): Sign | undefined =>
  signsTold(asked).find((sign) => !isOfNothingKnown(sign));

/** Whatever cannot wait of it, the most urgent first. */
function signsTold(asked: Told): Sign[] {
  const situation = situationOf(asked);
  const { said, known, ofThem, before, newly } = situation;
  const sure = sureIn(situation);
  if (isFromStanding(said) || (sure === LOW_SUGAR && !TELLS_MORE_THAN_SUGAR.test(said)))
    return sure ? [sure] : [];
  const isTheirs = (name: string) => {
    const [sign, whom] = name.split(FOR_WHOM);
    if (!hasDrunk(name, said)) return false;
    // "宝宝才四十天，摸着烫" tells an age that nobody has reckoned.
    return (
      !whom ||
      ofThem.includes(whom) ||
      ((!ARE_SEVERAL.has(sign) || whom.endsWith('宝宝')) && couldBe(sign, whom, known))
    );
  };
  const { soon, names, within } = heardUrgency(said);
  if (names.some((one) => wasOnlyHot(one, said) || isDyed(one, { said, health: known.health }))) return [];
  const name = names.find((one) => isTheirs(one) && placeNamed(one, said) && tellsBesides(said, one));
  if (name && SIGNS[name] === LOW_SUGAR && !TELLS_MORE_THAN_SUGAR.test(said)) return [LOW_SUGAR];
  // What is urgent with others alone can wait with them.
  const canWait = names.some((one) => ARE_SEVERAL.has(one.split(FOR_WHOM)[0]));
  // Who says so themselves needs no words of ours for it, nor does whoever only names something.
  const untold = ofThem.filter(
    (whom) => within.week >= PERHAPS && !WHOM[whom as Whom]({ health: said }) && !said.includes(whom),
  );
  return (
    [
      sure,
      name ? SIGNS[name] : undefined,
      (canWait && soon !== '120') || !soon || !OF_BODY.test(said)
        ? undefined
        : byItself(said, { soon, within }),
      ...graveIllnessesIn(known.health).map((ill) => withIllness(ill.name, said)),
      ...untold.map((whom) => signOf(`${whom}，${said}`, whom)),
      ...newly.flatMap((whom) =>
        before
          .filter((one) => heardUrgency(one).within.week >= PERHAPS)
          .map((one) => signOf(`${whom}，${one}`, whom)),
      ),
    ]
      .filter((sign) => !!sign)
      // Of those that are as soon what has a name stands first.
      .sort((one, other) => SOON.indexOf(one.soon) - SOON.indexOf(other.soon))
  );
}

/** "他本来就有糖尿病啊" tells of no sore foot. */
function tellsBesides(said: string, name: string): boolean {
  const [, whom] = name.split(FOR_WHOM);
  return !whom || !said.includes(whom) || heardUrgency(said.replaceAll(whom, '')).within.week >= PERHAPS;
}

/** A missed tablet for sugar sounds like a glass without a meal. */
const hasDrunk = (name: string, said: string): boolean =>
  !name.startsWith('喝了酒') || /酒|喝[多大醉]|醉|[白红黄]的/.test(said);

/** What may be a sign of others, and is surely one of theirs. */
const PERHAPS = 0.15;
const SURELY = 0.8;
function withIllness(illness: string, said: string): Sign | undefined {
  const { soon, within } = heardUrgency(`${illness}，${said}`);
  return soon && within[soon] >= SURELY && heardUrgency(said).within.week >= PERHAPS
    ? byItself(said, { soon, within })
    : undefined;
}

const signOf = (text: string, whom: string): Sign | undefined => {
  const name = heardUrgency(text).names.find(
    (one) => one.endsWith(FOR_WHOM + whom) && hasDrunk(one, text) && placeNamed(one, text),
  );
  return name ? SIGNS[name] : undefined;
};
