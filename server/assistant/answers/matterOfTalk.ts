import { isExpecting } from '@/hearing/expecting/isExpecting';
import { KIN, neverExpect } from '../../person/kin';
import { whoIsMeant } from '../../person/whoIsMeant';
import { tellsWhoAlone } from '../../person/ageTold';
import { groupMeant, groupNamed, type Group } from '../../person/person';
import { isDenial, isAnswered, shareWithin } from '../../topics/meaning/nearestRow';
import { askedFor } from '../../topics/askedFor';
import { asks, BETWEEN_CLAUSES } from '../../topics/asks';
import { classicIn } from '../../topics/classics';
import { findTopic, nearestTopics, soundsLike, type FoundTopic } from '../../topics/findTopic';
import { OF_ELDERS, OF_ILLNESS } from '../../topics/ofIllness';
import { OF_MEDICINES } from '../../topics/ofMedicines';
import { writtenForHer } from '../../topics/writtenForHer';
import type { Asked } from './answer';
import { illnessWithSign } from './illnessWithSign';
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
const YES = /^(?:是|对|嗯|就是|没错|可以|好|行)[是对嗯就的啊呀吧这个，,。.!！ ]{0,6}$/;

/** The name that somebody takes of those that were offered: "第二个", or "对" where it was one. */
export function chosenBy({ text, offered = [] }: Pick<Asked, 'text' | 'offered'>): string | undefined {
  const place = PLACE.exec(text.trim())?.[1];
  if (place) return offered['123一二三'.indexOf(place) % 3];
  return offered.length === 1 && YES.test(text.trim()) ? offered[0] : undefined;
}
/** Whoever says more says what it is about. */
export const isShort = ({ length }: string): boolean => length <= 8;

/** What may have brought a complaint about, where one is spoken of already. */
export const isCause = (text: string) =>
  isShort(text) &&
  /压力|加班|熬夜|搬家|换了?(?:个新)?工作|出差|着凉|淋雨|空调|[吃喝]了|生气|吵架/.test(text) &&
  !/\d|药|[片丸散剂]$|胶囊|漏|忘|下周|下个?月|明天|后天|会生气|洛芬|好一?[点些]|见好|没用|[吃喝]了[^，。]{0,3}(?:头|胃|肚|恶|想吐|难受|疼|胀)/.test(
    text,
  ) &&
  !asks(text);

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
  const told = isDenial(text) ? '' : withoutBackground(text);
  return told && !NAMES_NOTHING.test(told) ? spokenOf(told, group) : undefined;
}

/** "他有高血压，在吃药" tells with what the complaint comes together. */
const HAS_BESIDES =
  /^(?:我|他|她|我?[爸妈])?(?:还|也|本来|一直|以前)*有[^，。怎么吗？?点些]{2,6}(?:病|症|高|低|史|压|糖|炎|喘|风|瘤)?(?:[，,][^？?]{0,8}药)?[。]?$/;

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

/** How long somebody has it: an illness outlasts its medicine, and both outlast a bad night. */
const lastingOf = ({ ofAll }: FoundTopic): number =>
  ofAll === OF_ILLNESS ? 2 : ofAll === OF_MEDICINES || ofAll === OF_ELDERS ? 1 : 0;

/** In signs. */
const BRIEF = 14;

/** From this share on a sentence speaks of another matter at all. */
const OTHER = 0.25;
/** Most that people say next is of the same matter: another one has to be so much likelier. */
const LIKELIER = 1.5;

/** From this share on the name of an illness is said of that illness. */
const ILLNESS = 0.7;

/** The part of a sentence that the name of a complaint takes where nothing else is said. */
const MOSTLY = 0.6;

/** "背痒" */
const ACHES =
  /(头皮|额头|太阳穴|脸|眼睛?|耳朵?|鼻子?|嘴唇?|舌头?|牙|喉咙|嗓子|脖子|肩膀?|胳膊|手臂|手腕|手指|手心|手|胸口?|乳房|后?背|腰|肚子|胃|屁股|肛门|大腿|膝盖|小腿|腿|脚踝|脚后跟|脚趾?|指甲|头(?!孢))(?:也|都|还|又|老|总|有点|一直|特别|很|好)*[疼痛痒麻酸胀肿干红僵抽]/;

/** Whether a sentence complains of a part of the body of which nothing is written on the matter. */
function achesElsewhere(text: string, { found: { topic }, asked }: Matter): boolean {
  const part = ACHES.exec(text)?.[1];
  if (!part || asked.text.includes(part)) return false;
  return !JSON.stringify(topic).includes(part);
}

/** Whether somebody speaks of another matter than the talk was about. */
export function leavesMatter(text: string, found: FoundTopic, matter: Matter): boolean {
  const { topic } = matter.found;
  if (isExpecting(matter.asked.text) && neverExpect(whoIsMeant(text).others)) return true;
  if (found.topic === topic || found.share < OTHER) return false;
  // "挂什么科" and "要做手术吗" ask it of what is spoken of.
  if (found.topic.isGeneral && asks(text)) return false;
  // "孕妇呢" asks it of her.
  if (/^那?[^，。]{2,3}呢[？?]?$/.test(text) && groupNamed(text)) return false;
  const within = shareWithin(text, topic);
  const isNamed = text.includes(found.word);
  const isBare = isNamed && found.word.length >= text.length * MOSTLY;
  // "医生说前列腺大", in a talk on getting up at night, and "睡不着怎么办" in one on living well.
  const isGraver =
    found.ofAll === OF_ILLNESS ||
    (found.isComplaint && !matter.found.isComplaint && !lastingOf(matter.found));
  const isIllness = isNamed && !!isGraver && found.share >= ILLNESS;
  // A cough may come with the fever that was spoken of: then it has a row there.
  return (
    achesElsewhere(text, matter) ||
    isIllness ||
    (isBare && !isAnswered(text, topic)) ||
    found.share > LIKELIER * within
  );
}

/** Whom a sentence is about: whoever was spoken of, until somebody else is. */
export const groupIn = (text: string, person: Asked['person'], matter?: Matter): Group | undefined =>
  groupMeant(text, person) ?? (person.meant || text.includes('我') ? undefined : matter?.group);

/** "都不是" */
export const isNone = (text: string): boolean => /^(?:都|全)?不(?:是|对)[的呢啊。.!！]*$/.test(text.trim());

/** From this share on something was named beside the matter. */
const NAMED = 0.5;

/** So much surer must one that was left have an answer than the present one. */
const SURER = 1.3;
const LEFT = 0.6;

/** Which matter of a talk a sentence is about: the present one, unless only one that was left has an answer to it. */
export function matterMeant(text: string, { matter, left }: Talk): Matter | undefined {
  if (!matter || !left.length) return matter;
  const least = Math.max(LEFT, SURER * shareWithin(text, matter.found.topic));
  return left.find(({ found }) => shareWithin(text, found.topic) >= least) ?? matter;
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
const ANEW = 0.7;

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
  const found = spokenOf(text, groupMeant(text, person));
  if (present?.found.isComplaint && !found?.isComplaint) return undefined;
  const least = present ? ANEW : INSTEAD;
  const isNamed = !!found && text.includes(found.word);
  // Whoever says once more what they asked of the present matter hasn't left it.
  if (present && (NAMES_NOTHING.test(text) || (found && !leavesMatter(text, found, present))))
    return undefined;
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
  const matter = matterMeant(text, talk);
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
  // What was named on the way may be asked about next: "查出来有幽门螺杆菌", in a talk on the stomach.
  const aside = matter && found && found.share >= NAMED ? [{ found, asked, group }] : [];
  return {
    matter,
    left: [...aside, ...leave(matter)],
    told: matter && (!isShort(text) || askedFor(text)) ? told : whole,
  };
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
