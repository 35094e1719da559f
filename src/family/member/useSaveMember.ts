import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';

import type { MemberTexts } from '../familyApi';
import { readMember, type MemberValues } from './memberForm';

/** Saves a relative and goes back. What stops that is told, and the form stays as it is. */
export function useSaveMember(save: (member: MemberTexts) => Promise<unknown>) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const write = useWrite(
    async (member: MemberTexts) => {
      await save(member);
      router.back();
    },
    {
      otherwise: zh('网络异常，请稍后重试'),
      onFailure: (reason) => showAlert(t('保存失败'), t(reason)),
    },
  );
  const handleSave = (values: MemberValues) => {
    const read = readMember(values);
    return 'refusal' in read ? showAlert(t('提示'), t(read.refusal)) : write.run(read.member);
  };
  return { handleSave, isSaving: write.isBusy };
}
