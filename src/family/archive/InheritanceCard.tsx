/*
 * Draws up to three parts of the family's inheritance: a matrix of elements by member, the spread
 * of constitutions and the links between illnesses. The first part is there even without rows,
 * because it also carries the summary; the other two vanish when their lists are empty. The matrix
 * keeps the one piece of state, the words of the cell pressed last, which it shows below the rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { bracketed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import type { Inheritance } from '../familyApi';
import { MATRIX_ELEMENTS, matrixCellColor } from './matrixCellColor';

/** What runs in the family: elements, constitutions, illnesses. */
export function InheritanceCard({
  memberCount,
  wuxingMatrix,
  summary,
  constitutionDist,
  historyLinks,
}: Inheritance & { memberCount: number }) {
  // Large type turns each illness link from a row into a column, and its arrow from forward to
  // down, so the arrow still points at the second box.
  const { palette, t, isLargeType } = useSettings();
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="git-branch-outline" title={t('遗传关联分析')} />
      <View style={styles.parts}>
        <Part title={t('五行气质遗传矩阵')}>
          {wuxingMatrix.length > 0 && <ElementMatrix rows={wuxingMatrix} />}
          <Text size="detail" tone="sub">
            {t(summary)}
          </Text>
        </Part>
        {constitutionDist.length > 0 && (
          <Part title={t('体质家族分布')}>
            {constitutionDist.map(({ name, count }) => {
              // A share of the whole family in percent: 2 of 5 members give 40. The floor of 1
              // keeps a member count of 0 from dividing by zero.
              const share = (count / Math.max(memberCount, 1)) * 100;
              return (
                <View key={name} style={styles.share}>
                  <Text size="detail" style={styles.shareName}>
                    {t(name)}
                  </Text>
                  <FillBar percent={share} height={10} style={styles.track} />
                  <Text size="detail" tone="sub">
                    {tpl(t, '{n}人', { n: count })}
                  </Text>
                </View>
              );
            })}
          </Part>
        )}
        {historyLinks.length > 0 && (
          <Part title={t('家族病史关联')}>
            {historyLinks.map(({ from, disease, to, advice }) => (
              <View key={`${from}${disease}${to}`} style={[styles.link, isLargeType && styles.stacked]}>
                <Text size="detail" style={[styles.node, { backgroundColor: palette.bg }]}>
                  {tpl(t, '{from}{disease}', { from: t(from), disease: t(disease) })}
                </Text>
                <View style={isLargeType && styles.between}>
                  <Icon name={isLargeType ? 'arrow-down' : 'arrow-forward'} size={14} tone="dim" />
                </View>
                <Text
                  size="detail"
                  tone="primaryDeep"
                  style={[styles.node, styles.heir, { backgroundColor: palette.primaryLight }]}
                >
                  {tpl(t, '{to}{advice}', { to: t(to), advice: t(advice) })}
                </Text>
              </View>
            ))}
          </Part>
        )}
      </View>
    </ArchiveCard>
  );
}

/**
 * Its title is a level 3 heading, so a screen reader can step through the parts within the card.
 */
const Part = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <View style={styles.part}>
    <Text role="heading" aria-level={3} size="body" weight="600">
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Marks the strongest element of a row by a border, since the fill of the cell already stands for
 * its value.
 */
const PEAK = PAINT.yellow;

/**
 * Cells are found by position: values[0] belongs to the first entry of MATRIX_ELEMENTS, and so on.
 * The values of a row must therefore come in that same order, or they land under the wrong head.
 * Rows are keyed by index, so two members with the same name do not clash.
 */
function ElementMatrix({ rows }: { rows: Inheritance['wuxingMatrix'] }) {
  const { t } = useSettings();
  // Empty until the first press, which keeps the line below the matrix away. It holds finished,
  // translated words, so showing them needs no second look at the row or the column.
  const [tip, setTip] = useState('');
  return (
    <>
      <View style={styles.row}>
        <View style={styles.name} />
        {MATRIX_ELEMENTS.map(({ element, head }) => (
          <Text key={element} size="body" weight="700" color={head} style={styles.head}>
            {t(element)}
          </Text>
        ))}
      </View>
      {rows.map(({ name, values, peak, peakLabel }, index) => (
        <View key={index} style={styles.row}>
          <Text size="detail" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {MATRIX_ELEMENTS.map(({ element }, column) => {
            // One text serves both as the label of the cell and as the tip, so a screen reader
            // hears what a press would show. It is needed because the cell itself has only a
            // colour. peakLabel describes the whole row and thus goes with every cell of it, not
            // just the peak.
            const words = bracketed(
              t,
              `${name} · ${t(element)}${t('行能量')} ${values[column]}`,
              t(peakLabel),
            );
            // The touch surface is at least 44 high while the painted cell is 36, so the finger
            // gets more room than the eye sees.
            return (
              <Touch key={element} aria-label={words} onPress={() => setTip(words)} style={styles.surface}>
                <View
                  style={[
                    styles.cell,
                    { backgroundColor: matrixCellColor(element, values[column]) },
                    element === peak && styles.peak,
                  ]}
                />
              </Touch>
            );
          })}
        </View>
      ))}
      {!!tip && (
        <Announced size="detail" weight="600" tone="primaryDeep">
          {tip}
        </Announced>
      )}
    </>
  );
}

/**
 * The empty first box of the head row shares the 64 of name with the rows, which keeps the heads
 * above their columns. In a link, heir is listed after node and overrides its flex: 1.7 against 1
 * gives the advice about 63% of the width the two boxes share.
 */
const styles = StyleSheet.create({
  parts: { gap: 22 },
  part: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { width: 64 },
  head: { flex: 1, textAlign: 'center' },
  surface: { flex: 1, minHeight: 44, justifyContent: 'center' },
  cell: { height: 36, borderRadius: 10 },
  peak: { borderWidth: 1.5, borderColor: PEAK },
  share: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  shareName: { minWidth: 72 },
  track: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // In large type a long word needs the whole width.
  stacked: { flexDirection: 'column', alignItems: 'stretch', gap: 4 },
  between: { alignSelf: 'center' },
  heir: { flex: 1.7 },
  node: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'center',
  },
});
