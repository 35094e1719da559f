import { randomBytes } from 'node:crypto';
import { entryIn } from '@/almanac/entryIn';
import type { FubaoCoupon, FubaoShopItem } from '@/points/pointsApi';
import { tellIfWanted } from '../core/notices';
import type { Kept, OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { spend } from './pointsBook';

/** Ten points stand for a yuan. */
export const POINTS_A_YUAN = 10;
const DAY_MS = 24 * 3600 * 1000;
const VALID_DAYS = 90;

type Gift = Pick<FubaoShopItem, 'icon' | 'name' | 'desc' | 'scope' | 'costZeri'>;

/** Only what this service itself gives for the points: its own shop takes the coupons. */
const GIFTS: Record<string, Gift> = {
  coupon_5: coupon(5, '一杯养生茶的心意'),
  coupon_10: coupon(10, '添一包晚安茶正好'),
  coupon_20: coupon(20, '给家人带一份'),
};

function coupon(yuan: number, desc: string): Gift {
  return {
    icon: 'ticket',
    name: `${yuan} 元优品券`,
    desc,
    scope: '90 天内在「澄岚优品」下单时抵扣，一单一张',
    costZeri: yuan * POINTS_A_YUAN,
  };
}

/** What a user has taken; the id is the coupon's code. */
type Redemption = {
  itemKey: string;
  faceValue: number;
  usedAt?: string;
  /** Its owner has heard that it ends soon. */
  isEndTold?: true;
};

const redemptionsOf = (own: OwnRecords) => own.many<Redemption>('redemptions');

export function giftsFor(own: OwnRecords): FubaoShopItem[] {
  const mine = redemptionsOf(own).list();
  return Object.entries(GIFTS).map(([key, gift]) => ({
    ...gift,
    key,
    remaining: null,
    soldOut: false,
    redeemedByMe: mine.filter(({ itemKey }) => itemKey === key).length,
  }));
}

/** Takes the points and gives the code. */
export function redeem(own: OwnRecords, key: string, at?: number): { code: string } {
  const { costZeri, name } = entryIn(GIFTS, key) ?? refuse(404, '没有这件好礼');
  const code = randomBytes(5).toString('hex').toUpperCase();
  spend(own, { amount: costZeri, source: 'exchange', description: name, of: code, at });
  redemptionsOf(own).put({ itemKey: key, faceValue: costZeri / POINTS_A_YUAN }, { id: code, at });
  return { code };
}

export const couponsOf = (own: OwnRecords, now = Date.now()): FubaoCoupon[] =>
  redemptionsOf(own)
    .list()
    .map((redemption) => ({
      code: redemption.id,
      faceValue: redemption.faceValue,
      status: statusOf(redemption, now),
    }));

const TOLD_BEFORE_DAYS = 7;

/** Tells once of each coupon that ends within a week. */
export function tellOfEndingCoupons(own: OwnRecords, now: Date) {
  for (const coupon of redemptionsOf(own).list()) {
    const daysLeft = VALID_DAYS - (now.getTime() - Date.parse(coupon.created_at)) / DAY_MS;
    if (coupon.isEndTold || daysLeft > TOLD_BEFORE_DAYS || statusOf(coupon, now.getTime()) !== 'unused')
      continue;
    redemptionsOf(own).patch(coupon.id, { isEndTold: true });
    const summary = '有一张优品券 7 天内到期，可以在「澄岚优品」下单时抵扣。';
    tellIfWanted(own, 'activity/memberBenefit', {
      title: '优品券快到期了',
      summary,
      content: `${summary}\n¥${coupon.faceValue} · ${coupon.id}`,
      sender: '澄岚优品',
    });
  }
}

const statusOf = ({ usedAt, created_at }: Kept<Redemption>, now: number) =>
  usedAt ? 'used' : now - Date.parse(created_at) > VALID_DAYS * DAY_MS ? 'expired' : 'unused';

/** Uses a coupon up, and tells how many yuan it is worth. */
export function spendCoupon(own: OwnRecords, code: string): number {
  const coupon = redemptionsOf(own).find(code);
  if (!coupon || statusOf(coupon, Date.now()) !== 'unused') {
    return refuse(409, '这张优品券已经用过或过期了，请换一张');
  }
  redemptionsOf(own).patch(code, { usedAt: new Date().toISOString() });
  return coupon.faceValue;
}

export const giveCouponBack = (own: OwnRecords, code: string) =>
  redemptionsOf(own).patch(code, { usedAt: undefined });
