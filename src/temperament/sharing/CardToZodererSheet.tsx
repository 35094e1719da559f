import { useSettings } from '@/core/preferences/SettingsProvider';
import { ShareToZodererSheet } from '@/social/sharing/ShareToZodererSheet';

import type { CardSharing } from './useCardSharing';

/** Posts a card that has been drawn. */
export function CardToZodererSheet({ feedShare, postToZoderer, closeFeedShare }: CardSharing) {
  const { t } = useSettings();
  return (
    <ShareToZodererSheet
      visible={!!feedShare}
      defaultContent={feedShare?.caption ?? ''}
      hint={t('命息卡是你的五行气象，发出去让同气相求的人看见')}
      onSubmit={postToZoderer}
      onClose={closeFeedShare}
    />
  );
}
