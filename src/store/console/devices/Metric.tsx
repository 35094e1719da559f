import { StyleSheet, View } from 'react-native';

import type { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

type MetricProps = { label: string; value: number | string | null; unit?: string; tone?: keyof typeof MK };

export function Metric({ label, value, unit = '', tone = 'text' }: MetricProps) {
  const isRead = value !== null;
  return (
    <View style={styles.metric}>
      <ConsoleText size="title" weight="700" tone={isRead ? tone : 'dim'}>
        {isRead ? `${value}${unit}` : '—'}
      </ConsoleText>
      <ConsoleText size="note" tone="dim">
        {label}
      </ConsoleText>
    </View>
  );
}

const styles = StyleSheet.create({ metric: { width: '33.3%', alignItems: 'center', gap: 2 } });
