import { wishesIn } from '../../advice/asksWhether';
import { callIn, type Draft } from '../../advice/gate';
import { because } from '../../core/reasons';
import { isTold } from '../../topics/asks';
import { calledByItself, findTopic, foundAt } from '../../topics/findTopic';
import { fitOf, fittestFor, type Fitting, type Moment } from '../../topics/meaning/fittest';
import { isBrief } from '../../topics/meaning/nearestRow';
import { nameOf } from '../../topics/topic';
import { saidInOrder } from '../../topics/whenToGo';
import type { Answerer, Question } from './answer';
import { groupIn, isShort, talkOf } from './matterOfTalk';
import { mayAnswer } from './mayAnswer';
import { youMean } from './misheardAnswer';
import { isSaid } from './sayOnce';
import { aboutThemAlone, answerWith, onTopic } from './topicAnswer';
import { SURELY_NOT, urgencyNow } from './urgencyNow';

/** So much is what rules have found surer than what merely fits as well. */
const FOUND = 1.2;
/** From here on seven of eight are good, and it need not be said what was heard; below the next one it is asked. */
const SURELY = 1;
const HARDLY = -1.3;
/** From this share on a first sentence is surely about its matter. */
const OF_NOTHING_ELSE = 0.9;

/** What they say, with what the talk is about, unless they have turned to another matter. */
function momentOf({ text, earlier, person }: Question, isAlone?: boolean): Moment {
  const { matter } = talkOf(earlier);
  const group = groupIn(text, person, matter);
  return isAlone || !matter
    ? { text, earlier: [], group }
    : {
        text,
        earlier: earlier.map((one) => one.text),
        matter: { topic: matter.found.topic, told: matter.asked.text },
        group,
      };
}

/** What only rules can know: whether somebody may have a thing, and whom danger sends away. */
const isDecided = (draft: Draft, question: Question): boolean =>
  !!draft.isVerdict ||
  !!draft.isSettled ||
  // What rules say to whoever is ill minds what they have.
  (!!question.person.health && !draft.isAskedBack) ||
  !!draft.isRefusal ||
  !!question.photo ||
  !!question.file ||
  (!question.earlier.length && wishesIn(question.text).length > 0) ||
  (!!callIn(draft.text) && urgencyNow(question) >= SURELY_NOT);

/** What others say to hear it, or the name of its matter. */
const heardAs = ({ like = '', question, place }: Fitting): string => {
  const said = isBrief(like) ? like : question;
  return said ? `「${said}」` : calledByItself(place);
};

/** In signs, besides its name: "头疼怎么办" and "感冒了吃什么药" leave no doubt. */
const NAMED = 6;
const isNamedAlone = ({ about = '' }: Draft, { text }: Question): boolean =>
  !!about && text.includes(about) && text.length - about.length <= NAMED;

/** Something that is written and fits better what was said than what rules have found. */
export async function fitterThan(
  draft: Draft,
  question: Question,
  { isAlone = !question.earlier.length }: { isAlone?: boolean } = {},
): Promise<Draft | undefined> {
  const { text, heard = [] } = question;
  // "要紧吗" is asked of every matter, and has its answer in this one.
  if (!isAlone && isShort(text) && !draft.isAskedBack) return undefined;
  const moment = momentOf(question, isAlone);
  const [first] = draft.text.split('\n\n');
  const isFit = mayAnswer(question);
  // Whoever was to see a doctor hears when, also in other words.
  const isCalmer = (one: Fitting) => !!callIn(first) && !callIn(one.text);
  const all = fittestFor(moment).filter((one) => !isSaid(one.text, heard));
  const found = all.find((one) => first.endsWith(one.text) || one.text.startsWith(first));
  const fits = draft.isAskedBack ? HARDLY : FOUND + (found?.fits ?? fitOf(first, moment));
  because('fit', () => fits.toFixed(1));
  const [best] = all;
  if (!best || best === found || best.fits <= fits || !isFit(best) || isCalmer(best)) {
    const isPlain = isAlone && (findTopic(text, moment.group)?.share ?? 0) >= OF_NOTHING_ELSE;
    const isSure = isPlain || fits >= SURELY || !found || draft.guess || draft.first || draft.isAskedBack;
    return isSure ? undefined : { ...draft, guess: youMean(heardAs(found)) };
  }
  because('row', () => `${best.fits.toFixed(1)} like ${best.like}, of ${nameOf(best.place.topic)}`);
  const guess = best.fits < SURELY ? youMean(heardAs(best)) : undefined;
  if (isAlone) {
    const isOpen = isTold(text) || undefined;
    const answer = await answerWith(foundAt(best.place, text), [], question, { text: best.text, isOpen });
    return { ...answer, guess };
  }
  const { topic } = best.place;
  const said = saidInOrder(best.text, text, topic);
  return { text: said, guess, about: `${topic.words}，${text}`, isReply: true, isForSign: isShort(text) };
}

/** What was found by rules, unless something else that is written fits better; of a doubt it is said what was heard. */
export const orFitter = async (
  question: Question,
  draft?: Draft,
  { isAlone }: { isAlone?: boolean } = {},
): Promise<Draft | undefined> =>
  !draft || isNamedAlone(draft, question) || isDecided(draft, question)
    ? draft
    : ((await fitterThan(draft, question, { isAlone })) ?? draft);

/** What people have written for everyday questions. */
export const topicAnswer: Answerer = async (asked) => {
  const question = aboutThemAlone(asked);
  return orFitter(question, await onTopic(question), { isAlone: true });
};
