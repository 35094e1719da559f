import { CameraView, useCameraPermissions } from 'expo-camera';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Text } from '@/core/screen/Text';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { CAMERA_MODES, type Mode } from './cameraModes';
import { FlashButton, GlassButton, ON_PICTURE, Shutter } from '@/core/camera/cameraParts';
import { CameraRefused } from '@/core/camera/CameraRefused';
import { GuideFrame } from '@/core/camera/GuideFrame';
import { CameraModeChoice } from './CameraModeChoice';
import { Recognising } from './Recognising';
import { ScanSheet } from './ScanSheet';
import { useCamera } from '@/core/camera/useCamera';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { BLACK } from '@/core/theme/tokens';
import { useInspection, type Inspection } from './useInspection';

/** Photographs a part of the body, or anything else, and tells what can be seen in it. */
export function CameraScreen() {
  const [permission, ask] = useCameraPermissions();
  const inspection = useInspection();
  const shouldAsk = !!permission && !permission.granted && permission.canAskAgain;
  useEffect(() => {
    if (shouldAsk) void ask();
  }, [shouldAsk, ask]);

  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      <PaletteScope dark={ON_PICTURE}>
        {permission?.granted && <Viewfinder inspection={inspection} />}
        {permission?.granted === false && (
          <CameraRefused canAskAgain={permission.canAskAgain} onAsk={ask} onAlbum={inspection.choose} />
        )}
        {inspection.isBusy && inspection.photo && (
          <Recognising photo={inspection.photo} mode={inspection.mode} />
        )}
      </PaletteScope>
      <ScanSheet inspection={inspection} />
    </View>
  );
}

function Viewfinder({ inspection }: { inspection: Inspection }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { top, bottom } = useSafeAreaInsets();
  const camera = useCamera({ quality: 0.85 });
  const { mode, isBusy } = inspection;
  const readsPhotos = useRemoteConfig().flag('READS_PHOTOS', true);
  const { tip, unread, guide }: Mode = CAMERA_MODES[mode];
  const title = useScreenTitle(t('AI 相机'));
  return (
    <>
      <CameraView {...camera.view} style={StyleSheet.absoluteFill} />
      <View style={[styles.top, { paddingTop: top + 8 }]}>
        <GlassButton icon="close" label={t('关闭')} onPress={router.back} />
        <Text {...title} size="heading" weight="600" style={styles.title}>
          {t('AI 相机')}
        </Text>
        <FlashButton camera={camera} />
      </View>
      <View style={styles.scene}>
        <View style={styles.tip}>
          <Text size="detail" style={styles.centred}>
            {t(camera.state === 'failed' ? '相机启动失败，请稍后重试' : (!readsPhotos && unread) || tip)}
          </Text>
        </View>
        <GuideFrame guide={guide} />
      </View>
      <View style={[styles.bottom, { paddingBottom: Math.max(bottom, 12) }]}>
        <CameraModeChoice mode={mode} onChoose={inspection.setMode} />
        <View style={styles.controls}>
          <GlassButton
            icon="camera-reverse-outline"
            label={t('翻转')}
            isNamed
            disabled={isBusy}
            onPress={camera.turn}
          />
          <Shutter
            icon="scan"
            label={t('拍照')}
            isBusy={isBusy}
            disabled={isBusy || camera.state !== 'ready'}
            onPress={() => void inspection.inspect(camera.take)}
          />
          <GlassButton
            icon="images-outline"
            label={t('相册')}
            isNamed
            disabled={isBusy}
            onPress={inspection.choose}
          />
        </View>
        <Text size="note" tone="sub" style={styles.centred}>
          {t(isBusy ? 'AI 识别中…' : '点击拍摄并识别')}
        </Text>
      </View>
    </>
  );
}

const BAR = hexToRgba(PAINT.midnight, 0.5);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BLACK },
  centred: { textAlign: 'center' },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingBottom: 8,
    backgroundColor: BAR,
  },
  title: { flex: 1, textAlign: 'center' },
  scene: { flex: 1, alignItems: 'center', paddingVertical: 14, gap: 12, pointerEvents: 'none' },
  tip: {
    maxWidth: '96%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: hexToRgba(PAINT.midnight, 0.62),
  },
  bottom: { gap: 12, paddingTop: 12, backgroundColor: BAR },
  controls: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
