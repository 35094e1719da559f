import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { GRANTEE_TEMPLATES, type GranteeTemplate } from '../grants/granteeTemplates';

type GranteePickerProps = { onPick: (template: GranteeTemplate) => void; onBack: () => void };

export function GranteePicker({ onPick, onBack }: GranteePickerProps) {
  const { palette, t } = useSettings();
  return (
    <>
      <Text size="body" tone="sub">
        {t('向谁授权？所有可以提供健康服务守护的人与机构都可以——授权范围你逐项勾选，随时可撤销。')}
      </Text>
      {GRANTEE_TEMPLATES.map((template) => (
        <Touch
          key={template.type}
          onPress={() => onPick(template)}
          style={[styles.kind, { backgroundColor: palette.card, borderColor: palette.border }]}
        >
          <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
            <Icon name={template.icon} size={22} tone="primaryDeep" />
          </View>
          <View style={styles.words}>
            <Text size="heading" weight="700">
              {t(template.label)}
            </Text>
            <Text size="detail" tone="sub">
              {t(template.desc)}
            </Text>
          </View>
          <Icon name="chevron-forward" size={18} tone="dim" />
        </Touch>
      ))}
      <Button kind="quiet" label={t('返回')} onPress={onBack} />
    </>
  );
}

const styles = StyleSheet.create({
  kind: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
  },
  seal: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
});
