import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';

export const SectionHead = ({ icon, title }: { icon: IconName; title: string }) => (
  <View style={styles.head}>
    <View style={styles.bar} />
    <Icon name={icon} size={18} tone="primaryDeep" />
    <Text role="heading" size="heading" weight="700" style={styles.title}>
      {title}
    </Text>
  </View>
);

type ResultPanelProps = { icon: IconName; title: string; children: ReactNode };

/** One matter of the type, on a pane through which the night can be seen. */
export const ResultPanel = ({ icon, title, children }: ResultPanelProps) => (
  <View style={styles.panel}>
    <SectionHead icon={icon} title={title} />
    {children}
  </View>
);

type InsetProps = { title?: string; edge?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A card within a panel. */
export const Inset = ({ title, edge, style, children }: InsetProps) => (
  <View style={[styles.inset, !!edge && { borderStartWidth: 3, borderStartColor: edge }, style]}>
    {!!title && (
      <Text size="body" weight="700">
        {title}
      </Text>
    )}
    {children}
  </View>
);

type ChipsProps = { texts: readonly string[]; icon?: IconName; isCentred?: boolean };

export const TypeChips = ({ texts, icon, isCentred }: ChipsProps) => (
  <View style={[styles.chips, isCentred && styles.centred]}>
    {texts.map((text) => (
      <View key={text} style={styles.chip}>
        {icon && <Icon name={icon} size={13} tone="primaryDeep" />}
        <Text size="detail" tone="primaryDeep">
          {text}
        </Text>
      </View>
    ))}
  </View>
);

export function Tile({ icon, isRound }: { icon: IconName; isRound?: boolean }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.tile, { backgroundColor: palette.primaryLight }, isRound && styles.round]}>
      <Icon name={icon} size={18} tone="primaryDeep" />
    </View>
  );
}

/** Lines that each begin with a point in the accent colour. */
export const Bullets = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.bullets}>
    {texts.map((text) => (
      <View key={text} style={styles.bullet}>
        <View style={styles.point} />
        <Text size="body" tone="sub" style={styles.title}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    gap: 14,
    padding: 18,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: hexToRgba(WHITE, 0.09),
    backgroundColor: hexToRgba(WHITE, 0.055),
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { width: 3.5, height: 17, borderRadius: 2, backgroundColor: T.gold },
  title: { flex: 1 },
  inset: { gap: 8, padding: 14, borderRadius: 16, backgroundColor: hexToRgba(WHITE, 0.055) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  centred: { justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: hexToRgba(PAINT.lilac, 0.16),
  },
  tile: { width: 36, height: 36, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: 18 },
  bullets: { gap: 8 },
  bullet: { flexDirection: 'row', gap: 10 },
  point: { width: 6, height: 6, marginTop: 8, borderRadius: 3, backgroundColor: T.gold },
});
