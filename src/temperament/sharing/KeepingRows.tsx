import { useSettings } from '@/core/preferences/SettingsProvider';
import { PAINT } from '@/core/theme/paints';

import { SharingRow } from './SharingRow';
import type { TypeKeeping } from './useTypeKeeping';

type KeepingRowsProps = {
  actions: TypeKeeping & { cardSharing: { isCopied: boolean }; handleCopyShare: () => unknown };
  wallpaperText: string;
  /** By default the wallpaper is kept at once. */
  onWallpaper?: () => unknown;
  /** Closes what lies over the page before it acts. */
  then: (action: () => unknown) => () => void;
};

/** The ways in which any type can be kept. */
export function KeepingRows({ actions, wallpaperText, onWallpaper, then }: KeepingRowsProps) {
  const { t } = useSettings();
  const { isFavorited, cardSharing } = actions;
  return (
    <>
      <SharingRow
        icon={isFavorited ? 'heart' : 'heart-outline'}
        color={PAINT.pink}
        label={isFavorited ? t('已收藏 · 再点更新快照') : t('收藏五行气质')}
        desc={isFavorited ? t('已保存到「真我 · 收藏」') : t('保存到「真我 · 收藏」，随时回看')}
        isBusy={actions.isFavoriting}
        onPress={then(actions.handleFavoriteWuxing)}
      />
      <SharingRow
        icon="image-outline"
        color={PAINT.blue}
        label={t('保存数字人壁纸')}
        desc={wallpaperText}
        onPress={then(onWallpaper ?? actions.handleSaveWallpaper)}
      />
      <SharingRow
        icon={cardSharing.isCopied ? 'checkmark' : 'copy-outline'}
        color={PAINT.malachite}
        label={cardSharing.isCopied ? t('分享语已复制') : t('复制分享语')}
        desc={t('气质文案一键复制，发给好友')}
        onPress={then(actions.handleCopyShare)}
      />
    </>
  );
}
