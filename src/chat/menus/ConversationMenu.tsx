import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import type { IconName } from '@/core/screen/Icon';
import { Row } from '@/core/screen/settingsKit';
import { Sheet } from '@/core/screen/Sheet';
import { PAINT } from '@/core/theme/paints';
import { zh } from '@/i18n/zh';

import { useChatView } from '../chatView';
import { favoriteConversation } from '../conversation/reactions';
import { clearConversation } from '../conversation/removing';
import { useConversation } from '../conversation/useConversation';
import { shareConversation } from '../sharing/shareConversation';

type Entry = { label: string; icon: IconName; color?: string; danger?: boolean; run: () => unknown };

/** What can be done with the conversation as a whole. */
export function ConversationMenu({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const conversation = useConversation();
  const view = useChatView();
  const entries: Entry[] = [
    {
      label: zh('分享对话'),
      icon: 'share-outline',
      color: palette.text,
      run: () => shareConversation(conversation),
    },
    {
      label: zh('收藏会话'),
      icon: 'star-outline',
      color: PAINT.champagne,
      run: () => favoriteConversation(conversation),
    },
    {
      label: zh('对话设置'),
      icon: 'settings-outline',
      color: palette.text,
      run: () => view.open({ kind: 'text-settings' }),
    },
    {
      label: zh('语音设置'),
      icon: 'mic-outline',
      color: palette.text,
      run: () => view.open({ kind: 'voice-settings' }),
    },
    {
      label: zh('举报与反馈'),
      icon: 'alert-circle-outline',
      color: palette.text,
      run: () => router.push('/feedback', { source: 'chat_report' }),
    },
    {
      label: zh('清空对话'),
      icon: 'trash-outline',
      danger: true,
      run: () => clearConversation(conversation),
    },
  ];
  return (
    <Sheet open={open} title={t('对话操作')} onClose={onClose}>
      {entries.map(({ label, icon, color, danger, run }, index) => (
        <Row
          key={label}
          icon={icon}
          iconColor={color}
          label={t(label)}
          danger={danger}
          last={index === entries.length - 1}
          onPress={() => {
            onClose();
            void run();
          }}
        />
      ))}
      <Button kind="quiet" label={t('取消')} onPress={onClose} />
    </Sheet>
  );
}
