import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { WHITE, BLACK } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { CAMERA_MODES, type CameraMode } from './cameraModes';

/** Covers the live picture while the photo is being read. */
export function Recognising({ photo, mode }: { photo: string; mode: CameraMode }) {
  const { t } = useSettings();
  return (
    <View role="progressbar" style={[StyleSheet.absoluteFill, styles.veil]}>
      <PictureView
        source={{ uri: photo }}
        contentFit="cover"
        style={[StyleSheet.absoluteFill, styles.photo]}
      />
      <ActivityIndicator size="large" color={WHITE} />
      <Text size="heading" weight="600">
        {mode === 'auto'
          ? t('AI 正在识别…')
          : tpl(t, 'AI 正在分析{mode}…', { mode: t(CAMERA_MODES[mode].label) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', gap: 18, backgroundColor: BLACK },
  photo: { opacity: 0.5 },
});
