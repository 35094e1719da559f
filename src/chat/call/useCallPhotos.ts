import { useState, type RefObject } from 'react';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { mayUseCamera } from '@/core/images/mayUseCamera';
import { uploadSmartImage } from '@/core/images/uploadSmartImage';
import type { ChatImageRef } from '@/core/navigation/chatRoute';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { zh } from '@/i18n/zh';

import { pickPhoto } from '../camera/access';

type CallPhotos = {
  /** Takes the user's own picture; null while that is not shown. */
  selfView: RefObject<(() => Promise<string>) | null>;
  /** Says how it goes, in a source text; none when there is nothing to say. */
  onNotice: (notice: string) => void;
  /** The server has a photo that is to be talked about. */
  onPhoto: (photo: ChatImageRef) => void;
};

/** The cameras of a call: the user's own picture, and one for photos to show the assistant. */
export function useCallPhotos({ selfView, onNotice, onPhoto }: CallPhotos) {
  const { t } = useSettings();
  const [camera, setCamera] = useState<'self' | 'photo'>();
  const [isBusy, setIsBusy] = useState(false);

  const open = async (wanted: 'self' | 'photo', purpose: string) => {
    if (await mayUseCamera()) setCamera(wanted);
    else tellToAllow(t('需要相机权限'), purpose);
  };

  const bring = async (uri: string) => {
    setCamera(undefined);
    setIsBusy(true);
    onNotice(zh('照片处理中…'));
    try {
      const photo = await uploadSmartImage(uri);
      onNotice('');
      onPhoto(photo);
    } catch (error) {
      onNotice(isRefused(error) ? zh('图片上传失败，请再试一次') : zh('图片上传失败，请检查网络'));
    }
    setIsBusy(false);
  };

  return {
    camera,
    isBusy,
    bring,
    close: () => setCamera(undefined),

    openSelfView: () => open('self', t('请在系统设置中允许澄岚使用相机后再开启视频')),

    async photograph() {
      const take = selfView.current;
      if (!take) return open('photo', t('请在系统设置中允许澄岚使用相机后再拍照'));
      try {
        await bring(await take());
      } catch {
        onNotice(zh('拍照失败，请再试一次'));
      }
    },

    async choose() {
      try {
        const uri = await pickPhoto();
        if (uri) await bring(uri);
      } catch {
        onNotice(zh('选择图片失败，请再试一次'));
      }
    },
  };
}
