import { useState } from 'react';

import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useSessionToken } from '@/core/session/useSessionToken';
import { takePrefetch } from '@/core/start/prefetch';

/** The signed-in user's own card. What was never filled in is missing or empty. */
export type UserProfile = Partial<
  Record<
    | 'avatar'
    | 'nickname'
    | 'declaration'
    | 'chenglan_id'
    | 'occupation'
    | 'phone'
    | 'real_name'
    | 'gender'
    | 'birth_time'
    | 'birth_region'
    | 'current_region'
    | 'height'
    | 'weight',
    string
  >
>;

export function useProfile(): UserProfile | undefined {
  const [early] = useState(() => takePrefetch<UserProfile>('profile'));
  const session = useSessionToken();
  const { data } = useResource(['profile'], () => callServer<UserProfile>('/profile', { session }), {
    enabled: !!session,
  });
  return data ?? early;
}
