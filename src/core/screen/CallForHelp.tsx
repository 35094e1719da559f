import { Linking, StyleSheet, View } from 'react-native';

import { VARIANT } from '@/core/config/variant';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { deviceTimeZone } from '@/core/session/deviceTimeZone';
import { emergencyNumbersIn, numbersNamedIn } from '@/core/session/emergencyNumbers';
import { AT_WHEEL } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';

import { Button } from './Button';

/** A device that cannot telephone does nothing. */
export const telephone = (number: string): void =>
  void Linking.openURL(`tel:${number.replaceAll(' ', '')}`).catch(() => {});

/** One tap calls each number that a text in an emergency names. A store's mirror has no telephone. */
export function CallForHelp({ text }: { text: string }) {
  const { t } = useSettings();
  const numbers = VARIANT === 'viroza' ? [] : numbersNamedIn(text, emergencyNumbersIn(deviceTimeZone()));
  if (numbers.length === 0) return null;
  return (
    <View style={styles.numbers}>
      {numbers.map((number) => (
        <Button
          key={number}
          kind="danger"
          icon="call"
          scale={AT_WHEEL}
          label={tpl(t, '拨打 {number}', { number })}
          onPress={() => telephone(number)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ numbers: { gap: 8 } });
