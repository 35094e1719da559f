import { useRef, useState, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { API_HOST } from '@/core/config/deployment';
import { showAlert } from '@/core/dialogs/showAlert';
import { addToAlbum, mayAddToAlbum, pictureOf } from '@/core/images/album';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { useAuth } from '@/core/session/AuthProvider';
import { copyShareText } from '@/core/sharing/shareText';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { createMatchLink } from '../match/matchApi';
import { sharePicture } from '../poster/sharePicture';
import { buildTemperamentCaption } from '../poster/temperamentCaption';

import type { ConstitutionToShare } from './constitutionPoster';
import { saveFavoriteWuxing } from './favoriteWuxing';
import { useCardSharing } from './useCardSharing';

type Task = 'favorite' | 'match' | 'share' | 'save';

const NO_CARD = zh('海报生成失败');

/** What a user can do with the type that was found. `poster` is the card as it is drawn. */
export function useConstitutionSharing(result: ConstitutionToShare, poster: RefObject<ViewInstance | null>) {
  const { t } = useSettings();
  const { session } = useAuth();
  const { persona, constitution, digitalHuman } = result;
  const running = useRef(new Set<Task>());
  const [busy, setBusy] = useState<ReadonlySet<Task>>(new Set());
  const [isFavorited, setIsFavorited] = useState(false);
  const caption = buildTemperamentCaption(persona);
  const cardSharing = useCardSharing(caption);

  /** Once, however often it is pressed meanwhile. */
  async function run(task: Task, work: () => Promise<unknown>, onFailure: (error: unknown) => void) {
    if (running.current.has(task)) return;
    running.current.add(task);
    setBusy(new Set(running.current));
    await work().catch(onFailure);
    running.current.delete(task);
    setBusy(new Set(running.current));
  }
  const failure = (title: string) => (error: unknown) => {
    console.error(error);
    showAlert(title, error instanceof Error && error.message === NO_CARD ? t(NO_CARD) : t('请稍后重试'));
  };

  async function capture(): Promise<string> {
    try {
      return await pictureOf(poster.current!, 'chenglan-card');
    } catch (cause) {
      throw new Error(NO_CARD, { cause });
    }
  }

  const handleFavoriteWuxing = async () => {
    const token = session?.access_token;
    if (!token) return showAlert(t('提示'), t('登录后即可收藏五行气质'));
    const { element, tone, form, season, elegantName, fullName, oldName, trait, tendency, nourish } =
      constitution;
    const { code, name, title, englishName, yinyang, deruDazName, stateWord, oneLiner, verse, verseSource } =
      persona;
    const ofElement = {
      element,
      tone,
      form,
      season,
      elegantName,
      fullName,
      oldName,
      trait,
      tendency,
      nourish,
    };
    const ofPersona = { code, name, title, englishName, yinyang, deruDazName, stateWord, oneLiner };
    const payload = { ...ofElement, ...ofPersona, verse, verseSource, tags: persona.tags };
    await run(
      'favorite',
      async () => {
        await saveFavoriteWuxing(`${code}·${name}`, payload, token);
        setIsFavorited(true);
        showAlert(t('已收藏'), t('五行气质已保存到「真我 · 收藏」'));
      },
      (error) =>
        showAlert(
          t('收藏失败'),
          t(isRefused(error) ? reasonOf(error, '请稍后重试') : '网络异常，请稍后重试'),
        ),
    );
  };

  const handleShareMatch = () =>
    run(
      'match',
      async () => {
        const { title, code, yinyang } = persona;
        const { element } = constitution;
        const link = await createMatchLink({ element, title, code, yinyang, source: 'constitution' });
        const invitation = tpl(
          t,
          '我在澄岚的五行气质是「{code}·{title}」，想看看我们的五行契合度吗？点开链接测一测：{link}',
          { code, title: t(title), link },
        );
        // A browser may forbid it; then the link itself is shown, to be taken by hand.
        if (!(await copyShareText(invitation))) return showAlert(t('配对链接已生成'), link);
        showAlert(t('配对链接已复制'), t('发送给好友，TA 打开链接填写生辰即可测算你们的五行契合度'));
      },
      (error) =>
        showAlert(
          t('分享失败'),
          t(isRefused(error) ? reasonOf(error, '创建配对失败') : '网络异常，请稍后重试'),
        ),
    );

  const handleSaveWallpaper = async () => {
    if (!(await mayAddToAlbum())) return showAlert(t('提示'), t('需要相册权限才能保存壁纸'));
    try {
      const { image } = digitalHuman;
      await addToAlbum(API_HOST + image, `wallpaper_${Date.now()}${image.slice(image.lastIndexOf('.'))}`);
      showAlert(t('已保存'), t('数字人壁纸已保存到相册'));
    } catch (error) {
      failure(t('保存失败'))(error);
    }
  };

  const handleSharePoster = () =>
    run(
      'share',
      async () => {
        const uri = await capture();
        const isCopied = await cardSharing.copyCaption();
        if (await sharePicture(uri, t('分享命息卡'))) return;
        await addToAlbum(uri);
        showAlert(
          t('已保存'),
          isCopied ? t('命息卡海报已存入相册，朋友圈配文已复制') : t('命息卡海报已存入相册'),
        );
      },
      failure(t('分享失败')),
    );

  const handleSavePoster = () =>
    run(
      'save',
      async () => {
        const uri = await capture();
        if (!(await mayAddToAlbum())) return showAlert(t('提示'), t('需要相册权限才能保存命息卡'));
        await addToAlbum(uri);
        showAlert(t('已保存'), t('命息卡海报已存入相册'));
      },
      failure(t('保存失败')),
    );

  const handleShareToZoderer = () =>
    run('share', async () => cardSharing.openFeedShare(await capture()), failure(t('分享失败')));

  return {
    busy,
    isFavorited,
    cardSharing,
    handleFavoriteWuxing,
    handleShareMatch,
    handleSaveWallpaper,
    handleSharePoster,
    handleSavePoster,
    handleShareToZoderer,
    handleCopyShare: cardSharing.copyCaption,
  };
}
export type ConstitutionActions = ReturnType<typeof useConstitutionSharing>;
