import { signFor } from '../../advice/knownFor';
import { mayHaveGenerally } from '../../advice/may/mayHave';
import { mishapsIn } from '../../advice/mishaps';
import { medicineRefused, whyNotFor } from '../../advice/notForThem';
import { refusedAsked } from '../../advice/ruling';
import { rulesFor, type Rules } from '../../advice/rulesFor';
import { because } from '../../core/reasons';
import { plainMattersOf, type PlainMatter } from '../../everyday/plainMatters';
import type { SaidEveryday } from '../../everyday/saidEveryday';
import { isBrief, rowsMeant } from '../../topics/meaning/nearestRow';
import { heardUrgency } from '../../urgency/heard';
import { sendsBy } from '../../urgency/soonSaid';
import { findTopic } from '../../topics/findTopic';
import type { Draft } from '../../advice/draft';
import { sureSign } from '../../urgency/urgentSign';
import type { Answerer, Question } from './answer';
import { readingsIn } from './readingsAnswer';

/** From here on it is better than what a topic makes of it. */
const BETTER = 0.46;
/** And where something went wrong, of which no topic knows: milk that stood out is not asked of as milk. */
const OF_MISHAP = 0.3;

/** In signs, besides its name: whoever asks for all about a matter hears more than one answer. */
const NAMED = 5;
/** And where just these words were written for something else: "怎么办". */
const JUST_NAMED = 3;
const WORD_FOR_WORD = 0.95;
/** From this share on a topic is surely what they speak of. */
const ON_TOPIC = 0.4;
/** Whether a topic answers it by itself, and in words that are more like theirs. */
function isOfTopic({ text, person }: Question, { likeness }: PlainMatter): boolean {
  // "能吃香蕉吗" asks nothing of what they do against constipation.
  if (isBrief(text) && mayHaveGenerally(text)) return true;
  const found = findTopic(text, person.group);
  if (!found || found.share < ON_TOPIC) return false;
  const left = text.includes(found.word) ? text.length - found.word.length : text.length;
  if (likeness >= WORD_FOR_WORD) return left <= JUST_NAMED;
  return left <= NAMED || (rowsMeant(text, found.topic)[0]?.likeness ?? 0) > likeness;
}

/** What anybody may have or take is not for all. */
const isRefused = ({ text, person }: Question, rules: Rules): boolean =>
  refusedAsked(text, rules).length > 0 || !!medicineRefused(text, whyNotFor(person.tells ?? text, person));

/** So like what others say it can mean nothing else: within a talk, and where an illness makes something of the same words. */
const SAME = 0.85;
const mayMeanMore = ({ text, earlier, takenBack }: Question, rules: Rules): boolean =>
  earlier.length > 0 || !!takenBack || !!signFor(text, rules);

/** "树上的马蜂窝摘了，没人被蛰" sounds like what sends to a doctor, and tells of nothing. */
const HARDLY = 0.2;
const isVain = (text: string, answer: string): boolean =>
  sendsBy(answer, 'today') && heardUrgency(text).within.week < HARDLY;

/** What somebody asks on an ordinary day as anybody does; children have answers of their own. */
function plainlyAsked(question: Question): PlainMatter | undefined {
  const { text, person, earlier } = question;
  // Of a few words within a talk the talk knows what they mean.
  const isOfTalk = earlier.length > 0 && isBrief(text);
  const [found] = isOfTalk || person.group === 'child' ? [] : plainMattersOf(text);
  const least = mishapsIn(text).length ? OF_MISHAP : BETTER;
  if (!found || found.good < least || isVain(text, found.answer)) return undefined;
  const rules = rulesFor(person, [person.tells ?? text]);
  const isOther =
    (found.likeness < SAME && mayMeanMore(question, rules)) ||
    isRefused(question, rules) ||
    isOfTopic(question, found);
  return isOther ? undefined : found;
}

/** "车里晒了三天的矿泉水" asks nothing of a medicine that minds the heat, whoever takes it. */
export function isPlainer(question: Question, said: SaidEveryday): boolean {
  const found = plainlyAsked(question);
  return !!found && found.good > said.good;
}

const draftOf = ({ answer }: PlainMatter): Draft => ({ text: answer, isPlain: true, isForSign: true });

export const plainAnswer: Answerer = (question) => {
  const found = plainlyAsked(question);
  because('plain', () => found && `${found.good.toFixed(2)} ${found.likeness.toFixed(2)} ${found.answer}`);
  return found && draftOf(found);
};

/** So like what others say that it is known how soon they have to go, whatever else it sounds like. */
const SURELY_ALIKE = 0.92;

/** "热油溅胳膊上起泡了" sounds like danger, and has an answer that knows when it is one. */
export function plainAtOnce(question: Question): Draft | undefined {
  if (question.earlier.length || question.file || question.photo || sureSign(question)) return undefined;
  // What a measured value asks for stands in one table.
  if (readingsIn(question)) return undefined;
  const found = plainlyAsked(question);
  return found && found.likeness >= SURELY_ALIKE ? draftOf(found) : undefined;
}
