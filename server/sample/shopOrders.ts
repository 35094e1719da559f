import { daysAgo, type Sample } from '../household/household';
import { cancelOrder, confirmOrder, markSent, ordersOf, payOrder, placeOrder } from '../shop/orders';

const RECEIVER = {
  receiverName: '知夏',
  receiverPhone: '13800000001',
  address: '浙江省杭州市滨江区江南大道 288 号 3 幢 1201',
};

/** An order in each state. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const order = (at: number, payChannel: string, ...items: [productId: string, quantity: number][]) =>
    placeOrder(
      own,
      records,
      { ...RECEIVER, payChannel, items: items.map(([productId, quantity]) => ({ productId, quantity })) },
      at,
    ).id;

  const send = (id: string) => {
    payOrder(own, id, 'cod');
    markSent(records, ordersOf(own).get(id).orderNo);
  };

  const received = order(daysAgo(18, '20:40'), 'cod', ['foot-basin', 1], ['moxa-patch', 2]);
  send(received);
  confirmOrder(own, received);
  cancelOrder(own, records, order(daysAgo(12, '12:20'), 'online', ['yoga-mat', 1]));
  send(order(daysAgo(2, '21:05'), 'cod', ['lily-tea', 2]));
  payOrder(own, order(daysAgo(0, '07:30'), 'cod', ['yam-porridge', 1]), 'cod');
  order(daysAgo(0, '08:10'), 'online', ['rose-tea', 1]);
};

export default fill;
