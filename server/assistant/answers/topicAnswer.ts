import type { RichBlock } from '@/chat/conversation/chatMessage';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { isChildForm } from '@/core/preferences/userPrefs';
import { productFor } from '../../shop/products';
import { gateFor, type Draft } from '../../advice/gate';
import { HANGS } from '../../advice/leaveOut';
import { sendsForHelp } from '../../advice/sendsForHelp';
import { because } from '../../core/reasons';
import { mayHaveAtAge, mayHaveGenerally } from '../../advice/may/mayHave';
import { acupointCard } from '../../topics/acupoints';
import { moveBlocks } from '../moves';
import { perhapsMeant, rowMeant, rowTold } from '../../topics/meaning/nearestRow';
import { replyTo, replyToAge, replyToSign, type Reply } from '../../topics/askedFor';
import { isTold } from '../../topics/asks';
import { thingNamed } from '../../topics/commonThings';
import { ASKS_TO_HELP, besideHer, besideIll } from '../../topics/besideHer';
import { calledByItself, DOUBTFUL, findTopic, type FoundTopic } from '../../topics/findTopic';
import { OF_MEDICINES } from '../../topics/ofMedicines';
import { nameOf, type Area, type AskedFor, type CareKind, type Topic } from '../../topics/topic';
import { PREGNANCY, PREGNANCY_FOOD } from '../../topics/withChild/pregnancy';
import { isNamedBeside, writtenForHer } from '../../topics/writtenForHer';
import { adviceText } from './adviceText';
import type { Answerer, Question } from './answer';
import { monthsOf } from '../../person/ageTold';
import { aboutWhomItAsks } from '../../person/person';
import { mattersIn } from './mattersIn';
import { leavesMatter, talkOf } from './matterOfTalk';
import { youMean } from './misheardAnswer';
import { personalNote } from '../../topics/personalNote';

const QUOTES: Record<Area, readonly string[]> = {
  sleep: [
    '《灵枢·口问》说：“阳气尽，阴气盛，则目瞑。”白天动得够，夜里才睡得深。',
    '《素问·上古天真论》说：“起居有常，不妄作劳。”睡和醒都有准点，身体自己会记住。',
    '《素问·五脏生成》说：“人卧血归于肝。”躺下来，修补就开始了。',
  ],
  food: [
    '《素问·脏气法时论》说：“五谷为养，五果为助，五畜为益，五菜为充。”样样有一点，就是好饭。',
    '《素问·痹论》说：“饮食自倍，肠胃乃伤。”留三分肚子，比什么都养胃。',
    '《论语·乡党》说：“食不语。”慢慢嚼，肠胃就少受累。',
  ],
  mood: [
    '《素问·上古天真论》说：“精神内守，病安从来。”心收得回来，身上就有了依靠。',
    '《道德经》说：“飘风不终朝，骤雨不终日。”再急的风雨，也有停的时候。',
    '《素问·举痛论》说：“思则气结。”想久了，就起来走一走，气会自己散开。',
  ],
  movement: [
    '《三国志》记华佗的话：“人体欲得劳动，但不当使极尔。”动一动，别过头。',
    '《吕氏春秋·尽数》说：“流水不腐，户枢不蠹，动也。”每天一点，胜过一次很多。',
    '《素问·宣明五气》说：“久坐伤肉，久立伤骨，久行伤筋。”坐一会儿，走一会儿，换着来最好。',
  ],
  body: [
    '《素问·四气调神大论》说：“不治已病治未病。”小毛病早一点照看，就少一回大麻烦。',
    '《素问·刺法论》说：“正气存内，邪不可干。”觉睡够，饭吃好，就是在养正气。',
    '《素问·上古天真论》说：“虚邪贼风，避之有时。”该添衣时添衣，该歇时就歇。',
  ],
};

/** One topic always brings the same one. */
const quoteFor = (area: Area, { words }: Topic) => QUOTES[area][words.length % QUOTES[area].length];

/** Comes before points and the rest, which are for others. */
export const pregnancyAnswer: Answerer = (question) => {
  const { text, person, earlier } = question;
  const { matter } = talkOf(earlier);
  const beside = besideHer(text, earlier) ?? (matter && besideIll(text, matter.asked.text));
  if (beside) return { text: beside, isCommon: true };
  const doing = matter?.found.topic.replies?.do;
  if (doing && ASKS_TO_HELP.test(text))
    return answerWith(matter.found, [], question, { text: doing, to: 'do' });
  if (person.group !== 'expecting') return undefined;
  const found = writtenForHer(text, person.group) ?? findTopic(text, person.group);
  const before = matter?.found;
  if (found && before && (before.isHers || before.topic === PREGNANCY) && found.topic !== before.topic) {
    if (isNamedBeside(text, found, before.topic)) return answerWith(found, [], question);
  }
  // What she has is spoken of until she turns to something else, and so is what knows of a pregnancy: "带环怀孕了".
  const isOfMatter =
    before?.isHers || !!thingNamed(text, { ...before?.topic.things, ...before?.topic.signs });
  if (found && matter && isOfMatter && !leavesMatter(text, found, matter)) return undefined;
  // What helps against a complaint says so itself, and so does a formula whom it is not for.
  const helps = before?.isComplaint || before?.topic === PREGNANCY;
  const knows =
    before?.shelf === 'classics' ||
    before?.ofAll === OF_MEDICINES ||
    !!thingNamed('怀孕', before?.topic.things) ||
    (found?.topic === PREGNANCY_FOOD && helps);
  if (before && knows && replyTo(text, before)) return undefined;
  // What is put on a wart is none of what she may do.
  if (before && MAY_USE_IT.test(text)) return answerWith(found ?? before, [], question, USES_NOTHING);
  return found?.isHers || found?.topic === PREGNANCY || found?.topic === PREGNANCY_FOOD
    ? answerWith(found, [], question)
    : undefined;
};

/** "怀孕了能用吗" */
const MAY_USE_IT =
  /^(?:那|要是|如果|我)*(?:怀孕|怀着(?:孩子|孕)|孕[妇期])[了的]?(?:时候)?(?:还|也)?(?:能不能|可不可以|能|可以)(?:[用抹涂擦贴吃喷滴打敷]|吃?药)(?:[吗么不])?[？?]?$/;
const USES_NOTHING: Reply = { text: PREGNANCY.replies!.medicine!, to: 'medicine' };

const IN_PREGNANCY = '怀孕的时候，药、药茶、艾灸和穴位，都问过产科医生再用。';

/** What somebody has besides is no matter of whom they ask about: "我怀孕了，儿子发烧怎么办". */
export const aboutThemAlone = (asked: Question): Question =>
  isExpecting(asked.text) && asked.person.group !== 'expecting'
    ? { ...asked, text: aboutWhomItAsks(asked.text) }
    : asked;

/** What rules find for them, whether or not something else fits better. */
export const onTopic: Answerer = async (asked) => {
  const question = aboutThemAlone(asked);
  const { text, person } = question;
  const [found, ...others] = mattersIn(question);
  // "汤咸点没事吧" is found near blood pressure, and with a child that is another matter.
  const first = found && (writtenForHer(nameOf(found.topic), person.group) ?? found);
  // A food that no topic speaks of sounds like all that people ask about food.
  const isKnown = first && (first.noted || text.includes(first.word) || thingNamed(text, first.topic.things));
  const ofChild = person.group === 'child' ? mayHaveAtAge(text, monthsOf(question)) : undefined;
  const generally = ofChild ?? (isKnown ? undefined : mayHaveGenerally(text));
  if (generally) return { text: generally, isReply: true, isSettled: true };
  const draft = first && (await answerWith(first, others, question));
  return draft && { ...draft, isSettled: others.length > 0 };
};

/** What of the advice goes with a reply to just that. */
const CARE_FOR: Partial<Record<AskedFor, readonly CareKind[]>> = {
  have: ['diet'],
  food: ['diet'],
  do: ['exercise'],
  point: ['acupoint'],
  inVain: ['lifestyle'],
};

/** The topic of somebody who asked for something certain: the reply first, then the heart of the rest. */
function answering(reply: Reply, whole: Topic): Topic {
  const { says, more, care = {}, points, move, doctor, ...topic } = whole;
  if (reply.text === says) return whole;
  if (reply.isOpen) return { ...whole, says: reply.text, more: [says, more].filter(Boolean).join('\n\n') };
  const kinds = (reply.to && CARE_FOR[reply.to]) ?? [];
  return {
    ...topic,
    says: reply.text,
    more: says,
    care: Object.fromEntries(kinds.flatMap((kind) => (care[kind] ? [[kind, care[kind]]] : []))),
    points: reply.to === 'point' ? points : undefined,
    move: reply.to === 'do' ? move : undefined,
    doctor: doctor === reply.text ? undefined : doctor,
  };
}

/** In signs. */
const ENOUGH = 10;

/**
 * What to do in an emergency stands behind what was asked: an alarm that is none teaches people to ignore the real one.
 * Whose words sound like danger reads it first all the same.
 */
function urgentApart(says: string): { first: string; urgent?: string } {
  const sentences = says.match(/(?<![^。！？])[^。！？]+[。！？]/g) ?? [says];
  const calm = sentences.filter((sentence) => !sendsForHelp(sentence));
  // "挂耳鼻喉科。" says too little by itself, and "都没有，就先歇两天" nothing.
  const isBare = calm.join('').length < ENOUGH || (calm[0] !== sentences[0] && HANGS.test(calm[0]));
  if (isBare || calm.length === sentences.length) return { first: says };
  return { first: calm.join(''), urgent: sentences.filter(sendsForHelp).join('') };
}

/** In signs. Whoever says more may be in danger all the same. */
const BRIEF = 16;

/** "输液手肿了" tells of what others ask about. */
const thingToldOf = (text: string, { things }: Topic) => replyToSign(text, { signs: things });

/** "布洛芬和对乙酰氨基酚哪个好" names both of what it asks about. */
const COMPARES = /[和跟与][^和跟与]{1,16}哪[个种样]/;

/** What somebody hears first of just what they asked or told. */
function replyFor(question: Question, found: FoundTopic): Reply | undefined {
  const { text } = question;
  const { topic, group } = found;
  const months = group === 'child' ? monthsOf(question) : undefined;
  const said =
    replyTo(text, found) ?? replyToSign(text, topic) ?? replyToAge(months, topic) ?? thingToldOf(text, topic);
  // A reply to just that question holds, and whether somebody may have a thing is known of just that thing.
  if (said?.to || said?.verdictOn) return said;
  // A complaint has its name, but of people and feelings everybody speaks in words of their own.
  const isFree = !!said || (found.area === 'mood' && isTold(text));
  // "拉稀吃什么" wants to know of it what others ask next: "吃什么".
  const asked = (COMPARES.test(text) ? '' : text.replace(found.word, '')) || text;
  if (!isFree || (said && perhapsMeant(said.text, asked, topic))) return said;
  const nearest = question.earlier.length ? rowMeant(asked, topic) : rowTold([asked, text], topic);
  return nearest ? { text: nearest.text, isOpen: isTold(text) || undefined } : said;
}

/** From this share on a question is about the app, of which nobody else knows. */
const SURELY_OURS = 0.4;

/** What is written on a matter, also on one that was found before. */
export async function answerWith(
  found: FoundTopic,
  others: readonly FoundTopic[],
  question: Question,
  said = others.length ? undefined : replyFor(question, found),
): Promise<Draft> {
  const { shelf, area, word, isSameForAll, isComplaint, orElse } = found;
  because('topic', () => `${nameOf(found.topic)}, on the shelf ${shelf}`);
  const reply = said && answering(said, found.topic);
  const topic = reply ?? found.topic;
  const { says, more, care = {}, doctor } = topic;
  const { prefs, person, now, earlier } = question;
  // What was said of the person and the season a moment ago is not said again, nor is their name.
  const isExpecting = person.group === 'expecting';
  const isNews =
    !reply &&
    !isSameForAll &&
    !isExpecting &&
    !earlier.some((asked) => findTopic(asked.text, asked.person.group)?.area === area);
  const besides = others.length
    ? `你还说到的，也先给一句：\n${others.map(({ word, topic: { says } }) => `- **${word}**：${says}`).join('\n')}`
    : orElse && `你要问的是${orElse.join('或')}，说一声，我接着讲。`;
  // Whoever asks when to see a doctor is told just that.
  const isWhole = shelf === 'firstAid' || said?.to === 'doctor';
  const { first, urgent } = isWhole ? { first: says } : urgentApart(says);
  const isAddressed = !person.name && !person.isWithheld && !earlier.length;
  const isGuess =
    found.share < DOUBTFUL &&
    !question.text.includes(word) &&
    // "香蕉可以吃" says itself what was heard.
    !question.text.includes(first.slice(0, 2)) &&
    !sendsForHelp(first);
  const opening = prefs.aiAddress && isAddressed ? `${prefs.aiAddress}，${first}` : first;
  const isCommon = shelf === 'firstAid' || (shelf === 'ownApp' && found.share >= SURELY_OURS);
  const about = {
    guess: isGuess ? youMean(calledByItself(found)) : undefined,
    // What a cold allows says nothing of the medicine that the talk is about.
    about: said?.verdictOn?.join('，') ?? word,
    isForAll: isSameForAll,
    isComplaint,
    isCommon,
    isReply: !!reply,
    // "中耳炎流水" tells of no head that was hit.
    ...(said?.isOpen && question.text.length <= BRIEF && question.text.includes(word) && { isForSign: true }),
    ...(said?.verdictOn && { isVerdict: true as const }),
  };
  if (prefs.aiDepth === 'brief' || prefs.aiStyle === 'concise') {
    return { text: [opening, urgent, besides, doctor].filter(Boolean).join('\n\n'), ...about };
  }
  return {
    text: adviceText({
      opening,
      more: [
        urgent,
        besides,
        more,
        isExpecting && !isSameForAll ? IN_PREGNANCY : undefined,
        isNews && prefs.personalizedRecommend ? personalNote(person, area, now) : undefined,
        isNews && prefs.aiClassicQuote ? quoteFor(area, topic) : undefined,
      ],
      care,
      doctor,
    }),
    blocks: await blocksOf({ ...found, topic }, question),
    ...about,
  };
}

async function blocksOf(
  { topic, isSameForAll }: FoundTopic,
  { text, prefs, person }: Question,
): Promise<RichBlock[]> {
  const { points = [], move, care = {}, opens = [] } = topic;
  const cards = await Promise.all(points.map((code) => acupointCard(code)));
  // Nothing is sold to a child, to somebody who is expecting, or beside a burn.
  const maySell =
    prefs.productRecommend &&
    !isChildForm(prefs) &&
    !isSameForAll &&
    person.group !== 'child' &&
    person.group !== 'expecting';
  const product = maySell
    ? productFor(text, { topic: topic.words, kinds: Object.keys(care), gate: gateFor(person, [text]) })
    : undefined;
  return [
    ...cards.map((acupoint) => ({ type: 'acupoint' as const, category: 'acupoint', acupoint })),
    ...(move ? moveBlocks(move) : []),
    ...(product ? [product] : []),
    ...opens.map((way) => ({ type: 'action' as const, action: 'open' as const, ...way })),
  ];
}
