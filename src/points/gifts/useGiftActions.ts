import { useRef, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf, ServerError } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';

import { claimBadge, donate, POINTS, redeemItem, type FubaoBadge, type FubaoShopItem } from '../pointsApi';

const DONATION = 'boshi';

/** Spends points and lights badges. Each thing is asked for once at a time, and none waits for another. */
export function useGiftActions() {
  const { t } = useSettings();
  // Two presses can come before a render.
  const running = useRef(new Set<string>());
  const [busyKeys, setBusyKeys] = useState<ReadonlySet<string>>(new Set());

  const once = async (key: string, work: () => Promise<void>, otherwise: string) => {
    if (running.current.has(key)) return;
    const note = () => setBusyKeys(new Set(running.current));
    running.current.add(key);
    note();
    try {
      await work();
    } catch (error) {
      if (!(error instanceof ServerError)) console.error(error);
      showAlert(t('操作未完成'), t(reasonOf(error, otherwise)));
    } finally {
      // Also after a failure: points may be spent although the answer got lost.
      await markStale(POINTS);
      running.current.delete(key);
      note();
    }
  };

  return {
    isBusy: (key: string) => busyKeys.has(key),
    isDonating: busyKeys.has(DONATION),
    redeem: ({ key, name }: FubaoShopItem) =>
      void once(
        key,
        async () => {
          const { code } = await redeemItem(key);
          showAlert(t('兑换成功'), code ? `${t('券码')}：${code}` : t(name));
        },
        '兑换失败',
      ),
    claim: ({ key, name }: FubaoBadge) =>
      void once(
        key,
        async () => {
          await claimBadge(key);
          showAlert(t('领取成功'), t(name));
        },
        '领取失败',
      ),
    give: (objectKey: string, note: string, onDone: () => void) =>
      void once(
        DONATION,
        async () => {
          const { blessing = '' } = await donate(objectKey, note);
          onDone();
          showAlert(t('布施完成'), `${t('回向卡')}：${blessing}`);
        },
        '布施失败',
      ),
  };
}
