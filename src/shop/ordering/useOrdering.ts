import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf, ServerError } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { useAuth } from '@/core/session/AuthProvider';
import { zh } from '@/i18n/zh';

import { createOrder, ORDERED, payOrder, type OrderCreateRequest, type PayChannel } from '../shopApi';
import { isTelephone } from './isTelephone';

/** What is said once an order stands. */
const TOLD: Record<PayChannel, string> = zh({
  fubao: '已支付成功，商家将尽快发货',
  cod: '已下单，商家将尽快发货',
  online: '订单已生成，在线支付渠道接入中',
});

/** Places an order and pays it. An order that stands is never told as a failure: it can be paid from the list. */
export function useOrdering({ onOrdered }: { onOrdered: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { session } = useAuth();

  const ordering = useWrite(
    async (request: OrderCreateRequest) => {
      const created = await createOrder(request).catch(unlessLost);
      if (!created) {
        return showAlert(
          t('没有收到答复'),
          t('订单可能已经生成。先到订单里看一眼；没有的话再提交一次，不会重复下单。'),
          [
            { text: t('知道了'), style: 'cancel' },
            { text: t('查看订单'), onPress: () => router.push('/my-orders') },
          ],
        );
      }
      const { order } = created;
      onOrdered();
      const outcome = await payFor(order?.id, request.payChannel).then(
        () => t(TOLD[request.payChannel]),
        (error) => `${t('支付未完成：')}${t(reasonOf(error, '请稍后重试'))}`,
      );
      showAlert(t('下单成功'), outcome, [
        { text: t('查看订单'), onPress: () => router.replace('/my-orders') },
      ]);
    },
    {
      stale: ORDERED,
      otherwise: '请稍后重试',
      onFailure: (reason) => showAlert(t('下单失败'), t(reason)),
    },
  );

  const submit = ({ receiverName, receiverPhone, address, remark, ...order }: OrderCreateRequest) => {
    if (!session) return showAlert(t('请先登录'));
    const receiver = {
      receiverName: receiverName.trim(),
      receiverPhone: receiverPhone.trim(),
      address: address.trim(),
    };
    if (Object.values(receiver).includes('')) {
      return showAlert(t('信息不完整'), t('请填写收货人、联系电话与收货地址'));
    }
    if (!isTelephone(receiver.receiverPhone)) return showAlert(t('信息不完整'), t('请填写正确的联系电话'));
    // An empty remark is none.
    void ordering.run({ ...order, ...receiver, remark: remark?.trim() || undefined });
  };
  return { submit, isSubmitting: ordering.isBusy };
}

/** Without an answer nobody knows whether the order stands. */
function unlessLost(error: unknown): undefined {
  const isLost = error instanceof ServerError && (error.status === 0 || error.status >= 500);
  if (!isLost) throw error;
}

async function payFor(id: string | undefined, channel: PayChannel) {
  if (channel === 'online') return;
  if (!id) throw new Error('The order came without its id.');
  await payOrder(id, channel);
}
