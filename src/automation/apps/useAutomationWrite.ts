import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';

import { AUTOMATION } from './appAutomation';

/** Changes a grant, or acts by one. However it ends, the grants are then read again. */
export function useAutomationWrite<Given extends unknown[]>(
  write: (...given: Given) => Promise<unknown>,
  /** The title above the reason of a failure: a source text. */
  failed: string,
) {
  const { t } = useSettings();
  const tellFailure = (error: unknown) =>
    showAlert(t(failed), error instanceof Error ? t(error.message) : undefined);
  return useWrite((...given: Given) => write(...given).catch(tellFailure), { stale: [AUTOMATION] });
}
