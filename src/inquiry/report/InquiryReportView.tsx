import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { SideRow } from '@/core/screen/lists/SideRow';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { accentFillOf } from '@/core/theme/skins';
import { useWellnessAdvice } from '@/devices/advice/wellnessAdvice';
import { zh } from '@/i18n/zh';

import type { InquiryReportViewProps } from '../wizard/inquiryState';

import type { InquiryReport } from './inquiryReport';
import { InquiryWellnessPlan } from './InquiryWellnessPlan';
import { ReportActions } from './ReportActions';
import { ReportInShort } from './ReportInShort';
import { syndromeLine } from './syndromeLine';
import { AnalysisTab } from './tabs/AnalysisTab';
import { SensingTab } from './tabs/SensingTab';
import { StateTab } from './tabs/StateTab';
import { SyndromeTab } from './tabs/SyndromeTab';
import { TalentTab } from './tabs/TalentTab';
import { TemperamentTab } from './tabs/TemperamentTab';

const REPORT_TABS = zh([
  { key: 'jqs', label: '精气神' },
  { key: 'talent', label: '天地人三才' },
  { key: 'syndrome', label: '辨证结论' },
  { key: 'sensing', label: '四诊辨识' },
  { key: 'qizhi', label: '五行气质' },
  { key: 'analysis', label: '关联分析' },
  { key: 'wellness', label: '养生方案' },
] as const);
type ReportTab = (typeof REPORT_TABS)[number]['key'];

/** Under which name its tasks stand in the calendar. */
const sourceTitleOf = ({ syndromeMain, syndromeMinor }: InquiryReport) =>
  `AI探询报告：${syndromeMain}${syndromeMinor ? `·兼${syndromeMinor}` : ''}`;

/** The report of one inquiry: in short, in seven parts, and what can be done with it. */
export function InquiryReportView(props: InquiryReportViewProps) {
  const { report, constitution, reportId } = props;
  const { resolvedLanguage: lang, t } = useSettings();
  const router = useSafeRouter();
  const { bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState<ReportTab>('jqs');
  // Asked for at once: the analysis and the whole text live on it too, whichever part is open.
  const { data: advice, isPending } = useWellnessAdvice({ type: 'inquiry', key: reportId, lang });

  return (
    <>
      <PageHeader title={t('生命状态分析报告')} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[page.column, { paddingBottom: 28 + bottom }]}
      >
        <ReportInShort report={report} constitution={constitution} />
        <ReportTabs tab={tab} onTab={setTab} />
        {tab === 'jqs' && <StateTab report={report} />}
        {tab === 'talent' && <TalentTab report={report} />}
        {tab === 'syndrome' && <SyndromeTab report={report} />}
        {tab === 'sensing' && <SensingTab report={report} />}
        {tab === 'qizhi' && <TemperamentTab report={report} constitution={constitution} />}
        {tab === 'analysis' && <AnalysisTab advice={advice} isPending={isPending} />}
        <View style={[styles.plan, tab !== 'wellness' && styles.away]}>
          <Text size="body" tone="sub">{`${t('基于辨证结论：')}${syndromeLine(report, t)}`}</Text>
          <InquiryWellnessPlan advice={advice} isPending={isPending} sourceTitle={sourceTitleOf(report)} />
        </View>
        <ReportActions {...props} advice={advice} />
        <TextLink label={t('返回对话')} onPress={() => router.back()} />
      </ScrollView>
    </>
  );
}

function ReportTabs({ tab, onTab }: { tab: ReportTab; onTab: (tab: ReportTab) => void }) {
  const { palette, t } = useSettings();
  const [, accent] = accentFillOf(palette.primary);
  return (
    <SideRow role="tablist" padding={18} contentContainerStyle={styles.tabs}>
      {REPORT_TABS.map(({ key, label }) => (
        <Touch
          key={key}
          role="tab"
          aria-selected={key === tab}
          onPress={() => onTab(key)}
          style={[styles.tab, { backgroundColor: key === tab ? accent : palette.primaryLight }]}
        >
          <Text size="body" weight="600" tone={key === tab ? 'text' : 'sub'}>
            {t(label)}
          </Text>
        </Touch>
      ))}
    </SideRow>
  );
}

const styles = StyleSheet.create({
  tabs: { gap: 8 },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 22 },
  plan: { gap: 12 },
  away: { display: 'none' },
});
