import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { CornerCross } from '@/core/screen/press/CornerCross';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { PAINT } from '../theme/paints';
import { hexToRgba } from '../theme/skins';
import { WHITE } from '../theme/tokens';

type SmartImageProps = {
  uri: string;
  size?: number;
  uploading?: boolean;
  /** A photo of a person is only seen in full when it is opened. */
  isHuman?: boolean;
  borderRadius?: number;
  onPress?: () => void;
  onRemove?: () => void;
};

/** The square picture of a row of attachments. */
export function SmartImage({
  uri,
  size = 80,
  uploading = false,
  isHuman = false,
  borderRadius = 20,
  onPress,
  onRemove,
}: SmartImageProps) {
  const { t, palette } = useSettings();
  const isVeiled = isHuman && !uploading;
  return (
    <View style={{ width: size, height: size }}>
      <Touch
        aria-label={t('查看图片')}
        aria-busy={uploading}
        disabled={!onPress || uploading}
        onPress={onPress}
        style={[styles.tile, { borderRadius, backgroundColor: palette.primaryLight }]}
      >
        {uploading ? (
          <LinearGradient
            colors={[PAINT.hyacinth, PAINT.amethyst]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.face}
          >
            <ActivityIndicator color={WHITE} />
          </LinearGradient>
        ) : (
          <PictureView
            source={{ uri }}
            contentFit="cover"
            transition={150}
            blurRadius={isVeiled ? 28 : 0}
            style={styles.face}
          />
        )}
        {isVeiled && (
          <View style={[styles.face, styles.veil]}>
            <Icon name="eye-off-outline" size={size >= 100 ? 22 : 18} color={WHITE} />
            {size >= 100 && (
              <Text size="note" style={styles.hint}>
                {t('点击查看')}
              </Text>
            )}
          </View>
        )}
      </Touch>
      {onRemove && <CornerCross label={t('移除图片')} onPress={onRemove} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, overflow: 'hidden' },
  face: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { gap: 4, backgroundColor: hexToRgba(PAINT.dusk, 0.34) },
  hint: { color: WHITE },
});
