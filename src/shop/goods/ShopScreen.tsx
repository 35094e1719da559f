import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { productsIn, SHOP_CATEGORIES, SHOP_RECOMMENDATION } from '../shopApi';
import { CategoryBar } from './CategoryBar';
import { Picks } from './Picks';
import { GoodsCard } from './GoodsCard';
import { Recommendation } from './Recommendation';

/** The shop: what suits the user first, then everything. */
export function ShopScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [category, setCategory] = useState<string>();
  const categories = useResource(SHOP_CATEGORIES);
  const recommendation = useResource(SHOP_RECOMMENDATION);
  const chosen = useResource(productsIn(category));
  const whole = useResource(productsIn());
  // Until its own answer comes, what is known of a category stands there, so that the page does not jump.
  const known = whole.data?.filter((product) => product.category === category);
  const products = { ...chosen, data: chosen.data ?? (known?.length ? known : undefined) };
  const [isPulled, setIsPulled] = useState(false);
  const pull = () => {
    setIsPulled(true);
    const loads = [categories, recommendation, products].map(({ reload }) => reload());
    void Promise.allSettled(loads).then(() => setIsPulled(false));
  };

  return (
    <Screen>
      <PageHeader
        title={t('澄岚优品')}
        right={<IconButton icon="receipt-outline" label={t('我的订单')} onPress={router.to('/my-orders')} />}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={isPulled} onRefresh={pull} />}
        contentContainerStyle={styles.page}
      >
        {!!recommendation.data?.products?.length && <Recommendation recommendation={recommendation.data} />}
        <Picks />
        {!!categories.data?.length && (
          <CategoryBar categories={categories.data} chosen={category} onChoose={setCategory} />
        )}
        <Text role="heading" size="heading" weight="700" style={styles.title}>
          {t(category ?? '全部好物')}
        </Text>
        <Loaded
          resource={products}
          empty={
            <Notice
              icon="basket-outline"
              title={t('优品后台暂无上架商品')}
              text={t('商家在「澄岚优品」后台录入商品后，将实时出现在这里')}
            />
          }
        >
          {(list) => (
            <View style={styles.grid}>
              {list.map((product) => (
                <GoodsCard key={product.id} product={product} style={styles.cell} />
              ))}
            </View>
          )}
        </Loaded>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', gap: 14, paddingTop: 6 },
  title: { paddingHorizontal: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16 },
  // Two in a row; the last one alone is no wider.
  cell: { flexBasis: '40%', flexGrow: 1, maxWidth: '48.5%' },
});
