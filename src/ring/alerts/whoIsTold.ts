import { zh } from '@/i18n/zh';

export const TELLS_FAMILY = zh(
  '戒指与可穿戴设备采集到异常读数时，在本机提醒并发给家人。家人只有打开澄岚时才会看到，夜里和锁屏时不会响',
);
export const TELLS_NOBODY_ELSE = zh('读数异常时只会提醒您本人，还没有人会收到通知');
