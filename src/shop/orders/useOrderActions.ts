import { useRef, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf, ServerError } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';

import { money } from '../parts/money';
import {
  cancelOrder,
  confirmReceipt,
  ORDERED,
  PAY_CHANNELS,
  payOrder,
  type PayChannel,
  type ShopOrder,
} from '../shopApi';

export type OrderActions = ReturnType<typeof useOrderActions>;

/** Pays, cancels and receives orders, each order once at a time. */
export function useOrderActions() {
  const { t } = useSettings();
  const running = useRef(new Set<string>());
  const [busyIds, setBusyIds] = useState<ReadonlySet<string>>(new Set());

  const run = async (id: string, work: () => Promise<unknown>) => {
    if (running.current.has(id)) return;
    const note = () => setBusyIds(new Set(running.current));
    running.current.add(id);
    note();
    try {
      await work();
    } catch (error) {
      if (!(error instanceof ServerError)) console.error(error);
      showAlert(t('操作失败'), t(reasonOf(error, '请稍后重试')));
    } finally {
      // Also after a failure: the answer alone may have got lost.
      await Promise.all(ORDERED.map(markStale));
      running.current.delete(id);
      note();
    }
  };

  const pay = (id: string, channel: PayChannel) =>
    run(id, async () => {
      const { pay_status: outcome, message, zeri_used: used = 0 } = await payOrder(id, channel);
      if (outcome === 'channel_pending') {
        showAlert(t('待支付'), message || t('在线支付渠道接入中，订单已为你保留'));
      } else if (channel === 'fubao') {
        showAlert(t('支付成功'), `${t('已使用福气值')} ${used}`);
      } else {
        showAlert(t('支付成功'), t('已下单，商家将尽快发货'));
      }
    });

  return {
    busyIds,
    isBusy: (id: string) => busyIds.has(id),
    askPay: ({ id, payable }: ShopOrder) =>
      showAlert(t('选择支付方式'), `${t('应付')} ${money(payable)}`, [
        ...PAY_CHANNELS.map(({ key, label }) => ({ text: t(label), onPress: () => void pay(id, key) })),
        { text: t('取消'), style: 'cancel' as const },
      ]),
    askCancel: ({ id }: ShopOrder) =>
      showAlert(t('取消订单'), t('确定取消该订单？库存将归还'), [
        { text: t('确定'), style: 'destructive', onPress: () => void run(id, () => cancelOrder(id)) },
        { text: t('再想想'), style: 'cancel' },
      ]),
    confirm: ({ id }: ShopOrder) => void run(id, () => confirmReceipt(id)),
  };
}
