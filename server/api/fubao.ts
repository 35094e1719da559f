import { randomBytes } from 'node:crypto';
import { entryIn } from '@/almanac/entryIn';
import { currentType } from '../archive/constitution';
import type { Profile } from '../archive/profile';
import { numberOf, textOf } from '@/core/requests/replyFields';
import type { FubaoShopCatalog } from '@/points/pointsApi';
import { inTransaction } from '../tables/inTransaction';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { badgesOf, claimBadge } from '../points/badges';
import { checkIn } from '../points/checkIn';
import { isClaimKey, isEarned, practiceRun, type ClaimKey } from '../points/claims';
import { donate, DONATION_OBJECTS, donationSummary } from '../points/donations';
import { EARNINGS, type Earning, type EarningKey } from '../points/earnings';
import { couponsOf, giftsFor, redeem } from '../points/gifts';
import { blessingCodes, bindInviter, mayNameInviter } from '../points/inviter';
import { speakerOf } from '../core/speaker';
import { POINTS_IN_ENGLISH } from '../english/points';
import { ledgerPage } from '../points/ledger';
import { bookMeasurements } from '../points/measuring';
import { newsOf } from '../points/news';
import { overviewOf } from '../points/overview';
import {
  balanceOf,
  DAILY_TASK_POINTS,
  earn,
  hasEarned,
  startOf,
  taskPointsOn,
  timesLeft,
  timesSince,
} from '../points/pointsBook';
import { rankingFor } from '../points/ranking';
import { taskBoard } from '../points/taskBoard';
import { postsSince } from '../tables/feedPosts';

/** What the app tells us was done, with what has to be true of it. The rest is booked where it happens. */
const TOLD: Partial<Record<string, (call: Call) => { of?: string } | undefined>> = {
  moment({ db, userId, mine }) {
    const of = postsSince(db, userId, startOf('day', new Date())).find(
      (post) => !hasEarned(mine, 'moment', post),
    );
    return of === undefined ? undefined : { of };
  },
  constitution_quick: ({ mine }) => (currentType(mine) ? {} : undefined),
  innate_constitution: ({ mine }) => (mine.one<Profile>('profile').read()?.birth_time ? {} : undefined),
};

export default {
  'GET /overview'(call) {
    bookMeasurements(call.mine);
    return speakerOf(call, POINTS_IN_ENGLISH).all(overviewOf(call.mine));
  },

  'GET /tasks'(call) {
    bookMeasurements(call.mine);
    return speakerOf(call, POINTS_IN_ENGLISH).all(taskBoard(call.mine));
  },

  'GET /news': (call) => speakerOf(call, POINTS_IN_ENGLISH).all(newsOf(call)),

  'GET /details': ({ mine, query }) => {
    bookMeasurements(mine);
    return ledgerPage(mine, query);
  },

  'GET /rank': ({ db, records, userId, query: { page, scope, region } }) =>
    rankingFor({ db, records }, { userId, page: Math.max(1, Math.floor(Number(page)) || 1), scope, region }),

  'GET /shop': ({ mine }): FubaoShopCatalog => {
    bookMeasurements(mine);
    return {
      comingSoon: false,
      version: 'V1.6',
      consumable: balanceOf(mine).left,
      items: giftsFor(mine),
      coupons: couponsOf(mine),
      badges: badgesOf(mine),
      donationObjects: DONATION_OBJECTS,
      donationSummary: donationSummary(mine),
    };
  },

  'POST /shop/redeem': (call) => inTransaction(call.db, () => redeem(call.mine, textOf(call.body.itemKey))),

  'POST /badges/:key/claim': ({ mine, params }) => claimBadge(mine, params.key),

  'POST /boshi': (call) =>
    speakerOf(call, POINTS_IN_ENGLISH).all(
      inTransaction(call.db, () =>
        donate(call.mine, {
          objectKey: textOf(call.body.objectKey),
          times: numberOf(call.body.times) ?? 1,
          note: textOf(call.body.note),
        }),
      ),
    ),

  'POST /checkin': ({ mine }) => ({ reward: checkIn(mine) || refuse(409, '今日已签到') }),

  'POST /tasks/:key/complete'(call) {
    const { key } = call.params;
    if (isClaimKey(key)) return { reward: claim(call.mine, key) };
    const told = entryIn(TOLD, key);
    if (!told) return refuse(404, '没有这项任务');
    const earning = key as EarningKey;
    if (!timesLeft(call.mine, earning)) refuse(409, '今日已领完');
    const deed = told(call) ?? refuse(409, '还没有完成这项任务');
    return { reward: earn(call.mine, earning, deed) };
  },

  'GET /share-status': ({ mine }) => shareStatus(mine),

  'POST /share': (call) =>
    inTransaction(call.db, () => {
      const reward = earn(call.mine, 'share') || refuse(409, '今日分享已满');
      return {
        reward,
        totalZeri: balanceOf(call.mine).total,
        remaining: shareStatus(call.mine).remaining,
      };
    }),

  'GET /invite-code'(call) {
    const { userId, mine } = call;
    const today = timesSince(mine, 'invite', startOf('day', new Date()));
    return {
      code: codeOf(call, userId),
      todayInvited: today,
      todayMax: EARNINGS.invite.times,
      totalInvited: mine.many('invited').count(),
      perReward: EARNINGS.invite.points,
      welcomeReward: EARNINGS.invite_welcome.points,
      mayNameInviter: mayNameInviter(call),
    };
  },

  'POST /invite/bind': (call) => bindInviter(call, textOf(call.body.code)),
} satisfies Area;

/** What waits for a press once all that it asks for is done. */
function claim(mine: Call['mine'], key: ClaimKey): number {
  const now = new Date();
  if (!timesLeft(mine, key, now)) refuse(409, '已经领过了');
  if (!isEarned(mine, key, now)) refuse(409, '还没有完成这项任务');
  const { isTask }: Earning = EARNINGS[key];
  if (isTask && taskPointsOn(mine, now) >= DAILY_TASK_POINTS) {
    refuse(409, `今日任务福气已满 ${DAILY_TASK_POINTS}，明天再来`);
  }
  return earn(mine, key, key === 'weekly_practice' ? { of: practiceRun(mine, now).last, now } : { now });
}

function shareStatus(mine: Call['mine']) {
  const max = EARNINGS.share.times;
  const remaining = timesLeft(mine, 'share');
  return { used: max - remaining, max, remaining };
}

/** Made when it is first asked for. */
function codeOf(call: Call, userId: string): string {
  const codes = blessingCodes(call);
  const own = codes.list({ with: { userId }, limit: 1 }).at(0);
  return (own ?? codes.put({ userId }, { id: randomBytes(4).toString('hex').toUpperCase() })).id;
}
