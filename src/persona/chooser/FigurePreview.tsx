import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';

import { GoldRings } from '../GoldRings';
import { usePersonaSource } from '../personaSlots';

const RINGS = [
  { r: 92, opacity: 0.8 },
  { r: 102, opacity: 0.5, isDotted: true },
  { r: 132, opacity: 0.3 },
] as const;

type FigurePreviewProps = { figure: string; name: string; place: string };

/** The figure in use, as large as it will stand. */
export function FigurePreview({ figure, name, place }: FigurePreviewProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <LinearGradient colors={[palette.primaryLight, palette.card]} style={styles.light} />
      <View style={styles.stage}>
        <Svg width={270} height={270} viewBox="-135 -135 270 270" style={styles.rings} aria-hidden>
          <GoldRings rings={RINGS} />
        </Svg>
        <PictureView source={usePersonaSource(figure)} contentFit="contain" style={styles.figure} />
      </View>
      <Text size="heading" weight="700" style={styles.centred}>
        {name}
      </Text>
      <Text size="detail" tone="sub" style={styles.centred}>
        {place}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4, padding: 18, borderRadius: 24, borderWidth: 1, overflow: 'hidden' },
  light: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  stage: { height: 250, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
  rings: { position: 'absolute' },
  figure: { width: 180, height: 250 },
  centred: { textAlign: 'center' },
});
