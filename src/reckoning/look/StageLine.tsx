import { StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

type StageLineProps = {
  label: string;
  done: boolean;
  /** It is being worked on. */ active?: boolean;
  aside?: string;
};

/** One step of a reckoning that goes on. */
export const StageLine = ({ label, done, active, aside }: StageLineProps) => (
  <View style={styles.line}>
    <Icon name={done ? 'checkmark-circle' : 'sync'} size={18} tone={done ? 'safe' : 'warning'} />
    <Text size="body" tone={done || active ? 'text' : 'dim'} style={styles.label}>
      {label}
    </Text>
    {!!aside && (
      <Text size="note" tone={done ? 'safe' : 'dim'}>
        {aside}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 28 },
  label: { flex: 1 },
});
