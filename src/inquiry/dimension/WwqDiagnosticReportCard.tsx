import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { FindingCard, FindingLines } from '../findings/FindingCard';
import { useLocalizedText } from './localizedText';
import type { DataOrigin, WwqDiagnosticReport } from './wwqReport';

type Labels = Readonly<Record<string, string | undefined>>;

const ORIGIN_LABELS = zh({
  measured: '实测',
  'self-reported': '自评',
  derived: '推导',
  uncollected: '未采集',
});

const CERTAINTY_LABELS: Labels = zh({ high: '高', medium: '中等', low: '低' });

/**
 * What is observed of the pulse, the voice, an odour, and of all. The service names it in a character or two that mean
 * several things elsewhere, so others are told by its full name.
 */
const DIMENSION_NAMES: Labels = zh({
  位: '脉位',
  数: '脉率',
  形: '脉形',
  势: '脉势',
  律: '脉律',
  音高: '音高',
  音强: '音强',
  语速: '语速',
  音色: '音色',
  气息: '气息',
  五音: '五音类别',
  情绪: '声音情绪',
  五臭: '五臭类别',
  来源: '来源',
  强度: '气味浓淡',
  起病: '起病',
  伴随: '伴随',
  采集方式: '采集方式',
  征象: '征象',
  辨证结论: '四诊辨证结论',
});

const percentOf = (fraction = 0): string => `${Math.round(Math.min(1, Math.max(0, fraction)) * 100)}%`;

/** What a dimension's data says, how sure that is, and on what it rests. */
export function WwqDiagnosticReportCard({ report }: { report: WwqDiagnosticReport }) {
  const { t, say } = useLocalizedText();
  const { dataQuality, needsFourExams, recommendations } = report;
  if (dataQuality.origin === 'uncollected') {
    return (
      <>
        <QualityCard quality={dataQuality} />
        <FindingCard icon="scan-outline" title={t('尚未采集该项数据')}>
          <Text size="body">{say(needsFourExams)}</Text>
          <FindingLines icon="refresh-outline" texts={recommendations.retest?.map(say) ?? []} />
        </FindingCard>
      </>
    );
  }
  return (
    <>
      <QualityCard quality={dataQuality} />
      {!!report.findings?.length && <FindingsCard findings={report.findings} />}
      <PatternCard pattern={report.pattern} />
      {!!report.evidence?.length && <EvidenceCard evidence={report.evidence} />}
      <SyndromeCard report={report} />
      <AdviceCard report={report} />
    </>
  );
}

function QualityCard({ quality }: { quality: WwqDiagnosticReport['dataQuality'] }) {
  const { palette } = useSettings();
  const { t, say, isChinese } = useLocalizedText();
  const isCollected = quality.origin !== 'uncollected';
  const fields = [
    [t('实测字段'), quality.measuredFields],
    [t('推导字段'), quality.derivedFields],
    [t('未采集字段'), quality.missingFields],
  ] as const;
  return (
    <FindingCard icon="shield-checkmark-outline" title={t('识别依据与数据质量')}>
      <View style={styles.row}>
        <View style={[styles.badge, { borderColor: palette.primary }]}>
          <Text size="note" weight="700" tone="primaryDeep">
            {t(ORIGIN_LABELS[quality.origin])}
          </Text>
        </View>
        {isCollected && (
          <View style={styles.fill}>
            <Text size="note" tone="sub">{`${t('实测字段覆盖率')} ${percentOf(quality.coverage)}`}</Text>
            <Text size="note" tone="sub">{`${t('标注/信号质量')} ${percentOf(quality.qualityScore)}`}</Text>
          </View>
        )}
      </View>
      <Text size="body">{say(quality.statement)}</Text>
      {isCollected &&
        fields.map(
          ([label, names]) =>
            !!names?.length && (
              <Text key={label} size="note" tone="sub">
                {labelled(
                  t,
                  label,
                  isChinese ? names.join('、') : tpl(t, '{count} 个字段', { count: names.length }),
                )}
              </Text>
            ),
        )}
    </FindingCard>
  );
}

function FindingsCard({ findings }: { findings: NonNullable<WwqDiagnosticReport['findings']> }) {
  const { palette } = useSettings();
  const { t, say, isChinese } = useLocalizedText();
  return (
    <FindingCard icon="list-outline" title={t('分维度观察')}>
      {findings.map(({ dimension, label, origin, value, reference, interpretation }, index) => (
        <View
          key={`${dimension}${index}`}
          style={[styles.finding, index > 0 && [styles.ruled, { borderColor: palette.border }]]}
        >
          <View style={styles.row}>
            <Text size="detail" weight="700" tone="primaryDeep">
              {isChinese ? dimension : t(entryIn(DIMENSION_NAMES, dimension) ?? dimension)}
            </Text>
            <Text size="detail" weight="600" style={styles.fill}>
              {say(label)}
            </Text>
            <OriginMark origin={origin} />
          </View>
          <Text size="body">{say(value)}</Text>
          {!!reference && (
            <Text size="note" tone="sub">
              {reference}
            </Text>
          )}
          {!!interpretation && (
            <Text size="detail" tone="sub">
              {say(interpretation)}
            </Text>
          )}
        </View>
      ))}
    </FindingCard>
  );
}

function OriginMark({ origin }: { origin: DataOrigin }) {
  const { palette, t } = useSettings();
  const color = origin === 'measured' ? palette.safe : palette.dim;
  return (
    <View style={[styles.mark, { backgroundColor: hexToRgba(color, 0.14) }]}>
      <Text size="mark" weight="600" color={color}>
        {t(ORIGIN_LABELS[origin])}
      </Text>
    </View>
  );
}

function PatternCard({ pattern }: { pattern: WwqDiagnosticReport['pattern'] }) {
  const { t, say, isChinese } = useLocalizedText();
  const { primary, confidence, certainty, secondary, basis } = pattern;
  const certaintyIn = (key: string) =>
    isChinese && key === 'medium' ? '中' : t(entryIn(CERTAINTY_LABELS, key) ?? '');
  return (
    <FindingCard icon="ribbon-outline" title={t('主象与置信度')}>
      <Text size="title" weight="700" tone="primaryDeep">
        {say(primary)}
      </Text>
      <View style={styles.row}>
        <Text size="detail" tone="sub">{`${t('绝对置信度')} ${percentOf(confidence)}`}</Text>
        <Text size="detail" tone="sub">{`${t('确定性')} ${certaintyIn(certainty)}`}</Text>
      </View>
      {!!secondary?.length && (
        <Text size="body">{labelled(t, t('兼象'), secondary.map(say).join(t('、')))}</Text>
      )}
      <Text size="detail" tone="sub">
        {say(basis)}
      </Text>
    </FindingCard>
  );
}

const DIRECTION_ICONS: Readonly<Record<string, IconName | undefined>> = {
  opposes: 'remove-circle-outline',
  neutral: 'help-circle-outline',
};

function EvidenceCard({ evidence }: { evidence: NonNullable<WwqDiagnosticReport['evidence']> }) {
  const { t, say } = useLocalizedText();
  return (
    <FindingCard icon="scale-outline" title={t('证据与权重')}>
      {evidence.map(({ label, weight, direction, origin }, index) => (
        <View key={index} style={styles.row}>
          <Icon
            name={entryIn(DIRECTION_ICONS, direction) ?? 'checkmark-circle-outline'}
            size={18}
            tone={entryIn(DIRECTION_ICONS, direction) ? 'sub' : 'safe'}
          />
          <View style={styles.fill}>
            <Text size="body">{say(label)}</Text>
            <Text size="note" tone="sub">
              {`${t('权重')} ${weight.toFixed(2)} · ${t(ORIGIN_LABELS[origin])}`}
            </Text>
          </View>
        </View>
      ))}
    </FindingCard>
  );
}

function SyndromeCard({ report }: { report: WwqDiagnosticReport }) {
  const { palette } = useSettings();
  const { t, say } = useLocalizedText();
  const { statement, coldHeat, xuShi, yinYang } = report.syndrome;
  return (
    <FindingCard icon="contrast-outline" title={t('证候与辨证边界')}>
      <Text size="body">{say(statement)}</Text>
      <Text size="detail" weight="600" tone="primaryDeep">
        {[coldHeat, xuShi, yinYang].map(say).join(' · ')}
      </Text>
      <View style={[styles.limits, { backgroundColor: hexToRgba(palette.warning, 0.12) }]}>
        <Icon name="information-circle-outline" size={18} tone="warning" />
        <Text size="detail" style={styles.fill}>
          {say(report.needsFourExams)}
        </Text>
      </View>
    </FindingCard>
  );
}

const ADVICE = zh([
  { key: 'today', title: '今日', icon: 'sunny-outline' },
  { key: 'longTerm', title: '长期调养', icon: 'leaf-outline' },
  { key: 'retest', title: '复测', icon: 'refresh-outline' },
  { key: 'medical', title: '就医提示', icon: 'medkit-outline' },
] as const);

function AdviceCard({ report: { recommendations, disclaimer } }: { report: WwqDiagnosticReport }) {
  const { t, say } = useLocalizedText();
  return (
    <FindingCard icon="heart-outline" title={t('分级建议')}>
      {ADVICE.map(({ key, title, icon }) => {
        const texts = recommendations[key];
        return (
          !!texts?.length && (
            <Group key={key} title={t(title)}>
              <FindingLines
                icon={icon}
                tone={key === 'medical' ? 'danger' : 'primary'}
                texts={texts.map(say)}
              />
            </Group>
          )
        );
      })}
      <Text size="note" tone="sub">
        {say(disclaimer)}
      </Text>
    </FindingCard>
  );
}

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text size="detail" weight="700">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  badge: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 12, borderWidth: 1 },
  mark: { paddingVertical: 1, paddingHorizontal: 7, borderRadius: 8 },
  finding: { gap: 4 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: 10 },
  limits: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 14 },
  group: { gap: 6 },
});
