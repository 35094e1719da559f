import { zh } from '@/i18n/zh';

export const TELLS_FAMILY = zh('戒指与可穿戴设备采集到异常读数时，在本机提醒并通知家人');
export const TELLS_NOBODY_ELSE = zh('读数异常时只会提醒您本人，还没有人会收到通知');
