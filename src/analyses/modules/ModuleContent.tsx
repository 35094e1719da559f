import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { InfoRow } from '@/archive/look/cardParts';
import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { SCORES, type ArchiveRange } from '@/core/chart/chartSeries';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Text } from '@/core/screen/Text';
import { WellnessAdvice } from '@/devices/advice/WellnessAdvice';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { DietFormSheet } from '../forms/DietFormSheet';
import { DwellingFormSheet } from '../forms/DwellingFormSheet';
import { GeneticFormSheet } from '../forms/GeneticFormSheet';
import type { ModuleFormSheetProps } from '../forms/ModuleFormSheet';
import { pointsUnit } from '../pointsUnit';
import { PointsRing } from '../PointsRing';
import { RatingRow } from '../RatingRow';
import { TREND_RANGE_LABELS } from '../trendRangeLabels';
import { AnalysisCard, AnalysisLines } from './AnalysisCard';
import { FullAnalysisSheet } from './FullAnalysisSheet';
import { changeColor, dimensionColor } from './moduleColors';
import { buildModuleConsultMessage, dimensionName } from './moduleConsultMessage';
import { levelsOf, type ArchiveModuleDetail } from './moduleRecords';

type OwnForm = { Sheet: (props: ModuleFormSheetProps) => React.ReactNode; add: string; change: string };

/** What the user tells about themselves on the module's own page. */
const OWN_FORMS = new Map<string, OwnForm>([
  ['genetic', { Sheet: GeneticFormSheet, add: zh('添加基因数据'), change: zh('更新基因数据') }],
  ['dwelling', { Sheet: DwellingFormSheet, add: zh('填写居住场所'), change: zh('更新居住场所') }],
  ['diet', { Sheet: DietFormSheet, add: zh('填写饮食偏好'), change: zh('更新饮食偏好') }],
]);

type ModuleContentProps = {
  module: string;
  detail: ArchiveModuleDetail;
  range: ArchiveRange;
  date: string;
  onShare: () => void;
};

export function ModuleContent({ module, detail, range, date, onShare }: ModuleContentProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [isFull, setIsFull] = useState(false);
  const { title, dimension, score, rating, dayDelta } = detail;
  const color = dimensionColor(dimension);
  const trend = detail.trend[range];
  const name = t(dimensionName(dimension));
  const levels = levelsOf(detail);

  return (
    <>
      <ArchiveCard>
        <View style={styles.score}>
          <PointsRing value={score} color={color} label={t('当前得分')} />
          <View style={styles.facts}>
            <RatingRow rating={rating} />
            <InfoRow label={t('较昨日')} value={dayDelta} color={changeColor(dayDelta)} />
            <InfoRow
              label={t('所属维度')}
              value={[...new Set([t(dimension === '天' ? '天' : '地'), name])].join(' · ')}
              color={color}
            />
          </View>
        </View>
      </ArchiveCard>

      <ArchiveCard>
        <ArchiveSectionTitle icon="list-outline" title={t('数据详情')} />
        <View style={styles.rows}>
          {detail.dataRows.map(({ label, value }) => (
            <InfoRow key={label} label={label} value={value} />
          ))}
          <OwnFormEntry module={module} isEntered={detail.dataSource === 'user'} />
        </View>
      </ArchiveCard>

      {trend && levels > 0 && (
        <ArchiveCard>
          <ArchiveSectionTitle
            icon="trending-up-outline"
            title={tpl(t, '趋势分析（{label}）', { label: t(TREND_RANGE_LABELS[range]) })}
          />
          {levels === 1 ? (
            <Text size="body" tone="sub">
              {t('这项得分不随日子变化')}
            </Text>
          ) : (
            <ArchiveLineChart
              interactive
              labels={trend.labels}
              series={[
                {
                  name: `${title}${t('得分')}`,
                  color,
                  values: trend.values,
                  unit: pointsUnit(t),
                  reach: SCORES,
                },
              ]}
              height={150}
            />
          )}
        </ArchiveCard>
      )}

      <AnalysisCard icon="body-outline" title={t('对应体质影响')} analysis={detail.constitutionImpact} />
      <AnalysisCard
        icon="person-outline"
        title={t('气质修正（阴阳二十五人）')}
        analysis={detail.temperament}
      />
      <AnalysisCard icon="book-outline" title={t('中医典籍速览')} analysis={detail.tcmAnalysis} />

      <WellnessAdvice
        type="module"
        subjectKey={module}
        date={date}
        sourceTitle={`${t('生命档案·')}${name}·${title}`}
        consultMessage={buildModuleConsultMessage(detail, t)}
      />

      <View style={styles.actions}>
        <Button icon="leaf-outline" label={t('前往修养')} onPress={router.to('/cultivation')} />
        <ButtonRow>
          <Button kind="quiet" label={t('分享报告')} onPress={onShare} />
          <Button kind="quiet" label={t('完整分析')} onPress={() => setIsFull(true)} />
        </ButtonRow>
      </View>
      <Text size="note" tone="sub" style={styles.centred}>
        {t('* 本数据仅供参考，不构成医疗诊断 *')}
      </Text>
      <FullAnalysisSheet open={isFull} detail={detail} onClose={() => setIsFull(false)}>
        <AnalysisLines title={t('一、对应体质影响')} analysis={detail.constitutionImpact} />
        <AnalysisLines title={t('二、气质修正（阴阳二十五人）')} analysis={detail.temperament} />
        <AnalysisLines title={t('三、中医关联分析')} analysis={detail.tcmAnalysis} />
      </FullAnalysisSheet>
    </>
  );
}

function OwnFormEntry({ module, isEntered }: { module: string; isEntered: boolean }) {
  const { t } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const form = OWN_FORMS.get(module);
  if (!form) return null;
  const { Sheet, add, change } = form;
  return (
    <>
      <Button
        kind="quiet"
        icon={isEntered ? 'create-outline' : 'add'}
        label={t(isEntered ? change : add)}
        onPress={() => setIsOpen(true)}
      />
      <Sheet visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  facts: { flex: 1, gap: 10 },
  rows: { gap: 10 },
  actions: { gap: 10 },
  centred: { textAlign: 'center' },
});
