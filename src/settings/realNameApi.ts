import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useSessionToken } from '@/core/session/useSessionToken';

/** Whether the account's holder has proved who they are. The service chooses how name and number are shown. */
export type RealNameStatus = { verified: boolean; realName: string; idCard: string; verifiedAt?: string };

export function useRealName() {
  const session = useSessionToken();
  return useResource(['real-name'], () => callServer<RealNameStatus>('/settings/realname', { session }), {
    enabled: !!session,
  });
}
