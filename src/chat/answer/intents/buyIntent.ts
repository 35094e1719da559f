import { callServer } from '@/core/requests/callServer';

import type { IntentResult } from './playIntent';
import { quotedIn } from './spokenKeyword';

/** A wish to buy something, or to be told what to buy when the keyword is empty. */
export type BuyIntent = { keyword: string };

const BUY = /买|下单|选|挑|来一|要一|想入手|推荐|介绍/;
const GOODS =
  /产品|商品|好物|东西|优品|养生|调理|助眠|安神|补血|补气|祛湿|养颜|免疫力|护肝|养胃|茶|膏|丸|散|液|胶囊|精油|艾灸|香薰|按摩|手串|食品|零食|保健/;
const OBJECT =
  /(?:买|购买|下单|选购|挑|选|来一|要一|想买|想入手|推荐|介绍)(?:个|件|份|些|一点|一款)?([^，。！？\s]{1,16})/;
/** Somebody speaks of what they have bought already. */
const HAS_BOUGHT =
  /[买购]了|(?<!(?:[想要能该得]|可以|[想要]给[^，。]{1,4}|适合[^，。]{1,6}))买的|退[货款换掉]|[想要能]退(?![休烧热火])|换货|投诉|订单|快递|物流|发货|收到/;
/** "介绍一下气虚体质怎么调理": what they want to know or do is not for sale. */
const WANTS_ADVICE = /(?:推荐|介绍)[^，。！？]*(?:怎么|怎样|如何|为什么|方法|办法|做法|原理|穴位|食谱|音乐)/;
const LONGEST_KEYWORD = 20;

export function detectBuyIntent(text: string): BuyIntent | undefined {
  if (!BUY.test(text) || !GOODS.test(text)) return undefined;
  if (HAS_BOUGHT.test(text) || WANTS_ADVICE.test(text)) return undefined;
  const keyword = quotedIn(text) ?? bareNameOf(OBJECT.exec(text)?.[1] ?? '');
  return { keyword: keyword.slice(0, LONGEST_KEYWORD) };
}

/** The thing without the words of counting, asking and vagueness around it. */
const bareNameOf = (object: string) =>
  object
    .replace(/^(几个|几款|一点|一些|一款|一|个|件|份|些|点)/, '')
    .replace(/(的|一款|一个|一件|一份|一下|相关|之类|这些|那些|有没有|吗|呢)$/, '')
    .replace(/^(产品|商品|好物|东西|优品)/, '');

type ShopProduct = { id?: unknown; name?: unknown; price?: unknown; match_reasons?: unknown };
type Offer = { products?: unknown };

const MOST = 3;

/** Looks for goods in the shop, or asks it for a recommendation, and tells of them. Ordering stays with the user. */
export async function executeBuyIntent({ keyword }: BuyIntent): Promise<IntentResult> {
  let found: readonly ShopProduct[];
  try {
    const { products } = await (keyword
      ? callServer<Offer>('/shop/products', { query: { q: keyword, limit: MOST } })
      : callServer<Offer>('/shop/recommend', { query: { topK: MOST } }));
    found = Array.isArray(products) ? products : [];
  } catch {
    return { ok: false, message: '这会儿没调到商品，稍后再让我帮你选。' };
  }
  const products = found.slice(0, MOST).filter(({ id, name }) => id && name);
  const about = keyword && `「${keyword}」相关的`;
  if (!products.length) {
    return { ok: true, message: `暂时没有${about}在售商品，换个说法或稍后再看看。` };
  }
  const head = keyword
    ? `帮你找到 ${products.length} 件${about}澄岚优品：`
    : `按你的五行气质，为你甄选 ${products.length} 件澄岚优品：`;
  return { ok: true, message: [head, ...products.map(lineOf), '', CLOSING].join('\n') };
}

function lineOf({ name, price, match_reasons: reasons }: ShopProduct, index: number): string {
  const cost = Number(price) > 0 ? ` ¥${Number(price).toFixed(2)}` : '';
  const why = Array.isArray(reasons) && reasons.length ? ` — ${reasons.join('；')}` : '';
  return `${index + 1}. ${name}${cost}${why}`;
}

const CLOSING =
  '以上为澄岚优品在售商品，价格以商城实时为准。到「澄岚优品」进入商品页即可下单，收货与付款在确认页完成。我不能直接代你下单或扣款。';
