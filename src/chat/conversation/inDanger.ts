import { alarmIn, emergencyGoingOn } from '@/hearing/danger/alarmIn';
import { hasOpinion } from '@/hearing/danger/opinion';

import type { ChatMessage } from './chatMessage';
import { useConversationState } from './useConversation';

/** Rows ask at every word of an answer; what was said does not change. */
const known = new WeakMap<ChatMessage, boolean>();

/**
 * Whether the last words of the user tell of danger, or those shortly before them. Then nothing is offered, whatever
 * service answers: no goods, no music, no plan, no cards.
 */
export function isInDanger(messages: readonly ChatMessage[]): boolean {
  const said = messages.filter(({ role }) => role === 'user').reverse();
  const last = said.at(0);
  if (!last) return false;
  const isKnown = known.get(last);
  if (isKnown !== undefined) return isKnown;
  const [text, ...before] = said.map(({ content }) => content);
  const isUrgent = !!(alarmIn(text, { before }) ?? emergencyGoingOn(text, { before }));
  if (hasOpinion()) known.set(last, isUrgent);
  return isUrgent;
}

/** Whether an answer is given to somebody in danger. */
export const useIsForDanger = (answerId: string): boolean =>
  useConversationState(({ messages }) =>
    isInDanger(
      messages.slice(
        0,
        messages.findIndex(({ id }) => id === answerId),
      ),
    ),
  );
