import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { PACKED_PARAM, packParams } from '@/core/navigation/routeParams';

import type { Conversation } from '../conversation/conversation';

/**
 * Once the server has taken what was said here, the screen's address names the conversation and hands nothing over any
 * more: whoever loads it anew finds what was said, and does not say it again.
 */
export function useOwnAddress(
  conversation: Conversation,
  { profile, virozaChat }: Partial<ChatRouteParams>,
): void {
  // The screen's own: another one may lie over it by then.
  const navigation = useNavigation();
  const nameConversation = useEffectEvent((conversationId: string) => {
    const params: ChatRouteParams = { conversationId, profile, virozaChat };
    navigation.setParams({ [PACKED_PARAM]: packParams(params) } as never);
  });
  useEffect(
    () =>
      conversation.subscribe(({ kept }, before) => {
        if (kept && kept !== before.kept) nameConversation(kept.id);
      }),
    [conversation],
  );
}
