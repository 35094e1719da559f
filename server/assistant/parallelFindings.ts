import { letOthersIn } from '../core/fairTurns';
import type { Kept } from '../core/records';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { ANSWERS_IN_ENGLISH } from '../english/answers';
import { gateFor, type Answer } from '../advice/gate';
import { sendsForHelp } from '../advice/sendsForHelp';
import { mayAnswerFreely, spokenFreely } from '../model/answerFreely';
import type { Asker } from '../person/person';
import { answerWithQuestion } from './answerFor';
import type { Question } from './answers/answer';
import { talkOf } from './answers/matterOfTalk';
import { mishapIn, withoutRehearsal } from './rehearsals';
import { conversationsOf, messagesOf, openConversation, type Message } from './talk/conversations';
import { noteHealth } from './talk/noteHealth';
import { PACE, wait } from './talk/pace';
import { toldBefore } from './talk/toldBefore';
import type { CareKind } from './topics/topic';

const AGENTS: readonly (readonly [CareKind, string])[] = [
  ['diet', '饮食'],
  ['lifestyle', '起居'],
  ['emotion', '情志'],
  ['acupoint', '经络'],
  ['exercise', '导引'],
  ['breath', '呼吸'],
];
const MOST_AGENTS = 3;

const PHOTOS_UNSEEN = '（附上的 {photos} 张照片，本机服务看不了内容。）';

type Task = {
  asker: Asker;
  question: string;
  /** The question as the conversation has it. */
  asWritten: string;
  /** The conversation in which it was asked, where that is kept. */
  conversationId: string;
  profile: string;
  photos: number;
  lang?: string;
};

/**
 * A question asked while an answer is being given: each part of the advice in a line, and the heart of it. It belongs to
 * the talk like any other, and its whole answer is kept there.
 */
export async function parallelFindings(task: Task) {
  const { asker, question, asWritten, conversationId, profile, photos, lang } = task;
  const started = Date.now();
  const { say, readsChinese } = speakerOf({ header: () => lang }, ANSWERS_IN_ENGLISH);
  if (mishapIn(question)) refuse(503, '演练：后台分析失败');
  const text = withoutRehearsal(question);
  const { own } = asker;
  const told = toldBefore(own, conversationId, asWritten);
  const keep = placeInTalk(asker, { conversationId, text, profile });

  const answered = await answerWithQuestion(asker, { ...told, text, profile, lang });
  await letOthersIn();
  const heart = await spokenFreely({ own, lang, talk: told.talk, ...answered });
  const unseen = photos && say(PHOTOS_UNSEEN, { photos });
  const { answer } = answered;
  const isHelp = sendsForHelp(answer.text.split('\n\n')[0]);
  // Whoever needs help does not wait for others to have thought.
  if (!isHelp) await wait(PACE.thinkMs * 4);
  const { text: content, blocks }: Pick<Answer, 'blocks'> & { text: string } = mayAnswerFreely(answered)
    ? { text: heart }
    : answer;
  return {
    summary: [heart, unseen].filter(Boolean).join(readsChinese ? '' : ' '),
    agents: readsChinese && !isHelp ? agentsOn(answered.question) : [],
    elapsedMs: Date.now() - started,
    message: keep({ content: [content, unseen].filter(Boolean).join('\n\n'), blocks }),
  };
}

/** What each part of the advice says on what the talk is about now. */
function agentsOn(question: Question) {
  const care = talkOf([question, ...question.earlier]).matter?.found.topic.care;
  const gate = gateFor(question.person, [question.text]);
  return AGENTS.flatMap(([kind, name]) => {
    const [content] = gate.fitting(care?.[kind] ?? [], String);
    return content ? [{ name, content }] : [];
  }).slice(0, MOST_AGENTS);
}

type Place = Pick<Task, 'conversationId' | 'profile'> & { text: string };

/** Holds the place behind the question, whatever is said until the answer is there. */
function placeInTalk({ own }: Asker, { conversationId, text, profile }: Place) {
  if (!conversationsOf(own).find(conversationId)) return () => undefined;
  const messages = messagesOf(own, openConversation(own, conversationId, '').id);
  const note = noteHealth(own, { text, profile });
  const { id } = messages.put({ role: 'assistant', content: '' });
  return ({ content, blocks = [] }: Pick<Message, 'content' | 'blocks'>): Kept<Message> | undefined =>
    messages.find(id) &&
    messages.patch(id, { content, blocks: [...(blocks ?? []), ...(note ? [note] : [])] });
}
