import { randomBytes } from 'node:crypto';
import type { FubaoCoupon, FubaoShopItem } from '@/points/pointsApi';
import { SERVICE, type OwnRecords, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { spend } from './pointsBook';

/** Ten points stand for a yuan. */
export const POINTS_A_YUAN = 10;
const DAY_MS = 24 * 3600 * 1000;
const VALID_DAYS = 90;

type Gift = Pick<FubaoShopItem, 'icon' | 'name' | 'desc' | 'scope' | 'costZeri'> & {
  /** For all users together. */
  stock?: number;
  /** For each of them. */
  most?: number;
};

const GIFTS: Record<string, Gift> = {
  oil_10ml: {
    icon: 'bottle-droplet',
    name: '五行精油 10ml',
    desc: '照你的气质选一支',
    scope: '每人限一瓶 · 90 天内到合作门店领取，兑换前先问门店收不收券',
    costZeri: 300,
    stock: 200,
    most: 1,
  },
  coupon_5: coupon(5, '一杯养生茶的心意'),
  coupon_10: coupon(10, '添一包晚安茶正好'),
  coupon_20: coupon(20, '给家人带一份'),
  ear_seeds: {
    icon: 'seedling',
    name: '耳穴压豆一次',
    desc: '王不留行籽，约十五分钟',
    scope: '90 天内到合作门店体验，兑换前先问门店收不收券 · 孕期不宜',
    costZeri: 150,
  },
  tongue_talk: {
    icon: 'comments',
    name: '舌象面谈一次',
    desc: '店员对着你的舌象，讲讲起居与饮食',
    scope: '90 天内到合作门店体验，兑换前先问门店收不收券 · 不代替就医',
    costZeri: 120,
  },
};

function coupon(yuan: number, desc: string): Gift {
  return {
    icon: 'ticket',
    name: `${yuan} 元优品券`,
    desc,
    scope: '90 天内在合作门店结账时出示，兑换前先问门店收不收券 · 线上订单暂不可用',
    costZeri: yuan * POINTS_A_YUAN,
  };
}

/** What a user has taken; the id is the code that a store asks for. */
type Redemption = { itemKey: string; faceValue: number; usedAt?: string };

const redemptionsOf = (own: OwnRecords) => own.many<Redemption>('redemptions');
const takenOf = (records: RecordStore) => records.of(SERVICE).one<Record<string, number>>('gifts-taken');

export function giftsFor(own: OwnRecords, records: RecordStore): FubaoShopItem[] {
  const taken = takenOf(records).read() ?? {};
  const mine = redemptionsOf(own).list();
  return Object.entries(GIFTS).map(([key, { stock, most: _, ...gift }]) => {
    const remaining = stock === undefined ? null : Math.max(0, stock - (taken[key] ?? 0));
    return {
      ...gift,
      key,
      remaining,
      soldOut: remaining === 0,
      redeemedByMe: mine.filter(({ itemKey }) => itemKey === key).length,
    };
  });
}

/** Takes the points and gives the code. */
export function redeem(own: OwnRecords, records: RecordStore, key: string, at?: number): { code: string } {
  const gift = giftsFor(own, records).find((one) => one.key === key) ?? refuse(404, '没有这件好礼');
  if (gift.soldOut) refuse(409, '已经兑完了，下次早些来');
  const { most } = GIFTS[key];
  if (most && gift.redeemedByMe >= most) refuse(409, `每人限兑 ${most} 份，您已经兑过了`);
  const code = randomBytes(5).toString('hex').toUpperCase();
  spend(own, { amount: gift.costZeri, source: 'exchange', description: gift.name, of: code, at });
  redemptionsOf(own).put({ itemKey: key, faceValue: gift.costZeri / POINTS_A_YUAN }, { id: code, at });
  takenOf(records).merge({ [key]: (takenOf(records).read()?.[key] ?? 0) + 1 });
  return { code };
}

export const couponsOf = (own: OwnRecords, now = Date.now()): FubaoCoupon[] =>
  redemptionsOf(own)
    .list()
    .map(({ id, faceValue, usedAt, created_at }) => ({
      code: id,
      faceValue,
      status: usedAt ? 'used' : now - Date.parse(created_at) > VALID_DAYS * DAY_MS ? 'expired' : 'unused',
    }));
