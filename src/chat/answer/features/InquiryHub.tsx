import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE, BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { Band } from './cardParts';

type Tile = { title: string; desc: string; icon: IconName; route: ScreenPath; params?: { subTab: string } };
type FeatureCategory = { title: string; desc: string; icon: IconName; color: string; tiles: readonly Tile[] };

/** Heaven, earth and man: what the app can find out about someone. */
const FEATURE_CATEGORIES: readonly FeatureCategory[] = zh([
  {
    title: '天 · 先天禀赋',
    desc: '生命档案 · 八字五行 · 体质基因',
    icon: 'planet-outline',
    color: BRAND,
    tiles: [
      {
        title: '五行气质',
        desc: '阴阳二十五人专业分析',
        icon: 'aperture-outline',
        route: '/five-elements-temperament',
      },
      { title: '天生气质', desc: '先天体质与当下对比', icon: 'finger-print-outline', route: '/innate' },
    ],
  },
  {
    title: '地 · 地理水土',
    desc: '五运六气 · 天文气象 · 地域环境',
    icon: 'earth-outline',
    color: PAINT.emerald,
    tiles: [
      { title: '今日运气', desc: '时空能量分析 · 每日运势', icon: 'sunny-outline', route: '/luck' },
      {
        title: '地理水土',
        desc: '地域环境对健康的影响',
        icon: 'map-outline',
        route: '/life-archive',
        params: { subTab: 'geography' },
      },
    ],
  },
  {
    title: '人 · 身心人事',
    desc: '生命指数 · 情志养生 · 设备监测',
    icon: 'person-outline',
    color: PAINT.honey,
    tiles: [
      { title: '生命指数', desc: '精气神三维评估', icon: 'pulse-outline', route: '/life-index' },
      { title: 'radu', desc: '实时视频四诊合参', icon: 'camera-outline', route: '/viroza' },
    ],
  },
]);

export function InquiryHub() {
  const { palette, t } = useSettings();
  return (
    <>
      <Band
        colors={[palette.primary, palette.primaryDeep]}
        icon="sparkles"
        iconColor={PAINT.yellow}
        title={t('澄岚AI探询')}
        subtitle={t('智能问询 · 健康把脉 · 深度解答')}
      />
      {FEATURE_CATEGORIES.map((category) => (
        <Category key={category.title} {...category} />
      ))}
    </>
  );
}

function Category({ title, desc, icon, color, tiles }: FeatureCategory) {
  const { palette } = useSettings();
  const router = useSafeRouter();
  return (
    <View style={styles.category}>
      <View style={styles.row}>
        <View style={[styles.tile, { backgroundColor: color }]}>
          <Icon name={icon} size={17} color={WHITE} />
        </View>
        <Named title={title} desc={desc} />
      </View>
      {tiles.map((tile) => (
        <Touch
          key={tile.title}
          role="link"
          onPress={router.to(tile.route, tile.params)}
          style={[styles.row, styles.way, { backgroundColor: palette.primaryLight }]}
        >
          <Icon name={tile.icon} size={18} color={color} />
          <Named title={tile.title} desc={tile.desc} />
          <Icon name="chevron-forward" size={15} tone="dim" />
        </Touch>
      ))}
    </View>
  );
}

function Named({ title, desc }: { title: string; desc: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.words}>
      <Text weight="600">{t(title)}</Text>
      <Text size="note" tone="sub">
        {t(desc)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  category: { gap: 8, marginTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tile: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  way: { minHeight: 56, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 14 },
});
