/*
 * Draws a life model as four boxes joined by arrows, from what is sensed, through the scores of
 * the dimensions and their fusion, to the final index. The wording of the first box is fixed; the
 * numbers in the others come from the model, the scores being picked by the keys in modelTables.
 * Nothing is calculated here beyond rounding for display.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { bracketed } from '@/i18n/joined';

import type { LifeModel } from './lifeModelRecords';
import { JING_QI_SHEN_ITEMS, TALENT_DIMENSIONS } from './modelTables';

/** How each layer feeds the next. */
export function DataFlowCard({ model }: { model: LifeModel }) {
  const { palette, t } = useSettings();
  // The outer life_index is an object that holds the number of the same name, so it is called
  // index here.
  const { life_index: index, jing_qi_shen: fusion, formulas } = model;
  // Each part is a name and a rounded score, so 72.6 reads 73; the table sets the order.
  const parts = JING_QI_SHEN_ITEMS.map(({ key, name }) => `${t(name)} ${Math.round(fusion[key])}`);
  // Layer offers only the plain border, so the last box is written out with the primary border and
  // fill. The formula is printed as delivered, without translation. Scores are rounded one by one,
  // so the displayed figures need not reproduce the index exactly.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="git-network-outline" title={t('数据关联融合 · 计算联动')} />
      <View style={styles.flow}>
        <Layer title={t('全息感知采集层')}>
          <Line text={t('体征监测19项 · 七情五志 · 望闻问切 · 十二经络')} />
          <Line text={t('基因/八字/家族病史 · 气象/方位/水土居处')} />
        </Layer>
        <Arrow />
        <Layer title={t('天地人三才量化层（各100分）')}>
          <View style={styles.chips}>
            {TALENT_DIMENSIONS.map(({ key, name, color }) => (
              <View key={key} style={[styles.chip, { backgroundColor: hexToRgba(color, 0.12) }]}>
                <Text weight="700" color={color}>
                  {Math.round(model[key].score)}
                </Text>
                <Text size="note" color={color}>
                  {t(name)}
                </Text>
              </View>
            ))}
          </View>
          <Line text={t('天→主导五行 → 地（方位/水土匹配联动）')} />
        </Layer>
        <Arrow />
        <Layer title={t('精气神融合层')}>
          <Line text={bracketed(t, parts.join(' · '), t(fusion.balance_analysis.type))} />
        </Layer>
        <Arrow />
        <View style={[styles.layer, { borderColor: palette.primary, backgroundColor: palette.primaryLight }]}>
          <Text size="body" weight="700" tone="primaryDeep" style={styles.centred}>
            {`${t('模型推演值')} ${Math.round(index.life_index)} · ${tpl(t, '{grade}级', { grade: t(index.grade) })} ${t(index.grade_label)}`}
          </Text>
          <Line text={formulas.lvi} />
        </View>
      </View>
    </ArchiveCard>
  );
}

function Layer({ title, children }: { title: string; children: ReactNode }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.layer, { borderColor: palette.border }]}>
      <Text size="body" weight="700" style={styles.centred}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * Prints the text as given; a caller that wants it translated does so first.
 */
const Line = ({ text }: { text: string }) => (
  <Text size="note" tone="sub" style={styles.centred}>
    {text}
  </Text>
);

const Arrow = () => (
  <View style={styles.arrow}>
    <Icon name="arrow-down" size={16} tone="dim" />
  </View>
);

/**
 * The chips share the row equally, however long their names.
 */
const styles = StyleSheet.create({
  flow: { gap: 6 },
  layer: { gap: 6, padding: 12, borderRadius: 16, borderWidth: 1 },
  centred: { textAlign: 'center' },
  chips: { flexDirection: 'row', gap: 8 },
  chip: { flex: 1, alignItems: 'center', paddingVertical: 6, borderRadius: 12 },
  arrow: { alignItems: 'center' },
});
