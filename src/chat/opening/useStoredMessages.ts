import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';
import { useAuth } from '@/core/session/AuthProvider';
import { useSessionToken } from '@/core/session/useSessionToken';

import type { Conversation } from '../conversation/conversation';
import { followMirror, readHistory } from '../conversation/history';

/**
 * Keeps the screen in step with what the server keeps: at its opening, after a call, and whenever one returns to it,
 * for another device may have gone on. Returns what tries again.
 */
export function useStoredMessages(
  conversation: Conversation,
  { conversationId, callEnded, virozaChat }: Partial<ChatRouteParams>,
): () => void {
  const { isInitialized, session } = useAuth();
  const token = useSessionToken();
  const isAppOpen = useIsAppOpen();
  const isSeen = useIsFocused() && isAppOpen;
  const [attempt, setAttempt] = useState(0);
  const isSignedOut = isInitialized && !session;
  const isMirror = virozaChat === 'true';

  // The address learns the conversation's name from what is said here: that alone brings nothing new.
  const nameOnServer = useEffectEvent(() => conversation.getState().id ?? conversationId);
  useEffect(() => {
    const id = nameOnServer();
    if (!id || !token || !isSeen) return;
    const reading = new AbortController();
    void readHistory(conversation, { id, token, signal: reading.signal });
    return () => reading.abort();
  }, [conversation, callEnded, token, isSeen, attempt]);

  useEffect(() => {
    // Nothing is stored for nobody: what was handed over must not wait for it.
    if (isSignedOut) conversation.setState({ history: 'here' });
  }, [conversation, isSignedOut]);

  useEffect(() => conversation.setState({ isMirror }), [conversation, isMirror]);

  useEffect(
    () => (isMirror && conversationId && isSeen ? followMirror(conversation, conversationId) : undefined),
    [conversation, isMirror, conversationId, isSeen],
  );

  return () => {
    conversation.setState({ history: 'awaited' });
    setAttempt(attempt + 1);
  };
}
