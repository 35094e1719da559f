import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';

import { INQUIRY_HISTORY } from './inquiryHistory';
import { InquiryRow } from './InquiryRow';

/** What the inquiries have found, the latest first. */
export function InquiryHistoryScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const history = useResource(INQUIRY_HISTORY);
  const none = (
    <Notice
      icon="document-text-outline"
      title={t('暂无问诊记录')}
      text={t('完成一次 AI 探询辨证后，报告将自动留存于此，随时回看生命状态走势')}
    />
  );
  return (
    <Screen>
      <PageHeader title={t('问诊历史记录')} />
      <View style={page.column}>
        <Button icon="chatbubbles" label={t('开始新问诊')} onPress={router.to('/ai-inquiry')} />
        <Loaded resource={history} empty={none}>
          {(records) => (
            <View>
              {records.map((record, index) => (
                <InquiryRow
                  key={record.reportId}
                  record={record}
                  isFirst={index === 0}
                  isLast={index === records.length - 1}
                  onPress={router.to('/ai-inquiry', { reportId: record.reportId })}
                />
              ))}
              <Text size="note" tone="sub" style={styles.notice}>
                {t('* 问诊报告由 AI 生成，仅供参考，不构成医疗诊断。如有不适请及时就医。*')}
              </Text>
            </View>
          )}
        </Loaded>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ notice: { textAlign: 'center', marginTop: 6 } });
