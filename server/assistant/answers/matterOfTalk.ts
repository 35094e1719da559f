import { isMereDenial } from '@/hearing/danger/wordsHeard';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { KIN, neverExpect } from '../../person/kin';
import { whoIsMeant } from '../../person/whoIsMeant';
import { mattersNamedIn } from '../../advice/may/mayHave';
import { tellsWhoAlone } from '../../person/ageTold';
import { groupNamed, type Group } from '../../person/person';
import { nearestRows } from '../meaning/nearestRow';
import { askedFor, asks, isTold, replyToSign } from '../../topics/askedFor';
import { classicIn, patternLike } from '../../topics/classics';
import { replyToNext } from '../../topics/askedNext';
import { thingNamed } from '../../topics/commonThings';
import { findTopic, nearestTopics, soundsLike, type FoundTopic } from '../../topics/findTopic';
import { OF_ELDERS, OF_ILLNESS } from '../../topics/ofIllness';
import { OF_MEDICINES } from '../../topics/ofMedicines';
import { writtenForHer } from '../../topics/writtenForHer';
import { wordsIn } from '../../topics/wordsIn';
import type { Asked } from './answer';
import { illnessWithSign } from './illnessWithSign';
import { clausesOf, rowNearest } from './saidOfTopic';
import { valueToldIn } from './readingsAnswer';
import { smallTalkIn } from './smallTalkAnswer';

/** What a talk is about, and the sentence that began it. */
export type Matter = {
  found: FoundTopic;
  asked: Asked;
  /** Whom it is about, where that is not the asker. */
  group?: Group;
};

type Talk = {
  matter?: Matter;
  /** What it was about before, the latest first. */
  left: readonly Matter[];
  /** What was told of it, or before anybody knew what it was about. */
  told: string;
};

const OFFER = /你[想要]问的是[^。？]*/;

/** "我妈也有" */
export const tellsOfOthers = (text: string): boolean =>
  new RegExp(`^(?:那|我|我们|家里?)*的?${KIN}[^，。]{0,4}(?:也|都|呢|一样)`).test(text);

/** What an answer offers to choose from. */
export const offeredIn = (answer: string): string[] =>
  [...(OFFER.exec(answer)?.[0] ?? '').matchAll(/「([^「」]+)」/g)].map(([, name]) => name);

const PLACE = /^(?:我(?:想问|说)的?是)?第?([一二三123])个?[吧的。.!！]*$/;
const YES = /^(?:是|对|嗯+|就是|没错|可以|好)(?:的|啊|呀|这个)?[。.!！]*$/;

/** The name that somebody takes of those that were offered: "第二个", or "对" where it was one. */
export function chosenBy({ text, offered = [] }: Pick<Asked, 'text' | 'offered'>): string | undefined {
  const place = PLACE.exec(text.trim())?.[1];
  if (place) return offered['123一二三'.indexOf(place) % 3];
  return offered.length === 1 && YES.test(text.trim()) ? offered[0] : undefined;
}

/** From these shares on another complaint is meant: whoever asks may ask it of the present one. */
const MEANT = { asked: 0.7, told: 0.35 };
/** From this share on a sign may belong to what was told before. */
const AS_WELL = 0.03;
/** Whoever says more says what it is about. */
export const isShort = ({ length }: string): boolean => length <= 8;

/** "褪黑素能吃吗", "泡脚有用吗" */
const isThing = (text: string, word: string) =>
  new RegExp(`(?:[能可要该想]|有没有必要)[^，。]{0,3}${escaped(word)}`).test(text) ||
  new RegExp(
    `[吃喝用贴抹打]点?${escaped(word)}|${escaped(word)}(?:(?:能|可以|可不可以|行)(?:自己)?[吃喝用贴抹打不买泡做]|有用|管用|有效|行吗|好吗|好不好|行不行|可以吗|有关系|有影响|要不要|会加重|会这样)`,
  ).test(text);
const escaped = (word: string) => word.replace(/[+.()]/g, '\\$&');

/** "没怀孕", "不咳" and "睡得还行" */
const isDenied = (text: string) =>
  /(?:还行|还好|挺好|不错|够的?|正常|[不没](?:疼|痛|痒|烧|咳|吐|晕|麻|肿))[了的啊呀]*$/.test(text) ||
  /^[我也都]*(?:没有?|不|未)(?:再|怎么|太)?(?:怀孕|发?烧|咳|[疼痛痒吐拉肿晕麻]|[出流]血|受伤|摔|吃药|喝酒|抽烟|过敏|感冒)/.test(
    text,
  );

/** What may have brought a complaint about, where one is spoken of already. */
export const isCause = (text: string) =>
  isShort(text) &&
  /压力|加班|熬夜|搬家|换了?(?:个新)?工作|出差|着凉|淋雨|空调|[吃喝]了|生气|吵架/.test(text) &&
  !/\d|药|[片丸散剂]$|胶囊|漏|忘|下周|下个?月|明天|后天|会生气|洛芬|好一?[点些]|见好|没用|[吃喝]了[^，。]{0,3}(?:头|胃|肚|恶|想吐|难受|疼|胀)/.test(
    text,
  ) &&
  !asks(text);

/** What troubles the asker makes no father fall. */
export const mayCause = (text: string, { found, group = found.group }: Matter): boolean =>
  isCause(text) &&
  !(
    (group === 'child' || group === 'elder') &&
    /^我(?:自己)?(?:压力|加班|熬夜|生气|最近|也|很|太)/.test(text)
  );

/** "和八珍汤有什么区别" asks of two. */
export const COMPARES = /^(?:那|它)*[和跟与比]|区别|怎么分|怎么区分|一样吗|不一样|哪个好/;

/** Whoever speaks of these has turned to them, complaint or not. */
const LEADS_ELSEWHERE: readonly string[] = ['firstAid', 'ownApp', 'classics'];

/** What a sentence is about, be it a complaint or what Chinese medicine calls by a name of its own. */
export const spokenOf = (text: string, group?: Group): FoundTopic | undefined =>
  classicIn(text) ?? writtenForHer(text, group) ?? illnessWithSign(text, group) ?? findTopic(text, group);

/** "平时怎么预防" */
const NAMES_NOTHING =
  /^(?:那|我|平时|以后|在家|日常|该|要)*(?:怎么|如何|咋)(?:预防|防|避免|缓解|调理|保养|护理|治|办|弄)[呢啊呀好]*[？?]?$/;

/** The same of who has spoken of something already: what they have besides is no new matter. */
export function spokenBesides(text: string, group?: Group): FoundTopic | undefined {
  const told = withoutBackground(text);
  return told && !NAMES_NOTHING.test(told) ? spokenOf(told, group) : undefined;
}

/** "是不是上火" and "跟压力有关吗" ask where the present matter comes from. */
export const asksForCause = (text: string): boolean =>
  /^(?!.*(?:是不是|会不会是?)[^，。]{0,3}(?:不?[能可要该]|[吃喝用做]))(?:.*(?:是不是|会不会是|会不会得|会不会(?=中风|猝死|瘫|瞎|聋|癌)|该不会是?|是[^，。吃喝用做打敷早晚先]{1,8}还是|难道是|^[^吃喝用做]{1,6}有(?:没有)?关系吗?|[跟和与].{1,8}(?:有关|有没有关|关系)|(?:引起|造成|导致)的?吗)|(?:这|那)?(?:就|也)?是[^，。]{2,6}吗)/.test(
    text,
  );

/** "已经两个月了" and "我今年五十五" tell more of what is spoken of. */
const OF_THE_SAME =
  /^(?:我|他|她|都|也|已经|有|快|大概|差不多|持续|反反复复)*(?:今年)?[\d一二两三四五六七八九十半几好多]+个?(?:天|周|星期|礼拜|月|年|小时|岁)?[多半]?(?:了|啦)?[。！!]*$|^\d+(?:\.\d+)?$|^[我有点好很真特别]*(?:担心|害怕|着急|慌)[死了啊]*$|^我?(?:还|已经|也|都)*(?:没)?(?:结婚|生过?孩子|离婚)[了的]*$/;

/** "咳嗽一下都疼" speaks of the pain. */
const HURTS_AT_ALL = /(?:一下|一动|一碰|一走|一咳|一笑|的时候)[^，。]{0,3}(?:疼|痛)[^，。吗？?]{0,2}$/;

/** "他有高血压，在吃药" tells with what the complaint comes together. */
const HAS_BESIDES =
  /^(?:我|他|她|我?[爸妈])?(?:还|也|本来|一直|以前)*有[^，。怎么吗？?点些]{2,6}(?:病|症|高|低|史|压|糖|炎|喘|风|瘤)?(?:[，,][^？?]{0,8}药)?[。]?$/;

export const hasBesides = (text: string): boolean => HAS_BESIDES.test(text);

const BETWEEN_CLAUSES = /[，,。；;\s]/;
const TAKES = /^(?:我|他|她|人家|一直|天天|现在|还|也|在)*[吃打用]着?[^，。吗]{2,8}(?:的|呢|药)$/;

/** "她血压高", "放过支架的" */
const HAS_ILLNESS =
  /^(?!.*(?:孕|奶|月经|岁|孩子|宝宝|过敏|疼|痛)).{0,8}(?:病|症|炎|癌|痛风|哮喘|[压糖脂酸](?:也|有点|一直|本来|偏|很)*高|支架|起搏器|透析|高血[压脂])(?:[的了呢]|[\d一二两三四五六七八九十好几多]+年了?)*$/;

/** "她有糖尿病 乳果糖能喝吗" asks of lactulose, and "他血压高 吃缬沙坦的" of nothing: what somebody has lasts beside all they ask. */
export const withoutBackground = (text: string): string =>
  text
    .split(BETWEEN_CLAUSES)
    .filter(Boolean)
    .filter(
      (clause) =>
        asks(clause) || !(HAS_BESIDES.test(clause) || TAKES.test(clause) || HAS_ILLNESS.test(clause)),
    )
    .join('，');

/** "要做肠镜吗" asks whether the present matter needs it, and "有糖尿病能打吗" whether that speaks against it. */
const asksWithin = (text: string): boolean =>
  isShort(text) &&
  /^(?:那|还|我|他|她)*(?:(?:要不要|用不用|需要|要|该|得)(?:再|去)*(?:做|查|拍|照|抽|验).|有[^，。]{2,5}(?:还?能|可以|行))/.test(
    text,
  );

/** "胃疼能喝粥吗" asks of a complaint, and not whether one may have it. */
function namesOther(text: string, { found: { topic }, asked }: Matter): boolean {
  const own = mattersNamedIn(`${topic.words}，${asked.text}`).map(({ minding }) => minding);
  return mattersNamedIn(text).some(({ minding }) => !own.includes(minding));
}

/** From this share on another place of the app is meant. */
const OF_APP = 0.3;

/** How long somebody has it: an illness outlasts its medicine, and both outlast a bad night. */
const lastingOf = ({ ofAll }: FoundTopic): number =>
  ofAll === OF_ILLNESS ? 2 : ofAll === OF_MEDICINES || ofAll === OF_ELDERS ? 1 : 0;

/** In signs. */
const BRIEF = 14;
const BARE = 5;
const HARDLY_NAMED = 0.6;
/** The part of a sentence that the name of a complaint takes. */
const MOSTLY = 0.6;

/** "说是白内障" and "确诊痛风了" name what it is, whatever it was taken for. */
const SAYS_WHAT_IT_IS =
  /^(?:医生|大夫|医院|检查|报告|片子|他们)*(?:说是|说得了|说有|诊断(?:是|为|成)?|确诊(?:是|为|了)?|查出(?:来)?(?:是|有)?)/;

/** Whoever has just been hurt speaks of that, whatever the talk was about. */
const IS_HURT = /(?<!没有?|怕|别|防)(?:摔|跌|磕|撞|砸|烫|割|扎|咬|蛰)(?:倒|到|伤|破|着)?了(?!没|吗)/;

/** "背痒" */
const ACHES =
  /(头皮|额头|太阳穴|脸|眼睛?|耳朵?|鼻子?|嘴唇?|舌头?|牙|喉咙|嗓子|脖子|肩膀?|胳膊|手臂|手腕|手指|手心|手|胸口?|乳房|后?背|腰|肚子|胃|屁股|肛门|大腿|膝盖|小腿|腿|脚踝|脚后跟|脚趾?|指甲|头(?!孢))(?:也|都|还|又|老|总|有点|一直|特别|很|好)*[疼痛痒麻酸胀肿干红僵抽]/;

/** Whether a sentence complains of a part of the body of which nothing is written on the matter. */
export function achesElsewhere(text: string, { found: { topic }, asked }: Matter): boolean {
  const part = ACHES.exec(text)?.[1];
  if (!part || asked.text.includes(part)) return false;
  return ![topic.words, ...clausesOf(topic), ...Object.keys({ ...topic.signs, ...topic.things })].some(
    (one) => one.includes(part),
  );
}

/** From this nearness on a text of the matter was written on just what was said. */
const VERY_NEAR = 0.6;

/** Whether somebody speaks of another matter than the talk was about. What they eat and do is asked within it. */
export function leavesMatter(text: string, found: FoundTopic, matter: Matter): boolean {
  if (isExpecting(matter.asked.text) && neverExpect(whoIsMeant(text).others)) return true;
  if (
    NAMES_NOTHING.test(text) ||
    OF_THE_SAME.test(text) ||
    HAS_BESIDES.test(text) ||
    HURTS_AT_ALL.test(text) ||
    asksWithin(text)
  )
    return false;
  if (found.topic !== matter.found.topic && achesElsewhere(text, matter)) return true;
  if (SAYS_WHAT_IT_IS.test(text) && found.topic !== matter.found.topic && text.includes(found.word))
    return true;
  const { shelf } = matter.found;
  // Every question about the app is one of its own.
  if (shelf === 'ownApp' && found.shelf === 'ownApp')
    return found.topic !== matter.found.topic && found.share >= OF_APP;
  const isAsked = asks(text) || !!askedFor(text);
  // "吃什么补气" asks what is good against 气虚.
  if (shelf === 'classics' && isShort(text) && isAsked && ['food', 'upkeep'].includes(found.shelf))
    return false;
  const { signs, things } = matter.found.topic;
  // "和阳虚怎么分" still speaks of the one that was asked about.
  if (
    matter.found.shelf === 'classics' &&
    (found.shelf === 'classics' ? COMPARES.test(text) : !!patternLike(text))
  )
    return false;
  if (thingNamed(text, things) || (isTold(text) && thingNamed(text, signs))) return false;
  if (IS_HURT.test(text) && found.topic !== matter.found.topic && found.share >= MEANT.told) return true;
  const { topic } = matter.found;
  if ((asksForCause(text) && found.shelf !== 'classics') || (isShort(text) && replyToNext(text, topic)))
    return false;
  if (isShort(text) && !isAsked && replyToSign(text, matter.found.ofAll ?? {})) return false;
  // Who says nothing but "睡不着" has turned to that.
  const isBare = text.includes(found.word) && found.word.length >= text.length * MOSTLY;
  if (!isBare && !LEADS_ELSEWHERE.includes(found.shelf) && nearestRows(text, topic, VERY_NEAR).length)
    return false;
  if (found.topic === matter.found.topic || found.share < MEANT[isAsked ? 'asked' : 'told']) return false;
  if (lastingOf(matter.found) > lastingOf(found) && text.length <= BRIEF && rowNearest(text, topic))
    return false;
  const isNamed = text.toLowerCase().includes(found.word.toLowerCase());
  if (isDenied(text) || isMereDenial(text)) return false;
  // "叫得醒" tells of no bad sleep.
  if (!isAsked && !isNamed && text.length <= BARE && found.share < HARDLY_NAMED) return false;
  if (!namesOther(text, matter) && (isNamed ? isThing(text, found.word) : askedFor(text))) return false;
  if (found.area !== matter.found.area && mayCause(text, matter)) return false;
  if (!isAsked && soundsLike(text, matter.found.topic, matter.found.group) >= AS_WELL) return false;
  return !!found.isComplaint || LEADS_ELSEWHERE.includes(found.shelf) || !isShort(text);
}

/** Whom a sentence is about: whoever was spoken of, until somebody else is. */
export const groupIn = (text: string, { group }: Asked['person'], matter?: Matter): Group | undefined =>
  groupNamed(text) ?? group ?? (text.includes('我') ? undefined : matter?.group);

/** "都不是" */
export const isNone = (text: string): boolean => /^(?:都|全)?不(?:是|对)[的呢啊。.!！]*$/.test(text.trim());

/** How much more a sentence must sound like what was left than like the present matter. */
const RATHER = 4;

/** Whether anything that is written on a matter speaks of what somebody says. */
function knowsOf(text: string, { found: { topic } }: Matter): boolean {
  const words = wordsIn(text);
  return (
    !!thingNamed(text, isTold(text) ? topic.signs : topic.things) ||
    (words.length > 0 && clausesOf(topic).some((clause) => words.some((word) => clause.includes(word))))
  );
}

/** "我不爱吃红枣" after cold hands: it belongs to nothing that was spoken of, as far as anybody can tell. */
export const isStrangeTo = (text: string, matter: Matter): boolean =>
  text.length > BARE &&
  !asks(text) &&
  !OF_THE_SAME.test(text) &&
  !isCause(text) &&
  !HAS_BESIDES.test(text) &&
  !/(?:装|做|得|患|查出|换)[了过]|过敏/.test(text) &&
  !isDenied(text) &&
  !knowsOf(text, matter) &&
  soundsLike(text, matter.found.topic, matter.found.group) < AS_WELL;

/** Which matter of a talk a sentence is about: the present one, unless only one that was left knows of it. */
export function matterMeant(text: string, { matter, left }: Talk, group?: Group): Matter | undefined {
  if (!matter || !left.length) return matter;
  const knows = (one: Matter) => knowsOf(text, one);
  if (knows(matter)) return matter;
  const likeness = ({ found: { topic } }: Matter) => soundsLike(text, topic, group);
  const least = Math.max(AS_WELL, likeness(matter)) * RATHER;
  return left.find((one) => knows(one) || likeness(one) >= least) ?? matter;
}

const AGE = '[\\d一二两三四五六七八九十百半]+(?:个?多?月|岁|周|天)[半多大了]*';
/** "宝宝六个月", "是我爸", "怀孕八周" */
const TELLS_WHOM = new RegExp(
  `^(?:是|我|我家|家里|给|现在)*${KIN}(?:的|用|吃|今年|才|刚|都|快)*(?:${AGE})?$|^(?:我|她|现在|刚)*(?:怀孕|怀着?孕|孕)(?:了|着|中)?(?:${AGE})?$`,
);
/** From this share on it is known what that is with them. */
const KNOWN_OF_THEM = 0.35;

/** "没崴，两只脚都肿": what the matter was taken for has never happened. */
function withoutDenied(text: string, { asked, found: { topic } }: Matter, group?: Group): Matter | undefined {
  const [whole, denied] = /(?:没有?|不是)([^，。吗\s]{1,4})/.exec(text) ?? [];
  const isIts =
    !!denied &&
    !asked.text.includes(denied) &&
    topic.words.split(' ').some((word) => word.startsWith(denied));
  if (!isIts) return undefined;
  const told = `${asked.text}，${text.replace(whole!, '')}`;
  const found = nearestTopics(told, group).find((one) => one.topic !== topic);
  return found && { found, asked: { ...asked, text: told }, group };
}

/** What was found with less than this may turn out to be something else, and with this much it has. */
const CLEAR = { before: 0.4, now: 0.5, still: 0.1 };

/**
 * What a talk is about may be clear only from what is told next: whose it is, for a child's fever is another matter than a
 * grown-up's, or what comes along with "蹲下起来就晕".
 */
export function clearerNow(text: string, matter: Matter, group?: Group): Matter | undefined {
  const { asked, found: before } = matter;
  if (group && group !== before.group && TELLS_WHOM.test(text)) {
    const found = spokenOf(asked.text, group);
    const isTheirs = found && (found.group === group || found.isHers) && found.share >= KNOWN_OF_THEM;
    return isTheirs ? { found, asked, group } : undefined;
  }
  const other = withoutDenied(text, matter, group);
  if (other) return other;
  if (before.share >= CLEAR.before || asks(text)) return undefined;
  const told = `${asked.text}，${text}`;
  const found = spokenOf(told, group);
  const isClearer =
    found &&
    found.topic !== before.topic &&
    found.share >= CLEAR.now &&
    soundsLike(told, before.topic, group) < CLEAR.still;
  return isClearer ? { found, asked: { ...asked, text: told }, group } : undefined;
}

/** Whoever has Parkinson's and says "睡不着" has it still: what is asked next is mostly asked of that. */
const isAside = (text: string, found: FoundTopic, { found: before }: Matter): boolean =>
  text.length <= BRIEF && !LEADS_ELSEWHERE.includes(found.shelf) && lastingOf(found) < lastingOf(before);

/** From this share on what somebody meant instead is a matter of its own, and not more of the present one. */
const INSTEAD = 0.3;

/** What a talk is about once its last answer was taken back: what that had made of a sentence was never spoken of. */
function withoutMisheard(talk: Talk, before?: Asked): Talk {
  const { matter: made } = talk;
  if (!before || made?.asked !== before || before.text.includes(made.found.word)) return talk;
  const [matter, ...left] = talk.left;
  return { matter, left, told: '' };
}

/** "我是说热敷有没有用" asks it of what is spoken of. */
const OF_THE_PRESENT =
  /^[^，。]{0,12}(?:(?:能|可以|要不要|用不用)[^，。]{0,8}[吗么不]|有没有用|有用吗|管用吗|[好行]吗|[好行]不[好行])[？?]?$/;

/** The matter that somebody names in the place of the misheard one. A thing is asked about within a complaint. */
export function meantInstead({ takenBack, text, person }: Asked, present?: Matter): FoundTopic | undefined {
  if (!takenBack?.meant || OF_THE_PRESENT.test(text)) return undefined;
  const found = spokenOf(text, groupNamed(text) ?? person.group);
  if (present?.found.isComplaint && !found?.isComplaint) return undefined;
  const least = present ? MEANT.asked : INSTEAD;
  const isNamed = !!found && text.includes(found.word);
  if (present && NAMES_NOTHING.test(text)) return undefined;
  return found && (isNamed || found.share >= least) ? found : undefined;
}

function after(all: Talk, asked: Asked, before?: Asked): Talk {
  const { takenBack } = asked;
  const talk = takenBack && !takenBack.isUnclear ? withoutMisheard(all, before) : all;
  if (takenBack && !takenBack.meant) return talk;
  const instead = meantInstead(asked, talk.matter);
  if (instead) {
    const group = groupIn(asked.text, asked.person);
    return { matter: { found: instead, asked, group }, left: talk.left, told: asked.text };
  }
  const text = chosenBy(asked) ?? asked.text;
  if (isNone(text) || smallTalkIn(text)) return talk;
  const { told, left } = talk;
  const group = groupIn(text, asked.person, talk.matter);
  const matter = matterMeant(text, talk, group);
  const others = [talk.matter, ...left].filter((one) => one !== undefined);
  const anew = matter && clearerNow(text, matter, group);
  if (anew) return { matter: anew, left, told: [told, text].filter(Boolean).join('，') };
  if (tellsWhoAlone(text)) return talk;
  const leave = (now?: Matter) => others.filter((one) => one.found.topic !== now?.found.topic);
  const whole = [told, text].filter(Boolean).join('，');
  const found = matter
    ? spokenBesides(valueToldIn(asked) ?? text, group)
    : (spokenOf(valueToldIn(asked) ?? text, group) ?? findTopic(whole, group));
  if (found && !(matter && !leavesMatter(text, found, matter))) {
    // Whoever is angry with a child speaks of themselves.
    const now = { found, asked, group: found.area === 'mood' ? found.group : group };
    if (matter && isAside(text, found, matter)) return { matter, left: [now, ...left], told };
    return { matter: now, left: leave(now), told: matter ? text : whole };
  }
  return { matter, left: leave(matter), told: matter && (!isShort(text) || askedFor(text)) ? told : whole };
}

/** Each of those who may answer a question asks for it. */
const known = new WeakMap<readonly Asked[], Talk>();

/** What was asked before, the latest first, as one talk. */
export function talkOf(earlier: readonly Asked[]): Talk {
  const talk =
    known.get(earlier) ??
    earlier.reduceRight<Talk>((told, asked, place) => after(told, asked, earlier[place + 1]), {
      told: '',
      left: [],
    });
  known.set(earlier, talk);
  return talk;
}
