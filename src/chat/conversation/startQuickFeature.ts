import type { ScreenPath } from '@/core/navigation/screens';

import type { Conversation } from './conversation';
import { storeExchange } from './conversationApi';
import { nextMsgId } from './messageIds';
import { QUICK_FEATURES, quickFeatureNamed } from './quickFeatures';

/** One sees what was chosen before it comes. */
export const FEATURE_AFTER_MS = 300;

/** Puts a feature into the conversation as if it had been asked for; `open` shows one that has a screen instead of a card. */
export function startQuickFeature(
  conversation: Conversation,
  title: string,
  open: (route: ScreenPath) => void,
): void {
  conversation.add({ id: nextMsgId('user-quick'), role: 'user', content: title });
  const quickFeatureId = quickFeatureNamed(title);
  if (quickFeatureId === 1) return open(QUICK_FEATURES[1].route);

  const card = {
    id: nextMsgId('ai-quick'),
    role: 'assistant',
    content: '',
    msgType: 'quick-feature',
    quickFeatureId,
  } as const;
  setTimeout(() => conversation.add(card), FEATURE_AFTER_MS);
  void storeExchange(conversation, {
    title,
    messages: [
      { role: 'user', content: title },
      { role: 'assistant', content: title, msgType: 'quick-feature' },
    ],
  });
}
