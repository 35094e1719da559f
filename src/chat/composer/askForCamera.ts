import { Camera } from 'expo-camera';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { tg } from '@/i18n/translate';

/** Whether the camera may be used; why not has been told. */
export async function askForCamera(): Promise<boolean> {
  try {
    const known = await Camera.getCameraPermissionsAsync();
    const { granted, canAskAgain } = known.granted ? known : await Camera.requestCameraPermissionsAsync();
    if (granted) return true;
    // A browser says of every refusal that one may ask again, and then does not.
    if (canAskAgain) tellToAllow(tg('权限提示'), tg('需要相机权限才能拍照'));
    else tellToAllow(tg('需要相机权限'), tg('相机权限已被拒绝，请在系统设置中开启后重试'));
  } catch (error) {
    console.error('camera permission error:', error);
    showAlert(tg('提示'), tg('相机启动失败，请稍后重试'));
  }
  return false;
}
