import { useState } from 'react';

import { Field } from '@/core/form/Field';
import { plainNumber } from '@/core/form/plainNumber';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { wrongMeasure } from '@/core/profiles/wrongMeasure';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { zh } from '@/i18n/zh';

/** What is typed, and how it is asked for. */
export const TEXT_FIELDS = zh({
  real_name: { title: '姓名', hint: '请输入姓名', inputMode: 'text', maxLength: 30 },
  occupation: { title: '职业', hint: '请输入职业', inputMode: 'text', maxLength: 30 },
  height: { title: '身高', hint: '如 175（cm）', inputMode: 'decimal', maxLength: 8 },
  weight: { title: '体重', hint: '如 65（kg）', inputMode: 'decimal', maxLength: 8 },
} as const);

export type TextField = keyof typeof TEXT_FIELDS;

type FieldDialogProps = {
  /** Undefined while nothing is being edited. */
  field: TextField | undefined;
  value: string;
  onClose: () => void;
  /** Resolves to whether it was saved. */
  onSave: (field: TextField, text: string) => Promise<boolean>;
};

export function FieldDialog({ field, ...editing }: FieldDialogProps) {
  const { t } = useSettings();
  return (
    <Dialog isHeld open={!!field} label={field ? t(TEXT_FIELDS[field].title) : ''} onClose={editing.onClose}>
      {field && <FieldEditor key={field} field={field} {...editing} />}
    </Dialog>
  );
}

function FieldEditor({ field, value, onClose, onSave }: FieldDialogProps & { field: TextField }) {
  const { t } = useSettings();
  const [text, setText] = useState(value);
  const { title, hint, inputMode, maxLength } = TEXT_FIELDS[field];
  const [wrong, setWrong] = useState<string>();
  const save = async () => {
    const refusal = field === 'height' || field === 'weight' ? wrongMeasure(field, text) : undefined;
    setWrong(refusal);
    if (!refusal && (await onSave(field, text.trim()))) onClose();
  };
  return (
    <>
      <Field
        autoFocus
        label={t(title)}
        placeholder={t(hint)}
        inputMode={inputMode}
        maxLength={maxLength}
        value={text}
        error={wrong && t(wrong)}
        onChangeText={(typed) => setText(inputMode === 'text' ? typed : plainNumber(typed))}
      />
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} onPress={onClose} />
        <Button label={t('保存')} onPress={save} />
      </ButtonRow>
    </>
  );
}
