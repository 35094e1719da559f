import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard } from '@/archive/look/ArchiveCard';
import { isReading, type ArchiveRange } from '@/core/chart/chartSeries';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { WellnessAdvice } from '@/devices/advice/WellnessAdvice';

import { Bar } from '../findings/Bar';
import { FindingCard, FindingLines } from '../findings/FindingCard';
import { FindingTag } from '../findings/FindingTags';
import { wwqConsultMessage } from './wwqConsultMessage';
import { CrossChannelCard } from './CrossChannelCard';
import { useLocalizedText } from './localizedText';
import { WwqTrendCard } from './WwqTrendCard';
import type { WwqDimensionCard } from './wwqCard';
import { WwqDiagnosticReportCard } from './WwqDiagnosticReportCard';

type DimensionCardsProps = {
  card: WwqDimensionCard;
  dimension: string;
  range: ArchiveRange;
  date: string;
  /** The dimension's own measurements. */
  children: ReactNode;
};

/** All that the archive says of one dimension. */
export function DimensionCards({ card, dimension, range, date, children }: DimensionCardsProps) {
  const router = useSafeRouter();
  const { t, isChinese } = useLocalizedText();
  const { report, crossChannel, currentAnalysis, periodCompare, radar28, constitutionImpact, tcm } = card;
  const inReadersWords = (field: 'desc' | 'current' | 'status' | 'range' | 'trendStats'): string => {
    const text = card[field] ?? '';
    return isChinese ? text : (card.localized?.[field] ?? t(text));
  };
  const desc = inReadersWords('desc');
  // What was not examined is said once, in the description.
  const isExamined = report?.dataQuality.origin !== 'uncollected';
  const hasTrend = (card.trends?.[range] ?? card.trend)?.values?.some(isReading);
  return (
    <>
      {!!desc && (
        <FindingCard icon="reader-outline" title={t('指数整体描述')}>
          <Text size="body">{desc}</Text>
        </FindingCard>
      )}
      {isExamined && (
        <ArchiveCard>
          <View style={styles.current}>
            <Seal icon={card.icon} />
            <View style={styles.fill}>
              <Text size="display" weight="700">
                {inReadersWords('current')}
              </Text>
              <Text size="detail" tone="sub">
                {inReadersWords('status')}
              </Text>
            </View>
          </View>
          <View style={styles.range}>
            <FindingTag text={inReadersWords('range')} />
          </View>
        </ArchiveCard>
      )}
      {children}
      {crossChannel && <CrossChannelCard records={crossChannel} />}
      {report && isExamined && <WwqDiagnosticReportCard report={report} />}
      {!report && !!currentAnalysis?.length && (
        <FindingCard icon="analytics-outline" title={t('当前值分析')}>
          <FindingLines icon="ellipse" texts={currentAnalysis} />
        </FindingCard>
      )}
      {hasTrend && (
        <WwqTrendCard card={card} stats={inReadersWords('trendStats')} range={range} date={date} />
      )}
      {!!radar28?.length && (
        <FindingCard icon="options-outline" title={t('脉象规则相对分（前 8 项）')}>
          {radar28.map(({ name, nameEn, value }) => (
            <Bar
              key={name}
              name={isChinese ? name : (nameEn ?? name)}
              value={value / 100}
              figure={String(value)}
            />
          ))}
        </FindingCard>
      )}
      {!report && (
        <FindingCard icon="git-compare-outline" title={t('周期对比')}>
          <FindingLines icon="ellipse" texts={periodCompare?.map(t) ?? []} />
        </FindingCard>
      )}
      {!!constitutionImpact?.length && (
        <FindingCard icon="person-outline" title={t('体质气质与当前数据的关联影响')}>
          <FindingLines texts={constitutionImpact} />
        </FindingCard>
      )}
      {!report && (
        <FindingCard icon="book-outline" title={t('中医典籍速览')}>
          {tcm?.map(({ title, text }) => (
            <View key={title}>
              <Text size="body" weight="700">
                {t(title)}
              </Text>
              <Text size="detail" tone="sub">
                {t(text)}
              </Text>
            </View>
          ))}
        </FindingCard>
      )}
      <WellnessAdvice
        type="wwq"
        subjectKey={dimension}
        date={date}
        sourceTitle={`${t('生命档案')}·${t('望闻问切')}·${card.title}`}
        consultMessage={wwqConsultMessage(card, t)}
      />
      <View style={styles.ways}>
        {(
          [
            ['去修养', '/cultivation'],
            ['体质解读', '/five-elements-temperament'],
            ['咨询AI', '/chat'],
          ] as const
        ).map(([label, route]) => (
          <View key={route} style={styles.fill}>
            <Button kind="quiet" label={t(label)} onPress={router.to(route)} />
          </View>
        ))}
      </View>
      <Text size="note" tone="sub" style={styles.centred}>
        {t('* 本数据仅供参考，不构成医疗诊断。如有不适请及时就医。*')}
      </Text>
    </>
  );
}

function Seal({ icon }: Pick<WwqDimensionCard, 'icon'>) {
  const { palette } = useSettings();
  return (
    <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
      <Icon name={icon} size={28} tone="primaryDeep" />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  current: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  seal: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  range: { flexDirection: 'row', marginTop: 12 },
  ways: { flexDirection: 'row', gap: 8 },
  centred: { textAlign: 'center' },
});
