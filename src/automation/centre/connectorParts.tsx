import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba, inkOf } from '@/core/theme/skins';

import type { Connector } from '../connectors/connectorCatalogue';

/** The light behind the head of a screen. */
export function HeadLight({ colors }: { colors: readonly [string, string] }) {
  const { top } = useSafeAreaInsets();
  return <LinearGradient colors={colors} style={[styles.light, { top: -top }]} />;
}

export function ConnectorTile({ connector: { icon, brand } }: { connector: Connector }) {
  const { isDark } = useSettings();
  // A brand may be as dark as the night.
  const color = isDark ? inkOf(brand, isDark) : brand;
  return (
    <View style={[styles.tile, { backgroundColor: hexToRgba(color, 0.1) }]}>
      <Icon name={icon} size={20} color={color} />
    </View>
  );
}

export function AuthorizedPill() {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.pill, { backgroundColor: hexToRgba(palette.safe, 0.12) }]}>
      <Text size="mark" weight="600" tone="safe">
        {t('已授权')}
      </Text>
    </View>
  );
}

export const CardTitle = ({ children }: { children: string }) => (
  <Text role="heading" size="heading" weight="700" style={styles.title}>
    {children}
  </Text>
);

type ScopeWordsProps = { label: string; desc: string; isTicked: boolean };

/** One thing to allow, behind its box. */
export function ScopeWords({ label, desc, isTicked }: ScopeWordsProps) {
  const { t } = useSettings();
  return (
    <>
      <Icon name={isTicked ? 'checkbox' : 'square-outline'} size={22} tone={isTicked ? 'primary' : 'dim'} />
      <View style={styles.words}>
        <Text size="body" weight="600">
          {t(label)}
        </Text>
        <Text size="note" tone="sub">
          {t(desc)}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  light: { position: 'absolute', left: 0, right: 0, height: 220, pointerEvents: 'none' },
  tile: { width: 40, height: 40, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  pill: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 10 },
  title: { flex: 1 },
  words: { flex: 1 },
});
