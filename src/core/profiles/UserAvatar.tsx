import { useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { tpl } from '@/i18n/tpl';

import { initialOf, normalizeAvatarUri } from './avatarUri';

type UserAvatarProps = {
  uri?: string | null;
  name?: string | null;
  size?: number;
  /** A circle, unless given. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
  /** Stands in place of the name's initial. */
  fallbackText?: string;
};

/** A person's picture. Their initial lies beneath it, and stays where there is none. */
export function UserAvatar({
  uri,
  name,
  size = 48,
  radius = size / 2,
  style,
  fallbackText = initialOf(name),
}: UserAvatarProps) {
  const { palette, t } = useSettings();
  const [brokenUri, setBrokenUri] = useState<string>();
  const address = normalizeAvatarUri(uri);
  return (
    <View
      role="img"
      accessible
      aria-label={name ? tpl(t, '{name}的头像', { name }) : t('头像')}
      style={[
        styles.frame,
        { width: size, height: size, borderRadius: radius },
        { backgroundColor: palette.primaryLight, borderColor: palette.border },
        style,
      ]}
    >
      <Text
        allowFontScaling={false}
        style={{ fontSize: size * 0.42, fontWeight: '600', color: palette.primaryDeep }}
      >
        {fallbackText}
      </Text>
      {address && address !== brokenUri && (
        <PictureView
          source={address}
          contentFit="cover"
          cachePolicy="memory-disk"
          transition={150}
          onError={() => setBrokenUri(address)}
          style={[StyleSheet.absoluteFill, { borderRadius: radius }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
  },
});
