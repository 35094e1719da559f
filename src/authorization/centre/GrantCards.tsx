import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { durationLabel, GRANTEE_LABEL, GRANTEE_TEMPLATES } from '../grants/granteeTemplates';
import { scopeLabels, whyNobodyReads, type AuthorizationGrant } from '../grants/grants';
import { grantExpiryText } from '../grants/grantTime';
import { Chips } from '../parts/Chips';

type GrantProps = { grant: AuthorizationGrant };

export function ActiveGrant({ grant, onRevoke }: GrantProps & { onRevoke: () => void }) {
  const { palette, t } = useSettings();
  const { grantee_type: type, grantee_name: name, grantee_org, relation, scopes = [], duration } = grant;
  const template = GRANTEE_TEMPLATES.find((known) => known.type === type);
  const who = [t(entryIn(GRANTEE_LABEL, type) ?? type), grantee_org, t(relation ?? '')]
    .filter(Boolean)
    .join(' · ');
  return (
    <Pane>
      <View style={styles.head}>
        <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
          <Icon name={template?.icon ?? 'person-outline'} size={22} tone="primaryDeep" />
        </View>
        <View style={styles.words}>
          <Text size="heading" weight="700">
            {name}
          </Text>
          <Text size="detail" tone="sub">
            {who}
          </Text>
        </View>
        <Text size="note" weight="600" tone="primaryDeep">
          {grantExpiryText(t, grant)}
        </Text>
      </View>
      <Chips labels={scopeLabels(type, scopes).map(t)} />
      {grant.has_reader === false && (
        <Text size="detail" tone="warning">
          {t(whyNobodyReads(grant))}
        </Text>
      )}
      <View style={styles.foot}>
        <Text size="detail" tone="sub" style={styles.words}>
          {tpl(t, '时效：{d}', { d: t(durationLabel(duration)) })}
        </Text>
        <Button kind="danger" label={t('撤销授权')} onPress={onRevoke} />
      </View>
    </Pane>
  );
}

export function EndedGrant({ grant }: GrantProps) {
  const { t } = useSettings();
  const { grantee_type: type, grantee_name: name } = grant;
  return (
    <View style={styles.ended}>
      <Pane>
        <View>
          <Text weight="600">{name}</Text>
          <Text size="detail" tone="sub">
            {`${t(entryIn(GRANTEE_LABEL, type) ?? type)} · ${grantExpiryText(t, grant)}`}
          </Text>
        </View>
      </Pane>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  seal: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ended: { opacity: 0.88 },
});
