import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';

/** Saves the settings of a page and says how it went; the page stays as it is. */
export function useSaveSettings(save: () => Promise<void>, done: string) {
  const { t } = useSettings();
  return useWrite(async () => {
    try {
      await save();
      showAlert(t('保存成功'), done);
    } catch (error) {
      if (isRefused(error)) showAlert(t('保存失败'), t(error.reason ?? '请稍后重试'));
      else showAlert(t('网络错误'), t('请检查网络连接'));
    }
  });
}
