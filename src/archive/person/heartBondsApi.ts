import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

type HeartBond = {
  bondId: string;
  /** The partner has accepted. */
  bound: boolean;
  /** Of an invitation that is still open. */
  code?: string;
};

type HeartBondSummary = {
  bonds?: readonly HeartBond[];
  pairCount30d?: number;
  partnerTier?: string;
};

export const HEART_BONDS = ownResource(['heart', 'bonds'], () =>
  callServer<HeartBondSummary>('/heart/bonds/summary'),
);

type HeartSummary = { todayCount?: number; lastAt?: string | null };

export const HEART_SUMMARY = ownResource(['heart', 'summary'], () =>
  callServer<HeartSummary>('/heart/summary'),
);

/** Gives the code that the partner enters. */
export async function inviteHeart(): Promise<string> {
  const reply = await callServer<{ code?: string }>('/heart/bonds/invite', {
    body: { relation: 'intimate' },
  });
  return reply.code ?? '';
}
export const acceptHeart = (code: string) => callServer('/heart/bonds/accept', { body: { code } });
export const revokeHeart = (bondId: string) => callServer('/heart/bonds/revoke', { body: { bondId } });
