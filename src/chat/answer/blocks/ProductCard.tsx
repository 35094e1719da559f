import { StyleSheet, View } from 'react-native';

import type { ProductBlock } from '@/chat/conversation/chatMessage';
import { openWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { withoutGaps } from '@/core/requests/withoutGaps';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { zh } from '@/i18n/zh';

import { useRichPalette } from '../richPalette';

const SHOPS = zh([
  { platform: 'taobao', label: '淘宝选购', color: PAINT.signal },
  { platform: 'jd', label: '京东选购', color: PAINT.scarlet },
]);

export function ProductCard({ name, reason, links }: ProductBlock) {
  const { t } = useSettings();
  const colors = useRichPalette();
  const given = Array.isArray(links) ? withoutGaps(links as NonNullable<ProductBlock['links']>) : [];
  const offers = SHOPS.flatMap((shop) => {
    const link = given.find(({ platform }) => platform === shop.platform);
    return link ? [{ ...shop, url: link.url }] : [];
  });
  return (
    <View style={[styles.card, { backgroundColor: colors.warm, borderColor: colors.warmBorder }]}>
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: colors.warmTile }]}>
          <Icon name="bag-handle" size={16} color={colors.gold} />
        </View>
        <View style={styles.words}>
          <Text size="body" weight="700" numberOfLines={1} color={colors.text}>
            {name || t('养生好物')}
          </Text>
          {!!reason && (
            <Text size="note" numberOfLines={2} color={colors.secondary}>
              {reason}
            </Text>
          )}
        </View>
      </View>
      {offers.length > 0 && (
        <View style={styles.offers}>
          {offers.map(({ platform, label, color, url }) => (
            <Touch
              key={platform}
              role="link"
              onPress={() => url && openWebAddress(url)}
              style={[styles.offer, { backgroundColor: `${color}14` }]}
            >
              <Icon name="cart" size={14} color={color} />
              <Text size="detail" weight="600" style={{ color }}>
                {t(label)}
              </Text>
            </Touch>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, paddingHorizontal: 12, paddingVertical: 11, borderRadius: 14, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tile: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  offers: { flexDirection: 'row', gap: 8 },
  offer: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 12,
  },
});
