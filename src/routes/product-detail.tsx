export { ProductDetailScreen as default } from '@/shop/product/ProductDetailScreen';
