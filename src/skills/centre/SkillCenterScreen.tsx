import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';

import type { Skill } from '../skillRecords';
import { skillsOf } from '../skillsApi';
import { parseSkillSchedule } from '../skillTimes';
import { ReminderBox } from './ReminderBox';
import { SkillCard } from './SkillCard';
import { TeachSkill } from './TeachSkill';
import { useSkillReminders } from './useSkillReminders';

/** What the assistant has learnt from the user, and where it learns more. */
export function SkillCenterScreen() {
  const { t } = useSettings();
  const { session, isInitialized } = useAuth();
  const skills = useResource(skillsOf(session?.access_token));
  const isGuest = isInitialized && !session;
  return (
    <Screen>
      <PageHeader title={t('技能管理')} />
      <ScrollView contentContainerStyle={page.column}>
        <TeachSkill />
        {isGuest ? (
          <NoneEnabled />
        ) : (
          <Loaded resource={skills} isEmpty={() => false}>
            {(all) => <SkillGroups skills={all} />}
          </Loaded>
        )}
        <View style={styles.promise}>
          <Icon name="shield-checkmark-outline" size={18} tone="sub" />
          <Text size="note" tone="sub" style={styles.words}>
            {t(
              '自动生成的技能默认草稿，需你确认后才启用；涉及下单、支付、对外分享的步骤会强制二次确认；技能记忆仅服务你本人，不用于任何训练。',
            )}
          </Text>
        </View>
      </ScrollView>
    </Screen>
  );
}

function SkillGroups({ skills }: { skills: readonly Skill[] }) {
  const { t } = useSettings();
  const { reminders, allow, hearMedicines } = useSkillReminders(skills);
  const groupOf = (...wanted: Skill['status'][]) => skills.filter(({ status }) => wanted.includes(status));
  const enabled = groupOf('enabled');
  // Whoever allows reminders expects one: where no skill has a time, none would come.
  const isTimed = enabled.some((skill) => parseSkillSchedule(skill).length > 0);
  return (
    <>
      <SkillGroup title={t('草稿待确认')} skills={groupOf('draft')} />
      {reminders && enabled.length > 0 && (reminders.isAllowed || isTimed) && (
        <ReminderBox reminders={reminders} skills={enabled} onAllow={allow} onHearMedicines={hearMedicines} />
      )}
      {enabled.length > 0 ? <SkillGroup title={t('生效中')} skills={enabled} /> : <NoneEnabled />}
      <SkillGroup title={t('已停用')} skills={groupOf('disabled', 'archived')} />
    </>
  );
}

const GroupTitle = ({ children }: { children: string }) => (
  <Text role="heading" size="heading" weight="700">
    {children}
  </Text>
);

function SkillGroup({ title, skills }: { title: string; skills: readonly Skill[] }) {
  if (skills.length === 0) return null;
  return (
    <View style={page.section}>
      <GroupTitle>{title}</GroupTitle>
      {skills.map((skill) => (
        <SkillCard key={skill.id} skill={skill} />
      ))}
    </View>
  );
}

function NoneEnabled() {
  const { t, palette } = useSettings();
  return (
    <View style={page.section}>
      <GroupTitle>{t('生效中')}</GroupTitle>
      <View style={[styles.none, { borderColor: palette.border }]}>
        <Icon name="sparkles-outline" size={24} tone="dim" />
        <Text size="detail" tone="sub" style={styles.centred}>
          {t('还没有生效的技能，先让澄岚学一个吧')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  promise: { flexDirection: 'row', gap: 8, paddingHorizontal: 4 },
  words: { flex: 1 },
  none: {
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
  },
  centred: { textAlign: 'center' },
});
