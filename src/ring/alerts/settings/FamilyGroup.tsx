import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useProfile } from '@/core/profiles/profileApi';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Group, Row } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { VitalAlertContact } from '../alertStore';
import { useVitalAlert } from '../vitalAlerts';

import { NameFirst } from './NameFirst';
import { RecipientPicker } from './RecipientPicker';
import { RecipientPortrait } from './RecipientPortrait';

/** Who of the family hears of an alert. */
export function FamilyGroup() {
  const { t } = useSettings();
  const { contacts, familyNotify, setFamilyNotify } = useVitalAlert();
  const [asks, setAsks] = useState<'name' | 'recipient'>();
  const { data: profile } = useProfile();
  // Who has a name that is not loaded yet is not asked for it.
  const begin = () => setAsks(profile && !profile.nickname ? 'name' : 'recipient');
  const end = () => setAsks(undefined);
  return (
    <Group title={t('家人通知')}>
      <Row
        icon="people-outline"
        label={t('异常时自动通知家人')}
        desc={t('预警生成后以系统消息发给下方接收人，对方打开澄岚时看到')}
        right={
          <Switch
            label={t('异常时自动通知家人')}
            value={familyNotify}
            onChange={(on) => void setFamilyNotify(on)}
          />
        }
      />
      <View style={styles.recipients}>
        <Text size="detail" weight="600">
          {t('预警接收人')}
        </Text>
        {contacts.length === 0 && (
          <Text size="detail" tone="sub">
            {t('尚未添加接收人，预警只会提醒本人')}
          </Text>
        )}
        <View style={styles.chips}>
          {contacts.map((contact) => (
            <RecipientChip key={contact.userId} contact={contact} />
          ))}
        </View>
        <Button kind="quiet" icon="add" label={t('添加接收人')} onPress={begin} />
        <Text size="note" tone="sub">
          {t('家人不用先同意，其他人需先同意一次')}
        </Text>
        <Text size="note" tone="sub">
          {t('接收人需为已注册澄岚账号的好友；家人打开 App 后在私信中看到预警，可直接回复')}
        </Text>
      </View>
      <NameFirst open={asks === 'name'} onClose={end} onNamed={() => setAsks('recipient')} />
      <RecipientPicker open={asks === 'recipient'} onClose={end} />
    </Group>
  );
}

const NOT_TOLD = { asked: zh('等待对方同意'), declined: zh('对方未同意') };

function RecipientChip({
  contact: { userId, nickname, avatarUrl, state = 'told' },
}: {
  contact: VitalAlertContact;
}) {
  const { palette, t } = useSettings();
  const { removeContact } = useVitalAlert();
  return (
    <View style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
      <RecipientPortrait name={nickname} uri={avatarUrl} size={28} />
      <View style={styles.nickname}>
        <Text size="body" numberOfLines={1}>
          {nickname}
        </Text>
        {state !== 'told' && (
          <Text size="note" tone="sub">
            {t(NOT_TOLD[state])}
          </Text>
        )}
      </View>
      <Touch
        aria-label={tpl(t, '不再通知{name}', { name: nickname })}
        onPress={() => void removeContact(userId)}
        style={styles.remove}
      >
        <Icon name="close-circle" size={18} tone="dim" />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  recipients: { padding: 14, gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    maxWidth: '100%',
    borderRadius: 22,
    paddingStart: 8,
  },
  nickname: { flexShrink: 1, marginStart: 8 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
