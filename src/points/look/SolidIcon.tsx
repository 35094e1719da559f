import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { SolidGlyph } from '@/core/screen/marks/SolidGlyph';
import { useTypeSize } from '@/core/screen/Text';

type SolidIconProps = { name: string; size?: number; color?: string };

/** An icon of the set in which the service names them. */
export function SolidIcon({ name, size = 16, color }: SolidIconProps) {
  const { palette } = useSettings();
  return <SolidGlyph name={name} size={useTypeSize()(size)} color={color ?? palette.primary} />;
}

/** The icon on a tint of its own colour, a "#RRGGBB" text. */
export function TintedIcon({
  name,
  color,
  size = 40,
}: Required<Pick<SolidIconProps, 'name' | 'color'>> & { size?: number }) {
  return (
    <View
      style={[
        styles.tile,
        { width: size, height: size, borderRadius: size * 0.34, backgroundColor: `${color}20` },
      ]}
    >
      <SolidIcon name={name} size={size * 0.44} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
