/*
 * Runs the genetic form from opening to saving. Values start from the kept record, a reading lays
 * its fields over them, and the user's changes come last. `recognize` chooses a file, has it read
 * and opens the form; `handleSave` trims, checks and then writes.
 */
import { useState } from 'react';

import { DeclinedError } from '@/core/consent/declined';
import { showAlert } from '@/core/dialogs/showAlert';
import { useAskBeforeLeaving, useForm } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';

import { chooseReport, type GeneticSource } from './chooseReport';
import { enteredTexts, recogniseReport, saveGenetic, type GeneticRecord } from './geneticApi';
import { geneticTexts, wrongGenetic, type GeneticTexts } from './geneticRecord';

/** What was read of a report, and how much it was. */
type Reading = { fields: Partial<GeneticTexts>; fileName: string; count: number };

/** The texts that say something. */
const told = (fields: Record<string, unknown> = {}) =>
  Object.entries(fields).filter(([, value]) => typeof value === 'string' && value.trim());

/** The form over the kept record: first what a report says, then what the user has typed. */
export function useGeneticForm(record: GeneticRecord | null) {
  const { t } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const [reading, setReading] = useState<Reading>();
  const [running, setRunning] = useState<GeneticSource>();
  const { values, edits, change, isChanged, forgetChanges } = useForm(enteredTexts(record), reading?.fields);
  const tell = (reason: string) => showAlert(t('提示'), t(reason));

  // The reading has to go as well, or its fields would fill the form the next time it opens.
  const close = () => {
    setIsOpen(false);
    setReading(undefined);
    forgetChanges();
  };
  // A reading counts as unsaved work even if the user typed nothing.
  useAskBeforeLeaving({ isChanged: isOpen && (isChanged || !!reading), forgetChanges: close });

  const handleManual = () => {
    setReading(undefined);
    forgetChanges();
    setIsOpen(true);
  };

  const recognize = async (source: GeneticSource) => {
    // One reading at a time, whichever source it came from.
    if (running) return;
    const file = await chooseReport(source);
    if (!file) return;
    // Set after the choice, so backing out of the picker shows no progress.
    setRunning(source);
    try {
      const reply = await recogniseReport(file);
      const fields = told(reply?.fields);
      // A reply without a single non-blank text leaves the form as it was.
      if (!fields.length) return showAlert(t('识别失败'), t('未能从报告中提取到有效字段，请手动输入'));
      const fileName = reply?.fileName ?? file.name;
      setReading({ fields: Object.fromEntries(fields), fileName, count: fields.length });
      setIsOpen(true);
    } catch (error) {
      // The user has just declined consent themselves, so there is no failure to tell.
      if (error instanceof DeclinedError) return;
      showAlert(t('识别失败'), t(reasonOf(error, '识别失败，请重试')));
    } finally {
      // Runs after the early returns above too, so the tiles become usable again.
      setRunning(undefined);
    }
  };

  const save = useWrite(
    async (after: GeneticTexts) => {
      // The trimmed, checked texts replace the `after` in `edits`; the rest of `edits` stays. A
      // failed save throws before `close`, so the form stays open with what was typed.
      await saveGenetic({ ...edits, after });
      close();
      tell('基因数据已保存，生命档案已同步更新');
    },
    { otherwise: zh('保存失败'), onFailure: tell },
  );
  const handleSave = () => {
    const texts = geneticTexts(values);
    const wrong = wrongGenetic(texts);
    if (wrong) tell(wrong);
    else void save.run(texts);
  };

  return {
    values,
    change,
    isOpen,
    reading,
    running,
    isSaving: save.isBusy,
    handleManual,
    recognize,
    handleSave,
    close,
  };
}
