import * as Clipboard from 'expo-clipboard';
import type { ReactNode } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';

import { APP_FILING, FILING_LOOKUP_URL, FILING_NUMBER } from './filing';

/** How the state's register names the app, and where anyone can look it up. */
export function FilingGroup() {
  const { t, palette } = useSettings();
  const { company, android } = APP_FILING;
  const { packageName, certificateMd5 } = android;

  const lookUp = () =>
    Linking.openURL(FILING_LOOKUP_URL).catch(async () => {
      const where = { no: FILING_NUMBER, url: FILING_LOOKUP_URL };
      if (await copy(FILING_NUMBER)) {
        showAlert(t('已复制备案编号'), tpl(t, '{no}\n请在浏览器打开 {url} 查询核对', where));
      }
    });
  const copyFiling = async () => {
    const text = [company, packageName, certificateMd5].filter(Boolean).join('\n');
    if (await copy(text)) showAlert(t('已复制备案信息'), text);
  };

  return (
    <Group title={t('资质与备案')}>
      <FilingRow label={t('APP备案编号')} icon="chevron-forward" onPress={lookUp}>
        <Fact>{FILING_NUMBER}</Fact>
        <Text size="note" tone="primaryDeep">
          {t('查询核对：') + FILING_LOOKUP_URL}
        </Text>
      </FilingRow>
      <View style={[styles.line, { backgroundColor: palette.border }]} />
      <FilingRow label={t('发布平台信息')} icon="copy-outline" onPress={copyFiling}>
        <Fact>{packageName}</Fact>
        {certificateMd5 && <Fact>{`${t('证书MD5')} ${certificateMd5}`}</Fact>}
        <Fact>{company}</Fact>
      </FilingRow>
    </Group>
  );
}

/** Resolves to whether the clipboard took it. */
const copy = (text: string) => Clipboard.setStringAsync(text).catch(() => false);

type FilingRowProps = { label: string; icon: IconName; onPress: () => void; children: ReactNode };

function FilingRow({ label, icon, onPress, children }: FilingRowProps) {
  return (
    <Touch onPress={onPress} style={styles.row}>
      <View style={styles.words}>
        <Text weight="600">{label}</Text>
        {children}
      </View>
      <Icon name={icon} size={16} tone="dim" />
    </Touch>
  );
}

const Fact = ({ children }: { children: string }) => (
  <Text selectable size="note" tone="sub">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 13 },
  words: { flex: 1, gap: 2 },
  line: { height: StyleSheet.hairlineWidth },
});
