import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { VERSE } from '@/core/theme/verse';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';

import type { Energy, Verse } from './featureRecords';

type BandProps = {
  colors: readonly [string, string];
  icon: IconName;
  iconColor?: string;
  title: string;
  subtitle: string;
};

/** The head of a card, in the colours of its feature. Title and subtitle are shown as they come. */
export function Band({ colors, icon, iconColor = WHITE, title, subtitle }: BandProps) {
  return (
    <View style={styles.band}>
      <LinearGradient colors={colors} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
      <View style={styles.bandTile}>
        <Icon name={icon} size={20} color={iconColor} />
      </View>
      <View style={styles.words}>
        <Text size="heading" weight="700" style={styles.light}>
          {title}
        </Text>
        <Text size="note" style={styles.light}>
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

type FeaturePanelProps = { title?: string; icon?: IconName; accent?: string; children: ReactNode };

/** A group of facts on its own ground. */
export function FeaturePanel({ title, icon, accent, children }: FeaturePanelProps) {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.panel, { backgroundColor: palette.primaryLight }]}>
      {!!title && (
        <View style={styles.panelHead}>
          {icon && <Icon name={icon} size={16} color={accent ?? palette.primaryDeep} />}
          <Text role="heading" weight="700">
            {t(title)}
          </Text>
        </View>
      )}
      {children}
    </View>
  );
}

type Cell = { label: string; value: ReactNode; color?: string; foot?: ReactNode };

/** Figures side by side. */
export function Cells({ cells, perRow = 3 }: { cells: readonly Cell[]; perRow?: number }) {
  return (
    <View style={styles.cells}>
      {cells.map(({ label, value, color, foot }) => (
        <View key={label} style={[styles.cell, { width: `${100 / perRow}%` }]}>
          <Text size="heading" weight="700" style={[styles.centred, color ? { color } : undefined]}>
            {value}
          </Text>
          <Text size="note" tone="sub" style={styles.centred}>
            {label}
          </Text>
          {foot}
        </View>
      ))}
    </View>
  );
}

/** The five elements' shares, and which of them leads. */
export function EnergyPanel({
  title,
  energy,
  leading,
}: {
  title: string;
  energy: readonly Energy[];
  leading?: string;
}) {
  const { t } = useSettings();
  return (
    <FeaturePanel title={title} icon="aperture-outline">
      <Cells
        cells={energy.map(({ element, value, color }) => ({ label: element, value, color }))}
        perRow={5}
      />
      {!!leading && (
        <Text size="detail" tone="sub">
          {t('主运：') + leading}
        </Text>
      )}
    </FeaturePanel>
  );
}

export function VersePanel({ title, verse }: { title?: string; verse: Verse }) {
  const { t } = useSettings();
  const { verse: lines, verseSource, motto } = verse;
  if (!lines) return null;
  return (
    <FeaturePanel title={title} icon="book-outline">
      <Text style={VERSE}>{t(lines)}</Text>
      {!!verseSource && (
        <Text size="note" tone="sub" style={styles.source}>
          {`—— ${t(verseSource)}`}
        </Text>
      )}
      {!!motto && (
        <Text size="body" weight="600">
          {motto}
        </Text>
      )}
    </FeaturePanel>
  );
}

/** A last word, beside a line in the card's colour. */
export const Saying = ({ text, color = GOLD_LINE }: { text: string; color?: string }) => (
  <Text size="body" tone="sub" style={[styles.saying, { borderColor: color }]}>
    {text}
  </Text>
);

/** Leads to the feature's own screen. */
export function DetailLink({ label, route }: { label: string; route: ScreenPath }) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  return (
    <Touch
      role="link"
      onPress={router.to(route)}
      style={[styles.detail, { backgroundColor: palette.primaryLight }]}
    >
      <Text weight="600" tone="primaryDeep">
        {t(label)}
      </Text>
      <Icon name="chevron-forward" size={15} tone="primaryDeep" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 16,
    overflow: 'hidden',
  },
  bandTile: {
    width: 40,
    height: 40,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.2),
  },
  words: { flex: 1 },
  light: { color: WHITE },
  panel: { flexGrow: 1, gap: 8, padding: 14, borderRadius: 16 },
  panelHead: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { paddingHorizontal: 4, alignItems: 'center' },
  centred: { textAlign: 'center' },
  source: { alignSelf: 'flex-end' },
  saying: { fontStyle: 'italic', paddingStart: 12, borderStartWidth: 2 },
  detail: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 24,
  },
});
