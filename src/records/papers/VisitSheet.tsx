import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { useForm } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { zh } from '@/i18n/zh';

import { addVisit, changeVisit, VISIT_RECORDS, type VisitRecord } from './papersApi';
import { VISIT_FIELDS, visitTexts, wrongVisit } from './visitRecord';

type VisitSheetProps = {
  /** Without an id it is a new one; undefined while the sheet is closed. */
  visit: Partial<VisitRecord> | undefined;
  onClose: () => void;
};

export function VisitSheet({ visit, onClose }: VisitSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet
      hasFoot
      isHeld
      open={!!visit}
      title={t(visit?.id === undefined ? '新增就诊记录' : '编辑就诊记录')}
      onClose={onClose}
    >
      {visit && <VisitForm key={visit.id ?? 'new'} visit={visit} onClose={onClose} />}
    </Sheet>
  );
}

function VisitForm({ visit, onClose }: { visit: Partial<VisitRecord>; onClose: () => void }) {
  const { t } = useSettings();
  const { values, edits, change } = useForm(visitTexts(visit));
  const tell = (reason: string) => showAlert(t('提示'), t(reason));
  const save = useWrite(
    async () => {
      await (visit.id === undefined ? addVisit(visitTexts(values)) : changeVisit(visit.id, edits));
      onClose();
    },
    { stale: [VISIT_RECORDS], otherwise: zh('保存失败'), onFailure: tell },
  );

  const handleSave = () => {
    const wrong = wrongVisit(visitTexts(values));
    if (wrong) tell(wrong);
    else void save.run();
  };

  return (
    <>
      <SheetContent>
        {VISIT_FIELDS.map(({ field, label, placeholder, maxLength, missing, isLong }) => (
          <Field
            key={field}
            required={!!missing}
            label={t(label)}
            placeholder={t(placeholder)}
            maxLength={maxLength}
            multiline={isLong}
            numberOfLines={isLong ? 3 : undefined}
            value={values[field]}
            onChangeText={(text) => change({ [field]: text })}
          />
        ))}
      </SheetContent>
      <SheetFoot>
        <ButtonRow>
          <Button kind="quiet" label={t('取消')} onPress={onClose} />
          <Button label={t(save.isBusy ? '保存中…' : '保存')} disabled={save.isBusy} onPress={handleSave} />
        </ButtonRow>
      </SheetFoot>
    </>
  );
}
