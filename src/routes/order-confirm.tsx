export { OrderConfirmScreen as default } from '@/shop/ordering/OrderConfirmScreen';
