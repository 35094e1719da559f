import { StyleSheet, View } from 'react-native';

import { ArchiveCard } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

import { ShareMeter } from '../ShareMeter';
import { GradeChip } from './GradeChip';
import type { TalentPart } from './lifeModelRecords';
import { TALENT_SUB_DIMENSIONS, type TALENT_DIMENSIONS } from './modelTables';

type TalentCardProps = { dimension: (typeof TALENT_DIMENSIONS)[number]; talent: TalentPart };

/** One of heaven, earth and man, with all that counts in it. */
export function TalentCard({ dimension: { key, title, color, icon }, talent }: TalentCardProps) {
  const { t } = useSettings();
  const { score, grade, sub_scores: subScores, conclusion } = talent;
  return (
    <ArchiveCard>
      <View style={styles.content}>
        <View style={styles.line}>
          <View style={[styles.tile, { backgroundColor: hexToRgba(color, 0.12) }]}>
            <Icon name={icon} size={20} color={color} />
          </View>
          <View style={styles.fill}>
            <Text role="heading" weight="700">
              {t(title)}
            </Text>
            <Text size="note" tone="sub">
              {`${t('满分')} 100 · ${t('评级')} ${t(grade)}`}
            </Text>
          </View>
          <Text size="title" weight="700" color={color}>
            {Math.round(score)}
          </Text>
          <GradeChip grade={grade} />
        </View>
        {TALENT_SUB_DIMENSIONS[key].map((row) => (
          <SubBar
            key={row.key}
            label={row.label}
            weight={row.weight}
            value={subScores[row.key] ?? 0}
            color={color}
          />
        ))}
        <Text size="body">{conclusion}</Text>
      </View>
    </ArchiveCard>
  );
}

type SubBarProps = { label: string; weight: number; value: number; color: string };

function SubBar({ label, weight, value, color }: SubBarProps) {
  const { t } = useSettings();
  return (
    <View style={styles.line}>
      <Text size="detail" style={styles.label}>
        {t(label)}
      </Text>
      <Text size="mark" tone="sub" numberOfLines={1} style={styles.weight}>
        {`${weight}%`}
      </Text>
      <View style={styles.fill}>
        <ShareMeter value={value} color={color} />
      </View>
      <Text size="detail" weight="700" color={color} style={styles.value}>
        {Math.round(value)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tile: { width: 40, height: 40, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  label: { width: 96 },
  weight: { minWidth: 28, textAlign: 'right' },
  value: { minWidth: 26, textAlign: 'right' },
});
