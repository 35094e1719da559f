import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

/** Whether the account's holder has proved who they are. The service chooses how name and number are shown. */
export type RealNameStatus = { verified: boolean; realName: string; idCard: string; verifiedAt?: string };

export const REAL_NAME = ownResource(['real-name'], () => callServer<RealNameStatus>('/settings/realname'));

export const useRealName = () => useResource(REAL_NAME);

export const verifyRealName = (realName: string, idCard: string) =>
  callServer<RealNameStatus>('/settings/realname', { body: { realName, idCard } });
