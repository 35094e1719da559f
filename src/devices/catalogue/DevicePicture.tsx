import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';

import type { DeviceCatalogEntry } from './deviceCatalogue';

type DevicePictureProps = { device: Pick<DeviceCatalogEntry, 'image' | 'icon'>; width: number };

/** A device as it looks, or its icon where there is no picture of it. */
export function DevicePicture({ device, width }: DevicePictureProps) {
  const { palette } = useSettings();
  const [isMissing, setIsMissing] = useState(false);
  return (
    <View
      style={[
        styles.frame,
        { width, height: width, borderRadius: width * 0.18, backgroundColor: palette.primaryLight },
      ]}
    >
      {device.image && !isMissing ? (
        <PictureView
          source={device.image}
          contentFit="cover"
          onError={() => setIsMissing(true)}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Icon name={device.icon} size={width * 0.34} tone="primaryDeep" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
