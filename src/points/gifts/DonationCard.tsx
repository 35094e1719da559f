import { useState } from 'react';

import { Choices } from '@/core/form/Choices';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { PointsCard } from '../look/PointsCard';
import type { FubaoDonationObject } from '../pointsApi';

type DonationCardProps = {
  objects: readonly FubaoDonationObject[];
  isBusy: boolean;
  onGive: (objectKey: string, note: string, onDone: () => void) => void;
};

const LONGEST_NOTE = 120;

/** Points given away, with a wish. */
export function DonationCard({ objects, isBusy, onGive }: DonationCardProps) {
  const { t } = useSettings();
  const [chosenKey, setChosenKey] = useState('prayer');
  const [note, setNote] = useState('');
  const chosen = objects.find(({ key }) => key === chosenKey);
  return (
    <PointsCard>
      <Choices
        label={t('布施与祈福')}
        options={objects}
        nameOf={({ name }) => t(name)}
        isChosen={({ key }) => key === chosenKey}
        onChoose={({ key }) => setChosenKey(key)}
      />
      {chosen && (
        <>
          <Text size="body" tone="sub">
            {t(chosen.value)}
          </Text>
          <TextBox
            value={note}
            onChangeText={setNote}
            maxLength={LONGEST_NOTE}
            placeholder={t('填写祈福对象或心愿（选填）')}
          />
          <Button
            label={tpl(t, '布施 {n} 福气', { n: chosen.cost })}
            busy={isBusy}
            onPress={() => onGive(chosen.key, note, () => setNote(''))}
          />
        </>
      )}
    </PointsCard>
  );
}
