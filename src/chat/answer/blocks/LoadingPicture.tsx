import { useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { useRichPalette } from '../richPalette';

type LoadingPictureProps = {
  uri: string;
  label?: string;
  onPress?: () => void;
  /** What lies on the picture once it is there. */
  children?: ReactNode;
};

/** Fills its frame with a picture that says how its loading goes, and can be tried again. */
export function LoadingPicture({ uri, label, onPress, children }: LoadingPictureProps) {
  const { t } = useSettings();
  const colors = useRichPalette();
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const retry = () => {
    setAttempt(attempt + 1);
    setState('loading');
  };

  if (state === 'failed') {
    return (
      <Touch onPress={retry} style={[styles.fill, styles.centred]}>
        <Icon name="refresh" size={18} color={colors.secondary} />
        <Text size="note" color={colors.secondary}>
          {t('图片加载失败，点击重试')}
        </Text>
      </Touch>
    );
  }
  const picture = (
    <>
      <PictureView
        key={attempt}
        source={{ uri }}
        contentFit="contain"
        transition={200}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
        style={styles.fill}
      />
      {state === 'loading' && (
        <View style={[StyleSheet.absoluteFill, styles.centred]}>
          <ActivityIndicator size="small" color={colors.primary} />
        </View>
      )}
      {state === 'loaded' && children}
    </>
  );
  return onPress ? (
    <Touch role="link" aria-label={label} onPress={onPress} style={styles.fill}>
      {picture}
    </Touch>
  ) : (
    <View role="img" aria-label={label} style={styles.fill}>
      {picture}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  centred: { alignItems: 'center', justifyContent: 'center', gap: 8 },
});
