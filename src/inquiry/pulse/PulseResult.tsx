import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { T } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { bracketed } from '@/i18n/joined';

import { Bar } from '../findings/Bar';
import { FindingCard } from '../findings/FindingCard';
import { FindingTag } from '../findings/FindingTags';
import { percentText } from '../findings/PulseFeatureCells';
import { PulseFindings, ZangfuTags } from '../findings/PulseFindings';
import { scoreBand } from '../findings/scoreBand';
import { isLocalPulse } from './localPulse';
import { PulseBadge } from './PulseBadge';
import type { PulseDiagnosisRecord } from './pulseRecord';
import { feltAt, pulseIn } from './pulseRecord';

type PulseResultProps = { record: PulseDiagnosisRecord; onAgain: () => void; onDone: () => void };

/** What one measurement has found. */
export function PulseResult({ record, onAgain, onDone }: PulseResultProps) {
  const { t } = useSettings();
  const { primaryPulse, combinedSyndrome } = record;
  return (
    <>
      <Pane>
        <View style={styles.row}>
          <PulseBadge pulse={primaryPulse} size={58} />
          <View style={styles.fill}>
            <Text role="heading" size="title" weight="700">
              {pulseIn(t, primaryPulse)}
            </Text>
            <Text size="body">{record.syndrome}</Text>
            <Text size="note" tone="sub">
              {`${tpl(t, '置信度 {pct}%', { pct: Math.round(record.primaryConfidence * 100) })} · ${feltAt(t, record)}`}
            </Text>
          </View>
          <View style={styles.score}>
            <ScoreRing score={record.healthScore} />
            <Text size="note" weight="600" tone="sub">
              {t(record.healthLevel)}
            </Text>
          </View>
        </View>
        {isLocalPulse(record) && (
          <View style={styles.origin}>
            <Icon name="hardware-chip-outline" size={14} tone="primaryDeep" />
            <Text size="note" weight="600" tone="primaryDeep">
              {t('澄岚本地算法引擎推演')}
            </Text>
          </View>
        )}
      </Pane>

      <FindingCard icon="document-text-outline" title={t('辨证结论')}>
        <Text size="body">{record.conclusion}</Text>
        {!!combinedSyndrome?.detail && (
          <View style={styles.row}>
            <FindingTag text={t('复合脉')} />
            <Text size="body" style={styles.fill}>
              {bracketed(t, combinedSyndrome.syndrome, combinedSyndrome.detail)}
            </Text>
          </View>
        )}
        <ZangfuTags zangfu={record.zangfu} />
      </FindingCard>
      <PulseFindings
        record={record}
        renderPulse={(item) => <ConfidenceBar key={item.name} item={item} maxName={primaryPulse} />}
      />
      <View style={styles.row}>
        <View style={styles.fill}>
          <Button kind="quiet" label={t('再测一次')} onPress={onAgain} />
        </View>
        <View style={styles.fill}>
          <Button label={t('完成')} onPress={onDone} />
        </View>
      </View>
    </>
  );
}

/** Even what is hardly likely can be seen. */
const LEAST_SHARE = 0.04;

function ConfidenceBar({ item, maxName }: { item: { name: string; score: number }; maxName: string }) {
  const { t } = useSettings();
  const share = Math.max(LEAST_SHARE, item.score);
  return (
    <Bar
      name={pulseIn(t, item.name)}
      value={share}
      figure={percentText(share)}
      highlight={item.name === maxName}
    />
  );
}

const SIDE = 86;
const WIDTH = 7;
const RADIUS = (SIDE - WIDTH) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
const ARCS = { excellent: PAINT.spring, good: T.gold, fair: PAINT.saffron, poor: PAINT.red };

function ScoreRing({ score }: { score: number }) {
  const circle = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, fill: 'none', strokeWidth: WIDTH };
  return (
    <View style={styles.ring}>
      <Svg width={SIDE} height={SIDE} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke="rgba(121,84,255,0.12)" />
        {score > 0 && (
          <Circle
            {...circle}
            stroke={ARCS[scoreBand(score)]}
            strokeLinecap="round"
            strokeDasharray={[LENGTH]}
            strokeDashoffset={LENGTH * (1 - Math.min(100, score) / 100)}
            transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
          />
        )}
      </Svg>
      <Text size="title" weight="700">
        {score}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  score: { alignItems: 'center', gap: 4 },
  ring: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  origin: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
