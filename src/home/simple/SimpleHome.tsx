import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDevices } from '@/core/devices/deviceRecords';
import { isRingDevice } from '@/core/devices/ringDevices';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { TabGround } from '@/core/screen/frame/TabGround';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Icon, type IconName } from '@/core/screen/Icon';
import { CountBadge } from '@/core/screen/marks/CountBadge';
import { useTenMinutes } from '@/core/screen/presence/useClock';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { useVitalAlert } from '@/ring/alerts/vitalAlerts';
import { TELLS_FAMILY, TELLS_NOBODY_ELSE } from '@/ring/alerts/whoIsTold';
import { tpl } from '@/i18n/tpl';

import { FamilyNews } from './FamilyNews';
import { CHILD_CARDS, ELDER_CARDS, greetingAt, type SimpleCard } from './simpleHomeCards';

/** A few big ways in, for those who want no more. */
export function SimpleHome() {
  const { t, palette, isChild, isElder, appMode, setAppMode } = useSettings();
  const { top, bottom } = useSafeAreaInsets();
  const router = useSafeRouter();
  const { enabled, unreadCount, isFamilyTold } = useVitalAlert();
  const isWatched = !!useDevices().data?.some(isRingDevice);
  const { greeting, tip } = greetingAt(useTenMinutes().getHours());
  const title = useScreenTitle(t('澄岚'));
  const [hero, ...cards] = isChild ? CHILD_CARDS : ELDER_CARDS;
  const open = ({ route, params }: SimpleCard) => router.push(route, params);

  return (
    <Screen safeAreaEdges={['left', 'right']}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.column, { paddingTop: top + 16, paddingBottom: bottom + 90 }]}
      >
        <View style={styles.head}>
          <Text {...title} size="display" weight="700">
            {t(greeting)}
          </Text>
          <Touch onPress={router.to('/mode')} style={styles.surface}>
            <View style={[styles.mode, { backgroundColor: palette.card }]}>
              <Text size="body" weight="600" tone="primaryDeep">
                {t(appMode === 'elder' ? '老人版' : '儿童版')}
              </Text>
            </View>
          </Touch>
        </View>
        <Text tone="sub" style={styles.tip}>
          {t(tip)}
        </Text>

        {isChild && (
          <View style={[styles.banner, { backgroundColor: hexToRgba(palette.safe, 0.14) }]}>
            <Icon name="shield-checkmark" size={20} tone="safe" />
            <Text size="body" style={styles.words}>
              {t('儿童隐私保护已开启：不收集画像、不推荐商品、没有社交功能')}
            </Text>
          </View>
        )}

        <FamilyNews />
        <HeroCard card={hero} onPress={() => open(hero)} />
        <View style={styles.grid}>
          {cards.map((card, place) => (
            <Card
              key={card.key}
              card={card}
              // One without a neighbour takes the whole line.
              isWide={place % 2 === 0 && place === cards.length - 1}
              count={card.key === 'share' ? unreadCount : 0}
              onPress={() => open(card)}
            />
          ))}
        </View>

        {isElder && enabled && (
          <Touch
            onPress={router.to('/vital-alert')}
            style={[styles.banner, { backgroundColor: palette.card }]}
          >
            <Icon name="heart" size={22} color={PAINT.peony} />
            <View style={styles.words}>
              <Text>
                {unreadCount > 0
                  ? tpl(t, '有 {n} 条健康提醒，点开看看', { n: unreadCount })
                  : t(
                      // That nothing was told does not say that all is well.
                      isWatched && isFamilyTold
                        ? '健康提醒开着呢，没有新的提醒'
                        : isFamilyTold
                          ? TELLS_FAMILY
                          : TELLS_NOBODY_ELSE,
                    )}
              </Text>
              {!isFamilyTold && (
                <Text weight="600" tone="primaryDeep">
                  {t('添加家人')}
                </Text>
              )}
            </View>
          </Touch>
        )}
        <Touch onPress={() => setAppMode('standard')} style={styles.leave}>
          <Text weight="600" tone="primaryDeep" style={styles.centred}>
            {t('切换回标准版（完整功能）')}
          </Text>
        </Touch>
        <Text size="detail" tone="sub" style={styles.centred}>
          {isChild
            ? t('和家长一起选用哪个版本：在「真我 - 设置 - 版本形态」里可以随时切换。')
            : t('家人可以在自己的澄岚 APP 里查看你共享的健康档案。')}
        </Text>
      </ScrollView>
      <TabGround />
    </Screen>
  );
}

function HeroCard({ card, onPress }: { card: SimpleCard; onPress: () => void }) {
  const { t, fs } = useSettings();
  return (
    <Touch onPress={onPress} style={[styles.card, styles.hero, { paddingVertical: fs(26) }]}>
      <AccentFill />
      <View style={styles.halo} />
      <View style={[styles.halo, styles.outerHalo]} />
      <Tile icon={card.icon} size={30} color={WHITE} />
      <Text size="title" weight="700" style={styles.light}>
        {t(card.title)}
      </Text>
      <Text size="body" style={[styles.light, styles.soft]}>
        {t(card.desc)}
      </Text>
    </Touch>
  );
}

type CardProps = { card: SimpleCard; isWide: boolean; count: number; onPress: () => void };

function Card({ card, isWide, count, onPress }: CardProps) {
  const { t, palette, fs } = useSettings();
  return (
    <Touch
      onPress={onPress}
      style={[
        styles.card,
        isWide ? styles.whole : styles.half,
        { paddingVertical: fs(20), backgroundColor: palette.card },
      ]}
    >
      <Tile icon={card.icon} size={24} color={card.tint ?? palette.primary} />
      <Text size="heading" weight="700">
        {t(card.title)}
      </Text>
      <Text size="body" tone="sub">
        {t(card.desc)}
      </Text>
      {count > 0 && <CountBadge count={count} style={styles.badge} />}
    </Touch>
  );
}

function Tile({ icon, size, color }: { icon: IconName; size: number; color: string }) {
  const side = useSettings().fs(size * 1.9);
  return (
    <View style={[styles.tile, { width: side, height: side, backgroundColor: `${color}22` }]}>
      <Icon name={icon} size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', gap: 14, paddingHorizontal: 16 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  tip: { marginTop: -12 },
  words: { flex: 1 },
  surface: { minHeight: 44, justifyContent: 'center' },
  mode: { paddingVertical: 6, paddingHorizontal: 16, borderRadius: 22 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 16,
    borderRadius: 22,
  },
  card: { gap: 6, paddingHorizontal: 18, borderRadius: 28, boxShadow: '0 10px 30px rgba(60, 34, 140, 0.08)' },
  hero: { overflow: 'hidden' },
  halo: {
    position: 'absolute',
    top: -40,
    end: -40,
    width: 180,
    height: 180,
    borderRadius: 90,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    opacity: 0.8,
  },
  outerHalo: { top: -80, end: -80, width: 260, height: 260, borderRadius: 130, opacity: 0.35 },
  light: { color: WHITE },
  soft: { opacity: 0.86 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  half: { width: '48%' },
  whole: { width: '100%' },
  tile: { marginBottom: 6, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 12, end: 12 },
  leave: { minHeight: 56, paddingHorizontal: 16, justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
