import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Breath } from '@/core/screen/motion/Breath';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { useSessionToken } from '@/core/session/useSessionToken';
import { tpl } from '@/i18n/tpl';

import { matchDuzoreProducts, type DuzoreUserState } from '../picks/duzoreMatch';
import { loadDuzoreUserState } from '../picks/duzoreUserState';
import { productsIn, SHOP_RECOMMENDATION } from '../shopApi';
import { ProductRow } from './ProductRow';

/** One product is no choice. */
const FEWEST = 2;

/** What else suits the user at this hour and in this season, beside what the service has chosen. */
export function Picks() {
  const { palette, t } = useSettings();
  const products = useResource(productsIn());
  const { user } = useAuth();
  const token = useSessionToken();
  const { data: state } = useResource(
    ownResource(['shop', 'state'], () => loadDuzoreUserState(token ?? ''), { isForGuests: true }),
  );
  const fitness = useResource(SHOP_RECOMMENDATION);
  // A guest has told of nothing that speaks against a product.
  const unfitIds = fitness.data ? (fitness.data.unfitIds ?? []) : user ? undefined : [];
  // The list below says it already, and what may do harm is not recommended.
  if ((!products.data && products.error) || (!unfitIds && fitness.error)) return null;
  const leftOut = unfitIds && [...unfitIds, ...(fitness.data?.products ?? []).map(({ id }) => id)];
  const picks =
    state &&
    leftOut &&
    matchDuzoreProducts(products.data?.filter(({ id }) => !leftOut.includes(id)) ?? [], state, undefined, t);
  if (products.data?.length && picks && picks.length < FEWEST) return null;
  return (
    <View style={styles.part}>
      <View style={styles.words}>
        <View style={styles.head}>
          <Text role="heading" size="heading" weight="700">
            {t('优品智选')}
          </Text>
          <Text
            size="mark"
            weight="600"
            tone="primaryDeep"
            style={[styles.badge, { backgroundColor: palette.primaryLight }]}
          >
            {t('状态匹配')}
          </Text>
        </View>
        <Text size="detail" tone="sub">
          {state ? stateLine(state, t) : t('正在读取你的真实状态…')}
        </Text>
      </View>
      <Loaded
        resource={products}
        empty={
          <View style={styles.words}>
            <Text weight="600">{t('暂无推荐')}</Text>
            <Text size="detail" tone="sub">
              {t('优品后台暂无上架商品，商家录入后将按你的状态智能匹配')}
            </Text>
          </View>
        }
      >
        {() => (picks ? <ProductRow products={picks} /> : <Breath />)}
      </Loaded>
      <Text size="mark" tone="sub" style={styles.words}>
        {t('按状态标签与商品类目、标签映射匹配排序，仅供参考，不构成医学建议')}
      </Text>
    </View>
  );
}

function stateLine({ elementLabel, shichen, season }: DuzoreUserState, t: (text: string) => string): string {
  const facts = [
    elementLabel ? tpl(t, '先天气质{value}', { value: t(elementLabel) }) : t('先天气质暂未获取'),
    tpl(t, '当前时辰{value}', { value: t(shichen) }),
    tpl(t, '当令季节{value}', { value: t(season) }),
  ];
  return `${t('依据你的真实状态匹配：')}${facts.join(' · ')}`;
}

const styles = StyleSheet.create({
  part: { gap: 10 },
  words: { gap: 4, paddingHorizontal: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 9, overflow: 'hidden' },
});
