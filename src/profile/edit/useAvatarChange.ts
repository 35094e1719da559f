import { launchImageLibraryAsync } from 'expo-image-picker';

import { readablePictures } from '@/core/images/readablePictures';
import { changeAvatar, PROFILE } from '@/core/profiles/profileApi';
import { useWrite } from '@/core/requests/useWrite';
import { tg } from '@/i18n/translate';
import { tpl } from '@/i18n/tpl';

import { tellUnsaved } from './tellUnsaved';

/** Lets the user choose a square picture of themselves. */
export function useAvatarChange() {
  const { run, isBusy } = useWrite(upload, { stale: [PROFILE] });

  const handleChangeAvatar = async () => {
    const [photo] = await readablePictures(() =>
      launchImageLibraryAsync({ mediaTypes: 'images', allowsEditing: true, aspect: [1, 1], quality: 0.8 }),
    );
    if (photo) await run(photo);
  };
  return { handleChangeAvatar, isUploading: isBusy };
}

type Photo = { uri: string; fileName?: string | null; mimeType?: string };

const upload = ({ uri, fileName, mimeType }: Photo) =>
  changeAvatar({ uri, name: fileName || 'avatar.jpg', type: mimeType || 'image/jpeg' }).catch((error) =>
    tellUnsaved(error, {
      log: 'upload avatar error:',
      title: '上传失败',
      expired: tg('头像未能保存，请退出当前账号后重新登录再试'),
      otherwise: (status) => tpl(tg, '上传失败（{status}），请稍后重试', { status: status ?? '' }),
    }),
  );
