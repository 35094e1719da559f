import { guess } from '@/hearing/learning/guess';
import { learn } from '@/hearing/learning/learn';
import { mayHave, unknownFood, type Verdict } from '../advice/may/mayHave';
import { learnedFrom } from '../learning/learnedFrom';
import { because } from '../core/reasons';
import { SHELVES } from './allTopics';
import { askedAbout } from './askedAbout';
import { asks, BETWEEN_CLAUSES } from './asks';
import { replyToNext } from './askedNext';
import { COMMON_THINGS, thingNamed } from './commonThings';
import { findTopic, foundForSure, type FoundTopic } from './findTopic';
import type { Person } from '../person/person';
import { OF_MEDICINES } from './ofMedicines';
import type { AskedFor, Topic } from './topic';
import { saidInOrder } from './whenToGo';
import { namedFirst } from './wordsIn';

/** Whoever asks what to do about it wants all that helps. */
const ASKS_FOR_HELP = /怎么办|咋办|咋整|怎么弄$/;

/** What most say: something troubles them, and they ask for nothing certain. */
const NOTHING = '';

const learned = learnedFrom({
  name: 'asked-for',
  texts: () => lessons().flat(),
  learn: () => learn(lessons()),
  labelOf: (name) => (name ? (name as AskedFor) : undefined),
});

function lessons(): [wanted: string, question: string][] {
  return SHELVES.flatMap(({ name }) => askedAbout(name)).flatMap(({ questions, sorted }) => {
    const wanted = new Map(sorted.map(([group, question]) => [question, group]));
    return sorted.length
      ? questions.map((question) => [wantedIn(question, wanted.get(question)), question])
      : [];
  });
}

const wantedIn = (question: string, group = NOTHING): string =>
  group === 'do' && ASKS_FOR_HELP.test(question) ? NOTHING : group;

/** From this share on a group is meant: most sentences belong to none, so that each looks less likely than it is. */
const MEANT = 0.2;

/** What is said in so many words needs no guessing; the first that fits. */
const PLAINLY: readonly (readonly [RegExp, AskedFor])[] = [
  [/(?:饮食|[吃喝])(?:上|方面|的时候)?[^，。]{0,3}注意|补(?:点|些|充)?什么/, 'food'],
  [/[再还]不(?:见)?(?:好|行|管用|见效)[^，。]{0,3}怎么/, 'inVain'],
  [/怎么回事|^(?:别人|人家|网上|我[爸妈])都?说(?:这)?是/, 'why'],
  [/(?:找|看)(?:什么|哪个|哪位)(?:医生|大夫)|[挂看](?:什么|哪个)科/, 'doctor'],
];

/** What a question wants to know, whatever it is about: "小腿老抽筋，要补钙吗" asks in its last part alone. */
export function askedFor(question: string, least = MEANT): AskedFor | undefined {
  const plain = question.replaceAll('咋', '怎么').replaceAll('啥', '什么');
  const said = PLAINLY.find(([words]) => words.test(plain))?.[1];
  if (said) return said;
  const parts = new Set([plain, ...plain.split(/[，,。；;！!？?\s]+/).filter(Boolean)]);
  const [surest] = [...parts]
    .map((part) => guess(learned(), part).find(({ label }) => label)!)
    .sort((a, b) => b.share - a.share);
  return surest.share < least ? undefined : surest.label;
}

/** These are asked of the whole matter, also where a thing is named: "喝了牛奶拉肚子，挂什么科". */
const OF_ALL: readonly (AskedFor | undefined)[] = ['point', 'howLong', 'doctor', 'inVain'];
const WHETHER_GRAVE = /(?:要紧|严重|危险|正常|高|低)(?:吗|不)[？?]?$/;
/** Nothing but the thing stands in a shorter question. */
const SHORT = 8;
/** "推迟十天了" names a time, and asks for none. */
const OF_TIME: readonly AskedFor[] = ['howMuch', 'howLong'];
const EXPECTING = '怀孕';

/** "怎么办" and "先做哪样", said of what is spoken of already. */
const WHAT_TO_DO =
  /^(?:那|我们?|他|她|该|应该|现在|这|在家|平时|到底|先|可以|要)*(?:怎么[办做弄]|咋[办整弄]|如何是好|做(?:哪|什么|啥)[样个些件]?)(?:好|才好|呢|啊|呀)*[？?。]*$/;
const MERELY_ALLOWS = /^[^，。；]{0,6}(?:可以|不用|照常)/;
const SENDS_AWAY = /^[^。；]*(?:[挂去看][^。；，]{1,10}科|去看|就去|医院|急诊|1[12]\d)/;

/** Whoever asks just that wants to be told what to do, not what they may. */
const whatToDo = ({ replies = {}, next = {} }: Topic): string | undefined =>
  [replies.do, next.watch].find((text) => text && !MERELY_ALLOWS.test(text) && !SENDS_AWAY.test(text)) ??
  replies.do;

/** "要拍片吗" asks for no department, though a doctor decides it. */
const ASKS_WHERE = /科|医|看|查|检|号|诊/;

/** "要做手术吗" and "什么时候复查" ask of just that, whatever else is written on the matter. */
const OF_THAT_ALONE =
  /^(?!.{0,200}(?:什么时|啥时|多久|怎么|咋|哪|几).{0,99}(?:手术|开刀)).*(?:传染|遗传|复查|复诊|手术|开刀|输液|吊针|膏药)[吗么嘛不呢]?[？?]?$/;
const THAT = [/传染/, /遗传/, /复查|复诊/, /手术|开刀|[割切做]/, /输液|吊针|点滴/, /膏药/];

/** The row on just that, the matter's own first. */
function ofThatAlone(question: string, rows: readonly Topic['things'][]): string | undefined {
  const that = OF_THAT_ALONE.test(question) ? THAT.find((words) => words.test(question)) : undefined;
  return (
    that &&
    rows.map((row) => thingNamed(question, row, ({ source }) => that.test(source))).find(Boolean)?.text
  );
}

export type Reply = {
  text: string;
  /** What it is a reply to, unless it is about a thing that was named. */
  to?: AskedFor;
  /** Nothing certain was asked: all that helps with the complaint is wanted too. */
  isOpen?: true;
  /** It says whether they may have just that, compared with these of the things that they have. */
  verdictOn?: readonly string[];
};

/** "要不要忌酒" asks whether one may drink. */
const asWish = (question: string): string =>
  question.replace(
    /(?:要不要|用不用|需不需要|需要|用|要|得)忌(酒|烟|[^口嘴，。吗么什哪啥]{1,4})吗?[？?]?$/,
    (_, what: string) => `能${what === '酒' ? '喝' : what === '烟' ? '抽' : '吃'}${what}吗`,
  );

/**
 * What somebody asks of a matter besides its name: "想断奶，怎么断" asks nothing of weaning a sick child, and "不肯喝奶瓶怎么办，我要
 * 上班了" nothing of going to work.
 */
function beyond(word: string, question: string): string {
  const clauses = question.split(BETWEEN_CLAUSES);
  const last = clauses.findLastIndex(asks);
  return clauses
    .slice(0, last < 0 ? undefined : last + 1)
    .join('，')
    .replace(word, '');
}

/** What a topic says to just this question: about the thing that it names, or else about what it wants to know. */
export function replyTo(
  asked: string,
  {
    topic,
    word,
    noted,
    group,
    isComplaint,
    ofAll,
    months,
  }: Omit<FoundTopic, 'rank' | 'share' | 'area' | 'shelf'>,
  to = askedFor(asked),
): Reply | undefined {
  const question = asWish(asked);
  const inFull = replyToNext(question, topic);
  if (inFull) return { text: inFull };
  const doing = WHAT_TO_DO.test(question) ? whatToDo(topic) : undefined;
  if (doing) return { text: doing, to: 'do' };
  const may = mayHave(question, {
    matter: word,
    aside: noted,
    isChild: group === 'child' || undefined,
    months,
  });
  const row = may && thingNamed(question, topic.things);
  // "氨糖" is no sugar: the longer name is the one that was said.
  const said = row?.pattern.exec(question)?.[0] ?? '';
  if (row && said !== may.names[0] && said.includes(may.names[0])) return { text: row.text };
  if (may) because('fact', () => `${may.by.join('、')} decides on ${may.names.join('、')}`);
  if (may)
    return {
      text: asGift(question, may) + (writtenFor(may, topic) ?? accordingTo(may, noted) + may.text),
      verdictOn: may.heeded,
    };
  if (!asks(question) && (!to || OF_TIME.includes(to) || (to === 'medicine' && !/药|止/.test(question))))
    return undefined;
  if (ofAll === OF_MEDICINES && !thingNamed(question, topic.things) && asksOfItself(question, word))
    return { text: topic.says, isOpen: true };
  const ofThat = ofThatAlone(question, [topic.things, ofAll?.things, COMMON_THINGS]);
  if (ofThat) return { text: ofThat };
  const reply = to && topic.replies?.[to];
  const besides = beyond(word, question);
  const common =
    thingNamed(besides, ofAll?.things) ?? (isComplaint ? thingNamed(besides, COMMON_THINGS) : undefined);
  const named =
    thingNamed(question, topic.things) ?? (reply && common?.pattern.test(reply) ? undefined : common);
  // "全麻会变傻吗" asks of nothing else.
  const isNamedAlone = question.length <= SHORT && !!thingNamed(question, topic.things);
  // "PSA 6.5 要紧吗" asks of that figure, not where to go.
  // "吃头孢还是阿莫西林" asks of both, and complains of neither.
  const isOfAll =
    OF_ALL.includes(to) &&
    !(to === 'doctor' && (WHETHER_GRAVE.test(question) || !ASKS_WHERE.test(question))) &&
    !(to === 'inVain' && asks(question));
  if (named && (isNamedAlone || !(reply && isOfAll))) {
    // What is written on her is held against nothing else.
    const isForHer = named.pattern.test(EXPECTING) && /孕/.test(question);
    return { text: named.text, ...(isForHer && { verdictOn: [EXPECTING] }) };
  }
  if (reply)
    return {
      text:
        to === 'have'
          ? notCompared(question) + reply
          : namedFirst(saidInOrder(reply, question, topic), question),
      to,
    };
  const text = to && adviceFor(to, topic);
  return text ? { text } : undefined;
}

/** "减肥针能打吗" and "螺内酯是什么药" want to know what it is and whom it is for. */
const asksOfItself = (question: string, word: string): boolean =>
  question.startsWith(word) &&
  /^(?:针|片|药)?(?:是(?:什么|啥|干)|怎么样|靠谱|安全吗|(?:有用|管用|好)吗|(?:能|可以|要不要|该不该|值得|有必要)(?:吃|打|用|喝|贴|抹)?吗?[？?]?$)/.test(
    question.slice(word.length),
  );

/** "我送螃蟹可以吗" */
const asGift = (question: string, { isAllowed }: Verdict): string => {
  if (!/送[^，。吗]{1,8}(?:可以|行|好|合适|吗)/.test(question)) return '';
  return isAllowed ? '可以送。' : '先别送。';
};

const IS_DISH =
  /[菜饭面粉粥汤饼糕包糖果瓜豆肉鱼虾蟹鸡鸭鹅蛋奶茶饮酱串煲锅丝条团粽薯芋笋菇葱蒜椒梨桃莓蕉橙橘柚枣仁酥冻]$/;

/** What is not known is no yes: the rule for all food helps to judge, and what is no known food may be a medicine. */
function notCompared(question: string): string {
  const food = unknownFood(question);
  if (!food) return '';
  return IS_DISH.test(food)
    ? `「${food}」我没有专门对过，照这条来看：`
    : `「${food}」我不认得。是药或保健品，先问药师再吃；是菜，照这条来看：`;
}

/** What stands in a topic by the name of a thing goes before what is known of things like it. */
function writtenFor({ names, by, named }: Verdict, { words, things }: Topic): string | undefined {
  const isOfMatter = by.some((word) => named.includes(word) || words.includes(word));
  const row = isOfMatter ? thingNamed(names[0], things)?.text : undefined;
  // "沙丁鱼别吃" says nothing of all fish.
  return row && new RegExp(`^(?:[^。；]*[、，和忌喝吃])?${names[0]}|^(?:可以|能|先?别|不用|不能)`).test(row)
    ? row
    : undefined;
}

const accordingTo = ({ by, named }: Verdict, noted = ''): string => {
  const others = by.filter((word) => noted.includes(word) && !named.includes(word));
  return others.length ? `照「${others.join('」「')}」这一条，` : '';
};

/** From this share on a complaint has a topic of its own. */
const HAS_TOPIC = 0.5;

/** "湿疹能吃芒果吗" is a question about eczema, not about fruit. */
export function matterOfWish(question: string, { group, health }: Person): FoundTopic | undefined {
  const may = mayHave(question, { aside: health });
  if (!may) return undefined;
  const [first] = [...may.named, ...may.by];
  // "溃疡性结肠炎" in an archive is no other "结肠炎".
  const noted = may.named.length ? undefined : health?.split('；').find((note) => note.includes(first));
  const found = findTopic(noted ?? first, group);
  const word = [...new Set([...may.named, ...may.by])].join('，');
  return {
    // Nobody may have written more about it than whom it forbids what.
    ...(found && found.share >= HAS_TOPIC
      ? found
      : { ...foundForSure({ words: first, says: '' }, 'body'), isComplaint: true }),
    word,
    noted: health,
    orElse: undefined,
  };
}

/** What somebody tells of their complaint besides, where nothing certain is asked. */
export function replyToSign(question: string, { signs }: Pick<Topic, 'signs'>): Reply | undefined {
  const sign = thingNamed(question, signs);
  return sign && { text: sign.text, isOpen: true };
}

/** What is said of a child of just that age. */
export function replyToAge(months: number | undefined, { ofAge = {} }: Topic): Reply | undefined {
  const from = Object.keys(ofAge)
    .map(Number)
    .findLast((least) => months !== undefined && least <= months);
  return from === undefined ? undefined : { text: ofAge[from], isOpen: true };
}

/** Where nobody has written a reply, the advice has one to some of them. */
function adviceFor(to: AskedFor, { more, care = {}, doctor }: Topic): string | undefined {
  if (to === 'doctor') return doctor;
  // What has a table says there what to eat.
  const items = to === 'food' && !more ? care.diet : to === 'point' ? care.acupoint : undefined;
  return items?.slice(0, 2).join('');
}
