import type { NoticeKind } from '@/core/notices/noticeCategories';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

type NotifySwitch = {
  id: string;
  name: string;
  description: string;
  /** The kind of notice that it switches, there as well as here. */
  notice?: NoticeKind;
  /** Nothing of the kind is sent yet. */
  isUnused?: true;
};

type NotifyGroup = { title: string; icon: IconName; switches: readonly NotifySwitch[] };

/** What is not named is on. */
export type ArchiveNotifySettings = { settings: Partial<Record<string, boolean>> };

export const ARCHIVE_NOTIFY_GROUPS: readonly NotifyGroup[] = zh([
  {
    title: '健康仪表盘提醒',
    icon: 'bar-chart-outline',
    switches: [
      {
        id: 'data_alert',
        name: '数据异常主页提醒',
        description: '关闭后，将不在主页被推送你管理的家庭成员血压/血糖检测异常提醒',
      },
      {
        id: 'vitals_abnormal',
        notice: 'archive/realtime',
        name: '体征异常提醒',
        description: '心率、血压、血氧等实时监测数据异常时推送通知',
      },
      {
        id: 'body_alert',
        isUnused: true,
        name: '身材指标变化提醒',
        description: '体重/BMI/体脂率出现显著变化时推送提醒',
      },
    ],
  },
  {
    title: '用药提醒',
    icon: 'medkit-outline',
    switches: [
      {
        id: 'medication_alert',
        isUnused: true,
        name: '用药提醒主页提醒',
        description: '关闭后，将不在主页被推送本人/你管理的家庭成员的用药提醒通知',
      },
      {
        id: 'medication_reminder',
        notice: 'archive/medSelf',
        name: '定时用药提醒',
        description: '按设定的用药时间推送提醒通知',
      },
    ],
  },
  {
    title: '养生提醒',
    icon: 'leaf-outline',
    switches: [
      {
        id: 'yangsheng_plan',
        notice: 'cultivation/plan',
        name: '养生计划提醒',
        description: '每日养生计划执行提醒（如艾灸、泡脚、运动等）',
      },
      {
        id: 'yangsheng_checkin',
        isUnused: true,
        name: '打卡提醒',
        description: '留印记打卡提醒，鼓励坚持养生习惯',
      },
      {
        id: 'seasonal_tip',
        notice: 'cultivation/solar',
        name: '节气养生提醒',
        description: '根据时令节气推送养生建议',
      },
    ],
  },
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
      {
        id: 'ai_report',
        notice: 'service/report',
        name: 'AI 健康报告推送',
        description: '定期生成并推送健康洞察报告',
      },
      {
        id: 'ai_insight',
        isUnused: true,
        name: 'AI 健康洞察提醒',
        description: '基于你的健康数据推送个性化健康建议',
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
        description: '管理的家庭成员健康数据异常时推送通知',
      },
      {
        id: 'family_permission',
        notice: 'archive/memberChange',
        name: '权限申请通知',
        description: '收到他人查看你健康档案的权限申请时推送通知',
      },
    ],
  },
]);
