import { callServer, isMissing } from '@/core/requests/callServer';
import type { PagesSource } from '@/core/requests/usePages';
import { openResource, ownResource } from '@/core/requests/resource';
import { zh } from '@/i18n/zh';

/** Amounts are in yuan. */
export type ShopProduct = {
  id: string;
  name: string;
  subtitle?: string;
  cover?: string;
  images?: readonly string[];
  price: number;
  original_price?: number;
  sales?: number;
  stock?: number;
  spec?: string;
  description?: string;
  usage_guide?: string;
  ingredients?: string;
  category?: string;
  tags?: readonly string[];
  constitution_tags?: readonly string[];
  element_tags?: readonly string[];
  scene_tags?: readonly string[];
  /** How much the merchant recommends it. */
  recommend_score?: number;
  yp_merchants?: { name?: string } | null;
  match_score?: number;
  match_reasons?: readonly string[];
};

export type ShopCategory = { name: string; count: number };

export type ShopRecommendation = {
  products?: readonly ShopProduct[];
  reason?: string;
  constitution?: { nourish?: string } | null;
  /** What the user has told of speaks against these. */
  unfitIds?: readonly string[];
};

export type OrderStatus = 'pending_pay' | 'paid' | 'shipped' | 'completed' | 'cancelled';

export type PayChannel = 'fubao' | 'cod' | 'online';

export type ShopOrder = {
  id: string;
  order_no: string;
  status: string;
  status_text?: string;
  items?: readonly {
    id: string;
    product_name: string;
    cover?: string;
    spec?: string;
    price: number;
    quantity?: number;
  }[];
  payable?: number;
  created_at?: string;
};

export type OrderCreateRequest = {
  items: readonly { productId: string; quantity: number }[];
  receiverName: string;
  receiverPhone: string;
  address: string;
  remark?: string;
  payChannel: PayChannel;
  couponCode?: string;
};

/** "channel_pending": there is no such way to pay yet, and the order waits. */
export type OrderPayResult = { pay_status?: string; message?: string; zeri_used?: number };

/** The ways to pay, in the order in which they are offered. */
export const PAY_CHANNELS: readonly { key: PayChannel; label: string; desc: string }[] = zh([
  { key: 'fubao', label: '福宝抵扣', desc: '用福气值抵扣货款' },
  { key: 'cod', label: '货到付款', desc: '收货时付款' },
  { key: 'online', label: '在线支付', desc: '渠道接入中，先下单保留' },
]);

const SHOP = ['shop'];
const MOST = 50;
/** Who looks at the shelves is no matter of the shop's; who orders is their account. */
const OPEN = { isAnonymous: true } as const;
const ACCOUNT = { isAccountOnly: true } as const;

export const SHOP_CATEGORIES = openResource([...SHOP, 'categories'], async () => {
  const { categories } = await callServer<{ categories?: readonly ShopCategory[] }>('/shop/categories', OPEN);
  return categories ?? [];
});

/** Without a category it is the whole shop. */
export const productsIn = (category?: string) =>
  openResource([...SHOP, 'products', category], async () => {
    const query = { category, limit: MOST };
    const { products } = await callServer<{ products?: readonly ShopProduct[] }>('/shop/products', {
      ...OPEN,
      query,
    });
    return products ?? [];
  });

/** Null for what is not, or no longer, for sale. */
export const productOf = (id: string) =>
  openResource([...SHOP, 'product', id], async () => {
    if (!id) return null;
    try {
      const path = `/shop/products/${encodeURIComponent(id)}`;
      return (await callServer<{ product?: ShopProduct }>(path, OPEN)).product ?? null;
    } catch (error) {
      if (isMissing(error)) return null;
      throw error;
    }
  });

export const SHOP_RECOMMENDATION = ownResource([...SHOP, 'recommend'], () =>
  callServer<ShopRecommendation>('/shop/recommend', { ...ACCOUNT, query: { topK: 6 } }),
);

const ORDERS = [...SHOP, 'orders'];

type OrdersReply = { orders?: readonly ShopOrder[]; hasMore?: boolean };

/** The newest first. */
export const ordersIn = (status: string): PagesSource<ShopOrder> => ({
  key: [...ORDERS, status],
  load: async (page) => {
    const query = { status, limit: MOST, ...(page && { offset: page * MOST }) };
    const { orders = [], hasMore = false } = await callServer<OrdersReply>('/shop/orders', {
      ...ACCOUNT,
      query,
    });
    return { items: orders, hasMore };
  },
  idOf: ({ id }) => id,
  isOwn: true,
});

/** An order takes things off the shelf, and may take points. */
export const ORDERED = [SHOP, ['points']];

/** Another way to pay, chosen while the answer is missing, makes no other order. */
export const createOrder = ({ payChannel, ...order }: OrderCreateRequest) =>
  callServer<{ order?: { id?: string } }>('/shop/orders', {
    ...ACCOUNT,
    body: { ...order, payChannel },
    once: { form: JSON.stringify(['order', order]) },
  });

const actOn = <T>(id: string, action: 'pay' | 'cancel' | 'confirm', body = {}) =>
  callServer<T>(`/shop/orders/${encodeURIComponent(id)}/${action}`, { ...ACCOUNT, body });

export const payOrder = (id: string, channel: PayChannel) => actOn<OrderPayResult>(id, 'pay', { channel });

export const cancelOrder = (id: string) => actOn(id, 'cancel');

export const confirmReceipt = (id: string) => actOn(id, 'confirm');
