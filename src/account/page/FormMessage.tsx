import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';

import { useReveal } from './reveal';

type FormMessageProps = { text: string | undefined; tone?: 'danger' | 'safe' };

/** What came of the last attempt; seen above the button and spoken by a screen reader. */
export function FormMessage({ text, tone = 'danger' }: FormMessageProps) {
  const line = useRef<ComponentRef<typeof View>>(null);
  const reveal = useReveal();
  const show = useEffectEvent((message: string) => {
    reveal(line.current);
    // Browsers read an alert out by themselves, phones do not.
    AccessibilityInfo.announceForAccessibility(message);
  });
  useEffect(() => {
    if (text) show(text);
  }, [text]);

  if (!text) return null;
  return (
    <View ref={line} role="alert">
      <Text size={14} tone={tone} style={styles.message}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ message: { textAlign: 'center' } });
