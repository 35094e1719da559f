import { type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import type { FiveElement } from '@/almanac/fiveElements';
import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { addToAlbum, mayAddToAlbum, pictureOf } from '@/core/images/album';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { copyShareText } from '@/core/sharing/shareText';
import { zh } from '@/i18n/zh';

import { sharePicture } from '../poster/sharePicture';
import { useCardSharing } from '../sharing/useCardSharing';
import { useTypeKeeping } from '../sharing/useTypeKeeping';

import type { TemperamentResult } from './temperamentApi';
import { buildShareCaption } from './TemperamentPosterCard';

/** An element's own picture on the service, for a type whose key is not known. */
const ELEMENT_ASSET_KEY: Readonly<Record<FiveElement, string>> = {
  木: 'wood',
  火: 'fire',
  土: 'earth',
  金: 'metal',
  水: 'water',
};

/** What can be done with a type. `card` is its card as it is drawn. */
export function useTemperamentActions(result: TemperamentResult, card: RefObject<ViewInstance | null>) {
  const { t } = useSettings();
  const caption = buildShareCaption(result, t);
  const cardSharing = useCardSharing(caption);
  const { code, elegantName, key, element } = result;
  const keeping = useTypeKeeping({
    title: `${code}·${elegantName}`,
    snapshot: () => {
      const { fullName, persona, tags, lifeIndex, confidence, constitution } = result;
      const names = { key, code, elegantName, fullName, element };
      return { ...names, persona, tags, lifeIndex, confidence, constitution };
    },
    figure: `/api/v1/assets/${key ? `qizhi-${key}` : `digital-human-${ELEMENT_ASSET_KEY[element]}`}.jpg`,
  });

  const drawn = (): Promise<string> => pictureOf(card.current!, 'chenglan-card');
  /** The sheet that draws the card may just be going. */
  const ifDrawn = (otherwise: string, work: () => unknown) => () =>
    card.current ? work() : showAlert(t('错误'), t(otherwise));

  const save = useWrite(
    async () => {
      if (!(await mayAddToAlbum())) return tellToAllow(t('权限不足'), t('需要相册权限才能保存图片'));
      await addToAlbum(await drawn());
      showAlert(t('成功'), t('命息卡已保存到相册'));
    },
    { onFailure: () => showAlert(t('错误'), t('保存命息卡失败')) },
  );

  const share = useWrite(
    async (place: 'system' | 'zoderer') => {
      const uri = await drawn();
      if (place === 'zoderer') return cardSharing.openFeedShare(uri);
      const isCopied = await copyShareText(caption);
      const isShown = await sharePicture(uri, t('分享命息卡'));
      if (!isCopied) {
        if (!isShown) throw new Error('Neither a share sheet nor a clipboard.');
      } else if (isShown) {
        showAlert(t('配文已复制'), t('命息海报已生成，分享配文已复制到剪贴板，粘贴即可发布'));
      } else {
        showAlert(t('提示'), t('分享功能不可用，配文已复制到剪贴板'));
      }
    },
    { onFailure: () => showAlert(t('错误'), t('分享命息卡失败')) },
  );

  const handleCopyShare = async () => {
    if (await cardSharing.copyCaption()) showAlert(t('提示'), t('分享语已复制'));
    else showAlert(t('复制失败'), t('请稍后重试'));
  };

  return {
    isSaving: save.isBusy,
    handleSaveCard: ifDrawn(zh('无法获取卡片内容'), save.run),
    isSharing: share.isBusy,
    handleShareCard: ifDrawn(zh('无法获取卡片内容'), () => share.run('system')),
    handleShareCardToZoderer: ifDrawn(zh('无法捕获卡片内容'), () => share.run('zoderer')),
    cardSharing,
    ...keeping,
    handleCopyShare,
  };
}
export type TemperamentActions = ReturnType<typeof useTemperamentActions>;
