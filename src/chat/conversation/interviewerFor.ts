import { emergencyIn } from '@/core/emergency/emergencyIn';

import type { Conversation, ConversationState } from './conversation';

/** Who takes these words in place of the assistant: an interview, which waits when its answer is a cry for help. */
export const interviewerFor = (
  conversation: Conversation,
  words: string,
): ConversationState['interviewer'] => (emergencyIn(words) ? undefined : conversation.getState().interviewer);
