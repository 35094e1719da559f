/*
 * Serves the shop: the shelf, single products, recommendations and orders. Product lists pass
 * through sellable with a gate made from what is known of the person, are cut to the limit and
 * then dressed by onShelf; speakerOf puts the answer into the caller's language last. Placing,
 * paying and cancelling run in a transaction, and the operator is told only after it has ended.
 */
import { speakerOf } from '../core/speaker';
import { SHOP_IN_ENGLISH } from '../english/shop';
import { gateFor } from '../advice/gate';
import { judgedConstitution } from '../archive/inquiries';
import type { Area, Call } from '../core/area';
import { offsetAsked } from '../core/pageOf';
import { refuse } from '../core/refuse';
import { tellOperator } from '../core/tellOperator';
import { personOf } from '../person/person';
import { untoldTo } from '../person/untoldTo';
import { inTransaction } from '../tables/inTransaction';
import { CARE } from '../inquiry/care';
import { PRODUCTS, type Product } from '../shop/catalogue';
import {
  cancelOrder,
  confirmOrder,
  describeToPack,
  isToPay,
  listOrders,
  payOrder,
  placeOrder,
} from '../shop/orders';
import { searchProducts, sellable } from '../shop/products';
import { categories, onShelf } from '../shop/shelf';

const USUAL = 20;
const MOST = 50;

/**
 * limit goes before topK. Fractions are cut off, zero and non-numbers fall back to 20, and the
 * rest is held between 1 and 50: '7.9' gives 7, '0' and 'abc' give 20, '-3' gives 1, '200' gives
 * 50.
 */
const limitOf = ({ query: { limit, topK } }: Call) =>
  Math.min(MOST, Math.max(1, Math.floor(Number(limit ?? topK)) || USUAL));

export default {
  'GET /categories': () => ({ categories: categories() }),

  'GET /products'(call) {
    const { q, category } = call.query;
    // A search text goes before the category, which is then not looked at; with neither, all
    // products are taken.
    const found = q
      ? searchProducts(q)
      : PRODUCTS.filter((product) => !category || product.category === category);
    // Whoever asks without signing in sees the whole shelf.
    const products = sellable(found, gateFor(personOf(call.own)))
      .slice(0, limitOf(call))
      .map((product) => onShelf(call.records, product, [product.subtitle]));
    return speakerOf(call, SHOP_IN_ENGLISH).all({ products });
  },

  'GET /products/:id'(call) {
    const product = PRODUCTS.find(({ id }) => id === call.params.id) ?? refuse(404, '商品不存在或已下架');
    return speakerOf(call, SHOP_IN_ENGLISH).all({ product: onShelf(call.records, product) });
  },

  /** Those for the user's constitution come first. */
  'GET /recommend'(call) {
    const judged = judgedConstitution(call.own);
    const constitution = judged ?? '平和质';
    const isFor = ({ suits }: Product) => suits.includes(constitution);
    const { main, advice } = CARE[constitution];
    const { say, all } = speakerOf(call, SHOP_IN_ENGLISH);
    const person = personOf(call.own);
    const untold = untoldTo(call.own, person.said);
    const fitting = sellable(PRODUCTS, gateFor(person));
    // While something is still untold, a second, narrower gate picks what is recommended. unfitIds
    // keeps to fitting, so that a product is not marked as unfit merely because the user has not
    // spoken of something yet.
    const advised = untold.length ? sellable(PRODUCTS, gateFor(person, [], { untold })) : fitting;
    // Filtering twice moves the suitable products to the front and keeps the order within both
    // groups. The cut comes afterwards, so a small limit drops the unsuitable ones first.
    return all({
      products: [...advised.filter(isFor), ...advised.filter((product) => !isFor(product))]
        .slice(0, limitOf(call))
        .map((product) =>
          onShelf(
            call.records,
            product,
            isFor(product) ? [say('适合{constitution}', { constitution })] : undefined,
          ),
        ),
      reason: untold.length
        ? '没有听你说起过敏、疾病和用药，先只挑人人都能用的。到档案里补上，会更合你。'
        : judged
          ? say('按你最近一次探询的「{constitution}」挑选，{main}的人多半用得上。', {
              constitution: judged,
              main,
            })
          : '还没有你的探询结果，先按平和体质挑选。做一次 AI 探询，会更合你。',
      constitution: judged ? { nourish: advice } : null,
      /** The shelves are the same for all: on them these are marked as not for this user. */
      unfitIds: PRODUCTS.filter(({ id }) => !fitting.some((one) => one.id === id)).map(({ id }) => id),
    });
  },

  'GET /orders'(call) {
    const asked = { status: call.query.status, offset: offsetAsked(call.query), limit: limitOf(call) };
    return speakerOf(call, SHOP_IN_ENGLISH).all(listOrders(call.mine, asked));
  },

  'POST /orders': (call) =>
    inTransaction(call.db, () => ({ order: { id: placeOrder(call.mine, call.records, call.body).id } })),

  'POST /orders/:id/pay'({ db, mine, params: { id }, body }) {
    // Must be asked before payOrder changes the order: a repeated payment request then finds
    // nothing left to pay, and the operator is not told to pack twice.
    const isNew = isToPay(mine, id);
    const result = inTransaction(db, () => payOrder(mine, id, body.channel));
    if (isNew && result.pay_status === 'paid') tellOperator(describeToPack(mine, id));
    return result;
  },

  'POST /orders/:id/cancel'({ db, mine, records, params }) {
    // The operator hears of it only when an order number comes back, and after the transaction, so
    // a cancellation that failed is not announced.
    const orderNo = inTransaction(db, () => cancelOrder(mine, records, params.id));
    if (orderNo) tellOperator(`[order] ${orderNo} is cancelled: nothing is to be sent.`);
  },

  'POST /orders/:id/confirm': ({ mine, params }) => confirmOrder(mine, params.id),
} satisfies Area;
