/*
 * Draws one person of a ranking as a bordered row: place, avatar, name with level, and points. The
 * rank picks the mark at the left and, together with `isMe`, the ground colour. Nothing is kept
 * between renders; all of it follows from the entry and the user's settings.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { COMMON_FIGURES } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';

import { pointsRow } from '../look/PointsCard';
import { POINTS_COLORS, RANK_GROUNDS } from '../look/pointsColors';
import { SolidIcon, TintedIcon } from '../look/SolidIcon';
import type { FubaoRankEntry } from '../pointsApi';

/**
 * Rank 1 is missing because `Place` returns the crown before it looks here. Any other rank finds
 * undefined and is written as a number.
 */
const MEDALS: Partial<Record<number, string>> = { 2: PAINT.pewter, 3: PAINT.copper };

export function RankRow({ entry }: { entry: FubaoRankEntry }) {
  const { palette, isDark, resolvedLanguage, t } = useSettings();
  const { rank, nickname, avatar, isMe, zeri, level } = entry;
  const { first, own } = RANK_GROUNDS[isDark ? 'dark' : 'light'];
  // The order matters: a user who leads the list gets the ground of the first place, not their
  // own. The （我） after the name still marks them.
  const ground = rank === 1 ? first : isMe ? own : palette.card;
  // `accessible` makes the row one element for screen readers, which read the label in place of
  // the separate texts. Rank, nickname and points therefore have to be in it.
  return (
    <View
      accessible
      aria-label={`${rank} ${nickname} ${zeri}`}
      style={[pointsRow, { backgroundColor: ground, borderColor: palette.border }]}
    >
      <View style={styles.place}>
        <Place rank={rank} />
      </View>
      <UserAvatar uri={avatar} name={nickname} size={42} />
      <View style={styles.words}>
        <Text weight="600" numberOfLines={1}>
          {isMe ? tpl(t, '{name}（我）', { name: nickname }) : nickname}
        </Text>
        <View style={styles.level}>
          <TintedIcon name={level.icon} color={level.color} size={20} />
          <Text size="note" weight="600" numberOfLines={1} color={level.color}>
            {t(level.name)}
          </Text>
        </View>
      </View>
      <Text size="heading" weight="700" color={POINTS_COLORS.goldInk}>
        {zeri.toLocaleString(resolvedLanguage, COMMON_FIGURES)}
      </Text>
    </View>
  );
}

/**
 * Rank 1 gives a crown, 2 and 3 a medal in their own colour, and 4 the plain figure 4.
 */
function Place({ rank }: { rank: number }) {
  if (rank === 1) {
    return (
      <View style={styles.crown}>
        <SolidIcon name="crown" size={14} color={WHITE} />
      </View>
    );
  }
  const medal = MEDALS[rank];
  if (medal) return <SolidIcon name="medal" size={22} color={medal} />;
  return (
    <Text size="heading" weight="700" tone="sub">
      {rank}
    </Text>
  );
}

const styles = StyleSheet.create({
  place: { width: 32, alignItems: 'center' },
  crown: {
    width: 30,
    height: 30,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: POINTS_COLORS.gold,
  },
  words: { flex: 1, gap: 2 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
