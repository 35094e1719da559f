import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Text } from '@/core/screen/Text';

import type { PersonaRunState } from './personaRun';

const NEWEST = 4;
/** The bar shows from the start that something is under way. */
const LEAST_PERCENT = 6;

/** How a painting gets on. */
export function RunPanel({ run: { stages, logs, percent, error } }: { run: PersonaRunState }) {
  const { t, palette } = useSettings();
  return (
    <View style={styles.panel}>
      <View style={styles.stages}>
        {stages.map(({ id, title }) => (
          <View key={id} style={[styles.stage, { backgroundColor: palette.primaryLight }]}>
            <View style={[styles.dot, { backgroundColor: palette.safe }]} />
            <Text size="note" numberOfLines={1} style={styles.title}>
              {t(title)}
            </Text>
          </View>
        ))}
      </View>
      <FillBar percent={percent} least={LEAST_PERCENT} track={palette.border} height={4} label={t('进度')} />
      <View role="log" style={styles.logs}>
        {logs.slice(-NEWEST).map((text, index) => (
          <Text key={logs.length - index} size="note" tone="sub" numberOfLines={1}>
            {`· ${text}`}
          </Text>
        ))}
      </View>
      <RunFailure error={error} />
    </View>
  );
}

/** Why a painting came to nothing. It stays until the next one begins. */
export function RunFailure({ error }: { error: string }) {
  const { t } = useSettings();
  if (!error) return null;
  return (
    <Announced size="detail" tone="danger">
      {`! ${t(error)}`}
    </Announced>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10 },
  stages: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  stage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  title: { flexShrink: 1 },
  logs: { gap: 2 },
});
