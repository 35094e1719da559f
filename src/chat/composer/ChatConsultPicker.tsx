import { StyleSheet, View } from 'react-native';

import { OneOf } from '@/core/form/OneOf';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { NO_PROFILE_ID } from '@/core/profiles/consultProfiles';
import type { ConsultChoice } from '@/core/profiles/useConsultChoice';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type ChatConsultPickerProps = { open: boolean; consult: ConsultChoice; onClose: () => void };

export function ChatConsultPicker({ open, consult, onClose }: ChatConsultPickerProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { profiles, chosen, choose } = consult;
  const pick = (id: string) => {
    choose(id);
    onClose();
  };
  return (
    <Sheet open={open} title={t('选择咨询对象')} onClose={onClose}>
      <OneOf label={t('选择咨询对象')}>
        {profiles.map(({ id, name, tag, icon, isSelf }) => (
          <Choice
            key={id}
            icon={icon}
            name={isSelf ? t(name) : name}
            tag={t(tag)}
            isChosen={id === chosen?.id}
            onPress={() => pick(id)}
          />
        ))}
        <Choice
          icon="person-outline"
          name={t('不结合个人信息')}
          isChosen={!chosen}
          onPress={() => pick(NO_PROFILE_ID)}
        />
      </OneOf>
      <Touch
        onPress={() => {
          onClose();
          router.push('/life-archive-family-add');
        }}
        style={[styles.choice, styles.add, { borderColor: palette.primary }]}
      >
        <Icon name="add" size={20} tone="primary" />
        <View style={styles.words}>
          <Text weight="600" tone="primaryDeep">
            {t('添加档案')}
          </Text>
          <Text size="note" tone="sub">
            {t('为家人新建健康档案')}
          </Text>
        </View>
        <Icon name="chevron-forward" size={15} tone="dim" />
      </Touch>
      <Button kind="quiet" label={t('取消')} onPress={onClose} />
    </Sheet>
  );
}

type ChoiceProps = { icon: IconName; name: string; tag?: string; isChosen: boolean; onPress: () => void };

function Choice({ icon, name, tag, isChosen, onPress }: ChoiceProps) {
  const { palette } = useSettings();
  return (
    <Touch
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.choice,
        isChosen
          ? { backgroundColor: palette.primaryLight, borderColor: palette.primary }
          : { borderColor: palette.border },
      ]}
    >
      <Icon name={icon} size={20} tone={isChosen ? 'primary' : 'dim'} />
      <View style={[styles.words, styles.line]}>
        <Text weight="600" tone={isChosen ? 'primaryDeep' : 'text'} numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {tag && (
          <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
            <Text size="mark" tone="primaryDeep">
              {tag}
            </Text>
          </View>
        )}
      </View>
      {isChosen && <Icon name="checkmark-circle" size={20} tone="primary" />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  choice: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 18,
    borderWidth: 1,
  },
  add: { borderStyle: 'dashed' },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  tag: { paddingVertical: 1, paddingHorizontal: 8, borderRadius: 9 },
});
