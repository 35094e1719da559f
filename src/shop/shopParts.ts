import { zh } from '@/i18n/zh';

/** The parts of the shop. The service names them on each of its goods, in Chinese alone. */
export const SHOP_PARTS = zh(['起居好物', '茶与汤饮', '温养', '五谷', '香与静心'] as const);
export type ShopPart = (typeof SHOP_PARTS)[number];
