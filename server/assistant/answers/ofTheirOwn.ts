import { alarmIn, LIKELY } from '@/hearing/danger/alarmIn';
import { forTheirOwn, urgently, type Answer, type Draft } from '../../advice/gate';
import { medicinesTaken } from '../../advice/notForThem';
import { rulesFor, type Rules } from '../../advice/rulesFor';
import type { Person } from '../../person/person';
import { whoseBody } from '../../person/whoseBody';
import { mayHaveNone } from '../../advice/ruling';
import { refusedIn } from '../../advice/thingsAsked';
import { heedFor, isRefusal, saidEveryday, type SaidEveryday } from '../../everyday/saidEveryday';
import { because } from '../../core/reasons';
import { isPlainer } from './plainAnswer';
import { medicinesNamed } from '../../medicines/medicinesNamed';
import { replyToNext } from '../../topics/askedNext';
import { isAnswered } from '../../topics/meaning/nearestRow';
import { isOfNothingKnown, isOnlyDrawn, sureSign, urgentSign } from '../../urgency/urgentSign';
import { sendsBy } from '../../urgency/soonSaid';
import type { Question } from './answer';
import { IS_UNSURE } from './doseAnswer';
import { isDayAfterDay, moreAsked, ofTheirMedicines, onlyMissed } from './ofTheirMedicines';
import { talkOf, withoutBackground } from './matterOfTalk';
import { readingsIn } from './readingsAnswer';
import { isSaid } from './sayOnce';
import { backgroundOf } from './urgentAnswer';
import { urgentBefore } from './urgentBefore';

/** "最近一周我的血压平均多少" asks for what was kept. */
const ASKS_OF_RECORDS =
  /(?:血压|血糖|心率|体重|体温|血氧|步数?|睡眠)[^，。]{0,4}(?:平均|多少(?!算)|怎么样|记录|趋势|变化)|平均[^，。]{0,4}(?:血压|血糖|心率|体重)/;

/** With these everybody is helped alike, whatever they take. */
const IS_GRAVE =
  /[嘴脸]歪|说不[清出成]|含糊|[手脚][^，。]{0,3}(?:没力|抬不|动不了)|半边|一边[^，。]{0,3}麻|叫不醒|昏|晕(?:倒|过(?!电))|抽搐|胡话|(?:嘴|唇|脸)[^，。]{0,3}[紫肿]|吐血|咳血|冷汗|看不见|脖子[^，。]{0,2}硬|不想活|想死|自杀/;

/** Who is in danger for certain is helped as everybody is. */
const isInDanger = (question: Question): boolean =>
  IS_GRAVE.test(question.text) ||
  !!alarmIn(question.text, backgroundOf(question))?.isSure ||
  sureSign(question)?.soon === '120' ||
  !!urgentBefore(question);

const isKnown = ({ person, asker = person }: Question): boolean =>
  !!(person.health || person.said?.length || asker.health);

/** What stands before all else for just what they have or take. */
const saidFirst = ({ text, person, asker = person }: Question, { first }: Rules): string | undefined =>
  (first.find(([words]) => words.test(text)) ??
    rulesFor(asker).ofKin.find(([words]) => words.test(text)) ??
    [])[1];

type Opened = Pick<Draft, 'isOpen' | 'isRefusal'>;

/** Whoever understands them better says it to just them, or goes on behind what they must not have. */
const opened = (text: string): Opened => ({
  isOpen: !sendsBy(text, 'now'),
  ...(isRefusal(text) && { isRefusal: true }),
});

export type EverydayAnswer = SaidEveryday & Opened & { /** Whose illness it is. */ person: Person };

/** Likelier than not. */
const LIKELIER = 0.5;

/**
 * "能喝咖啡吗，娃会不会睡不着" is asked by a nursing mother of herself, though it names her child, and "孩子把我的药吃了两片" has to do with
 * what its mother takes.
 */
function saidTo({ text, person, asker = person }: Question) {
  const said = saidEveryday(text, person);
  if (said || asker === person) return said && { ...said, person };
  const own = saidEveryday(text, asker);
  const isDue = own?.isFit && whoseBody(text).dueToMe > LIKELIER;
  return own && (own.isForWords || isDue) ? { ...own, person: asker } : undefined;
}

/** Somebody may ask for what refuses them from here on, and has surely asked for anything else from the next one on. */
const PERHAPS = 0.4;
const SURELY = 0.6;

/** "那一杯水放多少盐", in a talk on rinsing the nose, asks nothing of a diet, and "半克是几片" nothing of sleeping pills. */
function isOfTheTalk(question: Question, said: SaidEveryday): boolean {
  const { text, earlier } = question;
  const { matter } = talkOf(earlier);
  // What was measured is theirs, whatever was spoken of.
  if (!matter || readingsIn(question)) return false;
  if (isRefusal(said.text)) return said.share < PERHAPS;
  const { topic, word } = matter.found;
  // "多久能好" is asked of what is spoken of, and not of all that they have.
  const isAskedOfIt = !said.text.includes(word) && !!replyToNext(text, topic);
  return isAskedOfIt || (!said.isForWords && (said.share < SURELY || isAnswered(text, topic)));
}

/** What they hear to something that people ask every day, where nothing graver is heard in it. */
export function everydayFor(question: Question): EverydayAnswer | undefined {
  const { text, person, file } = question;
  // A file is read first of all.
  if (file || !isKnown(question) || ASKS_OF_RECORDS.test(text)) return undefined;
  const rules = rulesFor(person, [person.tells ?? text]);
  const { bans, signs, allowed } = rules;
  const minds = (isMinded: (ground: string) => boolean) =>
    refusedIn(
      text,
      bans.filter(({ ground }) => isMinded(ground)),
    ).length > 0;
  // "我有糖尿病" asks nothing.
  const said = withoutBackground(text) ? saidTo(question) : undefined;
  // Within a talk a sentence means more than it says: "出血了", after somebody has told of pain.
  const isFit = !!said?.isFit && !question.earlier.length;
  if (
    !said ||
    (!isFit && saidFirst(question, rules)) ||
    isOfTheTalk(question, said) ||
    (said.isForAll && heedFor(text, person))
  )
    return undefined;
  // "麻婆豆腐" is more than its tofu to whoever must not have a trace of beans.
  if (!isRefusal(said.text) && minds(mayHaveNone)) return undefined;
  // What one of their medicines allows a little of may kill with another.
  const deadly = refusedIn(text, bans).filter(({ ban }) => ban.mayKill);
  if (deadly.some(({ ban }) => !said.text.includes(ban.ground))) return undefined;
  const isSaidElsewhere = said.isOfTheirMedicines
    ? (moreAsked(question) ?? onlyMissed(question) ?? ofTheirMedicines(question))
    : said.isForAll &&
      (minds((ground) => medicinesNamed(ground).length > 0) ||
        [...signs, ...allowed].some(([words]) => words.test(text)));
  // "体温38.6，能喝西柚汁吗": what was measured can't wait for a juice, and "坐着心跳一百二，能打球不" asks whether that allows it.
  const { worst } = readingsIn(question) ?? {};
  if (worst?.isPressing && !sendsBy(said.text, isFit ? 'today' : 'now')) return undefined;
  if (said.isOfEffort && worst && worst.is !== '正常') return undefined;
  // "昨天吃了今天又吃了一次" is how it has to be, and "昨晚药忘吃了" asks of all that they take.
  if (isDayAfterDay(text)) return undefined;
  if (medicinesTaken(person).length > 1 && onlyMissed(question)) return undefined;
  because('own', () => `${said.good.toFixed(2)} ${said.text}`);
  if (isPlainer(question, said)) return undefined;
  // What is said of an illness besides would let them wait.
  const isTooSlow = isFit
    ? !sendsBy(said.text, 'today') && isInDanger(question)
    : !sendsBy(said.text, '120') && (isInDanger(question) || isGraver(question, said.text));
  if (isSaidElsewhere || isTooSlow) return undefined;
  const news = newsOf(said.text, question);
  return news ? { ...said, text: news, ...opened(news) } : undefined;
}

/**
 * What somebody tells comes of what they have or take, whatever it would be with others: "喷了药还是喘" is no allergy to a
 * spray. `everyday` is what they hear to something that people ask every day.
 */
export function ofTheirOwn(question: Question, everyday?: EverydayAnswer): Answer | undefined {
  const { text, person } = question;
  if (!isKnown(question)) return undefined;
  if (everyday) return everyday.isOpening ? undefined : forTheirOwn(everyday, everyday.person);
  const said = saidFirst(question, rulesFor(person, [person.tells ?? text]));
  if (said && text.length > MOST && !SENDS_AMBULANCE.test(said) && isGraver(question, said)) return undefined;
  const own = said ?? ofDose(question);
  if (!own || (!SENDS_AMBULANCE.test(own) && isInDanger(question))) return undefined;
  return SENDS_SOON.test(own) ? urgently({ text: own }) : forTheirOwn({ text: own, ...opened(own) }, person);
}

/**
 * "晒了一下午头晕恶心" tells of more than what they are ill with: what cannot wait with anybody goes before. Of a few words
 * that only sound so ("手抖得厉害") their illness knows more.
 */
function isGraver(question: Question, meant: string): boolean {
  const sign = urgentSign(question);
  const isShort = question.text.length <= FEW && !/[，,。 ]/.test(question.text);
  if (sign && !(isShort && isOfNothingKnown(sign)) && !(sign.soon === 'today' && isOfNothingKnown(sign)))
    return !sendsBy(meant, sign.soon);
  const { share = 0, kind, isDespair } = alarmIn(question.text, backgroundOf(question)) ?? {};
  // "活着好累" is no tired body.
  if (isDespair) return true;
  if (kind === 'bleeding' && isOnlyDrawn(question.text)) return false;
  return share >= LIKELY && !isShort && !sendsBy(meant, 'now');
}
const FEW = 9;
const MOST = 16;

const IS_BACK =
  /还(?:是(?!要|得|先|该)|在|没(?!吃|有?去|问)|[疼痛晕吐痒咳烧喘麻肿])|又(?:[疼痛晕吐痒咳烧喘麻肿犯]|来了|开始)|仍|没用|不管用/;

/** "还是睡不着": whoever comes back with it has done what they heard, and needs no second reading of it. */
function newsOf(said: string, { text, heard = [] }: Question): string | undefined {
  if (!isSaid(said, heard)) return said;
  if (!IS_BACK.test(text)) return undefined;
  const atOnce = said.split('。').findLast((sentence) => /急诊|120/.test(sentence));
  return `刚才说的都做了还是这样，今天就打电话给你的医生，把做过什么、量了多少告诉他。${atOnce ? `${atOnce}。` : ''}`;
}

/** These words are for danger, and nobody says them otherwise. */
const SENDS_SOON = /120|急诊|今[天晚]|马上/;

/** Nothing that others hear helps sooner. */
const SENDS_AMBULANCE = /^[^。：]*打 120/;

/** A missed tablet sounds like something that cannot wait; with some it is, and stands among the signs. */
function ofDose(question: Question): string | undefined {
  if (IS_UNSURE.test(question.text)) return undefined;
  const missed = moreAsked(question) ?? onlyMissed(question);
  const sign = missed && urgentSign(question);
  return sign && (isOfNothingKnown(sign) || moreAsked(question)) ? missed?.text : undefined;
}
