import { kinNamed, type Group } from '../../person/person';
import { isAgeAlone, monthsOf } from '../../person/ageTold';
import { whoIsMeant } from '../../person/whoIsMeant';
import { callIn, type Draft } from '../../advice/gate';
import { sendsForHelp } from '../../advice/sendsForHelp';
import { because } from '../../core/reasons';
import { askedFor, asks, isTold, replyTo, replyToAge, replyToSign, type Reply } from '../../topics/askedFor';
import { isMereDenial } from '@/hearing/danger/wordsHeard';
import { fitOf, nearestRows, SURELY_FITS } from '../meaning/nearestRow';
import { replyToNext } from '../../topics/askedNext';
import { thingNamed } from '../../topics/commonThings';
import { patternLike } from '../../topics/classics';
import { findTopic, type FoundTopic } from '../../topics/findTopic';
import { nameOf, type AskedFor, type Topic } from '../../topics/topic';
import type { Answerer, Question } from './answer';
import {
  asksForCause,
  chosenBy,
  groupIn,
  hasBesides,
  isNone,
  isShort,
  isStrangeTo,
  leavesMatter,
  matterMeant,
  mayCause,
  meantInstead,
  clearerNow,
  spokenBesides,
  spokenOf,
  talkOf,
  tellsOfOthers,
  type Matter,
} from './matterOfTalk';
import { BY_HAND } from './earlierOfThem';
import { repliesToEnquiry } from './enquiries';
import { again, nextPiece, nextStep } from './nextStep';
import { ofAnyMatter } from './ofAnyMatter';
import { rowNearest } from './saidOfTopic';
import { notCaught } from './misheardAnswer';
import { isSaid } from './sayOnce';
import { toldAnswer } from './toldAnswer';
import { answerWith, topicAnswer } from './topicAnswer';
import { inFull, wantedOf } from './wantedNext';

/** "第二个" or "都不是", where several matters were offered. */
export const choiceAnswer: Answerer = (question) => {
  const chosen = chosenBy(question);
  if (chosen) {
    const group = kinNamed(chosen) ?? question.person.group;
    return topicAnswer({ ...question, text: chosen, person: { ...question.person, group } });
  }
  return question.offered?.length && isNone(question.text)
    ? { text: '好，那就不猜了。告诉我三样：哪里不舒服，多久了，什么时候最明显。' }
    : undefined;
};

/** "今晚吃什么好" asks about an evening, not about the knee that was talked of before. */
const ASKS_ANEW =
  /^(?!那).*(?:今[天晚早]|明[天早晚]|后天|周末|假期|[早午晚]上?[饭餐]).*(?:[吃喝做去玩穿](?:点|些)?(?:什么|啥|哪)|天气)/;

/** "我妈在透析" and then "我能吃香蕉吗": what another has is nothing of the asker's. */
function turnsToAsker(text: string, { asked }: Matter): boolean {
  const before = whoIsMeant(asked.text);
  const now = whoIsMeant(text, before);
  return (
    !before.self &&
    now.self &&
    !now.others.length &&
    !BY_HAND.test(text) &&
    /^我自己|我(?:自己)?[也还就]?(?:能|可以|可不可以|适合)/.test(text)
  );
}

/** A child is as old as was told on the way. */
const atAge = (matter: Matter | undefined, question: Question): Matter | undefined =>
  matter?.found.group === 'child'
    ? { ...matter, found: { ...matter.found, months: monthsOf(question) } }
    : matter;

/** What somebody says next of the matter that a talk is about. */
type Next = {
  question: Question;
  text: string;
  heard: readonly string[];
  matter: Matter;
  topic: Topic;
  /** Whom it is about. */
  group?: Group;
  /** What their sentence speaks of by itself. */
  found?: FoundTopic;
};
/** `isAsked` is a reply to just what was asked. */
type Candidate = (Draft & { isAsked?: boolean }) | undefined;
type Drafts = Candidate | readonly Candidate[];
type Speaker = (next: Next) => Drafts | Promise<Drafts>;

/** What is said of a formula to whoever is expecting refuses it itself. */
const refusesItself = ({ found }: Matter, { person }: Question) =>
  found.shelf === 'classics' && person.group === 'expecting' && { isRefusal: true as const };

/** A reply that was written for just that, unless it was heard before. */
const written = (text: string | undefined, { heard, topic, matter, question }: Next): Draft | undefined =>
  text && !isSaid(text, heard)
    ? { text, about: topic.words, isReply: true, ...refusesItself(matter, question) }
    : undefined;

/** Whoever was asked something tells it: that belongs to the matter, whatever else it sounds like. */
const afterEnquiry = ({ question, matter, topic }: Next): Draft | undefined => {
  const text = repliesToEnquiry(question, matter);
  return text ? { text, about: topic.words, isReply: true } : undefined;
};

/** "夜里更疼" and "三岁": what is written on a sign, on an age, or on what people tell of all such matters. */
const onWhatTheyTell: Speaker = (next) => {
  const { text, topic, matter } = next;
  // It is written for just what they tell of: "我在喂奶".
  const about = `${topic.words}，${text}`;
  const own = isTold(text) ? replyToSign(text, topic) : undefined;
  const draft = written(own?.text, next);
  if (draft) return { ...draft, about, isForSign: isShort(text), isAsked: isShort(text) };
  // When not to wait is said as often as somebody tells of it.
  const urgent = own && callIn(own.text);
  if (urgent) return { text: `还是那句：${urgent}`, about: topic.words, isReply: true };
  const ofAge = isAgeAlone(text) ? replyToAge(matter.found.months, topic) : undefined;
  const ofAll = written(
    (ofAge ?? (asks(text) ? undefined : replyToSign(text, matter.found.ofAll ?? {})))?.text,
    next,
  );
  return ofAll && { ...ofAll, about };
};

/** "遗传吗", "要一直吃吗": what people ask next of any illness. */
const onWhatComesNext: Speaker = (next) => {
  const { text, topic } = next;
  const reply = replyToNext(text, topic);
  const draft = written(reply, next);
  if (draft) return { ...draft, isForSign: isShort(text), isAsked: true };
  // What was said already is still the answer, rather than what holds of anything.
  return reply && asks(text) ? { text: again(reply), about: topic.words } : undefined;
};

const FAMILY = /[爸妈爷奶兄弟姐妹父母]|外[公婆]|家里人/;
/** "我妈有青光眼", said by somebody who asks about their own */
const isInFamily = (text: string, { found: { topic, word }, asked }: Matter): boolean =>
  !!topic.next?.kin &&
  text.includes(word) &&
  !asks(text) &&
  /(?:有过?|得过|得了|是)/.test(text) &&
  FAMILY.test(text) &&
  !FAMILY.test(asked.text);

/** "不遗传。" says too little by itself. */
const ENOUGH = 16;
const SAME_FOR_THEM = '办法一样，照前面说的做；年纪大、吃着药的，先问过医生。';

/** "我妈也有" */
const onTheirKin: Speaker = ({ question, matter, text }) => {
  const { found } = matter;
  if (isInFamily(text, matter)) return { text: found.topic.next!.kin! };
  if (!tellsOfOthers(text) || /[能可说]|走的|世|不(?:同意|让|信)/.test(text)) return undefined;
  const group = kinNamed(text);
  const theirs = group && findTopic(nameOf(found.topic), group);
  if (theirs && theirs.topic !== found.topic && theirs.share >= 0.5)
    return answerWith(theirs, [], { ...question, text: nameOf(theirs.topic) });
  if (group === 'child')
    return { text: '孩子和大人不一样，刚才说的先别照搬，尤其是药。把年纪和样子告诉我，我单独说。' };
  const theirsToo = thingNamed(text, found.ofAll?.signs)?.text ?? found.topic.next?.kin;
  if (theirsToo) return { text: theirsToo.length < ENOUGH ? theirsToo + SAME_FOR_THEM : theirsToo };
  const next = nextPiece(question, found.topic);
  return { text: `家里人也这样，办法差不多，各按各的力气来；正在吃药的，先问过医生。${next ?? ''}` };
};

/** What should not be told in passing, where it was not told before. */
const NEW_SIGN =
  /比(?:以前|平时|上次|往常)|从来没这么|平躺|躺平|憋醒|张不开|咽不下|看不清|怕光|听不[见清]|抬不起|疹|吐|(?<![猪鸭鸡羊毛贫])血(?![压糖脂流管红小])|抽[筋搐]|喘|肿|(?<!全)发?麻(?![药醉])|晕|昏|瘦了|尿不出/;
/** "头不晕" tells of no sign. */
const IS_DENIED =
  /^[^，。]{0,4}(?:不|没有?|也没)(?:怎么)?(?:[晕吐喘肿麻烧抽]|[出流]血|见红)|(?:正常|没事|没问题)[了的]?$/;
const SEE_TODAY = '多了一样，就别只在家里看了：今天去看一次医生，把前后怎么变的说给他听。';
const IF_WORSE = '人没精神、喘或叫不醒，马上打 120。';

/** "张不开嘴，马上去急诊", where the matter itself says that of a sign. */
const callAgainst = (sign: string, { says, replies = {}, signs = {}, doctor = '' }: Topic) =>
  [doctor, says, ...Object.values(signs), ...Object.values(replies)]
    .flatMap((text) => text.match(/[^。；]+/g) ?? [])
    .find((sentence) => sentence.includes(sign) && sendsForHelp(sentence));

/** What somebody tells for the first time and should not tell in passing. */
function newSignIn({ text, question: { earlier } }: Next): string | undefined {
  const sign = asks(text) || IS_DENIED.test(text) ? undefined : NEW_SIGN.exec(text)?.[0];
  // "流了点血" is no blood that nobody can stop.
  const isSlight = !!sign && /[血肿]/.test(sign) && /点/.test(text);
  return isSlight || earlier.some((one) => sign && one.text.includes(sign)) ? undefined : sign;
}

/** Where what they tell for the first time cannot wait, by what is written on the matter. */
const onDanger: Speaker = (next) => {
  const sign = newSignIn(next);
  if (!sign) return undefined;
  const ofAll = replyToSign(next.text, { signs: next.matter.found.ofAll?.signs })?.text;
  if (ofAll && sendsForHelp(ofAll)) return { text: ofAll };
  const call = callAgainst(sign, next.topic);
  return call ? { text: `那就别等：${call}。` } : undefined;
};

/** Whatever else is new and should not be told in passing. */
const onNewSign: Speaker = (next) => {
  const { heard } = next;
  if (!newSignIn(next)) return undefined;
  return !isSaid(SEE_TODAY, heard) ? { text: `${SEE_TODAY}\n\n${IF_WORSE}` } : undefined;
};

/** "已经按住了，纸塞着呢" after a nosebleed. Whether somebody may have a thing is known of just that thing. */
const nearestInMeaning: Speaker = (next) =>
  isMereDenial(next.text) || hasBesides(next.text) || askedFor(next.text) === 'have'
    ? undefined
    : nearestRows(next.text, next.topic).map((text) => written(text, next));

/** "口干手心热", told of a state of the body that is another one. */
const onOtherPattern: Speaker = ({ text, matter }) => {
  const like = matter.found.shelf === 'classics' && isTold(text) ? patternLike(text) : undefined;
  return like && { text: `听着更像${like.name}：${like.row.signs}。对得上两三样，才像。`, about: like.name };
};

/** An illness by its name: whether it is that one, only a doctor can tell. */
const IS_ILLNESS =
  /[癌瘤炎病菌梗]|慢阻肺|甲减|桥本|房颤|结石|息肉|痴呆|中风|甲亢|糖尿|风湿|骨折|脱垂|突出|抑郁/;

/** These are known by what somebody tells of them. */
const FOLK = /梅核气|五更泻|上火|落枕|积食|宫寒|汗疱疹|晕车|时差/;

/** What a sentence speaks of by its own name. */
const namedIn = (text: string, found?: FoundTopic): Topic | undefined =>
  found && text.includes(found.word) ? found.topic : undefined;

/** Whether it is just that: where it mostly comes from, and for an illness who can tell. */
function causeOf(text: string, { words, replies = {}, doctor }: Topic, named?: Topic): string | undefined {
  // "是慢阻肺吗" is found out where that illness is known.
  if (IS_ILLNESS.test(text) && !/[癌瘤]|白血病/.test(text) && named?.replies?.doctor)
    return `是不是它，要查过才知道。${named.replies.doctor}`;
  const { why, doctor: whom = doctor } = replies;
  if (!why && !whom) return undefined;
  if (IS_ILLNESS.test(text)) return `是不是它，要查过才知道。${whom ?? why}`;
  return FOLK.test(text) && words.split(' ').some((word) => text.includes(word))
    ? `听着像。${why ?? whom}`
    : why;
}

/** "是不是上火" and "昨晚加班了": where it comes from. */
const onCause: Speaker = ({ text, topic, matter, found, heard }) => {
  const why = mayCause(text, matter) ? topic.replies?.why : undefined;
  if (why && !isSaid(why, heard)) return { text: `那多半有关系。${why}` };
  const isNamed = thingNamed(text, topic.things) ?? thingNamed(text, matter.found.ofAll?.things);
  if (!asksForCause(text) || isNamed) return undefined;
  const cause = causeOf(text, topic, namedIn(text, found));
  return cause ? { text: isSaid(cause, heard) ? again(cause) : cause, about: topic.words } : undefined;
};

/** Whoever asks for these once more is told them once more, in short. */
const REPEATED: readonly AskedFor[] = ['doctor', 'medicine', 'point', 'food', 'howLong'];

/** Of what was sold beside the first answer nobody hears again. */
async function replyWithin(question: Question, matter: Matter, reply: Reply): Promise<Candidate> {
  const { found } = matter;
  const { blocks, ...draft } = await answerWith({ ...found, orElse: undefined }, [], question, reply);
  return {
    ...draft,
    ...refusesItself(matter, question),
    blocks: blocks?.filter(({ type }) => type !== 'product'),
    isAsked: !!reply.to,
  };
}

/** How much it must sound like one where nothing else is written. */
const RATHER_THAN_NONE = 0.06;

/** "没蛀牙" tells of no hole. */
const thingIn = (text: string, { things }: Topic): string | undefined =>
  (isTold(text) ? replyToSign(text, { signs: things }) : thingNamed(text, things))?.text;

const asAsked = (draft?: Draft): Candidate => draft && { ...draft, isAsked: true };

/** What the matter says to what was asked, or else what holds of any. */
const onWhatTheyAsk: Speaker = async (next) => {
  const { question, text, heard, matter, topic } = next;
  const asked = inFull(text, question.earlier);
  const to = wantedOf(text, asked);
  const reply = replyTo(asked, matter.found, to);
  const isRepeated = reply?.to && (REPEATED.includes(reply.to) || (reply.to === 'do' && /怎么/.test(text)));
  // What sounds a little like a question that is written about is nearer than none.
  const nearest = asks(text) ? askedFor(asked, RATHER_THAN_NONE) : undefined;
  return [
    reply && !isSaid(reply.text, heard) ? await replyWithin(question, matter, reply) : undefined,
    asAsked(written(thingIn(text, topic), next)),
    hasBesides(text) ? undefined : written(rowNearest(text, topic), next),
    isRepeated ? written(again(reply.text), next) : undefined,
    written(nearest && topic.replies?.[nearest], next),
  ];
};

/** "要拍片吗" and "多久能好", of whatever it is. */
const ofAll: Speaker = ({ question, text, heard, matter }) =>
  ofAnyMatter(text, wantedOf(text, inFull(text, question.earlier)), matter.found)
    .filter((one) => !isSaid(one, heard))
    .map((one) => ({ text: one }));

/** From this share on a question that the matter has no word on is about another one. */
const LIKELY_ASKED = 0.4;

const onOtherMatter: Speaker = ({ question, text, topic, group, found }) =>
  found && asks(text) && found.topic !== topic && found.share >= LIKELY_ASKED
    ? topicAnswer({ ...question, person: { ...question.person, group } })
    : undefined;

/** "我有癫痫" is noted. */
const onThemselves: Speaker = ({ question }) => toldAnswer(question);

/** In signs. */
const LONG = 14;

/** What to do next, or what a doctor would ask. Whoever says more may speak of something that nobody has written about. */
const goingOn = ({ question, text, matter }: Next): Draft | undefined => {
  if (isStrangeTo(text, matter) || (asks(text) && !isShort(text))) return notCaught(question, matter);
  return text.length <= LONG || wantedOf(text, inFull(text, question.earlier))
    ? nextStep(question, matter)
    : undefined;
};

/** Who may answer what is said next of a matter. */
const SPEAKERS: readonly Speaker[] = [
  onWhatTheyTell,
  onWhatComesNext,
  onTheirKin,
  onDanger,
  onOtherPattern,
  onCause,
  onNewSign,
  onWhatTheyAsk,
  nearestInMeaning,
  onOtherMatter,
  ofAll,
  onThemselves,
];

/** They speak by what was said in so many words. */
const CERTAIN: readonly Speaker[] = [onTheirKin, onDanger, onNewSign];

/** What is written for just this matter needs to fit less, and least of all a reply to just that question. */
const AHEAD = { own: 0.15, asked: 0.5, later: 0.1 };

const isOwn = (text: string, { replies, next, things, signs }: Topic): boolean =>
  [replies, next, things, signs].some((column) => Object.values(column ?? {}).includes(text));

function fitIn({ text, topic }: Next, draft: NonNullable<Candidate>): number {
  // Whether they may have it decides a rule.
  if (draft.isVerdict && askedFor(text) === 'have') return 1;
  const [first] = draft.text.split('\n');
  const fit = fitOf(first, text);
  // "为什么" has few words to go by.
  if (draft.isAsked && isShort(text)) return Math.max(LEAST.written, fit + AHEAD.asked);
  return fit + (draft.isAsked || isOwn(first, topic) ? AHEAD.own : 0);
}

/** What fits less is beside the matter as often as not; more so what nobody wrote for these words. */
const LEAST = { written: 0.55, unasked: 0.8 };

/** The first that surely answers what was said, or else what fits it best. */
async function fittest(next: Next): Promise<Draft | undefined> {
  let best: { draft: Draft; fit: number; speaker: string } | undefined;
  for (const speaker of SPEAKERS) {
    for (const draft of [await speaker(next)].flat()) {
      const fit = !draft ? 0 : CERTAIN.includes(speaker) ? 1 : fitIn(next, draft);
      const least = speaker === nearestInMeaning ? LEAST.unasked : LEAST.written;
      if (draft && fit >= least && fit > (best ? best.fit + AHEAD.later : 0))
        best = { draft, fit, speaker: speaker.name };
    }
    if (best && best.fit >= SURELY_FITS + AHEAD.own) break;
  }
  if (best) {
    const { fit, speaker } = best;
    because('within the talk', () => `${speaker}, on ${nameOf(next.topic)}, fits ${fit.toFixed(2)}`);
  }
  return best?.draft;
}

/** A short next sentence is about what the talk is about: "那晚上呢", "四岁", "没用". */
export const followUpAnswer: Answerer = async (question) => {
  const { text, earlier, person, photo, file, heard = [] } = question;
  if (photo || file || !earlier.length) return undefined;
  const talk = talkOf(earlier);
  const instead = meantInstead(question, talk.matter);
  if (instead) return answerWith(instead, [], question);
  const group = groupIn(text, person, talk.matter);
  const matter = atAge(matterMeant(text, talk, group), question);
  if (matter && turnsToAsker(text, matter)) return undefined;
  const anew = atAge(matter && clearerNow(text, matter, group), question);
  if (anew)
    return answerWith(anew.found, [], { ...question, text: anew.asked.text, person: { ...person, group } });
  const found = matter ? spokenBesides(text, group) : spokenOf(text, group);
  if (!matter) {
    const together = talk.told && !found ? findTopic(`${talk.told}，${text}`, group) : undefined;
    return together && answerWith(together, [], question);
  }
  if (ASKS_ANEW.test(text)) return undefined;
  if (found && leavesMatter(text, found, matter) && !repliesToEnquiry(question, matter))
    return topicAnswer({ ...question, person: { ...person, group } });
  const next: Next = { question, text, heard, matter, topic: matter.found.topic, group, found };
  return afterEnquiry(next) ?? (await fittest(next)) ?? goingOn(next);
};
