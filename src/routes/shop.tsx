export { ShopScreen as default } from '@/shop/goods/ShopScreen';
