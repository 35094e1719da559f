import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import { BuyBar } from '../parts/BuyBar';
import { LoadedProduct } from '../parts/LoadedProduct';
import { Price } from '../parts/Price';
import { QuantityStepper } from '../parts/QuantityStepper';
import { productOf, SHOP_RECOMMENDATION, type ShopProduct } from '../shopApi';
import { Gallery } from './Gallery';

/** One product with all that is known of it, and the way to buy it. */
export function ProductDetailScreen() {
  const { t } = useSettings();
  const { id = '' } = useSafeSearchParams<'/product-detail'>();
  const product = useResource(productOf(id));
  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader title={product.data?.name ?? t('商品详情')} />
      <LoadedProduct resource={product}>{(data) => <Product product={data} />}</LoadedProduct>
    </Screen>
  );
}

function Product({ product }: { product: ShopProduct }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { session } = useAuth();
  const [quantity, setQuantity] = useState(1);
  const { data: { unfitIds = [] } = {} } = useResource(SHOP_RECOMMENDATION);
  const { id, name, subtitle, cover, images, sales = 0, stock, spec, yp_merchants: merchant } = product;
  const { description, usage_guide: usage, ingredients, element_tags = [], scene_tags = [] } = product;

  const buy = () => {
    if (!session) return showAlert(t('请先登录'), t('登录后即可在澄岚内直接购买'));
    if (!stock || stock <= 0) return showAlert(t('库存不足'), t('该商品暂时缺货'));
    router.push('/order-confirm', { productId: id, quantity: String(quantity) });
  };

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Gallery images={images?.length ? images : cover ? [cover] : []} name={name} />
        <View style={styles.words}>
          <View style={styles.row}>
            <Price product={product} size="display" />
            <Text size="detail" tone="sub">{`${t('已售')} ${sales}`}</Text>
          </View>
          <Text role="heading" size="title" weight="700">
            {name}
          </Text>
          {unfitIds.includes(id) && (
            <Text tone="danger" weight="600">
              {t('和你说过的忌口、疾病或用药相冲，不适合你用。')}
            </Text>
          )}
          {!!subtitle && <Text tone="sub">{subtitle}</Text>}
          {!!merchant?.name && (
            <View style={styles.merchant}>
              <Icon name="storefront-outline" size={15} tone="sub" />
              <Text size="detail" tone="sub">
                {merchant.name}
              </Text>
            </View>
          )}
          <View style={styles.tags}>
            {element_tags.map((tag) => (
              <Text
                key={tag}
                size="note"
                weight="600"
                tone="primaryDeep"
                style={[styles.tag, { backgroundColor: palette.primaryLight }]}
              >
                {t(tag)}
              </Text>
            ))}
            {scene_tags.map((tag) => (
              <Text key={tag} size="note" tone="safe" style={[styles.tag, styles.scene]}>
                {t(tag)}
              </Text>
            ))}
          </View>
        </View>
        <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
          <Fact label={t('规格')} value={spec || t('默认规格')} />
          <Fact label={t('库存')} value={String(stock ?? 0)} />
        </View>
        <TextBlock title={t('商品介绍')} text={description} />
        <TextBlock title={t('用法指导')} text={usage} />
        <TextBlock title={t('成分')} text={ingredients} />
      </ScrollView>
      <BuyBar>
        <QuantityStepper quantity={quantity} stock={stock} onChange={setQuantity} />
        <View style={styles.fill}>
          <Button label={t('立即购买')} onPress={buy} />
        </View>
      </BuyBar>
    </>
  );
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text size="body" tone="sub">
      {label}
    </Text>
    <Text size="body" weight="600" style={styles.value}>
      {value}
    </Text>
  </View>
);

function TextBlock({ title, text }: { title: string; text?: string }) {
  const { palette } = useSettings();
  if (!text) return null;
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Text role="heading" aria-level={3} size="heading" weight="700">
        {title}
      </Text>
      <Text size="body" tone="sub">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16, gap: 14 },
  words: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  tag: { paddingVertical: 3, paddingHorizontal: 10, borderRadius: 11, overflow: 'hidden' },
  scene: { backgroundColor: hexToRgba(PAINT.mint, 0.12) },
  card: { padding: 16, gap: 10, borderRadius: 20, borderWidth: 1 },
  value: { flex: 1, textAlign: 'right' },
  fill: { flex: 1 },
});
