import { useState } from 'react';
import { ScrollView } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';

import { createStoreInvite, useMyStores } from './myStores';
import { NewStoreForm } from './parts/NewStoreForm';
import { showFailure } from './parts/showFailure';
import { JoinStoreForm } from './stores/JoinStoreForm';
import { StoreCard } from './stores/StoreCard';

/** The stores for which the user works, and the ways to another. */
export function StoreCenterScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const stores = useMyStores();
  const [invite, setInvite] = useState({ storeId: '', code: '' });
  const scan = () => router.push('/scan');

  const makeInvite = async (storeId: string) => {
    try {
      setInvite({ storeId, code: await createStoreInvite(storeId) });
    } catch (error) {
      showFailure(t('生成邀请码失败'), error);
    }
  };

  return (
    <Screen>
      <PageHeader
        title={t('我的门店')}
        right={<IconButton icon="scan-outline" label={t('扫一扫')} onPress={scan} />}
      />
      <ScrollView contentContainerStyle={page.column}>
        <Text size="body" tone="sub">
          {t('门店镜子用这里的入口绑定：先创建或加入门店，再扫镜子上的二维码。')}
        </Text>
        <Loaded resource={stores} isEmpty={() => false}>
          {(list) => (
            <>
              {list.map((store) => (
                <StoreCard
                  key={store.store_id}
                  store={store}
                  inviteCode={store.store_id === invite.storeId ? invite.code : undefined}
                  onScan={scan}
                  onInvite={() => makeInvite(store.store_id)}
                  onAccess={router.to('/store-access', { storeId: store.store_id })}
                />
              ))}
              <Pane>
                <Text role="heading" size="heading" weight="700">
                  {t('创建门店')}
                </Text>
                <Text size="detail" tone="sub">
                  {t('你将是这家店的店主，可以邀请店员、绑定镜子与脉诊仪。')}
                </Text>
                <NewStoreForm
                  onCreated={({ reused }) =>
                    reused
                      ? showAlert(t('已关联到已有门店'), t('该手机号已有门店，你已加入为店主。'))
                      : showAlert(t('门店已创建'), t('现在可以用 APP 扫镜子上的绑定码了。'))
                  }
                />
              </Pane>
              <JoinStoreForm />
            </>
          )}
        </Loaded>
        <Text size="note" tone="sub">
          {t(
            '门店账号绑定的是设备归属，不是客户档案。客户健康档案只能由客户本人在 APP 内授权，门店不能代授权。',
          )}
        </Text>
      </ScrollView>
    </Screen>
  );
}
