import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useAskBeforeLeaving, useForm } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';

import { UNUSED } from '@/core/notices/noticeCategories';

import { ARCHIVE_NOTIFY_GROUPS } from './archiveNotifications';
import { ARCHIVE_NOTIFICATIONS, saveNotifications } from './settingsApi';
import { SettingsPage } from './SettingsPage';
import { useSaveSettings } from './useSaveSettings';

/** Of what the archive tells its user, and whether it learns from conversations. */
export function LifeArchiveNotifications() {
  const { palette, t } = useSettings();
  const stored = useResource(ARCHIVE_NOTIFICATIONS);
  const form = useForm(stored.data ?? {});
  const { values, change, edits, forgetChanges } = form;
  useAskBeforeLeaving(form);
  const save = useSaveSettings(async () => {
    await saveNotifications(edits);
    forgetChanges();
  }, t('通知设置已更新'));
  return (
    <SettingsPage
      title={t('通知及保存设置')}
      saveLabel={t('保存通知设置')}
      isSaving={save.isBusy}
      onSave={stored.data && (() => void save.run())}
    >
      <Loaded resource={stored}>
        {() =>
          ARCHIVE_NOTIFY_GROUPS.map(({ title, icon, switches }) => (
            <ArchiveCard key={title}>
              <ArchiveSectionTitle icon={icon} title={t(title)} />
              {switches.map(({ id, name, description, isUnused }, index) => (
                <View
                  key={id}
                  style={[styles.row, index > 0 && [styles.ruled, { borderColor: palette.border }]]}
                >
                  <View style={styles.words}>
                    <Text weight="600">{t(name)}</Text>
                    <Text size="note" tone="sub">
                      {isUnused ? `${t(description)}\n${t(UNUSED)}` : t(description)}
                    </Text>
                  </View>
                  <Switch
                    label={t(name)}
                    value={values[id] !== false}
                    onChange={(isOn) => change({ [id]: isOn })}
                  />
                </View>
              ))}
            </ArchiveCard>
          ))
        }
      </Loaded>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  words: { flex: 1, gap: 3 },
});
