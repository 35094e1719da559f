import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { dropFirstAlert, useAlertQueue, wayOutOf, type AlertButton, type QueuedAlert } from './alertQueue';

/** Shows the waiting dialogs. Mounted once, above the screens. */
export function AlertHost() {
  const alert = useAlertQueue(({ alerts }) => alerts.at(0));
  return alert && <AlertDialog key={alert.id} alert={alert} />;
}

const TONES = { default: 'primaryDeep', cancel: 'sub', destructive: 'danger' } as const;

function AlertDialog({ alert: { title, message, buttons } }: { alert: QueuedAlert }) {
  const { palette } = useSettings();
  const [isOpen, setIsOpen] = useState(true);
  const isColumn = buttons.length > 2;

  const choose = (button: AlertButton) => {
    setIsOpen(false);
    button.onPress?.();
  };
  const wayOut = wayOutOf(buttons);

  return (
    <Dialog open={isOpen} label={title} onClose={wayOut && (() => choose(wayOut))} onGone={dropFirstAlert}>
      <ScrollView style={styles.words} contentContainerStyle={styles.wordsContent}>
        <Text role="heading" size="heading" weight="700" style={styles.centred}>
          {title}
        </Text>
        {!!message && (
          <Announced tone="sub" style={styles.centred}>
            {message}
          </Announced>
        )}
      </ScrollView>
      <View style={[styles.buttons, isColumn && styles.column]}>
        {buttons.map((button, index) => (
          <Touch
            key={index}
            onPress={() => choose(button)}
            style={[styles.button, !isColumn && styles.equal, { backgroundColor: palette.primaryLight }]}
          >
            <Text weight="600" tone={TONES[button.style ?? 'default']} style={styles.centred}>
              {button.text}
            </Text>
          </Touch>
        ))}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  words: { flexGrow: 0, flexShrink: 1 },
  wordsContent: { gap: 8, paddingHorizontal: 4 },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
  column: { flexDirection: 'column' },
  button: {
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  equal: { flex: 1 },
});
