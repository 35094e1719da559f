/*
 * Turns a score and its rating word into a small coloured pill. The rating picks one colour, and
 * the border, the faint ground, the dot and both texts are derived from it, so they cannot drift
 * apart.
 */
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { T, BRAND } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

/** The score of one part of the archive, in a number and in a word. */
export type ModuleScore = { score: number; rating: string };

/**
 * Keyed by the untranslated Chinese rating, so the lookup has to use the raw word and not the
 * result of t.
 */
const RATING_COLORS: Record<string, string | undefined> = {
  优秀: T.success,
  良好: BRAND,
  一般: T.warning,
};

/**
 * A rating outside the table, an empty one included, comes out gold.
 */
export const ratingColor = (rating: string): string => entryIn(RATING_COLORS, rating) ?? T.gold;

export function ScoreBadge({ score, rating }: ModuleScore) {
  const { t } = useSettings();
  // Two hex digits are appended to it below as alpha: 14 is 20 of 255, about 8 percent, and 55 is
  // a third. That needs a colour written as # and six digits.
  const color = ratingColor(rating);
  return (
    <View style={[styles.pill, { backgroundColor: `${color}14`, borderColor: `${color}55` }]}>
      <Text size="mark" weight="700" color={color}>
        {tpl(t, '{n}分', { n: score })}
      </Text>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text size="mark" color={color}>
        {t(rating)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 2,
    paddingHorizontal: 9,
    borderRadius: 12,
    borderWidth: 1,
  },
  dot: { width: 3, height: 3, borderRadius: 1.5 },
});
