import { callServer, ServerError } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';

import type { RichBlock } from '../conversation/chatMessage';

/** A moment as text or in milliseconds. */
type Moment = string | number;

export type SharedMessage = {
  id: string;
  /** Whoever is not the user is the assistant. */
  role: 'user' | (string & {});
  content?: string;
  blocks?: readonly RichBlock[];
  created_at?: Moment;
};

/** A conversation as those see it who have its link. */
export type SharedConversation = {
  title?: string;
  sharedAt?: Moment;
  messageCount?: number;
  messages?: readonly SharedMessage[];
};

/** Read in nobody's name: a user sees what a stranger sees. */
export const sharedConversationOf = (token: string) =>
  openResource(['shared-conversation', token], async () => {
    const path = `conversations/share/${encodeURIComponent(token)}`;
    const shared = await callServer<SharedConversation | null>(path, { isAnonymous: true });
    return shared ?? Promise.reject(new ServerError(404));
  });
