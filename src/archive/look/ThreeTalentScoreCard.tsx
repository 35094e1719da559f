/*
 * Draws the card that sums up one of the three talents: a tinted seal with its icon, the title, a
 * score badge, the finding and the classical source it rests on. The caller's type picks colour,
 * icon and title from a fixed table, while the remaining texts come from the score itself. Texts
 * are kept in Chinese and go through t as they are drawn.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { ArchiveCard } from './ArchiveCard';
import { ScoreBadge } from './ScoreBadge';

/** What heaven, earth or people themselves bring to somebody. */
export type TalentScore = {
  /** Null while nothing is known of it. */
  score: number | null;
  /**
   * The rating word for ScoreBadge, which also picks the badge's colour; it is not drawn while the
   * score is null.
   */
  level: string;
  constitution: string;
  classics: string;
};
/**
 * A talent can be absent or null, so whoever spreads one into the card has to test for it first,
 * as PersonTab does with ren.
 */
export type ThreeTalentScores = Partial<Record<'tian' | 'di' | 'ren', TalentScore | null>>;

type Talent = '天' | '地' | '人';

/**
 * The Record type makes the compiler ask for an entry per talent, so the lookup by type needs no
 * fallback.
 */
const TALENT_TITLES: Record<Talent, { color: string; icon: IconName; title: string }> = zh({
  天: { color: BRAND, icon: 'planet-outline', title: '天·天文运气（上知天文）' },
  地: { color: PAINT.emerald, icon: 'earth-outline', title: '地·地理水土（下知地理）' },
  人: { color: PAINT.orange, icon: 'person-outline', title: '人·心身人事（中知人事）' },
});

/** Opens each tab of the archive. */
export function ThreeTalentScoreCard({
  type,
  score,
  level,
  constitution,
  classics,
}: TalentScore & { type: Talent }) {
  const { palette, t } = useSettings();
  // The hex digits added to this colour are alpha: 1A is 26 of 255, about 10 percent, for the
  // seal's ground, and 44 is 68 of 255, about 27 percent, for its border. The badge is held back
  // for null alone, so a score of 0 is still shown.
  const { color, icon, title } = TALENT_TITLES[type];
  return (
    <ArchiveCard>
      <View style={styles.head}>
        <View style={[styles.seal, { backgroundColor: `${color}1A`, borderColor: `${color}44` }]}>
          <Icon name={icon} size={18} color={color} />
        </View>
        <Text role="heading" size="body" weight="700" style={styles.title}>
          {t(title)}
        </Text>
        {score !== null && <ScoreBadge score={score} rating={level} />}
      </View>
      <Text size="body" weight="600" tone="primaryDeep">
        {t(constitution)}
      </Text>
      <View style={[styles.source, { borderColor: palette.border }]}>
        <Icon name="book-outline" size={13} tone="sub" />
        <Text size="note" tone="sub" style={styles.title}>
          {`${t('典籍依据：')}${t(classics)}`}
        </Text>
      </View>
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  seal: {
    width: 34,
    height: 34,
    borderRadius: 11,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1 },
  source: {
    flexDirection: 'row',
    gap: 7,
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
