import * as Clipboard from 'expo-clipboard';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, Linking } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { showAlert } from '@/core/dialogs/showAlert';

import type { InstallResult } from './apkInstaller';
import { downloadAndInstallApk, openInstallPermissionSettings } from './apkInstaller';
import { UPDATE_PAGE_URL } from './checkAppUpdate';
import type { UpdateManifest } from './updateManifest';

/** "needPermission" follows an installer that returned without success, "permitting" a visit to the system's page. */
type Step = 'idle' | 'downloading' | 'needPermission' | 'permitting' | 'leaving';

/** Brings a version onto this device, or its user to the page where it can be had. */
export function useInstallation(info: UpdateManifest, onClose: () => void) {
  const { t } = useSettings();
  const [step, setStep] = useState<Step>('idle');
  const [percent, setPercent] = useState(0);

  const install = async () => {
    setStep('downloading');
    setPercent(0);
    const result = await downloadAndInstallApk(info, ({ written, total }) => {
      if (written > 0 && total > 0) setPercent(Math.min(99, Math.round((written / total) * 100)));
    }).catch((error: unknown): InstallResult => {
      console.warn('[app-update] APP 内更新流程异常', error);
      return { ok: false, reason: 'install' };
    });
    if (result.ok) return onClose();
    if (result.reason === 'unsupported') return openPage();
    if (result.reason === 'cancelled') return setStep('needPermission');
    setStep('idle');
    showAlert(t('提示'), t('自动安装未完成，已为你打开下载页，请按页面提示安装'), [
      { text: t('知道了'), onPress: openPage },
    ]);
  };

  const openPage = async () => {
    setStep('leaving');
    const page = info.pageUrl ?? UPDATE_PAGE_URL;
    try {
      await Linking.openURL(page);
    } catch {
      // Without a browser the address is still of use elsewhere.
      await Clipboard.setStringAsync(page).catch(() => {});
      showAlert(t('提示'), t('已复制下载链接，请粘贴到浏览器打开'));
    }
    onClose();
  };

  const permit = async () => {
    setStep('permitting');
    if (!(await openInstallPermissionSettings())) setStep('needPermission');
  };

  const goOn = useEffectEvent(install);
  useEffect(() => {
    if (step !== 'permitting') return;
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'active') void goOn();
    });
    return () => changes.remove();
  }, [step]);

  return { step, percent, install, permit, openPage };
}
