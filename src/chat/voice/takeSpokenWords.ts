import { emergencyIn } from '@/core/emergency/emergencyIn';
import type { SpokenMessage } from '@/core/voice/transcription';

import { detectMemoIntent } from '../answer/memo/memoIntent';
import type { ChatView } from '../chatView';
import type { Conversation } from '../conversation/conversation';
import { sendVoiceMessage } from '../conversation/sending';

/** Spoken words go to the assistant, unless they are a note to oneself. A cry for help is none. */
export function takeSpokenWords(conversation: Conversation, view: ChatView, spoken: SpokenMessage): void {
  if (detectMemoIntent(spoken.text).hit && !emergencyIn(spoken.text)) view.open({ kind: 'memo', spoken });
  else sendVoiceMessage(conversation, spoken);
}
