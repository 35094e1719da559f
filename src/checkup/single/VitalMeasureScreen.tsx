import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { useBloodUnit } from '@/core/vitals/useBloodUnit';
import { RingApi } from '@/ring/link/ringApi';

import { useBoundRing } from '../ring/boundRing';
import { MeasureErrorBoundary } from './MeasureErrorBoundary';
import { MeasureIntro } from './MeasureIntro';
import { configOf } from './measureMetrics';
import { MeasureResult } from './MeasureResult';
import { MeasuringMetric } from './MeasuringMetric';
import { createSingleMeasurement } from './singleMeasurement';

/** Takes one vital sign: by the ring, or as another instrument shows it. */
export function VitalMeasureScreen() {
  const { metric = 'heartRate' } = useSafeSearchParams<'/vital-measure'>();
  return (
    <MeasureErrorBoundary>
      <Measurement key={metric} metric={metric} />
    </MeasureErrorBoundary>
  );
}

function Measurement({ metric }: { metric: string }) {
  const { t } = useSettings();
  const config = configOf(metric);
  const bound = useBoundRing();
  const { ring } = bound;
  const [measurement] = useState(() => createSingleMeasurement(metric));
  const state = useStore(measurement.state);
  const [unit] = useBloodUnit();
  const [typed, setTyped] = useState<Readonly<Record<string, string>>>({});
  useEffect(() => measurement.leave, [measurement]);

  const isMeasuring = state.phase === 'measuring';
  useEffect(() => {
    if (!isMeasuring) return;
    if (!ring || !RingApi.isRingSupported()) {
      console.warn('[vital-measure] 跳过戒指采集', {
        isBound: !!ring,
        isSupported: RingApi.isRingSupported(),
      });
      return;
    }
    const end = new AbortController();
    void measurement.collect(end.signal);
    return () => end.abort();
  }, [isMeasuring, ring, measurement]);

  const start = () => void measurement.start(ring);
  return (
    // Each view begins at its top.
    <Screen key={state.phase}>
      <PageHeader title={t(config.title)} />
      <View style={styles.page}>
        {isMeasuring && (
          <MeasuringMetric
            config={config}
            endsAt={state.endsAt}
            live={state.live}
            progress={state.progress}
          />
        )}
        {state.phase === 'result' && state.result && (
          <MeasureResult
            config={config}
            result={state.result}
            isStarting={state.isStarting}
            onAgain={start}
          />
        )}
        {state.phase === 'intro' && (
          <MeasureIntro
            config={config}
            bound={bound}
            state={state}
            typed={typed}
            onType={(key, text) => setTyped((now) => ({ ...now, [key]: text }))}
            onStart={start}
            onSave={() => void measurement.save(typed, { hasRing: !!ring, unit })}
            onSendAgain={measurement.sendAgain}
          />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 20,
    gap: 14,
  },
});
