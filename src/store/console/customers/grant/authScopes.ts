/*
 * Holds the scopes as one table, from which the panel draws its checkboxes. The keys also travel
 * in the request for a ticket, so changing one alters what is asked for, not merely how it looks.
 */
import type { IconName } from '@/core/screen/Icon';

/** What a store may ask a customer to let it read. */
export const AUTH_SCOPES = [
  {
    key: 'basic_profile',
    label: '基础资料',
    desc: '姓名、性别、出生时刻与出生地、现居地、身高体重',
    icon: 'person-outline',
  },
  {
    key: 'life_archive',
    label: '生命档案与历次辨证',
    desc: '生命指数、体质判定与最近 5 次辨证记录',
    icon: 'albums-outline',
  },
  {
    key: 'vital_realtime',
    label: '最近体征',
    desc: '最近一次设备实测：心率、血氧、体温、HRV',
    icon: 'pulse-outline',
  },
  {
    key: 'inquiry_report',
    label: '辨证报告',
    desc: '最近一份辨证结论与调理建议',
    icon: 'document-text-outline',
  },
] satisfies { key: string; label: string; desc: string; icon: IconName }[];

/**
 * Follows the order of the table, and a new entry there joins it by itself.
 */
export const ALL_SCOPES = AUTH_SCOPES.map(({ key }) => key);
