import { CameraView } from 'expo-camera';
import { useImperativeHandle, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { useCamera } from '@/core/camera/useCamera';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

type SelfViewProps = {
  /** Takes a picture; null until the camera can. */
  ref: Ref<() => Promise<string>>;
  onClose: () => void;
};

/** The user's own picture, for the user alone. */
export function SelfView({ ref, onClose }: SelfViewProps) {
  const { t } = useSettings();
  const { state, view, take } = useCamera({ lens: 'front' });
  useImperativeHandle(ref, () => (state === 'ready' ? take : null) as () => Promise<string>);
  return (
    <View style={styles.frame}>
      <CameraView {...view} mirror style={StyleSheet.absoluteFill} />
      {state === 'starting' && <ActivityIndicator color={WHITE} style={StyleSheet.absoluteFill} />}
      <View style={styles.badge}>
        <Text size="mark" weight="600" style={styles.light}>
          {t('视频中')}
        </Text>
      </View>
      <Touch aria-label={t('关闭视频')} onPress={onClose} style={styles.close}>
        <Icon name="close-circle" size={22} color={WHITE} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 8,
    end: 16,
    width: 104,
    height: 140,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: PAINT.dusk,
  },
  badge: {
    position: 'absolute',
    bottom: 8,
    alignSelf: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: hexToRgba(PAINT.midnight, 0.55),
  },
  light: { color: WHITE },
  close: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
