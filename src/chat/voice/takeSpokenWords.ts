import type { SpokenMessage } from '@/core/voice/transcription';

import { isNoteToSelf } from '../answer/memo/memoIntent';
import { openMemo } from '../answer/memo/openMemo';
import type { ChatView } from '../chatView';
import type { Conversation } from '../conversation/conversation';
import { interviewerFor } from '../conversation/interviewerFor';
import { sendVoiceMessage } from '../conversation/sending';

/** Spoken words go to whoever has asked something, else to the assistant, unless they are a note to oneself. */
export function takeSpokenWords(conversation: Conversation, view: ChatView, spoken: SpokenMessage): void {
  const { text } = spoken;
  const interviewer = interviewerFor(conversation, text);
  if (interviewer) interviewer(text);
  else if (isNoteToSelf(text)) openMemo(conversation, view, { text, spoken });
  else sendVoiceMessage(conversation, spoken);
}
