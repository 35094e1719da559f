import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';

import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';

import type { VisionActions } from './useVisionStep';
import { slotOf } from './visionPhotos';

/** Where the photo of one place comes from. */
export function PhotoSourceSheet({ actions }: { actions: VisionActions }) {
  const { t } = useSettings();
  const { picking: key, setPicking, takeByCamera, takeFromAlbum } = actions;
  const slot = key && slotOf(key);
  return (
    <Sheet open={!!slot} title={slot ? t(slot.label) : ''} onClose={() => setPicking(null)}>
      {slot && (
        <View style={styles.content}>
          <Text tone="sub">{t(slot.tip)}</Text>
          <PrimaryBtn label="拍照" onPress={() => takeByCamera(slot.key)} />
          <OutlineBtn label="从相册选择" onPress={() => void takeFromAlbum(slot.key)} />
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 14, paddingBottom: 8 } });
