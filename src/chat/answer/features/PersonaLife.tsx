import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { FeaturePanel, Saying } from './cardParts';
import { Fact } from './Fact';
import { toStr, type TemperamentPersona } from './featureRecords';

type PersonaLifeProps = { persona: TemperamentPersona; accent: string };

/** What a temperament is like at work and in love, whom it suits and what brings it luck. */
export function PersonaLife({ persona, accent }: PersonaLifeProps) {
  const { t } = useSettings();
  const { careers, love, match, celebrities = [], lucky, aphorism } = persona;
  return (
    <>
      {careers && (
        <FeaturePanel title="职业适配" icon="briefcase-outline" accent={accent}>
          <Tagged label="高适配" tone="safe" text={toStr(careers.high)} />
          <Tagged label="低适配" tone="danger" text={toStr(careers.low)} />
        </FeaturePanel>
      )}
      {love && (
        <FeaturePanel title="情感模式" icon="heart-outline" accent={accent}>
          <Fact icon="warning-outline" color={PAINT.gold} text={t('雷区：') + toStr(love.taboos)} />
          <Fact icon="heart" color={PAINT.pink} text={t('甜蜜点：') + toStr(love.sweet)} />
        </FeaturePanel>
      )}
      {match && (
        <FeaturePanel title="配对建议" icon="people-outline" accent={accent}>
          <Partner {...match.best} tone="safe" />
          <Partner {...match.worst} tone="danger" />
        </FeaturePanel>
      )}
      {celebrities.length > 0 && (
        <FeaturePanel title="名人联想" icon="star-outline" accent={accent}>
          <View style={styles.chips}>
            {celebrities.map((name) => (
              <Name key={name} text={name} />
            ))}
          </View>
        </FeaturePanel>
      )}
      {lucky && <Lucky lucky={lucky} accent={accent} />}
      {!!aphorism && <Saying text={aphorism} color={accent} />}
    </>
  );
}

type Tone = 'safe' | 'danger';

function Tagged({ label, tone, text }: { label: string; tone: Tone; text: string }) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.row}>
      <View style={[styles.tag, { backgroundColor: palette[tone] }]}>
        <Text size="mark" weight="600" style={styles.light}>
          {t(label)}
        </Text>
      </View>
      <Text size="body" style={styles.words}>
        {text}
      </Text>
    </View>
  );
}

const Partner = ({ code, name, tone }: { code?: string; name?: string; tone: Tone }) => (
  <Text weight="600" tone={tone}>
    {[code, name].filter(Boolean).join('·')}
  </Text>
);

function Name({ text }: { text: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.chip, { backgroundColor: palette.card }]}>
      <Text size="detail">{text}</Text>
    </View>
  );
}

const LUCKY_LABELS = zh({
  color: '幸运色',
  numbers: '幸运数',
  direction: '方位',
  material: '材质',
  plant: '植物',
} satisfies Record<keyof NonNullable<TemperamentPersona['lucky']>, string>);

function Lucky({ lucky, accent }: { lucky: NonNullable<TemperamentPersona['lucky']>; accent: string }) {
  const { t } = useSettings();
  const entries = Object.entries(LUCKY_LABELS) as [keyof typeof LUCKY_LABELS, string][];
  return (
    <FeaturePanel title="幸运元素" icon="sparkles-outline" accent={accent}>
      {entries.map(([key, label]) => (
        <View key={key} style={styles.row}>
          <Text size="detail" tone="sub" style={styles.luckyLabel}>
            {t(label)}
          </Text>
          <Text size="body" style={styles.words}>
            {toStr(lucky[key])}
          </Text>
        </View>
      ))}
    </FeaturePanel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  light: { color: WHITE },
  tag: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 1, borderRadius: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  chip: { paddingHorizontal: 11, paddingVertical: 4, borderRadius: 12 },
  luckyLabel: { width: 64 },
});
