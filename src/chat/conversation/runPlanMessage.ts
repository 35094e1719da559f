import type { CultivationPlan } from '@/cultivation/plan/cultivationPlan';
import { makePlan } from '@/cultivation/plan/planRun';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { storeExchange, storeMessages } from './conversationApi';
import { nextMsgId } from './messageIds';

/** Has agents make a plan in the place of an answer. It goes on beside whatever else is asked. */
export async function runPlanMessage(conversation: Conversation, instruction: string): Promise<void> {
  const id = nextMsgId('plan');
  const request: ChatMessage = { id: nextMsgId('user'), role: 'user', content: instruction };
  conversation.add(request, { id, role: 'assistant', content: '', msgType: 'plan-run' });
  // At once: whoever leaves before the plan is made finds what they asked for.
  void storeMessages(conversation, [request]);

  const { stages, plan, planId } = await makePlan({ instruction, lang: getRuntimeLanguage() }, (planRun) =>
    conversation.patch(id, { planRun }),
  );
  if (!plan) return;
  const blocks = [{ type: 'plan-run', run: { stages, plan, planId } }] as const;
  await storeExchange(conversation, {
    title: instruction,
    messages: [{ role: 'assistant', content: planText(plan), msgType: 'plan-run', blocks }],
  });
}

/** How a plan reads where its card is not shown. */
function planText({ title, summary, dayList = [] }: CultivationPlan): string {
  const days = dayList.map(({ day, theme = '', tasks }) =>
    [`${day}. ${theme}`, ...tasks.map(({ taskName }) => taskName)].join(' · '),
  );
  return [title, summary, days.join('\n')].filter(Boolean).join('\n\n');
}
