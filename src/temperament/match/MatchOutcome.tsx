import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

import type { Matched } from './matchApi';
import { PersonaCard } from './PersonaCard';
import { ScoreRing } from './ScoreRing';

/** What comes of it when the two meet. */
export function MatchOutcome({ matched, partnerName }: { matched: Matched; partnerName: string }) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const { creatorName, creatorSnapshot, partnerSnapshot, result } = matched;
  const { score, level, relation, summary, dimensions, advice } = result;
  return (
    <>
      <View style={styles.score}>
        <ScoreRing score={score} />
        <View style={styles.level}>
          <AccentFill />
          <Text size="body" weight="700" style={styles.light}>
            {level}
          </Text>
        </View>
        <Text style={styles.centred}>{relation}</Text>
      </View>
      <View style={styles.pair}>
        <PersonaCard name={creatorName} snapshot={creatorSnapshot} tone="gold" />
        <View style={[styles.heart, { backgroundColor: palette.bg }]}>
          <Icon name="heart" size={18} color={PAINT.carnation} />
        </View>
        <PersonaCard name={partnerName} snapshot={partnerSnapshot} tone="blue" />
      </View>
      <Text tone="sub" style={styles.centred}>
        {summary}
      </Text>
      <Plaque title={t('契合维度')} icon="analytics-outline" style={styles.roomy}>
        {dimensions.map(({ key, label, score: part, desc }) => (
          <View key={key} style={styles.dimension}>
            <View style={styles.line}>
              <Text size="body" weight="600" style={styles.words}>
                {label}
              </Text>
              <Text size="body" weight="800" tone="primary">
                {part}
              </Text>
            </View>
            <FillBar percent={part} track={palette.border} />
            <Text size="detail" tone="sub">
              {desc}
            </Text>
          </View>
        ))}
      </Plaque>
      <Plaque title={t('相处之道')} icon="leaf-outline">
        {advice.map((line, index) => (
          <View key={line} style={styles.line}>
            <Text size="body" weight="800" tone="primary">
              {index + 1}
            </Text>
            <Text size="body" style={styles.words}>
              {line}
            </Text>
          </View>
        ))}
      </Plaque>
      <Button icon="sparkles" label={t('测测我的天生气质')} onPress={router.to('/innate')} />
    </>
  );
}

const styles = StyleSheet.create({
  score: { alignItems: 'center', marginTop: 8 },
  // It lies over the lower edge of the ring.
  level: {
    marginTop: -16,
    marginBottom: 10,
    paddingHorizontal: 16,
    paddingVertical: 5,
    borderRadius: 16,
    overflow: 'hidden',
  },
  light: { color: WHITE },
  centred: { textAlign: 'center' },
  pair: { flexDirection: 'row', alignItems: 'stretch', gap: 10 },
  heart: {
    position: 'absolute',
    zIndex: 1,
    top: '42%',
    start: '50%',
    width: 36,
    height: 36,
    marginStart: -18,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  roomy: { gap: 14 },
  dimension: { gap: 5 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  words: { flex: 1 },
});
