import { HEALTH_RECORDS } from '@/core/profiles/healthRecords';
import { callServer } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import type { SpokenMessage } from '@/core/voice/transcription';

import type { ChatView } from '../../chatView';
import type { HealthNoteBlock } from '../../conversation/chatMessage';
import type { Conversation } from '../../conversation/conversation';

/** Offers to keep words as a note. What they tell of one's health goes into the archive as well. */
export function openMemo(
  conversation: Conversation,
  view: ChatView,
  words: { text: string; spoken?: SpokenMessage },
): void {
  const memo = { kind: 'memo', ...words } as const;
  view.open(memo);
  const { profile } = conversation.getState().asker;
  callServer<HealthNoteBlock | null>('/chat/health-note', { body: { text: words.text, profile } }).then(
    (noted) => {
      if (!noted) return;
      void markStale(HEALTH_RECORDS);
      view.setState(({ layer }) => (layer === memo ? { layer: { ...memo, noted } } : {}));
    },
    // The note is offered all the same.
    (error) => console.error('note health error:', error),
  );
}
