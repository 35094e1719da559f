import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';
import type { LuckToday } from '@/reckoning/luck/luckToday';

import { Band, DetailLink, EnergyPanel, FeaturePanel } from './cardParts';
import { factsOf } from './featureRecords';

export function LuckCard({ date, ganzhiDate, luck }: LuckToday) {
  const { palette, t } = useSettings();
  const { levelColor = PAINT.honey, wuxingEnergy = [], lucky } = luck;
  const signs: readonly (readonly [string, string?])[] = [
    [zh('幸运色：'), lucky?.color],
    [zh('方位：'), lucky?.direction],
    [zh('吉时：'), lucky?.time],
  ];
  return (
    <>
      <Band
        colors={[PAINT.honey, PAINT.sun]}
        icon="sunny"
        title={t('今日运气')}
        subtitle={factsOf(date, ganzhiDate)}
      />
      <FeaturePanel>
        <View style={styles.score}>
          <View style={[styles.level, { backgroundColor: levelColor }]}>
            <Text weight="700" style={styles.light}>
              {luck.level}
            </Text>
          </View>
          <Stars count={luck.stars ?? 0} />
          <View style={styles.points}>
            <Text size="mark" tone="sub">
              {t('综合评分')}
            </Text>
            <Text size="title" weight="700" color={levelColor}>
              {luck.score}
            </Text>
          </View>
        </View>
        <Text>{luck.mainComment}</Text>
      </FeaturePanel>
      {wuxingEnergy.length > 0 && (
        <EnergyPanel title="五行能量" energy={wuxingEnergy} leading={luck.dominantWuxing} />
      )}
      <View style={styles.columns}>
        <Advice title="今日宜" icon="checkmark-circle" color={palette.safe} lines={luck.yi} />
        <Advice title="今日忌" icon="close-circle" color={palette.danger} lines={luck.ji} />
      </View>
      {!!luck.healthTip && (
        <FeaturePanel title="养生提示" icon="leaf-outline">
          <Text size="body">{luck.healthTip}</Text>
        </FeaturePanel>
      )}
      <View style={styles.signs}>
        {signs.map(
          ([label, value]) =>
            !!value && (
              <View key={label} style={[styles.sign, { backgroundColor: palette.primaryLight }]}>
                <Text size="detail" tone="primaryDeep">
                  {t(label) + value}
                </Text>
              </View>
            ),
        )}
      </View>
      <DetailLink label="查看完整分析" route="/luck" />
    </>
  );
}

function Stars({ count }: { count: number }) {
  return (
    <View role="img" aria-label={`${count}/5`} style={styles.stars}>
      {[1, 2, 3, 4, 5].map((place) =>
        place <= count ? (
          <Icon key={place} name="star" size={15} color={PAINT.honey} />
        ) : (
          <Icon key={place} name="star-outline" size={15} tone="dim" />
        ),
      )}
    </View>
  );
}

type AdviceProps = { title: string; icon: IconName; color: string; lines?: readonly string[] };

const Advice = ({ title, icon, color, lines = [] }: AdviceProps) => (
  <View style={styles.column}>
    <FeaturePanel title={title} icon={icon} accent={color}>
      {lines.map((line) => (
        <Text key={line} size="body">
          {line}
        </Text>
      ))}
    </FeaturePanel>
  </View>
);

const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  level: { paddingHorizontal: 14, paddingVertical: 5, borderRadius: 12 },
  light: { color: WHITE },
  stars: { flex: 1, flexDirection: 'row', gap: 2 },
  points: { alignItems: 'center' },
  columns: { flexDirection: 'row', gap: 10 },
  column: { flex: 1 },
  signs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  sign: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 14 },
});
