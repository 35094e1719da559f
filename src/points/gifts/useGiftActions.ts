import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrites } from '@/core/requests/useWrites';
import { labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { claimBadge, donate, POINTS, redeemItem, type FubaoBadge, type FubaoShopItem } from '../pointsApi';

const DONATION = 'boshi';

/** Spends points and lights badges. */
export function useGiftActions() {
  const { t } = useSettings();
  const { run, busyKeys } = useWrites({
    stale: [POINTS],
    onFailure: (reason) => showAlert(t('操作未完成'), t(reason)),
  });

  const redeem = async ({ key, name, scope }: FubaoShopItem) => {
    const { code } = await redeemItem(key);
    const voucher = [t(name), code && labelled(t, t('券码'), code), t(scope)];
    showAlert(t('兑换成功'), voucher.filter(Boolean).join('\n'));
  };
  const claim = async ({ key, name }: FubaoBadge) => {
    await claimBadge(key);
    showAlert(t('领取成功'), t(name));
  };
  const give = async (objectKey: string, note: string, onDone: () => void) => {
    const { blessing = '' } = await donate(objectKey, note);
    onDone();
    showAlert(t('布施完成'), labelled(t, t('回向卡'), blessing));
  };

  return {
    isBusy: (key: string) => busyKeys.has(key),
    isDonating: busyKeys.has(DONATION),
    redeem: (item: FubaoShopItem) =>
      showAlert(
        t('确认兑换'),
        tpl(t, '将用 {cost} 福气兑换「{name}」', { cost: item.costZeri, name: t(item.name) }),
        [
          { text: t('取消'), style: 'cancel' },
          { text: t('兑换'), onPress: () => void run(item.key, () => redeem(item), '兑换失败') },
        ],
      ),
    claim: (badge: FubaoBadge) => void run(badge.key, () => claim(badge), '领取失败'),
    give: (...gift: Parameters<typeof give>) => void run(DONATION, () => give(...gift), '布施失败'),
  };
}
