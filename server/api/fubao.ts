import { randomBytes } from 'node:crypto';
import { currentType } from '../archive/constitution';
import { openInvitation } from '../archive/invitation';
import type { Profile } from '../archive/profile';
import type { Area, Call } from '../core/area';
import { SERVICE } from '../core/records';
import { refuse } from '../core/refuse';
import { EARNINGS, type EarningKey } from '../points/earnings';
import { balanceOf, earn, startOf, streakOf, timesLeft, timesSince } from '../points/pointsBook';
import { postsSince } from '../tables/feedPosts';

/** For each day in a row; from the last one on they stay. */
const CHECKIN_POINTS = [5, 8, 10, 12, 15, 18, 25];

/** Kept under the code itself: whom it belongs to. */
export type BlessingCode = { userId: string };

const codesOf = ({ records }: Pick<Call, 'records'>) =>
  records.of(SERVICE).many<BlessingCode>('blessing-codes');

/** What the app tells us was done, with what has to be true of it. The rest is booked where it happens. */
const TOLD: Partial<Record<string, (call: Call) => { of?: string } | undefined>> = {
  moment({ db, userId, mine }) {
    const posts = postsSince(db, userId, startOf('day', new Date()));
    const of = posts.at(timesSince(mine, 'moment', startOf('day', new Date())));
    return of === undefined ? undefined : { of };
  },
  constitution_quick: ({ mine }) => (currentType(mine) ? {} : undefined),
  innate_constitution: ({ mine }) => (mine.one<Profile>('profile').read()?.birth_time ? {} : undefined),
  weekly_practice: ({ mine }) => (streakOf(mine, 'practice') >= 7 ? {} : undefined),
};

export default {
  'POST /checkin'({ mine }) {
    if (!timesLeft(mine, 'sign_in')) refuse(409, '今日已签到');
    const points = CHECKIN_POINTS[Math.min(streakOf(mine, 'sign_in'), CHECKIN_POINTS.length - 1)];
    return { reward: earn(mine, 'sign_in', { points }) };
  },

  'POST /tasks/:key/complete'(call) {
    const { key } = call.params;
    const told = Object.hasOwn(TOLD, key) ? TOLD[key] : undefined;
    if (!told) return refuse(404, '没有这项任务');
    const earning = key as EarningKey;
    if (!timesLeft(call.mine, earning)) refuse(409, '今日已领完');
    const deed = told(call) ?? refuse(409, '还没有完成这项任务');
    return { reward: earn(call.mine, earning, deed) };
  },

  'GET /share-status': ({ mine }) => shareStatus(mine),

  'POST /share'({ mine }) {
    const reward = earn(mine, 'share');
    if (!reward) refuse(409, '今日分享已满');
    return { reward, totalZeri: balanceOf(mine).total, remaining: shareStatus(mine).remaining };
  },

  'GET /invite-code'(call) {
    const { userId, mine } = call;
    openInvitation(mine);
    const today = timesSince(mine, 'invite', startOf('day', new Date()));
    return {
      code: codeOf(call, userId),
      todayInvited: today,
      todayMax: EARNINGS.invite.times,
      totalInvited: mine.many('invited').count(),
      perReward: EARNINGS.invite.points,
      welcomeReward: EARNINGS.invite_welcome.points,
    };
  },

  'POST /invite/bind'(call) {
    const { userId, mine, records, body } = call;
    const inviter = codesOf(call).find(String(body.code));
    if (!inviter) return refuse(404, '邀请码不存在，请检查后重试');
    if (inviter.userId === userId) refuse(409, '不能填写自己的邀请码');
    const invitedBy = mine.one<BlessingCode>('invited-by');
    if (invitedBy.read()) refuse(409, '您已绑定过邀请码');
    invitedBy.write({ userId: inviter.userId });
    const host = records.of(inviter.userId);
    host.many('invited').put({}, { id: userId });
    return {
      welcomeReward: earn(mine, 'invite_welcome'),
      inviterReward: earn(host, 'invite', { of: userId }),
    };
  },
} satisfies Area;

function shareStatus(mine: Call['mine']) {
  const max = EARNINGS.share.times;
  const remaining = timesLeft(mine, 'share');
  return { used: max - remaining, max, remaining };
}

/** Made when it is first asked for. */
function codeOf(call: Call, userId: string): string {
  const codes = codesOf(call);
  const own = codes.list().find((code) => code.userId === userId);
  return (own ?? codes.put({ userId }, { id: randomBytes(4).toString('hex').toUpperCase() })).id;
}
