import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

/** A switch of the archive. Each has something that asks it. */
export type ArchiveSwitch = 'auto_save' | 'family_alert';

type NotifyGroup = {
  title: string;
  icon: IconName;
  switches: readonly { id: ArchiveSwitch; name: string; description: string }[];
};

export const ARCHIVE_NOTIFY_GROUPS: readonly NotifyGroup[] = zh([
  {
    title: 'AI 服务提醒',
    icon: 'sparkles-outline',
    switches: [
      {
        id: 'auto_save',
        name: '对话信息自动保存',
        description:
          '开启自动保存后，我将自动提取健康信息并保存至健康档案，后续为你提供更精准的个性化回答服务。',
      },
    ],
  },
  {
    title: '家庭管理提醒',
    icon: 'people-outline',
    switches: [
      {
        id: 'family_alert',
        name: '家庭成员健康提醒',
        description: '向你共享健康数据的家人记下需要马上处理的读数时，在消息里通知你',
      },
    ],
  },
]);
