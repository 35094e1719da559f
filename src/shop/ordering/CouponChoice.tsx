import { View, type ViewProps } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Text } from '@/core/screen/Text';
import { GIFT_SHOP, type FubaoCoupon } from '@/points/pointsApi';

import { money } from '../parts/money';

type CouponChoiceProps = Pick<ViewProps, 'style'> & {
  chosen: FubaoCoupon | undefined;
  onChoose: (coupon: FubaoCoupon | undefined) => void;
};

/** The coupons that can still be used, one of each value; nothing where there is none. */
export function CouponChoice({ chosen, onChoose, style }: CouponChoiceProps) {
  const { t } = useSettings();
  const unused = useResource(GIFT_SHOP).data?.coupons.filter(({ status }) => status === 'unused') ?? [];
  const byValue = new Map(unused.map((coupon) => [coupon.faceValue, coupon]));
  if (!byValue.size) return null;
  return (
    <View style={style}>
      <Text role="heading" size="heading" weight="700">
        {t('我的优品券')}
      </Text>
      <Choices
        label={t('我的优品券')}
        options={[undefined, ...byValue.values()]}
        nameOf={(coupon) => (coupon ? `−${money(coupon.faceValue)}` : t('不用券'))}
        isChosen={(coupon) => coupon?.faceValue === chosen?.faceValue}
        onChoose={onChoose}
      />
    </View>
  );
}
