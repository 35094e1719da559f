import { type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { addToAlbum, mayAddToAlbum, pictureOf } from '@/core/images/album';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { copyShareText } from '@/core/sharing/shareText';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { createMatchLink } from '../match/matchApi';
import { sharePicture } from '../poster/sharePicture';
import { buildTemperamentCaption } from '../poster/temperamentCaption';

import type { ConstitutionToShare } from './constitutionPoster';
import type { FavoriteWuxingPayload } from './favoriteWuxing';
import { useCardSharing } from './useCardSharing';
import { useTypeKeeping } from './useTypeKeeping';

/** What a user can do with the type that was found. `poster` is the card as it is drawn. */
export function useConstitutionSharing(result: ConstitutionToShare, poster: RefObject<ViewInstance | null>) {
  const { t } = useSettings();
  const { persona, constitution, digitalHuman } = result;
  const caption = buildTemperamentCaption(persona, t);
  const cardSharing = useCardSharing(caption);
  const keeping = useTypeKeeping({
    title: `${persona.code}·${persona.name}`,
    snapshot: () => snapshotOf(result),
    figure: digitalHuman.image,
  });

  const pairing = useWrite(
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
    { otherwise: zh('网络异常，请稍后重试'), onFailure: (reason) => showAlert(t('分享失败'), t(reason)) },
  );

  const drawn = (): Promise<string> => pictureOf(poster.current!, 'chenglan-card');
  const share = useWrite(
    async (place: 'system' | 'zoderer') => {
      const uri = await drawn();
      if (place === 'zoderer') return cardSharing.openFeedShare(uri);
      const isCopied = await cardSharing.copyCaption();
      if (await sharePicture(uri, t('分享命息卡'))) return;
      await addToAlbum(uri);
      showAlert(
        t('已保存'),
        isCopied ? t('命息卡海报已存入相册，朋友圈配文已复制') : t('命息卡海报已存入相册'),
      );
    },
    { onFailure: () => showAlert(t('分享失败'), t('请稍后重试')) },
  );
  const save = useWrite(
    async () => {
      const uri = await drawn();
      if (!(await mayAddToAlbum())) return tellToAllow(t('提示'), t('需要相册权限才能保存命息卡'));
      await addToAlbum(uri);
      showAlert(t('已保存'), t('命息卡海报已存入相册'));
    },
    { onFailure: () => showAlert(t('保存失败'), t('请稍后重试')) },
  );

  return {
    ...keeping,
    cardSharing,
    isPairing: pairing.isBusy,
    handleShareMatch: pairing.run,
    isSharing: share.isBusy,
    handleSharePoster: () => share.run('system'),
    handleShareToZoderer: () => share.run('zoderer'),
    isSaving: save.isBusy,
    handleSavePoster: save.run,
    handleCopyShare: cardSharing.copyCaption,
  };
}
export type ConstitutionActions = ReturnType<typeof useConstitutionSharing>;

function snapshotOf({ persona, constitution }: ConstitutionToShare): FavoriteWuxingPayload {
  const { element, tone, form, season, elegantName, fullName, oldName, trait, tendency, nourish } =
    constitution;
  const ofElement = { element, tone, form, season, elegantName, fullName, oldName, trait, tendency, nourish };
  const { code, name, title, englishName, yinyang, deruDazName, stateWord, oneLiner } = persona;
  const ofPersona = { code, name, title, englishName, yinyang, deruDazName, stateWord, oneLiner };
  const { verse, verseSource, tags } = persona;
  return { ...ofElement, ...ofPersona, verse, verseSource, tags };
}
