/*
 * Maps Chinese checkout wording about payment, delivery and order holding to its English text.
 */
import type { UiDictionary } from '../uiDictionary';

export const SHOP_EN: UiDictionary = {
  福宝抵扣: 'Pay with blessings',
  用福气值抵扣货款: 'Your blessings cover the price',
  货到付款: 'Cash on delivery',
  收货时付款: 'Pay when it arrives',
  在线支付: 'Pay online',
  '渠道接入中，先下单保留': 'Coming soon; the order is kept for you',
};
