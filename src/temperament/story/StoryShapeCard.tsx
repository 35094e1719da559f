import type { ReactNode } from 'react';

import { Choices } from '@/core/form/Choices';
import { Labelled } from '@/core/form/Labelled';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';

import type { ChoosingProps } from './PartnerCard';

type StoryShapeCardProps = ChoosingProps & { children: ReactNode };

/** How the story is told and painted. */
export function StoryShapeCard({ options, choices, onChoose, children }: StoryShapeCardProps) {
  const { t } = useSettings();
  return (
    <Plaque title={t('故事怎么讲？')} icon="book-outline">
      <Labelled label={t('题材')}>
        <Choices
          options={options.themes ?? []}
          nameOf={({ label }) => t(label)}
          isChosen={({ id }) => id === choices.theme}
          onChoose={({ id }) => onChoose({ theme: id })}
        />
      </Labelled>
      <Labelled label={t('画风')}>
        <Choices
          options={options.styles ?? []}
          nameOf={({ label }) => t(label)}
          isChosen={({ id }) => id === choices.style}
          onChoose={({ id }) => onChoose({ style: id })}
        />
      </Labelled>
      <TextBox
        multiline
        maxLength={200}
        placeholder={t('想加点什么？例如：在一场雨里相遇 / 一起煮一壶茶（可留空）')}
        value={choices.note}
        onChangeText={(note) => onChoose({ note })}
      />
      {children}
    </Plaque>
  );
}
