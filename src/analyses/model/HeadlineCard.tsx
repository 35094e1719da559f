import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';

import { GradeChip } from './GradeChip';
import type { LifeModel } from './lifeModelRecords';
import { JING_QI_SHEN_ITEMS } from './modelTables';

/** The index of the present double-hour, or what the model comes to where that is not known. */
export function HeadlineCard({ model: { current, life_index: index } }: { model: LifeModel }) {
  const { t } = useSettings();
  return (
    <View style={styles.card}>
      <AccentFill />
      <View style={styles.head}>
        <View style={styles.fill}>
          <Text role="heading" size="heading" weight="700" style={styles.light}>
            {t('生命指数 LVI')}
          </Text>
          <Text size="note" style={styles.light}>
            {t('当前时辰实时值 · 与澄岚首页 / 生命档案同源')}
          </Text>
        </View>
        {current ? (
          <View style={styles.level}>
            <Text size="note" weight="700" style={styles.light}>
              {current.level}
            </Text>
          </View>
        ) : (
          <View style={styles.plate}>
            <GradeChip grade={index.grade} label={index.grade_label} />
          </View>
        )}
      </View>
      <View style={[styles.value, LEFT_TO_RIGHT]}>
        <Text size="figure" weight="300" style={[styles.light, styles.number]}>
          {current?.value ?? Math.round(index.life_index)}
        </Text>
        <Text size="body" style={styles.light}>
          / 100
        </Text>
      </View>
      <View style={styles.cells}>
        {JING_QI_SHEN_ITEMS.map(({ key, name }) => (
          <View key={key} style={styles.cell}>
            <Text size="title" weight="600" style={styles.light}>
              {current?.[key] ?? Math.round(index.component_scores[key])}
            </Text>
            <Text size="note" style={styles.light}>
              {`${t(name)} · ${current ? t('当前值') : `×${Math.round(index.weights[key] * 100)}%`}`}
            </Text>
          </View>
        ))}
      </View>
      <Text size="note" style={[styles.light, styles.centred]}>
        {t('精为基 · 气为用 · 神为御')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 14,
    padding: 20,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  fill: { flex: 1, gap: 2 },
  light: { color: WHITE },
  level: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: hexToRgba(PAINT.abyss, 0.18),
  },
  plate: { borderRadius: 11, backgroundColor: WHITE },
  value: { flexDirection: 'row', alignItems: 'baseline', alignSelf: 'flex-start', gap: 8 },
  number: { lineHeight: 62 },
  cells: { flexDirection: 'row', gap: 8 },
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: hexToRgba(PAINT.abyss, 0.14),
  },
  centred: { textAlign: 'center' },
});
