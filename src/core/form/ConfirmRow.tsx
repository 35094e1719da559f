import { StyleSheet, View } from 'react-native';

import { Button } from '@/core/screen/Button';
import { tg } from '@/i18n/translate';

/** The two ways out of a sheet in which something is chosen. */
export const ConfirmRow = ({ onCancel, onConfirm }: { onCancel: () => void; onConfirm: () => void }) => (
  <View style={styles.row}>
    <View style={styles.fill}>
      <Button kind="quiet" label={tg('取消')} onPress={onCancel} />
    </View>
    <View style={styles.fill}>
      <Button label={tg('确定')} onPress={onConfirm} />
    </View>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, fill: { flex: 1 } });
