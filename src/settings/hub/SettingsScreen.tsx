import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { EFFECTIVE_VERSION_NAME } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { FirstRows, Further } from '@/core/screen/frame/Further';
import { Group, Row } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { useUpdateCheck } from '../parts/useUpdateCheck';
import { AccountCard } from './AccountCard';
import { GrantsDialog } from './GrantsDialog';
import { SETTINGS_MENU } from './settingsMenu';
import { useMenuValues } from './useMenuValues';
import { useSignOut } from './useSignOut';

export function SettingsScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const values = useMenuValues();
  const update = useUpdateCheck();
  const signOut = useSignOut();
  const [isExplaining, setIsExplaining] = useState(false);

  const actions = {
    grants: () => setIsExplaining(true),
    update: async () => {
      const message = await update.check();
      if (message) showAlert(t('提示'), t(message));
    },
  };

  return (
    <Screen>
      <PageHeader title={t('设置')} />
      <ScrollView contentContainerStyle={styles.page}>
        <AccountCard onPress={router.to('/profile-edit')} />
        <FirstRows count={2}>
          {SETTINGS_MENU.map(({ title, rows }) => (
            <Group key={title} title={t(title)}>
              {rows.map(({ icon, label, desc, value, opens }) => (
                <Row
                  key={label}
                  icon={icon}
                  label={t(label)}
                  desc={desc && t(opens === 'update' && update.isChecking ? '正在检查…' : desc)}
                  value={value && values[value]}
                  last={label === rows.at(-1)?.label}
                  onPress={
                    opens === 'update' || opens === 'grants' ? actions[opens] : () => router.push(opens)
                  }
                />
              ))}
            </Group>
          ))}
        </FirstRows>
        <Further>
          <View style={styles.end}>
            <Button kind="danger" label={t('退出登录')} onPress={signOut} />
            <Text size="note" tone="sub" style={styles.centred}>
              {`ChengLan APP v${EFFECTIVE_VERSION_NAME} · ${t('澄岚，见心见世界')}`}
            </Text>
          </View>
        </Further>
      </ScrollView>
      <GrantsDialog open={isExplaining} onClose={() => setIsExplaining(false)} />
      {update.dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 6, paddingBottom: 28 },
  end: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingTop: 28,
    paddingHorizontal: 16,
    gap: 18,
  },
  centred: { textAlign: 'center' },
});
