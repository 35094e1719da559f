import { useState } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Dialog } from '@/core/screen/Dialog';

import { AppUpdateCard } from './AppUpdateCard';
import { dismissForSession } from './checkAppUpdate';
import type { UpdateManifest } from './updateManifest';

type AppUpdateDialogProps = {
  info: UpdateManifest;
  /** Only its own buttons close it. */
  isBinding?: boolean;
  onClose: () => void;
};

/** Offers a version. Once closed, it is not offered by itself again in this run. */
export function AppUpdateDialog({ info, isBinding, onClose }: AppUpdateDialogProps) {
  const { t } = useSettings();
  const [isOpen, setIsOpen] = useState(true);
  const close = () => {
    dismissForSession(info.versionCode);
    setIsOpen(false);
  };
  return (
    <Dialog open={isOpen} label={t('新版本')} onClose={isBinding ? undefined : close} onGone={onClose}>
      <AppUpdateCard info={info} onClose={close} />
    </Dialog>
  );
}
