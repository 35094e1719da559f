import { createContext, use } from 'react';
import { useStore } from 'zustand';

import type { ChatMessage } from './chatMessage';
import type { Conversation, ConversationState } from './conversation';

const ConversationContext = createContext<Conversation | null>(null);

/** Around everything that belongs to one conversation. */
export const ConversationProvider = ConversationContext.Provider;

export function useConversation(): Conversation {
  const conversation = use(ConversationContext);
  if (!conversation) throw new Error('useConversation must be used within ConversationProvider');
  return conversation;
}

/** Draws anew only when what `select` picks has changed. */
export const useConversationState = <T>(select: (state: ConversationState) => T): T =>
  useStore(useConversation(), select);

/** One message, by itself: a growing answer redraws nothing but its own row. */
export const useMessage = (id: string): ChatMessage | undefined =>
  useConversationState(({ messages }) => messages.find((message) => message.id === id));

/** Whether this is the answer that is being given. */
export const useIsGrowing = (id: string): boolean =>
  useConversationState(({ answering }) => answering?.id === id);

export const useIsAnswering = (): boolean => useConversationState(({ answering }) => !!answering);
