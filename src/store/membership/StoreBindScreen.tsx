import { ScrollView } from 'react-native';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

import { BindingForm } from './BindingForm';
import { scannedStore } from './scannedStore';

/** A store's own code has been scanned: the user chooses what the store may see, and how long. */
export function StoreBindScreen() {
  const { t } = useSettings();
  const { storeId = '' } = useSafeSearchParams<'/store-bind'>();
  const store = useResource(scannedStore(storeId), { enabled: !!storeId });
  const unknown = (
    <Notice
      icon="storefront-outline"
      title={t('没有找到这家门店')}
      text={t('请让门店重新出示二维码，再扫一次')}
    />
  );

  return (
    <Screen>
      <PageHeader title={t('门店绑定授权')} />
      <ScrollView contentContainerStyle={page.column}>
        {storeId ? (
          <Loaded resource={store} isEmpty={(found) => !found} empty={unknown}>
            {(found) => <BindingForm store={found!} />}
          </Loaded>
        ) : (
          unknown
        )}
      </ScrollView>
    </Screen>
  );
}
