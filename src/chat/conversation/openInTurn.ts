import type { Conversation, ConversationState } from './conversation';

/** Resolves as soon as the conversation is as `isReached` wants it. */
export const until = (conversation: Conversation, isReached: (state: ConversationState) => boolean) =>
  new Promise<void>((resolve) => {
    if (isReached(conversation.getState())) return resolve();
    const ignore = conversation.subscribe((state) => {
      if (!isReached(state)) return;
      ignore();
      resolve();
    });
  });

/**
 * Sends something that the server keeps. Whatever comes first opens the conversation there; the rest waits for its id,
 * or it would open another one.
 */
export async function openInTurn<T>(conversation: Conversation, send: () => Promise<T>): Promise<T> {
  const isFree = ({ id, isOpening }: ConversationState) => !!id || !isOpening;
  while (!isFree(conversation.getState())) await until(conversation, isFree);
  if (conversation.getState().id) return send();
  conversation.setState({ isOpening: true });
  try {
    return await send();
  } finally {
    conversation.setState({ isOpening: false });
  }
}
