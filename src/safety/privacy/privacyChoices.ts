import type { SensitiveUse } from '@/core/consent/agreed';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { zh } from '@/i18n/zh';

import { SAFETY } from '../safetyRequests';

type SafetyTask = { status: string; created_at?: string };

export type AiDataUse = 'anonymous' | 'current_only';

export type PrivacyChoices = {
  wearableSync: boolean;
  aiDataUse: AiDataUse;
  familyView: 'self' | 'spouse' | 'all';
} & Record<SensitiveUse, boolean>;

export type PrivacySettings = Omit<PrivacyChoices, SensitiveUse> & {
  /** Null as long as the user was not asked; missing from a service that keeps no such answers. */
  healthUse?: boolean | null;
  photoUse?: boolean | null;
  /** Who reads by a grant of its own, whatever the family may see. */
  readers?: readonly string[];
  /** The latest export, with the file's address while it can be fetched. */
  exportTask?: (SafetyTask & { url?: string }) | null;
  deleteRequest?: SafetyTask | null;
};

export const PRIVACY = ownResource([...SAFETY, 'privacy'], () =>
  callServer<PrivacySettings>('safety/privacy'),
);

export const AI_DATA_USE_OPTIONS = zh([
  {
    value: 'anonymous',
    label: '匿名化用于模型优化',
    desc: '语言模型回答时会参考你的档案，不含姓名、电话和地址；不用于训练模型',
  },
  { value: 'current_only', label: '仅用于本次辨证', desc: '语言模型只看到你这一次的提问，看不到你的档案' },
] as const);

export const FAMILY_VIEW_OPTIONS = zh([
  { value: 'self', label: '仅本人可见', desc: '家人档案里只有您自己可见；单独授权仍有效' },
  { value: 'spouse', label: '仅配偶可见', desc: '配偶可查看您的健康概览' },
  { value: 'all', label: '全部家庭成员可见', desc: '家庭圈成员均可查看健康概览' },
] as const);

export const EXPORT_FORMATS = zh([
  { value: 'json', label: 'JSON', desc: '全部记录和文件，压缩包，适合技术处理' },
  { value: 'pdf', label: 'PDF', desc: '可读摘要，适合打印；不含您上传的文件' },
  { value: 'csv', label: 'CSV', desc: '全部记录和文件，压缩包，可用 Excel 打开' },
] as const);
export type ExportFormat = (typeof EXPORT_FORMATS)[number]['value'];
