import { useState } from 'react';

import { Choices } from '@/core/form/Choices';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';

import type { PaintingStyle } from '../generation/personaApi';
import { RunFailure, RunPanel } from '../generation/RunPanel';
import { FIRST_STYLE } from './firstStyle';
import type { MyFigures } from './useMyFigures';

type CustomFigureCardProps = { styles: readonly PaintingStyle[]; figures: MyFigures };

/** Has the user painted as they describe themselves. */
export function CustomFigureCard({ styles, figures }: CustomFigureCardProps) {
  const { t } = useSettings();
  const [note, setNote] = useState('');
  const [style, setStyle] = useState(FIRST_STYLE);
  const { run, isRunning } = figures.custom;
  return (
    <Plaque title={t('AI 定制我的形象')} icon="brush-outline">
      <Text size="body" tone="sub">
        {t('描述你想要的样子，AI 会结合你的五行气质为你作画')}
      </Text>
      <TextBox
        multiline
        aria-label={t('AI 定制我的形象')}
        placeholder={t('例如：长发挽髻，披素色斗篷，站在雪中的梅树下')}
        value={note}
        onChangeText={setNote}
      />
      <Choices
        label={t('画风')}
        options={styles}
        nameOf={({ label }) => t(label)}
        isChosen={({ id }) => id === style}
        onChoose={({ id }) => setStyle(id)}
      />
      <Button
        icon="sparkles-outline"
        label={isRunning ? t('AI 正在作画…') : t('生成专属形象')}
        disabled={isRunning}
        onPress={() => void figures.paintCustom({ style, note })}
      />
      {isRunning ? <RunPanel run={run} /> : <RunFailure error={run.error} />}
    </Plaque>
  );
}
