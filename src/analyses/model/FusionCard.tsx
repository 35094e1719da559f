import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Text } from '@/core/screen/Text';
import { inkOf } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import { FusionBar } from './FusionBar';
import type { LifeModel, Talent } from './lifeModelRecords';
import { JING_QI_SHEN_ITEMS } from './modelTables';

/** Essence, qi and spirit, each with what heaven, earth and man bring to it. */
export function FusionCard({ model: { jing_qi_shen: fusion, formulas } }: { model: LifeModel }) {
  const { palette, t } = useSettings();
  const { type, balance_score: balance, suggestion } = fusion.balance_analysis;
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="git-merge-outline" title={t('精气神融合（三维加权）')} />
      <View style={styles.blocks}>
        {JING_QI_SHEN_ITEMS.map(({ key, name, subtitle, color, background }) => (
          <View key={key} style={styles.block}>
            <View style={styles.line}>
              <View style={[styles.tile, { backgroundColor: background }]}>
                <SealWord word={name} size={18} room={32} color={inkOf(color)} />
              </View>
              <View style={styles.fill}>
                <Text size="body" weight="700">
                  {`${tpl(t, '{name}指数', { name: t(name) })} `}
                  <Text size="note" tone="sub">
                    {t(subtitle)}
                  </Text>
                </Text>
                <Text size="note" tone="sub">
                  {formulas[key]}
                </Text>
              </View>
              <Text size="title" weight="700" color={color}>
                {Math.round(fusion[key])}
              </Text>
            </View>
            <FusionBar
              parts={Object.entries(fusion[`${key}_breakdown`]).map(([dim, value]) => ({
                dim: dim as Talent,
                value,
              }))}
            />
          </View>
        ))}
        <View style={[styles.balance, { backgroundColor: palette.primaryLight }]}>
          <View style={styles.line}>
            <Text size="body" weight="700" style={styles.fill}>
              {t('精气神平衡分析')}
            </Text>
            <Text size="note" weight="600" tone="primaryDeep">
              {t(type)}
            </Text>
            <Text weight="700" tone="primaryDeep">
              {tpl(t, '{n}分', { n: Math.round(balance) })}
            </Text>
          </View>
          <Text size="body">{suggestion}</Text>
          <Text size="note" tone="sub">
            {t('《素问·生气通天论》「阴平阳秘，精神乃治」')}
          </Text>
        </View>
      </View>
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 20 },
  block: { gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tile: { width: 42, height: 42, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  balance: { gap: 6, padding: 14, borderRadius: 16 },
});
