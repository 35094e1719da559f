import { useCameraPermissions, type CameraView } from 'expo-camera';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GlassButton, ON_PICTURE } from '@/core/camera/cameraParts';
import { CameraRefused } from '@/core/camera/CameraRefused';
import { CodeCamera } from '@/core/images/CodeCamera';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { PictureView } from '@/core/screen/PictureView';
import { SpokenTitle } from '@/core/screen/SpokenTitle';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BLACK } from '@/core/theme/tokens';

import { RelationSheet } from './RelationSheet';
import { ResultCard } from './ResultCard';
import { ScanFrame } from './ScanFrame';
import { useScanner, type Scanner } from './useScanner';

/** Reads codes and recognises things: whatever is held before the camera. */
export function ScanScreen() {
  const [permission, ask] = useCameraPermissions();
  const scanner = useScanner();
  const { invitation } = scanner;
  const shouldAsk = !!permission && !permission.granted && permission.canAskAgain;
  useEffect(() => {
    if (shouldAsk) void ask();
  }, [shouldAsk, ask]);

  return (
    <View style={styles.page}>
      <StatusBar hidden style="light" />
      <PaletteScope dark={ON_PICTURE}>
        {permission?.granted && <Finder scanner={scanner} />}
        {permission?.granted === false && (
          <CameraRefused
            canAskAgain={permission.canAskAgain}
            onAsk={ask}
            onAlbum={() => void scanner.pickImageFromLibraryUnified()}
          />
        )}
      </PaletteScope>
      <ResultCard result={scanner.result} onAsk={scanner.askAssistant} onClose={scanner.closeCard} />
      <RelationSheet
        inviterName={invitation.inviterName}
        isJoining={invitation.isJoining}
        onChoose={(relation) => void invitation.join(relation)}
        onCancel={invitation.cancel}
      />
    </View>
  );
}

type Facing = 'back' | 'front';

/** Some cameras show their picture without telling. */
const READY_MS = 500;

function Finder({ scanner }: { scanner: Scanner }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraView>(null);
  const [facing, setFacing] = useState<Facing>('back');
  const [ready, setReady] = useState<Facing>();
  const [hasTorch, setHasTorch] = useState(false);
  const { phase, photo, isBusy } = scanner;
  const isReady = ready === facing;
  useEffect(() => {
    const limit = setTimeout(() => setReady((now) => now ?? 'back'), READY_MS);
    return () => clearTimeout(limit);
  }, []);

  const turn = () => {
    setFacing(facing === 'back' ? 'front' : 'back');
    setHasTorch(false);
  };

  return (
    <>
      <SpokenTitle>{t('扫一扫')}</SpokenTitle>
      <CodeCamera
        key={facing}
        ref={camera}
        facing={facing}
        enableTorch={hasTorch && facing === 'back'}
        onCameraReady={() => setReady(facing)}
        onCode={scanner.scan}
        style={StyleSheet.absoluteFill}
      />
      {photo && <PictureView source={{ uri: photo }} contentFit="cover" style={StyleSheet.absoluteFill} />}
      {!isReady && (
        <View style={[styles.veil, styles.untouched]}>
          <ActivityIndicator color={WHITE} />
          <Text size="body">{t('相机启动中...')}</Text>
        </View>
      )}
      <View style={styles.scene}>
        {isReady && phase === 'scanning' && <ScanFrame hint={t('将二维码或物品放入框内，自动识别')} />}
      </View>
      {phase === 'paused' && (
        <Touch onPress={scanner.resume} style={styles.veil}>
          <View style={styles.pill}>
            <Text size="body" weight="600">
              {t('自动识别已暂停 · 轻触恢复')}
            </Text>
          </View>
        </Touch>
      )}
      <View style={[styles.top, { paddingTop: top + 8 }]}>
        <GlassButton icon="close" label={t('关闭')} onPress={router.back} />
        <GlassButton
          icon={hasTorch ? 'flashlight' : 'flashlight-outline'}
          label={t('手电筒')}
          isOn={hasTorch}
          disabled={facing === 'front'}
          onPress={() => setHasTorch(!hasTorch)}
        />
      </View>
      <View style={[styles.bottom, { paddingBottom: Math.max(bottom, 8) + 10 }]}>
        <GlassButton icon="camera-reverse-outline" label={t('翻转')} isNamed onPress={turn} />
        <Touch
          aria-label={isBusy ? t('拍照识别') : undefined}
          aria-busy={isBusy}
          disabled={isBusy}
          onPress={() => void scanner.takePicture(camera.current)}
          style={styles.capture}
        >
          <AccentFill />
          {isBusy ? (
            <ActivityIndicator color={WHITE} />
          ) : (
            <>
              <Text size="heading" weight="700">
                {t('拍照识别')}
              </Text>
              <Text size="mark" tone="sub" style={styles.centred}>
                {t('识物 · 望诊 · 花草 · 翻译')}
              </Text>
            </>
          )}
        </Touch>
        <GlassButton
          icon="images-outline"
          label={t('相册')}
          isNamed
          disabled={isBusy}
          onPress={() => void scanner.pickImageFromLibraryUnified()}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BLACK },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: hexToRgba(PAINT.midnight, 0.55),
  },
  untouched: { pointerEvents: 'none' },
  pill: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: hexToRgba(PAINT.midnight, 0.7),
  },
  scene: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  bottom: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
  },
  capture: {
    flexShrink: 1,
    minWidth: 170,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 32,
    overflow: 'hidden',
  },
  centred: { textAlign: 'center' },
});
