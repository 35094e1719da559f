import { orFitter, topicAnswer } from './fitter';
import { groupMeant, kinNamed } from '../../person/person';
import { isAgeAlone, monthsOf } from '../../person/ageTold';
import { whoIsMeant } from '../../person/whoIsMeant';
import { callIn, type Draft } from '../../advice/gate';
import { mayHaveAtAge } from '../../advice/may/mayHave';
import { sendsBy } from '../../urgency/soonSaid';
import { because } from '../../core/reasons';
import { replyTo, replyToAge, type Reply } from '../../topics/askedFor';
import { replyToNext } from '../../topics/askedNext';
import { asks, BETWEEN_CLAUSES, isTold } from '../../topics/asks';
import { heardAs, isAnswered, isSaidSo, rowMeant, rowMeantByAny } from '../../topics/meaning/nearestRow';
import { COMMON_THINGS, thingNamed } from '../../topics/commonThings';
import { patternLike } from '../../topics/classics';
import { saidEveryday } from '../../everyday/saidEveryday';
import { findTopic, type FoundTopic } from '../../topics/findTopic';
import { nameOf, type Topic } from '../../topics/topic';
import { saidInOrder } from '../../topics/whenToGo';
import type { Answerer, Question } from './answer';
import {
  chosenBy,
  groupIn,
  isNone,
  isShort,
  leavesMatter,
  matterMeant,
  meantInstead,
  clearerNow,
  spokenBesides,
  spokenOf,
  talkOf,
  tellsOfOthers,
  withoutBackground,
  type Matter,
} from './matterOfTalk';
import { BY_HAND } from './earlierOfThem';
import type { Next } from './next';
import { mayAnswer } from './mayAnswer';
import { onNearMatter } from './nearMatter';
import { again, nextPiece, nextStep } from './nextStep';
import { guessing, notCaught, replyToOffered } from './misheardAnswer';
import { isSaid } from './sayOnce';
import { toldAnswer } from './toldAnswer';
import { answerWith, onTopic } from './topicAnswer';
import { withMedicine } from './withMedicine';

/** "第二个" or "都不是", where several matters were offered. */
export const choiceAnswer: Answerer = (question) => {
  const chosen = chosenBy(question);
  const { matter } = talkOf(question.earlier);
  // What was offered of the matter itself is answered out of it.
  if (chosen && matter && rowMeant(chosen, matter.found.topic)?.like === chosen)
    return followUpAnswer({ ...question, text: chosen });
  if (chosen) {
    const group = groupMeant(chosen, question.person);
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

type Speaker = (next: Next) => Draft | undefined | Promise<Draft | undefined>;

/** What is said of a formula to whoever is expecting refuses it itself. */
const refusesItself = ({ found }: Matter, { person }: Question) =>
  found.shelf === 'classics' && person.group === 'expecting' && { isRefusal: true as const };

/** A reply that was written for just that, unless it was heard before. */
const written = (text: string | undefined, { heard, topic, matter, question }: Next): Draft | undefined =>
  text && !isSaid(text, heard)
    ? { text, about: topic.words, isReply: true, ...refusesItself(matter, question) }
    : undefined;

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
  if (!isShort(text) || !tellsOfOthers(text) || /[能可说]|走的|世|不(?:同意|让|信)/.test(text))
    return undefined;
  const group = groupMeant(text, question.person);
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

/** In signs: whoever says more asks of just their case. */
const BRIEF = 9;

/** "要拍片吗" and "能坐飞机吗", of whatever it is. */
const onAnyMatter: Speaker = (next) => {
  const { text, matter } = next;
  const things = [matter.found.ofAll?.things, COMMON_THINGS];
  return asks(text) && text.length <= BRIEF
    ? written(things.map((one) => thingNamed(text, one)?.text).find(Boolean), next)
    : undefined;
};

/** "我妈有糖尿病，那个能吃不" asks whether she may, unless others say the whole of it. */
function wishIn(text: string, topic: Topic): string {
  const wish = withoutBackground(text);
  return !wish || wish === text || isSaidSo(text, topic) ? text : wish;
}

/** In signs: "咋回事" */
const IN_A_WORD = 6;
function replyInAWord(text: string, { found }: Matter): string | undefined {
  const reply = text.length <= IN_A_WORD ? replyTo(text, found) : undefined;
  return reply?.to && reply.text;
}

/** What is written for just what they say next. */
const onTheMatter: Speaker = (next) => {
  const { question, text, topic, heard, matter } = next;
  // Many ages have rows of their own, and most of them are of others.
  const isNews = (one: string) => !isSaid(one, heard);
  const isFit = mayAnswer(question);
  const rowFor = (said: string) =>
    rowMeantByAny(said, topic, (row) => isNews(row.text) && isFit(row)) ?? rowMeantByAny(said, topic, isFit);
  const row = isAgeAlone(text) ? undefined : rowFor(wishIn(text, topic));
  const offered = replyToOffered(text, topic);
  const meant = offered ?? row?.text;
  // Whoever asks on after an answer wants another one, unless it tells when not to wait.
  if (!meant || !(isNews(meant) || callIn(meant))) return undefined;
  const about = `${topic.words}，${text}`;
  if (!isNews(meant)) return { text: again(meant), about, isReply: true };
  if (row) because('row', () => `${row.surety.toFixed(1)} like ${row.like}`);
  const guessed = offered ? undefined : heardAs(text, row!);
  // "要紧吗" and "会传染吗" are asked of any matter, and need no guess.
  const isOfAny = guessed && isShort(text);
  const plainly = isOfAny && written(replyToNext(text, topic) ?? replyInAWord(text, matter), next);
  if (plainly) return plainly;
  // "要手术吗" has its answer for anything, before a guess.
  const ofAny = isOfAny && onAnyMatter(next);
  if (ofAny) return ofAny;
  const nearby = guessed && onNearMatter(next);
  if (nearby) return nearby;
  const said = written(saidInOrder(meant, text, topic), next);
  if (!said) return undefined;
  return {
    ...said,
    ...(guessed && !sendsBy(meant, 'now') && guessing(guessed, meant, question, matter)),
    about,
    isForSign: isShort(text),
  };
};

/** Whether they may have or do a thing decides a rule, by all that they have, unless just that was written. */
const onWhatTheyMay: Speaker = async ({ question, text, topic, matter, heard }) => {
  // What a child may eat goes by its age.
  const isByAge = matter.found.group === 'child' && /[吃喝]/.test(text);
  // "一岁不到能喝牛奶？我听说不行啊"
  const clauses = isByAge ? text.split(BETWEEN_CLAUSES) : [];
  const ofAge = clauses.map((clause) => mayHaveAtAge(clause, monthsOf(question))).find(Boolean);
  if (ofAge) return { text: ofAge, isReply: true, isSettled: true };
  if (!isByAge && isAnswered(text, topic)) return undefined;
  const reply = replyTo(withMedicine(text, question.earlier), matter.found);
  return reply?.verdictOn && !isSaid(reply.text, heard) ? replyWithin(question, matter, reply) : undefined;
};

/** "口干手心热", told of a state of the body that is another one. */
const onOtherPattern: Speaker = ({ text, matter }) => {
  const like = matter.found.shelf === 'classics' && isTold(text) ? patternLike(text) : undefined;
  return like && { text: `听着更像${like.name}：${like.row.signs}。对得上两三样，才像。`, about: like.name };
};

/** Of what was sold beside the first answer nobody hears again. */
async function replyWithin(question: Question, matter: Matter, reply: Reply): Promise<Draft> {
  const { found } = matter;
  const { blocks, ...draft } = await answerWith(
    { ...found, orElse: undefined, share: 1 },
    [],
    question,
    reply,
  );
  return {
    ...draft,
    ...refusesItself(matter, question),
    blocks: blocks?.filter(({ type }) => type !== 'product'),
  };
}

/** "我有糖尿病", after "头晕", asks what that makes of it. */
const onTheirIllness: Speaker = ({ question: { person }, text, topic, matter, heard }) => {
  if (withoutBackground(text) || isSaidSo(text, topic)) return undefined;
  const said = [text, ...(person.said ?? [])];
  const told = saidEveryday(matter.asked.text, { ...person, said })?.text;
  return told && !isSaid(told, heard) ? { text: told, isRefusal: true } : undefined;
};

/** "那咋办" */
const onMore: Speaker = ({ question, matter }) => nextStep(question, matter);

/** "我有癫痫" is noted. */
const onThemselves: Speaker = ({ question, text }) => (asks(text) ? undefined : toldAnswer(question));

/** "三岁" */
const onTheirAge: Speaker = (next) =>
  isAgeAlone(next.text) ? written(replyToAge(next.matter.found.months, next.topic)?.text, next) : undefined;

/** Who may answer what is said next of a matter; the first who has something to say does. */
const SPEAKERS: readonly Speaker[] = [
  onWhatTheyMay,
  onTheirAge,
  onTheirKin,
  onTheirIllness,
  onTheMatter,
  onOtherPattern,
  onAnyMatter,
  onNearMatter,
  onThemselves,
  onMore,
];

async function spoken(next: Next): Promise<Draft | undefined> {
  for (const speaker of SPEAKERS) {
    const draft = await speaker(next);
    if (!draft) continue;
    because('within the talk', () => `${speaker.name}, on ${nameOf(next.topic)}`);
    return draft;
  }
  return undefined;
}

/** From this share on somebody has surely turned to another matter. */
const SURELY_TURNED = 0.85;
const SAYS_SO = /^[^，。]{0,4}(?:对了|另外|换个|顺便|再问个|还有(?:个|件)?(?:事|问题))/;
/** In signs: "背痒" */
const BARE = 4;
const saysSo = (text: string): boolean => text.length <= BARE || SAYS_SO.test(text) || !!kinNamed(text);

/** A short next sentence is about what the talk is about: "那晚上呢", "四岁", "没用". */
export const followUpAnswer: Answerer = async (question) => {
  const { text, earlier, person, photo, file, heard = [] } = question;
  if (photo || file || !earlier.length) return undefined;
  const talk = talkOf(earlier);
  const instead = meantInstead(question, talk.matter);
  if (instead) {
    because('within the talk', () => `meant instead: ${nameOf(instead.topic)}`);
    return answerWith(instead, [], question);
  }
  const group = groupIn(text, person, talk.matter);
  const matter = atAge(matterMeant(text, talk), question);
  if (matter && turnsToAsker(text, matter)) return undefined;
  const anew = atAge(matter && clearerNow(text, matter, group), question);
  if (anew) {
    because('within the talk', () => `clearer now: ${nameOf(anew.found.topic)}`);
    return answerWith(anew.found, [], { ...question, text: anew.asked.text, person: { ...person, group } });
  }
  const found = matter ? spokenBesides(text, group) : spokenOf(text, group);
  if (!matter) {
    const together = talk.told && !found ? findTopic(`${talk.told}，${text}`, group) : undefined;
    return together && answerWith(together, [], question);
  }
  if (ASKS_ANEW.test(text)) return undefined;
  if (found)
    because(
      'turn',
      () => `from ${nameOf(matter.found.topic)} to ${nameOf(found.topic)} ${found.share.toFixed(2)}`,
    );
  const turnTo = async (other: FoundTopic, isSure: boolean): Promise<Draft | undefined> => {
    because('within the talk', () => `turned to ${nameOf(other.topic)}${isSure ? '' : ', perhaps'}`);
    const asked = { ...question, person: { ...person, group } };
    if (isSure) return topicAnswer(asked);
    const draft = await onTopic(asked);
    if (!draft || draft.guess || other.topic === matter.found.topic) return orFitter(question, draft);
    const { first: guess, blocks = [] } = guessing(nameOf(other.topic), draft.text, question, matter);
    return orFitter(question, { ...draft, guess, blocks: [...(draft.blocks ?? []), ...blocks] });
  };
  if (found && leavesMatter(text, found, matter))
    return turnTo(found, found.share >= SURELY_TURNED || saysSo(text));
  const next: Next = { question, text, heard, matter, topic: matter.found.topic, group, found };
  const answer = await spoken(next);
  if (answer) return orFitter(question, answer);
  // What the matter has no answer to, and has a name of its own, is asked about for itself.
  if (!found || !text.includes(found.word)) return orFitter(question, notCaught(question, matter, found));
  // "对，便秘" names what is spoken of, and wants to hear more of it.
  const more = found.topic === matter.found.topic ? nextPiece(question, found.topic) : undefined;
  return more ? { text: more, about: found.word } : turnTo(found, false);
};
