import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { tpl } from '@/i18n/tpl';

import { PillButton } from '../look/PillButton';
import { PointsCard } from '../look/PointsCard';
import { TintedIcon } from '../look/SolidIcon';
import type { FubaoShopItem } from '../pointsApi';

/** Everybody gets one of these alone. */
const ONCE_ONLY = 'oil_10ml';

type GiftRowProps = { item: FubaoShopItem; consumable: number; isBusy: boolean; onRedeem: () => void };

export function GiftRow({ item, consumable, isBusy, onRedeem }: GiftRowProps) {
  const { palette, t } = useSettings();
  const words = useRoomForWords();
  const { key, icon, name, desc, scope, remaining, soldOut, redeemedByMe, costZeri } = item;
  const hasHadIt = key === ONCE_ONLY && redeemedByMe >= 1;
  const price = tpl(t, '{n}福气', { n: costZeri });
  return (
    <PointsCard style={styles.card}>
      <TintedIcon name={icon} color={palette.primary} size={48} />
      <View style={words}>
        <Text weight="600">{t(name)}</Text>
        <Text size="note" tone="sub">
          {t(desc)}
        </Text>
        {/* The conditions: a tap on the price spends points. */}
        <Text size="mark" tone="sub">
          {t(scope)}
        </Text>
        {remaining !== null && (
          <Text size="note" tone="primaryDeep">
            {`${t('全网剩余')} ${remaining} ${t('瓶')}`}
          </Text>
        )}
      </View>
      <PillButton
        label={price}
        description={`${t(name)} ${price}`}
        busy={isBusy}
        disabled={soldOut || hasHadIt || consumable < costZeri}
        onPress={onRedeem}
      />
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  card: { ...WORDS_ROW, columnGap: 12, rowGap: 8, paddingVertical: 12 },
});
