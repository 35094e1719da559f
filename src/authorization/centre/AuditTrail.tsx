import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { momentInFull } from '@/i18n/dayInFigures';

import { GRANT_AUDIT, type AuthorizationAuditEntry } from '../grants/grants';

const SHOWN = 10;

/** What was granted and revoked last. */
export function AuditTrail() {
  const { t } = useSettings();
  const { data: entries = [] } = useResource(GRANT_AUDIT);
  if (!entries.length) return null;
  return (
    <View style={page.section}>
      <Text role="heading" size="heading" weight="700">
        {t('最近留痕')}
      </Text>
      {entries.slice(0, SHOWN).map((entry) => (
        <Entry key={entry.id} entry={entry} />
      ))}
    </View>
  );
}

function Entry({ entry: { action, created_at: time, detail } }: { entry: AuthorizationAuditEntry }) {
  const { t } = useSettings();
  const isRevocation = action === 'revoke';
  const words = [time && momentInFull(time), isRevocation ? t('撤销') : t('授权'), detail?.grantee_name];
  return (
    <View style={styles.entry}>
      <Icon
        name={isRevocation ? 'close-circle-outline' : 'checkmark-circle-outline'}
        size={18}
        tone={isRevocation ? 'warning' : 'primary'}
      />
      <Text size="detail" tone="sub" style={styles.words}>
        {words.filter(Boolean).join(' · ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
