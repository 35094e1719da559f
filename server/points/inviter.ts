import type { Call } from '../core/area';
import { tellIfWanted } from '../core/notices';
import { SERVICE } from '../core/records';
import { refuse } from '../core/refuse';
import { EARNINGS } from './earnings';
import { earn } from './pointsBook';

/** Kept under the code itself: whom it belongs to. */
export type BlessingCode = { userId: string };

export const blessingCodes = ({ records }: Pick<Call, 'records'>) =>
  records.of(SERVICE).many<BlessingCode>('blessing-codes');

/** Whose blessing this is, however it was typed. */
export function inviterBy({ records, accounts }: Pick<Call, 'records' | 'accounts'>, code: string) {
  const { userId } = blessingCodes({ records }).find(code.trim().toUpperCase()) ?? {};
  return userId ? accounts.byId(userId) : undefined;
}

/** So long somebody who has signed up is new here. */
const NEWCOMER_MS = 7 * 86_400_000;

const isNewcomer = ({ created_at }: { created_at: string }) =>
  Date.parse(created_at) > Date.now() - NEWCOMER_MS;

/** Whether somebody may still say by whom they were invited. */
export const mayNameInviter = ({ accounts, userId, mine }: Call): boolean =>
  !mine.one('invited-by').read() && isNewcomer(accounts.byId(userId)!);

/**
 * Both get their points once the newcomer has a phone number, which is theirs by then: mail addresses can be made up. Nobody
 * gets them twice.
 */
export function rewardInvitation({ userId, mine, records, accounts }: Call) {
  const host = mine.one<BlessingCode>('invited-by').read()?.userId;
  if (!host || !accounts.byId(userId)?.phone) return { welcomeReward: 0, inviterReward: 0 };
  const welcomeReward = earn(mine, 'invite_welcome');
  const inviterReward = accounts.byId(host) ? earn(records.of(host), 'invite', { of: userId }) : 0;
  const summary = '你邀请的朋友注册了，福气已经记到你的账上。';
  if (inviterReward) {
    tellIfWanted(records.of(host), 'activity/memberBenefit', {
      title: '福气到账',
      summary,
      content: `${summary}\n+${inviterReward}`,
      sender: '我的福气',
    });
  }
  return { welcomeReward, inviterReward };
}

/** Notes by whom a newcomer was invited. */
export function bindInviter(call: Call, code: string) {
  const { userId, mine, records, accounts } = call;
  const host = inviterBy(call, code) ?? refuse(404, '邀请码不存在，请检查后重试');
  if (host.id === userId) refuse(409, '不能填写自己的邀请码');
  const account = accounts.byId(userId)!;
  if (!isNewcomer(account) || account.created_at <= host.created_at)
    refuse(409, '邀请码只在注册后 7 天内有效，且须由更早注册的朋友邀请');
  const invitedBy = mine.one<BlessingCode>('invited-by');
  const known = invitedBy.read()?.userId;
  // Who registers with a friend's code may give it a second time as that friend's blessing.
  if (known === host.id && account.phone) {
    return { welcomeReward: EARNINGS.invite_welcome.points, inviterReward: EARNINGS.invite.points };
  }
  if (known && known !== host.id) refuse(409, '您已绑定过邀请码');
  invitedBy.write({ userId: host.id });
  records.of(host.id).many('invited').put({}, { id: userId });
  return rewardInvitation(call);
}
