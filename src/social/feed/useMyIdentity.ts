import { useAuth } from '@/core/session/AuthProvider';

import { NAMELESS, type ZodererIdentity } from './feedRecords';

/** Whoever uses the app, as their posts, comments and messages name them. */
export function useMyIdentity(): ZodererIdentity {
  const { user } = useAuth();
  const { nickname, constitution, avatar_url } = user?.user_metadata ?? {};
  return {
    id: user?.id ?? 'me',
    nickname: nickname || user?.email?.split('@')[0] || NAMELESS,
    constitution: constitution ?? null,
    avatarUrl: avatar_url ?? null,
  };
}
