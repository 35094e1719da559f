import { useState } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';

import type { PersonaImage, PersonaVisibility } from '../generation/personaApi';
import type { MyFigures } from './useMyFigures';

type ShareFigureSheetProps = {
  image: PersonaImage | undefined;
  onPublish: MyFigures['publish'];
  onClose: () => void;
};

/** Who may see a figure. */
export function ShareFigureSheet({ image, onPublish, onClose }: ShareFigureSheetProps) {
  const { t } = useSettings();
  const [isPublishing, setIsPublishing] = useState(false);
  const publish = async (visibility: PersonaVisibility) => {
    if (!image || isPublishing) return;
    setIsPublishing(true);
    if (await onPublish(image, visibility)) onClose();
    setIsPublishing(false);
  };
  return (
    <Sheet open={!!image} title={t('分享这张形象')} onClose={onClose}>
      <Button
        icon="planet-outline"
        label={t('发布到气场（公开）')}
        disabled={isPublishing}
        onPress={() => publish('public')}
      />
      <Button
        kind="quiet"
        icon="lock-closed-outline"
        label={t('仅自己可见')}
        disabled={isPublishing}
        onPress={() => publish('private')}
      />
      <Button kind="quiet" label={t('取消')} onPress={onClose} />
    </Sheet>
  );
}
