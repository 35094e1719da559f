/*
 * Draws a persona's radar and explains one axis at a time. Pressing a vertex stores it as the
 * picked one, which opens a tip with its score, meaning and weights below the drawing. The button
 * in the tip clears the pick and passes onJump the key of the section that tells more.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { ArchetypeRadar, type RadarVertex } from './ArchetypeRadar';
import type { FullConstitution } from './constitutionApi';
import { useLook } from './ConstitutionLook';
import { SectionCard } from './SectionCard';

/**
 * The values that onJump can be given. The axis table below leads to four of them; no axis points
 * to 'health' or 'match'.
 */
export type SectionKey = 'verse' | 'feature' | 'mind' | 'career' | 'health' | 'match';

/** Where the page tells more of an axis. */
const RADAR_SECTION_OF: Readonly<Partial<Record<string, SectionKey>>> = {
  本体力: 'feature',
  社交能: 'mind',
  稳定度: 'mind',
  洞察度: 'mind',
  行动力: 'career',
  创造力: 'verse',
};

/**
 * The card only names the section to go to; moving the page there is up to onJump.
 */
type RadarCardProps = { reading: FullConstitution; onJump: (key: SectionKey) => void };

/**
 * jump finds the section by the vertex's untranslated label, so the Chinese keys of the table
 * match in every language: '行动力' gives 'career'. A label that the table lacks falls back to
 * 'verse'.
 */
export function RadarCard({ reading: { persona, radarDims }, onJump }: RadarCardProps) {
  const { t } = useSettings();
  const { accent, fill, theme } = useLook();
  // Undefined means that no tip is shown. Pressing another vertex replaces the pick, so two tips
  // are never open together.
  const [picked, setPicked] = useState<RadarVertex>();
  const jump = ({ label }: RadarVertex) => {
    setPicked(undefined);
    onJump(entryIn(RADAR_SECTION_OF, label) ?? 'verse');
  };
  return (
    <SectionCard level={2} icon="analytics-outline" title={t('六维能量雷达')} accent={accent}>
      <Text size="detail" tone="sub">
        {t('点击顶点查看详解')}
      </Text>
      <ArchetypeRadar radar={persona.radar} dims={radarDims} color={accent} onVertexPress={setPicked} />
      {picked && (
        <View style={[styles.tip, { backgroundColor: theme.quoteBg }]}>
          <View style={styles.grow}>
            <Text weight="700">{`${t(picked.label)} · ${tpl(t, '{n}分', { n: picked.value })}`}</Text>
            <Text size="detail" tone="sub">
              {`${t(picked.meaning)}\n${tpl(t, '五行权重：{w}', { w: picked.weight })}`}
            </Text>
          </View>
          <Touch onPress={() => jump(picked)} style={[styles.more, { backgroundColor: fill }]}>
            <Text size="detail" weight="600" style={styles.light}>
              {t('查看详解')}
            </Text>
          </Touch>
        </View>
      )}
      <Text size="note" tone="sub" style={styles.centred}>
        {t('此为该气质原型的典籍特征值，非个人实测数据')}
      </Text>
    </SectionCard>
  );
}

/**
 * A radius of 22 is half the button's least height of 44, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  grow: { flex: 1, gap: 2 },
  centred: { textAlign: 'center' },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 14 },
  more: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 22 },
  light: { color: WHITE },
});
