import { useState } from 'react';

import { AppUpdateDialog } from '@/core/update/AppUpdateDialog';
import { checkAppUpdate } from '@/core/update/checkAppUpdate';
import type { UpdateManifest } from '@/core/update/updateManifest';
import { zh } from '@/i18n/zh';

/** Looks for a newer version because the user asks for it. */
export function useUpdateCheck() {
  const [isChecking, setIsChecking] = useState(false);
  const [found, setFound] = useState<UpdateManifest>();

  /** Offers what it finds; else it resolves to a source text that says how things stand. */
  const check = async (): Promise<string | undefined> => {
    if (isChecking) return undefined;
    setIsChecking(true);
    const outcome = await checkAppUpdate({ force: true }).catch((error: Error) => error);
    setIsChecking(false);
    if (outcome instanceof Error) return zh('检测失败，请稍后重试');
    setFound(outcome);
    return outcome ? undefined : zh('当前已是最新版本');
  };

  const dialog = found && <AppUpdateDialog info={found} onClose={() => setFound(undefined)} />;
  return { isChecking, check, dialog };
}
