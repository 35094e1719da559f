import { letOthersIn } from '../core/fairTurns';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { ANSWERS_IN_ENGLISH } from '../english/answers';
import { gateFor, type Answer } from '../advice/gate';
import { sendsForHelp } from '../advice/sendsForHelp';
import { mayAnswerFreely, spokenFreely } from '../model/answerFreely';
import type { Asker } from '../person/person';
import { answerWithQuestion } from '../assistant/answerFor';
import type { Question } from '../assistant/answers/answer';
import { talkOf } from '../assistant/answers/matterOfTalk';
import { pausePlan } from '../cultivation/pausePlan';
import { mishapIn, withoutRehearsal } from '../assistant/rehearsals';
import { messagesOf, openConversation, type Message } from '../core/conversations';
import { noteHealth } from './noteHealth';
import { PACE, wait } from '../core/pace';
import { toldUntilNow } from './toldBefore';
import type { CareKind } from '../topics/topic';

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
  /** The question as its conversation is to keep it; nothing, where none does. */
  said: readonly Message[];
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
  const { asker, question, conversationId, profile, photos, lang } = task;
  const started = Date.now();
  const { say, readsChinese } = speakerOf({ header: () => lang }, ANSWERS_IN_ENGLISH);
  if (mishapIn(question)) refuse(503, '演练：后台分析失败');
  const text = withoutRehearsal(question);
  const { own } = asker;
  const told = toldUntilNow(own, conversationId);
  const talk = placeInTalk({ ...task, question: text });

  pausePlan(own, text);
  const answered = await answerWithQuestion(asker, { ...told, text, profile, lang });
  await letOthersIn();
  const heart = await spokenFreely({ own, lang, talk: told.talk, ...answered });
  const unseen = photos && say(PHOTOS_UNSEEN, { photos });
  const { answer } = answered;
  const { text: content, blocks }: Pick<Answer, 'blocks'> & { text: string } = mayAnswerFreely(answered)
    ? { text: heart }
    : answer;
  // Whoever closes the app now finds it there.
  const kept = talk?.keep({ content: [content, unseen].filter(Boolean).join('\n\n'), blocks });
  const isHelp = sendsForHelp(answer.text.split('\n\n')[0]);
  // Whoever needs help does not wait for others to have thought.
  if (!isHelp) await wait(PACE.thinkMs * 4);
  return {
    summary: [heart, unseen].filter(Boolean).join(readsChinese ? '' : ' '),
    agents: readsChinese && !isHelp ? agentsOn(answered.question) : [],
    elapsedMs: Date.now() - started,
    ...kept,
  };
}

/** What each part of the advice says on a new matter; on the present one the talk has said it. */
function agentsOn(question: Question) {
  const [before, now] = [question.earlier, [question, ...question.earlier]].map(
    (asked) => talkOf(asked).matter?.found.topic,
  );
  const care = now === before ? undefined : now?.care;
  const gate = gateFor(question.person, [question.text]);
  return AGENTS.flatMap(([kind, name]) => {
    const [content] = gate.fitting(care?.[kind] ?? [], String);
    return content ? [{ name, content }] : [];
  }).slice(0, MOST_AGENTS);
}

/** Keeps the question and the place behind it, whatever is said until its answer is there. */
function placeInTalk({ asker: { own }, question, said, conversationId: id, profile }: Task) {
  if (!said.length) return undefined;
  const { id: conversationId } = openConversation(own, id, question);
  const messages = messagesOf(own, conversationId);
  const [userMessageId] = said.map((message) => messages.put(message).id).slice(-1);
  const note = noteHealth(own, { text: question, profile });
  const answer = messages.put({ role: 'assistant', content: '' });
  return {
    keep({ content, blocks }: Pick<Message, 'content' | 'blocks'>) {
      const whole = { content, blocks: [...(blocks ?? []), ...(note ? [note] : [])] };
      // Somebody may have deleted it meanwhile.
      const message = messages.find(answer.id) && messages.patch(answer.id, whole);
      return { conversationId, userMessageId, message };
    },
  };
}
