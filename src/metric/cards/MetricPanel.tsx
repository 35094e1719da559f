/*
 * Supplies the frame and the small text pieces from which the metric cards are built. MetricPanel
 * wraps its children in an ArchiveCard under an optional head; sentences, notes and legends are
 * placed inside it by the callers. Legend and MetricPoints print text as given, so it must be
 * translated before it gets here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUnits } from '@/core/preferences/useUnits';
import { ArchiveCard } from '@/archive/look/ArchiveCard';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { T, WHITE } from '@/core/theme/tokens';

/**
 * Icon and aside belong to the head, which is drawn only when there is a title: without one they
 * do not appear at all. ExtremesCard and TempUnitCard leave the title out to get a bare panel.
 */
type MetricPanelProps = { icon?: IconName; title?: string; aside?: ReactNode; children?: ReactNode };

/** One card of a metric's page, under its title. */
export function MetricPanel({ icon, title, aside, children }: MetricPanelProps) {
  const words = useRoomForWords();
  return (
    <ArchiveCard>
      <View style={styles.panel}>
        {!!title && (
          <View style={styles.head}>
            {icon && (
              <View style={styles.seal}>
                <Icon name={icon} size={14} color={WHITE} />
              </View>
            )}
            <Text role="heading" weight="700" style={words}>
              {title}
            </Text>
            {aside}
          </View>
        )}
        {children}
      </View>
    </ArchiveCard>
  );
}

/** Sentences that belong together. */
export const MetricPoints = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.points}>
    {texts.map((text, index) => (
      <View key={index} style={styles.point}>
        <View style={styles.bullet} />
        <Text size="body" style={styles.title}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Takes undefined or empty text and then draws nothing, so callers can hand over an optional note
 * without a check. Units within the sentence are adapted by u at the last step, after translation.
 */
export function FootNote({ text }: { text?: string }) {
  const { u } = useUnits();
  return (
    !!text && (
      <Text size="note" tone="sub" style={styles.foot}>
        {u(text)}
      </Text>
    )
  );
}

type LegendProps = { entries: readonly { key: string; color: string; label: string }[] };

/**
 * Keys must be unique within one legend. Entries that do not fit wrap onto a further centred line.
 */
export const Legend = ({ entries }: LegendProps) => (
  <View style={styles.legend}>
    {entries.map(({ key, color, label }) => (
      <View key={key} style={styles.entry}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text size="note" tone="sub">
          {label}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The bullet is 5 high with 9 above it, so its middle lies 11.5 below the top and stays by the
 * first line of a long sentence. The title style gives that sentence the remaining width, so it
 * wraps beside the bullet.
 */
const styles = StyleSheet.create({
  panel: { gap: 12 },
  head: { ...WORDS_ROW, columnGap: 9, rowGap: 4 },
  seal: {
    width: 26,
    height: 26,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: T.gold,
  },
  title: { flex: 1 },
  points: { gap: 8 },
  point: { flexDirection: 'row', gap: 10 },
  bullet: { width: 5, height: 5, marginTop: 9, borderRadius: 3, backgroundColor: T.goldLight },
  foot: { textAlign: 'center' },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 16,
    rowGap: 4,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
