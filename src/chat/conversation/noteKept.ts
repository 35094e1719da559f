import { queryClient } from '@/core/requests/queryClient';

import type { Conversation } from './conversation';

/** The server has taken something that was said: what lists the conversations is no longer up to date. */
export function noteKept(conversation: Conversation, id: string): void {
  const isNew = conversation.getState().id !== id;
  conversation.setState({ id, kept: { id } });
  // A new one is listed at once: whoever leaves it may find no network to read the list with.
  const refetchType = isNew ? 'all' : 'active';
  void queryClient.invalidateQueries({ queryKey: ['conversations'], refetchType });
}
