import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ImageViewerModal } from '@/core/images/ImageViewerModal';
import { SmartImage } from '@/core/images/SmartImage';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';

import { MOST_PENDING_IMAGES, type PendingImage } from './usePendingImages';

type AttachmentStripProps = {
  images: readonly PendingImage[];
  onRemove: (id: string) => void;
  onAdd: () => void;
};

/** The photos that will go with the message. */
export function AttachmentStrip({ images, onRemove, onAdd }: AttachmentStripProps) {
  const { palette, t } = useSettings();
  const [opened, setOpened] = useState<string>();
  return (
    <>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {images.map((image) => {
          const isReady = image.status === 'ready';
          const uri = isReady ? image.url : image.localUri;
          return (
            <SmartImage
              key={image.id}
              uri={uri}
              uploading={!isReady}
              isHuman={isReady && image.isHuman}
              onPress={() => setOpened(uri)}
              onRemove={() => onRemove(image.id)}
            />
          );
        })}
        {images.length < MOST_PENDING_IMAGES && (
          <Touch
            aria-label={t('添加图片')}
            onPress={onAdd}
            style={[styles.add, { borderColor: palette.dim }]}
          >
            <Icon name="add" size={26} tone="dim" />
          </Touch>
        )}
      </ScrollView>
      <ImageViewerModal visible={!!opened} uri={opened} onClose={() => setOpened(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12, paddingTop: 12, paddingBottom: 6, paddingHorizontal: 8 },
  add: {
    width: 80,
    height: 80,
    borderRadius: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
