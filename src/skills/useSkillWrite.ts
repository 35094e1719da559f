import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';

/** Changes something about a skill; a failure is told under the title `failed`, a source text. */
export function useSkillWrite<Given extends unknown[]>(
  write: (...given: Given) => Promise<unknown>,
  failed: string,
) {
  const { t } = useSettings();
  return useWrite(write, {
    otherwise: '',
    onFailure: (reason) => showAlert(t(failed), t(reason || '请稍后重试')),
  });
}
