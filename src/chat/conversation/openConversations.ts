import { onPersonChange } from '@/core/storage/personalKv';

import type { Conversation, ConversationState } from './conversation';

/** Those that a screen shows. */
const shown = new Set<Conversation>();
/** Those that no screen shows, while something in them was still to come. */
const unseen = new Set<Conversation>();

// Nothing that one person said is found by the next.
onPersonChange(() => unseen.clear());

/** Returns what ends it. Whoever comes back finds what was still to come: an answer that grows, a question that failed. */
export function showConversation(conversation: Conversation): () => void {
  unseen.delete(conversation);
  shown.add(conversation);
  return () => {
    shown.delete(conversation);
    keepUnseen(conversation);
  };
}

export function keepUnseen(conversation: Conversation): void {
  if (!isSettled(conversation.getState())) unseen.add(conversation);
}

export const isShown = (conversation: Conversation): boolean => shown.has(conversation);

export const openConversation = (isWanted: (state: ConversationState) => boolean): Conversation | undefined =>
  [...shown, ...unseen].find((conversation) => isWanted(conversation.getState()));

/** The one that the server calls so. */
export const openConversationOf = (id: string | undefined): Conversation | undefined =>
  id ? openConversation((state) => state.id === id) : undefined;

const isSettled = ({ answering, tasks, messages }: ConversationState) =>
  !answering &&
  !tasks.some(({ status }) => status === 'running') &&
  !messages.some(({ unanswered, brokenOff, planRun }) => unanswered || brokenOff || planRun?.stop);
