export { StoreAccessScreen as default } from '@/store/membership/StoreAccessScreen';
