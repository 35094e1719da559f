import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Announced } from '@/core/screen/Announced';

import { useReveal } from './reveal';

type FormMessageProps = { text: string | undefined; tone?: 'danger' | 'safe' };

/** What came of the last attempt; seen above the button and spoken by a screen reader. */
export function FormMessage({ text, tone = 'danger' }: FormMessageProps) {
  const line = useRef<ComponentRef<typeof View>>(null);
  const reveal = useReveal();
  const show = useEffectEvent(() => reveal(line.current));
  useEffect(() => {
    if (text) show();
  }, [text]);

  if (!text) return null;
  return (
    <View ref={line}>
      <Announced size="body" tone={tone} style={styles.message}>
        {text}
      </Announced>
    </View>
  );
}

const styles = StyleSheet.create({ message: { textAlign: 'center' } });
