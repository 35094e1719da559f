import { setStringAsync } from 'expo-clipboard';
import { openBrowserAsync } from 'expo-web-browser';
import { useState } from 'react';
import { ActivityIndicator, Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { overApp } from '@/core/screen/layers/overApp';
import { Overlay } from '@/core/screen/layers/Overlay';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { hexToRgba } from '../theme/skins';
import { WHITE, BLACK } from '../theme/tokens';
import { QrResultSheet } from './QrResultSheet';

const LONG_PRESS_MS = 380;

type ImageViewerModalProps = { visible: boolean; uri?: string; onClose: () => void };

/** A picture on the whole screen; a long press reads the QR code in it. */
export function ImageViewerModal({ visible, uri, onClose }: ImageViewerModalProps) {
  const { t } = useSettings();
  const { top, bottom } = useSafeAreaInsets();
  const [isScanning, setIsScanning] = useState(false);
  const [code, setCode] = useState('');
  const [isCodeShown, setIsCodeShown] = useState(false);

  const scan = async () => {
    if (!uri || isScanning) return;
    setIsScanning(true);
    const reader = await import('./readCodes').catch(() => undefined);
    const text = await reader?.decodeQrFromUri(uri);
    setIsScanning(false);
    if (text) {
      setCode(text);
      setIsCodeShown(true);
    } else {
      showAlert(t('未识别到二维码'), t('如果图片里确有二维码，换一张更清晰的再试'));
    }
  };

  const openCode = async () => {
    setIsCodeShown(false);
    try {
      await overApp(() => openBrowserAsync(code));
    } catch {
      showAlert(t('打不开这个链接'), t('请复制后在浏览器中打开'));
    }
  };

  const copyCode = async () => {
    // A browser may refuse: then the text stays there to be copied again.
    if (!(await setStringAsync(code))) return;
    setIsCodeShown(false);
    showAlert(t('已复制'), t('二维码内容已复制到剪贴板'));
  };

  return (
    <Overlay open={visible} label={t('图片')} onClose={onClose}>
      {(presence) => (
        <Animated.View style={[styles.backdrop, { opacity: presence }]}>
          {!!uri && (
            <Pressable
              aria-label={t('图片')}
              delayLongPress={LONG_PRESS_MS}
              onLongPress={scan}
              style={StyleSheet.absoluteFill}
            >
              <PictureView source={{ uri }} contentFit="contain" transition={120} style={styles.fill} />
            </Pressable>
          )}
          {isScanning ? (
            <View style={styles.veil}>
              <ActivityIndicator color={WHITE} />
              <Text style={styles.light}>{t('正在识别二维码…')}</Text>
            </View>
          ) : (
            <Text size="detail" style={[styles.light, styles.hint, { bottom: bottom + 24 }]}>
              {t('长按图片可识别二维码')}
            </Text>
          )}
          <Touch aria-label={t('关闭')} onPress={onClose} style={[styles.close, { top: top + 12 }]}>
            <Icon name="close" size={22} color={WHITE} />
          </Touch>
          <QrResultSheet
            visible={isCodeShown}
            content={code}
            onOpen={openCode}
            onCopy={copyCode}
            onClose={() => setIsCodeShown(false)}
            labels={{
              title: t('识别到二维码'),
              open: t('在澄岚内打开链接'),
              copy: t('复制内容'),
              cancel: t('取消'),
            }}
          />
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { flex: 1, backgroundColor: hexToRgba(BLACK, 0.96) },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: hexToRgba(BLACK, 0.45),
    pointerEvents: 'none',
  },
  light: { color: WHITE },
  hint: { position: 'absolute', alignSelf: 'center', opacity: 0.7, pointerEvents: 'none' },
  close: {
    position: 'absolute',
    end: 16,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.16),
  },
});
