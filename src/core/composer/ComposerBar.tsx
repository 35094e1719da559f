import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '../theme/skins';

import { WHITE } from '../theme/tokens';
import { BarButton } from './BarButton';
import { KeyboardGlyph } from './KeyboardGlyph';

type ComposerBarProps = {
  /** One writes in it. */
  isRaised: boolean;
  /** Opens the camera, from beside the bar; without it the bar has the whole width. */
  onCamera?: () => void;
  children: ReactNode;
};

/** Holds what a message is made of, at the foot of a screen. */
export function ComposerBar({ isRaised, onCamera, children }: ComposerBarProps) {
  const { palette, isDark, t } = useSettings();
  const edge = isDark ? palette.border : WHITE;
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.bar,
          {
            backgroundColor: hexToRgba(palette.card, isDark ? 0.92 : 0.96),
            borderColor: isRaised ? hexToRgba(palette.primary, 0.45) : edge,
          },
        ]}
      >
        {children}
      </View>
      {onCamera && (
        <View style={styles.beside}>
          <BarButton label={t('拍照识别')} onPress={onCamera}>
            <Icon name="camera-outline" size={25} />
          </BarButton>
        </View>
      )}
    </View>
  );
}

type ComposerLineProps = { isVoice: boolean; onVoice: (isVoice: boolean) => void; children: ReactNode };

/** The line in which one writes or speaks. */
export function ComposerLine({ isVoice, onVoice, children }: ComposerLineProps) {
  const { t } = useSettings();
  return (
    <View style={styles.line}>
      <BarButton
        label={isVoice ? t('切换到文字输入') : t('切换到语音输入')}
        onPress={() => onVoice(!isVoice)}
      >
        {isVoice ? <KeyboardGlyph /> : <Icon name="mic-outline" size={24} />}
      </BarButton>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    paddingStart: 16,
    paddingEnd: 10,
  },
  bar: {
    flex: 1,
    minWidth: 0,
    padding: 4,
    borderRadius: 27,
    borderWidth: 1,
    boxShadow: '0 8px 30px rgba(60, 34, 140, 0.12)',
  },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  beside: { paddingVertical: 5 },
});
