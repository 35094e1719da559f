import { useRef, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { useAuth } from '@/core/session/AuthProvider';
import { zh } from '@/i18n/zh';

import { recognisePhoto } from './caloriesApi';
import { intakeIn, photoFrom, type PhotoSource } from './recognizeFood';

/** Has a photo of a meal told as numbers, one at a time. */
export function useFoodPhoto(fill: (intake: Partial<ReturnType<typeof intakeIn>>) => void) {
  const { t } = useSettings();
  const { isAuthenticated } = useAuth();
  const isUnderWay = useRef(false);
  const [source, setSource] = useState<PhotoSource | null>(null);

  const recognizeFood = async (from: PhotoSource) => {
    if (isUnderWay.current) return;
    if (!isAuthenticated) return showAlert(t('提示'), t('登录后才能识别食物照片'));
    isUnderWay.current = true;
    try {
      const photo = await photoFrom(from);
      if (!photo) return;
      setSource(from);
      fill({ note: '' });
      const found = await recognisePhoto(photo);
      if (found?.items?.length) fill(intakeIn(found));
      else showAlert(t('未识别到食物'), t('请把食物放进取景框正中、光线充足处再拍一张'));
    } catch (error) {
      const otherwise = isRefused(error) ? zh('识别服务暂时不可用') : zh('请稍后重试');
      showAlert(t('识别失败'), t(reasonOf(error, otherwise)));
    } finally {
      isUnderWay.current = false;
      setSource(null);
    }
  };
  return { recognizeFood, /** Whose photo is being looked at. */ source };
}
