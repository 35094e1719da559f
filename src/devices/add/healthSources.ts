import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

/** `device` is its row in the catalogue. */
type Hardware = { name: string; icon: IconName; device: string };

export const HARDWARE: readonly Hardware[] = zh([
  { name: '穗穗体脂秤', icon: 'scale-outline', device: 'volai-scale' },
  { name: '动态血糖仪', icon: 'pulse-outline', device: 'sannuo-glucose' },
  { name: '小米手环穗穗版', icon: 'watch-outline', device: 'ble-watch' },
]);

/** `maker` is who makes the phones that come with it, as they name themselves. */
type HealthApp = { name: string; color: string; letter: string; maker?: string };

export const HEALTH_APPS: readonly HealthApp[] = zh([
  { name: '小米运动健康', color: '#FF6B35', letter: 'M', maker: 'xiaomi' },
  { name: '华为运动健康', color: '#FF6B35', letter: 'H', maker: 'huawei' },
  { name: '荣耀运动健康', color: '#FF6B35', letter: 'R', maker: 'honor' },
  { name: 'COROS高驰', color: '#1A1A2E', letter: 'C' },
  { name: 'Garmin佳明', color: '#1A365D', letter: 'G' },
  { name: '苹果健康', color: '#FF2D55', letter: 'A', maker: 'apple' },
  { name: 'vivo健康', color: '#4CAF50', letter: 'V', maker: 'vivo' },
  { name: 'OPPO健康', color: '#2196F3', letter: 'O', maker: 'oppo' },
]);

export const MEDICAL_DEVICES = zh([
  { name: '鱼跃安耐糖动态血糖仪', category: '血糖仪' },
  { name: '欧姆龙上臂式血压计', category: '血压仪' },
  { name: '瑞迈特双水平呼吸机', category: '呼吸机' },
  { name: '三诺安稳血糖仪', category: '血糖仪' },
]);

export const ALL_KINDS = zh('全部');
export const MEDICAL_KINDS = zh([ALL_KINDS, '血糖仪', '呼吸机', '血压仪', '其他']);
