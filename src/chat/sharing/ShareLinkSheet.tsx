import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { tg } from '@/i18n/translate';

import { say } from '../conversation/say';

import { copyShareText, shareText } from './shareText';

type ShareLinkSheetProps = { open: boolean; url: string; onClose: () => void };

/** Hands on the public link of a conversation. */
export function ShareLinkSheet({ open, url, onClose }: ShareLinkSheetProps) {
  const { t } = useSettings();
  const message = `${t('来自「澄岚」AI生命助手')}\n${url}`;
  const copy = async () => {
    if (await copyShareText(message)) say(tg('已复制到剪贴板'));
    onClose();
  };
  return (
    <Sheet open={open} title={t('分享对话')} onClose={onClose}>
      <Text selectable size={14} tone="sub">
        {message}
      </Text>
      <Button
        icon="share-outline"
        label={t('分享')}
        onPress={async () => {
          // Not every browser can share.
          if ((await shareText(message)) === 'failed') await copy();
          else onClose();
        }}
      />
      <Button kind="quiet" icon="copy-outline" label={t('复制链接')} onPress={copy} />
    </Sheet>
  );
}
