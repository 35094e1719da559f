import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { NO_PROFILE_ID, type ConsultProfile } from '@/core/profiles/consultProfiles';
import type { ConsultChoice } from '@/core/profiles/useConsultChoice';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type HomeConsultPickerProps = { open: boolean; consult: ConsultChoice; onClose: () => void };

const ICONS: Record<ConsultProfile['icon'], IconName> = {
  person: 'person',
  woman: 'woman',
  man: 'man',
  people: 'people',
};

export function HomeConsultPicker({ open, consult, onClose }: HomeConsultPickerProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const choose = (id: string) => {
    consult.choose(id);
    onClose();
  };
  const addPerson = () => {
    onClose();
    router.push('/life-archive-family-add');
  };

  return (
    <Sheet open={open} title={t('选择咨询人')} onClose={onClose}>
      {consult.profiles.map((profile) => (
        <ProfileRow
          key={profile.id}
          profile={profile}
          isChosen={profile.id === consult.chosen?.id}
          onChoose={() => choose(profile.id)}
        />
      ))}
      <View style={styles.row}>
        <Avatar icon="add" isDashed />
        <Text weight="600" style={styles.name}>
          {t('新增咨询人')}
        </Text>
        <ActionPill label={`+${t('新增')}`} onPress={addPerson} />
      </View>
      <Button
        kind="quiet"
        icon={consult.chosen ? undefined : 'checkmark'}
        label={t('回答不结合个人信息')}
        onPress={() => choose(NO_PROFILE_ID)}
      />
    </Sheet>
  );
}

type ProfileRowProps = { profile: ConsultProfile; isChosen: boolean; onChoose: () => void };

function ProfileRow({ profile, isChosen, onChoose }: ProfileRowProps) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.row}>
      <Avatar icon={ICONS[profile.icon]} isChosen={isChosen} />
      <View style={styles.name}>
        <Text weight="600" numberOfLines={1} style={styles.shrink}>
          {profile.isSelf ? t(profile.name) : profile.name}
        </Text>
        <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
          <Text size="mark" tone="primaryDeep">
            {t(profile.tag)}
          </Text>
        </View>
      </View>
      <ActionPill label={isChosen ? t('已选择') : t('选择')} isChosen={isChosen} onPress={onChoose} />
    </View>
  );
}

function Avatar({ icon, isChosen, isDashed }: { icon: IconName; isChosen?: boolean; isDashed?: boolean }) {
  const { palette } = useSettings();
  return (
    <View
      style={[
        styles.avatar,
        isDashed && styles.dashed,
        { borderColor: isChosen ? palette.primary : palette.border },
      ]}
    >
      <Icon name={icon} size={20} tone={isChosen ? 'primary' : 'dim'} />
    </View>
  );
}

function ActionPill({
  label,
  isChosen,
  onPress,
}: {
  label: string;
  isChosen?: boolean;
  onPress: () => void;
}) {
  const { palette } = useSettings();
  return (
    <Touch onPress={onPress} style={styles.surface}>
      <View style={[styles.pill, { backgroundColor: isChosen ? 'transparent' : palette.primaryLight }]}>
        <Text size="detail" weight="600" tone={isChosen ? 'sub' : 'primaryDeep'}>
          {label}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  tag: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 9 },
  avatar: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dashed: { borderStyle: 'dashed' },
  surface: { minHeight: 44, justifyContent: 'center' },
  pill: { minWidth: 64, alignItems: 'center', paddingVertical: 6, paddingHorizontal: 14, borderRadius: 16 },
});
