import type { ActionBlock } from '@/chat/conversation/chatMessage';
import { nameOf, type AskedFor, type Topic } from '../../topics/topic';
import type { Draft } from '../../advice/gate';
import type { Answerer, Question } from './answer';
import { asks } from '../../topics/asks';
import { isBrief, rowsMeant } from '../../topics/meaning/nearestRow';
import { calledByItself, type FoundTopic } from '../../topics/findTopic';
import { talkOf, type Matter } from './matterOfTalk';
import { asHeard, isSaid } from './sayOnce';

/** Said before whatever follows: whoever was misheard hears no further guess. */
export const MISHEARD = '是我听岔了，刚才那句不算。';
const UNCLEAR = '是我没说清楚。';
const SAY_ANEW = '换几个字再说一遍，我重新听：是谁，哪里不舒服，最想知道哪一样。';
const IN_VAIN = '还是没听对，我不猜了。用一句最短的话说，比如“脚后跟疼”；不想说了，就把刚才的话讲给医生听。';

/** What people ask of a matter, in the words in which they would. */
const QUESTIONS: readonly (readonly [AskedFor, string])[] = [
  ['do', '怎么缓解'],
  ['doctor', '要去看医生吗'],
  ['howLong', '多久能好'],
  ['why', '为什么会这样'],
  ['food', '吃什么好'],
  ['medicine', '用什么药'],
];
const MOST = 4;
/** So many of them are the nearest to what was said, from this share on. */
const NEAR = 3;
const PERHAPS = 0.05;

/** Each asks its question by a tap; nobody taps in a call. */
const buttonsFor = (questions: readonly string[], { isCall }: Offered): ActionBlock[] | undefined =>
  isCall ? undefined : questions.map((label) => ({ type: 'action', action: 'ask', label }));

/** Those answers of a matter to which somebody's sentence comes nearest, each with a short question for it. */
const nearestRows = (text: string, { heard = [] }: Offered, topic: Topic) =>
  rowsMeant(text, topic)
    .filter((row) => row.share >= PERHAPS && row.question && !isSaid(row.text, heard))
    .slice(0, NEAR);

/** Said before an answer to what may not have been meant. */
export const youMean = (heardAs: string): string => `你是说${heardAs}吧？`;

/** Says what it has made of a sentence that it isn't sure of, and what else may have been meant. */
export function guessing(
  heardAs: string,
  answer: string,
  question: Offered,
  { found }: Matter,
): Partial<Draft> {
  const others = nearestRows(question.text, question, found.topic).filter(({ text }) => text !== answer);
  return {
    first: youMean(`「${heardAs}」`),
    blocks: buttonsFor(
      others.map((row) => row.question!),
      question,
    ),
  };
}

function questionsOn({ found: { topic, isComplaint } }: Matter, question: Offered): string[] {
  const { replies = {} } = topic;
  const { heard = [] } = question;
  const near = nearestRows(question.text, question, topic);
  const usual = QUESTIONS.flatMap(([to, question]) => {
    const reply = replies[to];
    return reply && !isSaid(reply, heard) && !near.some((row) => row.text === reply)
      ? [to === 'do' && !isComplaint ? '怎么办' : question]
      : [];
  });
  return [...near.map(({ question }) => question!), ...usual].slice(0, MOST);
}

const NOT_CAUGHT = '这一句我没听准。';

/** So many are named in a question back. */
const NAMED = 2;

/** "你想问的是「膏药贴多久」，还是「皮肤过敏」？" names what comes nearest in the matter, and another that it may be about. */
function whichMeant(question: Question, { found: { topic } }: Matter, other?: FoundTopic): Draft | undefined {
  const near = nearestRows(question.text, question, topic).slice(0, NAMED);
  const isLike = (said?: string) => !!said && isBrief(said) && asks(said) === asks(question.text);
  const names = near.map((row) => `「${isLike(row.like) ? row.like : row.question!}」`);
  if (other && other.topic !== topic) names.push(calledByItself(other));
  if (!names.length) return undefined;
  const ask =
    names.length > 1 ? `${names.slice(0, -1).join('、')}，还是${names.at(-1)}？` : `${names[0]}吗？`;
  return {
    text: `你想问的是${ask}都不是，就换几个字再说一遍。`,
    blocks: buttonsFor(
      names.map((name) => name.slice(1, -1)),
      question,
    ),
    isForAll: true,
  };
}

/** What fits nothing that was spoken of is not answered out of it. */
export const notCaught = (question: Question, matter: Matter, other?: FoundTopic): Draft => ({
  ...(whichMeant(question, matter, other) ??
    offerOn(matter, NOT_CAUGHT, question) ?? { text: NOT_CAUGHT + SAY_ANEW, isForAll: true }),
  isAskedBack: true,
});

/** What the matter says to whoever takes one of the usual questions that were offered. */
export const replyToOffered = (text: string, { replies = {} }: Topic): string | undefined => {
  const [to] = QUESTIONS.find(([, question]) => question === text) ?? [text === '怎么办' ? 'do' : undefined];
  return to && replies[to];
};

type Offered = Pick<Question, 'text' | 'heard' | 'isCall'>;

/** Asks which of the things that are known of a matter somebody wants to hear: by buttons, or aloud. */
function offerOn(matter: Matter, before: string, question: Offered): Draft | undefined {
  const questions = questionsOn(matter, question);
  if (questions.length < 2) return undefined;
  const about = `${before}说的是${nameOf(matter.found.topic)}的话，想先听哪一样`;
  if (question.isCall)
    return {
      text: `${about}：${questions.slice(0, -1).join('、')}，还是${questions.at(-1)}？`,
      isForAll: true,
    };
  const blocks = buttonsFor(questions, question);
  return { text: `${about}？别的事，直接说就行。`, blocks, isForAll: true };
}

/** "你根本没听我说话": takes the last answer back, and offers what is known of the matter that they had spoken of. */
export const misheardAnswer: Answerer = (question) => {
  const { takenBack, earlier, heard = [] } = question;
  if (!takenBack || takenBack.meant) return undefined;
  const isAgain = [MISHEARD, UNCLEAR].some((text) => heard.at(-1)?.startsWith(asHeard(text)));
  if (isAgain) return { text: IN_VAIN, isForAll: true };
  const sorry = takenBack.isUnclear ? UNCLEAR : MISHEARD;
  const { matter } = talkOf([question, ...earlier]);
  return (matter && offerOn(matter, sorry, question)) ?? { text: sorry + SAY_ANEW, isForAll: true };
};

/** Where all that is known of what they meant was said before. */
export const meantAnswer: Answerer = (question) => {
  const { takenBack, earlier } = question;
  const { matter } = takenBack?.meant ? talkOf([question, ...earlier]) : {};
  return matter && offerOn(matter, '', question);
};
