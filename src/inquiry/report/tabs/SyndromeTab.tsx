import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';

import { GlassCard } from '../../look/GlassCard';
import { DATA_SOURCE_COLORS } from '../../look/inquiryPalette';
import { SourceHead } from '../../look/SourceHead';
import { SourceTag } from '../../look/SourceTag';
import type { InquiryReport } from '../inquiryReport';
import { syndromeLine } from '../syndromeLine';

import { ReportLines } from './ReportLines';

const [YIN, YANG] = [PAINT.steel, PAINT.gold];

/** What was concluded, on which grounds, and what follows from it. */
export function SyndromeTab({ report }: { report: InquiryReport }) {
  const { t } = useSettings();
  const { syndromeDetails, suggestions, avoid } = report;
  return (
    <>
      <GlassCard>
        <SourceHead title="主证" />
        <Text size="heading" weight="700">
          {syndromeLine(report, t)}
        </Text>
      </GlassCard>
      {syndromeDetails?.map(({ title, evidence, dataBasis }, index) => (
        <GlassCard key={title}>
          <SourceHead title={`${index + 1}. ${t(title)}`} />
          <ReportLines texts={evidence ?? []} />
          {dataBasis?.map((text) => (
            <View key={text} style={styles.basis}>
              <SourceTag label="数据依据" color={DATA_SOURCE_COLORS.device} />
              <Text size="detail" tone="sub" style={styles.fill}>
                {text}
              </Text>
            </View>
          ))}
        </GlassCard>
      ))}
      <YinYangCard {...report.yinYang} />
      <GlassCard>
        <Text role="heading" weight="700" tone="safe">
          {t('建议')}
        </Text>
        <ReportLines texts={suggestions ?? []} />
        <Text role="heading" weight="700" tone="danger">
          {t('避免')}
        </Text>
        <ReportLines texts={avoid ?? []} />
      </GlassCard>
    </>
  );
}

/** A share that is missing counts as half. */
function YinYangCard({ yin = 50, yang = 50, state, advice }: InquiryReport['yinYang']) {
  const { t } = useSettings();
  return (
    <GlassCard>
      <SourceHead title="阴阳平衡分析" />
      <View aria-hidden style={styles.balance}>
        <View style={{ flex: yin, backgroundColor: YIN }} />
        <View style={{ flex: yang, backgroundColor: YANG }} />
      </View>
      <Text size="body" weight="600">
        {`${t('阴')} ${yin}% ｜ ${t('阳')} ${yang}% ｜ ${t(state)}`}
      </Text>
      <Text size="body" tone="sub">
        {advice}
      </Text>
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  basis: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  fill: { flex: 1 },
  balance: { height: 14, flexDirection: 'row', borderRadius: 7, overflow: 'hidden' },
});
