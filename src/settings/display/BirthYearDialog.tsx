import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { changeProfile, PROFILE } from '@/core/profiles/profileApi';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { useThisYear } from '@/core/screen/presence/useClock';
import { Text } from '@/core/screen/Text';

type BirthYearDialogProps = { open: boolean; onClose: () => void; onAnswered: () => void };

const YOUNGEST = 2;
const OLDEST = 17;

/** Strangers cannot reach a child by its birth, also when somebody leaves the form for children. */
export function BirthYearDialog({ open, onClose, onAnswered }: BirthYearDialogProps) {
  const { t } = useSettings();
  const [year, setYear] = useState<number>();
  const thisYear = useThisYear();
  const years = Array.from({ length: OLDEST - YOUNGEST + 1 }, (_, place) => thisYear - YOUNGEST - place);
  const { run, isBusy } = useWrite((born: number) => changeProfile({ birth_time: String(born) }), {
    stale: [PROFILE],
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  const save = async () => {
    if (year && (await run(year))) onAnswered();
  };
  return (
    <Dialog open={open} label={t('孩子是哪一年出生的？')} onClose={onClose}>
      <Text role="heading" size="heading" weight="700">
        {t('孩子是哪一年出生的？')}
      </Text>
      <Text tone="sub">{t('未满 14 岁的孩子，陌生人一直联系不到，切换回标准版也一样。')}</Text>
      <Choices
        label={t('孩子是哪一年出生的？')}
        options={years}
        isChosen={(one) => one === year}
        onChoose={setYear}
      />
      <Button label={t('切换到儿童版')} disabled={!year} busy={isBusy} onPress={() => void save()} />
      <Button kind="quiet" label={t('只是借手机给孩子')} disabled={isBusy} onPress={onAnswered} />
    </Dialog>
  );
}
