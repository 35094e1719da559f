import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';

import { FORMULAS, saveAromaFormula } from './aromaApi';
import type { MadeBlend } from './aromaRecords';

const LONGEST_NAME = 24;

type FormulaNameSheetProps = { open: boolean; made: MadeBlend; onSaved: () => void; onClose: () => void };

/** Asks under which name a blend is kept. */
export function FormulaNameSheet({ open, made, onSaved, onClose }: FormulaNameSheetProps) {
  const { t } = useSettings();
  const [name, setName] = useState(made.blend.name);
  const [wasOpen, setWasOpen] = useState(open);
  if (open !== wasOpen) {
    setWasOpen(open);
    if (open) setName(made.blend.name);
  }
  const saveFormula = useWrite(
    async () => {
      await saveAromaFormula(name, made.purpose, made.blend);
      onSaved();
      onClose();
      showAlert(t('已收藏'), t('香方已保存到「我的香方」'));
    },
    {
      stale: [FORMULAS],
      otherwise: '网络异常，请稍后重试',
      onFailure: (reason) => showAlert(t('保存失败'), t(reason)),
    },
  );
  return (
    <Dialog isHeld open={open} label={t('为香方命名')} onClose={onClose}>
      <Field
        label={t('为香方命名')}
        placeholder={t('如：睡前安神方')}
        maxLength={LONGEST_NAME}
        value={name}
        onChangeText={setName}
      />
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} onPress={onClose} />
        <Button label={t('保存')} busy={saveFormula.isBusy} onPress={saveFormula.run} />
      </ButtonRow>
    </Dialog>
  );
}
