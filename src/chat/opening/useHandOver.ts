import { useEffect, useRef } from 'react';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSafeRouter } from '@/core/navigation/safeRouter';

import type { ChatView } from '../chatView';
import type { Conversation } from '../conversation/conversation';
import { nextMsgId } from '../conversation/messageIds';
import { QUICK_FEATURES } from '../conversation/quickFeatures';
import { askAboutFile, fileMessageOf, sendWords } from '../conversation/sending';
import { FEATURE_AFTER_MS } from '../conversation/startQuickFeature';
import { useConversationState } from '../conversation/useConversation';
import { takeTypedWords } from '../composer/takeTypedWords';
import { takeSpokenWords } from '../voice/takeSpokenWords';

import { handOverOf, type HandOver } from './handOver';

/** Acts once on each thing that another screen hands over. */
export function useHandOver(conversation: Conversation, view: ChatView, params: Partial<ChatRouteParams>) {
  const router = useSafeRouter();
  const taken = useRef(new Set<keyof HandOver>());
  const isHistoryAwaited = useConversationState(({ history }) => history === 'awaited');

  useEffect(() => {
    const { words, spoken, photos, file, quickFeature } = handOverOf(params);
    const once = (kind: keyof HandOver, act: () => void) => {
      if (taken.current.has(kind)) return;
      taken.current.add(kind);
      act();
    };

    if (words) {
      once('words', () =>
        params.isTyped ? takeTypedWords(conversation, view, words) : sendWords(conversation, words),
      );
    }
    if (spoken) once('spoken', () => takeSpokenWords(conversation, view, spoken));
    if (quickFeature) {
      once('quickFeature', () => {
        const { title, route } = QUICK_FEATURES[quickFeature];
        conversation.setState({ messages: [{ id: nextMsgId('user-quick'), role: 'user', content: title }] });
        setTimeout(() => router.push(route), FEATURE_AFTER_MS);
      });
    }
    // A picture or a file is asked about in the light of what was said before.
    if (isHistoryAwaited) return;
    if (photos) once('photos', () => sendWords(conversation, { text: '', ...photos }));
    if (file) {
      once('file', () => {
        const message = fileMessageOf(file);
        conversation.add(message);
        askAboutFile(conversation, message.id, file);
      });
    }
  }, [conversation, view, params, router, isHistoryAwaited]);
}
