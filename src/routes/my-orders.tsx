export { MyOrdersScreen as default } from '@/shop/orders/MyOrdersScreen';
