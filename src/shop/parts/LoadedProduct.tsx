import type { ReactNode } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { Resource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';

import type { ShopProduct } from '../shopApi';

type LoadedProductProps = {
  resource: Resource<ShopProduct | null>;
  children: (product: ShopProduct) => ReactNode;
};

export function LoadedProduct({ resource, children }: LoadedProductProps) {
  const { t } = useSettings();
  return (
    <Loaded
      resource={resource}
      isEmpty={(product) => !product}
      empty={<Notice icon="basket-outline" title={t('商品不存在或已下架')} />}
    >
      {(product) => product && children(product)}
    </Loaded>
  );
}
