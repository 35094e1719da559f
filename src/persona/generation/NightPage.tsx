import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { PAINT } from '@/core/theme/paints';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba, paletteForSkin, WUXING_SKINS } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

const BRAND = WUXING_SKINS.brand;
const GROUND = PAINT.dusk;

type NightPageProps = {
  title: string;
  /** "#" and six digits: what is pressed or marked. */
  accent?: string;
  /** At the right end of the header. */
  right?: ReactNode;
  /** Where the way back leads, for a page that may have been opened from outside. */
  onBack?: () => void;
  /** What the page shows: another view begins at its top. */
  view?: string;
  children: ReactNode;
};

/** A dark page in somebody's own colour, by day and by night. */
export function NightPage({ title, accent = BRAND.primary, right, onBack, view, children }: NightPageProps) {
  const colors = {
    ...paletteForSkin({ ...BRAND, primary: accent }, 'dark'),
    // Small words in the brand's violet are too dark on the lit part of the sky.
    ...(accent === BRAND.primary && { primaryDeep: PAINT.crocus }),
    bg: GROUND,
    card: PAINT.velvet,
    border: hexToRgba(WHITE, 0.13),
    text: PAINT.snow,
    sub: PAINT.moonstone,
    dim: PAINT.fog,
  };
  return (
    <PaletteScope dark={colors}>
      <Screen backgroundColor={GROUND} statusBarStyle="light">
        <LinearGradient colors={[hexToRgba(BRAND.primary, 0.33), GROUND]} style={styles.light} />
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
