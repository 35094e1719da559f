import { forgetOnceKey, onceKeyFor } from '@/core/requests/onceKeys';
import type { CultivationPlan } from '@/cultivation/plan/cultivationPlan';
import { makePlan } from '@/cultivation/plan/planRun';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { storeExchange, storeMessages } from './conversationApi';
import { nextMsgId } from './messageIds';
import type { Question } from './question';
import { keepWaiting, stopWaiting } from './waitingQuestions';

/** So long the service goes on with a plan, also when the app was closed. */
const PLAN_LASTS_MS = 24 * 60 * 60_000;

/** Puts the wish for a plan into the list and has it fulfilled. */
export async function runPlanMessage(conversation: Conversation, instruction: string): Promise<void> {
  const request: ChatMessage = { id: nextMsgId('user'), role: 'user', content: instruction };
  conversation.add(request);
  await givePlan(conversation, { content: instruction, own: [request.id], wantsPlan: true });
}

/** Has agents make a plan in the place of an answer. It goes on beside whatever else is asked. */
export async function givePlan(
  conversation: Conversation,
  question: Question,
  id = nextMsgId('plan'),
): Promise<void> {
  const { content: instruction, skipUserPersist } = question;
  conversation.put({ id, role: 'assistant', content: '', msgType: 'plan-run' });
  // At once: whoever leaves before the plan is made finds what they asked for.
  const keeping = skipUserPersist ? Promise.resolve(true) : keepRequest(conversation, question);

  const key = await onceKeyFor({ form: `plan ${instruction}`, lastsMs: PLAN_LASTS_MS });
  const { stages, plan, planId, isLost } = await makePlan(
    { instruction, lang: getRuntimeLanguage() },
    (planRun) => conversation.patch(id, { planRun }),
    key,
  );
  if (!isLost) await forgetOnceKey(key);
  const isKept = await keeping;
  if (!plan) {
    const unanswered: Question = isKept ? { ...question, skipUserPersist: true } : question;
    return conversation.patch(id, { unanswered });
  }
  // The plan belongs behind it.
  if (!isKept) await keepRequest(conversation, question);
  const blocks = [{ type: 'plan-run', run: { stages, plan, planId } }] as const;
  await storeExchange(conversation, {
    title: instruction,
    messages: [{ role: 'assistant', content: planText(plan), msgType: 'plan-run', blocks }],
  });
}

async function keepRequest(conversation: Conversation, question: Question): Promise<boolean> {
  await keepWaiting(conversation, question);
  const { messages } = conversation.getState();
  const isKept = await storeMessages(
    conversation,
    messages.filter(({ id }) => question.own.includes(id)),
  );
  if (isKept) await stopWaiting(question);
  return isKept;
}

/** How a plan reads where its card is not shown. */
function planText({ title, summary, dayList = [] }: CultivationPlan): string {
  const days = dayList.map(({ day, theme = '', tasks }) =>
    [`${day}. ${theme}`, ...tasks.map(({ taskName }) => taskName)].join(' · '),
  );
  return [title, summary, days.join('\n')].filter(Boolean).join('\n\n');
}
