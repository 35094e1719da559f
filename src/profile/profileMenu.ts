import type { ScreenPath } from '@/core/navigation/screens';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

type MenuRow = {
  label: string;
  icon: IconName;
  route: ScreenPath;
};

/** The personal areas of the app, group by group. */
export const PROFILE_MENU: readonly (readonly MenuRow[])[] = zh([
  [
    { label: '生命档案', icon: 'document-text-outline', route: '/life-archive' },
    { label: '设备管理', icon: 'hardware-chip-outline', route: '/device-center' },
    { label: '我的门店', icon: 'storefront-outline', route: '/store-center' },
    { label: '健康预警', icon: 'alert-circle-outline', route: '/vital-alert' },
    { label: 'vizi', icon: 'gift-outline', route: '/fubao' },
  ],
  [
    { label: '印记', icon: 'bookmark-outline', route: '/marks' },
    { label: '收藏', icon: 'star-outline', route: '/favorites' },
  ],
  [
    { label: '澄岚优品', icon: 'storefront-outline', route: '/shop' },
    { label: '我的订单', icon: 'receipt-outline', route: '/my-orders' },
  ],
  [
    {
      label: '连接中心',
      icon: 'git-network-outline',
      route: '/connector-center',
    },
    { label: '授权管理', icon: 'shield-checkmark-outline', route: '/authorization-center' },
    { label: '技能管理', icon: 'sparkles-outline', route: '/skill-center' },
  ],
]);
