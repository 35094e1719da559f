import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { deviceTimeZone } from '@/core/session/deviceTimeZone';
import { emergencyNumbersIn, withNumbersOf } from '@/core/session/emergencyNumbers';
import { hexToRgba } from '@/core/theme/skins';

import { useAnnounced } from './Announced';
import { CallForHelp } from './CallForHelp';
import { Icon } from './Icon';
import { Text } from './Text';

/** What somebody has to do at once, with the numbers to call where they are: it stands before all else. */
export function UrgentNote({ title, text: written }: { title?: string; text: string }) {
  const { palette } = useSettings();
  const place = emergencyNumbersIn(deviceTimeZone());
  const text = place ? withNumbersOf(place, written) : written;
  useAnnounced([title, text].filter(Boolean).join('\n'), true);
  return (
    <View
      style={[styles.note, { borderColor: palette.danger, backgroundColor: hexToRgba(palette.danger, 0.12) }]}
    >
      <Icon name="alert-circle" size={24} color={palette.danger} />
      <View style={styles.words}>
        {!!title && (
          <Text size="body" weight="600">
            {title}
          </Text>
        )}
        <Text size="heading" weight="700">
          {text}
        </Text>
        <CallForHelp text={text} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 20, borderWidth: 1 },
  words: { flex: 1, gap: 6 },
});
