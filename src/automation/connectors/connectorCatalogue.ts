/*
 * Lists the outside apps and device services the app can act through, and holds the addresses or
 * functions by which their actions run. A run finds its connector with getConnector or
 * connectorsOfGroup, picks the action by key, then calls either localExec or the pair appUrl and
 * webUrl. The keys tie the tables together: an action's scope names an entry in its own
 * connector's scopes, and a connector's group names an entry in CONNECTOR_GROUPS. Shops, music
 * apps and video apps get their actions from shared builders, so connectors of one such group
 * differ mainly in links and texts.
 */
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import { arrangeScene, remindTonight, reportUsage } from './localActions';
import type { ReturnKind } from './returns';

/** One thing that the user can allow. */
export type ConnectorScope = { key: string; label: string; desc: string };

/** One thing that the app can do: it opens an app or its page, or acts on this device. */
export type ConnectorAction = {
  /**
   * Has to be unique only within its connector: 'search' occurs in shops and video apps alike.
   * runAuto looks for the same action key across a whole group, so connectors of one group should
   * use the same keys for the same deed.
   */
  key: string;
  label: string;
  desc: string;
  /** What has to be allowed before. */
  scope: string;
  needsKeyword?: boolean;
  /**
   * executeAction takes this where the caller gives no keyword or an empty one; without either,
   * the keyword is an empty string.
   */
  defaultKeyword?: string;
  /**
   * Copied into the trace of a run. reportUsage counts by it, and an opened app leaves a pending
   * order only where it is 'order'.
   */
  returnKind: ReturnKind;
  /**
   * Gets the keyword trimmed but not escaped, so the function has to encode it. Neither address is
   * built where localExec exists, because executeAction tries that first.
   */
  appUrl?: (keyword: string) => string;
  webUrl?: (keyword: string) => string;
  /** Tells what was done, by what is allowed; a failure too. */
  localExec?: (keyword: string, scopes: readonly string[]) => Promise<string>;
};

/**
 * Connector.group refers to the key as a plain string, so the compiler does not notice a misspelt
 * one; connectorsOfGroup would then just leave that connector out.
 */
export type ConnectorGroup = { key: string; zh: string; desc: string };

/** Another app, or a service of the device or the home, that the app may use for the user. */
export type Connector = {
  /**
   * Traces are stored under this key and grants are looked up by it, so a renamed connector loses
   * touch with what was kept under the old key.
   */
  key: string;
  name: string;
  group: string;
  icon: IconName;
  /** Six digits. */
  brand: string;
  /**
   * In the table below, 'oauth' entries open addresses and 'system' entries run localExec. A run
   * tells them apart by localExec, not by this field.
   */
  auth: 'oauth' | 'system';
  ability: string;
  authNote: string;
  /** Where the user signs in there: their account is never ours. */
  authUrl?: string;
  /**
   * defaultScopes grants the whole list in this order, so a scope added here is also part of what
   * is granted where nobody chose.
   */
  scopes: readonly ConnectorScope[];
  /**
   * An action whose scope is not among the scopes above could not be granted by the user's choice
   * of scopes.
   */
  actions: readonly ConnectorAction[];
};

export const CONNECTOR_GROUPS: readonly ConnectorGroup[] = zh([
  { key: 'ecommerce', zh: '电商采购', desc: '打开购物 APP 找食材、香品和器材，由你下单' },
  { key: 'music', zh: '五音疗疾', desc: '打开音乐 APP 听五音疗疾和情志歌单' },
  { key: 'video', zh: '情志视频', desc: '情志调理 / 导引跟练内容，细分抖音 / 小红书 / B站' },
  { key: 'efficiency', zh: '提醒管家', desc: '回访、打卡、喝水提醒写入系统提醒' },
  { key: 'digital-life', zh: '行为感知', desc: '用度行为分析 → 生命特征影响 → 用度建议' },
  { key: 'smart-home', zh: '空间布置', desc: '给出灯光、加湿、音乐和香薰的搭配，由你动手调' },
]);

/**
 * Required makes both addresses compulsory for the builders below, so an action they make has a
 * page to fall back on where the app does not open.
 */
type Links = Required<Pick<ConnectorAction, 'appUrl' | 'webUrl'>>;
/**
 * Escapes characters that would otherwise end or split a query, such as & and #, and writes other
 * scripts as UTF-8 bytes: 山药 becomes %E5%B1%B1%E8%8D%AF.
 */
const encoded = encodeURIComponent;

/**
 * Shared by the shops. 'order-return' gates no action: RETURN_SCOPES names it as the consent for
 * asking what came of an order, so the two spellings must stay equal.
 */
const SHOP_SCOPES = zh([
  { key: 'search', label: '商品搜索', desc: '按食疗方案关键词检索食材 / 好物' },
  { key: 'cart', label: '加购', desc: '只放进了购物车的，也可以标记' },
  { key: 'order', label: '下单', desc: '打开商品页，由你下单和付款' },
  { key: 'order-return', label: '订单回传', desc: '下了单由你标记，记在执行留痕里' },
]);

/**
 * Both actions open the same address for the same keyword; what differs is the scope and the
 * returnKind. A search is traced as 'none' and is finished at once, while an opened order counts
 * in pendingReturnCount until something is kept as returned.
 */
const shopActions = (
  links: Links,
  { search, order }: { search: string; order: string },
): ConnectorAction[] => {
  // Spread last into both actions, so a field added here under a name they already set would
  // override theirs.
  const asked = { needsKeyword: true, defaultKeyword: zh('食材'), ...links };
  return [
    { key: 'search', label: zh('搜索好物'), desc: search, scope: 'search', returnKind: 'none', ...asked },
    { key: 'order', label: zh('一键下单'), desc: order, scope: 'order', returnKind: 'order', ...asked },
  ];
};

/**
 * 'play-return' must match RETURN_SCOPES.play. The order matters to a test that compares the full
 * list after an older grant is taken over.
 */
const MUSIC_SCOPES = zh([
  { key: 'playlist', label: '播放歌单', desc: '打开音乐 APP 听歌单' },
  { key: 'search-play', label: '搜索播放', desc: '按曲名 / 场景关键词搜索并播放' },
  { key: 'play-return', label: '播放记录回传', desc: '回到澄岚时问你听了没有，由你确认后记下' },
]);

/**
 * Both actions share their links and count as 'play' in the usage report. They are allowed
 * separately, by 'playlist' and 'search-play', and differ in the keyword used where none is given:
 * 五音疗疾 or 古琴 静心.
 */
const musicActions = (links: Links, play: string): ConnectorAction[] => [
  {
    key: 'play',
    label: zh('播放五音疗疾歌单'),
    desc: play,
    scope: 'playlist',
    needsKeyword: true,
    defaultKeyword: zh('五音疗疾'),
    returnKind: 'play',
    ...links,
  },
  {
    key: 'search-play',
    label: zh('搜索并播放单曲'),
    desc: zh('按关键词搜索曲目并播放（未安装自动打开网页版）'),
    scope: 'search-play',
    needsKeyword: true,
    defaultKeyword: zh('古琴 静心'),
    returnKind: 'play',
    ...links,
  },
];

type VideoWords = { label: string; desc: string; defaultKeyword: string };

/**
 * Only the search has a default keyword. Playing opens a fixed feed, so its trace may hold an
 * empty keyword, for which returnSummary puts 推荐内容. The spreads come last and supply links and
 * texts; the types keep them from carrying another key or scope unnoticed.
 */
const videoActions = (
  search: Links & VideoWords,
  play: Links & Omit<VideoWords, 'defaultKeyword'>,
): ConnectorAction[] => [
  { key: 'search', scope: 'search', needsKeyword: true, returnKind: 'watch', ...search },
  { key: 'play', scope: 'play', returnKind: 'watch', ...play },
];

/**
 * Kept apart from the other video scopes because those are worded for each app, while this one is
 * the same for all three. Its key must match RETURN_SCOPES.watch.
 */
const WATCHING_COMES_BACK = zh({
  key: 'watch-return',
  label: '观看记录回传',
  desc: '回到澄岚时问你看了没有，由你确认后记下',
});

const sameFor = (url: string) => () => url;

const OPENED_FOR_YOU = zh('授权只在澄岚里生效：澄岚替你打开它，账号在那边由你自己登录');

/** In a group the first one that may runs what is done by itself. */
export const CONNECTORS: readonly Connector[] = [
  {
    key: 'taobao',
    name: '淘宝',
    group: 'ecommerce',
    icon: 'cart-outline',
    brand: '#FF5000',
    auth: 'oauth',
    ability: zh('打开购物 APP 找食材、香品和器材，由你下单'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://www.taobao.com/',
    scopes: SHOP_SCOPES,
    actions: shopActions(
      {
        // Path and query are the same as on the page below; only the scheme differs, which hands
        // the address to the app.
        appUrl: (keyword) => `taobao://s.taobao.com/search?q=${encoded(keyword)}`,
        webUrl: (keyword) => `https://s.taobao.com/search?q=${encoded(keyword)}`,
      },
      {
        search: zh('按关键词跳转淘宝搜索（未安装自动打开网页版）'),
        order: zh('打开淘宝，由你挑选和付款'),
      },
    ),
  },
  {
    key: 'jd',
    name: '京东',
    group: 'ecommerce',
    icon: 'bag-handle-outline',
    brand: '#E1251B',
    auth: 'oauth',
    ability: zh('打开购物 APP 找食材、香品和器材，由你下单'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://www.jd.com/',
    scopes: SHOP_SCOPES,
    actions: shopActions(
      {
        // The keyword travels inside a JSON object that is itself one query value. It has to be
        // put into the object raw and the finished JSON encoded once; encoding the keyword
        // beforehand would escape it twice.
        appUrl: (keyword) => {
          const jump = { category: 'jump', des: 'm', action: 'to', onekey: 'search', keyword };
          return `openapp.jdmobile://virtual?params=${encoded(JSON.stringify(jump))}`;
        },
        webUrl: (keyword) => `https://search.jd.com/Search?keyword=${encoded(keyword)}`,
      },
      {
        search: zh('按关键词跳转京东搜索（未安装自动打开网页版）'),
        order: zh('打开京东，由你挑选和付款'),
      },
    ),
  },
  {
    key: 'pdd',
    name: '拼多多',
    group: 'ecommerce',
    icon: 'pricetag-outline',
    brand: '#E02E24',
    auth: 'oauth',
    ability: zh('打开购物 APP 找食材、香品和器材，由你下单'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://mobile.yangkeduo.com/',
    scopes: SHOP_SCOPES,
    actions: shopActions(
      {
        appUrl: sameFor('pinduoduo://'),
        // Only the page receives the keyword here. The app's address is fixed, so whoever lands in
        // the app has to search there themselves.
        webUrl: (keyword) => `https://mobile.yangkeduo.com/search_result.html?search_key=${encoded(keyword)}`,
      },
      {
        search: zh('按关键词跳转拼多多搜索（未安装自动打开网页版）'),
        order: zh('打开拼多多，由你挑选和付款'),
      },
    ),
  },
  {
    key: 'netease-music',
    name: '网易云音乐',
    group: 'music',
    icon: 'musical-notes-outline',
    brand: '#C20C0C',
    auth: 'oauth',
    ability: zh('打开音乐 APP 听五音疗疾和情志歌单'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://music.163.com/',
    scopes: MUSIC_SCOPES,
    actions: musicActions(
      {
        appUrl: sameFor('orpheus://'),
        // The search stands after the #, in the fragment, which a browser does not send to the
        // server; the page's own script has to read it.
        webUrl: (keyword) => `https://music.163.com/#/search/m/?s=${encoded(keyword)}`,
      },
      zh('打开网易云音乐，由你点歌单'),
    ),
  },
  {
    key: 'qq-music',
    name: 'QQ 音乐',
    group: 'music',
    icon: 'musical-notes-outline',
    brand: '#31C27C',
    auth: 'oauth',
    ability: zh('打开音乐 APP 听五音疗疾和情志歌单'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://y.qq.com/',
    scopes: MUSIC_SCOPES,
    actions: musicActions(
      {
        appUrl: sameFor('qqmusic://'),
        webUrl: (keyword) => `https://y.qq.com/n/ryqq/search?w=${encoded(keyword)}`,
      },
      zh('打开 QQ 音乐，由你点歌单'),
    ),
  },
  {
    key: 'douyin',
    name: '抖音',
    group: 'video',
    icon: 'logo-tiktok',
    brand: '#161823',
    auth: 'oauth',
    ability: zh('情志调理短视频和跟练内容'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://www.douyin.com/',
    scopes: [
      ...zh([
        { key: 'search', label: '内容搜索', desc: '按跟练 / 情志关键词检索视频' },
        { key: 'play', label: '推荐播放', desc: '打开推荐流播放情志调理内容' },
      ]),
      WATCHING_COMES_BACK,
    ],
    actions: videoActions(
      {
        label: zh('搜索跟练视频'),
        desc: zh('跳转抖音搜索导引跟练 / 情志内容（未安装自动打开网页版）'),
        defaultKeyword: zh('八段锦 跟练'),
        appUrl: (keyword) => `snssdk1128://search?keyword=${encoded(keyword)}`,
        // Here the keyword is a path segment instead of a query value. Encoding turns a slash in
        // it into %2F, which would otherwise start a further segment.
        webUrl: (keyword) => `https://www.douyin.com/search/${encoded(keyword)}`,
      },
      {
        label: zh('打开情志推荐流'),
        desc: zh('打开抖音推荐流'),
        appUrl: sameFor('snssdk1128://feed'),
        webUrl: sameFor('https://www.douyin.com/'),
      },
    ),
  },
  {
    key: 'xhs',
    name: '小红书',
    group: 'video',
    icon: 'book-outline',
    brand: '#FF2442',
    auth: 'oauth',
    ability: zh('情志调理笔记和养生食谱视频'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://www.xiaohongshu.com/',
    scopes: [
      ...zh([
        { key: 'search', label: '内容搜索', desc: '按养生 / 情志关键词检索笔记与视频' },
        { key: 'play', label: '推荐播放', desc: '打开发现流播放情志调理内容' },
      ]),
      WATCHING_COMES_BACK,
    ],
    actions: videoActions(
      {
        label: zh('搜索养生笔记'),
        desc: zh('跳转小红书搜索食疗 / 情志内容（未安装自动打开网页版）'),
        defaultKeyword: zh('食疗 养生'),
        appUrl: (keyword) => `xhsdiscover://search?keyword=${encoded(keyword)}`,
        webUrl: (keyword) => `https://www.xiaohongshu.com/search_result?keyword=${encoded(keyword)}`,
      },
      {
        label: zh('打开发现流'),
        desc: zh('打开小红书发现流'),
        appUrl: sameFor('xhsdiscover://'),
        webUrl: sameFor('https://www.xiaohongshu.com/explore'),
      },
    ),
  },
  {
    key: 'bilibili',
    name: '哔哩哔哩',
    group: 'video',
    icon: 'tv-outline',
    brand: '#FB7299',
    auth: 'oauth',
    ability: zh('情志调理纪录片和导引跟练长视频'),
    authNote: OPENED_FOR_YOU,
    authUrl: 'https://www.bilibili.com/',
    scopes: [
      ...zh([
        { key: 'search', label: '内容搜索', desc: '按跟练 / 情志关键词检索视频' },
        { key: 'play', label: '推荐播放', desc: '打开首页播放情志调理内容' },
      ]),
      WATCHING_COMES_BACK,
    ],
    actions: videoActions(
      {
        label: zh('搜索跟练视频'),
        desc: zh('跳转 B站 搜索导引跟练 / 情志纪录片（未安装自动打开网页版）'),
        defaultKeyword: zh('八段锦 跟练'),
        appUrl: (keyword) => `bilibili://search?keyword=${encoded(keyword)}`,
        webUrl: (keyword) => `https://search.bilibili.com/all?keyword=${encoded(keyword)}`,
      },
      {
        label: zh('打开首页'),
        desc: zh('打开哔哩哔哩首页'),
        appUrl: sameFor('bilibili://'),
        webUrl: sameFor('https://www.bilibili.com/'),
      },
    ),
  },
  {
    key: 'calendar',
    name: '系统日历 / 提醒',
    group: 'efficiency',
    icon: 'calendar-outline',
    brand: '#5B8DEF',
    auth: 'system',
    ability: zh('回访、打卡、喝水提醒写入系统提醒'),
    authNote: zh('系统权限：授权后在真机写入本地提醒通知'),
    scopes: zh([{ key: 'write-reminder', label: '写入提醒', desc: '将方案任务写入系统提醒（本地通知）' }]),
    actions: [
      {
        key: 'reminder',
        label: zh('写入提醒'),
        desc: zh('将当前方案任务写入今晚 20:00 系统提醒'),
        scope: 'write-reminder',
        needsKeyword: true,
        defaultKeyword: zh('养生打卡'),
        returnKind: 'reminder',
        localExec: remindTonight,
      },
    ],
  },
  {
    key: 'screen-time',
    name: '屏幕使用时长',
    group: 'digital-life',
    icon: 'phone-portrait-outline',
    brand: '#8E8E93',
    auth: 'system',
    ability: zh('用度行为分析 → 对生命特征影响 → 用度建议'),
    authNote: zh('系统权限：Android 用量统计 / iOS 屏幕使用时间（无开放读取接口时以澄岚内执行记录统计）'),
    scopes: zh([{ key: 'read-usage', label: '读取时长', desc: '统计用度行为并分析其对生命特征的影响' }]),
    actions: [
      {
        key: 'usage',
        label: zh('生成本周用度报告'),
        desc: zh('汇总澄岚内执行与跨端播放 / 观看记录，输出用度建议'),
        scope: 'read-usage',
        returnKind: 'usage',
        localExec: reportUsage,
      },
    ],
  },
  {
    key: 'smart-home',
    name: '家庭智能平台',
    group: 'smart-home',
    icon: 'home-outline',
    brand: '#FF9F43',
    auth: 'system',
    ability: zh('给出灯光、加湿、音乐和香薰的搭配，由你动手调'),
    authNote: zh('澄岚还连不上家里的设备：它给出搭配，由你动手调'),
    scopes: zh([
      { key: 'light', label: '灯光', desc: '搭配里写上灯光怎么调' },
      { key: 'humidifier', label: '加湿器', desc: '搭配里写上加湿到多少' },
      { key: 'speaker', label: '音箱', desc: '搭配里写上放什么声音' },
      { key: 'diffuser', label: '香薰机', desc: '搭配里写上点什么香' },
    ]),
    actions: [
      {
        key: 'scene',
        label: zh('看空间搭配'),
        desc: zh('按当前时辰给出灯光、音乐和香薰的搭配'),
        scope: 'light',
        needsKeyword: true,
        defaultKeyword: zh('睡前安养'),
        returnKind: 'scene',
        localExec: arrangeScene,
      },
    ],
  },
];

/**
 * The match is exact and an unknown key gives undefined, which callers must expect: executeAction
 * answers 'unknown', and tellOutcome shows the bare key as the name.
 */
export const getConnector = (key: string): Connector | undefined =>
  CONNECTORS.find((connector) => connector.key === key);

/**
 * Keeps the order of CONNECTORS, and that order decides which app runAuto prefers. An unknown
 * group gives an empty list, which runAuto reports as 'denied'.
 */
export const connectorsOfGroup = (group: string): Connector[] =>
  CONNECTORS.filter((connector) => connector.group === group);

/** What is granted where nobody chose: everything. */
export const defaultScopes = ({ scopes }: Connector): string[] => scopes.map(({ key }) => key);
