import { API_HOST } from '@/core/config/deployment';
import { callServer } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';

/** One side of a match. */
export type MatchSnapshot = {
  /** One of 木 火 土 金 水. */
  element: string;
  title: string;
  code: string;
  yinyang?: string;
  source?: 'constitution' | 'innate';
  energy?: readonly { element: string; value: number; color: string }[];
  /** The characters of the birth chart, where the service has read one. */
  bazi?: string;
};

export type MatchResult = {
  score: number;
  level: string;
  relation: string;
  summary: string;
  dimensions: readonly { key: string; label: string; score: number; desc: string }[];
  advice: readonly string[];
};

type MatchSession = {
  /** "matched" once a friend has joined. */
  status: string;
  creator_name: string;
  creator_snapshot?: MatchSnapshot;
  partner_name?: string;
  partner_snapshot?: MatchSnapshot;
  result?: MatchResult;
};

export type Matched = {
  creatorName: string;
  creatorSnapshot: MatchSnapshot;
  partnerSnapshot: MatchSnapshot;
  result: MatchResult;
};

/** Who invites, and what has come of it. */
export type MatchInvitation = Pick<Matched, 'creatorName'> & {
  creatorSnapshot?: MatchSnapshot;
  partnerName?: string;
  matched?: Matched;
};

export type MatchJoinRequest = {
  name: string;
  birth: { year: number; month: number; day: number; hour?: number };
};

const pathOf = (code: string) => `/match/sessions/${encodeURIComponent(code)}`;

/** Whoever has the link may read it. */
export const matchInvitation = (code: string) =>
  openResource(['match', code], async (): Promise<MatchInvitation> => {
    const session = await callServer<MatchSession>(pathOf(code));
    const { status, result, creator_name: creatorName, creator_snapshot: creatorSnapshot } = session;
    const { partner_name: partnerName, partner_snapshot: partnerSnapshot } = session;
    const isMatched = status === 'matched' && result && creatorSnapshot && partnerSnapshot;
    return {
      creatorName,
      creatorSnapshot,
      partnerName,
      ...(isMatched && { matched: { creatorName, creatorSnapshot, partnerSnapshot, result } }),
    };
  });

export const joinMatch = (code: string, request: MatchJoinRequest) =>
  callServer<Matched>(`${pathOf(code)}/join`, { body: request });

/** What a friend is sent. */
export type MatchInviteLink = `${string}/match?code=${string}`;

/** Opens a match for a friend. */
export async function createMatchLink(snapshot: MatchSnapshot): Promise<MatchInviteLink> {
  const { code } = await callServer<{ code: string }>('/match/sessions', { body: { snapshot } });
  return `${API_HOST}/match?code=${code}`;
}
