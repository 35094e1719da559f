import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { ShopRecommendation } from '../shopApi';
import { ProductRow } from './ProductRow';

/** What the service has chosen for the user. */
export function Recommendation({ recommendation }: { recommendation: ShopRecommendation }) {
  const { t } = useSettings();
  const { products = [], reason, constitution } = recommendation;
  return (
    <View style={styles.part}>
      <View style={styles.words}>
        <Text role="heading" size="heading" weight="700">
          {t('为你甄选')}
        </Text>
        {!!reason && (
          <Text size="detail" tone="sub">
            {reason}
          </Text>
        )}
        {!!constitution?.nourish && (
          <Text size="detail" tone="primaryDeep">
            {tpl(t, '调养方向：{text}', { text: constitution.nourish })}
          </Text>
        )}
      </View>
      <ProductRow products={products} />
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: 10 }, words: { gap: 4, paddingHorizontal: 16 } });
