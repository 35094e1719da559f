import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useAskBeforeLeaving } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { FirstRows } from '@/core/screen/frame/Further';
import { SideRow } from '@/core/screen/lists/SideRow';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { accentFillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import {
  ARCHIVE_PERMISSION_GROUPS,
  getGroupLevel,
  groupAt,
  type ArchivePermissionMap,
} from './archivePermissions';
import { LevelChoice } from './LevelChoice';
import { MANAGED_MEMBERS, permissionsOf, savePermissions, type ManagedMember } from './settingsApi';
import { SettingsPage } from './SettingsPage';
import { useSaveSettings } from './useSaveSettings';

/** How much others may see of each archive that the user looks after. */
export function LifeArchivePermission() {
  const { palette, t } = useSettings();
  const members = useResource(MANAGED_MEMBERS);
  const [chosenId, setChosenId] = useState<string>();
  const { id: memberId = '' } = members.data?.find(({ id }) => id === chosenId) ?? members.data?.[0] ?? {};
  const stored = useResource(permissionsOf(memberId), { enabled: !!memberId });
  /** By member: what was chosen for one never reaches another. */
  const [changes, setChanges] = useState<Partial<Record<string, ArchivePermissionMap>>>({});
  const levels = { ...stored.data, ...changes[memberId] };
  const change = (chosen: ArchivePermissionMap) =>
    setChanges((now) => ({ ...now, [memberId]: { ...now[memberId], ...chosen } }));
  useAskBeforeLeaving({ isChanged: Object.keys(changes).length > 0, forgetChanges: () => setChanges({}) });
  const save = useSaveSettings(async () => {
    await savePermissions(memberId, { before: { ...stored.data }, after: levels });
    setChanges(({ [memberId]: _saved, ...others }) => others);
  }, t('权限设置已更新'));

  return (
    <SettingsPage
      title={t('隐私权限管理')}
      saveLabel={t('保存权限设置')}
      isSaving={save.isBusy}
      onSave={stored.data && (() => void save.run())}
      head={
        members.data && (
          <SideRow
            role="radiogroup"
            aria-label={t('家庭成员')}
            style={styles.strip}
            contentContainerStyle={styles.pills}
          >
            {members.data.map((member) => (
              <MemberPill
                key={member.id}
                member={member}
                isChosen={member.id === memberId}
                onChoose={() => setChosenId(member.id)}
              />
            ))}
          </SideRow>
        )
      }
    >
      <Loaded resource={members}>
        {() => (
          <Loaded resource={stored}>
            {() => (
              <FirstRows count={3}>
                <Text size="note" tone="sub">
                  {t('基础可见：家人只知道有没有记录、从哪天开始，看不到数值和内容。')}
                </Text>
                {ARCHIVE_PERMISSION_GROUPS.map((group) => (
                  <ArchiveCard key={group.id}>
                    <ArchiveSectionTitle icon={group.icon} title={t(group.title)} />
                    <Text size="note" tone="sub" style={styles.description}>
                      {t(group.description)}
                    </Text>
                    <LevelChoice
                      label={t(group.title)}
                      level={getGroupLevel(group, levels)}
                      onChoose={(level) => change(groupAt(group, level))}
                    />
                    {group.items.map(({ id, name, sensitivity }) => (
                      <View key={id} style={[styles.item, { borderColor: palette.border }]}>
                        <View style={styles.name}>
                          <Text size="body" weight="600" style={styles.fill}>
                            {t(name)}
                          </Text>
                          <Text size="mark" weight="600" tone={sensitivity === 'high' ? 'danger' : 'dim'}>
                            {t(sensitivity === 'high' ? '高敏感' : '低敏感')}
                          </Text>
                        </View>
                        <LevelChoice
                          isSmall
                          label={t(name)}
                          level={levels[id] || 'none'}
                          onChoose={(level) => change({ [id]: level })}
                        />
                      </View>
                    ))}
                  </ArchiveCard>
                ))}
              </FirstRows>
            )}
          </Loaded>
        )}
      </Loaded>
    </SettingsPage>
  );
}

type MemberPillProps = { member: ManagedMember; isChosen: boolean; onChoose: () => void };

function MemberPill({ member: { name, isSelf, relation }, isChosen, onChoose }: MemberPillProps) {
  const { palette, t } = useSettings();
  const [, accent] = accentFillOf(palette.primary);
  const badge = t(isSelf ? '本人' : (relation ?? ''));
  const white = isChosen && styles.white;
  const [disc, ink] = isChosen ? [WHITE, accent] : [palette.primaryLight, palette.primaryDeep];
  return (
    <Touch
      role="radio"
      aria-checked={isChosen}
      onPress={onChoose}
      style={[
        styles.pill,
        {
          backgroundColor: isChosen ? accent : palette.card,
          borderColor: isChosen ? accent : palette.border,
        },
      ]}
    >
      <View aria-hidden style={[styles.letter, { backgroundColor: disc }]}>
        <Text size="detail" weight="700" color={ink}>
          {[...name][0] ?? '?'}
        </Text>
      </View>
      <Text size="body" weight="600" style={white}>
        {name}
      </Text>
      {!!badge && badge !== name && (
        <Text size="mark" tone="sub" style={white}>
          {badge}
        </Text>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  pills: { gap: 10, paddingHorizontal: 18, paddingBottom: 12 },
  pill: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 7,
    paddingEnd: 14,
    borderRadius: 22,
    borderWidth: 1,
  },
  letter: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  white: { color: WHITE },
  description: { marginTop: -8, marginBottom: 10 },
  item: { gap: 8, marginTop: 14, paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth },
  name: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
});
