import { pointsNamedIn } from '../acupoints';
import { kinNamed, type Group } from '../../person/person';
import { isAgeAlone, monthsOf } from '../../person/ageTold';
import { whoIsMeant } from '../../person/whoIsMeant';
import { callIn, gateFor, type Draft } from '../../advice/gate';
import { sendsForHelp } from '../../advice/sendsForHelp';
import { because } from '../../core/reasons';
import { askedFor, asks, isTold, replyTo, replyToAge, replyToSign, type Reply } from '../topics/askedFor';
import { isMereDenial } from '@/hearing/danger/wordsHeard';
import { nearestRows, rowsNotFar } from '../meaning/nearestRow';
import { replyToNext } from '../topics/askedNext';
import { thingNamed } from '../topics/commonThings';
import { patternLike } from '../topics/classics';
import { findTopic, type FoundTopic } from '../topics/findTopic';
import { nameOf, type AskedFor, type Topic } from '../topics/topic';
import { wordsIn } from '../topics/wordsIn';
import type { Answerer, Asked, Question } from './answer';
import {
  asksForCause,
  asksWithin,
  chosenBy,
  groupIn,
  isCause,
  isGoodFor,
  isNone,
  isShort,
  leavesMatter,
  matterMeant,
  clearerNow,
  spokenOf,
  talkOf,
  tellsOfOthers,
  type Matter,
} from './matterOfTalk';
import { enquiryFor, repliesToEnquiry } from './enquiries';
import { ofAnyMatter } from './ofAnyMatter';
import { piecesOf, rowNearest, sentencesOf } from './saidOfTopic';
import { isSaid } from './sayOnce';
import { toldAnswer } from './toldAnswer';
import { answerWith, topicAnswer } from './topicAnswer';

/** How to press a point, for somebody who was told of one. */
const PRESSING: readonly (readonly [RegExp, string])[] = [
  [
    /天天|每天|经常|长期|几次/,
    '可以天天按，一天一两次就够，每个穴位一到三分钟。按青了或者越按越疼，就歇两天。',
  ],
  [/多久|多长|几分钟/, '每个穴位一到三分钟，按到酸胀就停，不用使劲。觉得舒服，一天再来一次。'],
  [/两边|哪边|左|右/, '两边都按，先按哪边都行；时间紧，就先按更酸的那一边。长在正中间的穴位只有一个。'],
  [
    /没感觉|没反应|不[酸胀]/,
    '没感觉，多半是偏了一点。用指腹在附近慢慢找，最酸的那一点就是，找到了再轻轻揉。',
  ],
  [
    /什么时候|[饭睡][前后]|早上|晚上/,
    '饭后过一小时再按，睡前按最容易放松。发着烧、很累或空着肚子的时候先不按。',
  ],
];

function pressingAnswer({ text, person, earlier }: Question): Draft | undefined {
  const wasTold = ({ text: asked, person: { group } }: Asked) =>
    pointsNamedIn(asked).length || findTopic(asked, group)?.topic.care?.acupoint;
  const answer =
    person.group !== 'expecting' &&
    /[按揉]/.test(text) &&
    earlier.some(wasTold) &&
    PRESSING.find(([asked]) => asked.test(text));
  return answer ? { text: answer[1] } : undefined;
}

/** "今晚吃什么好" asks about an evening, not about the knee that was talked of before. */
const ASKS_ANEW =
  /^(?!那).*(?:今[天晚早]|明[天早晚]|后天|周末|假期|[早午晚]上?[饭餐]).*(?:[吃喝做去玩穿](?:点|些)?(?:什么|啥|哪)|天气)/;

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

const TAKES_MEDICINE =
  /^(?:要不要|用不用|需不需要|该不该|能不能|要|用|得)?[^，。]{0,2}吃[^，。]{0,3}药(?:吗|行吗|可以吗)?[？?]?$/;
const OF_THINGS: readonly AskedFor[] = ['have', 'food', 'medicine'];

/** "能喝牛奶吗" is about milk, unless the matter has a word on it. */
function isAboutOther(text: string, { found: before }: Matter, found: FoundTopic | undefined): boolean {
  const reply = replyTo(text, before);
  return (
    !!found &&
    found.topic !== before.topic &&
    !isGoodFor(found, before) &&
    found.share >= 0.5 &&
    text.includes(found.word) &&
    asks(text) &&
    !asksWithin(text) &&
    !/呢[？?]?$/.test(text) &&
    // "要吃退烧药吗" is asked of the fever.
    !(reply?.to === 'medicine' && TAKES_MEDICINE.test(text)) &&
    !(reply && (!reply.to || !OF_THINGS.includes(reply.to) || reply.text.includes(found.word)))
  );
}

const TIMES: readonly (readonly [RegExp, RegExp])[] = [
  [/晚|夜|睡前/, /晚|夜|睡前/],
  [/早上|早晨|起床/, /早[上晨]|起床|起来/],
  [/中午|下午/, /中午|午[后饭睡]|下午/],
];
/** What is shorter answers nothing. */
const LEAST = 5;

/** What was told already has its answer there: "侧着睡有用吗". */
function toldAbout(text: string, topic: Topic): string | undefined {
  if (!asks(text)) return undefined;
  const words = wordsIn(text);
  const sentence = sentencesOf(topic).find(
    (one) => one.length >= LEAST && words.some((word) => one.includes(word)),
  );
  return sentence && `还是前面那一句：${sentence}。`;
}

/** What a matter says about a thing or a time that somebody names. */
function saidAbout(text: string, topic: Topic): string[] {
  const time = TIMES.find(([asked]) => asked.test(text))?.[1];
  const words = wordsIn(text);
  return piecesOf(topic).filter((piece) => time?.test(piece) || words.some((word) => piece.includes(word)));
}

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
function answerForOthers(question: Question, matter: Matter): ReturnType<Answerer> {
  const { found } = matter;
  const { text } = question;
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
}

const nextPiece = ({ heard = [], person, text }: Question, topic: Topic): string | undefined => {
  const { allows } = gateFor(person, [text]);
  return [...piecesOf(topic), topic.doctor, ...namesOf(topic)].find(
    (one) => one && allows(one) && !isSaid(one, heard),
  );
};

/** What was told already is named again, to choose one thing of it. */
const namesOf = ({ care = {} }: Topic): string[] =>
  Object.values(care)
    .flat()
    .map((piece, place) => AGAIN[place % AGAIN.length].replace('…', piece.split('：')[0]));
const AGAIN = [
  '前面说的「…」，先只做这一件，连着三天。',
  '这会儿最值得做的，是「…」，今天就能开始。',
  '再加一件「…」就够，别的先放一放。',
  '「…」也试两天，记一笔是轻了还是重了。',
];

const GOES_ON = /怎么(?:办|练|做|减|调)|还有|别的|继续|然后|详细|具体|多说|接着/;
const UNSURE = [
  '这一点我拿不准，先不随口说。',
  '这个我没有把握，不乱讲。',
  '这一句我答不好。',
  '这个要当面看的人才说得准。',
];
const HEARD = ['记下了。', '好，我记着。', '明白。', '嗯，知道了。', '我听着。'];
/** Whoever is low wants to be heard before they are advised. */
const LISTENING = [
  '我听着，你接着说。这样的时候，换谁都会难受。',
  '不用现在就想好怎么办。先喝口水，走两步，今晚睡过一觉再定，也来得及。',
  '你已经撑了很久了。把这些话也说给一个信得过的人听，有人陪着，会轻一点。',
  '难受不用藏着。夜里过不去的时候，12356 一直有人接。',
];
const END = [
  '这件事我知道的都说了。把这几天的样子记下来：什么时候重、做了什么会轻，去看医生时给他看，比我再说十句都管用。',
  '再往下，就要有人当面看一看了。不知道挂哪一科，先挂全科，或问分诊台。',
  '这件事先到这里吧。还有别的不舒服，也可以接着说。',
];

/** What nobody has written of the app, its makers know. */
const ASK_SERVICE: Draft = {
  text: '这一处我不清楚，不乱指路。问「联系客服」最快，不急的话写在「意见反馈」里，有人会看。',
  blocks: [
    { type: 'action', action: 'open', label: '联系客服', screen: '/settings-service' },
    { type: 'action', action: 'open', label: '意见反馈', screen: '/feedback' },
  ],
};

/** Whoever asks for the same place once more is led there once more. */
const wayAgain = (text: string, topic: Topic): Draft | undefined =>
  findTopic(text)?.topic === topic
    ? {
        text: again(topic.says),
        blocks: topic.opens?.map((way) => ({ type: 'action' as const, action: 'open' as const, ...way })),
      }
    : undefined;

/** "纸塞着呢" tells. */
const withoutNe = (text: string): string => text.replace(/呢[？?]?$/, '');

/** Nobody is asked back twice in a row, however much there is to know. */
const hasJustAsked = ({ heard = [] }: Question): boolean => /？$/.test(heard.at(-1)?.split('\n')[0] ?? '');

/** The next thing of the matter, for whoever tells more of it or asks what nobody has written about. */
function nextStep(question: Question, matter: Matter): Draft {
  const { topic, area, shelf, group } = matter.found;
  if (shelf === 'ownApp') return wayAgain(question.text, topic) ?? ASK_SERVICE;
  const { text, heard = [], earlier } = question;
  const goesOn = GOES_ON.test(text);
  const isAsked = asks(withoutNe(text));
  // What nobody has written about says little by itself: whoever knows more of the matter can say something to it.
  const enquiry = goesOn || isAsked || hasJustAsked(question) ? undefined : enquiryFor(question, matter);
  const heeded = area === 'mood' && !group && !isAsked && LISTENING.find((one) => !isSaid(one, heard));
  if (heeded && !enquiry) return { text: heeded };
  const said = goesOn ? [''] : isAsked ? UNSURE : HEARD;
  const opening = said[earlier.length % said.length];
  if (enquiry) return { text: opening + enquiry, isForSign: false };
  // What to do is worth more than whatever else is written, and then who can tell, and when.
  const { replies: { do: doing, doctor = topic.doctor } = {}, next: { watch = doctor } = {} } = topic;
  const { allows } = gateFor(question.person, [text]);
  const worth = goesOn ? [doing] : isAsked ? [doctor] : [watch, doctor];
  const whom = worth.find((one) => one && allows(one) && !isSaid(one, heard));
  const end = END.find((one) => !isSaid(one, heard));
  // Advice on something else is no answer to a question that nobody has written about.
  const more = isAsked ? (end ?? nextPiece(question, topic)) : (nextPiece(question, topic) ?? end);
  const next = whom ?? more ?? END.at(-1)!;
  return { text: opening + next, isForSign: false };
}

const IN_VAIN =
  /还是?[^，。？?吗不好行要]{1,4}[疼痛痒胀烦累响肿咳慌]$|了还?[^，。？?吗]{0,2}还[是在]?[^，。？?吗不要]{1,3}$|没用|没效|没(?:见)?好(?!不)|没好转|没变化|没改善|老不好|好不了|不管用|控制不[住下]|不见好|不起作用|^(?:还是|更|越来越)[^，。？?吗]{1,4}$|还[是在][^，。？?吗]{1,3}怎么办/;

/** "没用" and "还是疼" in full. */
const inFull = (text: string): string => (IN_VAIN.test(text) ? `照你说的做了，${text}，没有效果` : text);

/** "每天几点吃" after a question about medicine is about that. */
const TAKES_IT =
  /^(?:那|要|得|每天|一天|一次)*(?:几点|什么时候|饭[前后])?吃(?:一辈子|多久|几[片粒次]|多少)?(?:吗|呢)?[？?]?$/;
const withMedicine = (text: string, [before]: readonly Asked[]): string => {
  const had = MAY_I.test(text) && HAS_IT.exec(before?.text ?? '')?.[1];
  if (had) return had + text;
  return TAKES_IT.test(text) && /药|洛芬|他定|匹林|西林/.test(before?.text ?? '') ? `药${text}` : text;
};

/** "家里有布洛芬", and then "能吃吗" */
const HAS_IT =
  /^(?:我?家里?有|我?(?:还)?有|买了|朋友给了?|医生开了|听说|同事说)(?:点|些|一?[盒瓶包片])?([^，。？吗]{2,6})$/;
const MAY_I = /^(?:那|这个|我|他|她)*(?:能不能|能|可以)(?:吃|喝|用|抹|贴|打)[吗么]?[？?]?$/;

/** Of what was sold beside the first answer nobody hears again. */
async function replyWithin(question: Question, matter: Matter, reply: Reply): Promise<Draft> {
  const { found } = matter;
  const { blocks, ...draft } = await answerWith({ ...found, orElse: undefined }, [], question, reply);
  return {
    ...draft,
    ...refusesItself(matter, question),
    blocks: blocks?.filter(({ type }) => type !== 'product'),
  };
}

/** Short questions that say what they want to know by one word. */
const CERTAIN: readonly (readonly [RegExp, AskedFor])[] = [
  [
    /正常[吗不么]|算[多少]吗|多不多|多久.{0,3}一次|隔多久|几次|一[天次周].{0,4}(?:多少|几)|多少(?:合适|算)|什么程度/,
    'howMuch',
  ],
  [/会不会(?:再|反弹|复发|留|加重|好)|会(?:复发|反弹|留疤)吗|会.{0,3}再/, 'howLong'],
  [
    /拍片|核磁|CT|超声|[胃肠喉]镜|[验抽]血|[去看]医[院生]|要不要(?:带[他她]?)?去?看|住院|会(?:不会)?(?:聋|瞎|瘫|死|残|变傻)|要不?查|查过敏|要紧[吗么不]|严重吗|危险吗|(?:等|过|拖|观察)(?:一?[等下]|几天|两天|一阵)?再?(?:去?看)?[^，。]{0,3}(?:行吗|可以吗|来得及|行不行)|[该去]?(?:找谁|看哪个医生)|[怎哪].{0,3}查|查(?:什么|哪|些)|检查/i,
    'doctor',
  ],
  [
    /(?:多久|几天|什么时候|啥时候|多长时间).{0,2}(?:能|会|才)?(?:就?(?<!最)好|恢复|见效|看[到见]效果|有效果?|消|退|断根|过去)|(?:几岁|多大|几个月).{0,3}好|会好吗|能好吗|治得好|持续多久|^(?:那|大概|一般|得|要|需要)*(?:多久|多长时间|几天|几个月)(?:啊|呢|呀)?$/,
    'howLong',
  ],
  [
    /(?:抹|涂|擦|贴|滴)(?:点|些)?(?:什么|啥|哪)|(?:吃|用|抹|涂|开|买)(?:点|些)?(?:什么|哪[种个些]|啥)药|吃哪一?种|药膏|中成药|消炎药|止[疼痛]药/,
    'medicine',
  ],
  [/按(?:哪|什么|摩哪)|(?:哪|什么)[^，。]{0,2}穴|穴位/, 'point'],
  [/(?:吃|喝)(?:点|些)?(?:什么|啥)|忌口|食疗|不能[吃喝]什么/, 'food'],
  [
    /怎么(?:才能|能|控制|放松|缓解|练|锻炼|调整?|改|减|护理?|保养|预防|避免|睡|坐|躺|站|走|弄|做|处理|哄|劝|说|帮|照顾|防)/,
    'do',
  ],
  [/为什么|为啥|怎么回事|怎么会|什么原因|有(?:没有)?(?:关系|影响)|有关吗/, 'why'],
];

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

/** What should not be told in passing, where it was not told before. */
const NEW_SIGN =
  /比(?:以前|平时|上次|往常)|从来没这么|平躺|躺平|憋醒|张不开|咽不下|看不清|怕光|听不[见清]|抬不起|疹|吐|(?<![猪鸭鸡羊毛贫])血(?![压糖脂流管红小])|抽[筋搐]|喘|肿|(?<!全)发?麻(?![药醉])|晕|昏|瘦了|尿不出/;
/** "头不晕" tells of no sign. */
const IS_DENIED =
  /^[^，。]{0,4}(?:不|没有?|也没)(?:怎么)?(?:[晕吐喘肿麻烧抽]|[出流]血|见红)|(?:正常|没事|没问题)[了的]?$/;
const SEE_TODAY = '多了一样，就别只在家里看了：今天去看一次医生，把前后怎么变的说给他听。';
const IF_WORSE = '人没精神、喘或叫不醒，马上打 120。';

/** Whoever asks for these once more is told them once more, in short. */
const REPEATED: readonly AskedFor[] = ['doctor', 'medicine', 'point', 'food', 'howLong'];

/** In signs. */
const LONG = 14;

/** From this share on a question that the matter has no word on is about another one. */
const LIKELY_ASKED = 0.4;

/** "我妈在透析" and then "我能吃香蕉吗": what another has is nothing of the asker's. */
function turnsToAsker(text: string, { asked }: Matter): boolean {
  const before = whoIsMeant(asked.text);
  const now = whoIsMeant(text, before);
  return (
    !before.self &&
    now.self &&
    !now.others.length &&
    /我(?:自己)?[也还就]?(?:能|可以|可不可以|适合)/.test(text)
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
type Speaker = (next: Next) => Draft | undefined | Promise<Draft | undefined>;

/** What is said of a formula to whoever is expecting refuses it itself. */
const refusesItself = ({ found }: Matter, { person }: Question) =>
  found.shelf === 'classics' && person.group === 'expecting' && { isRefusal: true as const };

/** A reply that was written for just that, unless it was heard before. */
const written = (text: string | undefined, { heard, topic, matter, question }: Next): Draft | undefined =>
  text && !isSaid(text, heard)
    ? { text, about: topic.words, isReply: true, ...refusesItself(matter, question) }
    : undefined;

const signAnswer: Speaker = (next) => {
  const { text, topic } = next;
  const own = isTold(text) ? replyToSign(text, topic) : undefined;
  const draft = written(own?.text, next);
  if (draft) return { ...draft, isForSign: isShort(text) };
  // When not to wait is said as often as somebody tells of it.
  const urgent = own && callIn(own.text);
  return urgent ? { text: `还是那句：${urgent}`, about: topic.words, isReply: true } : undefined;
};

const enquiryAnswer: Speaker = ({ question, matter, topic }) => {
  const text = repliesToEnquiry(question, matter);
  return text ? { text, about: topic.words, isReply: true } : undefined;
};

const ageAnswer: Speaker = (next) =>
  isAgeAlone(next.text) ? written(replyToAge(next.matter.found.months, next.topic)?.text, next) : undefined;

const nextAnswer: Speaker = (next) => {
  const { text, topic } = next;
  const reply = replyToNext(text, topic);
  const draft = written(reply, next);
  if (draft) return { ...draft, isForSign: isShort(text) };
  // What was said already is still the answer, rather than what holds of anything.
  return reply && asks(text) ? { text: again(reply), about: topic.words } : undefined;
};

const patternAnswer: Speaker = ({ text, matter }) => {
  const like = matter.found.shelf === 'classics' && isTold(text) ? patternLike(text) : undefined;
  return like && { text: `听着更像${like.name}：${like.row.signs}。对得上两三样，才像。`, about: like.name };
};

/** Where it is this clear what somebody has, that says where it comes from. */
const SURELY_THIS = 0.7;

/** "是流感不" names another illness, of which its own topic knows. */
const otherIllnessAnswer: Speaker = ({ text, topic, found, matter }) => {
  if (matter.found.share >= SURELY_THIS) return undefined;
  const named = namedIn(text, found);
  if (!named || named === topic || !asksForCause(text) || thingNamed(text, topic.things)) return undefined;
  const whom = named.replies?.doctor ?? named.doctor;
  return whom && found?.isComplaint
    ? { text: `是不是它，要查过才知道。${whom}`, about: named.words }
    : undefined;
};

const causeAnswer: Speaker = ({ text, topic, matter, found, heard }) => {
  const isNamed = thingNamed(text, topic.things) ?? thingNamed(text, matter.found.ofAll?.things);
  if (!asksForCause(text) || isNamed) return undefined;
  const cause = causeOf(text, topic, namedIn(text, found));
  if (!cause) return undefined;
  return { text: isSaid(cause, heard) ? again(cause) : cause, about: topic.words };
};

/** In short, but "挂眼科。" says too little by itself. */
const again = (text: string) => `还是那句：${/^[^。]{8,}。|[^]+/.exec(text)![0]}`;

/** What people tell of anything that they have. */
const toldOfAnyAnswer: Speaker = (next) =>
  asks(next.text) ? undefined : written(replyToSign(next.text, next.matter.found.ofAll ?? {})?.text, next);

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

const callAnswer: Speaker = (next) => {
  const sign = newSignIn(next);
  if (!sign) return undefined;
  const ofAll = replyToSign(next.text, { signs: next.matter.found.ofAll?.signs })?.text;
  if (ofAll && sendsForHelp(ofAll)) return written(ofAll, next);
  const call = callAgainst(sign, next.topic);
  return call ? { text: `那就别等：${call}。` } : undefined;
};

const newSignAnswer: Speaker = (next) => {
  const { heard } = next;
  if (!newSignIn(next)) return undefined;
  return !isSaid(SEE_TODAY, heard) ? { text: `${SEE_TODAY}\n\n${IF_WORSE}` } : undefined;
};

/** What somebody wants to know of the matter, in one word or in full. */
const wantedOf = (text: string, asked: string): AskedFor | undefined =>
  CERTAIN.find(([words]) => words.test(text))?.[1] ?? askedFor(asked);

/** How much it must sound like one where nothing else is written. */
const RATHER_THAN_NONE = 0.06;

/** "没蛀牙" tells of no hole. */
const thingIn = (text: string, { things }: Topic): string | undefined =>
  (isTold(text) ? replyToSign(text, { signs: things }) : thingNamed(text, things))?.text;

/** What the matter says to what was asked, or else whatever is nearest to it. */
const askedAnswer: Speaker = (next) => {
  const { question, text, heard, matter, topic } = next;
  const asked = inFull(withMedicine(text, question.earlier));
  const to = wantedOf(text, asked);
  const reply = replyTo(asked, matter.found, to);
  if (reply && !isSaid(reply.text, heard)) return replyWithin(question, matter, reply);
  const isRepeated = reply?.to && (REPEATED.includes(reply.to) || (reply.to === 'do' && /怎么/.test(text)));
  const own = [thingIn(text, topic), rowNearest(text, topic)];
  const row = own.map((one) => written(one, next)).find(Boolean);
  if (row) return row;
  const said = [
    isRepeated ? again(reply.text) : undefined,
    ...saidAbout(text, topic),
    ...ofAnyMatter(text, to, matter.found),
    toldAbout(text, topic),
  ].find((one) => one && !isSaid(one, heard));
  if (said) return { text: said };
  // What sounds a little like a question that is written about is nearer than none.
  const nearest = asks(text) ? askedFor(asked, RATHER_THAN_NONE) : undefined;
  return written(nearest && topic.replies?.[nearest], next);
};

/** "加班" after a headache */
const broughtAboutAnswer: Speaker = ({ text, heard, topic }) => {
  const why = isCause(text) ? topic.replies?.why : undefined;
  return why && !isSaid(why, heard) ? { text: `那多半有关系。${why}` } : undefined;
};

const otherAnswer: Speaker = ({ question, text, topic, group, found }) =>
  found && asks(text) && found.topic !== topic && found.share >= LIKELY_ASKED
    ? topicAnswer({ ...question, person: { ...question.person, group } })
    : undefined;

/** What is not far from it says more than a question back. */
const notFarAnswer: Speaker = (next) =>
  asks(withoutNe(next.text)) || isMereDenial(next.text)
    ? undefined
    : firstNew(rowsNotFar(next.text, next.topic), next);

/** Whoever says more may speak of something that nobody has written about. */
const goingOnAnswer: Speaker = ({ question, text, matter }) =>
  text.length <= LONG || wantedOf(text, inFull(withMedicine(text, question.earlier)))
    ? nextStep(question, matter)
    : undefined;

/** From this nearness on a text of the matter was written on just what was said, whatever words it has. */
const VERY_NEAR = 0.6;

/** "已经按住了，纸塞着呢" after a nosebleed. Whether somebody may have a thing is known of just that thing. */
const nearAnswer: Speaker = (next) =>
  isMereDenial(next.text) || askedFor(next.text) === 'have'
    ? undefined
    : firstNew(
        nearestRows(next.text, next.topic).flatMap(({ text, nearness }) =>
          nearness >= VERY_NEAR ? [text] : [],
        ),
        next,
      );

const firstNew = (texts: readonly string[], next: Next): Draft | undefined =>
  texts.map((one) => written(one, next)).find(Boolean);

const onPressing: Speaker = ({ question }) => pressingAnswer(question);
const forOthers: Speaker = ({ question, matter }) => answerForOthers(question, matter);
const onWhatWasTold: Speaker = ({ question }) => toldAnswer(question);

/** What is written on the matter alone: the first that has something new speaks. */
const OF_MATTER: readonly Speaker[] = [
  signAnswer,
  enquiryAnswer,
  ageAnswer,
  nextAnswer,
  otherIllnessAnswer,
  onPressing,
  forOthers,
  callAnswer,
  nearAnswer,
  patternAnswer,
  causeAnswer,
];

/** And what holds of others too, for whoever has not turned to something else. */
const OF_OTHERS: readonly Speaker[] = [
  toldOfAnyAnswer,
  newSignAnswer,
  askedAnswer,
  broughtAboutAnswer,
  otherAnswer,
  onWhatWasTold,
  notFarAnswer,
  goingOnAnswer,
];

async function firstOf(speakers: readonly Speaker[], next: Next): Promise<Draft | undefined> {
  for (const speaker of speakers) {
    const draft = await speaker(next);
    if (!draft) continue;
    because('within the talk', () => `${speaker.name}, on ${nameOf(next.topic)}`);
    return draft;
  }
  return undefined;
}

/** A short next sentence is about what the talk is about: "那晚上呢", "四岁", "没用". */
export const followUpAnswer: Answerer = async (question) => {
  const { text, earlier, person, photo, file, heard = [] } = question;
  if (photo || file || !earlier.length) return undefined;
  const talk = talkOf(earlier);
  const group = groupIn(text, person, talk.matter);
  const matter = atAge(matterMeant(text, talk, group), question);
  if (matter && turnsToAsker(text, matter)) return undefined;
  const anew = atAge(matter && clearerNow(text, matter, group), question);
  if (anew)
    return answerWith(anew.found, [], { ...question, text: anew.asked.text, person: { ...person, group } });
  const found = spokenOf(text, group);
  if (!matter) {
    const together = talk.told && !found ? findTopic(`${talk.told}，${text}`, group) : undefined;
    return together ? answerWith(together, [], question) : pressingAnswer(question);
  }
  if (ASKS_ANEW.test(text)) return undefined;
  if (found && leavesMatter(text, found, matter) && !repliesToEnquiry(question, matter))
    return topicAnswer({ ...question, person: { ...person, group } });
  const next: Next = { question, text, heard, matter, topic: matter.found.topic, group, found };
  const own = await firstOf(OF_MATTER, next);
  return own ?? (isAboutOther(text, matter, found) ? undefined : firstOf(OF_OTHERS, next));
};

/** Whoever goes on about a matter is not asked what they mean, however little is known of it. */
export const goOnAnswer: Answerer = (question) => {
  const { text, earlier, photo, file } = question;
  const matter = photo || file || !earlier.length ? undefined : talkOf(earlier).matter;
  return matter && text.length <= LONG && !turnsToAsker(text, matter)
    ? nextStep(question, matter)
    : undefined;
};
