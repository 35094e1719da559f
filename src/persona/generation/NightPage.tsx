import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba, paletteForSkin, WUXING_SKINS } from '@/core/theme/skins';

const BRAND = WUXING_SKINS.brand;
const GROUND = '#171430';

type NightPageProps = {
  title: string;
  /** "#" and six digits: what is pressed or marked. */
  accent?: string;
  /** The light above the page, where it is another colour. */
  light?: string;
  /** At the right end of the header. */
  right?: ReactNode;
  /** Where the way back leads, for a page that may have been opened from outside. */
  onBack?: () => void;
  /** What the page shows: another view begins at its top. */
  view?: string;
  children: ReactNode;
};

/** A dark page in somebody's own colour, by day and by night. */
export function NightPage({
  title,
  accent = BRAND.primary,
  light = accent,
  right,
  onBack,
  view,
  children,
}: NightPageProps) {
  const colors = {
    ...paletteForSkin({ ...BRAND, primary: accent }, 'dark'),
    bg: GROUND,
    card: '#262148',
    border: 'rgba(255,255,255,0.13)',
    text: '#F6F3FF',
    sub: '#C5BFDC',
    dim: '#9D96BA',
  };
  return (
    <PaletteScope dark={colors}>
      <Screen backgroundColor={GROUND} statusBarStyle="light">
        <LinearGradient colors={[hexToRgba(light, 0.33), GROUND]} style={styles.light} />
        <PageHeader title={title} right={right} onBack={onBack} />
        <ScrollView key={view} showsVerticalScrollIndicator={false}>
          <View style={styles.column}>{children}</View>
        </ScrollView>
      </Screen>
    </PaletteScope>
  );
}

const styles = StyleSheet.create({
  light: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: 6,
    gap: 14,
  },
});
