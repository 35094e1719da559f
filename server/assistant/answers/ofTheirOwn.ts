import { alarmIn, LIKELY } from '@/hearing/danger/alarmIn';
import { forTheirOwn, urgently, type Answer } from '../../advice/gate';
import { rulesFor } from '../../advice/rulesFor';
import { refusedIn } from '../../advice/thingsAsked';
import { saidEveryday } from '../../everyday/saidEveryday';
import { medicinesNamed } from '../../medicines/medicinesNamed';
import { isOfNothingKnown, isOnlyDrawn, sureSign, urgentSign } from '../../urgency/urgentSign';
import { sendsBy } from '../../urgency/soonSaid';
import type { Question } from './answer';
import { IS_UNSURE } from './doseAnswer';
import { moreAsked, ofTheirMedicines, onlyMissed } from './ofTheirMedicines';
import { isSaid } from './sayOnce';
import { backgroundOf } from './urgentAnswer';
import { urgentBefore } from './urgentBefore';

/** Of these nothing at all, in whatever dish. */
const NO_TRACE = /过敏|蚕豆|^忌/;

/** "最近一周我的血压平均多少" asks for what was kept. */
const ASKS_OF_RECORDS =
  /(?:血压|血糖|心率|体重|体温|血氧|步数?|睡眠)[^，。]{0,4}(?:平均|多少(?!算)|怎么样|记录|趋势|变化)|平均[^，。]{0,4}(?:血压|血糖|心率|体重)/;

/** With these everybody is helped alike, whatever they take. */
const IS_GRAVE =
  /[嘴脸]歪|说不[清出成]|含糊|[手脚][^，。]{0,3}(?:没力|抬不|动不了)|半边|一边[^，。]{0,3}麻|叫不醒|昏|晕(?:倒|过(?!电))|抽搐|胡话|(?:嘴|唇|脸)[^，。]{0,3}[紫肿]|吐血|咳血|冷汗|看不见|脖子[^，。]{0,2}硬|不想活|想死|自杀/;

/**
 * What somebody tells comes of what they have or take, whatever it would be with others: "喷了药还是喘" is no allergy to a
 * spray. Who is in danger for certain is helped as everybody is.
 */
export function ofTheirOwn(question: Question): Answer | undefined {
  const { text, person, asker = person } = question;
  if (!person.health && !person.said?.length && !asker.health) return undefined;
  const { tells = text } = person;
  const { first, bans, signs, allowed } = rulesFor(person, [tells]);
  const [, said] =
    first.find(([words]) => words.test(text)) ??
    rulesFor(asker).ofKin.find(([words]) => words.test(text)) ??
    [];
  // "麻婆豆腐" is more than its tofu to whoever must not have a trace of beans.
  const mustNot = refusedIn(
    text,
    bans.filter(({ ground }) => NO_TRACE.test(ground)),
  );
  const heard = said || mustNot.length || ASKS_OF_RECORDS.test(text) ? undefined : saidEveryday(text, person);
  const isSaidByThose = () => moreAsked(question) ?? onlyMissed(question) ?? ofTheirMedicines(question);
  const isMinded = () =>
    refusedIn(
      text,
      bans.filter(({ ground }) => medicinesNamed(ground).length > 0),
    ).length > 0 || [...signs, ...allowed].some(([words]) => words.test(text));
  const isSaidElsewhere = (heard?.isOfTheirMedicines && isSaidByThose()) || (heard?.isForAll && isMinded());
  const everyday = isSaidElsewhere ? undefined : heard?.text;
  const isInDanger = () =>
    IS_GRAVE.test(text) ||
    alarmIn(text, backgroundOf(question))?.isSure ||
    sureSign(question)?.soon === '120' ||
    urgentBefore(question);
  if (everyday) {
    const isHelp = sendsBy(everyday, '120');
    if (!isHelp && isInDanger()) return undefined;
    const sooner = !isHelp && isGraver(question, everyday);
    // What is said of an illness besides would let them wait.
    const news = sooner ? undefined : newsOf(everyday, question);
    return news ? forTheirOwn({ text: news }, person) : undefined;
  }
  if (said && text.length > MOST && !SENDS_AMBULANCE.test(said) && isGraver(question, said)) return undefined;
  const own = said ?? ofDose(question);
  return own && (SENDS_AMBULANCE.test(own) || !isInDanger()) ? urgently({ text: own }) : undefined;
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

/** "还是睡不着": whoever comes back with it has done what they heard, and needs no second reading of it. */
function newsOf(said: string, { text, heard = [] }: Question): string | undefined {
  if (!isSaid(said, heard)) return said;
  if (!/还|又|仍|没用|不管用/.test(text)) return undefined;
  const atOnce = said.split('。').findLast((sentence) => /急诊|120/.test(sentence));
  return `刚才说的都做了还是这样，今天就打电话给你的医生，把做过什么、量了多少告诉他。${atOnce ? `${atOnce}。` : ''}`;
}

/** Nothing that others hear helps sooner. */
const SENDS_AMBULANCE = /^[^。：]*打 120/;

/** A missed tablet sounds like something that cannot wait; with some it is, and stands among the signs. */
function ofDose(question: Question): string | undefined {
  if (IS_UNSURE.test(question.text)) return undefined;
  const missed = moreAsked(question) ?? onlyMissed(question);
  const sign = missed && urgentSign(question);
  return sign && (isOfNothingKnown(sign) || moreAsked(question)) ? missed?.text : undefined;
}
