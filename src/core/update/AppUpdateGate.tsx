import { useEffect, useState } from 'react';

import { backgroundPart } from '@/core/screen/frame/latePart';
import { useAuth } from '@/core/session/AuthProvider';
import { useIsSplashPlaying } from '@/core/splash/useIsSplashPlaying';

import { checkAppUpdate } from './checkAppUpdate';
import type { UpdateManifest } from './updateManifest';

const AppUpdateDialog = backgroundPart(async () => (await import('./AppUpdateDialog')).AppUpdateDialog);

const CHECK_AFTER_MS = 2500;

/** Looks for a newer version shortly after the start and after every change of login, and offers it. */
export function AppUpdateGate() {
  const token = useAuth().session?.access_token ?? '';
  const isCovered = useIsSplashPlaying();
  const [update, setUpdate] = useState<UpdateManifest>();

  useEffect(() => {
    const check = setTimeout(async () => {
      // Nobody asked: a manifest that cannot be read is no news.
      const found = await checkAppUpdate().catch(() => undefined);
      if (found) setUpdate(found);
    }, CHECK_AFTER_MS);
    return () => clearTimeout(check);
  }, [token]);

  if (!update || isCovered) return null;
  return (
    <AppUpdateDialog
      key={update.versionCode}
      info={update}
      isBinding={update.force}
      onClose={() => setUpdate(undefined)}
    />
  );
}
