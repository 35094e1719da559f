import { useState } from 'react';

import { API_HOST } from '@/core/config/deployment';
import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { addToAlbum, mayAddToAlbum } from '@/core/images/album';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { useAuth } from '@/core/session/AuthProvider';
import { zh } from '@/i18n/zh';

import { saveFavoriteWuxing, type FavoriteWuxingPayload } from './favoriteWuxing';

type KeptType = {
  title: string;
  /** The type as it is now. */
  snapshot: () => FavoriteWuxingPayload;
  /** The path of its figure on the service. */
  figure: string;
};

/** Keeps a type: among the user's favourites, and its figure as a wallpaper. */
export function useTypeKeeping({ title, snapshot, figure }: KeptType) {
  const { t } = useSettings();
  const { session } = useAuth();
  const [isFavorited, setIsFavorited] = useState(false);

  const favorite = useWrite(
    async (token: string) => {
      await saveFavoriteWuxing(title, snapshot(), token);
      setIsFavorited(true);
      showAlert(t('已收藏'), t('五行气质已保存到「真我 · 收藏」'));
    },
    {
      otherwise: zh('网络异常，请稍后重试'),
      onFailure: (reason) => showAlert(t('收藏失败'), t(reason)),
    },
  );
  const handleFavoriteWuxing = () => {
    const token = session?.access_token;
    if (!token) return showAlert(t('提示'), t('登录后即可收藏五行气质'));
    return favorite.run(token);
  };

  const wallpaper = useWrite(
    async () => {
      if (!(await mayAddToAlbum())) return tellToAllow(t('提示'), t('需要相册权限才能保存壁纸'));
      const ending = figure.slice(figure.lastIndexOf('.'));
      await addToAlbum(API_HOST + figure, `wallpaper_${Date.now()}${ending}`);
      showAlert(t('已保存'), t('数字人壁纸已保存到相册'));
    },
    { onFailure: () => showAlert(t('保存失败'), t('请稍后重试')) },
  );
  return {
    isFavorited,
    isFavoriting: favorite.isBusy,
    handleFavoriteWuxing,
    handleSaveWallpaper: wallpaper.run,
  };
}
export type TypeKeeping = ReturnType<typeof useTypeKeeping>;
