import { API } from '@/core/config/deployment';
import { ServerError } from '@/core/requests/callServer';
import { exchange } from '@/core/requests/exchange';
import { fieldsOf } from '@/core/requests/replyFields';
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

const LIMIT_MS = 60_000;

/** Read in nobody's name: a user sees what a stranger sees. */
export const sharedConversationOf = (token: string) =>
  openResource(['shared-conversation', token], async () => {
    const address = `${API}/conversations/share/${encodeURIComponent(token)}`;
    const { ok, status, json } = await exchange(address, { timeoutMs: LIMIT_MS });
    const { code, data } = fieldsOf(json);
    if (!ok || code !== 0 || !data) throw new ServerError(status);
    return data as SharedConversation;
  });
