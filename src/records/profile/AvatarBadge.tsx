import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE, BRAND } from '@/core/theme/tokens';

/** By day and by night white can be read on both. */
const OWN = BRAND;
const MEMBER = PAINT.khaki;

type AvatarBadgeProps = {
  name: string;
  avatar?: string;
  badge: string;
  /** It is the user's own archive. */
  self?: boolean;
};

/** Somebody's picture, or the first character of their name, with what they are to the user. */
export function AvatarBadge({ name, avatar, badge, self = false }: AvatarBadgeProps) {
  const { palette, t } = useSettings();
  const color = self ? OWN : MEMBER;
  return (
    <View style={styles.frame}>
      <View style={[styles.picture, { backgroundColor: color }]}>
        <Text size="heading" weight="700" style={styles.white}>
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
      <View style={[styles.badge, { backgroundColor: color, borderColor: palette.card }]}>
        <Text size="mark" weight="600" numberOfLines={2} style={[styles.white, styles.centred]}>
          {t(badge)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 64, alignItems: 'center' },
  picture: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  badge: {
    marginTop: -10,
    // A long word may reach into the room beside the picture.
    maxWidth: 84,
    marginHorizontal: -10,
    paddingVertical: 1,
    paddingHorizontal: 7,
    borderRadius: 9,
    borderWidth: 1.5,
  },
  white: { color: WHITE },
  centred: { textAlign: 'center' },
});
