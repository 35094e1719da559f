import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import { buildHistoryGroups, type ConversationSummary, type HistoryEntry } from './historyGroups';

export const CONVERSATIONS = ownResource(['conversations'], () =>
  callServer<ConversationSummary[]>('/conversations'),
);

/** The user's conversations of the last thirty days. */
export const useHistory = (): HistoryEntry[] => buildHistoryGroups(useResource(CONVERSATIONS).data ?? []);
