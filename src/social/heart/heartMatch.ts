import { callServer } from '@/core/requests/callServer';
import { zh } from '@/i18n/zh';

/** Two people whose hearts were moved in the same minute. */
export type HeartMatch = {
  matchId: string;
  reasons?: string[];
  /** The user would like to talk. */
  myAccepted: boolean;
  bothAccepted: boolean;
};

type TapReply = { matched?: boolean; matchId?: string; ttlSeconds?: number };

const USUAL_WAIT_SECONDS = 120;

/** Why somebody may not take part now, by the service's word for it. */
export const HEART_GATES: Partial<Record<string, string>> = zh({
  need_birth: '同频广场需要先补全出生信息（用于确认已满 18 岁）',
  minor_blocked: '本功能仅向 18 岁以上用户开放',
  daily_limit: '今天的 3 次机会已用完，明天再来',
  blocked: '你被举报过，不能再参加匹配；如有疑问请联系客服',
});

export const readMatch = (matchId: string) =>
  callServer<HeartMatch>(`/heart/match/result/${encodeURIComponent(matchId)}`);

/** Says that the user's heart was moved. Gives the match, or for how many seconds it waits for another. */
export async function tapHeart(): Promise<{ matchId: string } | { waitSeconds: number }> {
  const { matched, matchId, ttlSeconds } = await callServer<TapReply>('/heart/match/tap', { body: {} });
  return matched && matchId ? { matchId } : { waitSeconds: ttlSeconds ?? USUAL_WAIT_SECONDS };
}

export const acceptMatch = (matchId: string) => callServer('/heart/match/accept', { body: { matchId } });

export const reportMatch = (matchId: string) =>
  callServer('/heart/match/report', { body: { matchId, reason: 'user_report' } });
