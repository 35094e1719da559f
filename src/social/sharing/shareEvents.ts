import { callServer } from '@/core/requests/callServer';
import type { ShareResult } from '@/core/sharing/shareText';
import { tg } from '@/i18n/translate';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { ShareChannel } from './ShareSheet';

export type ShareEvent = {
  feature: 'aroma' | 'healing-music';
  itemId?: string;
  itemTitle: string;
  channel: ShareChannel;
};

type ShareEventResult = {
  /** How many people have shared it. */
  itemTotal: number;
  zeri?: { awarded: number; remaining: number };
};

/** Tells the service of a share, which may bring points. The share itself does not depend on it. */
export const reportShareEvent = (event: ShareEvent): Promise<ShareEventResult | undefined> =>
  callServer<ShareEventResult>('/share-events', { body: event }).catch(() => undefined);

/** What is said of a share that earned something, and of one that did not. */
const NOTICES = zh({
  blend: [
    '已有 {n} 人分享此香方 · 积福 +{zeri}（今日剩 {left} 次）',
    '已有 {n} 人分享此香方 · 今日积福次数已满，明日再来',
  ],
  product: [
    '已有 {n} 人分享此甄选 · 积福 +{zeri}（今日剩 {left} 次）',
    '已有 {n} 人分享此甄选 · 今日积福次数已满，明日再来',
  ],
  music: [
    '已有 {n} 人分享此内容 · 积福 +{zeri}（今日剩 {left} 次）',
    '已有 {n} 人分享此内容 · 今日积福次数已满，明日再来',
  ],
});

/** For `onChannel` of a share: reports what was really shared, and gives the line that the sheet then shows. */
export const rewardedShare =
  (what: keyof typeof NOTICES, event: Omit<ShareEvent, 'channel'>) =>
  async (channel: ShareChannel, result: ShareResult): Promise<string | undefined> => {
    if (result === 'failed') return undefined;
    const answer = await reportShareEvent({ ...event, channel });
    if (!answer) return undefined;
    const { itemTotal: n, zeri } = answer;
    const [earned, full] = NOTICES[what];
    return zeri && zeri.awarded > 0
      ? tpl(tg, earned, { n, zeri: zeri.awarded, left: zeri.remaining })
      : tpl(tg, full, { n });
  };
