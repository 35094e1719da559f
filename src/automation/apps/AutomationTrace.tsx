import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { momentInFull } from '@/i18n/dayInFigures';

import type { AutomationAuditEntry } from './appAutomation';

const MOST = 12;
const REFUSALS = ['deny', 'revoke'];

/** What was granted, done and refused last. */
export function AutomationTrace({ audit }: { audit: readonly AutomationAuditEntry[] }) {
  const { t } = useSettings();
  return (
    <>
      <Text role="heading" size="heading" weight="700">
        {t('最近留痕')}
      </Text>
      {audit.slice(0, MOST).map(({ id, created_at, app_key = '', capability_key = '', action = '' }) => {
        const isRefusal = REFUSALS.includes(action);
        return (
          <View key={id} style={styles.row}>
            <Icon
              name={isRefusal ? 'close-circle-outline' : 'checkmark-circle-outline'}
              size={16}
              tone={isRefusal ? 'danger' : 'primary'}
            />
            <Text size="note" tone="sub" style={styles.words}>
              {[momentInFull(created_at ?? ''), app_key, capability_key, action].join(' · ')}
            </Text>
          </View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
