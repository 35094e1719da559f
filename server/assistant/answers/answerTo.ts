import { alarmIn } from '@/hearing/danger/alarmIn';
import { isConsultText } from '@/devices/advice/isConsultText';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { isZhLang } from '@/i18n/languageGroups';
import { resolveSystemLanguage } from '@/i18n/languages';
import { translate } from '@/i18n/translate';
import { allBlocksAnswer } from './allBlocksAnswer';
import {
  answerThrough,
  beginningWith,
  callIn,
  discreetly,
  forTheirOwn,
  spokenPart,
  undecided,
  urgently,
  withFirst,
  withSecond,
  type Answer,
} from '../../advice/gate';
import { sendsForHelp } from '../../advice/sendsForHelp';
import { sendsBy } from '../../urgency/soonSaid';
import { medicinesNamed } from '../../medicines/medicinesNamed';
import { heedFor, isWrittenWith } from '../../everyday/saidEveryday';
import { asks } from '../../topics/asks';
import { isAnswered } from '../../topics/meaning/nearestRow';
import { letOthersIn } from '../../core/fairTurns';
import { because } from '../../core/reasons';
import { aboutWhoMayHave } from '../../person/person';
import type { Answerer, Question } from './answer';
import { asOfNow } from './asOfNow';
import { answerAbroad } from './answerAbroad';
import { aromaAnswer } from './aromaAnswer';
import { askedOfVoice } from './askedOfVoice';
import { classicAnswer } from './classicAnswer';
import { consultAnswer, reportAbroad } from './consultAnswer';
import { doseAnswer } from './doseAnswer';
import { callsNow, drivingAnswer, firstAtWheel, isAtWheel, PULL_OVER } from './drivingAnswer';
import { turnedTo } from './earlierOfThem';
import { fitterThan, topicAnswer } from './fitter';
import { fileAnswer } from './fileAnswer';
import { babyMilkAnswer } from './babyMilkAnswer';
import { childsDoseAnswer } from './childsDose';
import { choiceAnswer, followUpAnswer } from './followUpAnswer';
import { generalAnswer } from './generalAnswer';
import { condolenceFor } from './grief';
import { answerAfterHelp } from './helpFirst';
import { askedInFull } from './halfAsked';
import { hourAnswer } from './hourAnswer';
import { everydayFor, ofTheirOwn, type EverydayAnswer } from './ofTheirOwn';
import { ownStateAnswer } from './ownStateAnswer';
import { numbersFor } from './numbersFor';
import { keepTakingAnswer } from './keepTakingAnswer';
import { keptAnswer } from './keptAnswer';
import { meantAnswer, misheardAnswer, MISHEARD } from './misheardAnswer';
import { measuredAnswer } from './measuredAnswer';
import { allergyAnswer, hasTaken, medicineAnswer } from './medicineAnswer';
import { talkOf } from './matterOfTalk';
import { menopauseAnswer } from './menopauseAnswer';
import { otherPairAnswer, pairAnswer } from './pairAnswer';
import { otherPhotoAnswer, photoAnswer } from './photoAnswer';
import { pauseAnswer } from './pauseAnswer';
import { plainAnswer, plainAtOnce } from './plainAnswer';
import { pointAnswer } from './pointAnswer';
import { pressingAnswer } from './pressingAnswer';
import { poisonAnswer } from './poisonAnswer';
import { reportAnswer } from './reportAnswer';
import { roadAnswer } from './roadAnswer';
import { saidAgain } from './saidAgain';
import { asHeard, isSaid, saidOnce } from './sayOnce';
import { scannedAnswer } from './scannedThing';
import { signAnswer } from './signAnswer';
import { smallTalkAnswer } from './smallTalkAnswer';
import { takenUpAnswer } from './takenUpAnswer';
import { todayAnswer } from './todayAnswer';
import { noneFoundAnswer, toldAnswer } from './toldAnswer';
import { toldTogether } from './toldTogether';
import { pregnancyAnswer } from './topicAnswer';
import { SURELY, urgencyNow } from './urgencyNow';
import { urgentAnswer } from './urgentAnswer';
import { valueAnswer } from './valueAnswer';
import { waitAnswer } from './waitAnswer';
import { weightAnswer } from './weightAnswer';
import { weightPageAbroad, weightPageAnswer } from './weightPageAnswer';
import { wheelAbroad } from './wheelAbroad';
import { yearAnswer } from './yearAnswer';

type Reader = { lang: string; isAbroad: boolean };
/** With what people ask every day and just this one hears otherwise. */
type Listener = Reader & { everyday?: EverydayAnswer };
type Speaker = (question: Question, reader: Listener) => Answer | undefined | Promise<Answer | undefined>;

const atWheel: Speaker = (question, { isAbroad, lang }) =>
  isAbroad
    ? wheelAbroad(question, isZhLang(lang) ? 'en-US' : lang)
    : (drivingAnswer(question) ?? askedOfVoice(question));

const onOwn: Speaker = (question, { isAbroad, everyday }) =>
  isAbroad ? undefined : ofTheirOwn(question, everyday);

/** What is known word for word goes before what only sounds like danger. */
function onPlain(question: Question, { isAbroad }: Reader): Answer | undefined {
  const draft = isAbroad || isAtWheel(question) ? undefined : plainAtOnce(question);
  return draft && heedingIllness(answerThrough(question, draft), question);
}

/** What their illness has to say of a medicine may not know that they are allergic to it. */
const onAllergy: Speaker = (question, { isAbroad, everyday }) =>
  isAbroad ||
  (everyday?.isOfAllergy && everyday.isForWords && !hasTaken(question.text)) ||
  urgencyNow(question) >= SURELY
    ? undefined
    : answerBy(allergyAnswer, question);

/** Whoever has to go within the hour hears nothing else. */
function onSign(question: Question, { isAbroad }: Reader): Answer | undefined {
  const draft = isAbroad ? undefined : signAnswer(question);
  return draft && urgently(draft);
}

const onConsultation: Speaker = (question, { lang }) =>
  isConsultText(question.text) ? consultAnswer(question, lang) : undefined;

const onScent: Speaker = (question, { lang }) => aromaAnswer(question, lang);

const onReport: Speaker = (question, { isAbroad, lang }) =>
  isAbroad ? reportAbroad(question, lang) : reportAnswer(question);

const onWeight: Speaker = (question, { isAbroad, lang }) =>
  isAbroad ? weightPageAbroad(question, lang) : answerBy(weightPageAnswer, question);

const abroad: Speaker = (question, { isAbroad, lang }) =>
  isAbroad ? answerAbroad(question, isZhLang(lang) ? 'en-US' : lang) : undefined;

/**
 * The order in which an answer comes about: the first who has one gives it. Who is in danger is helped before anything
 * is refused, explained or sold; where that is not certain, whoever answers puts the help first.
 */
const SPEAKERS: readonly Speaker[] = [
  onAllergy,
  onOwn,
  onPlain,
  urgentAnswer,
  waitAnswer,
  atWheel,
  onSign,
  onConsultation,
  onScent,
  onReport,
  onWeight,
  abroad,
  answerByRules,
];

/** The same answer for the same question of the same person at the same time. */
export async function answerTo(asked: Question, lang = 'zh-CN'): Promise<Answer> {
  const reader = { lang, isAbroad: !isZhLang(lang) || isEnglish(asked.text) };
  const atOnce = saidAgain(asked) ?? (reader.isAbroad ? undefined : roadAnswer(asked));
  if (atOnce) return atOnce;
  const heard = await answerOf(asked, reader);
  const given = isHelp(heard) || reader.isAbroad ? heard : withOpening(heard, asked);
  const answer = asked.isInCar && asked.isCall ? heardByOthers(given, asked) : given;
  // Nobody stops for whoever follows or threatens them.
  if (!isAtWheel(asked) || alarmIn(asked.text)?.kind === 'violence') return answer;
  const first = reader.isAbroad
    ? await firstAbroad(answer, lang)
    : firstAtWheel(answer.text.split('\n\n')[0], asked);
  return first ? withFirst(first, answer) : answer;
}

const isHelp = ({ text }: Answer): boolean => sendsForHelp(text.split('\n\n')[0]);

/** What somebody hears before whatever is answered: that they were misheard, or that others feel with them. */
function withOpening(answer: Answer, asked: Question): Answer {
  const opening = (asked.takenBack?.meant ? MISHEARD : '') + condolenceFor(asked);
  return opening && !answer.text.startsWith(opening) ? withFirst(opening, answer) : answer;
}

/** Whoever sits in the car hears it, too. */
function heardByOthers(answer: Answer, { text, earlier, person, asker = person }: Question): Answer {
  const said = [text, ...earlier.map((one) => one.text)].join('，');
  const has = [person, asker].map(
    ({ health = '', group }) => `${health}${group === 'expecting' ? '，怀孕' : ''}`,
  );
  return discreetly(answer, { said, has: has.join('，'), isUrgent: callsNow(answer.text.split('\n\n')[0]) });
}

/** In other languages it is known by the number to call that somebody cannot drive on. */
async function firstAbroad(answer: Answer, lang: string): Promise<string | undefined> {
  if (!spokenPart(answer).includes(numbersFor(lang).ambulance)) return undefined;
  const language = resolveSystemLanguage(isZhLang(lang) ? 'en-US' : lang);
  await loadLanguage(language);
  return `${translate(PULL_OVER, language)} `;
}

async function answerOf(asked: Question, reader: Reader): Promise<Answer> {
  const question = reader.isAbroad ? asked : toldTogether(asOfNow({ ...asked, text: askedInFull(asked) }));
  const listener = { ...reader, everyday: reader.isAbroad ? undefined : everydayFor(question) };
  for (const speaker of SPEAKERS) {
    await letOthersIn();
    const answer = await speaker(question, listener);
    if (!answer) continue;
    if (speaker !== answerByRules) because('spoke', () => speaker.name);
    return answer;
  }
  because('spoke', () => generalAnswer.name);
  const general = generalAnswer(question);
  const draft =
    (reader.isAbroad ? undefined : await fitterThan({ ...general, isAskedBack: true }, question)) ?? general;
  const text = saidOnce(draft.text, question.heard ?? []) ?? draft.text;
  const answer = answerAfterHelp(question, { ...draft, text }, { isUnclear: true });
  return reader.isAbroad ? answer : heedingIllness(answer, question);
}

/** Names such as HPV are asked about in Chinese. */
const isEnglish = (text: string) => !/[\u4e00-\u9fff]/.test(text) && /[a-z']\s+[a-z']/i.test(text);

/** The rules, by what they know: the first that a question is for answers it. */
const RULES: readonly Answerer[] = [
  allBlocksAnswer,
  pairAnswer,
  poisonAnswer,
  takenUpAnswer,
  childsDoseAnswer,
  babyMilkAnswer,
  medicineAnswer,
  keepTakingAnswer,
  doseAnswer,
  otherPairAnswer,
  choiceAnswer,
  misheardAnswer,
  pauseAnswer,
  keptAnswer,
  smallTalkAnswer,
  todayAnswer,
  measuredAnswer,
  weightAnswer,
  menopauseAnswer,
  valueAnswer,
  pregnancyAnswer,
  photoAnswer,
  pointAnswer,
  hourAnswer,
  yearAnswer,
  ownStateAnswer,
  classicAnswer,
  pressingAnswer,
  noneFoundAnswer,
  plainAnswer,
  followUpAnswer,
  topicAnswer,
  fileAnswer,
  otherPhotoAnswer,
  toldAnswer,
  scannedAnswer,
  meantAnswer,
];

/** These say what is written on a matter for everybody; a language model, where there is one, says it to this person. */
const OPEN: ReadonlySet<Answerer> = new Set([
  hourAnswer,
  pressingAnswer,
  pregnancyAnswer,
  photoAnswer,
  classicAnswer,
  choiceAnswer,
  pressingAnswer,
  followUpAnswer,
  plainAnswer,
  topicAnswer,
  fileAnswer,
  otherPhotoAnswer,
]);

/** These decide on a medicine; what else was asked of it a language model adds. */
const GOES_ON: ReadonlySet<Answerer> = new Set([
  pairAnswer,
  babyMilkAnswer,
  medicineAnswer,
  keepTakingAnswer,
  doseAnswer,
  otherPairAnswer,
]);

async function answerByRules(question: Question, { everyday }: Listener): Promise<Answer | undefined> {
  const ofThem = { text: aboutWhoMayHave(question.text), earlier: turnedTo(question) };
  for (const rule of RULES) {
    await letOthersIn();
    // Whoever is near somebody expecting asks for themselves, and hears what is good for her.
    const asked = rule === pregnancyAnswer ? question : { ...question, ...ofThem };
    // What somebody has, measures or must not take is said as often as they ask.
    const answer = await (OPEN.has(rule) ? newAnswer : answerBy)(rule, question, asked);
    if (!answer) continue;
    because('spoke', () => rule.name);
    // What eases a complaint eases it with most illnesses: what can wait of theirs follows.
    if (everyday && OPEN.has(rule)) {
      const goesFirst = everyday.isForAll || !everyday.isOpening || CANNOT_WAIT.test(everyday.text);
      return (goesFirst ? beginningWith : withSecond)(everyday, answer, everyday.person);
    }
    return OPEN.has(rule) || rule === medicineAnswer ? heedingIllness(answer, question) : answer;
  }
  return everyday && forTheirOwn(everyday, everyday.person);
}

const CANNOT_WAIT = /^[^。]*(?:马上|现在|今天|先测|先量)/;

/** What others may wait with or do, somebody ill may not. */
function heedingIllness(answer: Answer, { text, person }: Question): Answer {
  const [first] = answer.text.split('\n\n');
  const heed = ASKS_OF_TAKING.test(text) || sendsBy(answer.text, 'today') ? undefined : heedFor(text, person);
  if (!heed) return answer;
  // What they must not take or do is said all the same.
  if (FORBIDS.test(first)) return heed.isSoon ? withFirst(heed.text, answer) : answer;
  if (heed.isSoon) return beginningWith({ text: heed.text + callIn(first) }, answer, person);
  return isWrittenWith(first, person)
    ? answer
    : beginningWith({ text: heed.text + callIn(answer.text), isRefusal: true }, answer, person);
}
const FORBIDS = /^[^。\n]*(?:别|不要|不能|不可以)/;

const ASKS_OF_TAKING = /(?:能|可以)(?:自己)?停|[吃喂打喝](?:多少|几)|几[片粒颗次袋]|忘|漏/;

/** `asked` is the question without what only others have, or once had. */
async function answerBy(rule: Answerer, question: Question, asked = question): Promise<Answer | undefined> {
  const { text, earlier, heard = [] } = question;
  const isGuessed =
    rule === medicineAnswer &&
    earlier.length > 0 &&
    !medicinesNamed(text).length &&
    !ASKS_OF_TAKING.test(text);
  // "停了疼起来咋办" may ask of the headache that is spoken of, and not of its tablets.
  const { matter } = isGuessed ? talkOf(earlier) : {};
  const draft = matter && isAnswered(text, matter.found.topic) ? undefined : await rule(asked);
  // "试过减半颗，一晚上睁眼到天亮" tells how that went, and wants no leaflet once more.
  const isAgain = rule === medicineAnswer && !asks(text) && isSaid(draft?.text.split('\n\n')[0] ?? '', heard);
  if (!draft || isAgain) return undefined;
  const isOpen = GOES_ON.has(rule) && mayWait(draft.text, question);
  const [first] = draft.text.split('\n\n');
  // "奶还能喝吗，要不要停", of a child that takes something, asks of no tablet.
  const maySayMore = isGuessed && !question.person.health && mayWait(first, question);
  const fitter = maySayMore ? await fitterThan(draft, question) : undefined;
  const answer = answerAfterHelp(question, fitter ?? { ...draft, isOpen });
  return isGuessed ? undecided(answer) : answer;
}

/** Whoever is sent for help now is not left to other words; "发烧、胸口疼，马上去急诊" sends only some. */
const mayWait = (text: string, question: Question): boolean =>
  !sendsBy(text, 'now') && urgencyNow(question) < SURELY;

const MOST_TRIES = 4;

/** What a rule has to say that was not said before in this talk. */
async function newAnswer(rule: Answerer, question: Question, asked: Question): Promise<Answer | undefined> {
  const { heard = [] } = question;
  const tried = [...heard];
  for (let tries = 0; tries < MOST_TRIES; tries += 1) {
    const draft = await rule({ ...asked, heard: tried });
    // A model may have understood.
    if (draft?.isAskedBack) return answerAfterHelp(question, { ...draft, isOpen: true });
    const text = draft && saidOnce(draft.text, heard);
    if (!text) return undefined;
    const answer = answerAfterHelp(question, { ...draft, text, isOpen: mayWait(text, question) });
    // Without what its reader cannot have it may be what they know.
    if (!isSaid(answer.text.split('\n\n')[0], heard)) return answer;
    tried.push(asHeard(draft.text));
  }
  return undefined;
}
