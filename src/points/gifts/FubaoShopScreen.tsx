import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

import { PointsCard, PointsHead } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { PointsPage } from '../look/PointsPage';
import { SolidIcon } from '../look/SolidIcon';
import { GIFT_SHOP, type FubaoShopCatalog } from '../pointsApi';
import { Badges } from './Badges';
import { Coupons } from './Coupons';
import { DonationCard } from './DonationCard';
import { GiftRow } from './GiftRow';
import { useGiftActions } from './useGiftActions';

/** Where points become gifts, wishes and badges. */
export function FubaoShopScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const shop = useResource(GIFT_SHOP);
  return (
    <PointsPage
      title={t('福气铺')}
      gap={24}
      right={<SolidIcon name="gift" size={20} color={POINTS_COLORS.gold} />}
    >
      <Loaded resource={shop}>
        {(catalog) => (
          <>
            <Balance consumable={catalog.consumable} />
            {catalog.comingSoon ? (
              <PointsCard style={styles.soon}>
                <SolidIcon name="clock" size={28} />
                <Text tone="sub">{t('福气铺正在同步中')}</Text>
              </PointsCard>
            ) : (
              <Catalog catalog={catalog} />
            )}
          </>
        )}
      </Loaded>
      <Button kind="quiet" label={t('返回积福')} onPress={() => router.back()} />
    </PointsPage>
  );
}

function Balance({ consumable }: Pick<FubaoShopCatalog, 'consumable'>) {
  const { t } = useSettings();
  return (
    <PointsCard style={styles.balance}>
      <View style={styles.words}>
        <Text weight="600">{t('我的可布施福气')}</Text>
        <Text size="note" tone="sub">
          {t('10 福气 = 1 元券面值 · 等级累计福气不减少')}
        </Text>
      </View>
      <Text size="display" weight="700" color={POINTS_COLORS.goldInk}>
        {consumable}
      </Text>
    </PointsCard>
  );
}

function Catalog({ catalog }: { catalog: FubaoShopCatalog }) {
  const { t } = useSettings();
  const actions = useGiftActions();
  const { items, coupons, badges, consumable, donationObjects, donationSummary } = catalog;
  const lit = badges.filter(({ claimed }) => claimed).length;
  return (
    <>
      <View style={styles.group}>
        <PointsHead title={t('福气兑换好礼')} aside={`${t('兑换比例')} 10:1`} />
        {items.map((item) => (
          <GiftRow
            key={item.key}
            item={item}
            consumable={consumable}
            isBusy={actions.isBusy(item.key)}
            onRedeem={() => actions.redeem(item)}
          />
        ))}
      </View>
      {coupons.length > 0 && <Coupons coupons={coupons} />}
      <View style={styles.group}>
        <PointsHead title={t('布施与祈福')} aside={`${t('累计')} ${donationSummary.count} ${t('次')}`} />
        <DonationCard objects={donationObjects} isBusy={actions.isDonating} onGive={actions.give} />
      </View>
      <View style={styles.group}>
        <PointsHead title={t('我的徽章')} aside={`${lit}/${badges.length}`} />
        <Badges badges={badges} isBusy={actions.isBusy} onClaim={actions.claim} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  soon: { alignItems: 'center', paddingVertical: 36 },
  balance: { flexDirection: 'row', alignItems: 'center', borderColor: GOLD_LINE },
  words: { flex: 1 },
  group: { gap: 10 },
});
