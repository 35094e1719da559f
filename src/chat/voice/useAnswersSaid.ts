import { useEffect } from 'react';

import { announce } from '@/core/screen/text/announce';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';

import { useChatSettings } from '../chatSettings';
import type { ChatMessage } from '../conversation/chatMessage';
import type { ConversationState } from '../conversation/conversation';
import { isInDanger } from '../conversation/inDanger';
import { isMadeHere } from '../conversation/messageIds';
import { useConversation } from '../conversation/useConversation';

const FIRST_SENTENCE = /^.{4,}?[。！？.!?\n]/s;

/** Has screen readers say each answer once it is whole; to somebody in danger its first sentence at once. */
export function useAnswersSaid() {
  const conversation = useConversation();
  useEffect(() => {
    /** How much of each answer has been said. */
    const said = new Map(conversation.getState().messages.map(({ id, content }) => [id, content.length]));
    const listen = (now: ConversationState, { answering }: ConversationState) => {
      const newest = now.messages.findLast(({ role, content }) => role === 'assistant' && content.trim());
      const given = now.messages.find(({ id }) => id === answering?.id);
      // What was found beside an answer stands behind it.
      for (const answer of new Set([given, newest])) if (answer) tell(answer, now);
    };
    const tell = (answer: ChatMessage, { answering, messages }: ConversationState) => {
      if (!isMadeHere(answer)) return;
      const { id, content } = answer;
      const from = said.get(id) ?? 0;
      const isWhole = answering?.id !== id;
      const isUrgent = from === 0 && isInDanger(messages);
      const to = isWhole ? content.length : isUrgent ? (FIRST_SENTENCE.exec(content)?.[0].length ?? 0) : 0;
      if (to <= from) return;
      said.set(id, to);
      // Read aloud, it need not be said as well.
      if (isUrgent || !useChatSettings.getState().autoRead)
        announce(stripMarkdown(content.slice(from, to)), { isUrgent });
    };
    return conversation.subscribe(listen);
  }, [conversation]);
}
