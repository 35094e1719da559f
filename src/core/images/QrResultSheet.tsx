import { StyleSheet, View } from 'react-native';

import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';

type QrResultSheetProps = {
  visible: boolean;
  content: string;
  onOpen: () => void;
  onCopy: () => void;
  onClose: () => void;
  labels: { title: string; open: string; copy: string; cancel: string };
};

/** What a QR code says, and what can be done with it. */
export function QrResultSheet({ visible, content, onOpen, onCopy, onClose, labels }: QrResultSheetProps) {
  const isLink = /^\s*https?:\/\//i.test(content);
  return (
    <Sheet open={visible} title={labels.title} onClose={onClose}>
      <Text size="body" tone="sub" numberOfLines={3}>
        {content}
      </Text>
      <View style={styles.actions}>
        {isLink && <Button icon="open-outline" label={labels.open} onPress={onOpen} />}
        <Button kind="quiet" icon="copy-outline" label={labels.copy} onPress={onCopy} />
        <Button kind="quiet" label={labels.cancel} onPress={onClose} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ actions: { gap: 10, marginTop: 8 } });
