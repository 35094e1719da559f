import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrites } from '@/core/requests/useWrites';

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

/** Pays, cancels and receives orders. */
export function useOrderActions() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { run, busyKeys } = useWrites({
    stale: ORDERED,
    onFailure: (reason) => showAlert(t('操作失败'), t(reason)),
  });

  const pay = async (id: string, channel: PayChannel) => {
    const { pay_status: outcome, message, zeri_used: used = 0 } = await payOrder(id, channel);
    if (outcome === 'channel_pending') {
      showAlert(t('待支付'), message || t('在线支付渠道接入中，订单已为你保留'));
    } else if (channel === 'fubao') {
      showAlert(t('支付成功'), `${t('已使用福气值')} ${used}`);
    } else {
      showAlert(t('支付成功'), t('已下单，商家将尽快发货'));
    }
  };

  return {
    busyIds: busyKeys,
    askPay: ({ id, payable }: ShopOrder) =>
      showAlert(t('选择支付方式'), `${t('应付')} ${money(payable)}`, [
        ...PAY_CHANNELS.map(({ key, label }) => ({
          text: t(label),
          onPress: () => void run(id, () => pay(id, key)),
        })),
        { text: t('取消'), style: 'cancel' as const },
      ]),
    askCancel: ({ id }: ShopOrder) =>
      showAlert(t('取消订单'), t('确定取消该订单？库存将归还'), [
        { text: t('再想想'), style: 'cancel' },
        { text: t('确定'), style: 'destructive', onPress: () => void run(id, () => cancelOrder(id)) },
      ]),
    openService: () => router.push('/settings-service'),
    confirm: ({ id }: ShopOrder) => void run(id, () => confirmReceipt(id)),
  };
}
