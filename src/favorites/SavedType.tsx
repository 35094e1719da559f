import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { isElement, type FiveElement } from '@/almanac/fiveElements';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { textsOf } from '@/core/requests/replyFields';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BLACK, BRAND } from '@/core/theme/tokens';
import { VERSE } from '@/core/theme/verse';
import { quoted } from '@/i18n/joined';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { serifStyle, useSerif } from '@/temperament/poster/serif';
import type { FavoriteWuxingPayload } from '@/temperament/sharing/favoriteWuxing';

import type { FavoriteItem } from './favoritesApi';
import { savedOn } from './savedDates';

type Colors = { main: string; deep: string };

/** Quieter than the colours that elements have elsewhere: this is a keepsake. */
const COLORS: Record<FiveElement, Colors> = {
  木: { main: PAINT.jade, deep: PAINT.forest },
  火: { main: PAINT.terracotta, deep: PAINT.brick },
  土: { main: PAINT.champagne, deep: PAINT.khaki },
  金: { main: PAINT.silver, deep: PAINT.graphite },
  水: { main: PAINT.bluestone, deep: PAINT.denim },
};
const PLAIN: Colors = { main: BRAND, deep: PAINT.plum };

const joined = (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join(' · ');

/** A type as a card, with whatever was saved of it. */
export function SavedType({ item }: { item: FavoriteItem }) {
  const { palette, isDark, t } = useSettings();
  const payload = item.payload ?? {};
  const { element, verse, verseSource } = payload;
  const colors = isElement(element) ? COLORS[element] : PLAIN;
  // The deep colour would drown in a dark page.
  const ink = isDark ? colors.main : colors.deep;
  const card = [styles.card, { backgroundColor: palette.card, borderColor: palette.border }];
  const rows = rowsOf(payload, t).filter(([, value]) => value);
  const tags = textsOf(payload.tags);
  return (
    <>
      <Hero item={item} colors={colors} />
      {!!verse && (
        <View style={card}>
          <View style={styles.heading}>
            <Icon name="book-outline" size={17} color={ink} />
            <Text role="heading" weight="700" style={{ color: ink }}>
              {t('命息判词')}
            </Text>
          </View>
          <Text style={VERSE}>{quoted(t, t(verse))}</Text>
          {!!verseSource && (
            <Text size="note" tone="sub" style={styles.source}>
              {t(verseSource)}
            </Text>
          )}
        </View>
      )}
      {rows.length > 0 && (
        <View style={[card, styles.table]}>
          {rows.map(([label, value], index) => (
            <View
              key={label}
              style={[styles.row, index > 0 && [styles.ruled, { borderColor: palette.border }]]}
            >
              <Text size="detail" tone="sub" style={styles.label}>
                {t(label)}
              </Text>
              <Text size="body" style={styles.value}>
                {t(value)}
              </Text>
            </View>
          ))}
        </View>
      )}
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <View key={tag} style={[styles.tag, { borderColor: `${ink}40` }]}>
              <Text size="detail" style={{ color: ink }}>
                {t(tag)}
              </Text>
            </View>
          ))}
        </View>
      )}
      <Text size="note" tone="sub" style={styles.centred}>
        {savedOn(item.createdAt, t)}
      </Text>
    </>
  );
}

function Hero({ item, colors }: { item: FavoriteItem; colors: Colors }) {
  const { t } = useSettings();
  const serif = serifStyle(useSerif());
  const { code, name, title, englishName, oneLiner, element, yinyang } = item.payload ?? {};
  const chips = [element && tpl(t, '{el}形人', { el: t(element) }), yinyang && t(yinyang)].filter(Boolean);
  const names = joined(...new Set([t(title ?? ''), englishName]));
  return (
    <LinearGradient
      colors={[colors.main, colors.deep]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.hero}
    >
      <Text role="heading" size="display" style={[styles.light, serif]}>
        {code && name ? t(`${code}·${name}`) : t(name || (item.title ?? ''))}
      </Text>
      {!!names && (
        <Text weight="600" style={styles.light}>
          {names}
        </Text>
      )}
      {!!oneLiner && (
        <Text size="body" style={styles.light}>
          {t(oneLiner)}
        </Text>
      )}
      {chips.length > 0 && (
        <View style={styles.tags}>
          {chips.map((chip) => (
            <View key={chip} style={styles.chip}>
              <Text size="note" weight="600" style={styles.light}>
                {chip}
              </Text>
            </View>
          ))}
        </View>
      )}
    </LinearGradient>
  );
}

function rowsOf(type: FavoriteWuxingPayload, t: Translate): (readonly [label: string, value: string])[] {
  const { element, tone, season, deruDazName, stateWord, oldName } = type;
  const said = (text?: string) => (text ? t(text) : '');
  return [
    [
      zh('五行归属'),
      joined(
        element && tpl(t, '{el}形', { el: t(element) }),
        tone && tpl(t, '{tone}音', { tone: t(tone) }),
        season && tpl(t, '应{season}', { season: t(season) }),
      ),
    ],
    [zh('灵枢原名'), deruDazName ? joined(said(deruDazName), said(stateWord)) : said(oldName)],
    [zh('气质雅称'), said(type.elegantName)],
    [zh('阴阳五态'), said(type.yinyang)],
    [zh('形质特质'), said(type.trait)],
    [zh('易发倾向'), said(type.tendency)],
    [zh('调摄要点'), said(type.nourish)],
  ];
}

const styles = StyleSheet.create({
  hero: { gap: 8, padding: 22, borderRadius: 26 },
  light: {
    color: WHITE,
    // The metals are light.
    textShadowColor: hexToRgba(BLACK, 0.3),
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: hexToRgba(WHITE, 0.2),
  },
  card: { gap: 10, padding: 18, borderRadius: 22, borderWidth: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  source: { textAlign: 'right' },
  table: { gap: 0, paddingVertical: 6 },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 12 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { width: 84 },
  value: { flex: 1, textAlign: 'right' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 16, borderWidth: 1 },
  centred: { textAlign: 'center' },
});
