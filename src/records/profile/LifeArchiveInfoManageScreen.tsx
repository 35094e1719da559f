import { useState, type ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Segments } from '@/core/form/Segments';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useProfile } from '@/core/profiles/profileApi';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { Touch } from '@/core/screen/Touch';
import {
  memberTexts,
  removeMember,
  removingWords,
  WHOLE_FAMILY,
  type FamilyMember,
} from '@/family/familyApi';
import { zh } from '@/i18n/zh';

import { AvatarBadge } from './AvatarBadge';

const TABS = zh({ manage: '我管理的档案', admins: '我的档案管理员' });
type Tab = keyof typeof TABS;

/** The archives that the user looks after, and who looks after theirs. */
export function LifeArchiveInfoManageScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [tab, setTab] = useState<Tab>('manage');
  return (
    <Screen>
      <PageHeader
        title={t('信息编辑与管理')}
        right={
          <IconButton
            icon="shield-checkmark-outline"
            label={t('隐私权限管理')}
            onPress={router.to('/life-archive-permission')}
          />
        }
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
        <Segments
          label={t('信息编辑与管理')}
          options={Object.keys(TABS) as Tab[]}
          nameOf={(one) => t(TABS[one])}
          isChosen={(one) => one === tab}
          onChoose={setTab}
        />
        {tab === 'manage' ? <ManagedArchives /> : <Administrators />}
      </ScrollView>
    </Screen>
  );
}

function ManagedArchives() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const family = useResource(WHOLE_FAMILY);
  return (
    <>
      <Pane>
        <Loaded resource={family}>
          {({ members }) => (
            <>
              <OwnRow>
                <Action label={t('编辑')} onPress={router.to('/life-archive-profile')} />
              </OwnRow>
              {members
                .filter(({ isSelf }) => !isSelf)
                .map((member) => (
                  <MemberRow key={member.id} member={member} />
                ))}
            </>
          )}
        </Loaded>
      </Pane>
      <Button icon="add" label={t('添加家庭成员档案')} onPress={router.to('/life-archive-family-add')} />
    </>
  );
}

function Administrators() {
  const { palette, t } = useSettings();
  return (
    <>
      <Pane>
        <OwnRow>
          <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" weight="600" tone="primaryDeep">
              {t('创建者')}
            </Text>
          </View>
        </OwnRow>
      </Pane>
      <View style={styles.note}>
        <Icon name="information-circle-outline" size={17} tone="sub" />
        <Text size="detail" tone="sub" style={styles.fill}>
          {t('您的生命档案信息由您自己编辑')}
        </Text>
      </View>
    </>
  );
}

/** The user, with what can be done beside the name. */
function OwnRow({ children }: { children: ReactNode }) {
  const { t } = useSettings();
  const profile = useProfile();
  return (
    <Loaded resource={profile}>
      {({ real_name, nickname, avatar }) => {
        const name = real_name || nickname || t('未设置');
        return (
          <View style={styles.row}>
            <AvatarBadge self name={name} avatar={avatar} badge="本人" />
            <Name name={name} />
            {children}
          </View>
        );
      }}
    </Loaded>
  );
}

function MemberRow({ member }: { member: FamilyMember }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const removal = useWrite(removeMember, {
    otherwise: zh('删除失败'),
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  const { id, name, relation } = member;

  const edit = () => router.push('/life-archive-family-edit', { id: String(id), ...memberTexts(member) });
  const handleRemove = () => {
    showAlert(t('移除家庭成员'), removingWords(t, member), [
      { text: t('取消'), style: 'cancel' },
      { text: t('移除'), style: 'destructive', onPress: () => void removal.run(member) },
    ]);
  };

  return (
    <View style={[styles.row, styles.ruled, { borderColor: palette.border }]}>
      <AvatarBadge name={name} badge={relation || '成员'} />
      <Name name={name} />
      <View style={styles.actions}>
        <Action label={t('编辑')} of={name} onPress={edit} />
        {removal.isBusy ? (
          <ActivityIndicator size="small" color={palette.danger} style={styles.action} />
        ) : (
          <Action isDanger label={t('移除')} of={name} onPress={handleRemove} />
        )}
      </View>
    </View>
  );
}

const Name = ({ name }: { name: string }) => (
  <Text weight="600" numberOfLines={2} style={useRoomForWords()}>
    {name}
  </Text>
);

type ActionProps = { label: string; of?: string; isDanger?: boolean; onPress: () => void };

const Action = ({ label, of = '', isDanger = false, onPress }: ActionProps) => (
  <Touch aria-label={`${label} ${of}`.trim()} onPress={onPress} style={styles.action}>
    <Text size="body" weight="600" tone={isDanger ? 'danger' : 'primaryDeep'}>
      {label}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  row: { ...WORDS_ROW, minHeight: 62, columnGap: 10 },
  ruled: { paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth },
  fill: { flex: 1 },
  actions: { flexDirection: 'row', columnGap: 10 },
  action: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  tag: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 14 },
  note: { flexDirection: 'row', gap: 8, paddingHorizontal: 6 },
});
