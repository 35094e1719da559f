import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { WHITE, BRAND } from '@/core/theme/tokens';

type AvatarBadgeProps = {
  name: string;
  avatar?: string;
  badge: string;
  /** It is the user's own archive. */
  self?: boolean;
};

/** Somebody's picture, or the first character of their name, with what they are to the user. */
export function AvatarBadge({ name, avatar, badge, self = false }: AvatarBadgeProps) {
  const { palette, t, fs } = useSettings();
  const width = Math.min(fs(64), 88);
  const ground = { backgroundColor: self ? BRAND : palette.primaryLight };
  const ink = self && styles.white;
  return (
    <View style={[styles.frame, { width }]}>
      <View aria-hidden style={[styles.picture, ground]}>
        <Text size="heading" weight="700" tone="primaryDeep" style={ink}>
          {[...name][0] ?? t('澄')}
        </Text>
        {!!avatar && (
          <PictureView
            source={{ uri: avatar }}
            contentFit="cover"
            transition={120}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <View style={[styles.edge, { maxWidth: width + 20, backgroundColor: palette.card }]}>
        <Text
          size="mark"
          weight="600"
          tone="primaryDeep"
          numberOfLines={2}
          style={[styles.badge, ground, ink]}
        >
          {t(badge)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  picture: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  edge: {
    marginTop: -10,
    // A long word may reach into the room beside the picture.
    marginHorizontal: -10,
    padding: 1.5,
    borderRadius: 10.5,
  },
  badge: {
    paddingVertical: 1,
    paddingHorizontal: 7,
    borderRadius: 9,
    overflow: 'hidden',
    textAlign: 'center',
  },
  white: { color: WHITE },
});
