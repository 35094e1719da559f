/*
 * Shows a person's inborn traits on one card: birth pillars, element energies, a constitution type
 * and constitution tendencies. An analysed genetic record is the condition for the whole card;
 * after that each block appears only if its own data exist. Both lists of bars go through
 * ShareRow, which takes the bar's length and the printed figure separately, so the two can use
 * different scales.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { ELEMENT_COLORS, T } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { labelled } from '@/i18n/joined';

import { ShareMeter } from '../ShareMeter';
import type { InnateDetails } from './lifeModelRecords';

const PILLARS = zh({ year: '年柱', month: '月柱', day: '日柱', hour: '时柱' });
/**
 * Compared with the raw status in the record, so it must stay untranslated and match exactly.
 */
const ANALYZED = '已分析';
/** So great a share of one element fills its bar. */
const WHOLE_BAR = 40;

/** What somebody was born with. */
export function EndowmentCard({ details }: { details: InnateDetails }) {
  const { palette, t } = useSettings();
  const { genetic, bazi, wuxing_energy: energy, yinyang_ratio: ratio, yinyang25: type } = details;
  // Without an analysed genetic record nothing is drawn, even if pillars or energies exist. The
  // hook stands above this line because React needs the same hooks on every render. The check also
  // tells the compiler that genetic is present further down.
  if (genetic?.status !== ANALYZED) return null;
  // Zero shares are dropped and the largest comes first: 平和质 60, 气虚质 0 and 阴虚质 75 become 阴虚质 75,
  // 平和质 60. Missing scores give an empty list. Object.entries builds a new array, so sorting
  // leaves the record as it was.
  const tendencies = Object.entries(genetic.constitution_scores ?? {})
    .filter(([, share]) => share > 0)
    .sort(([, a], [, b]) => b - a);
  // The title must come in translated, while the name is translated here; a missing name leaves
  // its place empty.
  const led = (title: string, name = '') => tpl(t, '{title}（主导：{name}）', { title, name: t(name) });
  // An element's bar is stretched: a share of 25 is passed on as 25 / 40 * 100 = 62.5, though the
  // text still says 25.0%. Constitution shares go in unscaled. The energies keep the order of the
  // record, and the yin-yang ratio shows only together with them. Of each pillar just the first
  // two characters are used.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="finger-print-outline" title={t('先天禀赋 · 基因体质映射')} />
      <View style={styles.blocks}>
        {bazi && (
          <View style={styles.pillars}>
            {(['year', 'month', 'day', 'hour'] as const).map((pillar) => (
              <View key={pillar} style={[styles.pillar, { backgroundColor: palette.primaryLight }]}>
                <Text size="mark" tone="sub">
                  {t(PILLARS[pillar])}
                </Text>
                <Text size="heading" weight="700">
                  {t(bazi[pillar].slice(0, 2))}
                </Text>
              </View>
            ))}
          </View>
        )}
        {energy && (
          <Block title={led(t('命盘五行能量'), details.dominant_wuxing)}>
            {Object.entries(energy).map(([element, share]) => (
              <ShareRow
                key={element}
                name={element}
                share={(share / WHOLE_BAR) * 100}
                color={entryIn(ELEMENT_COLORS, element) ?? T.gold}
                value={`${share.toFixed(1)}%`}
              />
            ))}
            {ratio && (
              <Text size="detail" tone="sub">
                {labelled(t, t('阴阳比例'), `${t('阳')} ${ratio.yang}% / ${t('阴')} ${ratio.yin}%`)}
              </Text>
            )}
          </Block>
        )}
        {type && (
          <View style={[styles.type, { backgroundColor: palette.primaryLight }]}>
            <Text weight="700">{type.display_name}</Text>
            <Text size="detail" tone="sub">
              {`${type.type} · ${t('置信度')} ${Math.round(type.confidence * 100)}%`}
            </Text>
            <Text size="detail">
              {tpl(t, '形体：{build}；色属{color}，音属{tone}', {
                build: type.description.physical.join(t('、')),
                color: type.description.color,
                tone: type.description.sound,
              })}
            </Text>
          </View>
        )}
        {genetic.constitution_scores && (
          <Block title={led(t('九种体质倾向'), genetic.dominant_constitution)}>
            {tendencies.map(([name, share]) => (
              <ShareRow
                key={name}
                name={name}
                share={share}
                color={T.gold}
                value={String(Math.round(share))}
              />
            ))}
          </Block>
        )}
      </View>
    </ArchiveCard>
  );
}

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text size="detail" weight="700">
      {title}
    </Text>
    {children}
  </View>
);

type ShareRowProps = { name: string; share: number; color: string; value: string };

function ShareRow({ name, share, color, value }: ShareRowProps) {
  const { t } = useSettings();
  return (
    <View style={styles.line}>
      <Text size="detail" style={styles.name}>
        {t(name)}
      </Text>
      <View style={styles.fill}>
        <ShareMeter value={share} color={color} />
      </View>
      <Text size="detail" weight="600" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The least widths for name and figure keep the bars of the rows aligned as long as no text
 * exceeds them.
 */
const styles = StyleSheet.create({
  blocks: { gap: 18 },
  pillars: { flexDirection: 'row', gap: 8 },
  pillar: { flex: 1, alignItems: 'center', paddingVertical: 8, borderRadius: 14 },
  block: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { minWidth: 48 },
  fill: { flex: 1 },
  value: { minWidth: 46, textAlign: 'right' },
  type: { gap: 4, padding: 14, borderRadius: 16 },
});
