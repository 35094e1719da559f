import { CameraView } from 'expo-camera';
import { useState, type RefObject } from 'react';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { mayUseCamera } from '@/core/images/mayUseCamera';
import { pause } from '@/core/requests/pause';

const FLASH_MS = 180;
/** A camera that has just come on needs a moment before it gives a picture. */
const PATIENCE_MS = 4000;
const RETRY_MS = 250;

export type StageCamera = ReturnType<typeof useStageCamera>;

/** Only a browser can be without one, and tells. */
const isThere = (): Promise<boolean> => CameraView.isAvailableAsync().catch(() => true);

/** The mirror's front camera, as long as `view` is on the stage. */
export function useStageCamera(view: RefObject<CameraView | null>) {
  const [isOn, setIsOn] = useState(false);
  const [isFlashing, setIsFlashing] = useState(false);

  /** False when the staff refuse the camera; they have been told what it is for. */
  const turnOn = async () => {
    const isAllowed = await mayUseCamera();
    if (isAllowed) setIsOn(true);
    else tellToAllow('需要相机权限', '望诊采集与拍照都需要相机权限。');
    return isAllowed;
  };

  /** The address of a picture, or null when none could be taken. */
  const snap = async (): Promise<string | null> => {
    for (let waited = 0; view.current; waited += RETRY_MS) {
      try {
        const { uri } = await view.current.takePictureAsync({ quality: 0.9, imageType: 'jpg' });
        setIsFlashing(true);
        setTimeout(() => setIsFlashing(false), FLASH_MS);
        return uri;
      } catch (error) {
        if (waited < PATIENCE_MS) await pause(RETRY_MS);
        else {
          console.warn('[mirror] 拍照失败', error);
          return null;
        }
      }
    }
    return null;
  };

  return { isOn, isFlashing, isThere, turnOn, turnOff: () => setIsOn(false), snap };
}
