import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { Icon, type IconName } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { unitIn } from '@/i18n/units';
import { zh } from '@/i18n/zh';

import type { MetabolicEstimate, MetabolicFactor, MetabolicKind } from './estimateMetabolic';
import { clamp01 } from './pulseStatistics';

type MetabolicEstimateCardProps = {
  kind: MetabolicKind;
  estimate: MetabolicEstimate | null;
  measuring: boolean;
  /** From 0 to 1. */
  progress: number;
  onMeasure: () => void;
  /** Leads to where the readings of a meter are entered. */
  onOpenCalibration?: () => void;
  /** What the profile lacks, by its labels. */
  covariateMissing?: readonly string[];
  onOpenProfile?: () => void;
};

const KINDS = zh({ glucose: '估算血糖', lipid: '估算血脂' }) satisfies Record<MetabolicKind, string>;

const TRENDS = {
  good: { word: zh('平稳'), color: PAINT.sage },
  watch: { word: zh('偏高'), color: PAINT.gold },
  elevated: { word: zh('偏高明显'), color: PAINT.terracotta },
} as const;

const DIRECTIONS = {
  up: { icon: 'arrow-up', color: PAINT.terracotta },
  down: { icon: 'arrow-down', color: PAINT.sage },
  flat: { icon: 'remove', color: undefined },
} as const satisfies Record<MetabolicFactor['direction'], { icon: IconName; color?: string }>;

const CONFIDENCES = zh({ high: '高', medium: '中', low: '低' });
const MOST_FACTORS = 4;

/** The violet that the badge lies on. */
export const primaryTintBg = () => hexToRgba(T.gold, 0.1);

/** What the pulse wave says of blood sugar or lipids, and the way to ask it. */
export function MetabolicEstimateCard({
  kind,
  estimate,
  measuring,
  progress,
  onMeasure,
  onOpenCalibration,
  covariateMissing = [],
  onOpenProfile,
}: MetabolicEstimateCardProps) {
  const { palette, t } = useSettings();
  const missing = covariateMissing.map(t).join(t('、'));
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.head}>
        <View style={[styles.badge, { backgroundColor: primaryTintBg() }]}>
          <Icon name="pulse" size={17} tone="primary" />
        </View>
        <Text role="heading" size="heading" weight="700" style={styles.grows}>
          {t('代谢趋势估算')}
        </Text>
        <Text size="note" tone="sub">
          {t(KINDS[kind])}
        </Text>
      </View>

      {measuring && <Measuring progress={progress} />}
      {!measuring && estimate && estimate.trendIndex !== null && (
        <Trend estimate={estimate} index={estimate.trendIndex} onOpenCalibration={onOpenCalibration} />
      )}
      {!measuring && (estimate?.trendIndex ?? null) === null && <NoTrend estimate={estimate} />}

      <MeasureButton isBusy={measuring} isAgain={!!estimate} onPress={onMeasure} />
      {!!missing && !measuring && (
        <Hint
          icon="person-circle-outline"
          text={tpl(t, '档案缺少{labels}，补全后可提升估算可信度', { labels: missing })}
          onPress={onOpenProfile}
        />
      )}
      <Text size="mark" tone="sub">
        {t('基于脉搏波形与体征的趋势估算，非血液检测，不能用于诊断或调整用药。')}
      </Text>
    </View>
  );
}

function Measuring({ progress }: { progress: number }) {
  const { palette, t } = useSettings();
  const percent = Math.round(clamp01(progress) * 100);
  useAnnounced(t('测量中'));
  return (
    <View style={styles.body}>
      <Gauge value={percent} color={palette.primary} />
      <View style={styles.grows}>
        <Text weight="700">{`${t('测量中')} ${percent}%`}</Text>
        <Text size="detail" tone="sub">
          {t('保持静息，手掌放松放在桌面或腿上，全程约 60 秒')}
        </Text>
      </View>
    </View>
  );
}

function NoTrend({ estimate }: Pick<MetabolicEstimateCardProps, 'estimate'>) {
  const { t } = useSettings();
  const { note = '', missing = [] } = estimate?.sufficiency ?? {};
  return (
    <View style={styles.none}>
      <Icon name="analytics-outline" size={34} tone="dim" />
      <Text size="body" tone="sub" style={styles.centred}>
        {t(note || '尚未采集波形，点击下方开始一次静息测量')}
      </Text>
      {missing.length > 0 && (
        <Text size="note" tone="sub" style={styles.centred}>
          {tpl(t, '缺少：{labels}', { labels: missing.map(t).join(t('、')) })}
        </Text>
      )}
    </View>
  );
}

type TrendProps = Pick<MetabolicEstimateCardProps, 'onOpenCalibration'> & {
  estimate: MetabolicEstimate;
  index: number;
};

function Trend({ estimate, index, onOpenCalibration }: TrendProps) {
  const { palette, t } = useSettings();
  const { kind, value, unit, trendLabel, confidence, confidenceLabel, factors } = estimate;
  const { word, color } = trendLabel ? TRENDS[trendLabel] : { word: '--', color: palette.sub };
  return (
    <>
      <View style={styles.body}>
        <View>
          <Gauge value={index} color={color}>
            <Text size="title" weight="700" color={color}>
              {index}
            </Text>
          </Gauge>
          <Text size="mark" tone="sub" style={styles.centred}>
            {t('趋势指数')}
          </Text>
        </View>
        <View style={[styles.grows, styles.lines]}>
          <Line label={t('状态')} value={t(word)} color={color} />
          <Line
            label={t('置信度')}
            value={`${t(CONFIDENCES[confidenceLabel])} · ${Math.round(confidence * 100)}%`}
          />
          {value !== null && (
            <Line label={t(KINDS[kind])} value={`${value.toFixed(1)} ${unit}`} color={palette.primary} />
          )}
        </View>
      </View>
      {factors.slice(0, MOST_FACTORS).map((factor) => (
        <Factor key={factor.key} factor={factor} />
      ))}
      <Calibration estimate={estimate} onPress={onOpenCalibration} />
    </>
  );
}

const Line = ({ label, value, color }: { label: string; value: string; color?: string }) => (
  <View style={styles.line}>
    <Text size="detail" tone="sub">
      {label}
    </Text>
    <Text size="body" weight="700" color={color} style={styles.end}>
      {value}
    </Text>
  </View>
);

function Factor({ factor }: { factor: MetabolicFactor }) {
  const { palette, t, resolvedLanguage } = useSettings();
  const { icon, color = palette.sub } = DIRECTIONS[factor.direction];
  const [value, unit] = factor.value.split(' ');
  return (
    <View style={styles.factor}>
      <Icon name={icon} size={14} color={color} />
      <Text size="detail" style={styles.grows}>
        {t(factor.label)}
      </Text>
      <Text size="detail" tone="sub">
        {unit ? `${value} ${unitIn(t(unit).trim(), resolvedLanguage)}` : value}
      </Text>
      <FillBar percent={factor.weight * 100} color={color} style={styles.track} />
    </View>
  );
}

function Calibration({ estimate, onPress }: { estimate: MetabolicEstimate; onPress?: () => void }) {
  const { t } = useSettings();
  const { calibrated, calibration, unit } = estimate;
  if (!calibrated) {
    const text = t('尚未建立个体校准，仅显示趋势指数；录入 5 次以上指尖血/化验值后可估算浓度');
    return <Hint icon="information-circle-outline" text={text} onPress={onPress} />;
  }
  const { n = 0, rmse } = calibration ?? {};
  return (
    <Text size="note" tone="sub">
      {rmse === undefined
        ? tpl(t, '已用你录入的 {n} 条器械实测校准', { n })
        : tpl(t, '已用你录入的 {n} 条器械实测校准，拟合残差 ±{rmse} {unit}', { n, rmse, unit })}
    </Text>
  );
}

/** Says what would help, and leads there when there is a way. */
function Hint({ icon, text, onPress }: { icon: IconName; text: string; onPress?: () => void }) {
  const { palette } = useSettings();
  const content = (
    <>
      <Icon name={icon} size={17} tone="primary" />
      <Text size="note" tone="sub" style={styles.grows}>
        {text}
      </Text>
      {onPress && <Icon name="chevron-forward" size={14} tone="dim" />}
    </>
  );
  const style = [styles.hint, { backgroundColor: palette.primaryLight }];
  return onPress ? (
    <Touch onPress={onPress} style={style}>
      {content}
    </Touch>
  ) : (
    <View style={style}>{content}</View>
  );
}

function MeasureButton({
  isBusy,
  isAgain,
  onPress,
}: {
  isBusy: boolean;
  isAgain: boolean;
  onPress: () => void;
}) {
  const { t } = useSettings();
  return (
    <View style={isBusy && styles.busy}>
      <Touch aria-busy={isBusy} onPress={isBusy ? undefined : onPress} style={styles.button}>
        <AccentFill />
        {isBusy ? (
          <ActivityIndicator size="small" color={WHITE} />
        ) : (
          <Icon name="pulse-outline" size={18} color={WHITE} />
        )}
        <Text weight="600" style={styles.onAccent}>
          {isBusy ? t('测量中') : t(isAgain ? '重新测量' : '开始测量')}
        </Text>
      </Touch>
    </View>
  );
}

const SIZE = 84;
const RADIUS = 30;
const LENGTH = 2 * Math.PI * RADIUS;

/** A ring that fills from the top; what it says stands in it. */
function Gauge({ value, color, children }: { value: number; color: string; children?: ReactNode }) {
  const { palette } = useSettings();
  const circle = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none', strokeWidth: 6 };
  const part = clamp01(value / 100) * LENGTH;
  return (
    <View style={styles.gauge}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill} aria-hidden>
        <Circle {...circle} stroke={palette.primaryLight} />
        {part > 0 && (
          <Circle
            {...circle}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={`${part} ${LENGTH}`}
            transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, borderWidth: 1, padding: 16, gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  grows: { flex: 1 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  lines: { gap: 6 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  end: { flexShrink: 1, textAlign: 'right' },
  none: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  centred: { textAlign: 'center' },
  gauge: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  factor: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { width: 64 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    borderRadius: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  busy: { opacity: 0.65 },
  button: {
    minHeight: 50,
    borderRadius: 25,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    overflow: 'hidden',
  },
  onAccent: { color: WHITE },
});
