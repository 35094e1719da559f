import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';

type ProductCoverProps = { uri?: string; style?: StyleProp<ViewStyle>; iconSize?: number };

/** A product's picture; a leaf stands where there is none. */
export function ProductCover({ uri, style, iconSize = 28 }: ProductCoverProps) {
  const { palette } = useSettings();
  const [brokenUri, setBrokenUri] = useState<string>();
  const isShown = !!uri && uri !== brokenUri;
  return (
    <View style={[styles.frame, { backgroundColor: palette.primaryLight }, style]}>
      {isShown ? (
        <PictureView
          source={uri}
          contentFit="cover"
          transition={200}
          onError={() => setBrokenUri(uri)}
          style={StyleSheet.absoluteFill}
          aria-hidden
        />
      ) : (
        <Icon name="leaf-outline" size={iconSize} tone="primary" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
