import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { SERVICE } from '../core/records';

const WELCOME_REWARD = 20;
const INVITER_REWARD = 50;
const SHARES_A_DAY = 3;

/** One movement of points. */
export type FubaoEntry = { type: 'income' | 'expense'; amount: number; source: string; description: string };
/** Kept under the code itself: whom it belongs to. */
export type BlessingCode = { userId: string };

export default {
  /** How many shares still earn points today. */
  'GET /share-status'({ mine }) {
    const midnight = new Date().setHours(0, 0, 0, 0);
    const used = mine
      .many<FubaoEntry>('fubao')
      .list()
      .filter(({ source, created_at }) => source === 'share' && Date.parse(created_at) >= midnight).length;
    return { used, max: SHARES_A_DAY, remaining: Math.max(0, SHARES_A_DAY - used) };
  },

  'POST /invite/bind'({ userId, mine, records, body }) {
    const inviter = records.of(SERVICE).many<BlessingCode>('blessing-codes').find(String(body.code));
    if (!inviter) return refuse(404, '邀请码不存在，请检查后重试');
    if (inviter.userId === userId) refuse(409, '不能填写自己的邀请码');
    const invitedBy = mine.one<BlessingCode>('invited-by');
    if (invitedBy.read()) refuse(409, '您已绑定过邀请码');
    invitedBy.write({ userId: inviter.userId });

    earn(mine, { amount: WELCOME_REWARD, source: 'invite_welcome', description: '邀请新人礼' });
    earn(records.of(inviter.userId), {
      amount: INVITER_REWARD,
      source: 'invite',
      description: '亲友注册并填写了您的邀请码',
    });
    return { welcomeReward: WELCOME_REWARD, inviterReward: INVITER_REWARD };
  },
} satisfies Area;

function earn(owner: Call['mine'], entry: Omit<FubaoEntry, 'type'>) {
  owner.many<FubaoEntry>('fubao').put({ type: 'income', ...entry });
}
