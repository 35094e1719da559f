export { StoreBindScreen as default } from '@/store/membership/StoreBindScreen';
