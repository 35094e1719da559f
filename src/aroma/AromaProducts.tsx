/*
 * Lists the products for a blend's oils and opens one of them in a sheet with its details, a way
 * to the shop and a way to share it. A tap on a card stores the product and opens the sheet, which
 * stays mounted from then on and is shown or hidden by a flag. Within the sheet, buying tries the
 * shop's address first and falls back to advice on what to search for. Sharing opens a second
 * sheet, whose reward notice comes back through state kept here.
 */
import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { isOpenable } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { latePart } from '@/core/screen/frame/latePart';
import { Icon } from '@/core/screen/Icon';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { page } from '@/core/screen/page';
import { PictureView } from '@/core/screen/PictureView';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { rewardedShare } from '@/social/sharing/shareEvents';
import type { ShareSheetProps } from '@/social/sharing/ShareSheet';

import type { AromaProduct } from './aromaRecords';
import { Box } from './BlendBody';

/**
 * The sharing sheet's module comes in by a dynamic import, apart from this list, so its props type
 * has to be named here.
 */
const ShareSheet = latePart<ShareSheetProps>(
  async () => (await import('@/social/sharing/ShareSheet')).ShareSheet,
);

/** Where the oils of the blend can be had. */
export function AromaProducts({ products }: { products: readonly AromaProduct[] }) {
  const { t } = useSettings();
  // Kept apart from isOpen and not cleared on closing, so the sheet still has its product to draw
  // while it goes away.
  const [shown, setShown] = useState<AromaProduct>();
  const [isOpen, setIsOpen] = useState(false);
  // Both updates land in the same render, so the sheet does not open with the product that was
  // tapped before.
  const open = (product: AromaProduct) => {
    setShown(product);
    setIsOpen(true);
  };
  return (
    <View style={page.section}>
      <Text role="heading" size="heading" weight="700">
        {t('配方精油选购')}
      </Text>
      <Text size="detail" tone="sub">
        {t('点击产品查看详情与购买通道，附品质甄别要点')}
      </Text>
      {products.map((product) => (
        <OilProductCard key={product.id} product={product} onPress={() => open(product)} />
      ))}
      {shown && <ProductDetailModal product={shown} open={isOpen} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

/**
 * One row of the list. The whole card is the touch target, and its title is cut after two lines,
 * so the full title has to be read in the sheet.
 */
function OilProductCard({ product, onPress }: { product: AromaProduct; onPress: () => void }) {
  const { palette } = useSettings();
  const { title, spec, price_range: price, selection_tips: tips, image_url: picture } = product;
  return (
    <Touch
      onPress={onPress}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <PictureView source={{ uri: picture }} transition={150} style={styles.picture} />
      <View style={styles.about}>
        <Text weight="600" numberOfLines={2}>
          {title}
        </Text>
        <Text size="note" tone="sub">{`${spec} · ${price}`}</Text>
        <View style={styles.tip}>
          <Icon name="bulb-outline" size={13} color={PAINT.gold} />
          <Text size="note" tone="sub" style={styles.words}>
            {tips}
          </Text>
        </View>
      </View>
    </Touch>
  );
}

/**
 * Counted in characters of the quality tips. A tip of 75 characters is shared as its first 60,
 * with no mark that it was cut.
 */
const MOST_SHARED = 60;

/**
 * The parent owns open and changes it through onClose; the product stays set while open is false.
 */
type ProductDetailModalProps = { product: AromaProduct; open: boolean; onClose: () => void };

function ProductDetailModal({ product, open, onClose }: ProductDetailModalProps) {
  const { t, palette } = useSettings();
  // Every opening starts with an empty notice, so the words about an earlier share do not greet
  // the next one. An empty notice is handed on as undefined.
  const [share, setShare] = useState<{ isOpen: boolean; notice: string }>({ isOpen: false, notice: '' });
  const { id, title, brand, spec, origin, ingredients, usage_guide: usage, selection_tips: tips } = product;
  // The record's snake_case fields get short local names. The shop's address is checked before
  // use, as a product may come without one.
  const { price_range: price, image_url: picture, buy_url: shop, oil_name: oil } = product;

  // Ends in one of two ways: the shop opens, or the alert tells what to search for. Nothing is
  // thrown to the button.
  const handleBuy = async () => {
    try {
      // The order matters: a missing address stops first, then one that isOpenable refuses, and
      // the device is asked last. The await after return is needed, since without it a rejected
      // openURL would leave the try block and skip the alert.
      if (shop && isOpenable(shop) && (await Linking.canOpenURL(shop))) return await Linking.openURL(shop);
    } catch {
      // Told below, like a product without a shop.
    }
    // Reached with no address, a refused one, one the device cannot open, or an error. For the oil
    // 薰衣草 without a brand the search words are 薰衣草 单方精油.
    showAlert(
      t('购买通道'),
      tpl(t, '请前往淘宝/京东搜索「{what}」选购', { what: `${oil} ${brand ?? ''}单方精油` }),
    );
  };
  // Binds the report of a share to this product. The id is turned into a string for it, and the
  // function it gives back is awaited for each attempt on a channel.
  const tellOf = rewardedShare('product', { feature: 'aroma', itemId: String(id), itemTitle: title });
  // The brand brings its own separator, so a product without one starts its line with the spec and
  // not with a stray dot. The tips are spread into an array before the cut because that splits by
  // code point: slicing the string itself could halve an emoji.
  const message = tpl(
    t,
    '{app} · 芳香疗愈甄选\n「{title}」\n{brand}{spec}\n甄别要点：{tips}\n一起用自然香气疗愈身心',
    {
      app: t('澄岚'),
      title,
      brand: brand ? `${brand} · ` : '',
      spec,
      tips: [...tips].slice(0, MOST_SHARED).join(''),
    },
  );
  return (
    <Sheet hasFoot open={open} title={title} onClose={onClose}>
      <SheetContent>
        <View>
          <PictureView source={{ uri: picture }} style={styles.large} />
          <Touch
            onPress={() => setShare({ isOpen: true, notice: '' })}
            style={[styles.share, { backgroundColor: palette.card }]}
          >
            <Icon name="share-social-outline" size={16} tone="primaryDeep" />
            <Text size="detail" weight="600" tone="primaryDeep">
              {t('分享')}
            </Text>
          </Touch>
        </View>
        {brand && <TintedBadge>{brand}</TintedBadge>}
        <Text size="detail" tone="sub">
          {spec}
          {origin && tpl(t, ' · 产地：{origin}', { origin })}
        </Text>
        <Text size="title" weight="700" tone="primaryDeep">
          {price}
        </Text>
        {ingredients && (
          <Box title={t('成分说明')} color={palette.primaryLight}>
            <Text size="detail">{ingredients}</Text>
          </Box>
        )}
        <Box title={t('品质甄别要点')} color={hexToRgba(PAINT.gold, 0.12)}>
          <Text size="detail">{tips}</Text>
        </Box>
        {usage && (
          <Box title={t('使用方法')} color={palette.primaryLight}>
            <Text size="detail">{usage}</Text>
          </Box>
        )}
        <Text size="note" tone="sub">
          {t('提示：本产品为芳香调理用品，不能替代药物；跳转电商后请认准正规品牌与检测报告。')}
        </Text>
        <ShareSheet
          visible={share.isOpen}
          message={message}
          notice={share.notice || undefined}
          onChannel={async (...attempt) => {
            // The channel's arguments are passed on untouched. The answer may hold no notice, and
            // then the one on screen stays as it is.
            const notice = await tellOf(...attempt);
            // The answer may come after the sharing sheet was closed. Building on the current
            // state keeps isOpen as it is by then, so a late notice does not open the sheet again.
            if (notice) setShare((now) => ({ ...now, notice }));
          }}
          onClose={() => setShare((now) => ({ ...now, isOpen: false }))}
        />
      </SheetContent>
      <SheetFoot>
        <View style={styles.buttons}>
          <View style={styles.words}>
            <Button kind="quiet" label={t('关闭')} onPress={onClose} />
          </View>
          <View style={styles.words}>
            <Button icon="cart-outline" label={t('去购买')} onPress={handleBuy} />
          </View>
        </View>
      </SheetFoot>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12, borderRadius: 18, borderWidth: 1 },
  picture: { width: 92, height: 92, borderRadius: 14 },
  about: { flexGrow: 1, flexShrink: 1, flexBasis: 124, gap: 2 },
  words: { flex: 1 },
  tip: { flexDirection: 'row', gap: 5, paddingTop: 2 },
  large: { width: '100%', aspectRatio: 1.2, borderRadius: 18 },
  share: {
    position: 'absolute',
    top: 10,
    end: 10,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  buttons: { flexDirection: 'row', gap: 10 },
});
