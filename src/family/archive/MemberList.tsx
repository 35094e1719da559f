/*
 * Lists the members with their state and the ways to view, edit and remove each. MemberList
 * compares every id with the one being removed and tells the line whether it is leaving. Viewing
 * and editing are routes opened from the line itself, while removal is passed up to the owner of
 * the list. The user's own line can only be viewed.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { tpl } from '@/i18n/tpl';
import { bracketed } from '@/i18n/joined';

import { memberTexts, type FamilyMember } from '../familyApi';
import { FirstLetter } from './FirstLetter';

type MemberListProps = {
  members: readonly FamilyMember[];
  /** Who is just being removed. */
  removing: FamilyMember['id'] | undefined;
  /**
   * Called at the press, before anything is asked; the confirmation is up to the caller.
   */
  onRemove: (member: FamilyMember) => void;
};

/**
 * The rule is drawn above every line but the first, so none stands right under the title or after
 * the last member.
 */
export function MemberList({ members, removing, onRemove }: MemberListProps) {
  const { palette, t } = useSettings();
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="people-outline" title={t('家庭成员列表')} />
      {members.map((member, index) => (
        <View key={member.id} style={index > 0 && [styles.ruled, { borderColor: palette.border }]}>
          <MemberLine member={member} isLeaving={member.id === removing} onRemove={() => onRemove(member)} />
        </View>
      ))}
    </ArchiveCard>
  );
}

const ONLINE = PAINT.meadow;
const DELETE = PAINT.red;

/**
 * isLeaving swaps the bin for a spinner, so the same removal cannot be pressed twice while it
 * runs.
 */
type MemberLineProps = { member: FamilyMember; isLeaving: boolean; onRemove: () => void };

/**
 * The hint about health alerts appears only when tellsUser is exactly false. A member for whom it
 * is undefined gets no hint, as nothing is known then.
 */
function MemberLine({ member, isLeaving, onRemove }: MemberLineProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { id, name, relation, isSelf, lifeIndex, devices, online } = member;
  // Anything but an array, such as a missing list, counts as no devices.
  const deviceCount = Array.isArray(devices) ? devices.length : 0;
  // A missing life index gives false and is filtered out before joining, so no empty slot or stray
  // bar is left. With 82, two devices and online the line reads '82分 ｜ 设备2台 ｜ 在线'. The test is for
  // the type and not for truth, so an index of 0 is still shown.
  const facts = [
    typeof lifeIndex === 'number' && tpl(t, '{n}分', { n: lifeIndex }),
    tpl(t, '设备{n}台', { n: deviceCount }),
    t(online ? '在线' : '离线'),
  ];
  // The edit page gets the member's present texts along with the id, so they travel as route
  // parameters. The id is turned into a string for the route, as it is for viewing.
  const edit = () => router.push('/life-archive-family-edit', { id: String(id), ...memberTexts(member) });
  return (
    <View style={styles.line}>
      <FirstLetter name={name} isOwn={isSelf} />
      <View style={styles.fill}>
        <View style={styles.head}>
          <View style={styles.names}>
            <Text weight="600" numberOfLines={1}>
              {name}
            </Text>
            <Text size="note" tone="sub">
              {isSelf ? bracketed(t, t(relation), t('主账号')) : t(relation)}
            </Text>
          </View>
          <Touch
            aria-label={tpl(t, '查看{name}的档案', { name })}
            onPress={router.to('/life-archive', { memberId: String(id) })}
            style={styles.action}
          >
            <View style={[styles.view, { backgroundColor: palette.primaryLight }]}>
              <Text size="detail" weight="600" tone="primaryDeep">
                {t('查看')}
              </Text>
            </View>
          </Touch>
          {!isSelf && (
            <>
              <Action
                icon="pencil"
                label={tpl(t, '编辑{name}', { name })}
                color={palette.sub}
                onPress={edit}
              />
              {isLeaving ? (
                <ActivityIndicator size="small" color={DELETE} style={styles.action} />
              ) : (
                <Action
                  icon="trash-outline"
                  label={tpl(t, '移除{name}', { name })}
                  color={DELETE}
                  onPress={onRemove}
                />
              )}
            </>
          )}
        </View>
        <View style={styles.facts}>
          <View style={[styles.dot, { backgroundColor: online ? ONLINE : palette.dim }]} />
          <Text size="note" tone="sub" style={styles.fill}>
            {facts.filter(Boolean).join(' ｜ ')}
          </Text>
        </View>
        {member.tellsUser === false && (
          <Text size="note" tone="sub">
            {t('您还不会收到 TA 的健康预警，请对方在「健康预警」里添加您')}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The label names the member as well as the deed, because the button shows only an icon and every
 * line has the same ones.
 */
type ActionProps = { icon: IconName; label: string; color: string; onPress: () => void };

const Action = ({ icon, label, color, onPress }: ActionProps) => (
  <Touch aria-label={label} onPress={onPress} style={styles.action}>
    <Icon name={icon} size={18} color={color} />
  </Touch>
);

/**
 * action gives each button a target 44 high, and the spinner takes the same style so that the line
 * does not jump when it replaces the bin. That height makes the head taller than its text, and the
 * negative margin of facts draws the second line back up to the name.
 */
const styles = StyleSheet.create({
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  fill: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 4, paddingBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center' },
  names: {
    flex: 1,
    paddingEnd: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
    paddingVertical: 6,
  },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: -6 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  action: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  view: { paddingVertical: 5, paddingHorizontal: 13, borderRadius: 16 },
});
