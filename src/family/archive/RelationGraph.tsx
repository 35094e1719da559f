/*
 * Draws the family as a small tree on one card: the user's badge on top, two thin lines below it,
 * then a tappable node for each other member. The members come in as a prop, and nothing is loaded
 * or kept here. A tap on a node leads to the life archive with that member's id, made a string
 * because ids may be numbers. A node reads as not granted just where `authorized` is exactly
 * false, so a member without that field looks the same as one who granted access.
 */
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';

import type { FamilyMember } from '../familyApi';
import { FirstLetter } from './FirstLetter';

/** Who is what to the user, and who lets them see their archive. */
export function RelationGraph({ members }: { members: readonly FamilyMember[] }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  // The user already stands on top as the badge, so their own entry must not come up again as a
  // node. With nobody else left, the stem and branch are left out too.
  const others = members.filter(({ isSelf }) => !isSelf);
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="git-network-outline" title={t('家庭关系图谱')} />
      <View style={styles.own}>
        <AccentFill />
        <Text size="body" weight="700" style={styles.ownName}>
          {t('本人')}
        </Text>
      </View>
      {others.length > 0 && (
        <>
          <View style={styles.stem} />
          <View style={styles.branch} />
        </>
      )}
      <View style={styles.others}>
        {others.map(({ id, name, relation, authorized }) => (
          <Touch key={id} onPress={router.to('/life-archive', { memberId: String(id) })} style={styles.node}>
            <FirstLetter name={name} />
            <Text size="detail" weight="600" numberOfLines={1}>
              {t(relation)}
            </Text>
            <Text size="mark" tone={authorized === false ? 'sub' : 'primaryDeep'}>
              {authorized === false ? `○ ${t('未授权')}` : `● ${t('已授权')}`}
            </Text>
          </Touch>
        ))}
      </View>
    </ArchiveCard>
  );
}

/**
 * `own` hides its overflow so that the fill drawn inside it follows the rounded corners.
 */
const styles = StyleSheet.create({
  own: {
    alignSelf: 'center',
    paddingVertical: 10,
    paddingHorizontal: 22,
    borderRadius: 22,
    overflow: 'hidden',
  },
  ownName: { color: WHITE },
  stem: { alignSelf: 'center', width: 1, height: 16, backgroundColor: GOLD_LINE },
  branch: { height: 1, marginHorizontal: '10%', marginBottom: 8, backgroundColor: GOLD_LINE },
  others: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: 12 },
  node: { alignItems: 'center', minWidth: 60, gap: 2 },
});
