import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { API } from '@/core/config/deployment';
import { EFFECTIVE_VERSION_NAME } from '@/core/config/variant';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { IconName } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { PictureView } from '@/core/screen/PictureView';
import { Screen } from '@/core/screen/Screen';
import { Further } from '@/core/screen/frame/Further';
import { Group, Row } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { useUpdateCheck } from '../parts/useUpdateCheck';
import { FILING_NUMBER } from './filing';
import { FilingGroup } from './FilingGroup';
import { IdeaGroup, IntroductionGroup } from './StoryGroups';

const DOCUMENTS: readonly { icon: IconName; label: string; type: string }[] = zh([
  { icon: 'document-text-outline', label: '用户协议', type: 'user' },
  { icon: 'shield-checkmark-outline', label: '隐私政策', type: 'privacy' },
  { icon: 'people-outline', label: '社区规范', type: 'community' },
]);

/** What the product stands for, who runs it, and which version this is. */
export function SettingsAboutScreen() {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const update = useUpdateCheck();
  const [outcome, setOutcome] = useState<string>();

  const check = async () => {
    setOutcome(undefined);
    setOutcome(await update.check());
  };

  return (
    <Screen>
      <PageHeader title={t('关于澄岚')} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.brand}>
          <PictureView source={`${API}/assets/app-logo.png`} style={styles.logo} />
          <Text role="heading" size="display" weight="300" style={styles.name}>
            {t('澄 岚')}
          </Text>
          <Text size="body" tone="sub" style={styles.centred}>
            {t('澄岚，见心见世界')}
          </Text>
          <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" weight="600" tone="primaryDeep">
              {`v${EFFECTIVE_VERSION_NAME}`}
            </Text>
          </View>
        </View>
        <IntroductionGroup />
        <IdeaGroup />
        <Further>
          <Group title={t('协议与合规')}>
            {DOCUMENTS.map(({ icon, label, type }) => (
              <Row
                key={type}
                icon={icon}
                label={t(label)}
                last={type === DOCUMENTS.at(-1)?.type}
                onPress={router.to('/settings-agreement', { type })}
              />
            ))}
          </Group>
          <FilingGroup />
          <Group title={t('版本')}>
            <Row
              last
              icon="cloud-download-outline"
              label={t('检查更新')}
              value={outcome ? t(outcome) : tpl(t, '当前 v{v}', { v: EFFECTIVE_VERSION_NAME })}
              right={
                update.isChecking ? <ActivityIndicator size="small" color={palette.primary} /> : undefined
              }
              onPress={check}
            />
          </Group>
          <View style={styles.foot}>
            {[t('澄岚团队 出品'), t('本应用内容仅供参考，不构成医疗建议'), FILING_NUMBER].map((line) => (
              <Text key={line} size="note" tone="sub" style={styles.centred}>
                {line}
              </Text>
            ))}
          </View>
        </Further>
      </ScrollView>
      {update.dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 28 },
  brand: { alignItems: 'center', gap: 4, paddingTop: 14, paddingHorizontal: 20 },
  logo: { width: 84, height: 84, marginBottom: 6 },
  name: { letterSpacing: 4 },
  badge: { marginTop: 8, paddingHorizontal: 12, paddingVertical: 3, borderRadius: 12 },
  foot: { gap: 2, paddingTop: 26, paddingHorizontal: 20 },
  centred: { textAlign: 'center' },
});
