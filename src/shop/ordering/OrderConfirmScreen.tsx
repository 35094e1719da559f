import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { useAskBeforeLeaving, useForm } from '@/core/form/useForm';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useProfile } from '@/core/profiles/profileApi';
import { useResource } from '@/core/requests/useResource';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import type { FubaoCoupon } from '@/points/pointsApi';

import { BuyBar } from '../parts/BuyBar';
import { LoadedProduct } from '../parts/LoadedProduct';
import { money } from '../parts/money';
import { ProductCover } from '../parts/ProductCover';
import { QuantityStepper } from '../parts/QuantityStepper';
import { productOf, type PayChannel, type ShopProduct } from '../shopApi';
import { CouponChoice } from './CouponChoice';
import { PayChannels } from './PayChannels';
import { useOrdering } from './useOrdering';

/** What is bought, where it goes and how it is paid. */
export function OrderConfirmScreen() {
  const { t } = useSettings();
  const { productId = '', quantity } = useSafeSearchParams<'/order-confirm'>();
  const product = useResource(productOf(productId));
  const asked = Math.floor(Number(quantity));
  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader title={t('确认订单')} />
      <LoadedProduct resource={product}>
        {(data) => <OrderForm product={data} asked={asked > 0 ? asked : 1} />}
      </LoadedProduct>
    </Screen>
  );
}

function OrderForm({ product, asked }: { product: ShopProduct; asked: number }) {
  const { palette, t } = useSettings();
  const { data: profile } = useProfile();
  const form = useForm({
    receiverName: profile?.nickname ?? '',
    receiverPhone: profile?.phone ?? '',
    address: '',
    remark: '',
  });
  const { values, change } = form;
  const letGo = useAskBeforeLeaving(form);
  const [quantity, setQuantity] = useState(asked);
  const [coupon, setCoupon] = useState<FubaoCoupon>();
  const [payChannel, setPayChannel] = useState<PayChannel>('cod');
  const { submit, isSubmitting } = useOrdering({ onOrdered: letGo });
  const { id, name, cover, spec, price, stock } = product;
  const card = [styles.card, { backgroundColor: palette.card, borderColor: palette.border }];

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={[card, styles.product]}>
          <ProductCover uri={cover} style={styles.cover} />
          <View style={styles.fill}>
            <Text weight="600" numberOfLines={2}>
              {name}
            </Text>
            {!!spec && (
              <Text size="note" tone="sub">
                {spec}
              </Text>
            )}
            <View style={styles.row}>
              <Text size="heading" weight="700" tone="primaryDeep">
                {money(price)}
              </Text>
              <QuantityStepper quantity={quantity} stock={stock} onChange={setQuantity} />
            </View>
          </View>
        </View>
        <View style={card}>
          <Text role="heading" size="heading" weight="700">
            {t('收货信息')}
          </Text>
          <TextBox
            placeholder={t('收货人姓名')}
            value={values.receiverName}
            onChangeText={(receiverName) => change({ receiverName })}
            autoComplete="name"
            maxLength={30}
          />
          <TextBox
            placeholder={t('联系电话')}
            value={values.receiverPhone}
            onChangeText={(receiverPhone) => change({ receiverPhone })}
            keyboardType="phone-pad"
            autoComplete="tel"
            maxLength={20}
          />
          <TextBox
            placeholder={t('详细收货地址')}
            value={values.address}
            onChangeText={(address) => change({ address })}
            autoComplete="street-address"
            multiline
            numberOfLines={3}
            maxLength={200}
          />
          <TextBox
            placeholder={t('备注（选填）')}
            value={values.remark}
            onChangeText={(remark) => change({ remark })}
            maxLength={200}
          />
        </View>
        <CouponChoice chosen={coupon} onChoose={setCoupon} style={card} />
        <View style={card}>
          <Text role="heading" size="heading" weight="700">
            {t('支付方式')}
          </Text>
          <PayChannels chosen={payChannel} onChoose={setPayChannel} />
        </View>
      </ScrollView>
      <BuyBar>
        <View style={styles.fill}>
          <Text size="note" tone="sub">
            {t('合计')}
          </Text>
          <Announced isStanding size="title" weight="700" tone="primaryDeep">
            {money(Math.max(0, Number(price) * quantity - (coupon?.faceValue ?? 0)))}
          </Announced>
        </View>
        <Button
          label={t(isSubmitting ? '提交中…' : '提交订单')}
          disabled={isSubmitting}
          onPress={() =>
            submit({ ...values, payChannel, couponCode: coupon?.code, items: [{ productId: id, quantity }] })
          }
        />
      </BuyBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16, gap: 14 },
  card: { padding: 16, gap: 12, borderRadius: 20, borderWidth: 1 },
  product: { flexDirection: 'row' },
  cover: { width: 92, height: 92, borderRadius: 16 },
  fill: { flex: 1 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    marginTop: 6,
  },
});
