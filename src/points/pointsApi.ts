import { callServer, type CallOptions } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { PagesSource } from '@/core/requests/usePages';

/** The name of a Font Awesome 6 icon, and a "#RRGGBB" colour. */
type Look = { icon: string; color: string };

export type FubaoLevel = Look & {
  name: string;
  /** Missing at the top. */
  nextName?: string;
  toNext: number;
  /** Percent of the way through the level. */
  progress: number;
};

export type FubaoHiddenLevel = Look & {
  visible: boolean;
  unlocked: boolean;
  name: string;
  required: number;
  benefit: string;
  progress: number;
  quote: string;
  quoteSource: string;
  benefits: readonly string[];
  unlockCondition: string;
};

export type FubaoOverview = {
  /** All that was ever earned; the level follows it. */
  totalZeri: number;
  consumableZeri: number;
  todayZeri: number;
  level?: FubaoLevel;
  checkin: { todayDone: boolean; streak: number };
  hiddenLevels?: { juexing?: FubaoHiddenLevel; wudao?: FubaoHiddenLevel };
};

export type FubaoTask = {
  key: string;
  title: string;
  desc: string;
  rewardText: string;
  /** A source text. */
  actionText: string;
  /** How often it was done in its period, and how often it counts there. */
  done: number;
  max: number;
  completed: boolean;
  /** All was done, and the reward waits to be taken. */
  claimable: boolean;
  /** Where it is done. */
  route?: string;
  /** What the user does there is credited without a claim. */
  auto?: boolean;
  period?: 'week' | 'month';
  /** How many a period asks for. */
  need?: number;
  conditions?: readonly { label: string; met: boolean }[];
  category?: string;
  icon?: string;
};

export type FubaoTaskBoard = {
  daily: readonly FubaoTask[];
  weekly: readonly FubaoTask[];
  quick: readonly FubaoTask[];
  devices: readonly FubaoTask[];
  combos: readonly FubaoTask[];
  period: readonly FubaoTask[];
  deviceDoneCount: number;
  deviceTotal: number;
  /** 0.05 is 5 %. */
  levelBonus: number;
  levelName: string;
  todayEarned: number;
  dailyMax: number;
};

export type FubaoNewsItem = {
  id: string | number;
  icon?: string;
  content: string;
  created_at: string | number;
};

export type FubaoInviteCode = {
  code: string;
  todayInvited: number;
  todayMax: number;
  totalInvited: number;
  perReward: number;
  welcomeReward: number;
  /** The user is new, and nobody is known to have invited them. */
  mayNameInviter?: boolean;
};

/** The shares of the app that earned points today, and those that still may. */
export type FubaoShareStatus = { used: number; max: number; remaining: number };

/** What a share brought. */
export type FubaoShareReward = { reward: number; totalZeri: number; remaining: number };

export type FubaoLedgerEntry = {
  id: string | number;
  type: string;
  /** Without a sign: the type tells it. */
  amount: number;
  source: string;
  description: string;
  created_at: string;
};

export type FubaoLedgerPage = {
  list?: readonly FubaoLedgerEntry[];
  summary?: { totalZeri: number; consumableZeri: number; consumedZeri: number };
  hasMore: boolean;
};

type RankLevel = Look & { name: string };

export type FubaoRankEntry = {
  userId: string;
  rank: number;
  nickname: string;
  avatar: string;
  isMe: boolean;
  zeri: number;
  level: RankLevel;
};

/** `toTop10` is 0 for whoever is among them. */
export type FubaoRankMe = { rank: number; zeri: number; level: RankLevel; toTop10: number };

export type FubaoRankPage = { list?: readonly FubaoRankEntry[]; me?: FubaoRankMe; hasMore: boolean };

export type FubaoShopItem = {
  key: string;
  icon: string;
  name: string;
  desc: string;
  scope: string;
  /** Null where none are counted. */
  remaining: number | null;
  soldOut: boolean;
  redeemedByMe: number;
  costZeri: number;
};

/** The face value is in yuan. */
export type FubaoCoupon = { code: string; faceValue: number; status: string };

export type FubaoBadge = {
  key: string;
  icon: string;
  name: string;
  desc: string;
  claimed: boolean;
  unlocked: boolean;
  progress: number;
  target: number;
};

export type FubaoDonationObject = { key: string; name: string; value: string; cost: number };

export type FubaoShopCatalog = {
  comingSoon: boolean;
  version: string;
  consumable: number;
  items: readonly FubaoShopItem[];
  coupons: readonly FubaoCoupon[];
  badges: readonly FubaoBadge[];
  donationObjects: readonly FubaoDonationObject[];
  donationSummary: { count: number; amount: number };
};

const ACCOUNT = { isAccountOnly: true } as const;
const ask = <T>(path: string, options?: CallOptions) =>
  callServer<T>(`/fubao/${path}`, { ...options, ...ACCOUNT });
const askOnce = <T>(path: string, body?: object): Promise<T> => ask(path, { body, once: true });

/** Whatever moves points makes all of these stale. */
export const POINTS = ['points'];

const NO_POINTS = {
  totalZeri: 0,
  consumableZeri: 0,
  todayZeri: 0,
  checkin: { todayDone: false, streak: 0 },
};
export const POINTS_OVERVIEW = ownResource([...POINTS, 'overview'], async (): Promise<FubaoOverview> => ({
  ...NO_POINTS,
  ...(await ask<Partial<FubaoOverview>>('overview')),
}));

const NO_TASKS = {
  daily: [],
  weekly: [],
  quick: [],
  devices: [],
  combos: [],
  period: [],
  deviceDoneCount: 0,
  levelBonus: 0,
  levelName: '',
  todayEarned: 0,
};
export const TASK_BOARD = ownResource([...POINTS, 'tasks'], async (): Promise<FubaoTaskBoard> => {
  const board = await ask<Partial<FubaoTaskBoard>>('tasks');
  return { ...NO_TASKS, ...board, deviceTotal: board.deviceTotal || 18, dailyMax: board.dailyMax || 100 };
});

export const POINTS_NEWS = ownResource(
  [...POINTS, 'news'],
  async () => (await ask<readonly FubaoNewsItem[] | null>('news')) ?? [],
);

const USUAL_INVITATION = { todayInvited: 0, todayMax: 5, totalInvited: 0, perReward: 50, welcomeReward: 20 };
export const INVITE_CODE = ownResource([...POINTS, 'invite-code'], async (): Promise<FubaoInviteCode> => ({
  ...USUAL_INVITATION,
  ...(await ask<Pick<FubaoInviteCode, 'code'> & Partial<FubaoInviteCode>>('invite-code')),
}));

export const SHARE_STATUS = ownResource([...POINTS, 'share-status'], () =>
  ask<FubaoShareStatus>('share-status'),
);
export const GIFT_SHOP = ownResource([...POINTS, 'shop'], () => ask<FubaoShopCatalog>('shop'));

/** The points that were just earned. */
export type FubaoCheckinResult = { reward: number };

export const checkIn = () => askOnce<FubaoCheckinResult>('checkin');

/** Tells that something was done which earns points. The service decides whether it counts. */
export type FubaoTaskCompletion = (key: string) => Promise<FubaoCheckinResult>;

export const completeTask: FubaoTaskCompletion = (key) =>
  askOnce(`tasks/${encodeURIComponent(key)}/complete`);

/** Tells that the app was shared with somebody. */
export const rewardShare = () => askOnce<FubaoShareReward>('share');

export const redeemItem = (itemKey: string) => askOnce<{ code?: string }>('shop/redeem', { itemKey });

export const claimBadge = (key: string) => askOnce(`badges/${encodeURIComponent(key)}/claim`);

export const donate = (objectKey: string, note: string) =>
  askOnce<{ blessing?: string }>('boshi', { objectKey, times: 1, note });

export type LedgerFilter = { type: string; period: string };

export const ledgerOf = ({ type, period }: LedgerFilter) =>
  ({
    key: [...POINTS, 'details', type, period],
    load: async (page) => {
      const query = { type, period, page: page + 1 };
      const { list = [], ...rest } = await ask<FubaoLedgerPage>('details', { query });
      return { ...rest, items: list };
    },
    idOf: ({ id }) => id,
    isOwn: true,
  }) satisfies PagesSource<FubaoLedgerEntry>;

export type RankScope = 'total' | 'province' | 'city' | 'district';

/** Without a region the whole country is ranked. */
export function rankingOf(scope: RankScope, region: string | undefined) {
  const place = scope === 'total' || !region ? {} : { scope, region };
  return {
    key: [...POINTS, 'rank', place],
    load: async (page) => {
      const query = { page: page + 1, ...place };
      const { list = [], ...rest } = await ask<FubaoRankPage>('rank', { query });
      return { ...rest, items: list };
    },
    idOf: ({ userId }) => userId,
    isOwn: true,
  } satisfies PagesSource<FubaoRankEntry>;
}
