import { CameraView } from 'expo-camera';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PageLayer } from '@/core/screen/layers/PageLayer';
import { Text } from '@/core/screen/Text';
import { PaletteScope } from '@/core/theme/PaletteScope';

import { FlashButton, GlassButton, ON_PICTURE, Shutter } from '@/core/camera/cameraParts';
import { useCamera } from '@/core/camera/useCamera';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BLACK } from '@/core/theme/tokens';

type CameraProps = { onPhoto: (uri: string) => void; onAlbum: () => void; onClose: () => void };

/** Takes one photo without leaving the screen beneath. */
export function PhotoCamera({ open, ...camera }: CameraProps & { open: boolean }) {
  const { t } = useSettings();
  return (
    <PageLayer open={open} label={t('拍照')} onClose={camera.onClose}>
      <Camera {...camera} />
    </PageLayer>
  );
}

function Camera({ onPhoto, onAlbum, onClose }: CameraProps) {
  const { t } = useSettings();
  const { top, bottom } = useSafeAreaInsets();
  const camera = useCamera();
  const [isTaking, setIsTaking] = useState(false);

  const take = async () => {
    setIsTaking(true);
    try {
      onPhoto(await camera.take());
    } catch (error) {
      console.error('take photo error:', error);
      showAlert(t('提示'), t('拍照失败，请再试一次'));
    }
    setIsTaking(false);
  };

  return (
    <View style={styles.page}>
      <CameraView {...camera.view} style={StyleSheet.absoluteFill} />
      {camera.state !== 'ready' && (
        <View style={[StyleSheet.absoluteFill, styles.starting]}>
          {camera.state === 'starting' && <ActivityIndicator size="large" color={WHITE} />}
          <PaletteScope dark={ON_PICTURE}>
            <Text>{t(camera.state === 'starting' ? '相机启动中...' : '相机启动失败，请稍后重试')}</Text>
          </PaletteScope>
        </View>
      )}
      <View style={[styles.bar, { top: top + 12 }]}>
        <GlassButton icon="close" label={t('关闭')} onPress={onClose} />
        <View style={styles.pair}>
          <FlashButton camera={camera} />
          <GlassButton icon="camera-reverse-outline" label={t('切换镜头')} onPress={camera.turn} />
        </View>
      </View>
      <View style={[styles.bar, { bottom: bottom + 36 }]}>
        <GlassButton icon="images-outline" label={t('相册')} onPress={onAlbum} />
        <Shutter
          label={t('拍照')}
          isBusy={isTaking}
          disabled={isTaking || camera.state !== 'ready'}
          onPress={take}
        />
        <View style={styles.counterweight} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BLACK },
  starting: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    backgroundColor: hexToRgba(PAINT.midnight, 0.6),
  },
  bar: {
    position: 'absolute',
    start: 20,
    end: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pair: { flexDirection: 'row', gap: 8 },
  counterweight: { width: 56 },
});
