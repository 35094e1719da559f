import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { linkRing, useBoundRing } from '@/checkup/ring/boundRing';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

import { PulseIntro } from './PulseIntro';
import { createPulseMeasurement } from './pulseMeasurement';
import { PulseMeasuring } from './PulseMeasuring';
import { PulseResult } from './PulseResult';

/** Feels the pulse with the ring's help and says what it tells. */
export function PulseDiagnosisScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [measurement] = useState(createPulseMeasurement);
  const { phase, isLinking, elapsed, heartRate, result } = useStore(measurement.state);
  useEffect(() => measurement.leave, [measurement]);
  const { ring, isLoaded } = useBoundRing();
  const start = () => ring && void measurement.startWith(() => linkRing(ring));

  return (
    // Each phase begins at its top.
    <Screen key={phase}>
      <PageHeader title={t('中医脉诊')} />
      <View style={[page.column, styles.fill]}>
        {phase === 'intro' && (
          <PulseIntro hasNoRing={isLoaded && !ring} isLinking={isLinking} onStart={start} />
        )}
        {phase === 'measuring' && (
          <PulseMeasuring elapsed={elapsed} heartRate={heartRate} onCancel={measurement.cancel} />
        )}
        {phase === 'result' && result && (
          <PulseResult record={result} onAgain={start} onDone={() => router.back()} />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
