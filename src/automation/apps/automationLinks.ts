type AutomationLinks = {
  /** Opens the app itself. */
  app?: string;
  /** The page for where the app is not installed; empty when there is nothing to open. */
  web: string;
};

const shopPage = (keyword: string) => `https://so.m.jd.com/ware/search.action?keyword=${keyword}`;

const searchInShop = (keyword: string): AutomationLinks => {
  const jump = { category: 'jump', des: 'productList', keyWord: keyword };
  return { app: `openapp.jdmobile://virtual?params=${JSON.stringify(jump)}`, web: shopPage(keyword) };
};

const searchMusic = (keyword: string): AutomationLinks => ({
  app: `qqmusic://search?q=${keyword}`,
  web: `https://y.qq.com/n/ryqq/search?w=${keyword}`,
});

/** By capability; each takes the encoded keyword. */
const LINKS: Partial<Record<string, (keyword: string) => AutomationLinks>> = {
  'ecommerce.shopping.search': searchInShop,
  'ecommerce.shopping.cart': searchInShop,
  'ecommerce.shopping.order': (keyword) => ({ web: shopPage(keyword) }),
  'music.music.play': searchMusic,
  'music.music.playlist': searchMusic,
  'music.music.control': () => ({ web: 'https://y.qq.com/' }),
  'video.video.follow': (keyword) => ({
    app: `snssdk1128://search/trending?keyword=${keyword}`,
    web: `https://www.douyin.com/search/${keyword}`,
  }),
};

export const buildLinks = (appKey: string, capabilityKey: string, keyword = ''): AutomationLinks =>
  LINKS[`${appKey}.${capabilityKey}`]?.(encodeURIComponent(keyword)) ?? { web: '' };
