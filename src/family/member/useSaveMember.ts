import { useRef, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';

import type { MemberTexts } from '../familyApi';
import { readMember, type MemberValues } from './memberForm';

/** Saves a relative and goes back. What stops that is told, and the form stays as it is. */
export function useSaveMember(save: (member: MemberTexts) => Promise<unknown>) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const isRunning = useRef(false);
  const [isSaving, setIsSaving] = useState(false);

  const handleSave = async (values: MemberValues) => {
    const read = readMember(values);
    if ('refusal' in read) return showAlert(t('提示'), t(read.refusal));
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSaving(true);
    try {
      await save(read.member);
      router.back();
    } catch (error) {
      if (!isRefused(error)) showAlert(t('保存失败'), t('网络异常，请稍后重试'));
      else showAlert(t('保存失败'), t(error.reason ?? '请稍后重试'));
    } finally {
      isRunning.current = false;
      setIsSaving(false);
    }
  };
  return { handleSave, isSaving };
}
