import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { copyShareText, shareText } from '@/core/sharing/shareText';
import { trackSignal } from '@/core/telemetry/signals';
import type { WellnessAdviceData } from '@/devices/advice/adviceRecords';

import { GlassCard } from '../look/GlassCard';
import type { InquiryReportViewProps } from '../wizard/inquiryState';

import { fullReportText, reportShareText } from './reportText';

/** What can be done with a report. */
export function ReportActions({
  advice,
  ...shown
}: InquiryReportViewProps & { advice?: WellnessAdviceData }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const token = useAuth().session?.access_token;
  const { reportId, onRestart } = shown;

  const copy = async () => {
    if (!(await copyShareText(fullReportText(shown, advice, t)))) return;
    trackSignal('report_share', { reportId, action: 'copy' }, token);
    showAlert(t('复制成功'), t('报告全文已复制到剪贴板，可粘贴到任意位置'));
  };
  const share = async () => {
    if ((await shareText(reportShareText(shown, t))) !== 'shared') return;
    trackSignal('report_share', { reportId, action: 'share' }, token);
    showAlert(t('分享成功'), t('你的报告分享已传递，天地人三才与同频者共鸣'));
  };
  const actions = [
    { icon: 'copy-outline', label: t('复制全文'), run: copy },
    { icon: 'share-social-outline', label: t('分享'), run: share },
    { icon: 'refresh-outline', label: t('再次辨证'), run: onRestart },
    { icon: 'folder-open-outline', label: t('生命档案'), run: () => router.push('/life-archive') },
  ] as const;
  return (
    <GlassCard>
      <View style={styles.actions}>
        {actions.map(({ icon, label, run }) => (
          <Touch key={icon} onPress={() => void run()} style={styles.action}>
            <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
              <Icon name={icon} size={20} tone="primaryDeep" />
            </View>
            <Text size="note" style={styles.centred}>
              {label}
            </Text>
          </Touch>
        ))}
      </View>
      <Text size="mark" tone="sub" style={styles.centred}>
        {`${t('报告已保存至辨证记录')} ｜ ${t('* 本报告基于AI辅助辨证，仅供参考，不构成医疗诊断，如有不适请及时就医')}`}
      </Text>
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 2 },
  tile: { width: 46, height: 46, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
