import { useChatView } from '../chatView';
import type { ChatMessage } from '../conversation/chatMessage';

/** Opens what can be done with a message. */
export function useMessageMenu({ id }: ChatMessage): () => void {
  const view = useChatView();
  return () => view.open({ kind: 'message-menu', messageId: id });
}
