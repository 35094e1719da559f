import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { useAvatarChange } from './useAvatarChange';

/** The user's picture, which a press changes. */
export function AvatarFrame({ uri, name }: { uri?: string; name?: string }) {
  const { palette, isLargeType, t } = useSettings();
  const { handleChangeAvatar, isUploading } = useAvatarChange();
  return (
    <Touch
      aria-label={isUploading ? t('更换头像') : undefined}
      aria-busy={isUploading}
      disabled={isUploading}
      onPress={handleChangeAvatar}
      style={[styles.frame, { backgroundColor: palette.primaryLight }]}
    >
      {uri ? (
        <View aria-hidden>
          <UserAvatar uri={uri} name={name} size={112} radius={0} />
        </View>
      ) : (
        <Icon name="person" size={52} tone="primary" />
      )}
      <View style={styles.strip}>
        {isUploading ? (
          <ActivityIndicator color={WHITE} />
        ) : (
          <>
            {!isLargeType && <Icon name="camera" size={15} color={WHITE} />}
            <Text size="mark" numberOfLines={2} style={styles.light}>
              {t('更换头像')}
            </Text>
          </>
        )}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    width: 120,
    height: 120,
    borderRadius: 60,
    borderWidth: 4,
    borderColor: WHITE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(PAINT.dusk, 0.55),
  },
  // The circle is narrow at its foot.
  light: { maxWidth: 80, color: WHITE, textAlign: 'center' },
});
