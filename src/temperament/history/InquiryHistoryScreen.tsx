import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { PagedList } from '@/core/screen/lists/PagedList';
import { YearRow } from '@/core/screen/lists/YearRow';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { useThisYear } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { useResponsive } from '@/core/theme/responsive';

import { INQUIRY_HISTORY, type InquiryHistoryRecord } from './inquiryHistory';
import { InquiryRow } from './InquiryRow';

/** What the inquiries have found, the latest first. */
export function InquiryHistoryScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { gutter } = useResponsive();
  const history = useResource(INQUIRY_HISTORY);
  const now = useThisYear();
  const [year, setYear] = useState(now);
  const records = history.data?.filter((record) => year === now || yearOf(record) <= year);
  const oldest = history.data?.at(-1);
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
      <PagedList
        list={{ ...history, data: records }}
        empty={none}
        keyExtractor={({ reportId }) => reportId}
        contentContainerStyle={{ paddingHorizontal: gutter + 18, paddingBottom: 40 }}
        ListHeaderComponent={
          <View style={styles.head}>
            <Button icon="chatbubbles" label={t('开始新问诊')} onPress={router.to('/ai-inquiry')} />
            {oldest && <YearRow first={yearOf(oldest)} last={now} year={year} onChoose={setYear} />}
          </View>
        }
        // Another year begins at its top.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item, index }) => (
          <InquiryRow
            record={item}
            isFirst={index === 0}
            isLast={item === oldest}
            onPress={router.to('/ai-inquiry', { reportId: item.reportId })}
          />
        )}
        end={t('* 问诊报告由 AI 生成，仅供参考，不构成医疗诊断。如有不适请及时就医。*')}
      />
    </Screen>
  );
}

const yearOf = ({ date }: InquiryHistoryRecord) => Number(date.slice(0, 4));

const styles = StyleSheet.create({ head: { gap: 12, paddingTop: 6, paddingBottom: 14 } });
