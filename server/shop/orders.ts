import { randomInt } from 'node:crypto';
import { fmtDate } from '@/almanac/calendarDays';
import { convertToLocalTimeStr } from '@/core/requests/localTime';
import { recordsOf, textOf } from '@/core/requests/replyFields';
import { isTelephone } from '@/shop/ordering/isTelephone';
import type { OrderPayResult, OrderStatus, PayChannel, ShopOrder } from '@/shop/shopApi';
import { tellIfWanted } from '../core/notices';
import type { Kept, OwnRecords, RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { giveCouponBack, POINTS_A_YUAN, spendCoupon } from '../points/gifts';
import { refund, spend } from '../points/pointsBook';
import { PRODUCTS } from './catalogue';
import { coverOf } from './shelf';
import { stockOf, takeFromStock } from './stock';

type Line = { productId: string; quantity: number; price: number };

export type Order = {
  orderNo: string;
  status: OrderStatus;
  lines: Line[];
  /** In cents, so that nothing gets lost in halves. */
  payableFen: number;
  /** Its code; the amount is without it. */
  coupon?: string;
  receiver: { name: string; phone: string; address: string };
  remark?: string;
  channel: PayChannel;
  zeriUsed?: number;
};

const FEN = 100;
const MOST_LINES = 20;
/** Of one thing, for one account, as long as nothing was sent: it left the shelf, where others look for it. */
const MOST_HELD = 10;
const KEPT_UNPAID_MS = 24 * 3_600_000;
const STATUS_TEXTS: Record<OrderStatus, string> = {
  pending_pay: '待付款',
  paid: '待发货',
  shipped: '待收货',
  completed: '已完成',
  cancelled: '已取消',
};
const CHANNELS: readonly PayChannel[] = ['fubao', 'cod', 'online'];

const ORDERS = 'shop-orders';
export const ordersOf = (own: OwnRecords) => own.many<Order>(ORDERS);

/** What was ordered leaves the shelf at once, before it is paid. Price and amount are the shop's own. */
export function placeOrder(
  own: OwnRecords,
  records: RecordStore,
  body: Record<string, unknown>,
  at?: number,
): Kept<Order> {
  const lines = recordsOf(body.items).map(({ productId, quantity }) => lineOf(records, productId, quantity));
  if (!lines.length || lines.length > MOST_LINES) refuse(400, '订单里没有商品');
  if (new Set(lines.map(({ productId }) => productId)).size < lines.length) refuse(400, '同一商品请合并数量');
  const held = ordersOf(own)
    .list()
    .filter(({ status }) => status === 'pending_pay' || status === 'paid')
    .flatMap((order) => order.lines);
  for (const { productId } of lines) {
    const ofIt = [...held, ...lines].filter((line) => line.productId === productId);
    if (ofIt.reduce((sum, { quantity }) => sum + quantity, 0) > MOST_HELD)
      refuse(409, `每种商品在发货前最多订 ${MOST_HELD} 件`);
  }
  const receiver = {
    name: asked(body.receiverName, 30),
    phone: asked(body.receiverPhone, 20),
    address: asked(body.address, 200),
  };
  if (!isTelephone(receiver.phone)) refuse(400, '请填写正确的联系电话');
  const channel = CHANNELS.find((one) => one === body.payChannel) ?? refuse(400, '请选择支付方式');
  const remark = textOf(body.remark).trim().slice(0, 200) || undefined;
  const coupon = textOf(body.couponCode) || undefined;
  const costFen = lines.reduce((sum, { price, quantity }) => sum + Math.round(price * FEN) * quantity, 0);
  const payableFen = Math.max(0, costFen - (coupon ? spendCoupon(own, coupon) * FEN : 0));
  takeFromStock(records, lines);
  const orderNo = `${fmtDate(new Date(at ?? Date.now())).replaceAll('-', '')}${randomInt(1e7, 1e8)}`;
  return ordersOf(own).put(
    { orderNo, status: 'pending_pay', lines, payableFen, coupon, receiver, remark, channel },
    { at },
  );
}

function lineOf(records: RecordStore, productId: unknown, quantity: unknown): Line {
  const product = PRODUCTS.find(({ id }) => id === productId) ?? refuse(404, '商品不存在或已下架');
  const count = Number(quantity);
  if (!Number.isInteger(count) || count < 1) refuse(400, '购买数量不正确');
  const { stock } = stockOf(records, product);
  if (count > stock) refuse(409, stock ? `库存不足，仅剩 ${stock} 件` : '该商品暂时缺货');
  return { productId: product.id, quantity: count, price: product.price };
}

function asked(value: unknown, longest: number): string {
  const text = textOf(value).trim();
  if (!text) refuse(400, '请填写收货人、联系电话与收货地址');
  if (text.length > longest) refuse(400, '收货信息过长，请精简后再提交');
  return text;
}

export function payOrder(own: OwnRecords, id: string, channel: unknown): OrderPayResult {
  const order = ordersOf(own).get(id);
  const chosen = CHANNELS.find((one) => one === channel) ?? refuse(400, '请选择支付方式');
  if (order.status !== 'pending_pay') {
    // The answer to the first payment got lost.
    if (order.status !== 'cancelled' && order.channel === chosen) return paid(order.zeriUsed);
    return refuse(409, `订单${STATUS_TEXTS[order.status]}，不能再次支付`);
  }
  if (chosen === 'online') {
    ordersOf(own).patch(id, { channel: chosen });
    return { pay_status: 'channel_pending', message: '在线支付渠道接入中，订单已为你保留', zeri_used: 0 };
  }
  const zeriUsed = chosen === 'fubao' ? Math.ceil((order.payableFen * POINTS_A_YUAN) / FEN) : 0;
  if (zeriUsed) {
    const description = `订单 ${order.orderNo}`;
    spend(own, { amount: zeriUsed, source: '优品抵扣', description, of: id });
  }
  ordersOf(own).patch(id, { status: 'paid', channel: chosen, zeriUsed });
  return paid(zeriUsed);
}

export const isToPay = (own: OwnRecords, id: string) => ordersOf(own).get(id).status === 'pending_pay';

/** Whoever runs the service reads there what is to be packed, and for whom. */
export function describeToPack(own: OwnRecords, id: string): string {
  const { orderNo, lines, receiver, remark, channel, payableFen, coupon, zeriUsed } = ordersOf(own).get(id);
  const goods = lines.map(({ productId, quantity }) => `${quantity} × ${nameOf(productId)}`).join(', ');
  const payment = [
    channel === 'cod' ? `¥${payableFen / FEN} on delivery` : `paid with ${zeriUsed} points`,
    coupon && 'a coupon bought with points',
  ].filter(Boolean);
  const to = [receiver.name, receiver.phone, receiver.address, remark].filter(Boolean).join(', ');
  return `[order] ${orderNo}: ${goods} (${payment.join(' and ')}) to ${to}. Once it is on its way: npm run sent -- ${orderNo}`;
}

const nameOf = (productId: string) => PRODUCTS.find(({ id }) => id === productId)?.name ?? productId;

/** Somebody has given the parcel away: from then on nobody cancels it. Gives whose it is, unless that was known. */
export function markSent(records: RecordStore, orderNo: string): OwnRecords | undefined {
  const [owner] = records.ownersWith(ORDERS, { orderNo });
  const order = owner && ordersOf(records.of(owner)).list({ with: { orderNo }, limit: 1 }).at(0);
  if (!order) return refuse(404, `没有订单 ${orderNo}`);
  if (order.status === 'shipped') return undefined;
  if (order.status !== 'paid') refuse(409, `订单${STATUS_TEXTS[order.status]}，不能发货`);
  ordersOf(records.of(owner)).patch(order.id, { status: 'shipped' });
  return records.of(owner);
}

/** The buyer hears of it once. */
export function sendOrder(records: RecordStore, orderNo: string) {
  const buyer = markSent(records, orderNo);
  const summary = '商品已经发出，请留意查收。收到后可以在「我的订单」里确认收货。';
  const content = `${orderNo}\n${summary}`;
  if (buyer)
    tellIfWanted(buyer, 'activity/eco', { title: '订单已发货', summary, content, sender: '澄岚优品' });
}

const paid = (zeriUsed = 0): OrderPayResult => ({ pay_status: 'paid', message: '', zeri_used: zeriUsed });

/** What was bought goes back on the shelf, and its points to the buyer. Yields the number of what was to be packed. */
export function cancelOrder(own: OwnRecords, records: RecordStore, id: string): string | undefined {
  const order = ordersOf(own).get(id);
  const { status } = order;
  if (status === 'cancelled') return undefined;
  if (status === 'shipped') refuse(409, '商品已发出，不能取消；收到后可联系客服退换');
  if (status === 'completed') refuse(409, '订单已完成，不能取消');
  ordersOf(own).patch(id, { status: 'cancelled' });
  takeFromStock(records, order.lines, -1);
  refund(own, id, `订单 ${order.orderNo} 已取消`);
  if (order.coupon) giveCouponBack(own, order.coupon);
  return status === 'paid' ? order.orderNo : undefined;
}

/** Once an order left by itself when its time had come: what was on its way then is not packed and cancelled now. */
export function keepOnTheWay(records: RecordStore, now = Date.now()) {
  const packed = { status: 'paid' };
  for (const owner of records.ownersWith(ORDERS, packed)) {
    const orders = records.of(owner).many<Order & { shipsAt?: string }>(ORDERS);
    for (const { id, shipsAt } of orders.list({ with: packed }))
      if (shipsAt && Date.parse(shipsAt) <= now) orders.patch(id, { status: 'shipped' });
  }
}

/** What nobody has paid for in a day is there for others again. */
export function cancelUnpaid(records: RecordStore, now = Date.now()) {
  const unpaid = { status: 'pending_pay' };
  for (const owner of records.ownersWith(ORDERS, unpaid)) {
    const own = records.of(owner);
    const old = ordersOf(own).list({ with: unpaid, before: now - KEPT_UNPAID_MS });
    for (const { id } of old) cancelOrder(own, records, id);
  }
}

export function confirmOrder(own: OwnRecords, id: string) {
  const { status } = ordersOf(own).get(id);
  if (status === 'completed') return;
  if (status !== 'shipped') refuse(409, '商品还没有发出，请收到后再确认');
  ordersOf(own).patch(id, { status: 'completed' });
}

export function listOrders(
  own: OwnRecords,
  { status = 'all', offset = 0, limit }: { status?: string; offset?: number; limit: number },
): { orders: ShopOrder[]; hasMore: boolean } {
  const orders = ordersOf(own)
    .each()
    .filter((order) => status === 'all' || order.status === status)
    .drop(offset)
    .take(limit + 1)
    .map(describe)
    .toArray();
  return { orders: orders.slice(0, limit), hasMore: orders.length > limit };
}

function describe(order: Kept<Order>): ShopOrder {
  const { id, orderNo, status, lines, payableFen, created_at } = order;
  return {
    id,
    order_no: orderNo,
    status,
    status_text: STATUS_TEXTS[status],
    items: lines.map(({ productId, quantity, price }) => {
      const { name, spec } = PRODUCTS.find((product) => product.id === productId)!;
      return { id: productId, product_name: name, cover: coverOf(productId), spec, price, quantity };
    }),
    payable: payableFen / FEN,
    // The buyer's own day: in UTC the orders of an early morning would be yesterday's.
    created_at: convertToLocalTimeStr(created_at),
  };
}
