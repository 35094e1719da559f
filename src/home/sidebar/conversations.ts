import { useState } from 'react';

import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useSessionToken } from '@/core/session/useSessionToken';
import { takePrefetch } from '@/core/start/prefetch';

import { buildHistoryGroups, type ConversationSummary, type HistoryEntry } from './historyGroups';

/** The user's conversations of the last thirty days. */
export function useHistory(): HistoryEntry[] {
  const token = useSessionToken();
  const [early] = useState(() => takePrefetch<ConversationSummary[]>('conversations'));
  const { data } = useResource(
    ['conversations'],
    () => callServer<ConversationSummary[]>('/conversations', { session: token }),
    { enabled: !!token },
  );
  return buildHistoryGroups(data ?? early ?? []);
}
