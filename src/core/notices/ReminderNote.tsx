import { StyleSheet } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { limitOfReminders } from './whenItRings';

/** Beside reminders that only the service can send: what must not be missed is set where the device itself rings. */
export function ReminderNote() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const limit = limitOfReminders();
  if (limit) {
    return (
      <Text size="note" tone="sub" style={styles.note}>
        {limit}
      </Text>
    );
  }
  return (
    <Touch onPress={router.to('/skill-center')} style={styles.note}>
      <Text size="note" tone="sub">
        {t('节日和计划的提醒在你打开澄岚时才到。吃药这样误不得的事，请到「技能管理」里说一句，由本机来响 ›')}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: 16, paddingVertical: 12 } });
