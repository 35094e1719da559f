import { use, useEffect, useEffectEvent } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isMissing, isRefused } from '@/core/requests/callServer';
import { ResourceOwner } from '@/core/requests/queryClient';
import { useResource, type Resource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';

import { favoriteOf, removeFavorite, type FavoriteItem } from './favoritesApi';

type Question = { text: string; stay: string; remove: string };

/** What is asked before something leaves the favourites. */
const QUESTIONS = zh({
  chat: { text: '确定要取消收藏该对话吗？', stay: '取消', remove: '确定' },
  message: { text: '确定要将这条回答移出收藏吗？', stay: '再想想', remove: '取消收藏' },
  wuxing: { text: '确定要取消收藏该五行气质吗？', stay: '取消', remove: '确定' },
} satisfies Record<string, Question>);

/** The favourite that a screen was opened with, and the way to remove it. */
export function useFavorite(kind: keyof typeof QUESTIONS) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const id = String(useSafeSearchParams<'/favorite-chat'>().id ?? '');
  const owner = use(ResourceOwner);
  // Guests can save answers, nothing else.
  const isOpen = !!id && (kind === 'message' || owner !== null);
  const loaded = useResource(favoriteOf(id), { enabled: isOpen });
  const isGone = isMissing(loaded.error);

  const tellItIsGone = useEffectEvent(() =>
    showAlert(t('提示'), t('该收藏已不存在'), [{ text: t('返回'), onPress: () => router.back() }]),
  );
  useEffect(() => {
    if (isGone) tellItIsGone();
  }, [isGone]);

  const removal = useWrite(async () => {
    try {
      await removeFavorite(id);
    } catch (error) {
      const reason = isRefused(error) ? '操作失败，请稍后重试' : '网络异常，请稍后重试';
      return showAlert(t('提示'), t(reason));
    }
    router.back();
  });
  const askToRemove = () => {
    const { text, stay, remove } = QUESTIONS[kind];
    showAlert(t('取消收藏'), t(text), [
      { text: t(stay), style: 'cancel' },
      { text: t(remove), style: 'destructive', onPress: () => void removal.run() },
    ]);
  };

  // Where there is nothing to load, the screen is empty.
  const favorite: Resource<FavoriteItem | null> =
    isOpen && !isGone ? loaded : { ...loaded, data: loaded.data ?? null };
  return { favorite, askToRemove, isRemoving: removal.isBusy, canRemove: isOpen && !removal.isBusy };
}
