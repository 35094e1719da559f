import { useState } from 'react';

import { agreed } from '@/core/consent/agreed';
import { DeclinedError } from '@/core/consent/declined';
import { showAlert } from '@/core/dialogs/showAlert';
import { trackOnboarding } from '@/core/guide/onboarding';
import { recognise, type ScanResult } from '@/core/images/recognise';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { useIsShown } from '@/core/screen/presence/useIsShown';
import { tpl } from '@/i18n/tpl';

import { pickPhoto } from './access';
import { modeNamed } from './cameraModes';

/** One photo after the other: taken, recognised, and talked about with the assistant. */
export function useInspection() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { mode: named, conversationId, profile } = useSafeSearchParams<'/camera'>();
  const [mode, setMode] = useState(() => modeNamed(named));
  const [photo, setPhoto] = useState<string>();
  const [result, setResult] = useState<ScanResult>();
  const [isBusy, setIsBusy] = useState(false);
  const isShown = useIsShown();

  const again = () => {
    setResult(undefined);
    setPhoto(undefined);
  };

  const inspect = async (take: () => Promise<string>) => {
    setIsBusy(true);
    again();
    try {
      await agreed('photoUse');
      const uri = await take();
      setPhoto(uri);
      const seen = await recognise({ uri, mode });
      if (!isShown()) return;
      if (seen) {
        setResult(seen);
        if (mode === 'hand') void trackOnboarding('scan.hand');
      } else tellUnclear();
    } catch (error) {
      // Whoever has left is asked for no better photo.
      if (!isShown()) return;
      if (isRefused(error)) tellUnclear(error.reason);
      else if (!(error instanceof DeclinedError)) {
        console.error('拍照识别失败:', error);
        showAlert(t('提示'), t('识别请求失败，请检查网络后重试'));
        setPhoto(undefined);
      }
    }
    setIsBusy(false);
  };

  const tellUnclear = (reason = t('无法识别图片内容，请调整角度后重试')) => {
    setPhoto(undefined);
    showAlert(t('识别未完成'), reason, [{ text: t('重新拍摄') }]);
  };

  const choose = async () => {
    try {
      const uri = await pickPhoto(0.85);
      if (uri) await inspect(async () => uri);
    } catch {
      showAlert(t('提示'), t('选择图片失败，请再试一次'));
    }
  };

  const talkAbout = ({ imageKey, imageUrl = '', tcm }: ScanResult) => {
    if (!imageKey) return;
    router.replace('/chat', {
      attachImageKey: imageKey,
      attachImageUrl: imageUrl,
      attachLabel: tcm ? tpl(t, '[{label}照片]', { label: tcm.partLabel }) : t('[图片]'),
      attachImageIsHuman: '1',
      conversationId,
      profile,
    } satisfies ChatRouteParams);
  };

  return { mode, setMode, photo, result, isBusy, inspect, choose, again, talkAbout };
}

export type Inspection = ReturnType<typeof useInspection>;
