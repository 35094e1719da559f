import { alarmIn } from '@/hearing/danger/alarmIn';

import type { Conversation, ConversationState } from './conversation';

/** Who takes these words in place of the assistant: an interview, which waits when its answer is a cry for help. */
export const interviewerFor = (
  conversation: Conversation,
  words: string,
): ConversationState['interviewer'] =>
  alarmIn(words)?.isSure ? undefined : conversation.getState().interviewer;
