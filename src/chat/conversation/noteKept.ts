import { markStale } from '@/core/requests/resource';

import type { Conversation } from './conversation';

/** The server has taken something that was said. What lists the conversations has to be read again. */
export function noteKept(conversation: Conversation, id: string): void {
  conversation.setState({ id, kept: { id } });
  void markStale(['conversations']);
}
