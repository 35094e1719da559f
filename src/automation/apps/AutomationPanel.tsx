import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Breath } from '@/core/screen/motion/Breath';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';

import { automationAuditOf, automationGrantsOf } from './appAutomation';
import { useOpenKinds } from '../useOpenKinds';

import { AppCapabilities } from './AppCapabilities';
import { AUTOMATION_APPS } from './automationApps';
import { AutomationTrace } from './AutomationTrace';
import { TryAutomation } from './TryAutomation';

/** What the assistant may do in other apps: granted one by one, tried, taken back, and kept on record. */
export function AutomationPanel() {
  const { t, palette } = useSettings();
  const token = useAuth().session?.access_token;
  const { data: grants = [], isLoading } = useResource(automationGrantsOf(token));
  const isOpen = useOpenKinds();
  const audit = useResource(automationAuditOf(token));

  return (
    <View style={styles.panel}>
      <View style={[styles.promise, { backgroundColor: palette.primaryLight }]}>
        <Icon name="shield-checkmark-outline" tone="primaryDeep" />
        <Text size="detail" style={styles.words}>
          {t(
            '逐项授权后，澄岚才能帮你自动购物、自动播放音乐、跟练视频等。未授权的能力一律不执行；下单与支付永远由你本人确认完成。',
          )}
        </Text>
      </View>
      <TryAutomation grants={grants} />
      {isLoading ? (
        <Breath />
      ) : (
        AUTOMATION_APPS.filter(({ key }) => isOpen(key)).map((app) => (
          <AppCapabilities key={app.key} app={app} grants={grants} />
        ))
      )}
      {!!audit.data?.length && (
        <View style={page.section}>
          <AutomationTrace audit={audit.data} />
        </View>
      )}
      <Text size="note" tone="sub" style={styles.note}>
        {t('应用操控授权以服务端记录为准：逐项授权、高危二次确认、全程留痕可查。')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  promise: { flexDirection: 'row', gap: 10, padding: 14, borderRadius: 16 },
  words: { flex: 1 },
  note: { textAlign: 'center', paddingHorizontal: 8 },
});
