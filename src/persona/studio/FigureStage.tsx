import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { DigitalHumanAvatar } from '../digitalHuman';
import type { PersonaImage, PersonaMe } from '../generation/personaApi';
import { RunFailure, RunPanel } from '../generation/RunPanel';
import { FIRST_STYLE } from './firstStyle';
import type { MyFigures } from './useMyFigures';

/** A painting that has only begun shows that much already. */
const LEAST_PERCENT = 8;

type FigureStageProps = {
  me: PersonaMe;
  figures: MyFigures;
  onShare: (image: PersonaImage) => void;
};

/** The figure in use, else the one of the chosen style or of the type, and what can be done with it. */
export function FigureStage({ me, figures, onShare }: FigureStageProps) {
  const { t, palette } = useSettings();
  const [style, setStyle] = useState(FIRST_STYLE);
  const { run, isRunning } = figures.preset;

  const presetOf = (id: string) => me.presets.find((preset) => preset.style === id && preset.ready);
  const isReady = !!presetOf(style);
  const image = me.current ?? presetOf(style)?.image;

  return (
    <View style={styles.block}>
      <View style={[styles.frame, { backgroundColor: palette.card, borderColor: palette.primary }]}>
        {image?.url ? (
          <PictureView
            source={{ uri: image.url }}
            contentFit="cover"
            transition={200}
            accessibilityLabel={t('我的数字人')}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <DigitalHumanAvatar names={[me.constitution?.code]} style={styles.known} />
        )}
        {isRunning && (
          <View style={styles.veil}>
            <ActivityIndicator size="large" color={WHITE} />
            <Text size="heading" weight="700" style={styles.light}>
              {`${Math.max(run.percent, LEAST_PERCENT)}%`}
            </Text>
          </View>
        )}
      </View>
      <Choices
        label={t('画风')}
        options={me.styles ?? []}
        nameOf={({ id, label }) => (presetOf(id) ? `${t(label)} ✓` : t(label))}
        isChosen={({ id }) => id === style}
        onChoose={({ id }) => setStyle(id)}
      />
      {isReady && image ? (
        <>
          {image.source === 'ai' && !image.isActive && (
            <Button icon="person-circle-outline" label={t('设为形象')} onPress={() => figures.wear(image)} />
          )}
          <ButtonRow>
            <Button
              kind="quiet"
              icon="download-outline"
              label={t('保存')}
              onPress={() => figures.save(image)}
            />
            <Button kind="quiet" icon="planet-outline" label={t('发布')} onPress={() => onShare(image)} />
          </ButtonRow>
        </>
      ) : (
        <Button
          icon="color-palette-outline"
          label={isRunning ? t('生成中…') : t('生成这个画风的形象')}
          disabled={isRunning}
          // The button says by itself how it gets on.
          onPress={() => void figures.paintPreset(style)}
        />
      )}
      {isRunning ? <RunPanel run={run} /> : <RunFailure error={run.error} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  frame: {
    width: '80%',
    maxWidth: 360,
    aspectRatio: 0.72,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1,
    borderRadius: 26,
    overflow: 'hidden',
  },
  known: { width: '100%', height: '88%' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: hexToRgba(PAINT.midnight, 0.62),
  },
  light: { color: WHITE },
});
